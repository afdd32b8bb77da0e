/*
 * Draws trees, rocks, flowers, mushrooms and a cave onto a Sketch, using shapes sized mostly from
 * the sketch's width and height. The table at the end ties a name to a drawing function, which
 * takes colours and options from Details and falls back to defaults given in the code. Larger
 * things are built from shared pieces such as crown, trunk and boulder, painted from back to
 * front, so the order of calls decides what covers what. Those standing on the ground end with
 * finishOnMap and then groundShadow, in that order. Small scattered things bring their own shadows
 * instead.
 */
#include <algorithm>
#include <cmath>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"
#include "tools/pack/drawings/recipes/OnMaps.h"

namespace drawings {

// Lays the shadow through beneath, so it can be called last, once the object is finished. The
// drawing functions here call it after finishOnMap, so the shadow does not exist yet when the rim
// is drawn. The foot is the middle of the shadow, apart from a shift to the right by 0.12 of
// radiusX.
void groundShadow(Sketch& sketch, Spot foot, double radiusX, double radiusY) {
    sketch.beneath([&] {
        // The four ovals share one centre and one faint paint. The middle gets all four layers and
        // the outermost band only one, which gives a soft edge without a gradient.
        for (const double part : {1.0, 0.86, 0.7, 0.52})
            sketch.fill(Sketch::oval(foot.x + radiusX * 0.12, foot.y, radiusX * part, radiusY * part),
                        Paint{0x2c2a18, 0.13});
    });
}

// Call this when all parts of the object are painted and before its ground shadow.
void finishOnMap(Sketch& sketch) {
    sketch.rim(1.1, kInk.darker(0.25).with(0.92));
}

// Sets five petals in a ring and covers their inner ends with the heart, which therefore has to
// come last. The ring is squashed to 0.85 of its height, as if seen slightly from above.
void smallFlower(Sketch& sketch, Spot at, double size, Paint petals, Paint heart) {
    for (int i = 0; i < 5; ++i) {
        // 1.2566 is a fifth of a full turn in radians. Adding at.x turns each flower by its own
        // position, so flowers in different columns do not all face the same way.
        const double angle = i * 1.2566 + at.x;
        sketch.fill(Sketch::oval(at.x + size * std::cos(angle), at.y + size * 0.85 * std::sin(angle),
                                 size * 0.72, size * 0.66),
                    petals);
    }
    sketch.fill(Sketch::oval(at.x, at.y, size * 0.55, size * 0.5), heart);
}

namespace {

/// Places all over a cell, never two at one.
std::vector<Spot> scattered(Sketch& sketch, int count, double away) {
    std::vector<Spot> spots;
    // The step of 2.39996 radians is the golden angle, which keeps successive points from lining
    // up in spokes. The square root evens out the density, as outer rings have more area. With a
    // count of 9, the first point lies 0.11 to 0.33 of the way out and the last 0.95 to 1, so none
    // passes the margin.
    for (int i = 0; i < count; ++i) {
        const double angle = i * 2.39996 + sketch.random(-0.8, 0.8),
                     reach = std::sqrt((i + sketch.random(0.1, 1)) / count);
        spots.push_back({sketch.width() / 2 + (sketch.width() / 2 - away) * reach * std::cos(angle),
                         sketch.height() / 2 + (sketch.height() / 2 - away) * reach * std::sin(angle)});
    }
    // Sorted from top to bottom, so that things lower in the cell are painted later and overlap
    // those behind them.
    std::sort(spots.begin(), spots.end(), [](const Spot& one, const Spot& other) { return one.y < other.y; });
    return spots;
}

using Leaves = std::vector<Paint>;

// Returns a reference to a lasting palette, so callers may keep it without a copy. The word
// "green" selects kFresh, while a word that matches none of the three names ends up with kGreen.
// Palettes run from dark to light, and crown reads entries 0 to 4, so a palette needs at least
// five.
const Leaves& leavesOf(Details& details, const char* otherwise) {
    static const Leaves kFresh = {{0x35502a}, {0x4f7434}, {0x729a42}, {0x9cbf58}, {0xc8dc80}};
    static const Leaves kGolden = {{0x8a5a1c}, {0xb98428}, {0xdba83a}, {0xf0c85a}, {0xfbe69a}};
    const std::string name = details.word("leaves", otherwise);
    return name == "red" ? kRed : name == "golden" ? kGolden : name == "green" ? kFresh : kGreen;
}

/// A cloud of leaves: a dark mass, and lit clumps on it.
void crown(Sketch& sketch, const std::vector<Spot>& clumps, double radius, const Leaves& leaves) {
    // All dark masses go down before any lit clump. In a single loop, the dark oval of a later
    // clump would cover the lit leaves of an earlier neighbour.
    for (const Spot& clump : clumps)
        sketch.fill(sketch.uneven(Sketch::oval(clump.x, clump.y, radius, radius * 0.86), 1.6), leaves[0]);
    for (const Spot& clump : clumps) {
        // The lit oval is smaller and shifted up and to the left, so a dark edge stays visible
        // below and to the right. The fade runs the same way, from light at the upper left to the
        // darkest leaf colour.
        sketch.fade(sketch.uneven(Sketch::oval(clump.x - 1, clump.y - 2, radius * 0.9, radius * 0.76), 1.2),
                    {clump.x - radius * 0.5, clump.y - radius * 0.7}, leaves[2],
                    {clump.x + radius * 0.4, clump.y + radius * 0.6}, leaves[0]);
        sketch.foliage({clump.x, clump.y - 1}, radius * 0.9, radius * 0.78,
                       {leaves[1], leaves[2], leaves[3], leaves[4]});
    }
}

// Grows upward from the foot, which is the middle of the base. The sides flare from half the width
// at the top to 1.15 widths at the ground, with notches between the roots.
void trunk(Sketch& sketch, Spot foot, double height, double width, Paint bark) {
    const double x = foot.x, y = foot.y;
    inked(sketch,
          {{x - width * 0.5, y - height},
           {x + width * 0.5, y - height},
           {x + width * 0.55, y - height * 0.3},
           {x + width * 1.15, y, kSharp},
           {x + width * 0.3, y - 2},
           {x, y + 2.5, kSharp},
           {x - width * 0.4, y - 2},
           {x - width * 1.15, y, kSharp},
           {x - width * 0.6, y - height * 0.3}},
          bark, width * 0.3);
    // The bark lines spread as they go down, from part to twice part of the width off the middle,
    // and so follow the flare.
    for (const double part : {-0.22, 0.1, 0.3})
        sketch.line({{x + width * part, y - height},
                     {x + width * part * 1.3, y - height * 0.5},
                     {x + width * part * 2, y - 4}},
                    1.6, bark.shaded(0.55).with(0.8));
}

void drawTree(Sketch& sketch, Details& details) {
    // The foot stays 9 above the lower edge to leave room for the shadow. Its centre is at foot -
    // 1 and it reaches 8 further down, ending 2 above the edge.
    const double x = sketch.width() / 2, foot = sketch.height() - 9, wide = sketch.width() * 0.3;
    const Leaves& leaves = leavesOf(details, "red");
    const bool birch = details.has("birch");
    trunk(sketch, {x, foot}, sketch.height() * 0.42, birch ? 9 : 13,
          birch ? Paint{0xeee6d4} : Paint{0x7a4c2c});
    // Five dark marks, from foot - 8 up to foot - 36. They come before the crown, so that leaves
    // lie over any mark that reaches them.
    if (birch)
        for (double y = foot - 8; y > foot - 40; y -= 7)
            sketch.line({{x - 4, y}, {x, y + 1}, {x + sketch.random(-1, 4), y}}, 2.2, {0x4a3a34});
    const double top = sketch.height() * 0.34;
    // The clumps are painted in the order listed, so the lower ones come first, the upper ones
    // overlap them, and the middle one ends on top.
    crown(sketch,
          {{x - wide * 0.75, top + wide * 0.5},
           {x + wide * 0.75, top + wide * 0.45},
           {x, top + wide * 0.68},
           {x - wide * 0.42, top - wide * 0.25},
           {x + wide * 0.4, top - wide * 0.3},
           {x, top - wide * 0.02}},
          wide * 0.78, leaves);
    finishOnMap(sketch);
    groundShadow(sketch, {x + 4, foot - 1}, sketch.width() * 0.36, 8);
}

void drawPine(Sketch& sketch, Details&) {
    const double x = sketch.width() / 2, foot = sketch.height() - 9, height = foot - 6;
    const Paint needles{0x46703e};
    trunk(sketch, {x, foot}, 24, 10, {0x6f452a});
    // Tiers go from the tip down, each painted over the lower edge of the one above. Each starts
    // 0.17 of the height below the last but is 0.36 tall, so neighbours overlap by 0.19. The half
    // width grows from 0.2 to 0.425 of the sketch.
    for (int tier = 0; tier < 4; ++tier) {
        const double top = 6 + tier * height * 0.17, bottom = top + height * 0.36,
                     half = sketch.width() * (0.2 + tier * 0.075);
        Sketch::Shape shape = {
            {x, top, kSharp}, {x + half * 0.45, top + (bottom - top) * 0.55}, {x + half, bottom - 2, kSharp}};
        // Continues the outline from the right corner to the left one along a jagged hem. Even
        // steps are sharp tips hanging down and odd ones are rounded notches: the middle tip is at
        // bottom + 5, its neighbours at bottom - 4.4. In C++ a negative odd i gives -1 for i % 2,
        // which still counts as true, so both halves match.
        for (int i = 3; i >= -3; --i)
            shape.push_back({x + half * i * 0.26, bottom + (i % 2 ? -3.5 : 5) - std::abs(i) * 0.9,
                             i % 2 ? !kSharp : kSharp});
        shape.push_back({x - half, bottom - 2, kSharp});
        shape.push_back({x - half * 0.45, top + (bottom - top) * 0.55});
        const Paint paint = needles.lighter(0.16 - tier * 0.05);
        inked(sketch, shape, paint, half * 0.22);
        sketch.inside(shape, [&] {
            // Needles start anywhere in the box around the tier, also beyond its slanted sides,
            // which is why they are drawn through inside.
            for (int i = 0; i < 90; ++i) {
                const Spot at{x + sketch.random(-half, half), sketch.random(top + 4, bottom)};
                const double away = (at.x - x) / half;
                // Light comes from the left with a ragged border. Needles further left than -0.55
                // are always light, those right of 0.45 always dark, and between them the random
                // part decides.
                const Paint shade =
                    away + sketch.random(-0.5, 0.5) < -0.05 ? paint.lighter(0.42) : paint.shaded(0.4);
                sketch.line({at, {at.x + away * 2, at.y + 3.5}, {at.x + away * 4.5, at.y + 7}}, 1.9,
                            shade.with(0.7));
            }
        });
        // The needles have painted over the inner part of the inked edge, so the outline is drawn
        // again.
        sketch.outline(shape, 1.4, needles.shaded(0.8));
    }
    finishOnMap(sketch);
    groundShadow(sketch, {x + 4, foot - 1}, sketch.width() * 0.36, 7);
}

void drawBush(Sketch& sketch, Details& details) {
    const double x = sketch.width() / 2, foot = sketch.height() - 8, wide = sketch.width() * 0.29;
    crown(sketch,
          {{x - wide * 0.72, foot - wide * 0.62},
           {x + wide * 0.72, foot - wide * 0.6},
           {x, foot - wide * 1.02}},
          wide * 0.72, leavesOf(details, "green"));
    // Berries and blossoms are separate options and may appear together, with the blossoms on top.
    // Each berry is a dark oval, a smaller red one that leaves a dark edge, and a highlight at the
    // upper left.
    if (details.has("berries"))
        for (int i = 0; i < 13; ++i) {
            const Spot at{x + sketch.random(-wide * 1.1, wide * 1.1),
                          foot - sketch.random(wide * 0.3, wide * 1.5)};
            sketch.fill(Sketch::oval(at.x, at.y, 2.5, 2.5), {0x7a1f1c});
            sketch.fill(Sketch::oval(at.x - 0.2, at.y - 0.3, 2, 2), {0xd8362c});
            sketch.fill(Sketch::oval(at.x - 0.8, at.y - 0.9, 0.7, 0.7), {0xffd8c8});
        }
    if (details.has("blossoms"))
        for (int i = 0; i < 6; ++i)
            smallFlower(sketch,
                        {x + sketch.random(-wide, wide), foot - sketch.random(wide * 0.4, wide * 1.5)}, 2.3,
                        {0xfff2dc}, {0xf0b23e});
    finishOnMap(sketch);
    groundShadow(sketch, {x + 2, foot - 1}, wide * 1.55, 6);
}

// Here size is half the width of the stone, and foot the middle of its base. The lit facet keeps
// just within the upper outline, so the inked edge still shows around it.
void boulder(Sketch& sketch, Spot foot, double size, Paint paint) {
    const double x = foot.x, y = foot.y, s = size;
    const Sketch::Shape stone = {{x - s, y - s * 0.12},
                                 {x - s * 0.84, y - s * 0.68, kSharp},
                                 {x - s * 0.3, y - s * 1.12, kSharp},
                                 {x + s * 0.38, y - s * 1.02, kSharp},
                                 {x + s * 0.92, y - s * 0.5, kSharp},
                                 {x + s, y - s * 0.06},
                                 {x, y + s * 0.12}};
    inked(sketch, stone, paint, s * 0.22);
    sketch.fill(Sketch::angular({{x - s * 0.8, y - s * 0.66},
                                 {x - s * 0.3, y - s * 1.08},
                                 {x + s * 0.34, y - s * 0.98},
                                 {x - s * 0.02, y - s * 0.62}}),
                paint.lighter(0.5).with(0.9));
    sketch.line({{x - s * 0.02, y - s * 0.6}, {x + s * 0.12, y - s * 0.34}, {x + s * 0.04, y - s * 0.1}}, 1.6,
                paint.shaded(0.55));
    // Green patches gather low on the left side, at most 0.35 of the size above the foot. Their
    // glow is wide enough to pass the outline, hence inside.
    sketch.inside(stone, [&] {
        for (int i = 0; i < 5; ++i)
            sketch.glow({x + s * sketch.random(-0.9, 0.2), y - s * sketch.random(0, 0.35)}, s * 0.3,
                        {0x8aa048, 0.85});
    });
}

void drawRock(Sketch& sketch, Details& details) {
    const double x = sketch.width() / 2, foot = sketch.height() - 8;
    const Paint paint = details.paint("colour", {0xa09a90});
    // The smaller stone is painted first, set higher and darker, so it reads as standing behind.
    // In shares of the width it spans 0.5 to 0.9 and the large one 0.12 to 0.74, which hides its
    // left part.
    boulder(sketch, {x + sketch.width() * 0.2, foot - 4}, sketch.width() * 0.2, paint.darker(0.08));
    boulder(sketch, {x - sketch.width() * 0.07, foot}, sketch.width() * 0.31, paint);
    finishOnMap(sketch);
    groundShadow(sketch, {x + 2, foot}, sketch.width() * 0.42, 6);
}

void drawLogs(Sketch& sketch, Details&) {
    const double width = sketch.width(), foot = sketch.height() - 8;
    // Draws one log lying on its side, where left is the centre of the cut end and the log reaches
    // 9 above and below it. The cut end is painted after the bark and its streaks, so that it
    // covers them.
    const auto log = [&](Spot left, double length) {
        const Paint bark{0x8c5a34}, cut{0xe8c288};
        inked(sketch,
              {{left.x, left.y - 9, kSharp},
               {left.x + length, left.y - 9, kSharp},
               {left.x + length + 3, left.y},
               {left.x + length, left.y + 9, kSharp},
               {left.x, left.y + 9, kSharp}},
              bark, 5);
        for (int i = 0; i < 7; ++i) {
            // A streak is 13 long, so starting at length - 14 or before keeps it short of the far
            // end. The length must be above 22, or the range from 8 to length - 14 turns round.
            const double x = left.x + sketch.random(8, length - 14), y = left.y + sketch.random(-6, 7);
            sketch.line({{x, y}, {x + 6, y + 0.6}, {x + 13, y}}, 1.3, bark.shaded(0.6));
        }
        inked(sketch, Sketch::oval(left.x, left.y, 5.6, 9), cut, 2);
        sketch.outline(Sketch::oval(left.x, left.y, 2.8, 5), 1, cut.shaded(0.4));
    };
    // The lower log goes first. The upper one lies 15 higher while each is 18 thick, so it
    // overlaps by 3 and seems to rest on the other.
    log({14, foot - 9}, width - 30);
    log({22, foot - 24}, width - 44);
    sketch.leaf({width * 0.62, foot - 32}, 11, -1.2, kGreen[3]);
    finishOnMap(sketch);
    groundShadow(sketch, {width / 2, foot}, width * 0.46, 6);
}

/// Small things that grow or lie all over a cell.
void drawFlowers(Sketch& sketch, Details& details) {
    const Paint petals = details.paint("petals", {0xe8705a}), heart = details.paint("heart", {0xffe08a});
    const double size = details.number("size", 2.4);
    const std::vector<Spot> places = scattered(sketch, 9, 8);
    // All stems and leaves are painted before any bloom, so no stem crosses the flower of a
    // neighbour.
    for (const Spot& at : places) {
        sketch.line({{at.x, at.y}, {at.x + 0.6, at.y + 4}, {at.x, at.y + 8}}, 1.6, {0x55752f});
        sketch.leaf({at.x, at.y + 7}, 5.5, -0.5, {0x6f9440});
        sketch.leaf({at.x, at.y + 7}, 5.5, -2.6, {0x86a84c});
    }
    for (const Spot& at : places) {
        // A dark copy, slightly shifted, serves as the shadow of each bloom, so this drawing needs
        // neither rim nor ground shadow.
        smallFlower(sketch, {at.x + 0.5, at.y + 0.9}, size, kInk.with(0.35), kInk.with(0.2));
        smallFlower(sketch, at, size, petals.lighter(sketch.random(0, 0.35)), heart);
    }
}

void drawFallenLeaves(Sketch& sketch, Details& details) {
    const Leaves& leaves = leavesOf(details, "red");
    int i = 0;
    for (const Spot& at : scattered(sketch, 13, 8)) {
        const double angle = sketch.random(0, 6.28), size = sketch.random(5, 8.5);
        sketch.leaf({at.x + 0.8, at.y + 1.3}, size, angle, kNight.with(0.3));
        // The index cycles through 1 to 4 and leaves out the darkest colour. With 13 leaves, entry
        // 1 is used four times and the others three times each.
        sketch.leaf(at, size, angle, leaves[1 + i++ % 4]);
    }
}

void drawMushrooms(Sketch& sketch, Details& details) {
    const Paint cap = details.paint("colour", {0xc8412c});
    // These places are fixed and do not scale with the sketch: the mushrooms and their shadows
    // reach about 38 across and 35 down, so a smaller cell would cut them off. The first entry
    // names Spot because the type of the list is deduced from it.
    for (const Spot at : {Spot{11, 18}, {24, 15}, {18, 26}, {31, 26}, {8, 30}}) {
        // The size follows from the column, so it is the same on every run: 11 gives 5.05, 18
        // gives 4.5 and 24 gives 3.4.
        const double size = 3.4 + std::fmod(at.x, 4) * 0.55;
        sketch.fill(Sketch::oval(at.x + 1, at.y + size, size * 1.1, size * 0.5), kNight.with(0.25));
        sketch.body({{at.x - size * 0.4, at.y - 1},
                     {at.x + size * 0.4, at.y - 1},
                     {at.x + size * 0.55, at.y + size},
                     {at.x - size * 0.55, at.y + size}},
                    {0xf4e2c0}, 1);
        sketch.body({{at.x - size * 1.2, at.y},
                     {at.x - size * 0.7, at.y - size},
                     {at.x, at.y - size * 1.35},
                     {at.x + size * 0.7, at.y - size},
                     {at.x + size * 1.2, at.y},
                     {at.x, at.y + size * 0.2}},
                    cap, 1.6);
        // The dots sit lower the further they are from the middle, following the curve of the cap:
        // 0.69 of the size above the brim line at 0.1, but 0.39 at 0.6.
        for (const double part : {-0.55, 0.1, 0.6})
            sketch.fill(Sketch::oval(at.x + size * part, at.y - size * (0.75 - std::abs(part) * 0.6),
                                     size * 0.2, size * 0.17),
                        {0xfff2d6});
    }
    sketch.rim(0.8, kInk.with(0.85));
}

/// Leaves over the heads of those who pass below.
void drawBranches(Sketch& sketch, Details& details) {
    const double width = sketch.width(), height = sketch.height();
    const Leaves& leaves = leavesOf(details, "red");
    sketch.line({{2, height * 0.3},
                 {width * 0.35, height * 0.42},
                 {width * 0.7, height * 0.36},
                 {width - 6, height * 0.5}},
                9, {0x6a4026});
    // Each clump gets its own call to crown, so its dark mass falls over the lit leaves of the
    // clump to its left and parts the two. The sine moves the centres between 0.3 and 0.54 of the
    // height.
    for (double x = 26; x < width - 20; x += 15)
        crown(sketch, {{x, height * (0.42 + 0.12 * std::sin(x * 0.11))}}, height * 0.25, leaves);
    finishOnMap(sketch);
}

// ---- A cave

void drawCave(Sketch& sketch, Details& details) {
    const double width = sketch.width(), foot = sketch.height() - 10, x = width / 2;
    const Paint rock = details.paint("colour", {0x9a8e7e}), light = details.paint("light", {0x7fe0c8});
    // The outline mixes distances from the left edge, the middle and the right edge. The width
    // must be above 132 for its top points to stay in order, and the height at least 148 for the
    // summit to fit.
    const Sketch::Shape hill = {{6, foot - 4},
                                {8, foot - 50},
                                {24, foot - 88, kSharp},
                                {48, foot - 104},
                                {66, foot - 130, kSharp},
                                {x, foot - 138},
                                {width - 60, foot - 124, kSharp},
                                {width - 40, foot - 100},
                                {width - 20, foot - 84, kSharp},
                                {width - 8, foot - 46},
                                {width - 6, foot - 4},
                                {x, foot + 3}};
    inked(sketch, hill, rock, 16);
    sketch.inside(hill, [&] {
        for (int i = 0; i < 16; ++i) {
            const double cx = sketch.random(10, width - 10), cy = sketch.random(foot - 130, foot - 10),
                         size = sketch.random(10, 22);
            const Paint face =
                i % 2 ? rock.lighter(sketch.random(0.15, 0.45)) : rock.shaded(sketch.random(0.1, 0.3));
            sketch.fill(Sketch::angular({{cx - size, cy},
                                         {cx - size * 0.3, cy - size * 0.7},
                                         {cx + size * 0.8, cy - size * 0.5},
                                         {cx + size * 0.5, cy + size * 0.4}}),
                        face.with(0.55));
            sketch.line(
                {{cx - size, cy}, {cx + size * 0.2, cy + size * 0.3}, {cx + size * 0.6, cy + size * 0.9}},
                1.8, rock.shaded(0.6).with(0.6));
        }
        // Grass grows down from the top.
        for (double along = 14; along < width - 10; along += 5) {
            // A parabola approximates the top of the hill: foot - 134 in the middle, and 27 lower
            // at 60 to either side. Blades are 8 wide but only 5 apart, so they close into one
            // fringe.
            const double top = foot - 138 + std::abs(along - x) * std::abs(along - x) * 0.0075 + 4;
            const Paint green = sketch.pick({{0x6f8f3e}, {0x86a54a}, {0x9cb858}});
            sketch.line({{along, top - 12},
                         {along + 1, top + 2},
                         {along + sketch.random(-3, 3), top + sketch.random(8, 20)}},
                        8, green);
        }
    });
    const Sketch::Shape mouth = {{x - 36, foot}, {x - 38, foot - 34}, {x - 22, foot - 62},
                                 {x, foot - 70}, {x + 23, foot - 62}, {x + 38, foot - 34},
                                 {x + 36, foot}, {x, foot + 2}};
    // Stones around the opening, given as offsets from the middle of its base. They are painted
    // before the mouth, which then covers their inner sides and makes them look set into its edge.
    for (const auto& [cx, cy] : {std::pair{-43.0, -12.0},
                                 {-45.0, -34.0},
                                 {-34.0, -57.0},
                                 {-14.0, -72.0},
                                 {12.0, -73.0},
                                 {33.0, -58.0},
                                 {45.0, -35.0},
                                 {43.0, -12.0}})
        inked(sketch, sketch.uneven(Sketch::oval(x + cx, foot + cy, 12, 12), 1.5), rock.lighter(0.25), 4);
    sketch.fade(mouth, {0, foot - 70}, {0x140c12}, {0, foot}, {0x3a2a34});
    sketch.inside(mouth, [&] {
        sketch.glow({x, foot - 8}, 42, light.with(0.4));
        // The sparks are offsets from the middle of the base, whereas the mushrooms further down
        // are given as places in the sketch.
        for (const Spot spark : {Spot{-18, -30}, {10, -42}, {20, -22}, {-6, -16}})
            sketch.glow({x + spark.x, foot + spark.y}, 6, light.lighter(0.5));
    });
    sketch.outline(mouth, 2.4, kInk.darker(0.4));
    for (const Spot at : {Spot{x - 52, foot}, {x - 63, foot - 3}, {x + 54, foot - 1}, {x + 66, foot - 4}}) {
        sketch.stroke({{at.x, at.y}, {at.x, at.y - 9}}, 4.4, {0xf0e4cc});
        // The cap comes after the stem and hides its upper end. Its colour is mixed from the
        // cave's light, so changing that detail recolours the mushrooms along with the glow.
        inked(sketch,
              {{at.x - 9, at.y - 8},
               {at.x - 5, at.y - 16},
               {at.x, at.y - 18},
               {at.x + 5, at.y - 16},
               {at.x + 9, at.y - 8},
               {at.x, at.y - 6}},
              light.mixed({0x3f8f88}, 0.3), 3);
    }
    finishOnMap(sketch);
    groundShadow(sketch, {x + 4, foot}, width * 0.48, 9);
}

}  // namespace

// The drawing functions above have no linkage outside this unit and are reached through this
// table. They share one signature, which is why drawPine and drawLogs accept Details without using
// it. A new drawing needs an entry here.
const std::vector<Recipe> kNatureRecipes = {
    {"tree", 0, drawTree},
    {"pine", 0, drawPine},
    {"bush", 0, drawBush},
    {"rock", 0, drawRock},
    {"logs", 0, drawLogs},
    {"flowers", 0, drawFlowers},
    {"fallen-leaves", 0, drawFallenLeaves},
    {"mushrooms", 0, drawMushrooms},
    {"branches", 0, drawBranches},
    {"cave", 0, drawCave},
};

}  // namespace drawings
