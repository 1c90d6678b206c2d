// y := alpha * op(A) * x + beta * y: chooses the kernel, and shares the rows out to threads.
#include "core/sparse/result_parts.h"
#include "frame/core/blas.h"
#include "simd/held.h"

namespace qbr::sparse {

namespace {

// Runs sparse matrix-vector products for matrices held by rows, by columns, in blocks or as
// coordinates. The exported functions check their arguments and pass on to multiply, which picks a
// route from the storage and from data kept on the handle. Where a line gives just its own element
// of the result, pieces of the work write straight into y. Where lines add to shared elements,
// each part of the work fills a sum of its own, and scale_sum or scatter_lines brings these into y
// so that beta meets an old element once.
template <class T>
struct kernel;
// Binds the vector kernels for one element type to their exported names, with p pasted in as the
// type's letter. The bindings are constinit, so they are set up before any dynamic initialisation
// runs. A signature here has to match the kernel of that name exactly, because the name is only a
// string and the compiler cannot compare the two.
#define KERNELS(p, T)                                                                                                 \
  template <>                                                                                                         \
  struct kernel<T> {                                                                                                  \
    using V = const T*;                                                                                               \
    using I = const int*;                                                                                             \
    static inline constinit bound_function<void(int first, int last, int base, T beta, T alpha, T* y, V x, V value,   \
                                                I start, I column)>                                                   \
        rows{kernels, "qbr_sparse_" #p "_csr_ng_n_mv_ker_beta_i4_avx2"};                                              \
    static inline constinit bound_function<void(int lines, int others, int base, T beta, T alpha, T* y, V x, V value, \
                                                I start, I index)>                                                    \
        scatter{kernels, "qbr_sparse_" #p "_csr_ng_t_mv_ker_i4_avx2"};                                                \
    static inline constinit bound_function<int(int first, int last, int base, I start, I end, I index, V value,       \
                                               T alpha, T beta, V x, T*y, int op, int type, int fill, int diag)>      \
        lines_of_rows{kernels, "qbr_sparse_" #p "_csr_mv_def_ker_i4_avx2"},                                           \
        lines_of_columns{kernels, "qbr_sparse_" #p "_csc_mv_def_ker_i4_avx2"};                                        \
    static inline constinit bound_function<int(int first, int last, int base, I start, I end, I index, V value,       \
                                               T alpha, T beta, V x, T* y, int op, int type, int fill, int diag,      \
                                               int by_columns, int block)>                                            \
        rows_of_blocks{kernels, "qbr_sparse_" #p "_bsr_mv_def_ker_i4_avx2"};                                          \
    static inline constinit bound_function<void(int first, int last, int stride, int count, T alpha, T beta, V parts, \
                                                T* y)>                                                                \
        merge{kernels, "qbr_sparse_" #p "_csr_mv_merge_i4_avx2"};                                                     \
    static inline constinit bound_function<void(int first, int last, int short_rows, int, V value, I column, I start, \
                                                I end, V x, T* y, int, T alpha, T beta)>                              \
        slices{kernels, "qbr_sparse_" #p "_xESB_SpMV_8_i4_avx2"};                                                     \
    static inline constinit bound_function<void(int blocks, int short_rows, int columns, I start, I column, V value,  \
                                                T alpha, T beta, V x, T* y)>                                          \
        diagonals{kernels, "qbr_sparse_" #p "_dia_mv_ker_i4_avx2"};                                                   \
  };
// The primary template is never defined, so an element type missing from this list fails to
// compile instead of running without kernels.
QBR_FOR_EACH_ELEMENT(KERNELS)

// Optimised data is filled up with zeros, which would turn an infinity in x into results that are not numbers.
template <class T>
bool multiply_optimized(const compressed_matrix& m, int lines, int others, const T& alpha, const T* x, const T& beta,
                        T* y) {
  // Rows are stored in blocks of eight, and both kernels called below count in such blocks.
  constexpr int height = 8;
  // Diagonals are preferred to slices when both are there. With neither, the false returned sends
  // the caller on to the ordinary kernels, and y is still untouched.
  const optimized_data* o = m.optimized;
  const product_data* p = !o ? nullptr : o->diagonals ? o->diagonals : o->slices;
  if (!p || !all_finite(others, x)) return false;
  const T* const values = static_cast<const T*>(p->values);
  // Rounded up, so a last block with fewer rows counts too: 20 rows make 3 blocks.
  const int blocks = (lines + height - 1) / height;
  // Only the piece that ends at the last block can have a short one. With 20 rows it gets 20 % 8 =
  // 4, and other pieces get 0. It is also 0 when the rows fill the last block.
  auto short_rows = [=](int last) { return last == blocks ? lines % height : 0; };
  if (p == o->diagonals)
    in_pieces(blocks, p->start,
              [=](int first, int last) {
                // The kernel counts full blocks and leftover rows apart, so a short block is taken
                // off the block count: blocks 1 to 3 of a 20-row matrix go in as 1 full block and
                // 4 rows. Each index entry stands for eight values, hence at * height.
                const int at = p->start[first], rest = short_rows(last);
                kernel<T>::diagonals(last - first - (rest > 0), rest, others, p->start + first, p->index + at,
                                     values + at * height, alpha, beta, x, y + first * height);
              },
              {30000 / height, 32});
  else
    in_pieces(blocks, p->start,
              [=](int first, int last) {
                // Here start counts single values, so the same offset serves values and indices,
                // unlike the diagonals above. The end of a block is the start of the next, which
                // is why start + 1 serves as the array of ends.
                const int at = p->start[first], *const start = p->start + first;
                kernel<T>::slices(first, last, short_rows(last), 0, values + at, p->index + at, start, start + 1, x,
                                  y + first * height, 0, alpha, beta);
              },
              {30000, 32});
  return true;
}

// For a complex sum that nothing scales: times 1, an infinity would be no number.
template <class T>
[[gnu::noinline, gnu::cold]] void copy_sum(int first, int last, const T* sum, T* y) {
  std::copy(sum + first, sum + last, y + first);
}

// y := alpha * sum + beta * y, where add(part, sum) adds to zeros what its pieces of the work give, and reach(piece)
// tells where.
template <class T, class Reach, class Add>
int32_t scale_sum(int n, T alpha, T beta, T* y, int pieces, Reach reach, Add add) {
  // Only the touched range is cleared, so add must stay inside what reach reported. Scaling covers
  // just the part's own range.
  auto sum_part = [&](const result_part& part, T* sum) {
    std::fill(sum + part.touched.first, sum + part.touched.last, T{});
    add(part, sum);
    const int first = part.own.first, last = part.own.last;
    // A sum that already lies in y needs neither copy nor merge when alpha is one. With another
    // alpha, merge scales it in place.
    if (is_complex<T> && sum != y && is_one(alpha) && is_zero(beta)) return copy_sum(first, last, sum, y);
    if (sum != y || !is_one(alpha)) kernel<T>::merge(first, last, n, 1, alpha, beta, sum, y);
  };
  // A refusal must come before any part has run, since sum_part writes to y and the serial path
  // below starts again from the beginning.
  if (pieces > 1 && in_result_parts<T>(n, pieces, reach, sum_part)) return success;
  // The sum is y itself where nothing else is in it.
  core::buffer<T> apart(is_zero(beta) ? 0 : n);
  if (!apart) return no_memory;
  // One part takes all the pieces and owns and touches all n elements. With beta zero the sum is
  // built in y itself, so its old contents are cleared and never read, even if they are not
  // numbers.
  sum_part({0, pieces, {0, n}, {0, n}}, is_zero(beta) ? y : apart.data());
  return success;
}

// The same, where add(first, last, sum) adds for some lines.
template <class T, class Add>
int32_t sum_lines(const line_pieces& pieces, int n, T alpha, T beta, T* y, Add add) {
  // The helper deals in piece numbers and the kernels in line numbers; pieces translates, and the
  // end of a part is the first line of the piece after it.
  return scale_sum(
      n, alpha, beta, y, pieces.count(), [&](int piece) { return pieces.reach(piece); },
      [&](const result_part& part, T* sum) {
        add(pieces.first_line(part.first_piece), pieces.first_line(part.last_piece), sum);
      });
}

// y := alpha * transposed(lines) * x + beta * y
template <class T>
void scatter_lines(const compressed_matrix& m, const T* value, int lines, int others, T alpha, const T* x, T beta,
                   T* y) {
  // The kernel sees only the range to, so its result pointer and its index base are both moved by
  // to.first. With base 1 and a range from 100, index 101 is compared with base 101 and lands on
  // the first element of the range.
  auto multiply = [&](int first, int last, element_range to, T* sum) {
    const int at = m.start[first] - m.base;
    kernel<T>::scatter(last - first, to.length(), m.base + to.first, beta, alpha, sum + to.first, x + first, value + at,
                       m.start + first, m.index + at);
  };
  const line_pieces pieces(m, lines, line_pieces::named);
  // The kernel applies beta itself, so old values of y are copied into the own range alone. The
  // other touched elements start at zero, and beta times zero adds nothing, so no element of y is
  // counted twice where parts overlap. With beta zero the memory is left unfilled, and the kernel
  // must not read it.
  auto make_part = [&](const result_part& part, T* memory) {
    const auto [first, last] = part.own;
    if (!is_zero(beta)) {
      std::fill(memory + part.touched.first, memory + part.touched.last, T{});
      std::copy(y + first, y + last, memory + first);
    }
    multiply(pieces.first_line(part.first_piece), pieces.first_line(part.last_piece), part.touched, memory);
    std::copy(memory + first, memory + last, y + first);
  };
  auto reach = [&](int piece) { return pieces.reach(piece); };
  // The serial call works on y directly and needs no extra memory. It is correct only if y is
  // unchanged, so in_result_parts has to refuse before it runs a part.
  if (pieces.count() == 1 || !in_result_parts<T>(others, pieces.count(), reach, make_part))
    multiply(0, lines, {0, others}, y);
}

// Works on lines, which are rows or columns depending on the storage, and tries the routes from
// the most special to the most general. The values are passed apart from the matrix because a
// transposed copy may be used with a different set of them.
template <class T>
int32_t multiply_matrix(const compressed_matrix& m, bool by_columns, const void* values, int32_t op,
                        const description& d, const T& alpha, const T* x, const T& beta, T* y) {
  const line_work work = work_of(by_columns, op, d.type, d.fill, d.diagonal);
  const int lines = by_columns ? m.columns : m.rows, others = by_columns ? m.rows : m.columns;
  const T* value = static_cast<const T*>(values);
  // The fast kernels know nothing of triangles, unit diagonals or conjugation, so all of these
  // must be absent. Conjugation is let through for real types, where it changes nothing.
  const bool everything = !work.unit && work.part.span == every_entry.span && (!work.conj_line || !is_complex<T>);
  // The optimised data carries its own values, so it can stand in only for a product with
  // m.values.
  if (everything && work.kind == line_work::dot && values == m.values) {
    if (multiply_optimized(m, lines, others, alpha, x, beta, y)) return success;
    if (m.three_arrays) {
      in_pieces(lines, m.start, [&](int first, int last) {
        // The entries are passed from the piece's first one on, while x is moved back by the base
        // so that stored column numbers index it directly: with base 1, column 1 reads x[0].
        const int at = m.start[first] - m.base;
        kernel<T>::rows(first, last, m.base, beta, alpha, y + first, x - m.base, value + at, m.start + first,
                        m.index + at);
      });
      return success;
    }
  }
  if (everything && work.kind == line_work::scatter && m.three_arrays) {
    scatter_lines(m, value, lines, others, alpha, x, beta, y);
    return success;
  }
  auto& run = by_columns ? kernel<T>::lines_of_columns : kernel<T>::lines_of_rows;
  auto multiply_lines = [&](int first, int last, T* to) {
    run(first, last, m.base, m.start, m.end, m.index, value, alpha, beta, x, to, op, d.type, d.fill, d.diagonal);
  };
  // No two lines write the same element here, so pieces can share y without partial sums, and the
  // kernel applies alpha and beta.
  if (work.own_lines_only()) {
    auto own_lines = [&](int first, int last) { multiply_lines(first, last, y); };
    // Sharing out by m.start needs rows that follow one another in three arrays. With separate
    // ends the lines are done in one call.
    m.three_arrays ? in_pieces(lines, m.start, own_lines) : own_lines(0, lines);
    return success;
  }
  // The reach of a piece must cover each element it may write. A unit diagonal adds to a line's
  // own element even when no entry names it, so own is asked for there too.
  const line_pieces pieces(m, lines,
                           line_pieces::named | (work.kind != line_work::scatter || work.unit ? line_pieces::own : 0));
  return sum_lines(pieces, op == plain ? m.rows : m.columns, alpha, beta, y, multiply_lines);
}

// Adds what entries first to last - 1 give: each adds to the sum of its row, or of its column if Scatters, or to both.
// Neighbours often share their row: its sum waits in a register.
template <bool Scatters, bool Mirrored, class T>
[[gnu::noinline]] void add_entries(const coordinate_matrix& m, int first, int last, line_part part, bool conj_line,
                                   bool conj_mirror, const T* x, T* sum) {
  using V = in_register<T>;
  // The element being summed is called i and the one read from x is k. Scattering just swaps the
  // roles of row and column.
  const int *const to = Scatters ? m.column : m.row, *const from = Scatters ? m.row : m.column;
  const T *const values = static_cast<const T*>(m.values), *const at = row_zero(x, m.base);
  T* const sums = row_zero(sum, m.base);
  auto value_at = [=](int p, bool conjugate) QBR_ALWAYS_INLINE {
    const V v = held(values + p);
    return conjugate ? conj(v) : v;
  };
  // Reads an entry before the loop, so the range must not be empty; the caller checks this.
  int i = to[first];
  V own = held(sums + i);
  for (int p = first; p < last; ++p) {
    const int k = from[p];
    // The finished sum is stored before the next is loaded. A mirrored entry may have written to
    // the new element in the meantime, and loading it only now picks that up.
    if (to[p] != i) {
      put(sums + i, own);
      own = held(sums + (i = to[p]));
    }
    // Both forms give column minus row, so row 2, column 5 tests as 3 whichever way the entry is
    // used.
    if (!part.holds(Scatters ? i - k : k - i)) continue;
    own = own + product(held(at + k), value_at(p, conj_line));
    // The element k can be updated in memory because it differs from i, whose sum is in the
    // register. A diagonal entry is counted once. With symmetric entries (1,1) = 2 and (1,2) = 3
    // and x = (1, 10), the first sum becomes 2 + 30 = 32 and the second 3.
    if (Mirrored && k != i) put(sums + k, held(sums + k) + product(held(at + i), value_at(p, conj_mirror)));
  }
  put(sums + i, own);
}

// Each entry of a matrix in coordinates does what a row with this entry alone would do.
template <class T>
int32_t multiply_coordinates(const coordinate_matrix& m, int32_t op, description d, T alpha, const T* x, T beta, T* y) {
  const line_work work = work_of(false, op, d.type, d.fill, d.diagonal);
  // A product with the diagonal alone keeps just the entries whose column equals their row.
  const line_part part = work.kind == line_work::diagonal ? line_part{0, 0} : work.part;
  const int n = op == plain ? m.rows : m.columns;
  const int pieces = pieces_of_work(m.entries);
  // Ten entries in four pieces start at 0, 2, 5 and 7, and the fourth ends at 10, so none is lost
  // to rounding. The product is formed in 64 bits because entries times piece can exceed an int.
  auto first_entry = [&](int piece) { return int(int64_t(m.entries) * piece / pieces); };
  auto reach = [&](int piece) {
    element_range r;
    const int first = first_entry(piece), count = first_entry(piece + 1) - first;
    // Entries need not be sorted, so the range is found by looking at the indices. Mirrored work
    // writes to both the row and the column and includes both.
    if (work.kind != line_work::scatter) r.include(m.row + first, count, m.base);
    if (work.kind == line_work::scatter || work.kind == line_work::mirrored) r.include(m.column + first, count, m.base);
    return r;
  };
  auto add = [&](const result_part& result, T* sum) {
    const int first = first_entry(result.first_piece), last = first_entry(result.last_piece);
    const auto run = work.kind == line_work::scatter    ? add_entries<true, false, T>
                     : work.kind == line_work::mirrored ? add_entries<false, true, T>
                                                        : add_entries<false, false, T>;
    if (first < last && work.kind != line_work::unit_diagonal)
      run(m, first, last, part, work.conj_line, work.conj_mirror, x, sum);
    // The unit diagonal is added over the own range, not the touched one: touched ranges can
    // overlap, and x would then be counted more than once.
    for (int i = result.own.first; work.unit && i < result.own.last; ++i)
      store(sum + i, load<1>(sum + i) + load<1>(x + i));
  };
  return scale_sum(n, alpha, beta, y, pieces, reach, add);
}

// Runs a matrix of square blocks, where lines and indices count blocks while x, y and n count
// single elements.
template <class T>
int32_t multiply_blocks(const compressed_matrix& m, int32_t op, description d, T alpha, const T* x, T beta, T* y) {
  // Where both halves count the kernel takes the diagonal as it is stored.
  if (d.type != general && d.fill == full && d.diagonal == unit) d.fill = upper;
  auto run = [&](int first, int last, T scale, T keep, T* to) {
    kernel<T>::rows_of_blocks(first, last, m.base, m.start, m.end, m.index, static_cast<const T*>(m.values), scale,
                              keep, x, to, op, d.type, d.fill, d.diagonal, m.blocks_by_columns, m.block);
  };
  if (d.type == general && op == plain && m.three_arrays) {
    // A block holds block * block values, so the least number of block rows in a piece shrinks to
    // match: 30000 / 4 / 4 = 1875 for blocks of 4. For blocks of 200 the division gives 0, and max
    // keeps it at 1.
    in_pieces(m.rows, m.start, [&](int first, int last) { run(first, last, alpha, beta, y); },
              {std::max(30000 / m.block / m.block, 1), 10});
    return success;
  }
  // Other products are added to zeros, whether the kernel scales them or not.
  const int n = (op == plain ? m.rows : m.columns) * m.block;
  return sum_lines(line_pieces(m, m.rows, line_pieces::named | (d.type != general ? line_pieces::own : 0)), n, alpha,
                   beta, y, [&](int first, int last, T* sum) { run(first, last, element<T>(1), T{}, sum); });
}

}  // namespace

// Blocks of order 1 are plain entries, so such a matrix goes the way of rows. Copies kept on the
// handle are tried before the matrix itself, and a copy that does not fit the request is passed
// over.
template <class T>
int32_t multiply(const handle& h, int32_t op, const description& d, const T& alpha, const T* x, const T& beta, T* y) {
  if (h.storage == coo) return multiply_coordinates(*h.coordinates, op, d, alpha, x, beta, y);
  if (h.storage == bsr && h.matrix->block > 1) return multiply_blocks(*h.matrix, op, d, alpha, x, beta, y);
  const bool by_columns = h.storage == csc;
  // This copy is multiplied as a plain general matrix, so it must already hold the effect of the
  // description it was kept for.
  if (const compressed_matrix* m = h.derived[0]; m && m->kept_for == code_of(d) && changes_nothing(op, d))
    return multiply_matrix(*m, false, m->values, plain, {general, full, non_unit}, alpha, x, beta, y);
  // A transposed copy that optimise left makes a product of rows from one that scatters. What other calls left is old
  // when the caller's values change, and another thread may be writing it.
  const bool scatters = work_of(by_columns, op, d.type, d.fill, d.diagonal).kind == line_work::scatter;
  if (const compressed_matrix* turned = h.turned;
      turned && turned->kept_for && scatters && op != plain && d.type != symmetric && d.type != hermitian) {
    const bool conjugate = is_complex<T> && op == conjugated;
    // Transposing moves the lower triangle to the upper and back, so the fill is swapped while
    // type and diagonal stay.
    const description flipped{d.type, d.fill == lower ? upper : lower, d.diagonal};
    // A conjugated product of complex values needs a copy kept for just that; otherwise the
    // original matrix is used below.
    if (!conjugate || turned->kept_for == conjugated)
      return multiply_matrix(*turned, by_columns, values_for<T>(*turned, op), plain, flipped, alpha, x, beta, y);
  }
  return multiply_matrix(*h.matrix, by_columns, h.matrix->values, op, d, alpha, x, beta, y);
}

}  // namespace qbr::sparse

using namespace qbr::sparse;

// The handle is read only once check has accepted it, and a failed check leaves y alone. The dot
// product is refused for a null dot before y is changed. It uses the new y, does not conjugate,
// and runs over the shorter side, as x and y differ in length when the matrix is not square.
#define PRODUCTS(p, T)                                                                                                \
  template int32_t qbr::sparse::multiply(const handle&, int32_t, const description&, const T&, const T*, const T&,    \
                                         T*);                                                                         \
  QBR_EXPORT int qbr_sparse_##p##_mv_i4(const handle* a, int op, description d, T alpha, const T* x, T beta, T* y) {  \
    const int wrong = check<T>(a, op, d, x, y);                                                                       \
    return wrong ? wrong : multiply(*a, op, d, alpha, x, beta, y);                                                    \
  }                                                                                                                   \
  QBR_EXPORT int qbr_sparse_##p##_dotmv_i4(const handle* a, int op, description d, T alpha, const T* x, T beta, T* y, \
                                           T* dot) {                                                                  \
    const int failed = dot ? qbr_sparse_##p##_mv_i4(a, op, d, alpha, x, beta, y) : int(null_pointer);                 \
    if (!failed) *dot = qbr::core::dotu(std::min(a->rows, a->columns) * order_of_blocks(*a), x, 1, y, 1);             \
    return failed;                                                                                                    \
  }
// Besides the exported functions, this instantiates multiply for each element type, so other
// sources can link to it without seeing its body.
QBR_FOR_EACH_ELEMENT(PRODUCTS)
