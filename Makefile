# make demo    builds both modules and runs the example
# make test    runs all tests
# make bench   measures every kernel against what this machine can do; FILTER=gemm for some of them
# make sanitize runs the tests with the address and undefined-behaviour sanitizers
# make exports lists the module's exported functions in frame/exports.def
# All of them install what is missing first.

.PHONY: demo test bench sanitize exports packages clean
jobs ?= $(shell nproc)

demo: build/release/build.ninja
	cmake --build build/release -j $(jobs) --target demo qbr_avx2
	tools/run build/release/demo

test: build/release/build.ninja
	cmake --build build/release -j $(jobs)
	ctest --test-dir build/release -j $(jobs) --output-on-failure --progress

bench: build/release/build.ninja
	cmake --build build/release -j $(jobs) --target all_benchmarks
	tools/run build/release/all_benchmarks --benchmark_min_time=0.05 --benchmark_filter='$(or $(FILTER),.)'

sanitize: build/sanitize/build.ninja
	cmake --build build/sanitize -j $(jobs)
	ctest --test-dir build/sanitize -j $(jobs) --output-on-failure --progress

exports: build/release/build.ninja
	cmake --build build/release -j $(jobs) --target kernels
	tools/list_exports build/release > frame/exports.def

build/release/build.ninja: | packages
	cmake -S . -B build/release -G Ninja
build/sanitize/build.ninja: | packages
	cmake -S . -B build/sanitize -G Ninja -DSANITIZE=ON -DCMAKE_BUILD_TYPE=None -DCMAKE_CXX_FLAGS=-O1

packages:
	@tools/install_packages

clean:
	rm -rf build
