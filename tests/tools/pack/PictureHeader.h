#pragma once

#include <string>

#include "tools/pack/ByteWriter.h"

/// As much of a PNG file as the packer looks at.
inline std::string pictureHeader(int width, int height) {
    pack::ByteWriter header;
    header.raw("\x89PNG" + std::string(12, ' '));
    header.integer(width);
    header.integer(height);
    return header.bytes();
}
