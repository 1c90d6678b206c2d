// A function that leaves its module under its own name. `make exports` lists them all in exports.def.
#pragma once

#define QBR_EXPORT extern "C" __attribute__((visibility("default")))
