// op(A) * x = alpha * b for a triangular or diagonal matrix.
#include "core/sparse.h"
#include "core/sparse/strips.h"
#include "simd/unrolled.h"

namespace qbr::sparse {

namespace {

template <class T>
QBR_INLINE T over(T s, T d) {
  if constexpr (std::is_same_v<T, complex<double>>) return quotient_by_reciprocal(s, d);
  else return quotient(s, d);
}

template <class T>
void scale(int first, int last, T alpha, const T* b, T* x) {
  for (int i = first; i < last; ++i) store(x + i, product(load<1>(b + i), alpha));
}

// x holds alpha * b. The stored lines are the rows of op(A) or its columns; of each the entries below the line's own
// number count, or those above it, and the first one on the diagonal. Without that one the solve ends.
template <bool Rows, bool Below, bool Conj, class T>
bool solve_lines(const compressed_matrix& m, bool coupled, bool with_diagonal, T* x) {
  const int n = m.rows, base = m.base;
  const T* const values = static_cast<const T*>(m.values) - base;
  const int* const indices = m.index - base;
  auto value = [=](int p) QBR_ALWAYS_INLINE { return Conj ? conj(load<1>(values + p)) : load<1>(values + p); };
  for (int step = 0; step < n; ++step) {
    const int i = Below == Rows ? step : n - 1 - step, own = i + base, first = m.start[i], last = m.end[i];
    T sum = load<1>(x + i), pivot{};
    bool found = false;
    for (int p = first; p < last; ++p) {
      const int k = indices[p];
      if (Below ? k < own : k > own) {
        if (Rows && coupled) sum = sum - product(load<1>(x - base + k), value(p));
      } else if (k == own && !found) found = true, pivot = value(p);
    }
    if (with_diagonal && !found) return false;
    if (with_diagonal) sum = over(sum, pivot);
    store(x + i, sum);
    if (!Rows && coupled)
      for (int p = first; p < last; ++p)
        if (const int k = indices[p]; Below ? k < own : k > own)
          store(x - base + k, load<1>(x - base + k) - product(sum, value(p)));
  }
  return true;
}

template <class T>
int32_t solve_lines(const compressed_matrix& m, bool by_columns, int32_t op, description d, T* x) {
  const bool coupled = d.type != diagonal && d.type != block_diagonal, with_diagonal = d.diagonal == non_unit;
  bool solved = false;
  auto with = [](bool flag, auto body) { flag ? body(std::true_type{}) : body(std::false_type{}); };
  with((op != plain) == by_columns, [&](auto rows) {
    with((d.fill == lower) != by_columns, [&](auto below) {
      with(is_complex<T> && op == conjugated,
           [&](auto conj) { solved = solve_lines<rows, below, conj>(m, coupled, with_diagonal, x); });
    });
  });
  return solved ? success : bad_value;
}

// Whole diagonal blocks are solved with.
template <class T>
int32_t solve_blocks(const compressed_matrix& m, int32_t op, description d, T alpha, const T* b, T* x) {
  if (op != plain || (d.type != block_triangular && d.type != block_diagonal)) return unsupported;
  const char half = d.type == block_diagonal ? 'D' : d.fill == lower ? 'L' : 'U';
  return kernel<T>::solve_blocks(m.rows, m.block, m.blocks_by_columns, alpha, static_cast<const T*>(m.values), m.index,
                                 m.start, m.end, b, x, d.diagonal, m.base, half);
}

// With what optimise prepared. To the kernel the rows are one slice without slots, each with all its entries.
template <class T>
void solve_prepared(const solve_record& s, bool up, T alpha, const T* b, T* x) {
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
  if (h.storage == bsr) return solve_blocks(*h.matrix, op, d, alpha, b, x);
  const compressed_matrix* m = op == plain ? h.matrix : h.turned;
  const bool up = (d.fill != lower) == (op == plain);
  if (h.storage == csr && m && m->optimized && (d.type == triangular || d.type == block_triangular))
    if (auto* s = reinterpret_cast<const solve_record*>(m->optimized->solve_data[up]);
        s && s->variant == solve_variant(h.element, op, d)) {
      solve_prepared(*s, up, alpha, b, x);
      return success;
    }
  scale(0, h.rows, alpha, b, x);
  return solve_lines(*h.matrix, h.storage == csc, op, d, x);
}

}  // namespace

}  // namespace qbr::sparse

#define SOLVE(p, T)                                                                                                   \
  int qbr_sparse_##p##_trsv_i4(const qbr::sparse::handle* a, int op, qbr::sparse::description d, T alpha, const T* b, \
                               T* x) {                                                                                \
    if (int wrong = qbr::sparse::check<T>(a, op, d, b, x)) return wrong;                                              \
    if (d.type < qbr::sparse::triangular || a->storage == qbr::sparse::coo) return qbr::sparse::unsupported;          \
    return qbr::sparse::solve(*a, op, d, alpha, b, x);                                                                \
  }
QBR_FOR_EACH_ELEMENT(SOLVE)
