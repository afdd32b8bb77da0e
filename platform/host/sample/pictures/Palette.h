#pragma once

#include <vector>

#include "platform/host/sample/pictures/Sketch.h"

// The colours that all pictures of the sample share: an autumn evening.
constexpr Paint kInk{0x3b2110};
constexpr Paint kNight{0x2b1a0c};
constexpr Paint kLight{0xffd98a};
constexpr Paint kWood{0x84512a};
constexpr Paint kPaper{0xf0dcae};
constexpr Paint kCloth{0xb5431f};
constexpr Paint kGold{0xc98d2e};

// Leaves, from those in the shade to those in the sun.
inline const std::vector<Paint> kRed = {{0x6b2f14}, {0xa8431b}, {0xd4692a}, {0xeb9a3a}, {0xf8cf6a}};
inline const std::vector<Paint> kYellow = {{0x4a3a17}, {0x77601f}, {0xa48a30}, {0xd0b24a}, {0xf2dc86}};
inline const std::vector<Paint> kGreen = {{0x2f3d1a}, {0x4d5f26}, {0x71823a}, {0x9da24a}, {0xcfc56c}};
