#include "conv/by_transforms.h"

#include <algorithm>
#include <atomic>
#include <optional>
#include <utility>

#include "conv/tiles.h"
#include "frame/core/transform.h"
#include "simd/unrolled.h"

namespace qbr::conv {

namespace {

template <class T>
struct part {
  box<const T> data;
  per_dimension length;

  // Elements first to last, as far as they exist.
  part between(int d, int64_t first, int64_t last) const {
    part cut = *this;
    first = std::max<int64_t>(first, 0);
    cut.data.first = data.at(d, int(first));
    cut.length[d] = int(std::min<int64_t>(last, length[d] - 1) - first + 1);
    return cut;
  }
};

// Copies to the beginning of an array of the given lengths; the rest of it becomes zero.
template <class T, class W>
void fill(int rank, const int* length, const part<T>& from, W* to, int place = 0) {
  const int d = rank - 1;
  int step = 1;
  for (int i = 0; i < d; ++i) step *= length[i];
  if (d == 0) copy_line(from.length[0], from.data.first + place, from.data.step[0], to, 1);
  else
    for (int k = 0; k < from.length[d]; ++k) fill(d, length, from, to + k * step, place + k * from.data.step[d]);
  std::memset(to + from.length[d] * step, 0, sizeof(W) * (length[d] - from.length[d]) * step);
}

// All results are places in the whole convolution of x or, for a correlation, the reversed x with y.
template <class T>
struct pieces {
  part<T> kept, other;  // the operands, cut to what the results need; the smaller one's spectrum serves all tiles
  per_dimension start;  // place of the first result
  tiles cut;

  pieces(const problem<T>& p, qbr_conv_choices& choices)
      : kept{box_of(p.rank, p.x), {}}, other{box_of(p.rank, p.y), {}}, start{} {
    std::copy_n(p.x.length, p.rank, kept.length.begin());
    std::copy_n(p.y.length, p.rank, other.length.begin());
    if (!p.convolution) reverse(p.rank, p.x.length, kept.data);
    double more = 1;
    for (int d = 0; d < p.rank; ++d) {
      const int nx = kept.length[d], ny = other.length[d];
      const int64_t first = int64_t(p.start[d]) + (p.convolution ? 0 : nx - 1),
                    last = first + int64_t(p.z.length[d] - 1) * p.decimation[d];
      kept = kept.between(d, first - ny + 1, last);
      other = other.between(d, first - nx + 1, last);
      start[d] = int(first - std::max<int64_t>(first - ny + 1, 0) - std::max<int64_t>(first - nx + 1, 0));
      more *= double(other.length[d]) / kept.length[d];
    }
    if (more < 1) std::swap(kept, other);
    const std::atomic_ref known(choices.knows_lengths);  // threads may run one task at once
    if (known) {
      cut.rank = p.rank;
      std::copy_n(choices.lengths, p.rank, cut.transform.begin());
      std::copy_n(choices.results, p.rank, cut.results.begin());
      for (int d = 0; d < p.rank; ++d) cut.count[d] = (p.z.length[d] - 1) / cut.results[d] + 1;
    } else {
      cut = quickest_tiles(p.rank, kept.length.data(), other.length.data(), p.z.length, start.data(), p.decimation);
      std::copy_n(cut.transform.begin(), p.rank, choices.lengths);
      std::copy_n(cut.results.begin(), p.rank, choices.results);
      known = true;
    }
  }
};

// Work memory. Complex numbers have one place for data and spectrum.
template <class W>
class arrays {
 public:
  using value = complex<real_of<W>>;

  // The spectrum of real numbers uses half of its rows; a single one needs no more.
  explicit arrays(const tiles& cut)
      : spectrum_(count(cut.rank == 1 && !is_complex<W> ? cut.elements() / 2 + 1 : cut.elements())) {
    if (!is_complex<W>) reals_.emplace(count(cut.elements()));
  }
  bool complete() const { return spectrum_ && (is_complex<W> || *reals_); }
  W* data() const {
    if constexpr (is_complex<W>) return spectrum_;
    else return *reals_;
  }
  value* spectrum() const { return spectrum_; }

 private:
  static uint64_t count(double n) { return uint64_t(std::min(n, 1e10)); }  // that many are no memory
  const core::block<value> spectrum_;
  std::optional<core::block<real_of<W>>> reals_;
};

template <class T, class W>
struct job {
  using value = complex<real_of<W>>;

  const problem<T>& p;
  const pieces<T>& all;
  const core::transform<W>& transform;
  const value* spectrum;
  const int last = int(all.cut.all()) - 1;
  std::atomic<int> next{0}, status{done};

