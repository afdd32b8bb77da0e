#pragma once

#include <string>
#include <vector>

#include "tools/pack/drawings/Details.h"
#include "tools/pack/drawings/Sketch.h"

namespace figures {

using drawings::Details;
using drawings::Paint;
using drawings::Sketch;
using drawings::Spot;

/// A kind of piece that figures are made of, such as a coat. Its parts move separately.
struct Kind {
    const char* name;
    double size;   ///< How many pixels on the map a unit of the drawing measures.
    double reach;  ///< How far a part may reach from its joint, in units.
    std::vector<std::string> parts;
    /// Draws a part around the joint that it hangs on. Figures look to the left.
    void (*draw)(Sketch& sketch, Details& details, const std::string& part);
    double fineness = 2;  ///< Picture pixels for each pixel on the map. With 2, turned parts stay sharp.
    bool isInked = true;  ///< Whether each part gets an ink line around it.
};

extern const std::vector<Kind> kBeastKinds;
extern const std::vector<Kind> kClothesKinds;
extern const std::vector<Kind> kEffectKinds;
extern const std::vector<Kind> kHeadKinds;
extern const std::vector<Kind> kMountKinds;
extern const std::vector<Kind> kWeaponKinds;

}  // namespace figures
