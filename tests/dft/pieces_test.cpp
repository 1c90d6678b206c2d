// The pieces of which programs with threads of their own put transforms together.
#include "dft/commit/four_step.h"
#include "tests/dft/records.h"
#include "tests/support/core_replacement.h"
#include "tests/support/system.h"
#include "tests/support/transform.h"

namespace qbr::test {
namespace {

// ---- Rows and columns with a kernel of the test's own: exact, and it sees what it is handed ----

struct calls {
  // seen is shared by check_piece and turn_around: check_piece resets it before a call and reads
  // made afterwards. A failing of 0 means that no call fails.
  int made, failing;  // the failing call, counted from 1
  void* work;
} seen;

// Turns a line around and adds the record's number. Records say in spare words how many reals go in and out.
template <class R>
int turn_around(const void* from, void* to, dfti_node* d, void* work) {
  // made goes up before the comparison, so calls count from 1 and a failing of 0 matches none. The
  // return comes before any write, so the failing line keeps its old contents.
  if (++seen.made == seen.failing) return 42;
  // check_piece hands over the address of seen as work space and stores the same address here. A
  // piece that passes on another pointer ends with 43, which its status check reports.
  if (work != seen.work) return 43;
  // Pieces that work in place may hand over the same address twice. Without the copy, the second
  // half of the loop would read values that the first half has overwritten.
  const std::vector<R> x(static_cast<const R*>(from), static_cast<const R*>(from) + d->core_27);
  // Reals beyond the input get the record's number alone. With core_27 = 3, core_38 = 5, number 4
  // and input 1 2 3, the output is 7 6 5 4 4.
  for (int i = 0; i < d->core_38; ++i)
    static_cast<R*>(to)[i] = (i < d->core_27 ? x[d->core_27 - 1 - i] : 0) + d->core_124;
  return 0;
}

// Reals i of line j: at[i] + j * distance.
struct line_places {
  // Offsets within one line, in reals and in the order in which the kernel is to see them.
  std::vector<int> at;
  int distance;
};
// Lines of n single reals, the neighbours step apart.
line_places reals(int n, int step, int distance) {
  line_places l{{}, distance};
  for (int i = 0; i < n; ++i) l.at.push_back(i * step);
  return l;
}
// Lines of n complex numbers, whose parts may lie apart. Adjacent parts have im = re + 1 and twice
// the complex step: parts(2, 0, 1, 6, 20) gives the offsets 0 1 6 7. Real and imaginary parts in
// two separate columns have the column distance as im.
line_places parts(int n, int re, int im, int step, int distance) {
  line_places l{{}, distance};
  for (int i = 0; i < n; ++i) l.at.push_back(re + i * step), l.at.push_back(im + i * step);
  return l;
}

// Runs one piece twice, once with no failing line and once with a random one, and compares the
// status, the number of kernel calls and the whole result array, gaps included, with a forecast
// made from the two line patterns.
template <class R>
void check_piece(const char* name, line_places from, line_places to, bool out, int count, dfti_node& record,
                 const std::function<void(R* in, R* out, int* status)>& call) {
  // One more than the highest index in use: 3 lines at distance 10 whose last offset is 7 need 1 +
  // 20 + 7 = 28. Without lines the array still gets one element.
  auto size = [=](const line_places& l) {
    return l.at.empty() || !count ? 1 : 1 + (count - 1) * l.distance + *std::max_element(l.at.begin(), l.at.end());
  };
  // The kernel learns its lengths and number from the record it is handed, so a piece that passes
  // on the wrong record gives wrong values here.
  record.core_27 = from.at.size(), record.core_38 = to.at.size(), record.core_124 = random(1, 9);
  // With a count of 0 the second round asks for call 1 to fail, but no call comes. The checks
  // below therefore test failing and count together.
  for (int failing : {0, random(1, std::max(1, count))}) {
    // In place one array holds both patterns, and the output may be longer than the input, as with
    // packed spectra. So the larger of the two sizes counts.
    guarded<R> a(out ? size(from) : std::max(size(from), size(to))), b(out ? size(to) : 0);
    // Small whole numbers keep the kernel's sums exact in float too, so the results can be
    // compared without a tolerance.
    for (R& x : a) x = R(random(-99, 99));
    // The forecast starts from the contents of the result array before the call, so a write into a
    // gap between lines shows up as a wrong element.
    std::vector<R> before(a.begin(), a.end()), expected = out ? std::vector<R>(b.begin(), b.end()) : before;
    const int finished = failing ? failing - 1 : count;
    // Reads from the copy made before the call, since in place the forecast itself changes as the
    // loop goes on.
    for (int j = 0; j < finished; ++j)
      for (size_t i = 0; i < to.at.size(); ++i)
        expected[to.at[i] + j * to.distance] =
            (i < from.at.size() ? before[from.at[from.at.size() - 1 - i] + j * from.distance] : 0) + record.core_124;
    // Neither 0 nor 42, so a piece that doesn't set the status is noticed even when all goes well.
    int status = -1;
    seen = {0, failing, &seen};
    call(a.data(), out ? b.data() : a.data(), &status);
    CHECK(status == (failing && count ? 42 : 0), "%s: status %d", name, status);
    CHECK(seen.made == (failing && count ? failing : count), "%s: %d calls for %d lines", name, seen.made, count);
    const guarded<R>& result = out ? b : a;
    int wrong = 0;
    // A NaN differs from itself, so the second half accepts an element that is NaN in both arrays,
    // such as one that was not written at all.
    for (size_t i = 0; i < result.size(); ++i)
      wrong +=
          !(result.data()[i] == expected[i] || (result.data()[i] != result.data()[i] && expected[i] != expected[i]));
    CHECK(wrong == 0, "%s: %d wrong of %d, %d lines, step %d, distance %d", name, wrong, int(result.size()), count,
          to.at.size() > 1 ? to.at[1] - to.at[0] : 0, to.distance);
  }
}

// Tries the pieces that pass rows or columns to a kernel, in place and out of place, with random
// lengths, counts and steps. Their names are put together from the letters.
template <class R>
void check_pieces(std::vector<const char*> letters) {  // c or z, s or d, sc or dz, cs or zd, ssc or ddz, ccs or zzd
  using steps = const int*;
  const std::string c = letters[0], sc = letters[1], cs = letters[2], ssc = letters[3], ccs_ = letters[4];
  dfti_node top{}, second{};
  // The pieces are handed top even when they work on columns, so the record of the second
  // dimension can be reached only through child.
  top.child = &second;
  for (int round = 0; round < 40; ++round) {
    const int n = top.length = random(1, 40), count = random(0, 20), other = second.length = random(1, 20);
    top.packed_format = random(ccs, perm);
    // The ccs format takes two reals more than the line, perm takes none. For n = 6 that is 8 or 6
    // reals, and half is 4 complex numbers.
    const int packed = n + (top.packed_format == ccs ? 2 : 0), half = n / 2 + 1;
    // Lines of up to `longest` elements one after the other, or side by side.
    auto place = [&](int longest, int& step, int& distance) {
      // Both arrangements keep lines from overlapping. One after the other, the distance covers a
      // whole line: step 2 and 5 elements need at least 10. Side by side, the step covers all
      // lines, and a count of 0 is taken as 1 so that the step doesn't become 0.
      if (random(0, 1)) step = random(1, 3), distance = step * longest + random(0, 3);
      else distance = random(1, 2), step = distance * std::max(count, 1) + random(0, 3);
    };
    int s, d, s1, d1;
    using row = void(void*, steps, steps, steps, dfti_kernel, dfti_node*, int*, void*);
    using row_out = void(void*, void*, steps, steps, steps, steps, steps, dfti_kernel, dfti_node*, int*, void*);
    using column_out = void(void*, void*, steps, dfti_kernel, dfti_node*, int*, void*);
    // The two steps go in the order of the dimensions: first belongs to the first one, then to the
    // second. For columns, that puts the distance between lines before the step along them.
    auto rows = [&](const std::string& name, line_places from, line_places to, dfti_node& record, int first, int then) {
      check_piece<R>(name.c_str(), from, to, false, count, record, [&](R* a, R*, int* status) {
        exported<row>(name)(a, &first, &then, &count, turn_around<R>, &top, status, &seen);
      });
    };
    place(n, s, d);
    rows(c + "2_c_dft", parts(n, 0, 1, 2 * s, 2 * d), parts(n, 0, 1, 2 * s, 2 * d), top, s, d);
    place(other, s, d);
    rows(c + "2_r_dft", parts(other, 0, 1, 2 * s, 2 * d), parts(other, 0, 1, 2 * s, 2 * d), second, d, s);
    // The room is measured by the packed length, which is at least n, so the real line and its
    // spectrum both fit at the same step and distance.
    place(packed, s, d);
    rows(sc + "2_c_dft", reals(n, s, d), reals(packed, s, d), top, s, d);
    rows(cs + "2_c_dft", reals(packed, s, d), reals(n, s, d), top, s, d);
    rows(ccs_ + "2_c_dft", reals(n, s, d), reals(n, s, d), top, s, d);
    // Here two neighbouring real columns make up one complex line: real parts in one, imaginary
    // parts s further on, the next pair 2 * s away. With s = 2 and 3 lines, the columns start at 0
    // to 10, so rows must be at least 12 apart.
    s = random(1, 3), d = s * 2 * std::max(count, 1) + random(0, 3);
    rows(sc + "2_r_dft", parts(other, 0, s, d, 2 * s), parts(other, 0, s, d, 2 * s), second, s, d);
    rows(cs + "2_r_dft", parts(other, 0, s, d, 2 * s), parts(other, 0, s, d, 2 * s), second, s, d);

    auto rows_out = [&](const std::string& name, line_places from, line_places to) {
      check_piece<R>(name.c_str(), from, to, true, count, top, [&](R* a, R* b, int* status) {
        exported<row_out>(name)(a, b, &s, &d, &s1, &d1, &count, turn_around<R>, &top, status, &seen);
      });
    };
    // Input and output get separate steps, so a piece that mixes up the two sets is found out.
    place(n, s, d), place(n, s1, d1);
    rows_out(c + "2_c_out_dft", parts(n, 0, 1, 2 * s, 2 * d), parts(n, 0, 1, 2 * s1, 2 * d1));
    // n reals go in and n / 2 + 1 complex numbers come out, so the kernel writes more reals than
    // it reads and fills the rest with the number.
    rows_out(ssc + "2_c_out_dft", reals(n, s, d), parts(half, 0, 1, 2 * s1, 2 * d1));

    // Steps from the records.
    auto columns_out = [&](const std::string& name, line_places from) {
      check_piece<R>(name.c_str(), from, parts(other, 0, s1, d1, 2 * s1), true, count, second,
                     [&](R* a, R* b, int* status) {
                       // These pieces take no steps as arguments, so the records must hold them
                       // before the call. The output steps match the pattern given to check_piece
                       // above.
                       top.in_stride = s, second.in_stride = d, top.out_stride = s1, second.out_stride = d1;
                       exported<column_out>(name)(a, b, &count, turn_around<R>, &top, status, &seen);
                     });
    };
    s = random(1, 3), d = s * 2 * std::max(count, 1) + random(0, 3);
    s1 = random(1, 3), d1 = s1 * 2 * std::max(count, 1) + random(0, 3);
    columns_out(cs + "2_r_out_dft", parts(other, 0, s, d, 2 * s));
    // The same two steps now count complex numbers with adjacent parts, hence the doubling, while
    // the output still has its parts in separate columns.
    columns_out(ccs_ + "2_r_out_dft", parts(other, 0, 1, 2 * d, 2 * s));
  }
}

// ---- Pieces of transforms of three and more dimensions, put together in random shares ----

// Of the module that has committed the record: its core library has kernels of its own.
template <class Signature>
Signature* beside(const dfti_node* d, const std::string& name) {
  void* found = function_beside(reinterpret_cast<void*>(d->compute_fwd), ("qbr_dft_avx2_" + name).c_str());
  return reinterpret_cast<Signature*>(found);
}

// Computes a random transform as a whole and again from pieces, with one dimension cut into random
// shares, and demands the same bits from both.
template <class R>
void check_shares(std::vector<const char*> letters) {
  using lines = int(void*, const int*, const int*, dfti_node*, dfti_kernel, dfti_node*, void*);
  const std::string c = letters[0], ssc = letters[3], ccs_ = letters[4];
  constexpr bool is_double = sizeof(R) == 8;
  threads = 1;
  for (int round = 0; round < 25; ++round) {
    settings s;
    s.through_core = true;
    s.transforms = 1;
    s.lengths = random_lengths(random(3, 5));
    s.domain = random(0, 1) ? complex_domain : real_domain;
    const int rank = s.lengths.size(), way = random(0, 1);
    const bool complex = s.domain == complex_domain;
    s.placement = complex && random(0, 1) ? in_place : out_of_place;
    std::vector<int> half = s.lengths;
    // The spectrum of a real transform keeps n / 2 + 1 entries in the first dimension only:
    // lengths 6, 4, 3 become 4, 4, 3. It is the output on the way forward and the input on the way
    // back.
    half[0] = half[0] / 2 + 1;
    const std::vector<int>& in_lengths = !complex && way ? half : s.lengths;
    const std::vector<int>& out_lengths = !complex && !way ? half : s.lengths;
    layout in = random_layout(in_lengths, 1, true, false), out = random_layout(out_lengths, 1, true, false);
    // The pieces below get addresses counted from the start of the arrays, which holds only
    // without an offset.
    in.offset = out.offset = 0;
    if (complex && s.placement == in_place) out = in;
    dfti_node* d = create<R>(s, in, out);
    CHECK(d->methods->commit(d) == 0, "%s", describe(s).c_str());
    std::vector<dfti_node*> records;
    for (dfti_node* r = d; r; r = r->child) records.push_back(r);
    // The code below takes the index of a record for the index of its dimension. A shorter chain
    // would break that, so such a round is given up.
    if (int(records.size()) != rank || records.size() < 3) {  // lengths of 1 went
      d->free(d);
      continue;
    }
    // Reals per element: one on the real side, two for complex numbers.
    const int in_unit = !complex && !way ? 1 : 2, out_unit = !complex && way ? 1 : 2;
    std::vector<R> a(in_unit * in.size), b(out_unit * out.size);
    for (R& x : a) x = R(random_value());
    // The whole runs on copies, so that a still holds the untouched input for the pieces.
    std::vector<R> expected = s.placement == in_place ? a : b, source = a;
    CHECK(compute(d, way, s.placement == in_place ? expected.data() : source.data(), expected.data()) == 0, "compute");

    auto kernel = [&](int k) {
      dfti_node* r = records[k];
      return is_double ? way ? r->kern_z_bwd : r->kern_z_fwd : way ? r->kern_c_bwd : r->kern_c_fwd;
    };
    // Shares of the last dimension, or of the one before for lines along the last.
    auto share = [&](int along, const std::function<int(int first, int count, int k)>& piece) {
      // The shares must be cut across a dimension that the lines don't run along. With four
      // dimensions, lines along 2 are shared out over 3, and lines along 3 over 2. The piece gets
      // k to find the matching step.
      const int k = along == rank - 1 ? rank - 2 : rank - 1;
      for (int first = 0; first < records[k]->length;) {
        // Between one and all of the remaining indices, so the shares join up without a gap and
        // the loop ends exactly at the length.
        const int count = random(1, records[k]->length - first);
        CHECK(piece(first, count, k) == 0, "piece");
        first += count;
      }
    };
    // Where the result grows: the planes of the first two dimensions are written here, and the
    // later steps along the others work on it in place.
    R* data = s.placement == in_place ? a.data() : b.data();
    if (complex && s.placement == in_place) {
      using planes = int(void*, const int*, dfti_kernel, dfti_kernel, dfti_node*, void*);
      share(0, [&](int first, int count, int k) {
        return beside<planes>(d, c + "2_nd_par")(data + 2 * first * records[k]->in_stride, &count, kernel(0), kernel(1),
                                                 d, nullptr);
      });
    } else if (complex) {
      using planes = int(void*, void*, const int*, dfti_kernel, dfti_kernel, dfti_node*, void*);
      share(0, [&](int first, int count, int k) {
        return beside<planes>(d, c + "2_nd_out_par")(a.data() + 2 * first * records[k]->in_stride,
                                                     data + 2 * first * records[k]->out_stride, &count, kernel(0),
                                                     kernel(1), d, nullptr);
      });
    } else if (!way) {
      using planes = int(void*, void*, const int*, dfti_kernel, dfti_kernel, dfti_node*, void*);
      share(0, [&](int first, int count, int k) {
        return beside<planes>(d, ssc + "2_nd_out_par")(a.data() + first * records[k]->in_stride,
                                                       data + 2 * first * records[k]->out_stride, &count, nullptr,
                                                       nullptr, d, nullptr);
      });
    }
    if (complex || !way) {
      const std::string name = !complex                  ? ssc + "1_nd_out_par"
                               : s.placement == in_place ? c + "1_nd_par"
                                                         : c + "1_nd_out_par";
      for (int along = 2; along < rank; ++along)
        share(along, [&](int first, int count, int k) {
          // After the planes, the data lies as the output layout says. In place, the input steps
          // describe it.
          const int step = s.placement == in_place ? records[k]->in_stride : records[k]->out_stride;
          return beside<lines>(d, name)(data + 2 * first * step, &count, &along, d, kernel(along), records[along],
                                        nullptr);
        });
    } else {
      // A spectrum without gaps lies between the pieces; copies of the records describe it.
      std::vector<dfti_node> copies;
      // The copies are all made before the next loop takes their addresses, since a growing vector
      // could move them. Each copy must point to the next copy, or a piece following child would
      // come back to the original steps.
      for (dfti_node* r : records) copies.push_back(*r);
      int step = 1;
      std::vector<int> dense;
      for (int k = 0; k < rank; ++k) {
        // Steps of a dense spectrum: lengths 4, 4, 3 give 1, 4, 16, and step ends at 48, the
        // number of complex elements.
        dense.push_back(copies[k].in_stride = step);
        copies[k].child = k + 1 < rank ? &copies[k + 1] : nullptr;
        step *= half[k];
      }
      std::vector<R> between(2 * step);
      using columns = int(void*, void*, const int*, const int*, dfti_kernel, dfti_node*, dfti_node*, void*);
      // The way back to reals runs in the opposite order: lines along the last dimension first,
      // down to dimension 2, and the planes last, because they turn the spectrum into reals.
      for (int along = rank - 1; along > 1; --along)
        share(along, [&](int first, int count, int k) {
          // Only the first pass reads the caller's input, with the steps of d. The later ones work
          // in place on the dense array and so need the copied records.
          const bool start = along == rank - 1;
          R* to = between.data() + 2 * first * dense[k];
          R* from = start ? a.data() + 2 * first * records[k]->in_stride : to;
          return beside<columns>(d, ccs_ + "1_nd_out_par")(from, to, &count, &along, kernel(along),
                                                           start ? d : &copies[0], records[along], nullptr);
        });
      using planes = int(void*, void*, const int*, dfti_node*, dfti_node*, void*);
      share(0, [&](int first, int count, int k) {
        return beside<planes>(d, ccs_ + "2_nd_out_par")(between.data() + 2 * first * dense[k],
                                                        data + first * records[k]->out_stride, &count, d,
                                                        records[rank - 1], nullptr);
      });
    }
    // Both results started from equal contents, so this also finds writes into the gaps of the
    // layout.
    CHECK(std::memcmp(data, expected.data(), expected.size() * sizeof(R)) == 0, "shares: %s way %d",
          describe(s).c_str(), way);
    d->free(d);
  }
}

// ---- Planes ----

// The functions for single planes that a record has do what the whole does. Those of this program find kernels there
// that are not their own, and take other steps.
template <class R>
void check_plane(int domain, int placement, int storage, int format, int n0, int n1, int step) {
  using steps = const int*;
  using real_plane = int(void*, void*, steps, steps, steps, steps, dfti_node*, void*);
  using plane = int(void*, steps, steps, dfti_kernel, dfti_kernel, dfti_node*, void*);
  using plane_out = int(void*, void*, steps, steps, steps, steps, dfti_kernel, dfti_kernel, dfti_node*, void*);
  using words = dft::words<R>;
  // half means a real transform whose spectrum is stored as complex numbers. Its two sides then
  // have different units, so they need different layouts.
  const bool complex = domain == complex_domain, half = !complex && storage == complex_values,
             in = placement == in_place;
  const std::string r = names<R>::p, c = sizeof(R) == 4 ? "c" : "z", spectrum = half ? c + c : c;
  // An even number of at least n0 + 2, so a row also holds its spectrum and can be counted in
  // whole complex numbers: 12 gives 14, 9 gives 12.
  const int row = (n0 + 3) / 2 * 2, unit = complex ? 2 : 1;
  const layout rows{0, 0, 0, {step, step * row}}, half_rows{0, 0, 0, {step, step * row / 2}};
  const settings s{domain, placement, storage, format, {n0, n1}, 1, {1, 1}, true};
  threads = 1;
  std::vector<R> data(2 * step * row * (n1 + 2));
  for (R& x : data) x = R(random_value());
  // The input of the current way: first the data, then the spectrum that the forward way leaves
  // behind.
  std::vector<R> from = data;
  for (int way : {0, 1}) {
    dfti_node* d = create<R>(s, half && way ? half_rows : rows, half && !way ? half_rows : rows);
    CHECK(d->methods->commit(d) == 0, "%s", describe(s).c_str());
    dfti_node* const second = d->child;
    const steps in0 = &d->in_stride, in1 = &second->in_stride;
    // In place with equal units, the input steps serve for the output too. With half they can't,
    // as one side counts reals and the other complex numbers.
    const steps out0 = in && !half ? in0 : &d->out_stride, out1 = in && !half ? in1 : &second->out_stride;
    const dfti_kernel along = d->*words::complex_kernel[way], across = second->*words::complex_kernel[way];
    const std::string name = "x" + (complex ? c : way ? spectrum + r : r + spectrum) + "dft2d";
    const dfti_entry own = complex ? d->*words::complex_plane : d->*words::real_plane[way];
    std::vector<R> results[3];
    // Run 0 is the whole transform, run 1 the function stored in the record, run 2 the one this
    // program exports by name.
    for (int i : {0, 1, 2}) {
      std::vector<R> x = from, y(from.size());
      R *const a = x.data(), *const b = in ? a : y.data();
      // Complex planes in two arrays have no name.
      const dfti_entry run = i == 1 || (complex && !in) ? own : dfti_entry(exported<void()>(name));
      int status;
      if (i == 0) status = compute(d, way, a, b);
      else if (!complex) status = reinterpret_cast<real_plane*>(run)(a, b, in0, in1, out0, out1, d, nullptr);
      else if (in) status = reinterpret_cast<plane*>(run)(a, in0, in1, along, across, d, nullptr);
      else status = reinterpret_cast<plane_out*>(run)(a, b, in0, in1, out0, out1, along, across, d, nullptr);
      CHECK(status == 0, "%s: %d", describe(s).c_str(), status);
      results[i] = in ? x : y;
    }
    // The first two must agree exactly. The third may round differently, so its spectrum is fed to
    // the way back, where all three results are held against the original data.
    if (way == 0) {
      CHECK(results[0] == results[1], "%s", describe(s).c_str());
      from = results[2];
    } else {
      for (const std::vector<R>& result : results)
        for (int j = 0; j < n1; ++j)
          for (int i = 0; i < unit * n0; ++i) {
            // With unit 2, step 2, row 14, j = 1 and i = 3 this is 2 * 2 * (14 + 1) + 1 = 61, an
            // imaginary part.
            const int at = unit * step * (j * row + i / unit) + i % unit;
            // Both scales are 1, so there and back multiplies by n0 * n1, which is 84 for 12 by 7.
            CHECK(fabsl(result[at] / n0 / n1 - data[at]) < names<R>::tolerance, "%s: %d", describe(s).c_str(), at);
          }
    }
    d->free(d);
  }
}

// ---- Long lines in four steps ----

// The spectrum of a few impulses needs no transform.
template <class R>
void check_four_steps(const char* c) {
  constexpr int impulses = 3;
  const std::string prefix = std::string("x") + c + "_4step_";
  threads = 1;
  for (int n : {1 << 16, 65536 + 4})
    for (int placement : {in_place, out_of_place})
      for (int avoids : {0, 1}) {
        // The scales of the two ways differ, so using the wrong one changes the result.
        settings s{complex_domain, placement, complex_values, ccs, {n}, 1, {1, 0.5}, true};
        layout dense{0, n, n, {1}};
        dfti_node* d = create<R>(s, dense, dense);
        d->workspace = avoids ? workspace_avoid : workspace_usual;
        CHECK(d->methods->commit(d) == 0, "commit");
        if (!avoids) {  // usual work space: only longer lines take this way by themselves
          const int status = exported<int(dfti_node*, dfti_node*)>(std::string("x") + c + "_init_data_1d_via_2d")(d, d);
          CHECK(status == 0, "set-up %d", status);
        }
        auto& data = *static_cast<four_step_data<R>*>(d->release_data);
        CHECK(data.len1 <= data.len2 && data.len1 * data.len2 == n && data.mode == avoids, "%d x %d", data.len1,
              data.len2);
        // Both variables are static because the replacement must be a plain function pointer, and
        // a lambda that captures can't become one.
        static const auto allocate = core::allocate.get();
        static uint32_t most;  // bytes; who avoids work space gets none for a line
        // A line of 65536 complex numbers has 1 << 17 reals. The limit is one byte below that,
        // 1048575 for double, so a request for a whole line fails and the transform has to manage
        // without.
        most = avoids ? (sizeof(R) << 17) - 1 : UINT32_MAX;
        const replaced limited(core::allocate, [](uint32_t bytes, uint32_t alignment) -> void* {
          return bytes <= most ? allocate(bytes, alignment) : nullptr;
        });
        for (int way : {0, 1}) {
          int places[impulses];
          std::vector<R> a(2 * n), b(2 * n);
          for (int& place : places) a[2 * (place = random(0, n - 1))] = 1;
          const std::vector<R> input = a;
          const bool pieces = !avoids && placement == out_of_place;
          if (pieces) {  // shares of columns, then of rows
            // A pointer to a member, so the same choice of way and precision applies to both sub1
            // and sub2 below.
            const dfti_kernel dfti_node::*kernel = way ? &dfti_node::kern_z_bwd : &dfti_node::kern_z_fwd;
            if (sizeof(R) == 4) kernel = way ? &dfti_node::kern_c_bwd : &dfti_node::kern_c_fwd;
            using columns = int(dfti_node*, int, int, void*, void*, dfti_kernel, int, void*, void*, int, int);
            using rows = int(void*, int, int, int, dfti_kernel, int, dfti_node*, void*, R);
            // The line is seen as len1 rows of len2 elements. The table holds those rows ld2
            // apart, which may leave unused elements at their ends.
            std::vector<R> table(2 * data.len1 * data.ld2);
            for (int first = 0; first < data.len2;) {
              const int count = std::min(random(1, 100), data.len2 - first);
              // The number of the first column goes along as an argument, besides the shifted
              // addresses, and the last argument gives the direction.
              exported<columns>(prefix + "1_2")(d, data.len1, data.len2, &a[2 * first], &table[2 * first],
                                                data.sub1->*kernel, count, nullptr, &data, first, way ? -1 : 1);
              first += count;
            }
            // Turns the table so that element j of row i lands at i + j * len1. With len1 = 256,
            // element 2 of row 3 goes to 515. The last step then finds its lines side by side,
            // len1 apart.
            for (int i = 0; i < data.len1; ++i)
              for (int j = 0; j < 2 * data.len2; ++j)
                b[2 * (i + j / 2 * data.len1) + j % 2] = table[2 * i * data.ld2 + j];
            for (int first = 0; first < data.len1;) {
              const int count = std::min(random(1, 100), data.len1 - first);
              // Finishes lines of len2 elements in place in b. The scale is handed over only here.
              exported<rows>(prefix + "3")(&b[2 * first], data.len1, data.len2, data.ld2, data.sub2->*kernel, count,
                                           data.sub2, nullptr, R(s.scales[way]));
              first += count;
            }
          } else {
            CHECK(compute(d, way, a.data(), b.data()) == 0, "compute");
          }
          const std::vector<R>& result = placement == in_place ? a : b;
          double worst = 0;
          // A random sample of the outputs, which keeps the long double reference affordable.
          for (int k = 0; k < n; k += random(1, 50)) {
            wide re = 0, im = 0;
            for (int place : places) {
              // An impulse contributes one rotating term. The product needs 64 bits, as 65535 *
              // 65535 exceeds an int, and taking it modulo n keeps the angle within one turn and
              // thus accurate.
              const wide angle = 2 * pi * (int64_t(place) * k % n) / n * (way ? 1 : -1);
              re += cosl(angle) * s.scales[way], im += sinl(angle) * s.scales[way];
            }
            raise_to(worst, fabsl(re - result[2 * k]));
            raise_to(worst, fabsl(im - result[2 * k + 1]));
          }
          CHECK(worst < names<R>::tolerance, "n %d placement %d mode %d way %d: %g", n, placement, avoids, way, worst);
          CHECK(placement == in_place || a == input, "input");
          CHECK(data.busy == 0 && data.lock == 0, "lock");
        }
        // An impulse at 0 has a spectrum of ones, so the threads can check their results without a
        // reference. Each has its own data and its own slot in wrong; only the record is shared.
        if (avoids && placement == in_place) {  // many threads on one record
          std::vector<std::thread> team;
          int wrong[4] = {};
          for (int i = 0; i < 4; ++i)
            team.emplace_back([&, i] {
              std::vector<R> a(2 * n);
              a[0] = 1;
              wrong[i] = compute(d, 0, a.data());
              for (int k = 0; k < n; ++k) wrong[i] += std::fabs(a[2 * k] - 1) + std::fabs(a[2 * k + 1]) > 1e-6;
            });
          for (auto& thread : team) thread.join();
          for (int w : wrong) CHECK(w == 0, "%d wrong", w);
        }
        d->free(d);
      }
}

void check_four_steps_without_memory() {
  const settings s{complex_domain, in_place, complex_values, ccs, {1 << 16}, 1, {1, 1}, true};
  const layout dense{0, 0, 1 << 16, {1}};
  const auto set_up = exported<int(dfti_node*, dfti_node*)>("xz_init_data_1d_via_2d");
  // The run with failing = 0 counts the requests and so sets the end of the loop. The later runs
  // let one request after the other fail.
  for (int failing = 0, requests = 1; failing <= requests; ++failing) {
    dfti_node* d = create<double>(s, dense, dense);
    // The record isn't committed here, so the length that the set-up works with is put in by hand.
    d->length = s.lengths[0];
    const failing_memory memory(failing);
    const int status = set_up(d, d), held = memory.held();
    // A run that fails must report lack of memory, leave no data in the record and hold no blocks.
    // A run that succeeds in spite of the failed request is accepted.
    if (status) CHECK(status == no_memory && !d->release_data && held == 0, "request %d: %d", failing, status);
    if (!failing) {  // a second time in the place of the first
      requests = memory.requests();
      // Holding as much as before shows that the second set-up released the data of the first.
      CHECK(set_up(d, d) == 0 && memory.held() == held, "%d blocks, then %d", held, memory.held());
    }
    d->free(d);
  }
}

// ---- Copies ----

template <class T>
void check_copy(const char* name) {
  for (int round = 0; round < 50; ++round) {
    const bool neighbours = round % 4 == 0;
    // Counts of -1 and 0 must copy nothing. Starting from the middle leaves room both ways, as the
    // furthest offset is 19 * 3 = 57.
    const int n = random(-1, 20), middle = 64;
    const int x_step = neighbours ? 1 : random(-3, 3), y_step = neighbours ? 1 : random(-3, 3);
    std::vector<int> x(2 * middle), y(2 * middle, -1);
    for (int i = 0; i < 2 * middle; ++i) x[i] = i;
    std::vector<T> from(2 * middle), to(2 * middle);
    // Source elements are filled with bytes 0 to 127 and the target with 200, so no copied element
    // can pass for an untouched one.
    for (int i = 0; i < 2 * middle; ++i) std::memset(&from[i], i, sizeof(T)), std::memset(&to[i], 200, sizeof(T));
    std::vector<T> expected = to;
    // A step of 0 on either side means no copy at all. Negative steps walk back from the given
    // pointer, unlike in BLAS, where the pointer marks the low end of the vector.
    if (x_step && y_step)
      for (int i = 0; i < n; ++i) expected[middle + i * y_step] = from[middle + i * x_step];
    exported<void(const int*, const T*, const int*, T*, const int*)>(name)(&n, &from[middle], &x_step, &to[middle],
                                                                           &y_step);
    CHECK(!std::memcmp(to.data(), expected.data(), to.size() * sizeof(T)), "%s", name);
  }
}
// Checks that an m by n block is spread out with the right steps and nothing else is written, then
// checks the scaling with a step of 2 and of 0.
template <class R>
void check_scatter(const char* scatter, const char* scale) {
  using T = qbr::complex<R>;
  for (int round = 0; round < 50; ++round) {
    const int m = random(-1, 9), n = random(-1, 9), ld = std::max(m, 0) + random(0, 2);
    const bool lines = random(0, 1);
    // Either columns stay lines, at least 2 * m apart, or the block is transposed with rows of n.
    // Neither lets two elements meet, and the highest index, 8 * 2 + 8 * 18 = 160, stays below
    // 300.
    const int step = lines ? random(1, 2) : std::max(n, 1), distance = lines ? 2 * std::max(m, 1) : 1;
    guarded<T> from(m > 0 && n > 0 ? (n - 1) * ld + m : 0), to(300);
    for (T& x : from) x = {R(random(1, 99)), R(random(1, 99))};
    exported<void(int, int, const T*, int, T*, int, int)>(scatter)(m, n, from, ld, to, step, distance);
    int written = 0, wrong = 0;
    // Counts the elements that are no longer NaN. If that count is m * n and all the expected
    // places are right, no other place was touched.
    for (const T& x : to) written += x.re == x.re;
    for (int i = 0; i < m; ++i)
      for (int j = 0; j < n; ++j) wrong += to.data()[i * step + j * distance].im != from.data()[i + j * ld].im;
    CHECK(written == std::max(m, 0) * std::max(n, 0) && !wrong, "%s", scatter);
  }
  T x[] = {{1, 2}, {3, 4}, {5, 6}};
  const R factor = 3;
  const int n = 2, two = 2, none = 0;
  exported<void(const int*, const R*, T*, const int*)>(scale)(&n, &factor, x, &two);
  // With a step of 0 the same element is scaled n times: 3 * 3 * 3 = 27. The call before scales
  // elements 0 and 2 and passes over the one between.
  exported<void(const int*, const R*, T*, const int*)>(scale)(&n, &factor, x + 1, &none);
  CHECK(x[0].im == 6 && x[1].re == 27 && x[2].re == 15, "%s", scale);
}

TEST(pieces, hand_lines_to_kernels) {
  check_pieces<float>({"c", "sc", "cs", "ssc", "ccs"});
  check_pieces<double>({"z", "dz", "zd", "ddz", "zzd"});
}
TEST(pieces, make_up_a_transform) {
  check_shares<float>({"c", "sc", "cs", "ssc", "ccs"});
  check_shares<double>({"z", "dz", "zd", "ddz", "zzd"});
}
TEST(pieces, transform_single_planes) {
  // An even and an odd first length, a plane of a single line, which only the real transforms try,
  // and elements with gaps between them.
  for (auto [n0, n1, step] : {std::array{12, 7, 1}, {9, 6, 1}, {12, 1, 1}, {12, 7, 2}})
    for (int placement : {in_place, out_of_place}) {
      if (n1 > 1) check_plane<float>(complex_domain, placement, complex_values, ccs, n0, n1, step);
      if (n1 > 1) check_plane<double>(complex_domain, placement, complex_values, ccs, n0, n1, step);
      for (auto [storage, format] :
           {std::pair{complex_values, ccs}, {packed_reals, ccs}, {packed_reals, pack}, {packed_reals, perm}}) {
        check_plane<float>(real_domain, placement, storage, format, n0, n1, step);
        check_plane<double>(real_domain, placement, storage, format, n0, n1, step);
      }
    }
}
// The whole lets the spectra of lines side by side wait in rows.
TEST(pieces, transform_planes_as_the_whole_does) {
  constexpr int n = 64, lines = 40, one = 1;
  threads = 1;
  // The points of a line lie 40 apart and the lines side by side, for the reals as well as for the
  // 33 complex numbers of a half spectrum.
  const layout reals{0, 0, n * lines, {lines, 1}}, half{0, 0, (n / 2 + 1) * lines, {lines, 1}};
  dfti_node* d =
      create<double>({real_domain, out_of_place, complex_values, ccs, {n, lines}, 1, {1, 1}, true}, reals, half);
  ASSERT_EQ(d->methods->commit(d), 0);
  std::vector<double> x(reals.size), whole(2 * half.size), piece = whole;
  for (double& value : x) value = random_value();
  EXPECT_EQ(compute(d, 0, x.data(), whole.data()), 0);
  using plane = int(void*, void*, const int*, const int*, const int*, const int*, dfti_node*, void*);
  // Taken from the module that committed the record, so the comparison below can demand equal
  // values without a tolerance.
  EXPECT_EQ(beside<plane>(d, "xdzzdft2d")(x.data(), piece.data(), &lines, &one, &lines, &one, d, nullptr), 0);
  EXPECT_TRUE(whole == piece);
  d->free(d);
}
// Whatever records there are behind it.
TEST(pieces, transform_as_many_dimensions_as_a_record_says) {
  threads = 1;
  const layout dense{0, 24, 24, {1, 4, 12}};
  dfti_node* d =
      create<double>({complex_domain, in_place, complex_values, ccs, {4, 3, 2}, 1, {1, 1}, true}, dense, dense);
  ASSERT_EQ(d->methods->commit(d), 0);
  for (int rank : {1, 2, 3}) {
    // The chain keeps its three records while only rank changes, so a routine that follows child
    // to its end would transform too much.
    d->rank = rank;
    std::vector<double> x(48, 1);
    EXPECT_EQ(beside<int(dfti_node*, void*, int, void*)>(d, "xzforward")(d, x.data(), 1, nullptr), 0);
    // For ones, the first output is the number of elements transformed: 4, 12 or 24. x[24] is the
    // real part of element 12, the second layer: it stays 1 until the third dimension takes part,
    // then becomes 0.
    EXPECT_EQ(x[0], (std::array{4, 12, 24}[rank - 1]));
    EXPECT_EQ(x[24], rank == 3 ? 0 : 1);
  }
  d->free(d);
}
// With a record of its own data; without it the routine can't work.
TEST(pieces, leave_one_line_on_several_threads_to_a_routine_of_the_core_library) {
  threads = 4;
  const layout dense{0, 0, 1000, {1}};
  dfti_node* d = create<double>({complex_domain, in_place, complex_values, ccs, {1000}, 1, {1, 1}, true}, dense, dense);
  // Stands in for the library's routine and returns a value from the record, so a status of 42
  // proves that it was called with this record.
  d->par_z_fwd = d->par_z_bwd = [](const void*, void*, dfti_node* record, void*) { return record->core_27; };
  d->core_27 = 42;
  ASSERT_EQ(d->methods->commit(d), 0);
  EXPECT_EQ(compute(d, 0, d), int(internal_error));
  d->release_data = d;
  EXPECT_EQ(compute(d, 0, d), 42);
  d->release_data = nullptr;
  d->free(d);
}
TEST(pieces, of_long_lines) {
  check_four_steps<float>("c");
  check_four_steps<double>("z");
  check_four_steps_without_memory();
}
TEST(strided_copies, move_what_they_should) {
  check_copy<float>("dft_scopy"), check_copy<double>("dft_dcopy");
  check_copy<complex<float>>("dft_ccopy"), check_copy<complex<double>>("dft_zcopy");
  check_scatter<float>("scatter_c_c", "dft_csscal"), check_scatter<double>("scatter_z_z", "dft_zdscal");
}

}  // namespace
}  // namespace qbr::test
