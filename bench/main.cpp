// Runs the measurements that the environment variable FILTER names, or those that a new user asks for, and prints a
// table. SAVE names a file for the times, BEFORE one that an earlier run saved, to compare with.
#include <unistd.h>

#include <array>
#include <cstdio>
#include <cstdlib>
#include <fstream>
#include <map>
#include <regex>
#include <set>

#include "bench/measure.h"
#include "bench/table.h"
#include "frame/core.h"

namespace qbr::bench {
namespace {

constexpr const char* usual[] = {
    "blas/sgemm/1000",
    "blas/dgemm/1000",
    "blas/zgemm/1000",
    "blas/dgemm/64",
    "blas/dsyrk/1000",
    "blas/dtrsm/left/1000x1000",
    "blas/dgemv/n/4000",
    "blas/ddot/10000000",
    "blas/daxpy/10000000",
    "convolution/quickest/d/500_on_6000",
    "convolution/quickest/s/11x11_on_300x300",
    "dft/complex_fft/s/1024",
    "dft/complex_fft/d/1024",
    "dft/complex_fft/d/1048576",
    "dft/complex_fft/d/1000x1000",
    "dft/complex_fft/d/128x128x128",
    "dft/real_fft/d/1024",
    "dft/real_fft/d/1000x1000",
    "lapack/dgetrf/lu/100",
    "lapack/dgetrf/lu/1000",
    "lapack/dgetrs/lu/n/1000x1",
    "poisson/helmholtz_2d/d/DDDD/1000x1000",
    "poisson/sine_transform/d/1024",
    "sparse/spmv/d/grid_1500x1500",
    "sparse/spmv/d/optimised/grid_1500x1500",
    "sparse/trsv/d/optimised/grid_1500x1500",
    "sparse/mm/16_columns/d/grid_500x500",
    "sparse/spmm/d/grid_60x60",
    "trans/domatcopy/t/5000",
    "trans/dimatcopy/t/5000",
};

struct measurement {
  std::string name, without_letter;
  cost call;
  std::function<void(stopwatch&)> body;
};

std::vector<measurement>& all() {
  static std::vector<measurement> list;
  return list;
}

// ---- Which ones ----

// A filter fits where a word begins, so that `lu` finds no convolution; with or without the letter of the type.
std::vector<measurement> matching(const std::string& filter) {
  const std::regex wanted("(^|[/_])(" + filter + ")", std::regex::icase);
  std::vector<measurement> found;
  for (const measurement& m : all())
    if (std::regex_search(m.name, wanted) || std::regex_search(m.without_letter, wanted)) found.push_back(m);
  return found;
}

std::vector<measurement> usual_ones() {
  std::vector<measurement> found;
  for (const char* name : usual) {
    const auto m = std::find_if(all().begin(), all().end(), [=](const measurement& m) { return m.name == name; });
    if (m == all().end()) std::fprintf(stderr, "There is no measurement %s any more.\n", name), std::exit(1);
    found.push_back(*m);
  }
  return found;
}

void print_routines() {
  std::map<std::string, std::set<std::string>> routines;
  for (const measurement& m : all()) {
    const std::string header = header_of(m.name);
    const size_t start = header.size() + 1;
    routines[header].insert(m.without_letter.substr(start, m.without_letter.find('/', start) - start));
  }
  for (const auto& [header, names] : routines) {
    std::printf("  %s:", header.c_str());
    for (const std::string& name : names) std::printf(" %s", name.c_str());
    std::printf("\n");
  }
}

// ---- What one core can do ----

// Gflop/s in fused multiply-adds on full vectors of doubles, two for each lane. Eight registers hold too few sums to
// hide the latency of a step, so new sums start while the last ones finish.
double doubles_peak() {
  constexpr int rounds = 500000;
  stopwatch time(0.03);
  time([] {
    int left = rounds;
    asm volatile(
        "vzeroall\n"
        "1:\n"
        ".irp sum, 1, 2, 3, 4, 5, 6, 7\n vmovapd %%ymm0, %%ymm\\sum\n .endr\n"
        ".rept 4\n"
        ".irp sum, 1, 2, 3, 4, 5, 6, 7\n vfmadd231pd %%ymm0, %%ymm0, %%ymm\\sum\n .endr\n"
        ".endr\n"
        "dec %0\n"
        "jnz 1b\n"
        : "+r"(left)
        :
        : "xmm0", "xmm1", "xmm2", "xmm3", "xmm4", "xmm5", "xmm6", "xmm7");
  });
  return 1e-9 * 4 * 7 * 8 * rounds / time.best();
}
// GB/s through memory far beyond the caches. Each step takes 64 bytes of either half.
double memory_peak(auto step) {
  constexpr int half = 64 << 20;
  const core::buffer<char> data(2 * half);
  std::fill_n(data.data(), 2 * half, 1);
  stopwatch time(0.3);
  time([&] {
    for (char* p = data; p < data + half; p += 64) step(p, p + half);
  });
  return 2e-9 * half / time.best();
}
double reading_peak() {
  return memory_peak([](const char* p, const char* q) {
    asm volatile("" ::"x"(load<32>(p)), "x"(load<32>(p + 32)), "x"(load<32>(q)), "x"(load<32>(q + 32)));
  });
}
double copying_peak() {
  return memory_peak([](const char* p, char* q) {
    for (int i : {0, 32}) _mm256_stream_si256((__m256i*)(q + i), (__m256i)load<32>(p + i));
  });
}
// For each ceiling.
std::array<double, 5> measured_peaks() {
  const double doubles = doubles_peak();
  return {0, 2 * doubles, doubles, reading_peak(), copying_peak()};
}

// ---- Settings ----

std::string setting(const char* name) {
  const char* value = std::getenv(name);
  return value ? value : "";
}

// Of several times of a measurement the best one counts.
std::map<std::string, double> times_before() {
  std::map<std::string, double> times;
  std::ifstream file(setting("BEFORE"));
  std::string name;
  for (double ns; file >> name >> ns;) {
    double& seconds = times.try_emplace(name, 1e9).first->second;
    seconds = std::min(seconds, 1e-9 * ns);
  }
  return times;
}

}  // namespace

void measure(const std::string& name, char letter, cost call, std::function<void(stopwatch&)> body) {
  all().push_back({std::regex_replace(name, std::regex("%"), std::string(1, letter)),
                   std::regex_replace(name, std::regex("%/?"), ""), call, body});
}

}  // namespace qbr::bench

