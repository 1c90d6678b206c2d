// Functions of another library of the family, found by name at their first call.
#pragma once

#include <atomic>

#include "frame/export.h"

namespace qbr {

class library {
 public:
  // `objection` may refuse the library after it was loaded, with its reason; null is none.
  constexpr explicit library(const char* file, const char* (*objection)(void* library) = nullptr)
      : file_(file), objection_(objection) {}
  // Ends the process with a message when the library or the function is missing, as a failed start would.
  void* find(const char* function);

 private:
  void* load();

  const char* file_;
  const char* (*objection_)(void*);
  std::atomic<void*> handle_{nullptr};
};

template <class Address>
class binding {
 public:
  constexpr binding(library& from, const char* name) : library_(from), name_(name) {}
  binding(const binding&) = delete;

  // Null before the first use. No order is asked for: whoever calls the function gets to its data through its address.
  Address found() const { return target_.load(std::memory_order_relaxed); }
  Address get() {
    Address found = this->found();
    if (!found) target_.store(found = reinterpret_cast<Address>(library_.find(name_)), std::memory_order_release);
    return found;
  }
  // Puts another function in its place and returns what was there; null binds to the library again.
  Address exchange(Address other) { return target_.exchange(other); }

 private:
  library& library_;
  const char* name_;
  std::atomic<Address> target_{nullptr};
};

template <class Signature>
class bound_function;

template <class Result, class... Arguments>
class bound_function<Result(Arguments...)> : public binding<Result (*)(Arguments...)> {
 public:
  using binding<Result (*)(Arguments...)>::binding;
  // Apart from the first call, this is a jump where the caller hands on its own arguments.
  Result operator()(Arguments... arguments) {
    if (auto found = this->found()) return found(arguments...);
    return first_call(arguments...);
  }

 private:
  [[gnu::noinline]] QBR_ENTRY Result first_call(Arguments... arguments) { return this->get()(arguments...); }
};

template <class Result, class... Arguments>
class bound_function<Result(Arguments..., ...)> : public binding<Result (*)(Arguments..., ...)> {
 public:
  using binding<Result (*)(Arguments..., ...)>::binding;
  template <class... More>
  Result operator()(Arguments... arguments, More... more) {
    return this->get()(arguments..., more...);
  }
};

}  // namespace qbr
