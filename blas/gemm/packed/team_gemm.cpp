// Products by groups of threads. A group packs op(A) into a slot of an array; each later product, of this group or of
// several at once, reads it there. The leader packs op(B) block by block, and every member computes rows of its own.
#include "blas/gemm/packed/packed_a.h"
#include "blas/gemm/packed/team.h"
#include "frame/export.h"

namespace qbr::gemm {

namespace {

// The buffer for op(B) is recorded in slot 0 alone, and the other slots only point to it, so it is
// released once. A record without a base holds no memory and is passed over.
template <class T>
void release_buffers(slot<T>* slots, int count) {
  auto release = [](buf_rec& r) {
    if (r.base) r.release(&r);
  };
  release(slots[0].state.shared_b);
  for (int i = 0; i < count; ++i) release(slots[i].state.a);
}

template <class T>
bool set_up_slots(const team_arguments<T>& team, const gemm_arguments<T>& x) {
  int count = *team.slots;
  slot<T>*& slots = *team.array;
  // Slot number 0 asks for a new array. With another number the array already at hand is used
  // again: its buffers are released first, since the fill below wipes the records that lead to
  // them.
  if (*team.slot_number == 0) {
    uint64_t bytes = count * uint64_t(sizeof(slot<T>));
    // The size is worked out in 64 bits because allocate is given 32. An array too large for that
    // counts as a failed allocation.
    slots = bytes > UINT32_MAX ? nullptr : static_cast<slot<T>*>(core::allocate(uint32_t(bytes), 128));
  } else if (slots) {
    release_buffers(slots, count);
  }
  if (!slots) return false;
  std::fill_n(slots, count, slot<T>{});

  int ready = 0;
  while (ready < count && prepare(slots[ready].state, x)) ++ready;
  const packed_a_state<T>& first = slots[0].state;
  buf_rec& shared = slots[0].state.shared_b;
  shared = initialize_buffers<T>(x.op_a({0, *x.m}), x.op_b(), first.info.blk);
  shared.kb = first.a.kb;
  shared.copies = *team.regions;
  shared.mode = copies_of_b;
  // A failure here does not change the result of set-up. Compute notices the null base later and
  // takes the plain road.
  shared.get(&shared);
  for (int i = 0; i < count; ++i) slots[i].state.shared = &shared;
  return ready == count;
}

template <class T>
bool pack_together(packed_a_state<T>& s, const team_member& member, const gemm_arguments<T>& x) {
  // The leader locks for the whole group. The first meeting keeps the others from writing until
  // the lock is held and the old packing forgotten, the second keeps the leader from remembering a
  // packing whose parts are not all written.
  if (member.leads()) {
    lock_alone(s);
    forget(s);
  }
  member.meet();
  bool fits = has_room(s, *x.m, *x.k);
  // Parts are whole register blocks, so no two members write into the same one. With mr 12, 100
  // rows and 3 members they are 0 to 36, 36 to 72 and 72 to 100.
  if (fits) pack(s, x, member.part(*x.m, block_sizes<T>.mr));
  member.meet();
  if (member.leads()) {
    if (fits) remember(s, x);
    core::unlock(&s.lock);
  }
  return fits;
}

// The part of this group in the shared buffer.
buf_rec region_of(const buf_rec& shared, int region) {
  buf_rec r = shared;
  // Each region takes whole pages, so all of them start equally aligned. With nb 192, kb 256, 8
  // bytes an element, an offset of 64 and pages of 4096, the 393280 bytes need 97 pages, and
  // region 1 starts at 397312 + 64.
  uint32_t bytes = uint32_t(r.nb) * r.kb * r.b.esize + r.b_offset, pages = (bytes + r.b_align - 1) / r.b_align;
  r.b.ptr += region * pages * r.b_align + r.b_offset;
  return r;
}

template <class T>
void multiply_packed(packed_a_state<T>& s, int first, const team_arguments<T>& team, const gemm_arguments<T>& x) {
  const team_member& member = team.member;
  int packed = packed_rows(s, first, *x.m);
  // Own rows count from 0, because a, c and the packed block already begin at this member's first
  // row.
  range rows = member.part(packed, block_sizes<T>.mr), own{0, rows.count()}, depth{0, *x.k};
  op_desc<T> op = x.operation(element<T>(1));
  matrix_desc a = x.op_a(rows), b = x.op_b(), c = x.result(rows);
  apply_beta(op, *x.k, c, s.info, !is_complex<T>);
  buf_rec buffer = region_of(*s.shared, *team.region);
  blocked_product<T> product{s.info, a, b, c, op.alpha, op.beta, buffer};
  panel packed_a = packed_block(s.a.a, *x.k, rows.count(), first + rows.first);
  in_blocks(*x.n, buffer.nb, [&](range cols) {
    if (member.leads()) product.pack_b(depth, cols);
    // Nobody may read the block of op(B) before the leader has packed it. The meeting after the
    // product is needed as well: the leader reuses the same memory for the next columns.
    member.meet();
    product.multiply(packed_a, packed_block(buffer.b, *x.k, cols.count()), own, depth, cols);
    member.meet();
  });
  if (member.index == member.count - 1) x.multiply({packed, *x.m});
}

template <class T>
bool multiply_together(packed_a_state<T>& s, const team_arguments<T>& team, const gemm_arguments<T>& x) {
  const team_member& member = team.member;
  if (member.leads()) count_reader(s, 1);
  member.meet();
  int first = s.shared->base ? first_row(s, x) : not_packed;
  // The leader must not leave, and let another group repack, while somebody still looks.
  member.meet();
  if (first != not_packed) multiply_packed(s, first, team, x);
  // The last meeting inside multiply_packed let the leader go on only when all members had
  // finished with the packing, so one count for the group is enough.
  if (member.leads()) count_reader(s, -1);
  return first != not_packed;
}

}  // namespace

template <class T>
bool team_gemm(stage what, const team_arguments<T>& team, const gemm_arguments<T>& x) {
  const team_member& member = team.member;
  bool leaders_only = what == set_up || what == drop || what == tear_down;
  // The others return at once, without a meeting. Their return does not tell that the leader is
  // done.
  if (leaders_only && !member.leads()) return true;
  if (what == set_up) return set_up_slots(team, x);

  slot<T>* slots = team.array ? *team.array : nullptr;
  if (!slots) {
    // Each member computes its share, so the whole group must call for C to be complete. For 10
    // rows and 4 members the shares are 3, 3, 2 and 2.
    if (what == compute) x.multiply(member.part(*x.m));
    return false;
  }
  packed_a_state<T>& s = slots[*team.slot_number].state;
  switch (what) {
    case pack_factor:
      return pack_together(s, member, x);
    case compute:
      if (multiply_together(s, team, x)) return true;
      x.multiply(member.part(*x.m));
      return false;
    case drop:
      drop_packing(s);
      return true;
    case tear_down:
      // The records of the buffers lie in the array itself, so they must be used before it is
      // freed.
      release_buffers(slots, *team.slots);
      core::deallocate(slots);
      return true;
    case query:
      // In double precision the caller also learns where the slot's packing lies.
      if constexpr (std::is_same_v<T, double>) *const_cast<T*>(x.a) = reinterpret_cast<intptr_t>(s.a.a.ptr);
      return true;
    default:
      return false;
  }
}

#define EXPORT_TEAM(p, T)                                                                                           \
  template bool team_gemm(stage, const team_arguments<T>&, const gemm_arguments<T>&);                               \
  QBR_EXPORT int32_t qbr_blas_avx2_x##p##gemm_internal_team(                                                        \
      const char* transa, const char* transb, const int* m, const int* n, const int* k, const T* alpha, const T* a, \
      const int* lda, const T* b, const int* ldb, const T* beta, T* c, const int* ldc, const int32_t* stage_number, \
      slot<T>** array, const int* slot_number, const int* slots, const int* region, const int* regions,             \
      const int* member, const int* size, team_barrier* barrier) {                                                  \
    if (!member || !size || !barrier) return 1;                                                                     \
    return !team_gemm<T>(stage(*stage_number),                                                                      \
                         {array, slot_number, slots, region, regions, {*member, *size, barrier}},                   \
                         {transa, transb, m, n, k, alpha, a, lda, b, ldb, beta, c, ldc});                           \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_TEAM)

}  // namespace qbr::gemm
