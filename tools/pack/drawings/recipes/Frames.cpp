/*
 * Paints the parts of a user interface: boards, buttons, bars, item frames, cards and lights. Some
 * functions measure the sketch and stretch with it, others count in fixed coordinates around 50,
 * 50. They build from back to front, as later paint covers earlier, and share a few helpers for
 * shadows, corner leaves and shining edges. Variants come from the details: flags such as
 * `pressed`, or values such as `colour` with a default for when none is given. Nothing is kept
 * from one call to the next, and the table at the end gives each function its name.
 */
#include <algorithm>
#include <cmath>
#include <tuple>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"
#include "tools/pack/drawings/recipes/Icon.h"

namespace drawings {

namespace {

// Takes the shape by value, since it moves the points and the caller goes on to draw the same
// shape in place. It has to be called before the object itself; what stays visible is the strip of
// height `down` below it. `sketch.shadow` is a different thing, called at the end of a drawing.
void shadow(Sketch& sketch, Sketch::Shape shape, double down) {
    for (Spot& spot : shape) spot.y += down;
    sketch.fill(shape, kNight.with(0.45));
}

/// The shade that a raised border throws on what lies inside it.
void innerShade(Sketch& sketch, double x, double y, double width, double depth) {
    // Both ends have the same ink and differ only in cover, so the shade thins out without
    // changing its hue. It needs to come after the surface it falls on.
    sketch.fade(Sketch::box(x, y, width, depth), {0, y}, kInk.with(0.5), {0, y + depth}, kInk.with(0));
}

/// Three leaves and a golden nail that point from a corner to the middle.
void cornerLeaves(Sketch& sketch, Spot corner, Spot middle) {
    // The direction from the corner to the middle, in radians with y downwards. From 12, 12 to
    // 100, 100 it is 0.785; the outer leaves then point to 0.035 and 1.535, almost along the two
    // edges.
    const double inwards = std::atan2(middle.y - corner.y, middle.x - corner.x);
    sketch.leaf(corner, 25, inwards - 0.75, kGreen[2]);
    sketch.leaf(corner, 25, inwards + 0.75, kYellow[2]);
    // The red leaf is the longest and comes last, so it lies over the other two. The nail then
    // covers the point where the three meet.
    sketch.leaf(corner, 27, inwards, kRed[2]);
    sketch.fill(Sketch::oval(corner.x, corner.y, 4, 4), kGold.darker(0.4));
    sketch.fill(Sketch::oval(corner.x - 0.8, corner.y - 1, 2.6, 2.6), kLight);
}

void drawBoard(Sketch& sketch, Details&) {
    // Only the width is asked, so the board counts on a square sketch. With a width of 200 the
    // field between the beams is 160.
    const double size = sketch.width(), beam = 20, inside = size - 2 * beam;
    shadow(sketch, Sketch::box(3, 2, size - 6, size - 6, 5), 3);
    // The paper begins at 12, well under the beams that follow, so its own edge never shows.
    sketch.paper(Sketch::box(12, 12, size - 24, size - 24), kPaper);
    innerShade(sketch, beam, beam, inside, 10);
    sketch.wood(2, 8, beam, size - 16, kWood);
    sketch.wood(size - beam - 2, 8, beam, size - 16, kWood.darker(0.1));
    // The upper and lower beams come after the upright ones and cover their ends.
    sketch.wood(0, 2, size, beam, kWood.lighter(0.08));
    // This beam stops 4 units above the bottom, which leaves room for the shadow: that ends at
    // size - 1.
    sketch.wood(0, size - beam - 4, size, beam, kWood.darker(0.06));
    sketch.outline(Sketch::box(1, 2, size - 2, size - 5, 3), 1.6, kInk);
    sketch.goldBorder(Sketch::box(beam + 3, beam + 3, inside - 6, inside - 6, 4), 2.2);
    // The leaves sit on the middle of the beams. The upper beam spans 2 to 22, so 12; the lower
    // one size - 24 to size - 4, so size - 14, not size - 12.
    for (const double x : {12.0, size - 12})
        for (const double y : {12.0, size - 14}) cornerLeaves(sketch, {x, y}, {size / 2, size / 2});
}

void drawLetter(Sketch& sketch, Details&) {
    const double width = sketch.width(), height = sketch.height();
    // The ragged edge is made once and reused, so that shadow, paper and outline follow the same
    // line. The sheet ends about 8 units above the bottom, of which the shadow takes 4.
    const Sketch::Shape sheet = sketch.uneven(Sketch::box(5, 4, width - 10, height - 12, 4), 1.8);
    shadow(sketch, sheet, 4);
    sketch.paper(sheet, kPaper.lighter(0.2));
    sketch.outline(sheet, 1.3, kInk.with(0.7));
    sketch.goldBorder(Sketch::box(15, 14, width - 30, height - 32, 7), 1.6);
}

void drawSlip(Sketch& sketch, Details&) {
    const Sketch::Shape slip =
        sketch.uneven(Sketch::box(3, 2, sketch.width() - 6, sketch.height() - 7, 3), 0.9);
    shadow(sketch, slip, 2.5);
    sketch.paper(slip, kPaper.lighter(0.55));
    sketch.outline(slip, 1.1, kInk.with(0.6));
}

void drawRibbon(Sketch& sketch, Details&) {
    const double width = sketch.width(), height = sketch.height();
    for (const bool right : {false, true}) {
        // Measures from whichever end is being drawn, so that one list of points serves both. With
        // a width of 200, x(2) is 2 on the left and 198 on the right.
        const auto x = [&](double fromEnd) { return right ? width - fromEnd : fromEnd; };
        const Sketch::Shape tail = {{x(2), 14},
                                    {x(20), 13},
                                    {x(40), 14},
                                    {x(40), height - 2},
                                    {x(20), height - 3},
                                    {x(2), height - 2},
                                    {x(13), height / 2 + 6}};
        sketch.wash(tail, kCloth.darker(0.25));
        // The dark triangle is the fold where the ribbon turns behind itself. Its upper edge lies
        // at height - 10, exactly where the band ends, so the two must move together.
        sketch.fill({{x(26), height - 10}, {x(40), height - 10}, {x(40), height - 3}}, kCloth.darker(0.6));
    }
    // The band starts at 26 while the tails reach in to 40, so it hides their inner ends. It has
    // to follow the loop.
    const Sketch::Shape band = Sketch::box(26, 3, width - 52, height - 13, 1);
    sketch.wash(band, kCloth);
    sketch.outline(band, 1.4, kInk.with(0.8));
    for (const double y : {8.0, height - 15})
        sketch.goldLine({{30, y}, {width / 2, y}, {width - 30, y}}, 1.5);
}

void drawInput(Sketch& sketch, Details& details) {
    const double width = sketch.width(), height = sketch.height();
    const Paint inside = details.paint("inside", kPaper.lighter(0.35));
    const Sketch::Shape hollow = Sketch::box(7, 7, width - 14, height - 14, 2);
    sketch.wood(1, 1, width - 2, height - 2, kWood.darker(0.15));
    sketch.outline(Sketch::box(1, 1, width - 2, height - 2, 3), 1.4, kInk);
    // The wood was laid over the whole area; the paper now covers its middle and leaves a frame of
    // 6 units. Shade and gold border follow, or the paper would hide them.
    sketch.paper(hollow, inside);
    innerShade(sketch, 7, 7, width - 14, 7);
    sketch.goldBorder(hollow, 1.5);
}

/// A dark sheet that lets the world shine through, for texts over it.
void drawVeil(Sketch& sketch, Details& details) {
    const double width = sketch.width(), height = sketch.height();
    const Paint paint = details.paint("colour", kNight);
    // `cover` sets how much of the world is hidden, 0.72 if not given. It replaces whatever cover
    // the paint had.
    sketch.fill(Sketch::round(1, 1, width - 2, height - 2, 9), paint.with(details.number("cover", 0.72)));
    if (!details.has("plain")) sketch.goldBorder(Sketch::round(4, 4, width - 8, height - 8, 7), 1.4);
}

/// What a board throws on all that lies below it. Darkest where the board will be.
void drawSoftShadow(Sketch& sketch, Details& details) {
    const double cover = details.number("cover", 0.6);
    constexpr double kSize = 100, kSoft = 30;
    sketch.eachPixel([cover](double x, double y) {
        // How far a coordinate lies outside the solid part from 30 to 70: 0 at 50, 20 at 10, 30 at
        // either end.
        const auto outside = [](double at) { return std::max({kSoft - at, at - (kSize - kSoft), 0.0}); };
        // Taking the length of both distances rounds the corners. At 10, 50 the result is 1 - 20 /
        // 30 = 0.33; at 0, 0 the distance is 42, and the limit of 1 keeps the result at 0 instead
        // of below it.
        const double solid = 1 - std::min(std::hypot(outside(x), outside(y)) / kSoft, 1.0);
        // The cubic curve is flat at 0 and at 1, so neither the solid part nor the outer rim shows
        // an edge. A solid of 0.33 becomes 0.26, and with the default cover 0.16.
        return kNight.with(cover * solid * solid * (3 - 2 * solid));
    });
}

/// A strip across the screen in which a text runs to the left, until it passes under the cloth at the end.
void drawNewsStrip(Sketch& sketch, Details&) {
    const double width = sketch.width(), height = sketch.height(), cloth = 50;
    sketch.fill(Sketch::box(0, 0, width, height), kNight.with(0.66));
    // The lines right of the cloth come before the cloth's shadow, so that it falls on them too.
    // Those across the cloth are drawn at the end, or the cloth would cover them.
    for (const double y : {1.6, height - 1.6}) sketch.goldLine({{cloth, y}, {width, y}}, 1.4);
    sketch.wash(Sketch::angular(Sketch::box(0, 0, cloth, height)), kCloth.darker(0.15));
    sketch.fade(Sketch::box(cloth, 0, 9, height), {cloth, 0}, kNight.with(0.6), {cloth + 9, 0},
                kNight.with(0));
    for (const double y : {1.6, height - 1.6}) sketch.goldLine({{0, y}, {cloth, y}}, 1.8);
}

// ---- Buttons

/// A plank with a lip below it, which goes when a finger presses it down.
void drawButton(Sketch& sketch, Details& details) {
    const Paint wood = details.paint("wood", kWood);
    const bool pressed = details.has("pressed");
    constexpr double kLip = 5;
    // `height` is that of the plate without its lip: the sketch's height less 11. At 60 the plate
    // is 49 high and spans 2 to 51, the lip reaches 56 and the shadow 58.5. Pressed, the plate
    // spans 5 to 54 and the lip ends at 55.5, so the button sinks while its lip nearly vanishes,
    // and all of it still fits.
    const double down = pressed ? 3 : 0, width = sketch.width() - 6, height = sketch.height() - 8 - kLip + 2;
    // The plate made smaller by `inset` on each side. The corners tighten with it, from 9 to 5.5
    // at an inset of 5, so that the gold border runs evenly along the edge.
    const auto plate = [&](double inset) {
        return Sketch::round(3 + inset, 2 + down + inset, width - 2 * inset, height - 2 * inset,
                             9 - inset * 0.7);
    };
    const Sketch::Shape lip = Sketch::round(3, 2 + down, width, height + (pressed ? 1.5 : kLip), 9);
    shadow(sketch, lip, pressed ? 1 : 2.5);
    sketch.fill(lip, wood.shaded(0.62));
    // Wood is laid as a plain rectangle; `inside` cuts it to the round corners of the plate.
    sketch.inside(plate(0),
                  [&] { sketch.wood(3, 2 + down, width, height, pressed ? wood.darker(0.2) : wood, 0.5); });
    sketch.inside(plate(0), [&] {
        // A gleam on the upper 42 percent and, below, a shade on the lower 40. The pressed button
        // keeps hardly any gleam, which makes it look turned away from the light.
        sketch.fade(Sketch::round(5, 3.5 + down, width - 4, height * 0.42, 7), {0, 3 + down},
                    {0xfff0c0, pressed ? 0.08 : 0.42}, {0, 3 + down + height * 0.42}, {0xfff0c0, 0.02});
        sketch.fade(Sketch::box(3, 2 + down + height * 0.6, width, height * 0.4),
                    {0, 2 + down + height * 0.6}, kInk.with(0), {0, 2 + down + height}, kInk.with(0.3));
    });
    sketch.outline(plate(0), 1.2, wood.shaded(0.75));
    sketch.outline(lip, 1.8, kInk.darker(0.2));
    sketch.goldBorder(plate(5), 1.5);
    // A plain button has everything but the nails, so whatever is common to both belongs above
    // this line.
    if (details.has("plain")) return;
    for (const double x : {3 + 9.0, 3 + width - 9.0})
        for (const double y : {2 + down + 9.0, 2 + down + height - 9.0}) {
            sketch.fill(Sketch::oval(x, y + 0.5, 2.6, 2.6), kInk.with(0.6));
            sketch.fill(Sketch::oval(x, y, 2.3, 2.3), kGold.lighter(0.2));
            sketch.fill(Sketch::oval(x - 0.6, y - 0.7, 1, 1), {0xfff6d0});
        }
}

void drawCloseButton(Sketch& sketch, Details& details) {
    const bool pressed = details.has("pressed");
    const Paint red = pressed ? kCloth.darker(0.25) : kCloth.lighter(0.06);
    // Gold out to a radius of 42 and red out to 33 on top, which leaves a golden ring of 9.
    sketch.body(Sketch::oval(50, 50, 42, 42), kGold.lighter(0.15), 6);
    sketch.outline(Sketch::oval(50, 50, 42, 42), 2, kInk);
    sketch.body(Sketch::oval(50, 50, 33, 33), red, 8);
    sketch.outline(Sketch::oval(50, 50, 33, 33), 2.4, kInk.with(0.9));
    // The cross is drawn twice: dark, 14 wide and 2 lower, then pale and 9 wide, so a dark border
    // stays around it, thicker below. The first tuple fixes the types for the list, so its numbers
    // need their decimal points: with 14 and 2 the tuples would hold ints.
    for (const auto& [paint, width, shift] : {std::tuple{kInk, 14.0, 2.0}, {Paint{0xfff2d2}, 9.0, 0.0}}) {
        sketch.stroke({{38, 38 + shift}, {62, 62 + shift}}, width, paint);
        sketch.stroke({{62, 38 + shift}, {38, 62 + shift}}, width, paint);
    }
    if (!pressed) sketch.fill({{24, 42}, {34, 24}, {56, 20}, {40, 28}}, {0xffffff, 0.45});
    sketch.rim(1.6, kInk.darker(0.3));
    // The shorter shadow goes with the darker red and the missing gleam: together they make the
    // button look pushed in.
    sketch.shadow(0, pressed ? 1 : 4, 5, kNight.with(0.5));
}

/// A tab of cloth that hangs over the edge of a board.
void drawTab(Sketch& sketch, Details& details) {
    const bool open = details.has("open");
    // An open tab begins 4 units higher than a closed one and so stands out of the row. Tab and
    // inner line both take their upper points from `top`.
    const double width = sketch.width(), height = sketch.height(), top = open ? 2 : 6;
    const Paint paint = open ? kCloth.lighter(0.08) : kWood.darker(0.12);
    const Sketch::Shape tab = {{3, height, kSharp},       {4, top + 12},         {14, top, kSharp},
                               {width - 14, top, kSharp}, {width - 4, top + 12}, {width - 3, height, kSharp}};
    sketch.body(tab, paint, 4);
    sketch.inside(tab, [&] {
        // The shade at the foot is what sets a closed tab behind the board. An open one gets only
        // a trace of it.
        sketch.fade(Sketch::box(0, height * 0.5, width, height * 0.5), {0, height * 0.5}, kInk.with(0),
                    {0, height}, kInk.with(open ? 0.1 : 0.5));
    });
    sketch.outline(tab, 1.8, kInk.darker(0.2));
    const Sketch::Shape line = {{9, height - 1},        {10, top + 14},        {17, top + 6},
                                {width / 2, top + 6},   {width - 17, top + 6}, {width - 10, top + 14},
                                {width - 9, height - 1}};
    if (open) {
        sketch.goldLine(line, 1.6);
    } else {
        sketch.stroke(line, 1.2, kGold.with(0.5));
    }
}

/// What a player can answer: a strip of leather with a leaf at its front.
void drawAnswer(Sketch& sketch, Details& details) {
    const double width = sketch.width(), height = sketch.height();
    const bool pressed = details.has("pressed"), grey = details.has("grey");
    // A pressed answer gets lighter, where a button gets darker. Grey takes precedence: it
    // replaces the brown of the leather, the gold of the stitches and the red of the leaf, and of
    // these only the leaf then ignores `pressed`.
    const Paint leather = (grey ? Paint{0x77685a} : Paint{0x6b4226}).lighter(pressed ? 0.2 : 0);
    const Sketch::Shape strip = Sketch::round(3, 3, width - 6, height - 9, 12);
    shadow(sketch, strip, 3);
    sketch.body(strip, leather, 3);
    sketch.outline(strip, 1.8, kInk.darker(0.2));
    const Sketch::Shape stitches = Sketch::round(8, 8, width - 16, height - 19, 8);
    sketch.outline(stitches, 1.3, (grey ? Paint{0xb5a894} : kGold.lighter(0.15)).with(pressed ? 1 : 0.75));
    mapleLeaf(sketch, {21, height / 2 - 2}, 8.5, -0.5, grey ? Paint{0xa89c8a} : kRed[pressed ? 3 : 2]);
}

/// A row of a list.
void drawRow(Sketch& sketch, Details& details) {
    const double width = sketch.width(), height = sketch.height();
    const bool pressed = details.has("pressed");
    const Sketch::Shape row = Sketch::round(3, 2, width - 6, height - 7, 7);
    shadow(sketch, row, 2.5);
    sketch.inside(
        row, [&] { sketch.wood(2, 2, width - 4, height - 6, kWood.lighter(pressed ? 0.25 : 0.05), 0.5); });
    sketch.outline(row, 1.8, kInk.darker(0.2));
    const Sketch::Shape hollow = Sketch::round(9, 8, width - 18, height - 19, 4);
    // The suffix keeps both numbers unsigned. The choice falls at run time, and braces refuse to
    // narrow an int that is not a constant, though they accept a literal that fits.
    sketch.fill(hollow, Paint{pressed ? 0x7a4824U : 0x57341cU}.with(0.88));
    // The shade is a rectangle, so it is cut to the round corners of the hollow.
    sketch.inside(hollow, [&] { innerShade(sketch, 9, 8, width - 18, 7); });
    if (pressed) {
        sketch.goldBorder(hollow, 1.8);
    } else {
        sketch.outline(hollow, 1.2, kGold.with(0.75));
    }
}

// ---- Bars and sliders

/// The empty bar, and with a colour what fills it; one lies exactly over the other.
void drawBar(Sketch& sketch, Details& details) {
    // `round` makes the ends nearly half circles. At a height of 20 it is 9: the bed, 19 high,
    // gets a radius of 9.4, and the groove, 15.6 high, one of 7.7.
    const double width = sketch.width(), height = sketch.height(), round = height / 2 - 1;
    if (details.has("empty")) {
        const Sketch::Shape bed = Sketch::round(0.5, 0.5, width - 1, height - 1, round + 0.4);
        sketch.fill(bed, kInk.darker(0.5));
        sketch.outline(Sketch::round(1.2, 1.2, width - 2.4, height - 2.4, round - 0.3), 1, kGold.with(0.85));
        // The groove uses the same inset of 2.2 as the filling below. Change both or neither,
        // otherwise the filling no longer covers it exactly.
        sketch.fade(Sketch::round(2.2, 2.2, width - 4.4, height - 4.4, round - 1.3), {0, 2}, {0x1c0f08},
                    {0, height - 2}, {0x5a4030});
        return;
    }
    const Paint paint = details.paint("colour", {0xd0402c});
    // The lower limit matters for thin bars: under a height of 5.6 the radius would drop below 0.5
    // and finally turn negative.
    const Sketch::Shape fill = Sketch::round(2.2, 2.2, width - 4.4, height - 4.4, std::max(0.5, round - 1.3));
    sketch.fade(fill, {0, 2}, paint.lighter(0.12), {0, height - 2}, paint.shaded(0.4));
    // The gleam takes 16 percent of the height, 3.2 units at 20, but at least 1 so that thin bars
    // keep it.
    sketch.fill(Sketch::round(4, 3.2, width - 8, std::max(1.0, height * 0.16), height * 0.08),
                {0xffffff, 0.42});
}

void drawKnob(Sketch& sketch, Details&) {
    sketch.body(Sketch::oval(50, 50, 40, 40), kGold.lighter(0.2), 9);
    sketch.outline(Sketch::oval(50, 50, 40, 40), 3, kInk);
    mapleLeaf(sketch, {50, 50}, 28, 0.2, kRed[2]);
    finishIcon(sketch);
}

/// A dot below pages, or a red one that calls for attention.
void drawDot(Sketch& sketch, Details& details) {
    const Paint paint = details.paint("colour", kLight);
    sketch.body(Sketch::oval(50, 50, 34, 34), paint, 10);
    sketch.outline(Sketch::oval(50, 50, 34, 34), 8, kInk);
    if (!details.has("flat")) sketch.fill(Sketch::oval(40, 38, 9, 6), {0xffffff, 0.8});
    // The glow is added last but goes under the dot, and takes the dot's own paint.
    if (details.has("glow")) sketch.beneath([&] { sketch.glow({50, 50}, 50, paint); });
}

// ---- Items

/// What lies under an item; the colour tells how fine it is.
void drawItemFrame(Sketch& sketch, Details& details) {
    static constexpr Paint kQualities[] = {{0x9a7a58}, {0xd8c8a4}, {0x74b04a}, {0x4a90d0},
                                           {0xa862cc}, {0xf0992e}, {0xe04436}};
    // Limited first, then cut to a whole number: 3.9 gives 3, -2 gives 0 and 9 gives 6. The 6.0 is
    // the last index of the seven paints, so a new quality has to raise it.
    const int quality = static_cast<int>(std::clamp(details.number("quality", 0), 0.0, 6.0));
    const Paint paint = kQualities[quality];
    const Sketch::Shape edge = Sketch::round(2, 2, 96, 96, 14), hollow = Sketch::round(11, 11, 78, 78, 8);
    sketch.body(edge, paint.darker(0.12), 3.5);
    sketch.outline(edge, 3, kInk.darker(0.3));
    // From pale at 46, 40 to brown further out, with some of the quality's paint in both, so the
    // ground keeps its shape and still shows how fine the item is.
    sketch.ball(hollow, {46, 40}, 66, Paint{0xf4e2b8}.mixed(paint, 0.38), Paint{0x6a4a30}.mixed(paint, 0.42));
    sketch.inside(hollow, [&] {
        // Shades along the top and the left edge make the hollow look sunken. They begin outside
        // it and are cut at its border.
        sketch.fade(Sketch::box(8, 9, 84, 14), {0, 10}, kInk.with(0.55), {0, 23}, kInk.with(0));
        sketch.fade(Sketch::box(9, 8, 12, 84), {10, 0}, kInk.with(0.35), {20, 0}, kInk.with(0));
    });
    sketch.outline(hollow, 2, kInk.with(0.85));
    sketch.outline(Sketch::round(6.4, 6.4, 87.2, 87.2, 11), 1.3, paint.lighter(0.6).with(0.8));
    // Qualities 0 to 2 have bare corners, 3 and 4 get golden diamonds, 5 and 6 jewels in their own
    // paint.
    if (quality < 3) return;
    for (const double x : {11.0, 89.0})
        for (const double y : {11.0, 89.0}) {
            if (quality < 5) {
                inked(sketch, Sketch::angular({{x, y - 7}, {x + 7, y}, {x, y + 7}, {x - 7, y}}),
                      kGold.lighter(0.25), 2);
            } else {
                jewel(sketch, {x, y}, 7.5, paint.lighter(0.15));
            }
        }
}

/// A glowing border around an item or a skill that is chosen.
void shiningEdge(Sketch& sketch, const Sketch::Shape& edge) {
    // The strokes lie over each other, so the light adds up towards the edge: 0.25 in the
    // outermost ring, about 0.44 where two overlap. The ink then covers the innermost, and two
    // narrower strokes make the bright core.
    for (const double width : {15.0, 11.0, 7.0}) sketch.outline(edge, width, kLight.with(0.25));
    sketch.outline(edge, 7, kInk);
    sketch.outline(edge, 4.4, {0xffb83a});
    sketch.outline(edge, 1.4, {0xfff3c0});
}

void drawSelection(Sketch& sketch, Details&) {
    shiningEdge(sketch, Sketch::round(8, 8, 84, 84, 12));
    for (const Spot corner : {Spot{9, 9}, {91, 9}, {9, 91}, {91, 91}}) sketch.sparkle(corner, 9);
}

/// The back of a playing card: a maple leaf on cloth. A marked one shines.
void drawCard(Sketch& sketch, Details& details) {
    const double width = sketch.width(), height = sketch.height();
    const Sketch::Shape card = Sketch::round(7, 6, width - 14, height - 14, 9);
    // The card spans 6 to height - 8, so its own middle lies one unit above that of the sketch.
    const Spot middle{width / 2, height / 2 - 1};
    shadow(sketch, card, 2.5);
    sketch.fill(card, kPaper.lighter(0.4));
    // The cut keeps cloth and corner leaves off the pale border, which is 7 units wide on each
    // side. The leaves start right at the corners of the cut.
    sketch.inside(Sketch::round(14, 13, width - 28, height - 28, 5), [&] {
        sketch.wash(Sketch::box(12, 11, width - 24, height - 24), kCloth.darker(0.15));
        for (const Spot corner :
             {Spot{14, 13}, {width - 14, 13}, {14, height - 15}, {width - 14, height - 15}})
            cornerLeaves(sketch, corner, middle);
    });
    sketch.goldBorder(Sketch::round(14, 13, width - 28, height - 28, 5), 2);
    // A light that fades to nothing at the rim sets the red leaf off from the red cloth. It has to
    // lie between the two.
    sketch.ball(Sketch::oval(middle.x, middle.y, 30, 30), middle, 30, kLight.with(0.55), kLight.with(0));
    mapleLeaf(sketch, middle, 24, 0, kRed[3]);
    sketch.outline(card, 1.8, kInk);
    // Uses the outline of the card itself and comes last, so the glow covers the plain border.
    if (details.has("marked")) shiningEdge(sketch, card);
}

/// A round place of wood and gold for a face or a sign.
void drawMedallion(Sketch& sketch, Details& details) {
    const Paint inside = details.paint("inside", {0xf2dcae});
    sketch.body(Sketch::oval(50, 50, 46, 46), kWood.lighter(0.08), 6);
    sketch.outline(Sketch::oval(50, 50, 46, 46), 2, kInk);
    sketch.goldBorder(Sketch::oval(50, 50, 39, 39), 3);
    // The circles step inwards: wood to 46, a gold line at 39, the ground to 36. The bright spot
    // sits up and to the left of the middle.
    sketch.ball(Sketch::oval(50, 50, 36, 36), {42, 38}, 50, inside.lighter(0.3), inside.shaded(0.35));
    sketch.outline(Sketch::oval(50, 50, 36, 36), 2, kInk.with(0.8));
    sketch.rim(1.2, kInk.darker(0.3));
    sketch.shadow(0, 2.4, 3, kNight.with(0.5));
}

// ---- What pops up over the world

void drawToastEdge(Sketch& sketch, Details&) {
    const double width = sketch.width(), middle = sketch.height() / 2;
    // One fade goes between two paints, so the line is made of two halves that meet in full gold.
    // At a width of 200 it grows until 80, stays full to 120 and is gone at 200. The brighter line
    // above it spans only 40 to 160.
    sketch.fade(Sketch::box(0, middle - 1.6, width / 2, 3.2), {0, 0}, kGold.with(0), {width * 0.4, 0}, kGold);
    sketch.fade(Sketch::box(width / 2, middle - 1.6, width / 2, 3.2), {width * 0.6, 0}, kGold, {width, 0},
                kGold.with(0));
    sketch.fade(Sketch::box(width * 0.2, middle - 1, width * 0.3, 1), {width * 0.2, 0}, kLight.with(0),
                {width * 0.5, 0}, {0xfff6d8});
    sketch.fade(Sketch::box(width * 0.5, middle - 1, width * 0.3, 1), {width * 0.5, 0}, {0xfff6d8},
                {width * 0.8, 0}, kLight.with(0));
    // Three diamonds, 12 apart and 10 wide, so 2 units stay free between them. The middle one is
    // red.
    for (const double part : {-1.0, 0.0, 1.0})
        inked(sketch,
              Sketch::angular({{width / 2 + part * 12, middle - 3},
                               {width / 2 + part * 12 + 5, middle},
                               {width / 2 + part * 12, middle + 3},
                               {width / 2 + part * 12 - 5, middle}}),
              part == 0 ? kRed[3] : kGold, 1);
}

void drawToastBody(Sketch& sketch, Details&) {
    const double width = sketch.width(), height = sketch.height();
    const double fading = width * 0.16;  // the text begins a little before its end
    // The halves touch at the middle without overlapping, because two translucent layers would
    // make a darker stripe there. Both have a cover of 0.82 at that point, so no seam shows.
    sketch.fade(Sketch::box(0, 0, width / 2, height), {0, 0}, kNight.with(0), {fading, 0}, kNight.with(0.82));
    sketch.fade(Sketch::box(width / 2, 0, width / 2, height), {width - fading, 0}, kNight.with(0.82),
                {width, 0}, kNight.with(0));
}

/// The light around what somebody has just won.
void drawShine(Sketch& sketch, Details&) {
    sketch.glow({50, 50}, 50, {0xffe07a, 0.9});
    for (int i = 0; i < 12; ++i)
        sketch.placed({50, 50}, i * 0.5236, 1, [&] {
            // Twelve rays, 30 degrees apart, which fill the circle. The odd ones reach out to 48,
            // the even ones to 36. The fade is the same for both, so the short ones end while
            // still faintly visible.
            sketch.fade(Sketch::angular({{0, 0}, {-5, i % 2 ? -48.0 : -36.0}, {5, i % 2 ? -48.0 : -36.0}}),
                        {0, -14}, {0xfff6c8, 0.9}, {0, -46}, {0xffd45a, 0});
        });
}

/// A soft light, which particles tint.
void drawGlow(Sketch& sketch, Details& details) {
    sketch.glow({50, 50}, 50, details.paint("colour", kLight));
}

/// Darkness with a round window in its middle.
void drawSpotlight(Sketch& sketch, Details& details) {
    const double cover = details.number("cover", 0.6);
    constexpr double kWindow = 30, kRim = 5;
    sketch.eachPixel([cover](double x, double y) {
        // 0 at the rim of the window and 1 five units further out. Inside it is negative, hence
        // the limits on both sides. At a distance of 32 it is 0.4, which with the default cover
        // gives 0.24.
        const double away = (std::hypot(x - 50, y - 50) - kWindow) / kRim;
        return kNight.with(cover * std::clamp(away, 0.0, 1.0));
    });
    sketch.outline(Sketch::oval(50, 50, kWindow + 1, kWindow + 1), 1.6, kLight.with(0.9));
}

/// Light around a round button.
void drawHalo(Sketch& sketch, Details&) {
    // Four outlines of one circle, each narrower and stronger than the last, add up to a soft
    // light. The widest reaches 41 + 8.5 = 49.5 and so just stays within the sketch.
    for (const auto& [width, cover] : {std::pair{17.0, 0.18}, {12.0, 0.3}, {7.0, 0.55}, {3.0, 0.9}})
        sketch.outline(Sketch::oval(50, 50, 41, 41), width, Paint{0xffd868}.with(cover));
    // Six sparkles, 60 degrees apart and alternating in size. The -0.5 turns the ring so that none
    // sits exactly at the right or the top.
    for (int i = 0; i < 6; ++i)
        sketch.sparkle({50 + 42 * std::cos(i * 1.0472 - 0.5), 50 + 42 * std::sin(i * 1.0472 - 0.5)},
                       i % 2 ? 7 : 4.5);
}

/// Rays, a wreath and a ribbon behind the news that somebody grew.
void drawTriumph(Sketch& sketch, Details&) {
    // The middle of the sketch. Half the height, y, is also the unit for the sizes below, so rays,
    // wreath and ribbon keep their proportions.
    const double x = sketch.width() / 2, y = sketch.height() / 2;
    sketch.glow({x, y}, y, {0xffd86a, 0.95});
    for (int i = 0; i < 20; ++i)
        sketch.placed({x, y}, i * 0.31416, 1, [&] {
            sketch.fade(
                Sketch::angular(
                    {{0, 0}, {-y * 0.09, -y * (i % 2 ? 0.98 : 0.8)}, {y * 0.09, -y * (i % 2 ? 0.98 : 0.8)}}),
                {0, 0}, {0xfff3b8, 0.95}, {0, -y}, {0xffc04a, 0});
        });
    for (const double side : {-1.0, 1.0})
        for (int i = 0; i < 10; ++i) {  // from the foot of the wreath upwards
            // The angle counts from the foot, 0.12, up to 2.37 near the top, so the wreath stays
            // open above. With y = 100 a branch starts about 64 below the middle and ends about 46
            // above it, 58 to the side.
            const double along = 0.12 + i * 0.25, away = y * 0.64;
            const Spot at{x + side * away * 1.3 * std::sin(along), y + away * std::cos(along)};
            // The direction in which the branch grows at this point, taken from the change of `at`
            // with `along` but without the stretch of 1.3. The leaves lean to either side of it.
            const double onwards = std::atan2(-std::sin(along), side * std::cos(along));
            // The product with side mirrors the colours as well: gold leaves lie on the outside of
            // both branches, red ones inside.
            for (const double lean : {-0.55, 0.55})
                sketch.leaf(at, y * 0.23, onwards + lean, lean * side > 0 ? kGold.lighter(0.35) : kRed[3]);
        }
    // With y = 100 these are 138 and 27. The ribbon's tips reach 1.14 * 138 = 157 from the middle,
    // so the sketch must be about 1.6 times as wide as high or they are cut off.
    const double half = y * 1.38, tall = y * 0.27;
    for (const double side : {-1.0, 1.0}) {
        inked(sketch,
              {{x + side * half * 0.7, y - tall * 0.5, kSharp},
               {x + side * half * 1.12, y - tall * 0.72, kSharp},
               {x + side * half * 1.02, y + tall * 0.35, kSharp},
               {x + side * half * 1.14, y + tall * 1.4, kSharp},
               {x + side * half * 0.7, y + tall * 1.5, kSharp}},
              kCloth.darker(0.22), 4);
        // The dark fold between tail and band. The band, drawn later, covers its upper part and
        // leaves what hangs below.
        sketch.fill(Sketch::angular({{x + side * half * 0.7, y + tall * 1.48},
                                     {x + side * half * 0.84, y + tall * 0.95},
                                     {x + side * half * 0.7, y + tall * 0.9}}),
                    kCloth.darker(0.65));
    }
    // The middle is raised at both edges, which bends the band upwards. The two golden lines
    // repeat the bend about 0.23 * tall inside it, so their numbers depend on these.
    const Sketch::Shape band = {{x - half * 0.84, y - tall * 0.85, kSharp},
                                {x, y - tall * 1.15},
                                {x + half * 0.84, y - tall * 0.85, kSharp},
                                {x + half * 0.84, y + tall, kSharp},
                                {x, y + tall * 0.75},
                                {x - half * 0.84, y + tall, kSharp}};
    inked(sketch, band, kCloth.lighter(0.05), 5);
    sketch.goldLine(
        {{x - half * 0.8, y - tall * 0.62}, {x, y - tall * 0.92}, {x + half * 0.8, y - tall * 0.62}}, 2);
    sketch.goldLine(
        {{x - half * 0.8, y + tall * 0.76}, {x, y + tall * 0.52}, {x + half * 0.8, y + tall * 0.76}}, 2);
}

}  // namespace

// The second value is 0 for functions that measure the sketch and 100 for those that count in
// fixed coordinates. The card has 100 too, although it asks for width and height.
const std::vector<Recipe> kFrameRecipes = {
    {"board", 0, drawBoard},
    {"letter", 0, drawLetter},
    {"slip", 0, drawSlip},
    {"ribbon", 0, drawRibbon},
    {"input", 0, drawInput},
    {"veil", 0, drawVeil},
    {"soft-shadow", 100, drawSoftShadow},
    {"news-strip", 0, drawNewsStrip},
    {"button", 0, drawButton},
    {"close-button", 100, drawCloseButton},
    {"tab", 0, drawTab},
    {"answer", 0, drawAnswer},
    {"row", 0, drawRow},
    {"bar", 0, drawBar},
    {"knob", 100, drawKnob},
    {"dot", 100, drawDot},
    {"item-frame", 100, drawItemFrame},
    {"selection", 100, drawSelection},
    {"card", 100, drawCard},
    {"medallion", 100, drawMedallion},
    {"toast-edge", 0, drawToastEdge},
    {"toast-body", 0, drawToastBody},
    {"shine", 100, drawShine},
    {"glow", 100, drawGlow},
    {"spotlight", 100, drawSpotlight},
    {"halo", 100, drawHalo},
    {"triumph", 0, drawTriumph},
};

}  // namespace drawings
