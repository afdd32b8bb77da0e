/*
 * Draws icons of weapons, clothes and jewellery in the paints of a make: metal, trim, cloth and
 * stone, with its sign. Sword, arrow, bow and staff are shapes around the origin, which the icons
 * turn, enlarge and move with `placed`; the rest are drawn mostly in coordinates whose middle is
 * 50, 50. y grows downwards and later paint covers earlier, so the order of calls decides what
 * lies in front. Each icon takes its make from the details, draws from back to front, calls
 * finishIcon and ends with splendour. The table at the bottom ties names to these functions.
 */
#include <cmath>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"
#include "tools/pack/drawings/recipes/Equipment.h"
#include "tools/pack/drawings/recipes/Icon.h"

// What players wear and carry, in every make.
namespace drawings {

// The tip is at y = -52 and the pommel ends at 47.5. Blade and grip don't touch: one stops at 14,
// the other starts at 18. The guard, drawn after both, hides that gap, so it must stay later and
// keep covering 14 to 18.
void swordShape(Sketch& sketch, const Make& make) {
    // A fixed pale tone goes into the make's metal, so that blades of different makes still look
    // like steel. Guard and pommel mix the same metal with gold instead.
    const Paint steel = make.metal.mixed({0xdfe8ea}, 0.55);
    const Sketch::Shape blade = Sketch::angular({{0, -52}, {7.5, -41}, {6, 14}, {-6, 14}, {-7.5, -41}});
    sketch.fill(blade, steel.lighter(0.35));
    // Only the half right of x = 0 is painted again, darker, which makes a ridge down the middle.
    // Its outer points repeat those of the blade, so both lists have to change together.
    sketch.fill(Sketch::angular({{0, -52}, {7.5, -41}, {6, 14}, {0, 14}}), steel.shaded(0.28));
    sketch.fill(Sketch::angular({{-1.3, -38}, {1.3, -38}, {1, 10}, {-1, 10}}), steel.shaded(0.5));
    sketch.line({{-4.8, -38}, {-4.3, -14}, {-4, 8}}, 1.5, {0xffffff, 0.9});
    // The border comes after the facets and the gleam, which would otherwise paint over its inner
    // half.
    sketch.outline(blade, 1.4, steel.shaded(0.85));
    inked(sketch, {{-3.6, 18}, {3.6, 18}, {3.2, 38}, {-3.2, 38}}, make.trim.darker(0.1));
    // The windings start at y = 21, 25.5, 30 and 34.5. Each drops by 2 on its way across, so the
    // last ends at 36.5, still on the grip, which reaches to 38.
    for (double y = 21; y < 37; y += 4.5)
        sketch.stroke({{-3.2, y}, {3.2, y + 2}}, 1.1, make.trim.shaded(0.6));
    inked(sketch,
          {{-21, 9, kSharp}, {-14, 14}, {0, 12}, {14, 14}, {21, 9, kSharp}, {17, 20}, {0, 20.5}, {-17, 20}},
          make.metal.mixed(kGold, 0.5));
    inked(sketch, Sketch::oval(0, 42, 5.5, 5.5), make.metal.mixed(kGold, 0.5));
    make.sign(sketch, {0, 16}, 6.5);
}

// Takes a paint instead of a make, so the caller chooses what colours the feathers; the bow's icon
// passes its cloth. Shaft and head have fixed colours.
void arrowShape(Sketch& sketch, Paint feather) {
    sketch.stroke({{0, -44}, {0, 44}}, 2.6, {0xb98a55});
    inked(sketch, Sketch::angular({{0, -56}, {6, -42}, {0, -45}, {-6, -42}}), {0xd5dcdc});
    // Multiplying x by -1 and 1 draws the left feather and its mirror image from one list. The
    // points at x = 0 stay on the shaft for both.
    for (const double side : {-1.0, 1.0})
        inked(sketch, {{0, 30, kSharp}, {side * 7, 36}, {side * 7, 50, kSharp}, {0, 45, kSharp}}, feather);
}

void bowShape(Sketch& sketch, const Make& make) {
    // The string, then the limbs over it: the bow bends towards the tip of the arrow.
    sketch.stroke({{-42, 6, kSharp}, {-3, 22, kSharp}, {42, 6, kSharp}}, 1.3, {0xf6ecd0});
    // One closed outline: the upper edge from left to right, then the lower edge back. Only the
    // two tips are sharp. The left half mirrors the right, so a point that moves needs its twin
    // with the opposite x moved too.
    const Sketch::Shape limb = {{-45, 9, kSharp}, {-44, 1},  {-34, -7}, {-18, -13}, {-7, -21},
                                {0, -22},         {7, -21},  {18, -13}, {34, -7},   {44, 1},
                                {45, 9, kSharp},  {39, 1},   {30, -1},  {17, -6},   {7, -13},
                                {0, -14},         {-7, -13}, {-17, -6}, {-30, -1},  {-39, 1}};
    inked(sketch, limb, make.trim.mixed({0xa0602c}, 0.4), 3);
    for (const double side : {-1.0, 1.0}) {
        inked(sketch, {{side * 15, -14.5}, {side * 21, -12}, {side * 20, -4.5}, {side * 14, -7}}, make.metal);
        // These caps at the tips also hide the ends of the string, which stop at 42, 6 on either
        // side. They have to be drawn after both string and limbs.
        inked(sketch, Sketch::oval(side * 43, 3, 3.4, 3.8), make.metal);
    }
    // The grip spans y = -23 to -12 and so wraps the limbs fully at the middle, where they reach
    // from -22 to -14.
    inked(sketch, Sketch::box(-6, -23, 12, 11, 2), make.cloth);
    make.sign(sketch, {0, -18}, 7.5);
}

void staffShape(Sketch& sketch, const Make& make) {
    const Paint wood = make.trim.mixed({0x8a5a32}, 0.6);
    // The shaft's top at y = -20 stays plain, because the feet of the branches, from -19 to -12 on
    // the axis, are painted over it.
    inked(sketch, {{-2.6, -20}, {3, -20}, {3.2, 10}, {2.4, 52}, {-2.4, 52}, {-3.4, 12}}, wood, 2);
    // Two branches hold the stone.
    for (const double side : {-1.0, 1.0})
        inked(sketch,
              {{0, -12},
               {side * 9, -20},
               {side * 14.5, -32},
               {side * 11, -46},
               {side * 3, -51, kSharp},
               {side * 8, -41},
               {side * 9, -32},
               {side * 5, -23},
               {0, -19}},
              wood, 2);
    // The stone follows the branches, so where they meet it lies on top and looks held from
    // behind.
    jewel(sketch, {0, -33}, 8.4, make.stone);
    for (const double y : {-12.0, 28.0}) inked(sketch, Sketch::box(-4.6, y, 9.2, 5, 1), make.metal);
    sketch.stroke({{0, -4}, {6, 4}, {4, 12}}, 1.8, make.cloth.lighter(0.1));
    inked(sketch, {{4, 10}, {8, 14}, {5, 22, kSharp}, {1, 14}}, make.cloth);
    // The metal point starts at y = 50, two units above the shaft's end, so that no gap opens
    // between them.
    inked(sketch, Sketch::angular({{-2.4, 50}, {2.4, 50}, {0, 57}}), make.metal);
}

namespace {

// An eighth of a full turn in radians (pi / 4). It leans an upright shape so that its tip points
// to the upper right corner.
constexpr double kSlanted = 0.7854;

void drawSword(Sketch& sketch, Details& details) {
    const Make& make = Make::of(details);
    // The blade's tip lies 52 * 1.2 = 62.4 from the middle. Turned by an eighth that is 44.1 to
    // the right and 44.1 up, so it lands near 94, 6, just within the icon. A larger scale would
    // soon push it out.
    sketch.placed({50, 50}, kSlanted, 1.2, [&] { swordShape(sketch, make); });
    finishIcon(sketch);
    splendour(sketch, make, {{78, 16}, {58, 52}});
}

void drawBow(Sketch& sketch, Details& details) {
    const Make& make = Make::of(details);
    // The arrow comes first so that the bow lies across it. Its origin is moved 3 left and 3 down,
    // which is straight back along its own slanted axis: it sits lower on the string yet still
    // passes through the middle of the bow.
    sketch.placed({47, 53}, kSlanted, 1.12, [&] { arrowShape(sketch, make.cloth); });
    sketch.placed({50, 50}, kSlanted, 1.12, [&] { bowShape(sketch, make); });
    finishIcon(sketch);
    splendour(sketch, make, {{82, 18}, {26, 34}});
}

void drawStaff(Sketch& sketch, Details& details) {
    const Make& make = Make::of(details);
    sketch.placed({50, 50}, kSlanted, 1.16, [&] { staffShape(sketch, make); });
    // Three sparks around the head of the staff. The first element names its type so that the
    // others can be bare pairs. Each glow precedes its small core, which thus stays crisp.
    for (const Spot fly : {Spot{60, 12}, {90, 42}, {55, 40}}) {
        sketch.glow(fly, 6, {0xfff08a, 0.9});
        sketch.fill(Sketch::oval(fly.x, fly.y, 1.6, 1.6), {0xfffbe0});
    }
    finishIcon(sketch);
    // The light belongs behind the stone: 33 * 1.16 = 38.3 from the middle, turned by an eighth,
    // gives about 77, 23. If the stone or the scale changes, this spot must follow. `beneath` lets
    // it be added after the staff and still lie under it.
    sketch.beneath([&] { sketch.glow({78, 22}, 26, make.stone.lighter(0.3).with(0.8)); });
    splendour(sketch, make, {{80, 12}});
}

void drawGauntlet(Sketch& sketch, Details& details) {
    const Make& make = Make::of(details);
    // A fist that comes towards the viewer from the lower right.
    const Paint leather = make.cloth;
    // The cuff is drawn before the hand, which covers its upper left end.
    inked(sketch, {{52, 62}, {70, 48}, {92, 68}, {90, 84}, {76, 93}, {62, 88}}, make.trim, 6);
    // Two metal lines across the cuff: from 60, 70 to 74, 56 and from 68, 79 to 83, 63. The hand
    // follows and may cover their ends.
    for (const double part : {0.0, 1.0})
        sketch.stroke({{60 + part * 8, 70 + part * 9}, {74 + part * 9, 56 + part * 7}}, 3,
                      make.metal.lighter(0.2));
    inked(
        sketch,
        {{15, 44}, {14, 26}, {26, 13}, {46, 10}, {66, 17}, {78, 34}, {78, 52}, {64, 70}, {44, 74}, {24, 64}},
        leather, 10);
    // Fingers, with a plate of metal over each.
    for (int i = 0; i < 4; ++i) {
        // Fingers start at x = 18, 30.5, 43 and 55.5 and are 13 wide, so neighbours overlap by
        // half a unit and no gap shows. The sine bends the knuckles into an arch: y is about 20.6,
        // 15.6, 16 and 21.4.
        const double x = 18 + i * 12.5, y = 22 - std::sin(i * 0.95 + 0.2) * 7;
        inked(sketch, Sketch::round(x, y + 12, 13, 22, 5), leather.lighter(0.08), 4);
        // The plate is one unit wider than the finger and ends 5 units below the finger's top, so
        // it covers the upper end and seems to wrap it.
        inked(sketch, Sketch::round(x - 0.5, y, 14, 17, 5), make.metal, 4);
        sketch.fill(Sketch::oval(x + 4.5, y + 4.5, 2.8, 1.8), {0xffffff, 0.75});
    }
    // The thumb folds over the lower ends of the fingers and therefore comes after the loop.
    inked(sketch, {{22, 56}, {40, 47}, {56, 50}, {58, 60}, {42, 65}, {28, 68}}, leather.lighter(0.12), 4);
    make.sign(sketch, {67, 47}, 9);
    finishIcon(sketch);
    splendour(sketch, make, {{22, 18}, {84, 28}});
}

void drawHat(Sketch& sketch, Details& details) {
    const Make& make = Make::of(details);
    // A feather behind, the brim, a soft crown that falls to one side, the band.
    sketch.placed({68, 46}, 0.42, 1, [&] {
        // The feather stands upright in its own coordinates, with the quill at the bottom;
        // `placed` leans it to the right by 0.42, about 24 degrees. The quill ends near 65, 53,
        // where crown and band later hide it.
        inked(sketch, {{0, 8, kSharp}, {-8, -12}, {-4, -34}, {8, -44, kSharp}, {11, -26}, {8, -8}},
              make.trim.lighter(0.45), 4);
        sketch.line({{1, 6}, {1, -14}, {6, -38}}, 1.8, make.trim.shaded(0.3));
    });
    inked(sketch, {{6, 66}, {18, 54}, {50, 50}, {82, 54}, {95, 66}, {80, 80}, {50, 86}, {20, 80}},
          make.cloth.darker(0.08), 9);
    // A dark patch on the brim. The crown covers most of it, and the strip of about 4 units that
    // remains below looks like the crown's shadow.
    sketch.fill({{24, 62}, {50, 57}, {78, 62}, {76, 70}, {50, 75}, {26, 70}}, make.cloth.shaded(0.55));
    inked(sketch, {{25, 64}, {27, 40}, {36, 22}, {47, 12}, {60, 11}, {56, 20}, {68, 34}, {76, 64}, {50, 71}},
          make.cloth, 9);
    sketch.line({{36, 28}, {46, 34}, {60, 30}}, 2, make.cloth.shaded(0.5).with(0.7));
    inked(sketch, {{25, 62}, {26, 51}, {50, 57}, {74, 51}, {76, 62}, {50, 71}}, make.trim, 4);
    make.sign(sketch, {38, 60}, 10);
    finishIcon(sketch);
    splendour(sketch, make, {{44, 20}, {84, 60}});
}

void drawCoat(Sketch& sketch, Details& details) {
    const Make& make = Make::of(details);
    // Only the left sleeve is written out; mirroring at x = 50 gives the right one, so 6 becomes
    // 94. Sleeves and cuffs precede the body, which covers the shoulders.
    const Sketch::Shape sleeve = {{30, 18}, {16, 26}, {7, 52}, {6, 68}, {19, 72}, {26, 56}, {34, 40}};
    for (const Sketch::Shape& arm : {sleeve, Sketch::mirrored(sleeve, 50)})
        inked(sketch, arm, make.cloth.darker(0.06), 5);
    const Sketch::Shape cuff = {{6, 62}, {20, 66}, {19, 75}, {4, 71}};
    for (const Sketch::Shape& end : {cuff, Sketch::mirrored(cuff, 50)}) inked(sketch, end, make.trim, 2);
    inked(
        sketch,
        {{32, 14}, {50, 19}, {68, 14}, {76, 34}, {73, 58}, {82, 88}, {50, 93}, {18, 88}, {27, 58}, {24, 34}},
        make.cloth, 8);
    // The shirt shows at the neck; the edges meet below it.
    sketch.fill({{38, 14, kSharp}, {50, 17}, {62, 14, kSharp}, {50, 40, kSharp}}, {0xf6e8c8});
    // Both lapels end at 50, 41, because side is multiplied by nothing there. They cover the lower
    // tip of the shirt at 50, 40, and the seam down the front starts from the same point.
    for (const double side : {-1.0, 1.0}) {
        inked(sketch,
              {{50 + side * 11, 11, kSharp},
               {50 + side * 20, 17},
               {50 + side * 15, 31, kSharp},
               {50, 41, kSharp}},
              make.trim, 3);
    }
    sketch.stroke({{50, 41}, {49.5, 66}, {50, 92}}, 3.4, make.trim);
    sketch.stroke({{20, 86}, {50, 91}, {80, 86}}, 3.6, make.trim);
    // The belt crosses the front seam and must follow it; buckle and sign then lie on the belt.
    inked(sketch, {{27, 56}, {50, 60}, {73, 56}, {74, 65}, {50, 69}, {26, 65}}, make.trim.darker(0.25), 3);
    inked(sketch, Sketch::oval(50, 64, 7.5, 7), make.metal, 3);
    make.sign(sketch, {50, 64}, 5.5);
    finishIcon(sketch);
    splendour(sketch, make, {{30, 28}, {74, 80}});
}

void drawTrousers(Sketch& sketch, Details& details) {
    const Make& make = Make::of(details);
    // A single outline for both legs: it runs down the right side, up the inner leg to 50, 40 and
    // down again. The gap widens from there to 12 units at the feet.
    inked(sketch,
          {{27, 12, kSharp},
           {50, 14},
           {73, 12, kSharp},
           {80, 40},
           {82, 76},
           {80, 86, kSharp},
           {56, 88, kSharp},
           {53, 60},
           {50, 40},
           {47, 60},
           {44, 88, kSharp},
           {20, 86, kSharp},
           {18, 76},
           {20, 40}},
          make.cloth, 8);
    for (const double side : {-1.0, 1.0}) {
        inked(sketch, {{50 + side * 6, 80}, {50 + side * 31, 78}, {50 + side * 31, 89}, {50 + side * 6, 91}},
              make.trim, 3);
        // The box is placed by its left edge, so the -9, half its width, must not be multiplied by
        // side. The patches span 60 to 78 and 22 to 40, each centred 19 from the middle.
        inked(sketch, Sketch::round(50 + side * 19 - 9, 50, 18, 16, 5), make.trim.mixed(make.cloth, 0.45), 3);
        sketch.line({{50 + side * 20, 24}, {50 + side * 25, 32}, {50 + side * 29, 34}}, 2,
                    make.cloth.shaded(0.6));
    }
    sketch.line({{50, 22}, {50, 32}, {50, 42}}, 2, make.cloth.shaded(0.6));
    inked(sketch, {{26, 9}, {50, 11}, {74, 9}, {75, 20}, {50, 22}, {25, 20}}, make.trim.darker(0.15), 3);
    make.sign(sketch, {50, 16}, 8);
    finishIcon(sketch);
    splendour(sketch, make, {{32, 38}, {70, 70}});
}

void drawGloves(Sketch& sketch, Details& details) {
    const Make& make = Make::of(details);
    // One glove around the origin, which is then placed twice. A change here shows on both.
    const auto glove = [&] {
        inked(sketch, {{-20, -4}, {-31, -16}, {-27, -24}, {-18, -18}, {-10, -8}}, make.cloth, 3);
        // Four fingers, 8 apart and 8.6 wide. The distance from 1.4 sets the height: tops lie at
        // about -31.7, -36.2, -35.3 and -30.8, so the second is the longest. The palm follows and
        // covers the lower ends.
        for (int i = 0; i < 4; ++i)
            inked(sketch, Sketch::round(-16 + i * 8, -38 + std::abs(i - 1.4) * 4.5, 8.6, 30, 4.2), make.cloth,
                  3);
        inked(sketch, {{-18, -14}, {17, -14}, {18, 6}, {13, 20}, {-13, 20}, {-19, 4}}, make.cloth, 6);
        inked(sketch, {{-15, 17}, {15, 17}, {20, 36}, {0, 40}, {-20, 36}}, make.trim, 5);
        sketch.stroke({{-17, 30}, {0, 34}, {17, 30}}, 2.4, make.metal);
        make.sign(sketch, {0, 2}, 8);
    };
    // The rear glove is flipped, which puts its thumb on the other side and makes a pair. It is
    // smaller and drawn first, so the front one overlaps it.
    sketch.placed({65, 44}, 0.3, 0.84, [&] { sketch.flipped(0, glove); });
    sketch.placed({38, 56}, -0.22, 0.94, glove);
    finishIcon(sketch);
    splendour(sketch, make, {{24, 26}, {80, 24}});
}

void drawCloak(Sketch& sketch, Details& details) {
    const Make& make = Make::of(details);
    inked(sketch,
          {{38, 16},
           {62, 16},
           {74, 34},
           {86, 66},
           {94, 88, kSharp},
           {78, 84},
           {66, 93},
           {50, 87},
           {34, 93},
           {20, 84},
           {6, 88, kSharp},
           {14, 66},
           {26, 34}},
          make.cloth, 9);
    // Folds fan out from the neck in proportion to their distance from the middle: the one at x =
    // 30 passes 20 and ends at 13, the one at 42 passes 38 and ends at about 35.
    for (const Spot fold : {Spot{30, 34}, {42, 38}, {58, 38}, {70, 34}})
        sketch.line({fold, {fold.x + (fold.x - 50) * 0.5, 60}, {fold.x + (fold.x - 50) * 0.85, 84}}, 3.4,
                    make.cloth.shaded(0.45).with(0.6));
    // The trim follows the waves of the hem about 4 units above it, so both lists of points belong
    // together.
    sketch.stroke({{10, 85}, {20, 80}, {34, 89}, {50, 83}, {66, 89}, {80, 80}, {90, 85}}, 3,
                  make.trim.lighter(0.1));
    inked(sketch, {{31, 23}, {38, 11}, {50, 8}, {62, 11}, {69, 23}, {60, 35}, {50, 37}, {40, 35}},
          make.trim.lighter(0.2), 5);
    sketch.fill({{40, 16}, {50, 13}, {60, 16}, {57, 24}, {50, 27}, {43, 24}}, make.cloth.shaded(0.75));
    inked(sketch, Sketch::oval(50, 33, 8.5, 8.5), make.metal.mixed(kGold, 0.4), 3);
    make.sign(sketch, {50, 33}, 6);
    finishIcon(sketch);
    splendour(sketch, make, {{28, 56}, {76, 44}});
}

void drawBoots(Sketch& sketch, Details& details) {
    const Make& make = Make::of(details);
    // Both boots use this drawing without a flip, so both toes point right; the rear one is only
    // smaller and tilted the other way.
    const auto boot = [&] {
        inked(sketch,
              {{-16, -38, kSharp},
               {16, -38, kSharp},
               {15, -12},
               {17, 6},
               {36, 14},
               {43, 27},
               {40, 34, kSharp},
               {-17, 34, kSharp},
               {-19, 10},
               {-15, -14}},
              make.cloth, 7);
        // The sole starts at y = 32, two units above the bottom of the leather, and hides that
        // edge.
        sketch.fill({{-20, 32, kSharp}, {43, 32, kSharp}, {42, 39}, {-18, 39}}, make.trim.shaded(0.6));
        inked(sketch, {{-18, -43}, {18, -43}, {19, -28}, {0, -24}, {-19, -28}}, make.trim.lighter(0.25), 4);
        sketch.stroke({{-17, 6}, {-2, 10}, {16, 3}}, 4.4, make.trim);
        inked(sketch, Sketch::round(-4, 3, 11, 10, 2), make.metal, 2);
        sketch.line({{20, 14}, {28, 18}, {36, 26}}, 2.2, make.cloth.lighter(0.6));
        make.sign(sketch, {0, -12}, 7.5);
    };
    sketch.placed({55, 43}, -0.08, 0.86, boot);
    sketch.placed({37, 55}, 0.04, 0.96, boot);
    finishIcon(sketch);
    splendour(sketch, make, {{22, 24}, {84, 62}});
}

void drawRing(Sketch& sketch, Details& details) {
    const Make& make = Make::of(details);
    // A make with splendour above 0.5 gets less gold in the mix, so more of its own metal shows.
    // Exactly 0.5 still counts as plain.
    const Paint metal = make.metal.mixed(kGold, make.splendour > 0.5 ? 0.2 : 0.45).lighter(0.1);
    // The band: far side, then the near one.
    const Sketch::Shape ring = Sketch::oval(50, 62, 29, 27);
    sketch.stroke({{23, 54}, {34, 40}, {50, 36}, {66, 40}, {77, 54}}, 9, metal.shaded(0.45));
    // The same oval twice: the dark outline is 11.5 wide, the metal over it 8, which leaves a dark
    // border of 1.75 on either side of the band.
    sketch.outline(ring, 11.5, metal.shaded(0.8));
    sketch.outline(ring, 8, metal);
    sketch.stroke({{23, 60}, {26, 76}, {40, 87}}, 2.6, metal.lighter(0.85));
    sketch.stroke({{72, 80}, {78, 68}, {78, 58}}, 2.6, metal.shaded(0.5));
    inked(sketch, {{32, 38}, {40, 27}, {60, 27}, {68, 38}, {60, 46}, {40, 46}}, metal, 3);
    jewel(sketch, {50, 27}, 17, make.stone);
    sketch.sparkle({42, 19}, 8);
    finishIcon(sketch);
    splendour(sketch, make, {{74, 16}});
}

void drawAmulet(Sketch& sketch, Details& details) {
    const Make& make = Make::of(details);
    // A little bag of cloth with a sign, as grandmothers sew them.
    sketch.stroke({{50, 30}, {30, 20}, {36, 6}, {50, 9}, {64, 6}, {70, 20}, {50, 30}}, 3.4,
                  make.trim.lighter(0.1));
    // The cord starts and ends at 50, 30. The bag's upper edge reaches 28 there, so drawing the
    // bag afterwards hides the joint.
    inked(sketch,
          {{30, 34, kSharp}, {50, 28}, {70, 34, kSharp}, {74, 78}, {70, 88}, {50, 90}, {30, 88}, {26, 78}},
          make.cloth, 7);
    sketch.stroke({{31, 82}, {50, 84}, {69, 82}}, 2.2, make.trim.lighter(0.4));
    inked(sketch, {{29, 34}, {50, 28}, {71, 34}, {71, 44}, {50, 39}, {29, 44}}, make.trim, 3);
    inked(sketch, Sketch::oval(50, 62, 15, 15), {0xf8ecd0}, 3);
    make.sign(sketch, {50, 62}, 11);
    for (const double side : {-1.0, 1.0}) {
        inked(sketch, Sketch::oval(50 + side * 9, 36, 4.5, 4), make.metal, 2);
        sketch.stroke({{50 + side * 10, 40}, {50 + side * 13, 50}}, 2, make.trim.lighter(0.2));
    }
    finishIcon(sketch);
    splendour(sketch, make, {{26, 28}, {76, 60}});
}

void drawNecklace(Sketch& sketch, Details& details) {
    const Make& make = Make::of(details);
    const Paint metal = make.metal.mixed(kGold, 0.35).lighter(0.1);
    constexpr int kBeads = 24;
    for (int i = 0; i <= kBeads; ++i) {  // from the left of the pendant over the neck to its right
        // The angle runs from 2.0 to 7.42 in 24 steps, hence 25 beads. As y grows downwards, it
        // begins at about 35, 72, passes the left, the top and the right, and ends at about 66,
        // 72. The gap at the bottom is where the pendant hangs.
        const double angle = 2.0 + i * (5.42 / kBeads), x = 50 + 37 * std::cos(angle),
                     y = 42 + 33 * std::sin(angle);
        // Beads grow towards the viewer: radius 3.2 at the top, where y is 9, and about 4.8 beside
        // the pendant. Every third one, the first and the last included, has the paint of the
        // stone.
        const double size = 3 + 2.2 * y / 90;
        inked(sketch, Sketch::oval(x, y, size, size), i % 3 ? metal : make.stone, 1.5);
    }
    inked(sketch, {{38, 62}, {50, 57}, {62, 62}, {67, 76}, {50, 95, kSharp}, {33, 76}}, metal, 4);
    jewel(sketch, {50, 75}, 11.5, make.stone);
    finishIcon(sketch);
    splendour(sketch, make, {{42, 66}, {24, 30}});
}

void drawBelt(Sketch& sketch, Details& details) {
    const Make& make = Make::of(details);
    // It lies in a loop: the far half darker.
    inked(
        sketch,
        {{16, 42}, {30, 28}, {50, 24}, {70, 28}, {84, 42}, {80, 54}, {66, 42}, {50, 39}, {34, 42}, {20, 54}},
        make.trim.shaded(0.45), 4);
    inked(sketch,
          {{10, 44, kSharp},
           {20, 58},
           {50, 66},
           {80, 58},
           {90, 44, kSharp},
           {92, 66},
           {78, 80},
           {50, 87},
           {22, 80},
           {8, 66}},
          make.cloth, 6);
    sketch.stroke({{13, 52}, {24, 63}, {50, 70}, {76, 63}, {87, 52}}, 1.6, make.trim.lighter(0.5));
    sketch.stroke({{12, 66}, {24, 76}, {50, 82}, {76, 76}, {88, 66}}, 1.6, make.trim.lighter(0.5));
    for (const double x : {20.0, 80.0}) inked(sketch, Sketch::oval(x, 67.5, 3, 3), make.metal, 1);
    // The frame spans 33 to 67 and 58 to 92, its inner plate 39 to 61 and 64 to 84. Both centre on
    // 50, 74, where the sign goes; move the three together.
    inked(sketch, Sketch::round(33, 58, 34, 32, 7), make.metal.mixed(kGold, 0.45), 4);
    inked(sketch, Sketch::round(39, 64, 22, 20, 4), make.trim, 3);
    make.sign(sketch, {50, 74}, 9);
    finishIcon(sketch);
    splendour(sketch, make, {{36, 60}, {86, 46}});
}

}  // namespace

// The functions above count in coordinates from 0 to 100, and each row gives that 100 as its
// second value.
const std::vector<Recipe> kEquipmentRecipes = {
    {"sword", 100, drawSword},       {"bow", 100, drawBow},       {"staff", 100, drawStaff},
    {"gauntlet", 100, drawGauntlet}, {"hat", 100, drawHat},       {"coat", 100, drawCoat},
    {"trousers", 100, drawTrousers}, {"gloves", 100, drawGloves}, {"cloak", 100, drawCloak},
    {"boots", 100, drawBoots},       {"ring", 100, drawRing},     {"amulet", 100, drawAmulet},
    {"necklace", 100, drawNecklace}, {"belt", 100, drawBelt},
};

}  // namespace drawings
