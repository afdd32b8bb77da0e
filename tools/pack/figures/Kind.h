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

/// A kind of thing that figures are put together from, such as a coat, and the parts that move by themselves.
struct Kind {
    const char* name;
    double size;   ///< Pixels of the map in a unit of the drawing.
    double reach;  ///< How far a part may reach from its joint, in units.
    std::vector<std::string> parts;
    /// Draws a part around the joint that it hangs on. Figures look to the left.
    void (*draw)(Sketch& sketch, Details& details, const std::string& part);
    double fineness = 2;  ///< Pixels of the picture in one of the map: 2 stays sharp while it turns.
    bool isInked = true;  ///< A line comes around each part.
};

extern const std::vector<Kind> kBeastKinds;
extern const std::vector<Kind> kClothesKinds;
extern const std::vector<Kind> kEffectKinds;
extern const std::vector<Kind> kHeadKinds;
extern const std::vector<Kind> kMountKinds;
extern const std::vector<Kind> kWeaponKinds;

}  // namespace figures
