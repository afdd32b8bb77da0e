/*
 * Holds the shared colours in two forms: constants and ramps of shades for the code of recipes,
 * and a map of names for the lists, in which Details::paint() looks before it tries #rrggbb. The
 * two forms aren't linked, so a colour that occurs in both has to be changed in both.
 */
#pragma once

#include <map>
#include <string>
#include <vector>

#include "tools/pack/drawings/Sketch.h"

namespace drawings {

// The colours that all pictures share: an autumn evening.
constexpr Paint kInk{0x3b2110};
constexpr Paint kNight{0x2b1a0c};
constexpr Paint kLight{0xffd98a};
// The same value as "wood" in the map below, as kPaper is "paper" and kCloth is "cloth".
constexpr Paint kWood{0x84512a};
constexpr Paint kPaper{0xf0dcae};
constexpr Paint kCloth{0xb5431f};
// Darker than the "gold" that lists can name.
constexpr Paint kGold{0xc98d2e};

// Leaves, from those in the shade to those in the sun.
inline const std::vector<Paint> kRed = {{0x6b2f14}, {0xa8431b}, {0xd4692a}, {0xeb9a3a}, {0xf8cf6a}};
// Five shades from dark to light, like kRed and kGreen, so an index means the same step in each of
// them.
inline const std::vector<Paint> kYellow = {{0x4a3a17}, {0x77601f}, {0xa48a30}, {0xd0b24a}, {0xf2dc86}};
inline const std::vector<Paint> kGreen = {{0x2f3d1a}, {0x4d5f26}, {0x71823a}, {0x9da24a}, {0xcfc56c}};

/// The names that a list may use.
inline const std::map<std::string, Paint> kColours = {
    // Metals
    {"iron", {0x8b8d8a}},
    {"steel", {0xc6d0d2}},
    {"copper", {0xc9743f}},
    {"bronze", {0xa97a3a}},
    {"silver", {0xe0e4e0}},
    {"gold", {0xe3a83a}},
    {"darksteel", {0x5c5566}},
    {"jade", {0x6fb58a}},
    // Woods, leathers, cloths
    {"oak", {0xa0602c}},
    {"wood", {0x84512a}},
    {"darkwood", {0x5f3a20}},
    {"birch", {0xd9b98a}},
    {"leather", {0x9a6238}},
    {"linen", {0xe9d6ae}},
    {"wool", {0xf3e8d0}},
    {"paper", {0xf0dcae}},
    {"bone", {0xeee2c4}},
    {"stone", {0xa79f90}},
    {"coal", {0x4a4048}},
    // Everything else
    {"red", {0xc23b25}},
    {"cloth", {0xb5431f}},
    {"wine", {0x8a2c3c}},
    {"pink", {0xe88f96}},
    {"orange", {0xe07a2c}},
    {"amber", {0xf0a93c}},
    {"yellow", {0xf0c94e}},
    {"cream", {0xfbe9c4}},
    {"green", {0x6c9a3e}},
    {"moss", {0x66763a}},
    {"forest", {0x3f6a3c}},
    {"teal", {0x3f8f88}},
    {"sky", {0x78b4c8}},
    {"blue", {0x3f74ac}},
    {"navy", {0x33496f}},
    {"violet", {0x8a5aa8}},
    {"plum", {0x5f3a6a}},
    {"white", {0xfff6e4}},
    {"grey", {0x9a9088}},
    {"black", {0x3a2c30}},
    {"brown", {0x7a4a28}},
};

}  // namespace drawings
