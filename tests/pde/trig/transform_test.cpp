// Every type against its sum.
#include <cmath>
#include <utility>

#include "frame/core/real_line.h"
#include "tests/pde/captured_log.h"
#include "tests/pde/routines.h"
#include "tests/support/core_replacement.h"
#include "tests/support/guarded.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

using pde::transform_words;

// A transform of values x[0 ..] that take part: n, but n+1 for types 0 and 1.
struct transform_case {
  // With raw set, the output is expected without a scale, and types 2 and 3 keep n values in f
  // instead of n+1.
  int type, n;
  bool forward, raw;
};

// Output k before it is scaled; `cosine` has the cosines of i pi/4n.
double sum_of(const transform_case& c, const std::vector<double>& x, int k, const std::vector<double>& cosine) {
  const int n = c.n;
  // Types 0, 3 and 5 are sums of sines. They use the same table 6n entries further on: 6n steps of
  // pi/4n are 3pi/2, and cos(a + 3pi/2) is sin a.
  const bool of_cosines = c.type == 1 || c.type == 2 || c.type == 4;
  double sum = 0;
  for (int j = 0; j < int(x.size()); ++j) {
    int angle = 0;
    bool half = false;
    // The angle is pi jk/n. The two ends of the range count once, the terms between them twice.
    if (c.type < 2) angle = 4 * j * k, half = j == 0 || j == n;
    // Backward swaps the roles of j and k, and only forward counts the term j = 0 once. With n =
    // 4, j = 1 and k = 2 the angle is 2*1*5 = 10 steps forward and 2*2*3 = 12 backward.
    if (c.type == 2) angle = c.forward ? 2 * j * (2 * k + 1) : 2 * k * (2 * j + 1), half = c.forward && j == 0;
    if (c.type == 3)
      angle = c.forward ? 2 * (j + 1) * (2 * k + 1) : 2 * (k + 1) * (2 * j + 1), half = c.forward && j == n - 1;
    if (c.type > 3) angle = (2 * j + 1) * (2 * k + 1);
    // Angles may pass a whole turn of 8n steps, so the remainder brings them back into the table.
    sum += (half ? 1 : 2) * x[j] * cosine[(angle + (of_cosines ? 0 : 6 * n)) % (8 * n)];
  }
  return sum;
}

// The largest error, as a share of the largest output.
template <class R>
double error_of(const transform_case& c) {
  const int n = c.n, half = n / 2;
  // The array of reals gets the exact size a type needs: two leading values and its table. With n
  // = 9, type 2 has 9 + 4 = 13 table values and 15 reals in total.
  const int table = c.type == 0 ? half : c.type == 1 ? 2 * half : c.type < 4 ? n + half : 2 * n + half;
  guarded<R> f(c.type < (c.raw ? 2 : 4) ? n + 1 : n), reals(2 + table);
  transform_words words;
  void* handle = nullptr;
  int32_t stat;
  init<R>(&n, &c.type, &words, reals, &stat);
  words.raw = c.raw;
  for (size_t i = 0; i < f.size(); ++i) f[i] = R(std::sin(double(i * i % 97 + 1.3)));
  // Where the sum has no term, the value is 0.
  const int first = c.type == 3 && !c.raw;
  // These ends have to be 0 for types 0, 2 and 3 when not raw, or commit answers with a warning
  // instead of 0.
  if (c.type == 0 || first) f[0] = 0;
  if (c.type == 0 || (c.type == 2 && !c.raw)) f[n] = 0;
  // The transform overwrites f, so its input is copied first. For type 3 that is not raw the
  // values start at f[1].
  const std::vector<double> x(f + first, f + first + (c.type < 2 ? n + 1 : n));
  EXPECT_EQ(commit<R>(f, &handle, &words, reals, &stat), 0);
  {
    // The object lives for this one step, so commit before it and the release of the handle after
    // it run without its effect.
    const failing_memory none(1);
    EXPECT_EQ((c.forward ? forward<R> : backward<R>)(f, &handle, &words, reals, &stat), 0);
  }

  std::vector<double> cosine(8 * n);
  for (int i = 0; i < 8 * n; ++i) cosine[i] = std::cos(M_PI * i / (4 * n));
  double error = 0, most = 0;
  // Up to n = 49 each output is compared; n = 1027 takes every 21st to save time. Type 0 leaves
  // out k = n, where each sine is 0.
  for (int k = 0; k < int(x.size()) - (c.type == 0); k += 1 + n / 50) {
    // Forward divides by n and backward halves, so that one undoes the other: applied in turn, the
    // plain sums multiply the input by 2n.
    const double y = sum_of(c, x, k, cosine) * (c.raw ? 1 : c.forward ? 1.0 / n : 0.5);
    most = std::max(most, std::abs(y));
    error = std::max(error, std::abs(y - f[k + first]));
  }
  EXPECT_EQ(qbr_pdett_avx2_free_trig_transform(&handle, &words, &stat), 0);
  return error / most;
}

