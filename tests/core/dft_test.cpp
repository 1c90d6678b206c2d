#include "frame/core.h"
#include "tests/dft/records.h"

namespace qbr::test {
namespace {

template <class Signature>
Signature* core_function(const char* name) {
  return reinterpret_cast<Signature*>(qbr::core::module.find(name));
}
void check_front() {
  void* handle = nullptr;
  const int lengths[] = {4, 6};  // rows of 6
  core_function<int(void**, int, int, const int*)>("qbr_dft_dfticreatedescriptor_d_md")(&handle, real_domain, 2,
                                                                                        lengths);
  auto set = core_function<int(void*, int, ...)>("qbr_dft_dftisetvalue");
  CHECK(!set(handle, 11, int(out_of_place)) && !set(handle, 10, int(complex_values)) && !set(handle, 5, 1 / 24.0),
        "settings");
  CHECK(core_function<int(void*)>("qbr_dft_dfticommitdescriptor")(handle) == 0, "commit");
  double x[4][6], back[4][6], spectrum[4][6][2];  // default steps: rows of 6 complex values, too
  for (auto& row : x)
    for (double& value : row) value = double(random_value());
  CHECK(core_function<int(void*, void*, ...)>("qbr_dft_dfticomputeforward")(handle, x, spectrum) == 0, "forward");
  CHECK(core_function<int(void*, void*, ...)>("qbr_dft_dfticomputebackward")(handle, spectrum, back) == 0, "backward");
  double sum = 0, worst = 0;
  for (int i = 0; i < 4; ++i)
    for (int j = 0; j < 6; ++j) sum += x[i][j], worst = std::max(worst, std::fabs(x[i][j] - back[i][j]));
  CHECK(worst < 1e-14 && std::fabs(sum - spectrum[0][0][0]) < 1e-13, "error %g", worst);
  core_function<int(void**)>("qbr_dft_dftifreedescriptor")(&handle);

  const double precision = 36;
  const int domain = real_domain, one = 1, n = 12, packing = 21, format = perm;
  core_function<int(void**, const void*, const int*, const int*, const int*)>("qbr_dft_dfti_create_descriptor_d_1d")(
      &handle, &precision, &domain, &one, &n);
  core_function<int(void**, const int*, const int*)>("qbr_dft_dfti_set_value_intval")(&handle, &packing, &format);
  CHECK(core_function<int(void**)>("qbr_dft_dfti_commit_descriptor_external")(&handle) == 0, "commit");
  double y[12], before = 0, alternating = 0;
  for (int i = 0; i < n; ++i) y[i] = i * i, before += y[i], alternating += i % 2 ? -y[i] : y[i];
  core_function<int(void**, double*)>("qbr_dft_dfti_compute_forward_d")(&handle, y);
  CHECK(std::fabs(y[0] - before) < 1e-11 && std::fabs(y[1] - alternating) < 1e-11, "%g %g", y[0], y[1]);
  core_function<int(void**, double*)>("qbr_dft_dfti_compute_backward_d")(&handle, y);
  CHECK(std::fabs(y[5] - 12 * 25) < 1e-10, "%g", y[5]);
  core_function<int(void**)>("qbr_dft_dfti_free_descriptor_external")(&handle);
}

TEST(public_transforms, there_and_back) {
  check_front();
}

}  // namespace
}  // namespace qbr::test
