/*
 * Draws swords, staffs, bows with their arrows, and fists, in the colours of a make. The long
 * weapons come from shared shapes, which are enlarged and moved until the grip lies at the origin,
 * where the hand is.
 */
#include "tools/pack/drawings/recipes/Equipment.h"
#include "tools/pack/drawings/recipes/Icon.h"
#include "tools/pack/figures/kinds/People.h"

// What people hold, around the hand that holds it.
namespace figures {

namespace {

using drawings::inked;
using drawings::Make;

constexpr double kQuarter = 1.5708;

void drawSword(Sketch& sketch, Details& details, const std::string&) {
    const Make& make = Make::of(details);
    constexpr double kLarge = 1.15, kGrip = 28;
    // The shape is enlarged before it is moved, so the offset has to be scaled too: the grip at 28
    // comes to 32.2, and moving up by as much puts it in the hand.
    sketch.placed({0, -kGrip * kLarge}, 0, kLarge, [&] { swordShape(sketch, make); });
}

void drawStaff(Sketch& sketch, Details& details, const std::string&) {
    const Make& make = Make::of(details);
    constexpr double kLarge = 1.5, kGrip = 10;
    sketch.placed({0, -kGrip * kLarge}, 0, kLarge, [&] { staffShape(sketch, make); });
}

void drawBow(Sketch& sketch, Details& details, const std::string& part) {
    const Make& make = Make::of(details);
    constexpr double kLarge = 1.55, kGrip = -18;
    // The quarter turn brings the grip from the vertical axis to the horizontal one, at -27.9, so
    // the offset is along x. The arrow is drawn within the same frame and keeps its place on the
    // bow.
    sketch.placed({-kGrip * kLarge, 0}, -kQuarter, kLarge, [&] {
        if (part == "arrow") {
            sketch.placed({0, -8}, 0, 0.8, [&] { arrowShape(sketch, make.cloth); });
        } else {
            bowShape(sketch, make);
        }
    });
}

void drawFists(Sketch& sketch, Details& details, const std::string& part) {
    const Make& make = Make::of(details);
    const Paint leather = part == "left" ? make.cloth.shaded(0.22) : make.cloth;
    inked(sketch, Sketch::round(-15, -13, 28, 25, 10), leather, 5);
    // Plates 7.4 high at steps of 7.5, so they lie side by side without overlapping.
    for (const double y : {-9.0, -1.5, 6.0})
        inked(sketch, Sketch::round(-18, y - 3.5, 11, 7.4, 3), make.metal, 2);
    inked(sketch, Sketch::round(6, -14, 10, 27, 4), make.trim, 3);
    make.sign(sketch, {0, 0}, 7);
}

}  // namespace

const std::vector<Kind> kWeaponKinds = {
    {"sword", kPeopleSize, 110, {"whole"}, drawSword},
    {"staff", kPeopleSize, 120, {"whole"}, drawStaff},
    {"bow", kPeopleSize, 110, {"whole", "arrow"}, drawBow},
    {"fists", kPeopleSize, 40, {"right", "left"}, drawFists},
};

}  // namespace figures
