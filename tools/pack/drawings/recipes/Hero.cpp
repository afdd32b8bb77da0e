/*
 * Draws a full-length hero from flat shapes laid over one another, so the order of the calls
 * decides what covers what. The garment named in the look chooses one of four body functions,
 * which share helpers for arms, legs, hands and boots. Around the body go the cloak and quiver,
 * the back of the head and the neck before it, and the head after it. All of these use one
 * coordinate system with x = 0 in the middle of the figure and y growing down to 206 at the feet,
 * which drawHero scales and places on the sketch. The rim, the tint and the shadow follow once the
 * figure is complete.
 */
#include <stdexcept>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"
#include "tools/pack/drawings/recipes/Equipment.h"
#include "tools/pack/drawings/recipes/Person.h"

// The four callings from head to foot, as one chooses them.
namespace drawings {

namespace {

/// An arm or a leg: even in width, with a lit and a shaded side.
void limb(Sketch& sketch, const Sketch::Shape& course, double width, Paint paint) {
    sketch.stroke(course, width + 3.6, paint.shaded(0.85));
    sketch.stroke(course, width, paint);
    sketch.stroke(Sketch::moved(course, width * 0.24, width * 0.1), width * 0.5,
                  paint.shaded(0.28).with(0.5));
    sketch.stroke(Sketch::moved(course, -width * 0.2, -width * 0.08), width * 0.22,
                  paint.lighter(0.5).with(0.7));
}

// Two short lines part the fingers.
void hand(Sketch& sketch, Spot at, Paint skin) {
    inked(sketch, Sketch::oval(at.x, at.y, 9.5, 9), skin, 3);
    for (const double x : {-3.0, 1.5})
        sketch.line({{at.x + x, at.y - 1}, {at.x + x + 0.6, at.y + 3}, {at.x + x, at.y + 7}}, 1.5,
                    skin.shaded(0.5));
}

void boots(Sketch& sketch, Paint paint, Paint cuff) {
    for (const double side : {-1.0, 1.0}) {
        inked(sketch,
              {{side * 8, 162, kSharp},
               {side * 31, 162, kSharp},
               {side * 32, 184},
               {side * 42, 196},
               {side * 40, 206},
               {side * 8, 206},
               {side * 6, 186}},
              paint, 5);
        // The box is given by its left side, so 14.5, half its width, is taken off to centre it on
        // the leg at 19.5 to either side. It covers the seam at 162 between leg and boot.
        inked(sketch, Sketch::round(side * 19.5 - 14.5, 157, 29, 10, 4), cuff, 3);
        sketch.fill({{side * 8, 203, kSharp}, {side * 41, 203, kSharp}, {side * 40, 208}, {side * 8, 208}},
                    paint.shaded(0.8));
    }
}

// The legs run down to 164, just past the top of the boots at 162, so boots must be called
// afterwards to cover their ends.
void legs(Sketch& sketch, Paint trousers, double wide) {
    for (const double side : {-1.0, 1.0})
        limb(sketch, {{side * 13, 128}, {side * 18, 146}, {side * 19, 164}}, wide, trousers);
}

void warrior(Sketch& sketch, const Look& look) {
    const Paint steel{0xccd2d4}, red = look.cloth;
    legs(sketch, {0x6a5548}, 21);
    boots(sketch, steel.shaded(0.1), steel.lighter(0.2));
    // The arm on the right comes before the body, which then covers its shoulder.
    limb(sketch, {{38, 74}, {54, 94}, {44, 114}}, 17, steel.shaded(0.1));
    hand(sketch, {40, 117}, {0x8a5a38});
    inked(sketch,
          {{-32, 112},
           {32, 112},
           {44, 148, kSharp},
           {16, 142},
           {0, 152, kSharp},
           {-16, 142},
           {-44, 148, kSharp}},
          red, 6);
    // The folds spread towards the hem: the outer ones go from 14.4 at the top to 20.7 at the
    // bottom.
    for (const double x : {-18.0, 0.0, 18.0})
        sketch.line({{x * 0.8, 116}, {x, 130}, {x * 1.15, 142}}, 2.4, red.shaded(0.5));
    inked(sketch, {{-34, 58}, {34, 58}, {40, 80}, {34, 114}, {0, 120}, {-34, 114}, {-40, 80}}, steel, 8);
    inked(sketch, {{-35, 104}, {0, 110}, {35, 104}, {36, 115}, {0, 121}, {-36, 115}}, {0x7a4a2a}, 3);
    inked(sketch, Sketch::oval(0, 113, 8, 7.5), kGold.lighter(0.25), 3);
    mapleLeaf(sketch, {0, 87}, 14, 0, kRed[2]);
    // The sword lies between the body and the arm on the left. The hand comes after it and so
    // closes over the grip.
    sketch.placed({-76, 89}, -0.35, 1.25, [&] { swordShape(sketch, Make::named("maple")); });
    limb(sketch, {{-38, 74}, {-58, 92}, {-63, 118}}, 17, steel.shaded(0.05));
    hand(sketch, {-64, 122}, {0x8a5a38});
    // The shoulder plates come after both arms and hide where these begin. Multiplying x by side
    // mirrors one outline for the two halves.
    for (const double side : {-1.0, 1.0}) {
        inked(sketch,
              {{side * 22, 62},
               {side * 40, 54},
               {side * 60, 66},
               {side * 64, 84},
               {side * 46, 88},
               {side * 26, 76}},
              steel.lighter(0.15), 6);
        sketch.stroke({{side * 30, 77}, {side * 46, 84}, {side * 62, 82}}, 2.6, kGold.lighter(0.1));
    }
    inked(sketch, {{-26, 50}, {0, 58}, {26, 50}, {30, 62}, {14, 72}, {-14, 72}, {-30, 62}}, red.lighter(0.08),
          5);
}

void ranger(Sketch& sketch, const Look& look) {
    const Paint cloth = look.cloth, sash{0x8a3a2c}, white{0xf8ead0};
    legs(sketch, white.darker(0.06), 28);
    boots(sketch, {0x5a4038}, white);
    // This arm is bent upwards, with its fist at (62, 50), and stays behind the body. The other
    // one is drawn after the sash and lies in front of it.
    limb(sketch, {{34, 72}, {58, 84}, {62, 62}}, 20, cloth);
    inked(sketch, Sketch::round(50, 44, 25, 22, 9), {0xa5502c}, 5);
    inked(sketch,
          {{-34, 56},
           {34, 56},
           {38, 84},
           {34, 116},
           {44, 146, kSharp},
           {0, 152},
           {-44, 146, kSharp},
           {-34, 116},
           {-38, 84}},
          cloth, 8);
    // The second band is drawn later and so crosses over the first, as on a wrapped jacket.
    sketch.stroke({{-12, 54}, {2, 76}, {24, 104}}, 7, white);
    sketch.stroke({{12, 54}, {2, 70}, {-6, 80}}, 7, white);
    sketch.stroke({{-40, 143}, {0, 148}, {40, 143}}, 4, white);
    inked(sketch, {{-36, 100}, {0, 106}, {36, 100}, {37, 114}, {0, 120}, {-37, 114}}, sash, 4);
    inked(sketch, {{14, 110}, {26, 108}, {36, 138, kSharp}, {24, 142, kSharp}}, sash, 3);
    inked(sketch, {{10, 110}, {20, 112}, {16, 146, kSharp}, {6, 142, kSharp}}, sash.lighter(0.1), 3);
    limb(sketch, {{-34, 72}, {-56, 92}, {-34, 96}}, 20, cloth);
    inked(sketch, Sketch::round(-42, 84, 26, 24, 9), {0xa5502c}, 5);
    // Each fist is three wrappings 6.8 wide set 6 apart, so they overlap by 0.8 and leave no gap.
    // They take the place of hand, which isn't called here.
    for (const Spot fist : {Spot{-30, 90}, {62, 50}})
        for (const double x : {-6.0, 0.0, 6.0})
            inked(sketch, Sketch::round(fist.x + x - 3.4, fist.y - 6, 6.8, 9, 3), {0xd8c8a0}, 2);
}

void wizard(Sketch& sketch, const Look& look) {
    const Paint cloth = look.cloth, trim = look.trim;
    // No legs are drawn, as the robe reaches down to 198 and leaves only the feet of the boots to
    // be seen.
    boots(sketch, {0x6a4a5a}, {0x6a4a5a});
    limb(sketch, {{34, 72}, {50, 94}, {44, 112}}, 20, cloth);
    inked(sketch, {{32, 100}, {58, 98}, {62, 124, kSharp}, {34, 122}}, cloth.lighter(0.1), 4);
    hand(sketch, {47, 124}, look.skin);
    inked(sketch,
          {{-30, 56},
           {30, 56},
           {36, 90},
           {50, 150},
           {58, 192, kSharp},
           {30, 198},
           {0, 194},
           {-30, 198},
           {-58, 192, kSharp},
           {-50, 150},
           {-36, 90}},
          cloth, 10);
    for (const double x : {-30.0, -14.0, 16.0, 32.0})
        sketch.line({{x * 0.7, 122}, {x, 156}, {x * 1.25, 188}}, 3, cloth.shaded(0.5).with(0.7));
    sketch.stroke({{-56, 187}, {-30, 192}, {0, 188}, {30, 192}, {56, 187}}, 5, trim);
    // The trim down the front comes before the belt, so that the belt and its star cross it.
    sketch.stroke({{0, 66}, {0, 186}}, 6, trim);
    inked(sketch, {{-34, 104}, {0, 109}, {34, 104}, {36, 115}, {0, 120}, {-36, 115}}, {0x7a4a2a}, 3);
    inked(sketch, Sketch::star({0, 112}, 10, 5, 5), kLight, 3);
    // The halves of the collar meet at x = 0, where both have the same two sharp corners, so they
    // join without a gap.
    for (const double side : {-1.0, 1.0}) {
        inked(sketch,
              {{0, 58, kSharp},
               {side * 24, 52},
               {side * 50, 66},
               {side * 56, 88},
               {side * 30, 86},
               {0, 76, kSharp}},
              cloth.lighter(0.12), 5);
        sketch.stroke({{side * 4, 74}, {side * 30, 82}, {side * 52, 84}}, 2.4, kGold.lighter(0.1));
    }
    // First the staff, then arm, sleeve and hand: the sleeve hides the end of the arm, and the
    // hand holds the staff from the front.
    sketch.placed({-68, 96}, -0.04, 1.75, [&] { staffShape(sketch, Make::named("star")); });
    limb(sketch, {{-40, 80}, {-56, 94}, {-64, 104}}, 18, cloth);
    inked(sketch, {{-46, 84}, {-68, 92}, {-78, 116, kSharp}, {-48, 118}}, cloth.lighter(0.1), 4);
    hand(sketch, {-68, 104}, look.skin);
}

void hunter(Sketch& sketch, const Look& look) {
    const Paint cloth = look.cloth, leather{0x8f5c34};
    legs(sketch, {0x7a6a44}, 21);
    boots(sketch, leather, leather.lighter(0.25));
    limb(sketch, {{34, 74}, {50, 94}, {42, 114}}, 17, {0xe8d6ae});
    hand(sketch, {40, 118}, look.skin);
    inked(sketch,
          {{-32, 56},
           {32, 56},
           {36, 84},
           {32, 112},
           {42, 144, kSharp},
           {14, 138},
           {0, 146, kSharp},
           {-14, 138},
           {-42, 144, kSharp},
           {-32, 112},
           {-36, 84}},
          leather, 7);
    sketch.stroke({{-26, 62}, {4, 92}, {28, 112}}, 7, leather.shaded(0.55));
    inked(sketch, {{-34, 102}, {0, 107}, {34, 102}, {35, 112}, {0, 118}, {-35, 112}}, leather.shaded(0.4), 3);
    inked(sketch, Sketch::round(-7, 104, 14, 13, 3), kGold.lighter(0.2), 3);
    inked(sketch, Sketch::round(16, 108, 16, 18, 4), leather.lighter(0.1), 3);
    // A quarter turn to the left for the bow. It has to come before the arm and the hand that
    // grasps it.
    sketch.placed({-66, 112}, -1.5708, 1.35, [&] { bowShape(sketch, Make::named("dew")); });
    limb(sketch, {{-36, 74}, {-56, 94}, {-74, 108}}, 17, {0xe8d6ae});
    hand(sketch, {-80, 112}, look.skin);
    // The cape comes after the arms and the strap and lies over the shoulders. Its halves touch
    // only at the neck, where the leaves and the clasp then cover the join.
    for (const double side : {-1.0, 1.0})
        inked(sketch,
              {{0, 58, kSharp},
               {side * 22, 52},
               {side * 48, 66},
               {side * 56, 96, kSharp},
               {side * 34, 90},
               {side * 12, 76}},
              cloth, 6);
    // The angles 2.5 and 0.64 add up to about half a turn, so the two leaves mirror each other.
    sketch.leaf({0, 66}, 17, 2.5, kGreen[3]);
    sketch.leaf({0, 66}, 17, 0.64, kRed[3]);
    inked(sketch, Sketch::oval(0, 66, 6, 6), kGold.lighter(0.2), 3);
}

// What hangs on the back has to be drawn before everything else. Armour and cape both get a cloak,
// only the cape gets a quiver, and for other garments nothing happens.
void behind(Sketch& sketch, const Look& look) {
    if (look.wears == "armour" || look.wears == "cape") {
        const Paint cloth = look.cloth.shaded(0.15);
        inked(sketch,
              {{-30, 56},
               {30, 56},
               {52, 96},
               {66, 176, kSharp},
               {36, 168},
               {0, 180},
               {-36, 168},
               {-66, 176, kSharp},
               {-52, 96}},
              cloth, 8);
        for (const double x : {-34.0, 34.0})
            sketch.line({{x, 90}, {x * 1.25, 130}, {x * 1.4, 166}}, 3.4, cloth.shaded(0.5));
    }
    constexpr double kUpsideDown = 3.1416;
    if (look.wears == "cape")
        sketch.placed({46, 66}, 0.5, 1, [&] {
            // The arrows are placed within the quiver's own turned frame, so they tilt with it.
            // The quiver follows them and hides the part that is stuck inside.
            for (const double x : {-7.0, 0.0, 7.0})
                sketch.placed({x, -6}, kUpsideDown, 0.8, [&] { arrowShape(sketch, kRed[2]); });
            inked(sketch, Sketch::round(-13, -22, 26, 62, 6), {0x7a4a28}, 5);
        });
}

void drawHero(Sketch& sketch, Details& details) {
    const Look look = Look::of(details);
    const bool dim = details.has("dim");
    constexpr double kSize = 0.84, kHeadToFoot = 206;
    // The 11 left below the feet hold the soles, which reach 2 * 0.84 = 1.7 further down, and the
    // shadow, which reaches 8.
    const Spot foot{sketch.width() / 2, sketch.height() - 11};
    // Moves the origin up by 206 * 0.84 = 173, so that y = 206 of the figure lands exactly on
    // foot.y whatever the height of the sketch.
    sketch.placed({foot.x, foot.y - kHeadToFoot * kSize}, 0, kSize, [&] {
        behind(sketch, look);
        drawHeadBack(sketch, look);
        // The neck goes over the back of the head and under the collar and the face, so its ends
        // stay hidden.
        inked(sketch, {{-11, 40}, {11, 40}, {13, 62}, {-13, 62}}, look.skin.shaded(0.25), 3);
        if (look.wears == "armour") {
            warrior(sketch, look);
        } else if (look.wears == "wrap") {
            ranger(sketch, look);
        } else if (look.wears == "robe") {
            wizard(sketch, look);
        } else if (look.wears == "cape") {
            hunter(sketch, look);
        } else {
            // An unknown garment stops the drawing here; no calling serves as a default.
            throw std::runtime_error("no hero wears a \"" + look.wears + "\"");
        }
        drawHead(sketch, look);
    });
    // Has to wait until the figure is complete, and comes before the shadow, which is to have no
    // outline.
    sketch.rim(2, kInk.darker(0.25));
    // A dim hero is tinted as a whole and gets no shadow.
    if (dim) {
        sketch.tint(kNight.with(0.62));
        return;
    }
    // The shadow is drawn last but laid under the figure. Where the two ovals overlap, their
    // covers add up to 1 - 0.65 * 0.65, about 0.58, so it is darkest in the middle.
    sketch.beneath([&] {
        sketch.fill(Sketch::oval(foot.x, foot.y - 1, 54, 9), kNight.with(0.35));
        sketch.fill(Sketch::oval(foot.x, foot.y - 1, 42, 6), kNight.with(0.35));
    });
}

}  // namespace

// One recipe serves all four callings: the details choose between them, not the name.
const std::vector<Recipe> kHeroRecipes = {{"hero", 200, drawHero}};

}  // namespace drawings
