// op(A) * x = alpha * b for a triangular or diagonal matrix.
#include "core/sparse/block_triangles.h"
#include "core/sparse/own_rows.h"
#include "simd/extended_precision.h"
#include "simd/held.h"
#include "simd/unrolled.h"

namespace qbr::sparse {

namespace {

template <class T>
struct kernel;
#define KERNELS(p, T)                                                                                                  \
  template <>                                                                                                          \
  struct kernel<T> {                                                                                                   \
    using V = const T*;                                                                                                \
    using I = const int*;                                                                                              \
    static inline constinit bound_function<int(int rows, int block, int by_columns, T alpha, V value, I index,         \
                                               I start, I end, V b, T* x, int diag, int base, int half)>               \
        solve_blocks{kernels, "qbr_sparse_" #p "_bsr_nt_sv_noopt_i4_avx2"};                                            \
    static inline constinit bound_function<void(int height, int slices, int short_rows, I, V, I, I used, int, I start, \
                                                I column, V value, V b, V x, T* out, V inverse)>                       \
        solve_down{kernels, "qbr_sparse_" #p "_sv_fwd_ker_n_i4_avx2"};                                                 \
    static inline constinit bound_function<void(int height, int slices, int short_rows, I, V, I, int, I start,         \
                                                I column, V value, V b, V x, T* out, V inverse)>                       \
        solve_up{kernels, "qbr_sparse_" #p "_sv_bwd_ker0_i4_avx2"};                                                    \
  };
QBR_FOR_EACH_ELEMENT(KERNELS)

template <class T>
void scale(int first, int last, T alpha, const T* b, T* x) {
  b += first, x += first;
  in_vectors<T>(last - first, [=](auto lanes, int i) QBR_ALWAYS_INLINE {
    store(x + i, product(load<lanes>(b + i), broadcast<lanes>(alpha)));
  });
}

QBR_INLINE bool all_above(int least, const int* index, int count) {
  for (; count >= 8; count -= 8, index += 8)
    if (lane_bits(load<8>(index) > least) != 255) return false;
  return (lane_bits(load_first<8>(index, count) > least) | -1 << count) == -1;
}

// visit(k, &value) for each entry of a stored line: a row or column of numbers, also where the matrix is stored in
// blocks. k counts from the base, in blocks from 0. Without blocks only the entries from place p on are visited, with
// them none of those on the side of the diagonal that does not count.
template <bool Below, bool Blocks, class T, class Visit>
QBR_INLINE void each_entry(const compressed_matrix& m, int line, int p, Visit visit) {
  if constexpr (!Blocks) {
    const T* const values = static_cast<const T*>(m.values) - m.base;
    const int* const index = m.index - m.base;
    for (const int last = m.end[line]; p < last; ++p) visit(index[p], values + p);
  } else {
    const T* const values = static_cast<const T*>(m.values);
    const int b = m.block, i = line / b, r = line % b, next = m.blocks_by_columns ? b : 1;
    for (p = m.start[i] - m.base; p < m.end[i] - m.base; ++p) {
      const int column = m.index[p] - m.base;
      if (Below ? column > i : column < i) continue;
      const T* value = values + p * b * b + (m.blocks_by_columns ? r : r * b);
      for (int k = column * b, end = k + b; k < end; ++k, value += next) visit(k, value);
    }
  }
}

// The stored lines are the rows of op(A) or its columns; of each the entries below the line's own number count, or
// those above it, and those on the diagonal. Without one there the solve ends.
template <bool Rows, bool Below, bool Conj, bool Blocks, class T>
[[gnu::noinline]] bool solve_lines(const compressed_matrix& matrix, bool coupled, bool with_diagonal, T alpha,
                                   const T* b, T* x) {
  const compressed_matrix m = matrix;  // a copy, which no store to x can change
  const int n = m.rows * m.block, base = Blocks ? 0 : m.base;
  if (!Rows) scale(0, n, alpha, b, x);
  auto value_at = [](const T* v) QBR_ALWAYS_INLINE { return Conj ? conj(get(v)) : get(v); };
  T* const at = row_zero(x, base);
  const int* const index = m.index - base;
  const T* const values = static_cast<const T*>(m.values) - base;
  bool ascend = true;  // until a row does not: later ones are not even looked through
  T solved{};          // the next row often needs it, and would have to wait for memory
  for (int step = 0; step < n; ++step) {
    const int i = Below == Rows ? step : n - 1 - step, own = i + base, beside = own + (Below ? -1 : 1);
    T sum = Rows ? product(get(b + i), alpha) : get(x + i);
    bool found = false, complete = false;
    T pivot{};
    int p = Blocks ? 0 : m.start[i];
    if constexpr (Rows && Below && !Blocks)
      if (ascend) {  // such a row is complete at its diagonal
        const int last = m.end[i];
        if (!coupled)
          while (p < last && index[p] < own) ++p;
        for (; p < last && index[p] < own; ++p) {
          const T a = value_at(values + p);
          sum = sum - (index[p] == beside ? product(solved, a) : product(get(at + index[p]), a));
        }
        if (p < last && index[p] == own) {
          pivot = value_at(values + p++);
          found = true;
          complete = ascend = all_above(own, index + p, last - p);
        }
      }
    if (!complete)
      each_entry<Below, Blocks, T>(m, i, p, [&](int k, const T* v) QBR_ALWAYS_INLINE {
        if (Below ? k < own : k > own) {
          if (!Rows || !coupled) return;
          const T a = value_at(v);
          sum = sum - (k == beside ? product(solved, a) : product(get(at + k), a));
        } else if (k == own) {
          pivot = found ? pivot + value_at(v) : value_at(v);
          found = true;
        }
      });
    if (with_diagonal && !found) return false;
    if (with_diagonal) sum = divided(sum, pivot);
    put(x + i, sum);
    solved = sum;
    if (!Rows && coupled)
      each_entry<Below, Blocks, T>(m, i, p, [&](int k, const T* v) QBR_ALWAYS_INLINE {
        if (Below ? k < own : k > own) put(at + k, get(at + k) - product(solved, value_at(v)));
      });
  }
  return true;
}

// The diagonal of numbers in a matrix of blocks: only blocks on it are looked at. Repeated ones are added up.
template <class T>
bool solve_diagonal(const compressed_matrix& m, bool conjugate, bool with_diagonal, T alpha, const T* b, T* x) {
  const int size = m.block;
  const int* const index = m.index - m.base;
  for (int i = 0; i < m.rows; ++i) {
    const int own = i + m.base, *const last = index + m.end[i];
    auto find = [=](const int* p) {
      while (p < last && *p != own) ++p;
      return p;
    };
    const int *const first = find(index + m.start[i]), *const next = find(first + 1);
    if (with_diagonal && first >= last) return false;
    for (int r = 0; r < size; ++r) {
      auto element = [=](const int* p) {
        const T v = get(static_cast<const T*>(m.values) + ((p - m.index) * size + r) * size + r);
        return conjugate ? conj(v) : v;
      };
      T xr = product(get(b + i * size + r), alpha);
      if (with_diagonal) {
        T pivot = element(first);
        for (const int* p = next; p < last; ++p)
          if (*p == own) pivot = pivot + element(p);
        xr = divided(xr, pivot);
      }
      put(x + i * size + r, xr);
    }
  }
  return true;
}

template <class T>
int32_t solve_lines(const handle& h, int32_t op, description d, T alpha, const T* b, T* x) {
  const bool by_columns = h.storage == csc, coupled = d.type != diagonal && d.type != block_diagonal;
  if (!coupled && h.storage == bsr)
    return solve_diagonal(*h.matrix, op == conjugated, d.diagonal == non_unit, alpha, b, x) ? success : bad_value;
  bool solved = false;
  auto with = [](bool flag, auto body) { flag ? body(std::true_type{}) : body(std::false_type{}); };
  // A diagonal alone is the same either way, and found soonest in rows.
  with(!coupled || (op != plain) == by_columns, [&](auto rows) {
    with(!coupled || (d.fill == lower) != by_columns, [&](auto below) {
      with(is_complex<T> && op == conjugated, [&](auto conj) {
        with(h.storage == bsr, [&](auto blocks) {
          solved = solve_lines<rows, below, conj, blocks>(*h.matrix, coupled, d.diagonal == non_unit, alpha, b, x);
        });
      });
    });
  });
  return solved ? success : bad_value;
}

// Whether each row has its diagonal block, and only once.
bool has_diagonal(const compressed_matrix& m) {
  const int* const index = m.index - m.base;
  for (int i = 0; i < m.rows; ++i)
    if (std::count(index + m.start[i], index + m.end[i], i + m.base) != 1) return false;
  return true;
}

// Whole diagonal blocks are solved with, by the kernel, which knows the matrix only as it is stored. It takes a missing
// block for the identity, and the last one of several.
template <class T>
int32_t solve_blocks(const compressed_matrix& m, int32_t op, description d, T alpha, const T* b, T* x) {
  if (d.diagonal == non_unit && !has_diagonal(m)) return bad_value;
  auto solve = [&](const core::sparse_operand& a, bool down) {
    const char half = d.type == block_diagonal ? 'D' : down ? 'L' : 'U';
    return kernel<T>::solve_blocks(m.rows, m.block, m.blocks_by_columns, alpha, static_cast<const T*>(a.values),
                                   a.index, a.start, a.end, b, x, d.diagonal, a.base, half);
  };
  const sparse_operand stored = operand_of(m);
  const bool diagonal_only = d.type == block_diagonal;
  if (op == plain || (diagonal_only && d.diagonal == unit)) return solve(stored, d.fill == lower);
  const own_rows<T> turned(m.rows, count_entries(m.rows, stored), m.block);
  if (!turned.exist()) return no_memory;
  // Only the blocks that count are turned.
  const line_part part = diagonal_only ? line_part{0, 0} : work_of(false, plain, d.type, d.fill, d.diagonal).part;
  const int numbers = m.block * m.block;
  auto each = [=, &m](auto visit) {
    for (int i = 0; i < m.rows; ++i)
      for (int p = m.start[i] - m.base, last = m.end[i] - m.base; p < last; ++p)
        if (const int k = m.index[p] - m.base; part.holds(k - i)) visit(k, i, p);
  };
  turn(m.rows, turned.start(), 0, each, [&](int at, int row, int p) {
    turned.index()[at] = row;
    turn_block(m.block, static_cast<const T*>(m.values) + p * numbers, turned.values() + at * numbers,
               [=](T v) { return op == conjugated ? conj(v) : v; });
  });
  return solve(turned.view(), d.fill != lower);
}

// With what optimise prepared. To the kernel the rows are one slice without slots, each with all its entries.
template <class T>
void solve_prepared(const prepared_triangle& s, bool up, T alpha, const T* b, T* x) {
  const int none[2] = {0, 0};
  const T *value = static_cast<T*>(s.value), *inverse = static_cast<T*>(s.inverse);
  auto solve_rows = [=](int first, int last) {
    scale(first, last, alpha, b, x);
    T* const own = x + first;
    if (up)
      kernel<T>::solve_up(last - first, 1, 0, none, value, none, 0, s.start + first, s.column, value, own, x, own,
                          inverse + first);
    else
      kernel<T>::solve_down(last - first, 1, 0, none, value, none, none, 0, s.start + first, s.column, value, own, x,
                            own, inverse + first);
  };
  s.strips ? strip_run(*s.strips, solve_rows).run() : solve_rows(0, s.n);
}

template <class T>
int32_t solve(const handle& h, int32_t op, description d, T alpha, const T* b, T* x) {
  const compressed_matrix* const m = rows_to_solve(h, op, d);
  const bool up = solves_upwards(op, d), blocks = of_whole_blocks(h.storage, d);
  const prepared_triangle* const prepared = m && m->optimized ? m->optimized->solves[up] : nullptr;
  if (prepared && prepared->variant == solve_variant(h, op, d)) {
    if (blocks) solve_prepared_blocks(*prepared, *m, values_for<T>(*m, op), up, d.diagonal == unit, alpha, b, x);
    else solve_prepared(*prepared, up, alpha, b, x);
    return success;
  }
  if (blocks) return solve_blocks(*h.matrix, op, d, alpha, b, x);
  return with_exact_quotients<T>([&] { return solve_lines(h, op, d, alpha, b, x); });
}

}  // namespace

}  // namespace qbr::sparse

using namespace qbr::sparse;

#define SOLVE(p, T)                                                                                            \
  QBR_EXPORT int qbr_sparse_##p##_trsv_i4(const handle* a, int op, description d, T alpha, const T* b, T* x) { \
    if (int wrong = check<T>(a, op, d, b, x)) return wrong;                                                    \
    if (d.type < triangular || a->storage == coo) return unsupported;                                          \
    return solve(*a, op, d, alpha, b, x);                                                                      \
  }
QBR_FOR_EACH_ELEMENT(SOLVE)
