#pragma once

#include <cstdint>

/// What the engine layer asks of whatever device it runs on.
class QVPlatform {
public:
    static int64_t getFreeSpace();  ///< Bytes of storage; 0 when the device doesn't say.
};
