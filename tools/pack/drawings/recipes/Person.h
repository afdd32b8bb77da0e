#pragma once

#include <string>

#include "tools/pack/drawings/Details.h"
#include "tools/pack/drawings/Sketch.h"

namespace drawings {

/// How somebody looks, as a line of a list says it: "female hair=long hair-colour=brown wears=robe
/// hat=pointed".
struct Look {
    bool female = false;
    bool old = false;
    Paint skin;
    Paint hairColour;
    Paint eyes;
    Paint cloth;        ///< Of what the person wears,
    Paint trim;         ///< and its edges.
    std::string hair;   ///< spiky, short, messy, long, ponytail, buns, braids, bun, bald
    std::string wears;  ///< armour, wrap, robe, cape, apron, shirt, dress
    std::string hat;    ///< none, band, pointed, hood, feather, straw, scarf, crown, cap
    std::string face;   ///< none, glasses, beard, moustache
    std::string mood;   ///< smile, laugh, calm, brave, sleepy
    double turned = 0;  ///< How far the face looks to the left; 1 is as far as it can.

    static Look of(Details& details);
};

// Heads are drawn around the origin: the chin is 52 units below it, and the hair ends some 70 above.

void drawHeadBack(Sketch& sketch, const Look& look);  ///< Hair and hat, as far as they hang behind the body.
void drawHead(Sketch& sketch, const Look& look);

// The same in layers, for figures that change their hats.
void drawHatBack(Sketch& sketch, const Look& look);
void drawHairBack(Sketch& sketch, const Look& look);
void drawFace(Sketch& sketch, const Look& look);
void drawHair(Sketch& sketch, const Look& look);
void drawHat(Sketch& sketch, const Look& look);

}  // namespace drawings