int main() {
  using namespace qbr::bench;
  if (setting("QBR_THREADS").empty()) putenv(const_cast<char*>("QBR_THREADS=1"));

  std::vector<measurement> list;
  try {
    list = setting("FILTER").empty() ? usual_ones() : matching(setting("FILTER"));
  } catch (const std::regex_error&) {  // it matches nothing, either
  }
  if (list.empty()) {
    std::printf("Nothing matches FILTER=%s. There are\n\n", setting("FILTER").c_str());
    print_routines();
    return 1;
  }
  const std::map<std::string, double> before = times_before();
  if (!setting("BEFORE").empty() && before.empty()) {
    std::printf("%s holds no times.\n", setting("BEFORE").c_str());
    return 1;
  }
  std::ofstream file;
  if (!setting("SAVE").empty()) file.open(setting("SAVE"));
  if (!file) {
    std::printf("Cannot write to %s.\n", setting("SAVE").c_str());
    return 1;
  }

  std::array<double, 5> peaks{};
  if (setting("QBR_THREADS") == "1") {  // others can do more than one core
    peaks = measured_peaks();
    std::printf(
        "The peak of one core: %.0f Gflop/s in single precision, %.0f in double; %.0f GB/s read from memory, %.0f "
        "copied.\n\n",
        peaks[1], peaks[2], peaks[3], peaks[4]);
  }
  std::vector<result> results;
  for (const measurement& m : list) {
    if (isatty(2)) std::fprintf(stderr, "\r%zu of %zu", results.size() + 1, list.size());
    stopwatch time(std::clamp(15. / list.size(), 0.02, 0.5));
    m.body(time);
    const double rate = m.call.amount / time.best(), peak = peaks[int(m.call.most)];
    results.push_back({m.name, time.best(), rate, m.call.unit, peak > 0 ? rate / peak : 0});
    if (file.is_open()) file << m.name << ' ' << 1e9 * time.best() << std::endl;
  }
  if (isatty(2)) std::fprintf(stderr, "\r%20s\r", "");
  print_table(results, before);
  if (setting("FILTER").empty())
    std::printf("\nThere is more: FILTER=gemm, fft or lu shows all of a kind, FILTER=. all %zu.\n", all().size());
  return file.good() ? 0 : 1;
}
