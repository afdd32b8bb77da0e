#include "tools/pack/drawings/recipes/Icon.h"
#include "tools/pack/drawings/recipes/Person.h"
#include "tools/pack/figures/kinds/People.h"

// The heads of people: hair, faces and hats, around the middle of the head.
namespace figures {

namespace {

using drawings::Look;

Look lookOf(Details& details) {
    Look look = Look::of(details);
    look.turned = 1;
    return look;
}

void drawHairPart(Sketch& sketch, Details& details, const std::string& part) {
    const Look look = lookOf(details);
    if (part == "back") {
        drawHairBack(sketch, look);
    } else {
        drawHair(sketch, look);
    }
}

void drawFacePart(Sketch& sketch, Details& details, const std::string& part) {
    Look look = lookOf(details);
    if (part == "blinking") look.mood = "sleepy";
    drawFace(sketch, look);
    if (!details.has("hair")) return;
    // What shows below a hat that hides the hair. Without a hat the hair covers it.
    constexpr double kBrim = -36, kReach = 100;
    sketch.inside(Sketch::angular({{-kReach, kBrim}, {kReach, kBrim}, {kReach, kReach}, {-kReach, kReach}}),
                  [&] { drawHair(sketch, look); });
}

void drawHatPart(Sketch& sketch, Details& details, const std::string& part) {
    Look look = lookOf(details);
    if (details.has("make")) {
        const drawings::Make& make = drawings::Make::of(details);
        look.cloth = make.cloth;
        look.trim = make.trim.lighter(0.3);
    }
    if (part == "back") {
        drawHatBack(sketch, look);
    } else {
        drawHat(sketch, look);
    }
}

}  // namespace

const std::vector<Kind> kHeadKinds = {
    {"hair", kPeopleSize, 160, {"front", "back"}, drawHairPart},
    {"face", kPeopleSize, 110, {"awake", "blinking"}, drawFacePart},
    {"hat", kPeopleSize, 170, {"front", "back"}, drawHatPart},
};

}  // namespace figures
