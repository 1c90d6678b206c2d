// Products that share their op(A), stage by stage.
#include "blas/gemm/packed/packed_a.h"
#include "frame/export.h"

namespace qbr::gemm {

namespace {

template <class T>
packed_a_state<T>* new_state(const gemm_arguments<T>& x) {
  auto* s = static_cast<packed_a_state<T>*>(core::allocate(sizeof(packed_a_state<T>), 128));
  // Null comes back when the allocation failed, and prepare is not called then. A state that
  // prepare refuses is given back, so the caller sees null in both failures.
  if (!s || prepare(*s, x)) return s;
  core::deallocate(s);
  return nullptr;
}

template <class T>
bool pack_all(packed_a_state<T>& s, const gemm_arguments<T>& x) {
  lock_alone(s);
  bool fits = has_room(s, *x.m, *x.k);
  // Done before anything is overwritten, and also when the new factor has no room: after a false
  // return the former packing can't serve either.
  forget(s);
  if (fits) {
    pack(s, x, {0, *x.m});
    remember(s, x);
  }
  core::unlock(&s.lock);
  return fits;
}

// False when the packing can't serve, and nothing is computed yet.
template <class T>
bool multiply_packed(packed_a_state<T>& s, const gemm_arguments<T>& x) {
  int first = first_row(s, x);
  if (first == not_packed) return false;
  // The packing may cover fewer rows than asked for. With 96 of 100 rows packed, the driver
  // computes 0 to 96 and the plain product at the end 96 to 100.
  range rows{0, packed_rows(s, first, *x.m)};
  op_desc<T> op = x.operation(element<T>(1));
  matrix_desc a = x.op_a(rows), b = x.op_b(), c = x.result(rows);
  buf_rec buffer = initialize_buffers<T>(a, b, s.info.blk);
  // At least the whole depth, because the packed op(A) is handed over below as one block of k
  // steps.
  buffer.kb = std::max(buffer.kb, *x.k);
  buffer.get(&buffer);
  if (!buffer.base) return false;
  buffer.a = packed_block(s.a.a, *x.k, rows.count(), first);
  packed_a_driver(&op, &a, &b, &c, &buffer, &s.info);
  buffer.release(&buffer);
  if (rows.last < *x.m) x.multiply({rows.last, *x.m});
  return true;
}

}  // namespace

template <class T>
bool staged_gemm(stage what, packed_a_state<T>** handle, const gemm_arguments<T>& x) {
  if (what == set_up) *handle = new_state(x);
  packed_a_state<T>* s = handle ? *handle : nullptr;
  if (!s) {
    // The product is still computed in full. False then means only that no packing served, not
    // that C is unfinished.
    if (what == compute) x.multiply({0, *x.m});
    return false;
  }
  switch (what) {
    case set_up:
      return true;
    case pack_factor:
      return pack_all(*s, x);
    case compute: {
      // Counted before the packing is looked up, so that nobody repacks between the look and the
      // last read.
      count_reader(*s, 1);
      bool served = multiply_packed(*s, x);
      count_reader(*s, -1);
      if (!served) x.multiply({0, *x.m});
      return served;
    }
    case drop:
      drop_packing(*s);
      return true;
    case tear_down:
      s->a.release(&s->a);
      core::deallocate(s);
      return true;
    default:
      return false;
  }
}

// The exported result is inverted: 0 for true, 1 for false, and so 1 also when compute took the
// plain road.
#define EXPORT_STAGED(p, T)                                                                                         \
  template bool staged_gemm(stage, packed_a_state<T>**, const gemm_arguments<T>&);                                  \
  QBR_EXPORT int32_t qbr_blas_avx2_x##p##gemm_internal(                                                             \
      const char* transa, const char* transb, const int* m, const int* n, const int* k, const T* alpha, const T* a, \
      const int* lda, const T* b, const int* ldb, const T* beta, T* c, const int* ldc, const int32_t* stage_number, \
      packed_a_state<T>** handle) {                                                                                 \
    return !staged_gemm<T>(stage(*stage_number), handle,                                                            \
                           {transa, transb, m, n, k, alpha, a, lda, b, ldb, beta, c, ldc});                         \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_STAGED)

}  // namespace qbr::gemm
