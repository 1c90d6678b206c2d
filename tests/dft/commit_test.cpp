// What records hold, which ones are accepted, and how they are described.
#include <utility>

#include "frame/core.h"
#include "tests/dft/records.h"

namespace qbr::test {
namespace {

// ---- Words, methods, statuses ----

dfti_node* create_double(int domain, std::vector<int> lengths) {
  dfti_node* d = nullptr;
  const char* name = domain == complex_domain ? "dfti_create_dcmd" : "dfti_create_drmd";
  exported<int(dfti_node**, int, const int*, void*)>(name)(&d, lengths.size(), lengths.data(), nullptr);
  return d;
}
void set_steps(dfti_node* d, std::vector<int32_t> in, std::vector<int32_t> out) {
  d->methods->set_input_strides(d, in.data());
  d->methods->set_output_strides(d, out.data());
}

void check_records() {
  threads = 1;
  dfti_node* d = create_double(complex_domain, {4, 5, 6});
  const auto word = reinterpret_cast<const int32_t*>(d);
  CHECK(word[8] == 0x544644 && word[9] == 31 && word[29] == 36 && word[28] == 32 && word[14] == 3, "creation");
  CHECK(word[31] == 39 && word[32] == 42 && word[33] == 40 && word[34] == 43 && word[35] == 54 && word[39] == 51 &&
            word[40] == 48 && word[41] == 53 && word[111] == 1 && d->fwd_scale == 1 && d->bwd_scale == 1,
        "values");
  const dfti_node_methods& m = *d->methods;
  int32_t steps[4], number;
  m.get_output_strides(d, steps);
  CHECK(steps[0] == 0 && steps[1] == 1 && steps[2] == 4 && steps[3] == 20, "steps");
  char text[20] = {};
  m.set_name(d, "abcd", 4, ' ');
  m.get_name(d, text, 20);
  CHECK(!std::strcmp(text, "abcd      "), "name %s", text);
  CHECK(m.set_transforms(d, 0) == 3 && m.set_thread_limit(d, -1) == 3 && m.set_scale(d, 2, 6) == 3, "refused values");
  CHECK(m.commit(d) == 0 && word[9] == 30 && d->compute_fwd && m.set_scale(d, 1, 4) == 0 && word[9] == 30, "commit");
  m.get_thread_limit(d, &number);
  CHECK(number == 1, "threads");
  double scale = 0;
  CHECK(m.get_scale(d, &scale, 5) == 0 && scale == 1 && m.get_scale(d, &scale, 6) == 3, "scales");
  dfti_node* copied = nullptr;
  CHECK(m.copy(d, &copied) == 0 && copied->status == 0 && copied->dims_user.count == 3 &&
            copied->methods->commit(copied) == 0,
        "copy");
  copied->free(copied);
  CHECK(m.set_scale(d, 2, 4) == 0 && word[9] == 31 && !d->compute_fwd && !d->bkd && !d->child,
        "uncommitted by a scale");
  d->free(d);

  d = create_double(complex_domain, {1, 8, 1});
  d->methods->set_batch_word3(d, 7), d->methods->set_batch_word4(d, 8);
  d->methods->commit(d);
  CHECK(d->rank == 1 && d->length == 8 && d->in_stride == 1, "units dropped");
  CHECK(d->batch_w3 == 7 && d->batch_w4 == 8, "words of the batch");
  // Several batches that follow each other are one.
  dfti_dim batches[] = {{5, 48, 48, {}}, {2, 8, 8, {}}, {3, 16, 16, {}}};
  const dfti_dims own = std::exchange(d->batch_user, {3, batches});
  d->methods->commit(d);
  CHECK(d->howmany == 30 && d->in_distance == 8, "%d transforms", d->howmany);
  d->batch_user = own;
  d->free(d);
  d = create_double(complex_domain, {3, 4, 5});
  d->placement = out_of_place;
  set_steps(d, {0, 20, 5, 1}, {0, 1, 3, 12});
  d->methods->commit(d);
  CHECK(d->length == 5 && d->child->length == 4 && d->child->child->length == 3 && d->child->out_stride == 3, "sorted");
  d->free(d);

  struct {
    const char* what;
    int domain, storage, placement, format;
    std::vector<int> lengths;
    std::vector<int32_t> in, out;
    int status;
  } const cases[] = {
      {"rows that don't fit in place", real_domain, complex_values, in_place, ccs, {8, 4}, {0, 1, 10}, {0, 1, 6}, 3},
      {"rows that do", real_domain, complex_values, in_place, ccs, {8, 4}, {0, 1, 10}, {0, 1, 5}, 0},
      {"the other way round", real_domain, complex_values, in_place, ccs, {8, 4}, {0, 1, 5}, {0, 1, 10}, 0},
      {"packed volume", real_domain, packed_reals, out_of_place, ccs, {8, 4, 3}, {0, 1, 8, 32}, {0, 1, 10, 60}, 6},
      {"packed plane of unknown format",
       real_domain,
       packed_reals,
       out_of_place,
       complex_rows,
       {8, 4},
       {0, 1, 8},
       {0, 1, 10},
       6},
      {"short line with gaps", complex_domain, complex_values, in_place, ccs, {1000}, {0, 2}, {0, 2}, 0},
      {"too long with gaps", complex_domain, complex_values, in_place, ccs, {1 << 27}, {0, 2}, {0, 2}, 9},
      {"too long", complex_domain, complex_values, in_place, ccs, {(1 << 27) + 8}, {0, 3}, {0, 3}, 9},
      {"too many dimensions",
       complex_domain,
       complex_values,
       in_place,
       ccs,
       {2, 2, 2, 2, 2, 2, 2, 2},
       {0, 1, 2, 4, 8, 16, 32, 64, 128},
       {0, 1, 2, 4, 8, 16, 32, 64, 128},
       6},
      {"too many numbers", complex_domain, complex_values, in_place, ccs, {60000, 60001}, {0, 1, 7}, {0, 1, 7}, 1},
  };
  for (const auto& c : cases) {
    d = create_double(c.domain, c.lengths);
    if (c.lengths.size() == 1) exported<void(dfti_node**)>("dfti_set_bkdlist_dc1d")(&d);
    (c.domain == complex_domain ? d->complex_storage : d->conj_even_storage) = c.storage;
    d->placement = c.placement;
    d->packed_format = c.format;
    set_steps(d, c.in, c.out);
    const int status = d->methods->commit(d);
    CHECK(status == c.status && (d->status == committed) == !status, "%s: %d", c.what, status);
    d->free(d);
  }
}

// Records of each kind, and those that get the list of another one.
void check_creation() {
  const int lengths[] = {4, 5, 6};
  for (const char* kind : {"sc", "sr", "dc", "dr"})
    for (int rank : {1, 3}) {
      const std::string name = std::string(kind) + (rank == 1 ? "1d" : "md");
      const int precision = *kind == 's' ? single_precision : double_precision;
      const int domain = kind[1] == 'c' ? complex_domain : real_domain;
      dfti_node *d = nullptr, *plain = nullptr;
      if (rank == 1) exported<int(dfti_node**, int, void*)>("dfti_create_" + name)(&d, lengths[0], nullptr);
      else exported<int(dfti_node**, int, const int*, void*)>("dfti_create_" + name)(&d, rank, lengths, nullptr);
      exported<int(dfti_node**, int, int, int, const int*, void*)>("dfti_create_node")(&plain, precision, domain, rank,
                                                                                       lengths, nullptr);
      for (const dfti_node* each : {d, plain})
        CHECK(each->precision == precision && each->domain == domain && each->rank_user == rank, "%s", name.c_str());
      CHECK(d->bkdlist && !plain->bkdlist, "%s", name.c_str());
      exported<void(dfti_node**)>("dfti_set_bkdlist_" + name)(&plain);
      CHECK(plain->bkdlist == d->bkdlist, "%s", name.c_str());
      d->free(d), plain->free(plain);
    }
}

// Packed spectra in rows of complex values are those of the other storage. Only dense lines have them.
void check_complex_rows() {
  threads = 1;
  for (int n : {1, 7, 100, 5000})
    for (int placement : {in_place, out_of_place}) {
      std::vector<double> data[2], spectrum[2];
      for (int packed : {0, 1}) {
        settings s{real_domain, placement, packed ? packed_reals : complex_values, packed ? complex_rows : ccs, {n}, 1,
                   {1, 1},      false};
        const layout dense{0, 0, n, {1}};
        dfti_node* d = create<double>(s, dense, dense);
        CHECK(d->methods->commit(d) == 0, "%s", describe(s).c_str());
        data[packed].resize(n + 2), spectrum[packed].resize(n + 2);
        for (int i = 0; i < n; ++i) data[packed][i] = i % 13;
        CHECK(compute(d, 0, data[packed].data(), spectrum[packed].data()) == 0, "forward");
        if (placement == in_place) spectrum[packed] = data[packed];
        CHECK(compute(d, 1, spectrum[packed].data(), data[packed].data()) == 0, "backward");
        const double* back = (placement == in_place ? spectrum : data)[packed].data();
        CHECK(n < 6 || std::fabs(back[5] - 5. * n) < 1e-9 * n, "%g", back[5]);
        d->free(d);
      }
      CHECK(spectrum[0] == spectrum[1] && data[0] == data[1], "%d", n);
    }
}

// Which entry of its list takes a transform, and with how many threads.
void check_acceptance() {
  struct {
    int domain, placement;
    std::vector<int> lengths;
    int transforms, distance, threads;
    double scale;
    int entry, threads_then;
    bool single = false;
  } const cases[] = {
      {complex_domain, in_place, {128}, 4, 128, 8, 1, 0, 4},
      {complex_domain, in_place, {128}, 1, 128, 8, 1, 0, 1},
      {complex_domain, in_place, {64}, 40, 1, 8, 1, 1, 8},  // 40 side by side: with gaps between their elements
      {complex_domain, in_place, {96}, 2, 96, 3, 1, 2, 3},
      {complex_domain, in_place, {96}, 3, 96, 3, 1, 6, 2},
      {complex_domain, out_of_place, {64}, 10, 64, 8, 1, 6, 3},
      {complex_domain, in_place, {168}, 1, 0, 3, 1, 3, 3},
      {complex_domain, in_place, {4096}, 3, 4096, 2, 1, 4, 2},
      {complex_domain, in_place, {4095}, 1, 0, 4, 1, 6, 1},
      {complex_domain, in_place, {4095}, 1, 0, 4, 0.3, 7, 1},
      {complex_domain, in_place, {5000}, 1, 0, 4, 1, 7, 1},
      {complex_domain, in_place, {16, 16, 16}, 1, 0, 1, 1, 0, 1},
      {complex_domain, in_place, {16, 16, 16}, 1, 0, 2, 1, 4, 2},
      {complex_domain, in_place, {12, 12}, 7, 144, 4, 1, 1, 4},
      {complex_domain, in_place, {16, 16}, 1, 0, 4, 0.5, 2, 1},
      {complex_domain, in_place, {18, 19}, 1, 0, 4, 1, 7, 1},  // planes below 343 numbers are not shared
      {complex_domain, in_place, {49, 7}, 1, 0, 4, 1, 7, 4},
      {complex_domain, in_place, {512, 2}, 1, 0, 4, 1, 7, 1},  // powers of two below 2048
      {complex_domain, in_place, {1024, 2}, 1, 0, 4, 1, 7, 4},
      {complex_domain, in_place, {8, 24}, 1, 0, 4, 1, 7, 1},
      {complex_domain, in_place, {8, 24}, 1, 0, 4, 1, 3, 4, true},
      {complex_domain, in_place, {20, 9, 9, 9}, 1, 0, 4, 1, 5, 4},
      {complex_domain, in_place, {20, 9, 8, 9}, 1, 0, 4, 1, 7, 4},
      {real_domain, out_of_place, {100}, 1, 0, 4, 1, 0, 1},
      {real_domain, out_of_place, {100}, 2, 100, 4, 1, 3, 4},
      {real_domain, out_of_place, {4098}, 1, 0, 4, 1, 1, 4},
      {real_domain, out_of_place, {4097}, 1, 0, 4, 1, 3, 1},
      {real_domain, out_of_place, {34000000}, 1, 0, 4, 1, 1, 4},  // half of it is more than complex lines may have
      {real_domain, out_of_place, {10, 6}, 8, 1, 4, 1, 4, 4},
      {real_domain, out_of_place, {10, 6}, 7, 1, 4, 1, 5, 4},
  };
  for (const auto& c : cases) {
    threads = c.threads;
    settings s{c.domain, c.placement, complex_values, ccs, c.lengths, c.transforms, {c.scale, 1}, false};
    layout l{0, c.distance, 0, {}};
    int step = c.distance == 1 ? c.transforms : 1;
    for (int n : c.lengths) l.steps.push_back(step), step *= n;
    dfti_node* d = c.single ? create<float>(s, l, l) : create<double>(s, l, l);
    CHECK(d->methods->commit(d) == 0, "%s", describe(s).c_str());
    int entry = 0;
    while (d->bkdlist[entry] && d->bkdlist[entry] != d->bkd) ++entry;
    if (!d->bkd)  // the core library's entries don't sign
      for (entry = 0; d->bkdlist[entry]->free;) ++entry;
    CHECK(entry == c.entry && d->threads == c.threads_then, "%s: entry %d, %d threads", describe(s).c_str(), entry,
          d->threads);
    d->free(d);
  }
}

// ---- The line about a transform ----

std::string described(dfti_node* d) {
  testing::internal::CaptureStderr();
  *qbr::core::verbose_mode() = 1;
  exported<void(dfti_node*)>("dfti_verbose")(d);
  *qbr::core::verbose_mode() = 0;
  const std::string line = testing::internal::GetCapturedStderr();
  return line.substr(0, line.find("desc:"));
}
void check_descriptions() {
  dfti_node* d = create_double(complex_domain, {1000});
  d->thread_limit = 4;
  CHECK(described(d) == "qbr: FFT(dci1000,tLim=4,", "%s", described(d).c_str());
  d->free(d);
  d = create_double(complex_domain, {3, 5});
  d->placement = out_of_place;
  CHECK(described(d) == "qbr: FFT(dco5x3,tLim=0,", "%s", described(d).c_str());
  set_steps(d, {0, 1, 3}, {0, 1, 4});
  CHECK(described(d) == "qbr: FFT(dco5:3:4x3:1:1,tLim=0,", "%s", described(d).c_str());
  d->free(d);
  d = create_double(complex_domain, {8});
  set_steps(d, {0, 3}, {0, 3});
  d->methods->set_transforms(d, 3), d->methods->set_input_distance(d, 1);
  CHECK(described(d) == "qbr: FFT(dci8v3,tLim=0,", "%s", described(d).c_str());
  d->placement = out_of_place;
  CHECK(described(d) == "qbr: FFT(dco8:3:3*3:1:0,tLim=0,", "%s", described(d).c_str());
  d->methods->set_output_distance(d, 1);
  CHECK(described(d) == "qbr: FFT(dco8v3,tLim=0,", "%s", described(d).c_str());
  d->free(d);
  d = create_double(real_domain, {8, 4});
  set_steps(d, {0, 1, 10}, {0, 1, 5});
  d->fwd_scale = 0.5;
  CHECK(described(d) == "qbr: FFT(dri4x8,fScale=0.5,pack=ccs,tLim=0,", "%s", described(d).c_str());
  set_steps(d, {0, 1, 8}, {0, 1, 5});
  CHECK(described(d) == "qbr: FFT(dri4:8:5x8:1:1,fScale=0.5,pack=ccs,tLim=0,", "%s", described(d).c_str());
  d->free(d);
  char text[8] = "------";
  exported<int(char*, int)>("dfti_get_version_string")(text, 3);
  CHECK(!std::strcmp(text + 3, "---"), "%s", text);
}

TEST(transform_records, hold_what_callers_may_read) {
  check_records();
}
TEST(transform_records, of_each_kind) {
  check_creation();
}
TEST(transform_records, packed_spectra_in_complex_rows) {
  check_complex_rows();
}
TEST(transform_records, go_to_the_first_that_accepts_them) {
  check_acceptance();
}
TEST(transform_records, keep_nothing_of_one_that_began_and_failed) {
  static int released;
  static constexpr dfti_bkd failing{
      [](const dfti_bkd* self, dfti_node* d) { return d->bkd = self, int(internal_error); },
      [](const dfti_bkd*, dfti_node*) { return ++released, 0; }};
  static constexpr auto fail_late = [](const dfti_bkd*, dfti_node* d) {
    EXPECT_EQ(exported<int(dfti_node*)>("commit_descriptor_core_d_c2c_md")(d), 0);
    return int(internal_error);
  };
  static constexpr dfti_bkd core_library{fail_late, nullptr};
  dfti_node* d = create_double(complex_domain, {16, 16});
  const dfti_bkd* const list[] = {&failing, &core_library, d->bkdlist[1], nullptr};
  d->bkdlist = list;
  EXPECT_EQ(d->methods->commit(d), 0);
  EXPECT_EQ(released, 1);
  EXPECT_EQ(d->bkd, list[2]);
  d->free(d);
}
TEST(transform_records, are_described) {
  check_descriptions();
}

}  // namespace
}  // namespace qbr::test