  void multiply(value* by) const {
    const int n0 = all.cut.transform[0], used = is_complex<W> ? n0 : n0 / 2 + 1, n = int(all.cut.elements());
    for (int row = 0; row < n; row += n0)
      in_vectors<value>(used, [a = by + row, b = spectrum + row](auto lanes, int i)
                                  QBR_ALWAYS_INLINE { store(a + i, product(load<lanes>(b + i), load<lanes>(a + i))); });
  }

  int run(int tile, const arrays<W>& a) const {
    const tiles& cut = all.cut;
    part<T> from = all.other;
    box<W> result = dense_box(p.rank, cut.transform.data(), a.data());
    box<T> z = box_of(p.rank, p.z);
    per_dimension count;
    for (int d = 0; d < p.rank; ++d) {
      const int k = tile % cut.count[d] * cut.results[d], step = p.decimation[d];
      tile /= cut.count[d];
      count[d] = std::min(cut.results[d], p.z.length[d] - k);
      z.first = z.at(d, k);
      const int place = all.start[d] + k * step, before = std::max(0, place - all.kept.length[d] + 1);
      from = from.between(d, before, place + int64_t(count[d] - 1) * step);
      result.first = result.at(d, place - before);
      result.step[d] *= step;
    }
    fill(p.rank, cut.transform.data(), from, a.data());
    if (!transform.forward(a.data(), a.spectrum())) return transform_failed;
    multiply(a.spectrum());
    if (!transform.backward(a.spectrum(), a.data())) return transform_failed;
    copy_box(p.rank, count.data(), box<const W>{result.first, result.step}, z);
    return done;
  }

  // Takes tiles until there are none. A thread without memory leaves them to the others.
  QBR_ENTRY static void take_tiles(int, int, void* context) {
    job& j = *static_cast<job*>(context);
    if (j.next > j.last) return;
    const arrays<W> a(j.all.cut);
    if (!a.complete()) return;
    for (int tile; !j.status && (tile = j.next++) <= j.last;)
      if (int status = j.run(tile, a)) j.status = status;
  }
};

}  // namespace

template <class T, class W>
int by_transforms(const problem<T>& p, qbr_conv_choices& choices) {
  const pieces<T> all(p, choices);
  const arrays<W> kept(all.cut);
  if (!kept.complete()) return no_memory;
  const core::transform<W> transform(p.rank, all.cut.transform.data(), choices.transform);
  if (!transform.ready()) return transform_failed;
  fill(p.rank, all.cut.transform.data(), all.kept, kept.data());
  if (!transform.forward(kept.data(), kept.spectrum())) return transform_failed;
  job<T, W> j{p, all, transform, kept.spectrum()};
  // Few large tiles come one after the other: new memory for each thread would take as long as their transforms.
  const double count = all.cut.all();
  const bool few = count == 1 || (count <= 4 && all.cut.elements() > 1 << 15);
  if (few || all.cut.cost() < worth_sharing) j.take_tiles(0, 1, &j);
  else core::do_parallel(j.take_tiles, &j);
  if (j.status) return j.status;
  return j.next <= j.last ? no_memory : done;
}

template <class T>
bool is_quicker_directly(const problem<T>& p, qbr_conv_choices& choices) {
  // What a product costs, in steps of a transform, as measured.
  const bool line_of_floats = std::is_same_v<T, float> && p.rank == 1;
  double products = is_complex<T> ? 1.3 : line_of_floats ? 0.65 : 0.8, results = 1, terms = 1;
  for (int d = 0; d < p.rank; ++d) {
    const int shorter = std::min(p.x.length[d], p.y.length[d]);
    products *= double(p.z.length[d]) * shorter;
    results *= double(p.z.length[d]) * p.decimation[d];
    terms *= shorter;
  }
  // No tiles cost less than this. Small problems need no logarithm.
  if (products < tiles::least_cost || products < tiles::least_cost + 2 * results * (std::log2(terms) + 2)) return true;
  return products < pieces<T>(p, choices).cut.cost();
}

#define INSTANCE(T, W) template int by_transforms<T, W>(const problem<T>&, qbr_conv_choices&);
QBR_FOR_EACH_CONVOLUTION(INSTANCE)
#define INSTANCE_OF_TYPE(p, T) template bool is_quicker_directly(const problem<T>&, qbr_conv_choices&);
QBR_FOR_EACH_ELEMENT(INSTANCE_OF_TYPE)

}  // namespace qbr::conv