template <class R>
class TrigTransforms : public testing::Test {};
TYPED_TEST_SUITE(TrigTransforms, real_types);

TYPED_TEST(TrigTransforms, are_their_sums) {
  using R = TypeParam;
  // The bound grows with the root of n. For float and n = 1027 it is 7e-7 * 32, about 2.2e-5 of
  // the largest output.
  const double unit = std::is_same_v<R, double> ? 2e-15 : 7e-7;
  for (int type = 0; type < 6; ++type)
    for (int n : {2, 3, 4, 5, 6, 7, 8, 9, 15, 16, 17, 18, 33, 34, 35, 36, 250, 251, 1027})
      for (bool forward : {false, true})
        for (bool raw : {false, true})
          EXPECT_LT(error_of<R>({type, n, forward, raw}), unit * std::sqrt(n))
              << "type " << type << " n " << n << " forward " << forward << " raw " << raw;
}

TYPED_TEST(TrigTransforms, report_what_is_wrong) {
  using R = TypeParam;
  // Statuses of warnings add up: a negative number of threads gives 10, an end that is not 0 gives
  // 1, and both together give 11. Type 1 has no end that must be 0, so the last case passes in
  // spite of its tolerance and end. Errors give -100, here for n = 1 and for type 6.
  const struct {
    int n, type, threads;
    R tolerance, end;
    int status;
  } cases[] = {{1, 0, 1, 0, 0, -100}, {4, 6, 1, 0, 0, -100}, {4, 0, 1, 0, 1, 1},
               {4, 2, -1, 0, 0, 10},  {4, 2, -1, -1, 1, 11}, {4, 1, 1, -1, 1, 0}};
  for (auto& c : cases) {
    std::vector<R> f(6), reals(QBR_TRANSFORM_REALS(6));
    f[c.n] = c.end;
    transform_words words;
    void* handle = f.data();  // commit clears it
    int32_t stat;
    init<R>(&c.n, &c.type, &words, reals.data(), &stat);
    // Settings go between init, which fills words and reals, and commit, which judges them. With 0
    // here no messages are asked for; other tests use -1 for the log file and 1 for standard
    // error.
    words.errors = words.warnings = 0;
    words.threads = c.threads;
    reals[0] = c.tolerance;
    EXPECT_EQ(commit<R>(f.data(), &handle, &words, reals.data(), &stat), c.status);
    EXPECT_EQ(words.state, c.status);
    // A warning blocks the next step until the program has taken note.
    EXPECT_EQ(forward<R>(f.data(), &handle, &words, reals.data(), &stat), c.status ? -10000 : 0);
    // Releasing must succeed after a failed commit too, and leaves the handle null.
    EXPECT_EQ(qbr_pdett_avx2_free_trig_transform(&handle, &words, &stat), 0);
    EXPECT_FALSE(handle);
  }
}

TYPED_TEST(TrigTransforms, notice_what_has_changed_since_the_commit) {
  using R = TypeParam;
  const captured_log log("QBR_Trig_Transforms_Log.txt");
  for (int type = 0; type < 6; ++type)
    for (int n : {36, 37}) {
      std::vector<R> f(n + 1), reals(QBR_TRANSFORM_REALS(n));
      transform_words words;
      void* handle = nullptr;
      int32_t stat;
      init<R>(&n, &type, &words, reals.data(), &stat);
      words.errors = -1;
      EXPECT_EQ(commit<R>(f.data(), &handle, &words, reals.data(), &stat), 0);
      // A step that fails leaves its status in the state, and the next step would be refused for
      // that alone. So the state is cleared before each call.
      auto expect = [&](auto step, int status, const char* shows) {
        words.state = 0;
        EXPECT_EQ(step(f.data(), &handle, &words, reals.data(), &stat), status) << type << ' ' << n;
        if (status) {
          EXPECT_NE(log.text().find(shows), std::string::npos) << log.text();
        }
      };
      words.type = 6;
      expect(forward<R>, -100, "The type in words[5] is 6");
      expect(backward<R>, -100, "The type in words[5] is 6");
      words.type = type;
      words.length = 0;
      expect(forward<R>, -10000, "The length in words[0] is 0");
      words.length = n;
      // The sines of the half steps lie behind n table values for types 2 and 3, and behind 2n for
      // types 4 and 5. With n = 36 and type 2 they are reals[38] to reals[55].
      R* const half_steps = &reals[2 + (type < 4 ? n : 2 * n)];
      for (int k : {0, n / 2 - 1}) {  // in a vector, and behind the last one
        // The old sine is kept and put back below, so that each round has just one 0 in the table.
        const R sine = std::exchange(half_steps[k], R(0));
        expect(forward<R>, type < 2 ? 0 : -200, "The tables hold a sine that is 0");
        expect(backward<R>, 0, "");
        half_steps[k] = sine;
      }
      EXPECT_EQ(qbr_pdett_avx2_free_trig_transform(&handle, &words, &stat), 0);
    }
}

