#pragma once

#include <cstdint>

/// What the engine layer needs to know about the device.
class QVPlatform {
public:
    static int64_t getFreeSpace();  ///< Bytes of storage; 0 when the device doesn't say.
};
