# make demo    builds both modules and runs the example
# make test    runs all tests
# make install puts headers and modules below /usr/local, or where PREFIX=.. says
# make bench   shows how fast the library is on this machine; FILTER=gemm for all about gemm, FILTER=. for everything;
#              SAVE=file keeps the times, BEFORE=file compares with them
# make sanitize runs the tests with the address and undefined-behaviour sanitizers
# make windows builds both modules for 32-bit Windows and runs the example; make test-windows runs all tests there
# make exports lists the module's exported functions in frame/exports.def
# make headers writes their prototypes into include/qbr/kernels
# All of them install what is missing first.

.PHONY: demo test install bench sanitize windows windows-modules test-windows exports headers packages clean
jobs ?= $(shell nproc)
PREFIX ?= /usr/local
wine = wine wine32:i386 wine32-preloader:i386

demo: build/release/build.ninja
	cmake --build build/release -j $(jobs) --target demo qbr_avx2 qbr_blas
	tools/run build/release/demo

test: build/release/build.ninja
	cmake --build build/release -j $(jobs)
	ctest --test-dir build/release -j $(jobs) --output-on-failure --progress

install: build/release/build.ninja
	cmake --build build/release -j $(jobs) --target qbr_core qbr_avx2 qbr_blas
	cmake --install build/release --prefix "$(PREFIX)"

bench: build/release/build.ninja
	cmake --build build/release -j $(jobs) --target all_benchmarks
	@tools/run build/release/all_benchmarks  # which finds FILTER, SAVE and BEFORE in its environment
	@[ "$(FILTER)" ] || { printf '\nOn all processors:\n\n'; \
	  env -u SAVE -u BEFORE FILTER=blas/dgemm/1000 QBR_THREADS=$(jobs) tools/run build/release/all_benchmarks; }

sanitize: build/sanitize/build.ninja
	cmake --build build/sanitize -j $(jobs)
	ctest --test-dir build/sanitize -j $(jobs) --output-on-failure --progress

windows: windows-modules
	@tools/install_packages $(wine)
	tools/run_windows build/windows/demo.exe

windows-modules: build/windows/build.ninja
	cmake --build build/windows -j $(jobs) --target demo qbr_avx2 qbr_blas
	@! grep -h '^ ' frame/exports.def build/windows/qbr_avx2.1.def | tr -d ' ' | sort | uniq -u | grep . # only in one

test-windows: build/windows/build.ninja
	@tools/install_packages $(wine)
	cmake --build build/windows -j $(jobs)
	tools/run_windows build/windows/all_tests.exe
	tools/run_windows build/windows/bare_kernels.exe

exports: build/release/build.ninja
	cmake --build build/release -j $(jobs) --target kernels qbr_core
	tools/list_exports build/release > frame/exports.def

headers: build/headers/build.ninja
	cmake --build build/headers -j $(jobs) --target qbr_avx2
	tools/write_headers build/headers/qbr_avx2.1.so

build/release/build.ninja: | packages
	cmake -S . -B build/release -G Ninja
build/sanitize/build.ninja: | packages
	cmake -S . -B build/sanitize -G Ninja -DSANITIZE=ON -DCMAKE_BUILD_TYPE=None -DCMAKE_CXX_FLAGS=-O1
build/headers/build.ninja: | packages
	@tools/install_packages python3-pyelftools clang-format
	cmake -S . -B build/headers -G Ninja -DPROTOTYPES=OFF -DCMAKE_BUILD_TYPE=None -DCMAKE_CXX_FLAGS="-O0 -g"

build/windows/build.ninja:
	@tools/install_packages g++-mingw-w64-i686-posix googletest cmake ninja-build
	cmake -S . -B build/windows -G Ninja --toolchain tools/windows.cmake

packages:
	@tools/install_packages

clean:
	rm -rf build