TEST(trig_transforms, fail_with_their_line) {
  const int n = 9, type = 4;
  guarded<float> f(n, 1), reals(QBR_TRANSFORM_REALS(n));
  transform_words words;
  void* handle = nullptr;
  int32_t stat;
  init<float>(&n, &type, &words, reals, &stat);
  words.errors = -1;
  ASSERT_EQ(commit<float>(f, &handle, &words, reals, &stat), 0);
  const captured_log log("QBR_Trig_Transforms_Log.txt");
  {
    // The function below the transform is exchanged after commit has succeeded, so the failure
    // arises in the forward step itself.
    replaced failing(core::detail::real_line_functions<float>::forward, [](void**, float*) -> int { return 1; });
    EXPECT_EQ(forward<float>(f, &handle, &words, reals, &stat), -1000);
    EXPECT_NE(log.text().find("The real line below the transform reports"), std::string::npos) << log.text();
  }
  // The failure stays in the state, so this call is refused before it computes, although the
  // replacement's block has ended.
  EXPECT_EQ(forward<float>(f, &handle, &words, reals, &stat), -10000);
  EXPECT_NE(log.text().find("has not run.\nThe state in words[6] is -1000"), std::string::npos) << log.text();
  EXPECT_EQ(qbr_pdett_avx2_free_trig_transform(&handle, &words, &stat), 0);
}

// A wording of 1 names elements as in C, words[0]; a wording of 0 counts from 1, words(1). The
// test looks for `shows` in the text.
struct message_case {
  int n, type, wording, state, threads;
  float tolerance;
  const char* shows;
  int not_0 = 4;  // element of f
};

// Just one element of f differs from 0, so a message about an end can come from that element
// alone. The status is not looked at, as callers judge the text.
template <class R>
void commit_for_message(const message_case& c, int to = -1) {
  R f[5] = {}, reals[QBR_TRANSFORM_REALS(4)];
  f[c.not_0] = 3;
  transform_words words;
  void* handle = nullptr;
  int32_t stat;
  init<R>(&c.n, &c.type, &words, reals, &stat);
  words.errors = words.warnings = to;
  words.wording = c.wording;
  words.state = c.state;
  words.threads = c.threads;
  reals[0] = c.tolerance;
  commit<R>(f, &handle, &words, reals, &stat);
  qbr_pdett_avx2_free_trig_transform(&handle, &words, &stat);
}

TYPED_TEST(TrigTransforms, messages_show_their_values) {
  const message_case cases[] = {
      {1, 0, 1, 0, 1, 0, "words[0] is 1"},
      {1, 0, 0, 0, 1, 0, "words(1) is 1"},
      {4, 7, 1, 0, 1, 0, "is 7"},
      {4, 0, 1, 0, 1, 0, "f[n] is 3.000000e+00"},
      {4, 1, 0, 5, 1, 0, "words(7) is 5"},
      {4, 1, 1, 0, -2, 0, "is -2.\nIt must not be negative.\nIt is now 1."},
      {4, 3, 1, 0, 1, -1, "It is now 4e-"},
      {4, 0, 1, 0, 1, 0, "f[0] is 3.000000e+00", 0},
      {4, 2, 1, 0, 1, 0, "f[n] is 3.000000e+00"},
      {4, 3, 1, 0, 1, 0, "f[0] is 3.000000e+00", 0},
  };
  // The log must be captured before the first commit writes to it. The text "4e-" stops before the
  // exponent, so one case serves both precisions.
  const captured_log log("QBR_Trig_Transforms_Log.txt");
  for (auto& c : cases) {
    commit_for_message<TypeParam>(c);
    EXPECT_NE(log.text().find(c.shows), std::string::npos) << log.text();
  }
}

TEST(trig_transforms, write_messages_on_the_screen) {
  testing::internal::CaptureStderr();
  commit_for_message<double>({1, 0, 1, 0, 1, 0, ""}, 1);
  const std::string text = testing::internal::GetCapturedStderr();
  EXPECT_NE(text.find("words[0] is 1"), text.npos) << text;
}

TEST(trig_transforms, say_that_a_message_is_lost) {
  const std::string text = shown_without_log([] { commit_for_message<double>({1, 0, 1, 0, 1, 0, ""}); });
  EXPECT_NE(text.find("QBR_Trig_Transforms_Log.txt cannot be opened"), text.npos) << text;
}

}  // namespace
}  // namespace qbr::test
