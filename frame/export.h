// A function that leaves its module under its own name. `make exports` lists them all in exports.def.
//
// Old programs keep their stack on multiples of 4 bytes only, where vectors that a function puts there need 16.
#pragma once

#define QBR_EXPORT extern "C" __attribute__((visibility("default"), force_align_arg_pointer))
