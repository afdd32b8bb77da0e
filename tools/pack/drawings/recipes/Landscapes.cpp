/*
 * Paints the large scenes: two landscapes, the grounds for fights, small views in a round window,
 * and the world map with its areas. Painting runs from far to near, so the order of calls is what
 * puts one thing in front of another. Small helpers paint clouds, houses, trees and roads, while
 * fromMap draws another recipe on a sheet of its own and stamps the result into the scene. The
 * fights share one plan: what lies in the distance goes through beyond, then arena lays the ground
 * over its lower edge, and a few things are set on that ground. Many positions are fixed numbers
 * around a middle of 240, so they do not follow the width of the sheet.
 */
#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"
#include "tools/pack/drawings/recipes/Icon.h"

namespace drawings {

namespace {

constexpr double kTurn = 6.2832;

// The shape of a line of hills, read by hills() as a sine curve around a given y.
struct Swell {
    // How far the line rises above and falls below its y, so the hills span twice this.
    double height;
    // The angle in radians that the sine runs through across the sheet, not a count of hills: 9
    // gives about 1.4 full waves.
    double waves;
    // Shifts the curve sideways. Layers of one scene use different values so that their crests do
    // not line up.
    double phase;
};

/// Everything below a line of hills.
Sketch::Shape hills(Sketch& sketch, double y, Swell swell) {
    Sketch::Shape shape;
    // The lower edge lies 40 below the sheet, so the straight bottom of the shape stays out of
    // sight.
    const double width = sketch.width(), bottom = sketch.height() + 40;
    // Starts and ends 30 outside the sheet to hide the ends of the line. The small random offset
    // makes the curve look drawn by hand. With y = 236 and a height of 26 the line runs between
    // 210 and 262, give or take 1.5.
    for (double x = -30; x <= width + 30; x += 15)
        shape.push_back({x, y - swell.height * std::sin(x / width * swell.waves + swell.phase) +
                                sketch.random(-1.5, 1.5)});
    shape.push_back({width + 40, bottom});
    shape.push_back({-40, bottom});
    return shape;
}

// One station of a road: the point in its middle and how wide it is there, measured level and not
// across its direction.
struct Bend {
    Spot middle;
    double width;
};

/// A road through these bends, from far to near.
void road(Sketch& sketch, const std::vector<Bend>& bends, Paint paint) {
    // The right edge goes into shape from far to near, and the left edge is kept apart until it
    // can be added backwards. A bend at x = 309 with width 18 gives 300 on the left and 318 on the
    // right.
    Sketch::Shape left, shape;
    for (const Bend& bend : bends) {
        left.push_back({bend.middle.x - bend.width / 2, bend.middle.y});
        shape.push_back({bend.middle.x + bend.width / 2, bend.middle.y});
    }
    // Adding the left edge from near to far closes the outline. In the same order as the right
    // edge it would cross itself.
    shape.insert(shape.end(), left.rbegin(), left.rend());
    sketch.wash(shape, paint);
}

void dusk(Sketch& sketch, double from, double cover) {
    const double width = sketch.width(), height = sketch.height();
    // Both ends use the same night colour and differ only in cover, from nothing at `from` to
    // `cover` at the bottom of the sheet, so no edge shows where the darkness begins.
    sketch.fade(Sketch::box(-10, from, width + 20, height - from + 20), {0, from}, kNight.with(0),
                {0, height}, kNight.with(cover));
}

void cloud(Sketch& sketch, Spot at, double width) {
    for (int i = 0; i < 14; ++i) {
        const double along = sketch.random(-0.5, 0.5);
        // Puffs shrink towards the ends: for a width of 100 they measure 19.2 in the middle and
        // 6.4 at either end.
        const double size = width * 0.16 * (1.2 - std::abs(along) * 1.6);
        // The five darker puffs come first, so the nine light ones lie over them and the dark
        // colour is left as shading.
        const Paint paint = i < 5 ? Paint{0xe9b98a} : Paint{0xfff0cf};
        // Raising a puff by 0.4 of its size while it reaches 0.7 down keeps the undersides nearly
        // level and lets the tops billow.
        sketch.fill(Sketch::oval(at.x + along * width, at.y - size * 0.4, size * 1.5, size * 0.7),
                    paint.with(0.3));
    }
}

void smoke(Sketch& sketch, Spot from) {
    for (int i = 0; i < 9; ++i) {
        // Each puff is 7 higher than the one before and drifts to the right, with the sine adding
        // a sway.
        const Spot puff{from.x + 2.2 * i + 4 * std::sin(i * 0.9), from.y - 7.0 * i};
        // Puffs widen from 5 to 17 and thin out from 0.4 to 0.12. With more than 12 puffs the
        // cover would drop below zero, so a longer trail needs a smaller step.
        sketch.glow(puff, 5 + i * 1.5, {0xfff2dc, 0.4 - i * 0.035});
    }
}

void house(Sketch& sketch, Spot foot, double size, Paint roof) {
    // The foot is the middle of the lower edge of the wall. For a size of 100 the wall is 62 high
    // and the roof rises another 50 above it, so the ridge stands 112 above the foot.
    const double height = size * 0.62, left = foot.x - size / 2, top = foot.y - height;
    const Paint beam{0x6a3e1f};
    sketch.wash(sketch.uneven(Sketch::box(left, top, size, height), 0.8), {0xe6c690});
    for (const double part : {0.03, 0.34, 0.66, 0.97}) {
        const double x = left + size * part;
        sketch.line({{x, top}, {x + 0.5, top + height / 2}, {x, foot.y}}, size * 0.07, beam);
    }
    const double middle = top + height * 0.45;
    sketch.line({{left, middle}, {foot.x, middle + 1}, {left + size, middle}}, size * 0.06, beam);

    // The roof is painted after the wall and beams and hangs over them by 0.14 of the size on both
    // sides, which hides their upper ends.
    const Sketch::Shape thatch = {{left - size * 0.14, top + size * 0.05},
                                  {left + size * 0.16, top - size * 0.42},
                                  {foot.x, top - size * 0.5},
                                  {left + size * 0.84, top - size * 0.42},
                                  {left + size * 1.14, top + size * 0.05},
                                  {foot.x, top + size * 0.02}};
    sketch.wash(thatch, roof, 2);
    for (int row = 1; row < 5; ++row) {
        // The rows of straw widen on their way down along with the roof. The fourth lies just
        // above the eaves and reaches 0.64 of the size to each side, as far as the eaves do.
        const double y = top - size * 0.5 + row * size * 0.115, half = size * (0.3 + 0.085 * row);
        sketch.line({{foot.x - half, y + 1}, {foot.x, y - 1}, {foot.x + half, y + 1}}, 1.2,
                    roof.darker(0.45).with(0.6));
    }
    sketch.outline(thatch, 1.3, kInk.with(0.75));

    // The windows sit about halfway between the outer pairs of posts (0.03 and 0.34, 0.66 and
    // 0.97) and above the cross beam.
    for (const double part : {0.18, 0.82}) {
        const Spot window{left + size * part, top + height * 0.25};
        const Sketch::Shape pane =
            Sketch::box(window.x - size * 0.07, window.y - size * 0.08, size * 0.14, size * 0.16);
        // The glow goes beneath the pane, so the light spills over the wall while the pane itself
        // keeps its clear edge.
        sketch.glow(window, size * 0.42, {0xffc45a, 0.7});
        sketch.fill(pane, {0xffe9a0});
        sketch.outline(pane, 1, kInk.with(0.8));
    }
    sketch.fill(Sketch::box(foot.x - size * 0.08, middle, size * 0.17, foot.y - middle, 2), {0x5a3117});
}

void tree(Sketch& sketch, Spot foot, double size, const std::vector<Paint>& leaves) {
    // The trunk starts a tenth of the size below the foot, to stand in the ground, and ends inside
    // the crown, which is painted last and covers its top.
    sketch.line(
        {{foot.x, foot.y + size * 0.1}, {foot.x + 1, foot.y - size * 0.4}, {foot.x - 1, foot.y - size}},
        size * 0.14, {0x55311a});
    sketch.foliage({foot.x, foot.y - size * 0.95}, size * 0.48, size * 0.55, leaves);
}

void flower(Sketch& sketch, Spot at, double size) {
    for (double angle = 0; angle < kTurn; angle += kTurn / 5)
        sketch.fill(Sketch::oval(at.x + size * std::cos(angle), at.y + size * std::sin(angle), size * 0.75,
                                 size * 0.75),
                    {0xfbe6b0});
    sketch.fill(Sketch::oval(at.x, at.y, size * 0.6, size * 0.6), {0xd4692a});
}

void meadow(Sketch& sketch, double top) {
    for (int i = 0; i < 900; ++i) {
        // Multiplying two random numbers favours small values, so more tufts grow far away, where
        // they are small, than close by.
        const double near = sketch.random(0, 1) * sketch.random(0.2, 1);
        const Spot foot{sketch.random(-10, sketch.width() + 10), top + near * (sketch.height() - top)};
        // Size, line width and darkness follow the same nearness. At 0.5 a tuft is 16 high, its
        // blades are 2 wide and its green is darkened by 0.3.
        const double size = 5 + 22 * near;
        const Paint paint = sketch.pick(kGreen).darker(0.1 + 0.4 * near).with(0.75);
        for (int blade = 0; blade < 5; ++blade) {
            const double lean = sketch.random(-0.5, 0.5) * size;
            sketch.line({foot, {foot.x + lean * 0.35, foot.y - size * 0.55}, {foot.x + lean, foot.y - size}},
                        1 + 2 * near, paint);
        }
        // Gives 100 of the 900 tufts a flower, placed at the height where the blades end.
        if (i % 9 == 0) flower(sketch, {foot.x, foot.y - size}, 1.4 + 2 * near);
    }
}

void lantern(Sketch& sketch, Spot top, double rope, double size) {
    // The body reaches 0.8 of the size up from its middle, so it begins where the rope ends. With
    // the top at y = 50, a rope of 66 and a size of 19, the middle is at 131.2.
    const Spot middle{top.x, top.y + rope + size * 0.8};
    const Sketch::Shape body = Sketch::oval(middle.x, middle.y, size * 0.78, size * 0.8);
    sketch.line({top, {top.x + 1, top.y + rope / 2}, {top.x, top.y + rope}}, 1.8, kInk);
    sketch.glow(middle, size * 3.4, {0xffb545, 0.75});
    sketch.fade(body, {0, middle.y - size}, {0xe0602a}, {0, middle.y + size}, {0xffd56a});
    for (const double part : {-0.45, 0.0, 0.45}) {
        // The ribs are drawn together at both ends and spread in the middle, which makes the flat
        // oval look round.
        const double x = middle.x + part * size * 0.5, bulge = middle.x + part * size * 1.2;
        sketch.line({{x, middle.y - size * 0.72}, {bulge, middle.y}, {x, middle.y + size * 0.72}}, 1.3,
                    {0x9a3a16, 0.55});
    }
    sketch.outline(body, 1.2, kInk.with(0.6));
    // The upper cap begins above the body and overlaps it, and the lower one ends at 0.9 of the
    // size, where the tassels begin.
    for (const double y : {middle.y - size * 0.9, middle.y + size * 0.7})
        sketch.wood(middle.x - size * 0.42, y, size * 0.84, size * 0.2, kWood.darker(0.3));
    for (const double part : {-0.15, 0.0, 0.15}) {
        const double x = middle.x + part * size, y = middle.y + size * 0.9;
        sketch.line({{x, y}, {x, y + size * 0.3}, {x + part * size / 2, y + size * 0.7}}, 1.4, kGold);
    }
}

/// A trunk on one side of the road (-1 left, 1 right), leaning outwards.
void trunk(Sketch& sketch, Spot foot, double side, double width, Paint bark) {
    // The upper points have fixed heights, so the foot must lie well below y = 290 for the trunk
    // to keep rising. From 60 below the foot to its top the trunk moves 26 outwards.
    sketch.line({{foot.x - side * 6, foot.y + 60},
                 {foot.x, foot.y - 90},
                 {foot.x + side * 4, 200},
                 {foot.x + side * 14, -60},
                 {foot.x + side * 20, -260}},
                width, bark);
}

void drawTown(Sketch& sketch, Details&) {
    const double width = sketch.width();
    sketch.fade(Sketch::box(-20, -20, width + 40, 380), {0, 0}, {0x4f7f80}, {0, 270}, {0xfbdc9a});
    sketch.glow({330, 195}, 270, kLight.with(0.9));
    sketch.fill(Sketch::oval(330, 195, 32, 32), {0xfff6d8, 0.9});
    cloud(sketch, {150, 138}, 170);
    cloud(sketch, {405, 118}, 150);
    cloud(sketch, {280, 168}, 80);

    sketch.wash(hills(sketch, 236, {26, 9, 0.4}), {0xb99a80}, 0.2);
    sketch.wash(hills(sketch, 252, {18, 7, 2.4}), {0xa58555}, 0.2);
    for (int i = 0; i < 26; ++i)
        tree(sketch, {sketch.random(0, width), sketch.random(257, 267)}, sketch.random(12, 20),
             i % 3 ? kYellow : kRed);
    sketch.wash(hills(sketch, 278, {12, 5, 0.8}), {0x8d7a37}, 0.3);
    for (int i = 0; i < 16; ++i)
        tree(sketch, {sketch.random(0, width), sketch.random(280, 292)}, sketch.random(24, 38),
             i % 3 ? kRed : kYellow);

    // Smoke is painted before the house it belongs to. It starts at y = 240, below the ridge at
    // about 231, so the roof hides its lower end and it seems to come from behind.
    smoke(sketch, {224, 240});
    house(sketch, {205, 296}, 58, {0x9a4526});
    house(sketch, {420, 300}, 64, {0x7c4a2c});
    smoke(sketch, {330, 222});
    house(sketch, {308, 308}, 88, {0xa9512a});
    tree(sketch, {252, 312}, 54, kRed);
    tree(sketch, {368, 314}, 58, kYellow);
    tree(sketch, {462, 316}, 66, kRed);

    // This slope comes after the houses and trees and covers the lower ends of trunks where its
    // line lies higher.
    sketch.wash(hills(sketch, 318, {8, 6, 2}), {0x77702f}, 0.6);
    meadow(sketch, 325);
    // Painted over the meadow to clear the grass from its surface. It begins at the foot of the
    // largest house and widens from 18 to 240 to give depth.
    road(sketch,
         {{{309, 310}, 18},
          {{328, 345}, 34},
          {{278, 400}, 52},
          {{290, 500}, 80},
          {{215, 600}, 90},
          {{215, 700}, 170},
          {{210, 830}, 240}},
         {0xcaa468});
    dusk(sketch, 420, 0.7);

    // A maple leans in from the left and carries the lanterns.
    sketch.line({{-30, 330}, {14, 220}, {20, 120}, {60, 40}, {150, 12}}, 62, {0x4a2a15});
    sketch.line({{10, 130}, {70, 60}, {160, 42}, {250, 50}}, 17, {0x55311a});
    // The lanterns hang from the branch and are painted before the foliage, so that the leaves
    // hide the upper ends of their ropes.
    lantern(sketch, {112, 50}, 66, 19);
    lantern(sketch, {176, 42}, 30, 15);
    sketch.foliage({20, 20}, 150, 74, kRed);
    sketch.foliage({175, 18}, 92, 34, kRed);
    sketch.foliage({8, 128}, 52, 46, kRed);
    sketch.foliage({470, 6}, 74, 40, kRed);
    sketch.grain(0.035);
}

void drawForest(Sketch& sketch, Details&) {
    const double width = sketch.width(), height = sketch.height();
    const Paint haze{0xf6cd82};
    sketch.fade(Sketch::box(-20, -20, width + 40, height + 40), {0, 0}, {0x6a3a1c}, {0, 460}, haze);
    sketch.glow({250, 330}, 330, {0xfff0b8, 0.95});
    for (int row = 0; row < 3; ++row) {  // ever nearer, ever darker
        const Paint bark = Paint{0xc89253}.mixed({0x4a2a15}, row * 0.45);
        for (int i = 0; i < 9 - row * 2; ++i) {
            // Trunks alternate between left and right, and their distance from the middle grows
            // with the row: 40 to 110, 102 to 188, then 164 to 266. That keeps the road clear and
            // lets the far rows show between the near ones.
            const double side = i % 2 ? 1 : -1, away = sketch.random(40 + row * 62, 110 + row * 78);
            trunk(sketch, {245 + side * away, 410 + row * 62 + sketch.random(-10, 10)}, side, 14 + row * 17,
                  bark);
        }
        // A copy, because the colours are mixed with haze for this row: 0.45 of it in the
        // farthest, 0.25 and 0.05 in the nearer ones. The shared palette stays unchanged.
        std::vector<Paint> leaves = kRed;
        for (Paint& paint : leaves) paint = paint.mixed(haze, 0.45 - row * 0.2);
        for (double x = 0; x < width + 50; x += 54)
            sketch.foliage({x, 40 - row * 22 + sketch.random(-36, 30)}, 64, 58 - row * 6, leaves);
        // The ground of a row comes after its trunks, which run 60 below their feet, and covers
        // those ends. The next row then stands in front of it.
        sketch.wash(hills(sketch, 424 + row * 62, {10, 5, row * 2.0}),
                    Paint{0xb98a42}.mixed({0x6b4a1e}, row * 0.4), 0.4);
    }
    road(sketch, {{{250, 424}, 24}, {{259, 480}, 62}, {{229, 560}, 78}, {{240, 680}, 180}, {{230, 830}, 320}},
         {0xd9b273});
    for (int i = 0; i < 420; ++i) {
        const double near = sketch.random(0, 1);
        // Squaring the nearness gathers the leaves in the distance: 0.5 puts one at y = 524.5, a
        // quarter of the way down and not half.
        const Spot at{sketch.random(0, width), 432 + near * near * 370};
        sketch.leaf(at, 4 + 11 * near, sketch.random(0, kTurn), sketch.pick(kRed).with(0.85));
    }
    dusk(sketch, 520, 0.6);
    sketch.grain(0.035);
}

// ---- Where one fights

/// What stands on maps, seen from afar: `width` pixels of the sheet across.
void fromMap(Sketch& sketch, const char* recipe, int pixelWidth, int pixelHeight,
             const std::vector<std::string>& words, Spot foot, double width) {
    Details details(words);
    // The sheet has twice the pixels of the given size. Its shorter side becomes the number of
    // units, so the sizes passed in must suit the layout of the recipe.
    Sketch thing(pixelWidth * 2, pixelHeight * 2, 5, pixelWidth < pixelHeight ? pixelWidth : pixelHeight);
    findRecipe(recipe)->draw(thing, details);
    // The stamp is placed by its centre, so half of the scaled height is taken off the foot. A
    // tree of 104 x 128 with a width of 78 becomes 96 high, and with its foot at y = 232 the
    // centre is at 184. Starting the product with the double `width` keeps the division from being
    // cut to whole numbers.
    sketch.stamp(thing, {foot.x, foot.y - width * pixelHeight / pixelWidth / 2}, width);
}

/// Ground that is trodden flat in its middle, with grass and small things towards the edges. Without blades
/// it is bare.
void arena(Sketch& sketch, double top, Paint ground, const std::vector<Paint>& blades, Paint trodden) {
    const double width = sketch.width(), height = sketch.height(), middle = top + (height - top) * 0.52;
    sketch.fade(Sketch::angular({{0, top}, {width, top}, {width, height}, {0, height}}), {0, top},
                ground.lighter(0.28), {0, height}, ground.darker(0.3));
    // Large faint patches, by turns lighter and darker than the ground, break up the even
    // gradient.
    for (int i = 0; i < 60; ++i) {
        const double near = sketch.random(0, 1);
        sketch.fill(sketch.uneven(Sketch::oval(sketch.random(0, width), top + near * (height - top),
                                               26 + 60 * near, 5 + 12 * near),
                                  3),
                    (i % 2 ? ground.lighter(0.3) : ground.darker(0.2)).with(0.16));
    }
    // Nine thin layers, from 1.06 down to 0.82 of the full reach, lie on one another. The middle
    // gets all of them and the rim only the outermost, which gives the trodden place a soft edge.
    for (double part = 1.06; part > 0.8; part -= 0.03) {
        Sketch::Shape place;
        for (int i = 0; i < 30; ++i) {
            // Thirty steps of 0.20944 make a full circle, and the two sines move the edge in and
            // out by at most 7 %, so it does not look like a plain ellipse.
            const double angle = i * 0.20944,
                         reach = part * (1 + 0.04 * std::sin(i * 2.3) + 0.03 * std::sin(i * 1.1));
            place.push_back({width / 2 + 222 * reach * std::cos(angle),
                             middle + (height - top) * 0.4 * reach * std::sin(angle)});
        }
        sketch.fill(place, trodden.with(0.17));
    }
    for (int i = 0; i < 1500 && !blades.empty(); ++i) {
        // Nearness rises with the counter instead of being random, so tufts are painted from far
        // to near and the closer ones cover those behind.
        const double near = i / 1500.0;
        const Spot foot{sketch.random(-6, width + 6), top + near * (height - top)};
        // Measures the distance in reaches of the trodden place, so 1 lies on its edge whatever
        // its width and height. On a sheet 480 wide, x = 351 at the height of the middle gives
        // 0.5.
        const double awayX = (foot.x - width / 2) / 222, awayY = (foot.y - middle) / ((height - top) * 0.4);
        const double away = std::hypot(awayX, awayY);
        // Keeps about one tuft in twenty inside the trodden place, where fighters stand, and
        // leaves the growth outside it untouched.
        if (away < 0.97 && sketch.random(0, 1) > 0.05) continue;
        const double size = 4 + 15 * near;
        const Paint paint = sketch.pick(blades);
        for (const double lean : {-0.5, -0.15, 0.2, 0.55})
            sketch.line({foot,
                         {foot.x + lean * size * 0.4, foot.y - size * 0.55},
                         {foot.x + lean * size, foot.y - size * (1 - lean * lean * 0.5)}},
                        1.2 + 1.5 * near, paint.with(0.85));
        // Comes after the skip above, so a flower grows only on a tuft that was really painted,
        // and few of them stand in the middle.
        if (i % 23 == 0) flower(sketch, {foot.x, foot.y - size}, 1.3 + 1.8 * near);
    }
    for (int i = 0; i < 26; ++i) {
        const double near = sketch.random(0.05, 1);
        const Spot at{sketch.random(30, width - 30), top + near * (height - top)};
        // A dark oval one unit lower serves as the shade beneath the lighter pebble.
        sketch.fill(Sketch::oval(at.x, at.y + 1, 2 + 4 * near, 1 + 2 * near), trodden.darker(0.5).with(0.5));
        sketch.fill(Sketch::oval(at.x, at.y, 1.8 + 3.6 * near, 1 + 2 * near), trodden.lighter(0.4));
    }
}

/// The floor must begin above the feet of the last row of fighters, 205 below the upper edge. So the
/// uppermost part of what is seen beyond it falls off the sheet.
constexpr double kCutOff = 76;

void beyond(Sketch& sketch, const std::function<void()>& draw) {
    // Whatever `draw` paints is moved up by 76. A foot at y = 215 inside it lands at 139 on the
    // sheet, so compare heights with the top of the arena only after taking off 76.
    sketch.placed({0, -kCutOff}, 0, 1, draw);
}

void sky(Sketch& sketch, double bottom, Paint above, Paint below, Spot sun) {
    // The box goes on for 20 below the height where the gradient ends, so no gap opens between the
    // sky and uneven hills.
    sketch.fade(Sketch::box(-20, -20, sketch.width() + 40, bottom + 40), {0, 0}, above, {0, bottom}, below);
    sketch.glow(sun, 190, kLight.with(0.85));
    sketch.fill(Sketch::oval(sun.x, sun.y, 24, 24), {0xfff6d8, 0.9});
}

/// A lake behind the shore. Its ripples shine where the sun or the moon stands over it.
void water(Sketch& sketch, double light, Paint horizon, Paint shore, Paint ripples) {
    const double width = sketch.width();
    sketch.fade(Sketch::box(-10, 160, width + 20, 90), {0, 160}, horizon, {0, 240}, shore);
    for (int i = 0; i < 90; ++i) {
        const double near = sketch.random(0, 1);
        const Spot at{sketch.random(0, width), 164 + near * 62};
        // Ripples within 34 of the light take a warm colour but keep the cover of the others.
        // Callers pass the x of the sun they gave to sky, or the shine would lie beside it.
        const bool shines = std::abs(at.x - light) < 34;
        sketch.line({{at.x - 6 - 10 * near, at.y}, {at.x, at.y + 0.8}, {at.x + 6 + 10 * near, at.y}},
                    1.2 + near, shines ? Paint{0xfff2c8}.with(ripples.cover) : ripples);
    }
}

void drawMeadowFight(Sketch& sketch, Details&) {
    const double width = sketch.width();
    beyond(sketch, [&] {
        sky(sketch, 215, {0x5f9aa8}, {0xfbe2a6}, {350, 134});
        cloud(sketch, {130, 112}, 180);
        cloud(sketch, {300, 98}, 120);
        cloud(sketch, {430, 128}, 130);
        sketch.wash(hills(sketch, 170, {22, 9, 0.4}), {0xa8b08a}, 0.2);
        sketch.wash(hills(sketch, 192, {12, 7, 2.4}), {0x93a55e}, 0.2);
        // Houses, then the row of trees, then the single large tree: they are painted in the order
        // in which they stand towards the viewer.
        fromMap(sketch, "house", 164, 196, {"floors=2", "roof=#b0502e", "sails", "roof-height=50"}, {92, 204},
                66);
        fromMap(sketch, "house", 190, 158, {"straw", "roof=#d0a04c", "gable"}, {166, 212}, 54);
        for (int i = 0; i < 15; ++i) {
            const double x = 210 + i * 20 + sketch.random(-6, 6);
            fromMap(sketch, "tree", 104, 128, {i % 3 ? "leaves=red" : "leaves=golden"},
                    {x, 212 + sketch.random(0, 8)}, 40 + sketch.random(0, 16));
        }
        fromMap(sketch, "tree", 104, 128, {"leaves=golden"}, {22, 232}, 78);
    });
    // The arena begins at 140. The large tree, with its foot at 232 - 76 = 156, is therefore
    // covered at the bottom and seems to stand behind the rise.
    arena(sketch, 140, {0x93ad55}, {{0x6f8f3e}, {0x86a34c}, {0xa9c066}, {0x5f7f38}}, {0xd9c284});
    // Painted after the arena, so these stand on the ground. Like the things set on the other
    // arenas, they have their feet between 172 and 188, behind the last row of fighters at 205.
    fromMap(sketch, "bush", 56, 48, {"blossoms"}, {30, 172}, 62);
    fromMap(sketch, "bush", 56, 48, {"berries"}, {width - 34, 178}, 68);
    sketch.grain(0.025);
}

void drawForestFight(Sketch& sketch, Details&) {
    const double width = sketch.width();
    beyond(sketch, [&] {
        sketch.fade(Sketch::box(-20, -20, width + 40, 300), {0, 0}, {0x7a4a24}, {0, 240}, {0xfbd890});
        sketch.glow({240, 170}, 230, {0xfff0b8, 0.9});
        for (int row = 0; row < 3; ++row) {
            const Paint bark = Paint{0xd0a062}.mixed({0x5a3520}, row * 0.42);
            for (int i = 0; i < 11; ++i) {
                // The trunks run 20 below `foot`, which ends them between 150 and 168 on the
                // sheet. The arena starts at 146 and hides those ends.
                const double x = -20 + i * 52 + sketch.random(-16, 16) + row * 9, foot = 206 + row * 9;
                sketch.line({{x - 5, foot + 20}, {x, foot - 40}, {x + 3, 40}, {x + 6, -80}}, 11 + row * 9,
                            bark);
            }
            std::vector<Paint> leaves = kRed;
            for (Paint& paint : leaves) paint = paint.mixed({0xf6cd82}, 0.42 - row * 0.2);
            for (double x = 0; x < width + 50; x += 50)
                sketch.foliage({x, 106 - row * 16 + sketch.random(-14, 14)}, 54, 46, leaves);
        }
        for (int i = 0; i < 12; ++i)
            fromMap(sketch, "bush", 56, 48, {i % 3 ? "leaves=red" : "leaves=golden"},
                    {i * 44.0, 232 + sketch.random(-4, 4)}, 56);
    });
    arena(sketch, 146, {0x7f8f47}, {{0x55683a}, {0x6f8240}, {0x98a456}}, {0xc9a468});
    for (int i = 0; i < 260; ++i) {
        // Unlike in the forest scene the nearness is not squared, so the leaves are spread evenly
        // from 156 down to 792.
        const double near = sketch.random(0, 1);
        sketch.leaf({sketch.random(0, width), 156 + near * 636}, 5 + 10 * near, sketch.random(0, kTurn),
                    sketch.pick(kRed).with(0.85));
    }
    fromMap(sketch, "bush", 56, 48, {"berries"}, {34, 180}, 66);
    fromMap(sketch, "logs", 84, 52, {}, {width - 50, 180}, 92);
    sketch.grain(0.025);
}

void drawLakeFight(Sketch& sketch, Details&) {
    const double width = sketch.width();
    beyond(sketch, [&] {
        sky(sketch, 150, {0x6a86b0}, {0xfbd0a0}, {120, 126});
        cloud(sketch, {320, 106}, 190);
        cloud(sketch, {90, 98}, 120);
        sketch.wash(hills(sketch, 138, {20, 8, 1.4}), {0x9a94a8}, 0.2);
        sketch.wash(hills(sketch, 152, {8, 10, 0.4}), {0x7f9474}, 0.2);
        // Low gabled houses alternate with taller ones of two floors. The height of the sheet
        // changes along with the words, since both describe the same house.
        for (int i = 0; i < 6; ++i)
            fromMap(sketch, "house", 160, i % 2 ? 158 : 212,
                    i % 2 ? std::vector<std::string>{"roof=#b84e34", "gable"}
                          : std::vector<std::string>{"floors=2", "roof=#4f7c80"},
                    {262.0 + i * 36, 163}, 36);
        // The water begins at 160 and so covers the lowest 3 units of the houses, whose feet are
        // at 163. The boat has to come after it.
        water(sketch, 120, {0xa8d0c0}, {0x4f9fa3}, {0xd8f0e4, 0.65});
        fromMap(sketch, "boat", 104, 52, {}, {190, 204}, 62);
    });
    arena(sketch, 150, {0x9aa860}, {{0x6f8f3e}, {0x8fa850}, {0xb8bc70}}, {0xdccba2});
    fromMap(sketch, "barrels", 60, 52, {}, {42, 182}, 78);
    fromMap(sketch, "lantern", 68, 92, {}, {width - 40, 186}, 80);
    sketch.grain(0.025);
}

/// Rock or walls all around, and some light from what stands there.
void drawUndergroundFight(Sketch& sketch, Details& details) {
    const double width = sketch.width();
    // The colours and the scenery come from the details, so one recipe serves caves, workshops and
    // mines. Without details it shows crystals in a bluish rock.
    const Paint wall = details.paint("wall", {0x4c5068}), floor = details.paint("floor", {0x6d7188});
    const Paint light = details.paint("light", {0x7fe0c8});
    const std::string shows = details.word("shows", "crystals");
    beyond(sketch, [&] {
        sketch.fade(Sketch::box(-20, -20, width + 40, 300), {0, 0}, wall.darker(0.75), {0, 250}, wall);
        sketch.glow({240, 200}, 220, light.with(0.4));
        for (int row = 0; row < 3; ++row) {  // ever nearer, ever darker
            const Paint rock = wall.lighter(0.14).mixed(wall.darker(0.6), row * 0.42);
            for (double x = -10; x < width + 30; x += 34) {
                // Rocks stand 34 apart and are at least 40 wide at the top, so the ceiling has no
                // gaps. They hang lower towards the sides: in the first row between 24 and 60 in
                // the middle, but 78 to 114 at a distance of 240.
                const double away = std::abs(x - 240) / 240, size = 20 + sketch.random(0, 16) + row * 7;
                const double tip = 24 + away * 54 + sketch.random(0, 36) - row * 10;
                // The upper corners lie 30 above the part that beyond cuts off, so their flat edge
                // is not seen.
                inked(sketch,
                      {{x - size, kCutOff - 30, kSharp},
                       {x - size * 0.3, kCutOff + tip * 0.6},
                       {x, kCutOff + tip, kSharp},
                       {x + size * 0.4, kCutOff + tip * 0.5},
                       {x + size, kCutOff - 30, kSharp}},
                      rock, 5);
            }
            for (const double side : {-1.0, 1.0}) {
                // The walls of nearer rows reach less far into the sheet, 120, then 86, then 52,
                // so the farther and lighter ones remain visible as steps.
                const double x = 240 + side * (250 - row * 4), reach = 120 - row * 34;
                inked(sketch,
                      {{x, 40 + row * 50.0},
                       {x - side * reach * 0.5, 120 + row * 30.0, kSharp},
                       {x - side * reach, 236 + row * 5.0, kSharp},
                       {x, 250}},
                      rock, 8);
            }
        }
        if (shows == "crystals") {
            // Crystals grow with their distance from the middle, from about 37 for the inner two
            // to 44 for the outer two. The arena covers the lowest few units of them.
            for (const Spot foot : {Spot{150, 231}, {196, 229}, {292, 229}, {338, 231}})
                fromMap(sketch, "crystals", 56, 60, {"colour=#4fb8a4"}, foot,
                        30 + std::abs(foot.x - 240) * 0.16);
        } else if (shows == "gears") {
            for (const auto& [foot, size] :
                 {std::pair{Spot{162, 190}, 104.0}, {Spot{312, 206}, 122.0}, {Spot{240, 130}, 74.0}})
                fromMap(sketch, "gear", 96, 84, {}, foot, size);
            fromMap(sketch, "gears", 84, 76, {}, {240, 232}, 74);
        } else if (shows == "carts") {
            fromMap(sketch, "cart", 88, 68, {}, {176, 231}, 74);
            fromMap(sketch, "crystals", 56, 60, {}, {304, 231}, 46);
            fromMap(sketch, "lantern", 68, 92, {}, {246, 230}, 50);
        } else {
            // The word is checked while painting, so an unknown one throws after the rock is
            // already on the sheet.
            throw std::runtime_error("nobody fights underground among \"" + shows + "\"");
        }
    });
    // The empty list of blades leaves the floor bare: arena then skips its tufts and flowers but
    // still adds the pebbles.
    arena(sketch, 150, floor, {}, floor.lighter(0.25));
    if (shows == "gears") {
        fromMap(sketch, "gears", 84, 76, {}, {44, 184}, 80);
        fromMap(sketch, "gears", 84, 76, {}, {width - 44, 188}, 84);
    } else {
        fromMap(sketch, "crystals", 56, 60, {}, {40, 186}, 66);
        if (shows == "carts")
            fromMap(sketch, "barrels", 60, 52, {}, {width - 42, 184}, 78);
        else
            fromMap(sketch, "crystals", 56, 60, {"colour=#c08ad0"}, {width - 40, 188}, 72);
    }
    // These faint pools of light come after the floor, because the glow in the distance lies
    // beneath it and does not reach it.
    for (const double x : {120.0, 360.0}) sketch.glow({x, 330}, 150, light.with(0.1));
    sketch.grain(0.025);
}

void drawHarvestFight(Sketch& sketch, Details&) {
    const double width = sketch.width();
    beyond(sketch, [&] {
        sky(sketch, 205, {0x5f9aa8}, {0xfbd89a}, {110, 124});
        cloud(sketch, {330, 110}, 170);
        cloud(sketch, {200, 98}, 110);
        sketch.wash(hills(sketch, 172, {18, 8, 1.1}), {0xd8b060}, 0.2);
        sketch.wash(hills(sketch, 194, {10, 7, 2.6}), {0xc89a44}, 0.2);
        // Nine stacks, 54 apart, run across the sheet. Small random changes of height and width
        // keep the row from looking regular.
        for (int i = 0; i < 9; ++i)
            fromMap(sketch, "haystack", 84, 80, {}, {26.0 + i * 54, 214 + sketch.random(-8, 6)},
                    34 + sketch.random(0, 14));
        for (const auto& [x, colour] : {std::pair{88.0, "colour=#d0482e"},
                                        {196.0, "colour=#e8a83a"},
                                        {300.0, "colour=#3f9a94"},
                                        {404.0, "colour=#d0482e"}})
            fromMap(sketch, "flags", 60, 92, {colour}, {x, 230}, 46);
    });
    arena(sketch, 146, {0xa8a850}, {{0xc8963a}, {0xe0b450}, {0x8a9a44}, {0xf0cc70}}, {0xd9c284});
    fromMap(sketch, "pumpkins", 56, 44, {}, {42, 178}, 78);
    fromMap(sketch, "haystack", 84, 80, {}, {width - 44, 184}, 92);
    sketch.grain(0.025);
}

void drawRuinFight(Sketch& sketch, Details&) {
    const double width = sketch.width();
    beyond(sketch, [&] {
        sky(sketch, 170, {0x33496f}, {0xa8b4d0}, {330, 118});
        // The stars lie between the cut-off line and 146, so none is lost above the sheet. Hills
        // and water come later and cover those that fall too low.
        for (int i = 0; i < 40; ++i)
            sketch.fill(Sketch::oval(sketch.random(0, width), sketch.random(kCutOff, 146), 1.2, 1.2),
                        Paint{0xfff6d8}.with(0.8));
        sketch.wash(hills(sketch, 150, {14, 8, 0.9}), {0x5f6a8a}, 0.2);
        water(sketch, 330, {0x8fb0c4}, {0x3f7f88}, {0xc8dcea, 0.6});
        // The third and the fifth column are broken and use a sheet 76 high instead of 112. Both
        // conditions must name the same columns, or the height would not fit the words.
        for (const double x : {60.0, 124.0, 188.0, 292.0, 356.0, 420.0})
            fromMap(sketch, "column", 56, x == 188 || x == 356 ? 76 : 112,
                    x == 188 || x == 356 ? std::vector<std::string>{"broken"} : std::vector<std::string>{},
                    {x, 238}, 46);
    });
    arena(sketch, 150, {0x7f8f6a}, {{0x5f7850}, {0x7f9460}, {0x9aac78}}, {0xd0c8b4});
    fromMap(sketch, "column", 56, 76, {"broken"}, {40, 184}, 74);
    fromMap(sketch, "column", 56, 112, {}, {width - 38, 188}, 66);
    sketch.grain(0.025);
}

/// A place in a round window, for lists: one that one can explore.
void drawPlace(Sketch& sketch, Details& details) {
    const std::string shows = details.word("shows", "cave");
    // The scene is painted on the full sheet without regard to the window, and what sticks out is
    // cut off at the end. Sky and ground are shared, and the chosen place is painted over them.
    sketch.fade(Sketch::box(0, 0, 100, 70), {0, 0}, {0x5f8a9a}, {0, 64}, {0xfbdc9a});
    sketch.glow({70, 26}, 40, kLight);
    cloud(sketch, {28, 24}, 40);
    sketch.wash({{-5, 62}, {20, 52}, {50, 60}, {80, 50}, {105, 60}, {105, 105}, {-5, 105}}, {0x8a9a52}, 0.3);
    if (shows == "tower") {
        for (const double x : {12.0, 30.0, 74.0, 92.0})
            fromMap(sketch, "tree", 104, 128, {"leaves=red"}, {x, 80}, 30);
        fromMap(sketch, "clock-tower", 140, 300, {}, {52, 94}, 41);
    } else if (shows == "harvest") {
        fromMap(sketch, "haystack", 84, 80, {}, {24, 78}, 42);
        fromMap(sketch, "stall", 108, 100, {"colour=#e8a23a"}, {62, 84}, 58);
        fromMap(sketch, "pumpkins", 56, 44, {}, {34, 92}, 36);
        // A string of pennants that follows a sine. Of the eight, 0, 3 and 6 are teal, while the
        // others take the cloth colour when odd and gold when even.
        for (int i = 0; i < 8; ++i)
            sketch.fill(Sketch::angular({{i * 13.0, 13 + 6 * std::sin(i * 0.45)},
                                         {i * 13.0 + 9, 13 + 6 * std::sin(i * 0.45 + 0.3)},
                                         {i * 13.0 + 5, 25 + 6 * std::sin(i * 0.45)}}),
                        i % 3 ? (i % 2 ? kCloth : kGold) : Paint{0x4f9a94});
    } else if (shows == "ruin") {
        sketch.fade(Sketch::box(0, 56, 100, 50), {0, 56}, {0xa8d0c8}, {0, 100}, {0x3f7f88});
        // The two taller columns reach up to the gable and carry it. The outer ones, 30 and 24
        // high, end below it as stumps.
        for (const auto& [x, tall] : {std::pair{26.0, 30.0}, {42.0, 44.0}, {60.0, 46.0}, {77.0, 24.0}}) {
            inked(sketch, Sketch::angular({{x - 5, 74 - tall}, {x + 5, 74 - tall}, {x + 5, 74}, {x - 5, 74}}),
                  {0xc8c0b0}, 3);
            inked(sketch, Sketch::round(x - 7, 71 - tall, 14, 5, 1), {0xdcd4c2}, 2);
        }
        inked(sketch, Sketch::angular({{32, 22}, {51, 12}, {70, 22}, {70, 29}, {32, 29}}), {0xd2c8b4}, 3);
        // The island comes after the columns and covers their feet at y = 74.
        inked(sketch, {{12, 73}, {50, 69}, {90, 73}, {80, 81}, {22, 81}}, {0x8f9a5c}, 3);
        for (const double y : {86.0, 92.0}) sketch.line({{20, y}, {50, y + 1}, {84, y}}, 2, {0xe8f6ea, 0.7});
    } else if (shows == "mine") {
        fromMap(sketch, "cave", 184, 156, {"colour=#8a7464", "light=#f0b050"}, {50, 82}, 96);
        // The rails spread from 4.9 to 14 on either side of the middle, so they seem to run into
        // the mountain.
        for (const double x : {-7.0, 7.0})
            sketch.stroke({{50 + x * 0.7, 76}, {50 + x * 2, 100}}, 2.4, {0x6a6a70});
        // Sleepers widen in the same way. At y = 80 they reach 8.4 to each side and at 93 they
        // reach 16.2, a little beyond the rails.
        for (const double y : {80.0, 86.0, 93.0})
            sketch.stroke({{50 - (y - 66) * 0.6, y}, {50 + (y - 66) * 0.6, y}}, 3, {0x7a4a28});
    } else if (shows == "cave") {
        fromMap(sketch, "cave", 184, 156, {}, {50, 86}, 98);
        fromMap(sketch, "mushrooms", 40, 40, {}, {20, 98}, 30);
        fromMap(sketch, "mushrooms", 40, 40, {"colour=#4fa89a"}, {82, 98}, 28);
    } else if (shows == "mill") {
        fromMap(sketch, "house", 164, 196, {"floors=2", "roof=#b0502e", "sails", "roof-height=50"}, {46, 94},
                70);
        fromMap(sketch, "haystack", 84, 80, {}, {84, 92}, 30);
    } else if (shows == "ford") {
        sketch.fade(Sketch::box(0, 60, 100, 50), {0, 60}, {0xa8d0c8}, {0, 100}, {0x3f7f88});
        // The outline follows the upper edge of the bridge from left to right and returns along
        // its underside.
        inked(sketch,
              {{-6, 70},
               {24, 58},
               {50, 54},
               {76, 58},
               {106, 70},
               {106, 80},
               {76, 67},
               {50, 63},
               {24, 67},
               {-6, 80}},
              {0xc8924e}, 4);
        // Posts stand lower the farther they are from the middle, to follow the arch: their tops
        // are at 47 for x = 50 and at about 55 for x = 14.
        for (const double x : {14.0, 32.0, 50.0, 68.0, 86.0})
            sketch.stroke({{x, 47 + std::abs(x - 50) * 0.22}, {x, 60 + std::abs(x - 50) * 0.26}}, 3.4,
                          {0x7a4a28});
        sketch.stroke({{-4, 60}, {24, 49}, {50, 46}, {76, 49}, {104, 60}}, 2.6, {0x7a4a28});
        for (const double y : {82.0, 90.0}) sketch.line({{14, y}, {46, y + 1}, {84, y}}, 2, {0xe8f6ea, 0.7});
    } else if (shows == "orchard") {
        for (const auto& [x, y, size] :
             {std::tuple{22.0, 76.0, 40.0}, {76.0, 74.0, 40.0}, {49.0, 92.0, 52.0}})
            fromMap(sketch, "tree", 104, 128, {"leaves=green"}, {x, y}, size);
        fromMap(sketch, "barrels", 60, 52, {}, {82, 94}, 30);
    } else {
        throw std::runtime_error("there is no place \"" + shows + "\"");
    }
    const Sketch::Shape window = Sketch::round(8, 8, 84, 84, 14), edge = Sketch::round(3, 3, 94, 94, 18);
    // The cut has to come before the frame, which is larger than the window and would lose its
    // rim. The frame then goes beneath the scene and shows as a gold band 5 wide.
    sketch.cut(window);
    sketch.beneath([&] { sketch.body(edge, kGold.lighter(0.05), 4); });
    sketch.outline(window, 2, kInk);
    sketch.outline(edge, 2.4, kInk.darker(0.3));
}

// ---- The map of the world

struct Mapped {
    // The name under which fromMap looks up the recipe.
    const char* recipe;
    int width;  ///< Of its own sheet, in pixels.
    int height;
    // Details for that recipe, either as "name=value" or as a single word.
    std::vector<std::string> words;
    // Where the middle of its lower edge stands, not its centre.
    Spot foot;
    double size;  ///< How wide it is on the map.
};

/// From the back to the front.
void placeAll(Sketch& sketch, const std::vector<Mapped>& things) {
    // Nothing is sorted here: the order of the list decides what covers what, so a new entry
    // belongs behind those that should stand in front of it.
    for (const Mapped& thing : things)
        fromMap(sketch, thing.recipe, thing.width, thing.height, thing.words, thing.foot, thing.size);
}

void mountain(Sketch& sketch, Spot foot, double size) {
    // The peak is shared by the rock and the snow, so both end in exactly the same sharp point.
    // With a size of 100 it stands 80 above the foot.
    const Spot top{foot.x, foot.y - size * 0.8, kSharp};
    const Paint rock{0xb59a78};
    inked(sketch,
          {{foot.x - size * 0.62, foot.y, kSharp},
           {foot.x - size * 0.3, foot.y - size * 0.4},
           top,
           {foot.x + size * 0.28, foot.y - size * 0.46},
           {foot.x + size * 0.6, foot.y, kSharp}},
          rock, size * 0.1);
    sketch.fill({top,
                 {foot.x - size * 0.19, foot.y - size * 0.52, kSharp},
                 {foot.x - size * 0.05, foot.y - size * 0.6, kSharp},
                 {foot.x + size * 0.05, foot.y - size * 0.5, kSharp},
                 {foot.x + size * 0.19, foot.y - size * 0.57, kSharp}},
                {0xfff6e4});
    sketch.line({{foot.x + size * 0.06, foot.y - size * 0.42}, {foot.x + size * 0.2, foot.y - size * 0.1}},
                1.6, rock.darker(0.5).with(0.6));
}

void dottedWay(Sketch& sketch, const Sketch::Shape& stops) {
    constexpr double kApart = 13;
    for (size_t i = 1; i < stops.size(); ++i) {
        const double dx = stops[i].x - stops[i - 1].x, dy = stops[i].y - stops[i - 1].y;
        // Rounds down, then spreads the dots evenly over the stretch. From (170, 520) to (250,
        // 470) it is 94.3 long, which gives 7 dots about 13.5 apart. A stretch shorter than 13
        // gets none, so the division by `dots` is not reached with zero.
        const int dots = static_cast<int>(std::hypot(dx, dy) / kApart);
        // Starts on the first stop and ends one gap before the next, where the following stretch
        // puts its own dot. The last stop therefore stays free.
        for (int dot = 0; dot < dots; ++dot)
            sketch.fill(
                Sketch::oval(stops[i - 1].x + dx * dot / dots, stops[i - 1].y + dy * dot / dots, 3.4, 2.6),
                {0x9a4526, 0.8});
    }
}

/// Around the places where the areas lie.
void drawWoods(Sketch& sketch) {
    constexpr double kReachX = 48, kReachY = 34;
    constexpr int kTrees = 8;
    std::vector<Spot> feet;
    for (const Spot middle : {Spot{50, 250}, {64, 370}, {424, 470}, {80, 690}, {180, 712}, {425, 700}})
        for (int i = 0; i < kTrees; ++i)
            feet.push_back(
                {middle.x + sketch.random(-kReachX, kReachX), middle.y + sketch.random(-kReachY, kReachY)});
    // The feet of all six woods are sorted together by height, so trees lower on the map are
    // painted later and cover those behind, even where two woods overlap.
    std::ranges::sort(feet, {}, &Spot::y);
    for (size_t i = 0; i < feet.size(); ++i) {
        // The counter runs over the sorted feet, so pines and colours are spread through the depth
        // of the woods: 10 pines among 48 trees.
        if (i % 5 == 0)
            fromMap(sketch, "pine", 84, 132, {}, feet[i], 26);
        else
            fromMap(sketch, "tree", 104, 128, {i % 3 ? "leaves=red" : "leaves=golden"}, feet[i], 32);
    }
}

void drawCompass(Sketch& sketch, Spot middle) {
    const double eighth = kTurn / 8;
    // The smaller star is turned by an eighth, so its points fall between the main ones. It is
    // painted first and the main star covers its middle.
    const Sketch::Shape between = Sketch::star(middle, 28, 8, 4, eighth),
                        main = Sketch::star(middle, 36, 9, 4);
    sketch.fill(between, kGold);
    sketch.outline(between, 1.4, kInk);
    sketch.fill(main, kCloth);
    sketch.outline(main, 1.4, kInk);
}

/// The sheet on which the areas lie: mountains, woods and a river, and clouds where nobody has been.
void drawWorldMap(Sketch& sketch, Details&) {
    const double width = sketch.width(), height = sketch.height();
    sketch.paper(Sketch::box(-10, -10, width + 20, height + 20), kPaper);
    for (int i = 0; i < 46; ++i)
        sketch.fill(sketch.uneven(Sketch::oval(sketch.random(0, width), sketch.random(60, height),
                                               sketch.random(50, 120), sketch.random(26, 60)),
                                  8),
                    (i % 3 ? Paint{0xb9bd72} : Paint{0xdfa860}).with(0.13));
    // Here the same outline serves as a river. It is painted before the mountains, so they can
    // hide where it begins.
    road(sketch,
         {{{96, 140}, 8},
          {{146, 215}, 16},
          {{104, 300}, 20},
          {{150, 390}, 24},
          {{180, 540}, 26},
          {{300, 640}, 34},
          {{270, 790}, 46}},
         {0x86b8b0});
    // The three mountains of the back row come first, then those that stand lower and overlap
    // them.
    for (const Spot foot : {Spot{60, 150}, {226, 140}, {392, 142}, {136, 160}, {300, 156}, {440, 170}})
        mountain(sketch, foot, sketch.random(84, 112));
    drawWoods(sketch);
    dottedWay(sketch, {{170, 520}, {250, 470}, {300, 400}, {330, 340}});

    // Clouds 150 and 160 wide, only 62 apart, close up into a band along the top and another along
    // the bottom. They come after the land, and the different sine steps keep the two bands from
    // matching.
    for (int i = 0; i < 9; ++i) {
        cloud(sketch, {i * 62.0 - 10, 70 + 14 * std::sin(i * 1.9)}, 150);
        cloud(sketch, {i * 62.0 - 10, height - 64 + 14 * std::sin(i * 2.3)}, 160);
    }
    drawCompass(sketch, {392, 592});
    // The border follows the clouds, which run past the edges of the sheet, so it stays unbroken.
    sketch.goldBorder(Sketch::box(10, 10, width - 20, height - 20, 6), 3);
    sketch.grain(0.03);
}

/// An area on the map of the world: what one knows it by, on a patch of its ground.
void drawArea(Sketch& sketch, Details& details) {
    const std::string shows = details.word("shows", "village");
    const double width = sketch.width(), height = sketch.height(), x = width / 2;
    // The patch of ground scales with the sheet, whereas the things on it keep fixed heights and
    // fixed distances from the middle. Another sheet size would need new positions.
    const Sketch::Shape ground =
        sketch.uneven(Sketch::oval(x, height * 0.62, width * 0.46, height * 0.34), 5);
    if (shows == "village") {
        sketch.body(ground, {0x9fae5a}, 8);
        placeAll(
            sketch,
            {{"tree", 104, 128, {"leaves=red"}, {x - 84, 92}, 46},
             {"clock-tower", 140, 300, {}, {x + 58, 108}, 46},
             {"tree", 104, 128, {"leaves=red"}, {x + 18, 96}, 48},
             {"tree", 104, 128, {"leaves=golden"}, {x + 94, 106}, 46},
             {"house", 164, 196, {"floors=2", "roof=#b0502e", "sails", "roof-height=50"}, {x - 44, 128}, 72},
             {"house", 190, 158, {"straw", "roof=#d0a04c", "gable"}, {x + 22, 148}, 68},
             {"well", 88, 104, {}, {x - 76, 156}, 30},
             {"house", 190, 158, {"roof=#c0602e", "gable"}, {x - 20, 178}, 68},
             {"tree", 104, 128, {"leaves=golden"}, {x + 72, 172}, 44}});
    } else if (shows == "lake") {
        sketch.body(ground, {0xa9b468}, 8);
        const Sketch::Shape lake =
            sketch.uneven(Sketch::oval(x + 34, height * 0.66, width * 0.29, height * 0.2), 3);
        inked(sketch, lake, {0x5fa8aa}, 5);
        // The ripples come between the lake and the houses, so buildings on the near shore cover
        // them.
        for (int i = 0; i < 9; ++i) {
            const Spot at{x + 34 + sketch.random(-56, 56), height * 0.66 + sketch.random(-24, 30)};
            sketch.line({{at.x - 9, at.y}, {at.x, at.y + 1}, {at.x + 9, at.y}}, 1.6, {0xe8f6ea, 0.75});
        }
        placeAll(sketch, {{"house", 160, 212, {"floors=2", "roof=#4f7c80", "vines"}, {x + 8, 96}, 52},
                          {"house", 160, 158, {"roof=#b84e34", "gable"}, {x + 56, 98}, 50},
                          {"tree", 104, 128, {"leaves=red"}, {x + 94, 104}, 42},
                          {"house",
                           224,
                           224,
                           {"floors=2", "roof=#a8412e", "gable", "banner", "roof-height=70"},
                           {x - 48, 126},
                           84},
                          {"boat", 104, 52, {}, {x + 58, 146}, 46},
                          {"house", 160, 158, {"roof=#b84e34", "gable"}, {x - 76, 166}, 50},
                          {"lantern", 68, 92, {}, {x - 34, 176}, 30}});
    } else {
        throw std::runtime_error("there is no area \"" + shows + "\"");
    }
    // Rim and shadow come last so that they go around the ground and everything standing on it as
    // one shape.
    sketch.rim(1.4, kInk.darker(0.25));
    sketch.shadow(0, 4, 4, kNight.with(0.45));
}

}  // namespace

// Ties a name to the number of units of its sheet and to the function that paints it. A new scene
// needs an entry here, as the functions above cannot be reached from other files. Only "place"
// gives 100, because drawPlace lays out its positions on a sheet of 100 units.
const std::vector<Recipe> kLandscapeRecipes = {
    {"town", 0, drawTown},
    {"forest", 0, drawForest},
    {"fight-on-meadow", 0, drawMeadowFight},
    {"fight-in-forest", 0, drawForestFight},
    {"fight-by-lake", 0, drawLakeFight},
    {"fight-underground", 0, drawUndergroundFight},
    {"fight-in-harvest", 0, drawHarvestFight},
    {"fight-in-ruin", 0, drawRuinFight},
    {"place", 100, drawPlace},
    {"world-map", 0, drawWorldMap},
    {"area", 0, drawArea},
};

}  // namespace drawings
