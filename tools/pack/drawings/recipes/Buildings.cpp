/*
 * Paints houses, a clock tower, the furniture of squares and gardens, and things on the water,
 * each as a recipe that fills a sketch. The first functions paint parts, such as roofs, windows,
 * doors and walls, which drawHouse puts together and some other recipes borrow. Positions are
 * mostly counted from the middle of the sketch and from foot, the ground line a few units above
 * its lower edge, with y growing downwards. Things are painted from back to front, since later
 * paint covers earlier paint. Where finishOnMap is used, it follows the last stroke of the thing
 * itself, and shadows or light on the ground come after it.
 */
#include <algorithm>
#include <cmath>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"
#include "tools/pack/drawings/recipes/OnMaps.h"

namespace drawings {

namespace {

// The wood of posts, beams and window bars; the lighter and darker woods of many parts are derived
// from it, so a change here shows in nearly every recipe.
constexpr Paint kBeam{0x6b4124};
// Only the default for houses whose details give no "walls".
constexpr Paint kPlaster{0xf0ddb4};
constexpr Paint kStone{0xb0a592};

/// Rows of round tiles, each over the one below.
void shingles(Sketch& sketch, const Sketch::Shape& roof, double left, double right, double top, double bottom,
              Paint paint) {
    // The roof is inked first as a ground, so that gaps between tiles show roof colour and not the
    // wall.
    inked(sketch, roof, paint, 6);
    sketch.inside(roof, [&] {
        int row = 0;
        // Rows go from the eave up to a little past the ridge. A tile is some 13 units high but
        // the rows are 8.5 apart, so each new row covers the upper part of the one below. On the
        // clock tower, 71 units high, this makes ten rows.
        for (double y = bottom; y > top - 8; y -= 8.5, ++row) {
            // Zero at the eave and one at the ridge, so the random lightening grows upwards. The
            // division needs bottom to differ from top.
            const double part = (bottom - y) / (bottom - top);
            // Odd rows start half a tile further right, so the joints do not line up. Rows begin
            // and end beyond the roof, and the clipping by inside trims them to its outline.
            for (double x = left - 6 + (row % 2 ? 5.5 : 0); x < right + 8; x += 11) {
                const Paint tile = paint.lighter(sketch.random(0, 0.26) * part + 0.05)
                                       .mixed(paint.shaded(0.25), sketch.random(0, 0.5));
                const Sketch::Shape shape = {{x, y - 11, kSharp},
                                             {x + 10.6, y - 11, kSharp},
                                             {x + 10.6, y - 2, kSharp},
                                             {x + 5.3, y + 2.6},
                                             {x, y - 2, kSharp}};
                sketch.fill(shape, tile);
                sketch.outline(shape, 0.9, paint.shaded(0.75).with(0.5));
                sketch.line({{x + 2, y - 8}, {x + 2.4, y - 5}, {x + 3, y - 2}}, 1.4,
                            tile.lighter(0.5).with(0.6));
            }
        }
        // Two shadows over the finished tiles: one along the eave, and one towards the right edge,
        // matching walls that are also darker on the right.
        sketch.fade(Sketch::box(left, bottom - 12, right - left, 16), {0, bottom - 12}, kNight.with(0),
                    {0, bottom + 2}, kNight.with(0.28));
        sketch.fade(Sketch::box(right - 44, top, 60, bottom - top + 4), {right - 44, 0}, kNight.with(0),
                    {right + 8, 0}, kNight.with(0.22));
    });
    // The outline is drawn again because the tiles have painted over the inner half of the first
    // one.
    sketch.outline(roof, 2, paint.shaded(0.85));
}

// Takes the same parameters as shingles so that roofOver can be given either.
void thatch(Sketch& sketch, const Sketch::Shape& roof, double left, double right, double top, double bottom,
            Paint straw) {
    inked(sketch, roof, straw, 8);
    sketch.inside(roof, [&] {
        // The strands are 11 to 17 long and the rows 11 apart, so even the shortest strand reaches
        // up to the next row and no bare stripe is left. Working upwards lets each row lie over
        // the tops of the one below.
        for (double y = bottom + 2; y > top; y -= 11) {
            for (double x = left - 4; x < right + 6; x += 2.6) {
                const double length = sketch.random(11, 17);
                sketch.line(
                    {{x, y - length},
                     {x + sketch.random(-1, 1), y - length / 2},
                     {x + sketch.random(-1.5, 1.5), y}},
                    2.4, (sketch.random(0, 1) < 0.45 ? straw.shaded(0.35) : straw.lighter(0.3)).with(0.75));
            }
            // A dark line under each row, sagging by 2 units in the middle, marks the layers. The
            // next row ends 11 units higher and leaves it visible.
            sketch.line({{left, y + 1}, {(left + right) / 2, y + 3}, {right, y + 1}}, 1.6,
                        straw.shaded(0.65).with(0.5));
        }
        sketch.fade(Sketch::box(right - 44, top, 60, bottom - top + 4), {right - 44, 0}, kNight.with(0),
                    {right + 8, 0}, kNight.with(0.25));
    });
    sketch.outline(roof, 2, straw.shaded(0.85));
}

// Shapes the roof from the walls' edges and hands the surface to cover. The eaves stick out 12
// units beyond the walls and the ridge ends 20 inside them, so the walls must stand more than 40
// apart. For walls at 20 and 130 the roof spans 8 to 142 and the ridge 40 to 110.
void roofOver(Sketch& sketch, double left, double right, double eave, double height, Paint paint,
              void (*cover)(Sketch&, const Sketch::Shape&, double, double, double, double, Paint)) {
    const double top = eave - height;
    const Sketch::Shape roof = {{left - 12, eave + 3, kSharp},  {left - 3, eave - height * 0.42},
                                {left + 13, top + 5},           {left + 20, top, kSharp},
                                {(left + right) / 2, top + 2},  {right - 20, top, kSharp},
                                {right - 13, top + 5},          {right + 3, eave - height * 0.42},
                                {right + 12, eave + 3, kSharp}, {(left + right) / 2, eave + 1}};
    cover(sketch, roof, left - 12, right + 12, top, eave + 2, paint);
    // The ridge board lies over the top edge, from 4 units above it to 3 below, and hides where
    // the cover ends.
    inked(sketch, Sketch::round(left + 16, top - 4, right - left - 32, 7, 3), paint.shaded(0.25), 2);
}

// The spot is the middle of the pane, and w and h are half its width and height. With size 16 the
// pane spans 8 to either side and the shutters reach about 14.7, so leave nearly twice the size in
// width.
void window(Sketch& sketch, Spot middle, double size, Paint shutters) {
    const double x = middle.x, y = middle.y, w = size * 0.5, h = size * 0.62;
    for (const double side : {-1.0, 1.0}) {
        inked(sketch,
              Sketch::angular({{x + side * w, y - h},
                               {x + side * (w + size * 0.42), y - h + 1},
                               {x + side * (w + size * 0.42), y + h},
                               {x + side * w, y + h}}),
              shutters, 2);
        for (double line = y - h + 4; line < y + h; line += 4)
            sketch.stroke({{x + side * (w + 1.5), line}, {x + side * (w + size * 0.36), line}}, 1,
                          shutters.shaded(0.6));
    }
    const Sketch::Shape pane = {{x - w, y + h, kSharp},
                                {x - w, y - h * 0.5},
                                {x, y - h * 1.12},
                                {x + w, y - h * 0.5},
                                {x + w, y + h, kSharp}};
    // Pale yellow above and amber below make the pane look lit from inside.
    sketch.fade(pane, {x, y - h}, {0xfff2b8}, {x, y + h}, {0xf2a848});
    sketch.fill(
        Sketch::angular({{x - w * 0.7, y - h * 0.4}, {x - w * 0.1, y - h * 0.7}, {x - w * 0.5, y + h * 0.6}}),
        {0xffffff, 0.4});
    sketch.stroke({{x, y - h}, {x, y + h}}, 1.6, kBeam);
    sketch.stroke({{x - w, y}, {x + w, y}}, 1.6, kBeam);
    // Drawn last, so that the frame covers the ends of the bars.
    sketch.outline(pane, 2.4, kBeam.darker(0.2));
}

// Works out w and h as window does, so it must get the same middle and size, or the box will not
// meet the lower edge of the pane.
void flowerBox(Sketch& sketch, Spot window, double size) {
    const double x = window.x, y = window.y, w = size * 0.5, h = size * 0.62;
    inked(sketch, Sketch::round(x - w - 3, y + h, w * 2 + 6, 6, 1.5), kBeam.lighter(0.12), 1);
    // With size 16 the plants stand at -8, -3.6, 0.8 and 5.2. Adding 99 keeps the number positive
    // before it is cut to a whole one: 91, 95 and 99 are odd and give red flowers, 104 is even and
    // gives a pale one.
    for (double along = -w; along <= w; along += 4.4) {
        sketch.leaf({x + along, y + h + 1}, 5, -1.5 + along * 0.05, kGreen[3]);
        smallFlower(sketch, {x + along, y + h - 2.5}, 1.6,
                    static_cast<int>(along + 99) % 2 ? Paint{0xe8563e} : Paint{0xfff0d0}, {0xffd060});
    }
}

// The spot is the middle of the threshold. A stone surround comes first, 4 units wider on each
// side and 5 higher, and the leaf is laid on it so that only a rim of stone stays.
void door(Sketch& sketch, Spot foot, double width, double height, Paint paint) {
    const double x = foot.x, y = foot.y, w = width / 2;
    inked(sketch,
          {{x - w - 4, y, kSharp},
           {x - w - 4, y - height * 0.62},
           {x, y - height - 5},
           {x + w + 4, y - height * 0.62},
           {x + w + 4, y, kSharp}},
          kStone.lighter(0.1), 3);
    const Sketch::Shape leaf = {{x - w, y, kSharp},
                                {x - w, y - height * 0.6},
                                {x, y - height},
                                {x + w, y - height * 0.6},
                                {x + w, y, kSharp}};
    inked(sketch, leaf, paint, 4);
    sketch.inside(leaf, [&] {
        for (double line = x - w + 5; line < x + w; line += 5.4)
            sketch.stroke({{line, y - height}, {line, y}}, 1.1, paint.shaded(0.6));
        // The iron bands start at the left edge and stop short of the right, where the knob is:
        // the door is hinged on the left.
        for (const double part : {0.22, 0.62})
            sketch.stroke({{x - w, y - height * part}, {x + w * 0.4, y - height * part}}, 2.6, {0x4a4044});
    });
    sketch.fill(Sketch::oval(x + w * 0.62, y - height * 0.4, 1.9, 1.9), kLight);
    // The step covers the feet of leaf and surround and reaches 4 units below the given spot, into
    // the margin that recipes leave under the ground line.
    inked(sketch, Sketch::round(x - w - 8, y - 2, width + 16, 6, 2), kStone, 2);
}

void wall(Sketch& sketch, double left, double right, double top, double bottom, Paint plaster) {
    const Sketch::Shape shape = Sketch::angular({{left, top}, {right, top}, {right, bottom}, {left, bottom}});
    sketch.wash(shape, plaster, 0.7);
    sketch.inside(shape, [&] {
        // The shadow under the eaves is strongest at the very top, most of which the roof then
        // covers; it has faded out 22 units down.
        sketch.fade(Sketch::box(left, top, right - left, 22), {0, top}, kNight.with(0.5), {0, top + 22},
                    kNight.with(0));
        sketch.fade(Sketch::box(right - 34, top, 36, bottom - top), {right - 34, 0}, kNight.with(0),
                    {right, 0}, kNight.with(0.25));
        // A course of stones along the foot, each 13 wide. It starts 4 units outside the wall and
        // runs past the right edge; the clipping cuts both ends.
        for (double x = left - 4; x < right; x += 13)
            inked(sketch, sketch.uneven(Sketch::round(x, bottom - 9, 13, 11, 3), 0.8),
                  kStone.mixed({0x8a8070}, sketch.random(0, 0.5)), 2);
    });
    sketch.outline(shape, 1.8, kInk);
    // The corner posts come after the outline and stop 9 units above the foot, so that they stand
    // on the stones and do not cover them.
    for (const double x : {left + 3, right - 3}) {
        sketch.stroke({{x, top}, {x, bottom - 9}}, 6, kBeam.shaded(0.6));
        sketch.stroke({{x, top}, {x, bottom - 9}}, 4.4, kBeam);
    }
}

void beam(Sketch& sketch, Spot from, Spot to) {
    // A wider dark stroke under a lighter one leaves a rim of 0.8 on each side, which stands in
    // for an outline.
    sketch.stroke({from, to}, 5, kBeam.shaded(0.6));
    sketch.stroke({from, to}, 3.4, kBeam.lighter(0.08));
}

// The spot is the foot, which is to be hidden by a roof painted afterwards; the stone top rises 34
// units above it.
void chimney(Sketch& sketch, Spot foot) {
    inked(sketch,
          Sketch::angular({{foot.x - 8, foot.y - 30},
                           {foot.x + 8, foot.y - 30},
                           {foot.x + 8, foot.y},
                           {foot.x - 8, foot.y}}),
          {0xa8664a}, 4);
    for (double y = foot.y - 24; y < foot.y; y += 6)
        sketch.stroke({{foot.x - 7, y}, {foot.x + 7, y}}, 1, Paint{0x6a3a2c}.with(0.7));
    inked(sketch, Sketch::round(foot.x - 10, foot.y - 34, 20, 7, 2), kStone, 2);
}

/// A board beside the door that shows what is sold inside.
void signboard(Sketch& sketch, Spot at, const std::string& shows) {
    // The sign's picture gets empty details of its own, so nothing asked of the house, such as its
    // colours, reaches it.
    Details plain({});
    sketch.stroke({{at.x - 16, at.y - 17}, {at.x + 14, at.y - 17}}, 3, kInk);
    for (const double side : {-8.0, 8.0})
        sketch.stroke({{at.x + side, at.y - 17}, {at.x + side, at.y - 11}}, 1.6, kInk);
    inked(sketch, Sketch::round(at.x - 14, at.y - 13, 28, 27, 6), {0xc08a4e}, 3);
    inked(sketch, Sketch::round(at.x - 11, at.y - 10, 22, 21, 4), {0xf6e6c0}, 2);
    // The picture is fitted into 19 units, a little less than the pale board of 22 by 21 behind
    // it.
    shownWithin(sketch, shows, plain, at, 19);
}

/// A gable over the front, with a window or a sign in it.
void gable(Sketch& sketch, double x, double foot, double width, double height, Paint plaster, Paint roof,
           const std::function<void(Spot)>& inside) {
    const double w = width / 2;
    inked(sketch, Sketch::angular({{x - w, foot}, {x, foot - height}, {x + w, foot}}), plaster, 3);
    // The callback paints what is in the gable at this point, after the plaster and before the
    // roof boards, so the boards cover anything that reaches too far out. The spot lies at 36
    // percent of the height, where the triangle is still wide.
    inside({x, foot - height * 0.36});
    for (const double side : {-1.0, 1.0})
        inked(sketch,
              Sketch::angular({{x, foot - height - 8},
                               {x, foot - height + 4},
                               {x + side * (w + 1), foot + 3},
                               {x + side * (w + 9), foot + 1}}),
              roof, 2);
    // The knob hides the joint where the two boards meet at the tip.
    inked(sketch, Sketch::oval(x, foot - height - 2, 4.4, 4.4), kGold.lighter(0.1), 2);
}

/// All houses: "floors", "roof", "walls", "door", "shows" for the sign; and what sets one apart: "straw",
/// "gable", "banner", "vines", "forge", "sails".
void drawHouse(Sketch& sketch, Details& details) {
    // The ground line leaves 10 units for the step, the grass and the shadow. Walls start 20 from
    // the edges, since the eaves take up 12 of these.
    const double width = sketch.width(), foot = sketch.height() - 10, x = width / 2;
    const double left = 20, right = width - 20, floor = 54;
    // Cut down to a whole number, so 2.9 gives two floors. The positions below count on at least
    // one.
    const int floors = static_cast<int>(details.number("floors", 1));
    const Paint roof = details.paint("roof", {0xb0502e}), plaster = details.paint("walls", kPlaster),
                wood = details.paint("door", {0x8a4a2a});
    const std::string shows = details.word("shows", "");
    const bool sails = details.has("sails"), forge = details.has("forge"), banner = details.has("banner");
    // The eave lies 12 units below the top of the walls, so the roof overlaps them. With one floor
    // and the default roof the ridge is 42 + 58 = 100 above the ground and the chimney's top 118,
    // so the sketch has to be 128 high or more.
    const double top = foot - floor * floors, eave = top + 12;
    const double roofHeight = details.number("roof-height", 58);

    // Painted before wall and roof: the roof hides the chimney's foot, which lies 16 units below
    // the ridge.
    chimney(sketch, {right - 34, eave - roofHeight + 16});
    wall(sketch, left, right, top, foot, plaster);
    // One beam between two floors, so a house with a single floor has none.
    for (int level = 1; level < floors; ++level)
        beam(sketch, {left, foot - floor * level}, {right, foot - floor * level});
    // Slanting braces run from near each corner at the foot to 12 units further inside under the
    // roof; multiplying by side turns both inwards.
    for (const double side : {-1.0, 1.0}) {
        const double outer = side < 0 ? left + 5 : right - 5;
        beam(sketch, {outer, foot - 12}, {outer - side * 12, top + 16});
    }
    const double spread = (right - left) * 0.31;
    const auto flowerWindow = [&](Spot middle) {
        constexpr double kSize = 16;
        // The shutters take a quarter of their colour from the roof, if mixed weighs its second
        // paint by the number, so they fit the house without a detail of their own.
        window(sketch, middle, kSize, roof.mixed({0x4f7a74}, 0.75));
        flowerBox(sketch, middle, kSize);
    };
    // The outer windows stand 31 percent of the wall's width from the middle and 29 units above
    // the base of their floor.
    for (int level = 0; level < floors; ++level)
        for (const double side : {-1.0, 1.0}) flowerWindow({x + side * spread, foot - floor * level - 29});
    // On the ground floor the door takes the middle, so only the floor above it gets a third
    // window; any higher floors keep two.
    if (floors > 1) flowerWindow({x, foot - floor - 29});
    door(sketch, {x, foot}, 27, 43, wood);

    if (forge) {
        // The fire is open to the street.
        const Sketch::Shape mouth = {{left + 10, foot - 4, kSharp},
                                     {left + 10, foot - 28},
                                     {left + 29, foot - 42},
                                     {left + 48, foot - 28},
                                     {left + 48, foot - 4, kSharp}};
        // The hearth is painted over the left window of the ground floor. On a sketch 200 wide
        // that window with its shutters spans about 36 to 65 and the stone surround 25 to 73.
        inked(sketch,
              {{left + 5, foot, kSharp},
               {left + 5, foot - 30},
               {left + 29, foot - 48},
               {left + 53, foot - 30},
               {left + 53, foot, kSharp}},
              {0x7d736c}, 4);
        sketch.fill(mouth, {0x2a1614});
        // Glow and flames are clipped to the opening, so the light does not spill over the stones.
        sketch.inside(mouth, [&] {
            sketch.glow({left + 29, foot - 12}, 28, {0xff8a2c, 0.95});
            flame(sketch, {left + 24, foot - 4}, 22, {0xf0702c}, {0xffd45a});
            flame(sketch, {left + 36, foot - 4}, 17, {0xf0702c}, {0xffd45a});
        });
    }
    // The roof follows the walls, windows and forge because its eaves hang over them. Thatch or
    // tiles is just a choice of function; the roof's shape is the same for both.
    roofOver(sketch, left, right, eave, roofHeight, roof, details.has("straw") ? thatch : shingles);
    if (details.has("gable"))
        gable(sketch, x, eave + 1, 58, 46, plaster, roof.shaded(0.2), [&](Spot at) {
            // With a banner the gable carries a crest with a maple leaf, otherwise a round window
            // with crossed bars. The cloths below hang from a house with a banner even if it has
            // no gable.
            if (banner) {
                inked(sketch, Sketch::oval(at.x, at.y, 11, 11), {0xfff2d2}, 2);
                mapleLeaf(sketch, at, 9, 0, kRed[2]);
            } else {
                inked(sketch, Sketch::oval(at.x, at.y, 8, 8), {0xffd98a}, 2);
                sketch.stroke({{at.x - 8, at.y}, {at.x + 8, at.y}}, 1.4, kBeam);
                sketch.stroke({{at.x, at.y - 8}, {at.x, at.y + 8}}, 1.4, kBeam);
            }
        });
    if (banner)
        for (const double side : {-1.0, 1.0}) {
            // The cloths hang on either side of the door, from 60 down to 24 units above the
            // ground. The middle point of the lower edge is 7 higher, which cuts the end into two
            // tails.
            const double at = x + side * 27;
            inked(sketch,
                  Sketch::angular({{at - 7, foot - floor * 1.0 - 6},
                                   {at + 7, foot - floor * 1.0 - 6},
                                   {at + 7, foot - 24},
                                   {at, foot - 31},
                                   {at - 7, foot - 24}}),
                  kCloth, 3);
            sketch.fill(Sketch::star({at, foot - 44}, 5, 2.4, 5), kLight);
        }
    // The sign hangs right of the door in front of what was painted so far; on a house with a
    // banner it covers part of the right cloth.
    if (!shows.empty()) signboard(sketch, {x + 33, foot - 35}, shows);
    if (details.has("vines"))
        for (int i = 0; i < 46; ++i) {
            // Leaves climb up the left corner and spread less the higher they are: the sideways
            // shift is full at the ground and half at 110 units. One leaf in four is red, 12 of
            // the 46.
            const double up = sketch.random(0, floor * floors + 14);
            sketch.leaf({left + 4 + sketch.random(-7, 12) * (1 - up / 220), foot - up}, sketch.random(6, 9),
                        sketch.random(0, 6.28), sketch.pick(i % 4 ? kGreen : kRed));
        }
    if (sails) {
        // The sails turn on a point 42 percent up the roof, so they come after the roof and
        // anything on it.
        const Spot hub{x, eave - roofHeight * 0.42};
        // One sail is described pointing straight up and placed four times, a quarter turn apart,
        // the first tilted by 0.42 radians. They reach 68 units from the hub, so the sketch needs
        // that much room around it.
        for (int i = 0; i < 4; ++i)
            sketch.placed(hub, 0.42 + i * 1.5708, 1, [&] {
                sketch.stroke({{0, 0}, {0, -68}}, 5, kInk);
                sketch.stroke({{0, 0}, {0, -68}}, 3, {0x9a6a3c});
                inked(sketch, Sketch::angular({{2, -14}, {19, -17}, {19, -67}, {2, -66}}), {0xf6ead0}, 3);
                for (double y = -24; y > -64; y -= 9) sketch.stroke({{2, y}, {19, y - 1}}, 1.2, {0x9a6a3c});
                sketch.stroke({{10, -16}, {10, -66}}, 1.2, {0x9a6a3c});
            });
        // Covers the crossing of the four poles.
        inked(sketch, Sketch::oval(hub.x, hub.y, 7.5, 7.5), kGold.lighter(0.1), 3);
    }
    for (const double side : {-1.0, 1.0}) {  // grass and flowers hide the foot of the walls
        const double at = side < 0 ? left + 6 : right - 6;
        // Plants in front of the forge would hide its fire, so that corner stays bare.
        if (forge && side < 0) continue;
        sketch.foliage({at, foot - 4}, 15, 8, kGreen);
        smallFlower(sketch, {at - 4, foot - 7}, 2, {0xfff0d0}, {0xf0b23e});
        smallFlower(sketch, {at + 6, foot - 4}, 2, {0xe8705a}, {0xffe08a});
    }
    finishOnMap(sketch);
    // Added after finishOnMap, which therefore works on the house without its shadow. The shadow
    // lies 5 units to the right, away from the light.
    groundShadow(sketch, {x + 5, foot}, width * 0.47, 9);
}

void drawClockTower(Sketch& sketch, Details&) {
    const double width = sketch.width(), foot = sketch.height() - 10, x = width / 2;
    const Paint stone{0xb7ab98}, roof{0x4f6f7a};
    // Heights are fixed and count from the top of the shaft, 150 above the ground. The tip of the
    // flagpole is another 136 up, so with the 10 below, the sketch has to be nearly 300 high.
    const double top = foot - 150;
    const Sketch::Shape tower =
        Sketch::angular({{x - 36, top}, {x + 36, top}, {x + 43, foot}, {x - 43, foot}});
    inked(sketch, tower, stone, 9);
    sketch.inside(tower, [&] {
        int row = 0;
        for (double y = top; y < foot; y += 11, ++row)
            for (double at = x - 50 + (row % 2 ? 9 : 0); at < x + 46; at += 18) {
                // One number decides the look of a stone, so the cases fit together: under 0.2 it
                // is outlined and dark, up to 0.55 only outlined, above 0.85 light without an
                // outline, and in between the plain wall shows.
                const double chance = sketch.random(0, 1);
                if (chance < 0.55)
                    sketch.outline(Sketch::round(at, y, 17, 10, 2), 1, stone.shaded(0.5).with(0.5));
                if (chance < 0.2) sketch.fill(Sketch::round(at, y, 17, 10, 2), stone.shaded(0.25).with(0.6));
                if (chance > 0.85) sketch.fill(Sketch::round(at, y, 17, 10, 2), stone.lighter(0.4).with(0.6));
            }
    });
    door(sketch, {x, foot}, 28, 44, {0x6f4a34});
    window(sketch, {x, foot - 72}, 13, {0x5f7a80});
    // The ledge hides the joint between the shaft and the wider clock room, which starts at the
    // same height.
    inked(sketch, Sketch::round(x - 47, top - 8, 94, 12, 3), stone.lighter(0.2), 3);
    inked(sketch,
          Sketch::angular({{x - 40, top - 58}, {x + 40, top - 58}, {x + 40, top - 8}, {x - 40, top - 8}}),
          stone.lighter(0.08), 7);
    // It has stopped at a quarter past three.
    const Spot clock{x, top - 33};
    inked(sketch, Sketch::oval(clock.x, clock.y, 22, 22), kGold.lighter(0.05), 4);
    inked(sketch, Sketch::oval(clock.x, clock.y, 17.5, 17.5), {0xfff4d8}, 3);
    for (int hour = 0; hour < 12; ++hour) {
        // Thirty degrees for each hour. Sine for x and negative cosine for y put hour 0 at the top
        // and run clockwise: hour 3 lands at {14, 0}, on the right. Every third mark is larger.
        const double angle = hour * 0.5236;
        sketch.fill(Sketch::oval(clock.x + 14 * std::sin(angle), clock.y - 14 * std::cos(angle),
                                 hour % 3 ? 0.9 : 1.6, hour % 3 ? 0.9 : 1.6),
                    kInk);
    }
    // The long thin hand points exactly at the three, for the quarter. The short thick one below
    // has moved on by about 8 degrees, as an hour hand does in fifteen minutes.
    sketch.stroke({clock, {clock.x + 12.5, clock.y}}, 2, kInk);
    sketch.stroke({clock, {clock.x + 8.2, clock.y + 1.2}}, 3, kInk);
    sketch.fill(Sketch::oval(clock.x, clock.y, 2.2, 2.2), kCloth);
    const Sketch::Shape cap = {{x - 50, top - 54, kSharp}, {x - 28, top - 76}, {x - 8, top - 112},
                               {x, top - 126, kSharp},     {x + 8, top - 112}, {x + 28, top - 76},
                               {x + 50, top - 54, kSharp}, {x, top - 57}};
    // The last numbers give shingles the range to fill, 71 units from tip to eave, and need to
    // agree with the outline above when the roof changes.
    shingles(sketch, cap, x - 50, x + 50, top - 126, top - 55, roof);
    sketch.stroke({{x, top - 124}, {x, top - 136}}, 2.4, kInk);
    inked(sketch, {{x, top - 137, kSharp}, {x + 18, top - 133}, {x, top - 127, kSharp}}, kCloth, 2);
    for (int i = 0; i < 60; ++i) {
        const double up = sketch.random(0, 130);
        // The shaft narrows from 43 to 36 over its height, and up * 0.05 lets the ivy follow this
        // slope. The spread shrinks as it climbs, and one leaf in three is red.
        sketch.leaf({x + 36 - up * 0.05 + sketch.random(-14, 8) * (1 - up / 180), foot - up},
                    sketch.random(6, 9), sketch.random(0, 6.28), sketch.pick(i % 3 ? kGreen : kRed));
    }
    finishOnMap(sketch);
    groundShadow(sketch, {x + 6, foot}, 56, 9);
}

// ---- What stands in squares and gardens

void drawWell(Sketch& sketch, Details&) {
    // Painted from the back: posts, bar, rope and bucket, then the ring with the water, the front
    // of the wall and last the roof. The ring hides the bottom of the bucket and the wall the feet
    // of the posts.
    const double x = sketch.width() / 2, foot = sketch.height() - 9;
    for (const double side : {-1.0, 1.0}) {
        inked(sketch,
              Sketch::angular({{x + side * 24 - 2.6, foot - 66},
                               {x + side * 24 + 2.6, foot - 66},
                               {x + side * 24 + 2.6, foot - 20},
                               {x + side * 24 - 2.6, foot - 20}}),
              kBeam.lighter(0.1), 2);
    }
    sketch.stroke({{x - 24, foot - 52}, {x + 24, foot - 52}}, 4, kBeam);
    sketch.stroke({{x, foot - 52}, {x, foot - 34}}, 1.6, {0xd8c090});
    inked(
        sketch,
        Sketch::angular({{x - 7, foot - 37}, {x + 7, foot - 37}, {x + 5.5, foot - 24}, {x - 5.5, foot - 24}}),
        {0xa8713e}, 2);
    inked(sketch, Sketch::oval(x, foot - 23, 31, 9), kStone.lighter(0.25), 3);
    sketch.fill(Sketch::oval(x, foot - 23, 24, 6), {0x24404a});
    inked(sketch,
          {{x - 31, foot - 22, kSharp},
           {x, foot - 13},
           {x + 31, foot - 22, kSharp},
           {x + 29, foot - 4},
           {x, foot + 3},
           {x - 29, foot - 4}},
          kStone, 5);
    // The joints follow the curve of the wall: stones two places from the middle sit 3.2 units
    // higher than the middle one. The second row is shifted by 5 so that its joints fall between
    // those of the first.
    for (int row = 0; row < 2; ++row)
        for (int i = -2; i <= 2; ++i)
            sketch.outline(
                Sketch::round(x + i * 12 - 6 + row * 5, foot - 13 + row * 8 - std::abs(i) * 1.6, 11, 7, 2),
                1.1, kStone.shaded(0.6).with(0.7));
    const Sketch::Shape roof = {{x - 39, foot - 60, kSharp},
                                {x - 22, foot - 74},
                                {x - 12, foot - 88, kSharp},
                                {x + 12, foot - 88, kSharp},
                                {x + 22, foot - 74},
                                {x + 39, foot - 60, kSharp},
                                {x, foot - 62}};
    shingles(sketch, roof, x - 39, x + 39, foot - 88, foot - 61, {0xb0502e});
    finishOnMap(sketch);
    groundShadow(sketch, {x + 3, foot}, 36, 8);
}

void drawFountain(Sketch& sketch, Details&) {
    const double x = sketch.width() / 2, foot = sketch.height() - 10;
    const Paint water{0x7fc8c4};
    // Paints one bowl with its water. Here y is the height of the rim's middle, and circles are
    // squashed to 0.3 of their width to look seen from above: a radius of 48 gives an oval 14.4
    // units up and down. The outer wall comes first, as the rim and water lie over its upper edge.
    const auto basin = [&](double y, double radius, double rim) {
        inked(sketch,
              {{x - radius, y, kSharp},
               {x, y + radius * 0.3},
               {x + radius, y, kSharp},
               {x + radius * 0.9, y + rim},
               {x, y + radius * 0.3 + rim},
               {x - radius * 0.9, y + rim}},
              kStone, rim * 0.3);
        inked(sketch, Sketch::oval(x, y, radius, radius * 0.3), kStone.lighter(0.35), 2);
        sketch.fade(Sketch::oval(x, y + 0.5, radius * 0.88, radius * 0.23), {x - radius, y},
                    water.lighter(0.35), {x + radius, y}, water.shaded(0.15));
        for (const double part : {0.3, 0.55, 0.78})
            sketch.outline(Sketch::oval(x, y + 0.6, radius * part, radius * part * 0.24), 1,
                           Paint{0xffffff}.with(0.55));
    };
    // The large bowl, the column, the small bowl and the top piece follow from below upwards, so
    // each stands in front of the water it rises from.
    basin(foot - 26, 48, 18);
    inked(sketch,
          {{x - 9, foot - 58},
           {x + 9, foot - 58},
           {x + 7, foot - 40},
           {x + 13, foot - 24},
           {x - 13, foot - 24},
           {x - 7, foot - 40}},
          kStone, 4);
    basin(foot - 62, 25, 8);
    inked(sketch, {{x - 5, foot - 86}, {x + 5, foot - 86}, {x + 7, foot - 63}, {x - 7, foot - 63}}, kStone,
          3);
    mapleLeaf(sketch, {x, foot - 92}, 12, 0, kGold.lighter(0.15));
    for (const double side : {-1.0, 1.0}) {
        // Three jets on each side: from the top into the small bowl, from its edge into the large
        // one, and a thinner one beside the column. They end near the water levels at foot - 62
        // and foot - 26, so moving a bowl means moving them.
        sketch.line({{x + side * 4, foot - 84}, {x + side * 14, foot - 82}, {x + side * 19, foot - 63}}, 3,
                    Paint{0xdff6f2}.with(0.95));
        sketch.line({{x + side * 22, foot - 60}, {x + side * 33, foot - 54}, {x + side * 37, foot - 27}}, 4,
                    Paint{0xdff6f2}.with(0.95));
        sketch.line({{x + side * 12, foot - 55}, {x + side * 18, foot - 44}, {x + side * 20, foot - 23}}, 3,
                    Paint{0xdff6f2}.with(0.85));
    }
    // The splashes lie 2 units below the ends of the jets that fall into the large bowl, at 37 and
    // 20 from the middle.
    for (const Spot splash : {Spot{-37, -25}, {37, -25}, {-20, -21}, {20, -21}})
        sketch.fill(Sketch::oval(x + splash.x, foot + splash.y, 5, 1.8), {0xffffff, 0.85});
    finishOnMap(sketch);
    groundShadow(sketch, {x + 4, foot}, 52, 9);
}

void drawStall(Sketch& sketch, Details& details) {
    const double width = sketch.width(), foot = sketch.height() - 9, x = width / 2;
    const Paint stripe = details.paint("colour", {0xd0482e});
    for (const double at : {14.0, width - 14})
        inked(sketch,
              Sketch::angular(
                  {{at - 2.4, foot - 66}, {at + 2.4, foot - 66}, {at + 2.4, foot}, {at - 2.4, foot}}),
              kBeam.lighter(0.15), 2);
    // The dark back of the stall; without it one would see the map between goods and awning.
    sketch.fill(
        Sketch::angular({{16, foot - 56}, {width - 16, foot - 56}, {width - 16, foot - 26}, {16, foot - 26}}),
        {0x54341e, 0.9});
    // Baskets with fruit, bread and pumpkins.
    const Paint goods[] = {{0xd8432e}, {0xe8a23a}, {0x86ab48}};
    for (int basket = 0; basket < 3; ++basket) {
        const double at = x + (basket - 1) * 27;
        // The fruit goes in before its basket, whose front then covers the lowest ones.
        for (const Spot fruit : {Spot{-8, -27}, {0, -30}, {8, -27}, {-4, -24}, {4, -24}})
            inked(sketch, Sketch::oval(at + fruit.x, foot + fruit.y - 2, 4.6, 4.4), goods[basket], 2);
        inked(
            sketch,
            Sketch::angular(
                {{at - 12.5, foot - 25}, {at + 12.5, foot - 25}, {at + 10, foot - 15}, {at - 10, foot - 15}}),
            {0xd0a05a}, 2);
        for (const double line : {-6.0, 0.0, 6.0})
            sketch.stroke({{at + line, foot - 24}, {at + line * 0.85, foot - 16}}, 1, {0x8a5f2c});
    }
    // The board is painted one unit larger than the counter on the sides and top and trimmed by
    // the clipping, which gives it straight edges. It also covers the lower ends of the baskets.
    sketch.inside(Sketch::angular({{9, foot - 17}, {width - 9, foot - 17}, {width - 9, foot}, {9, foot}}),
                  [&] { sketch.wood(8, foot - 18, width - 16, 19, {0xb07a42}, 0.5); });
    sketch.outline(Sketch::angular({{9, foot - 17}, {width - 9, foot - 17}, {width - 9, foot}, {9, foot}}),
                   1.8, kInk);
    // The awning, in stripes with a scalloped edge.
    const int stripes = 8;
    // With a width of 120 each of the eight stripes is 14 wide, with 4 units left free on both
    // sides.
    const double step = (width - 8) / stripes;
    for (int i = 0; i < stripes; ++i) {
        // The upper corners are drawn in towards the middle by 12 percent of their distance from
        // it, so the awning narrows upwards. The right corner of a stripe uses the same sum as the
        // left corner of the next, so no gap opens between them.
        const double at = 4 + i * step, in = (x - at) * 0.12, inNext = (x - at - step) * 0.12;
        const Paint paint = i % 2 ? Paint{0xfff0d4} : stripe;
        inked(sketch,
              {{at + in, foot - 86, kSharp},
               {at + step + inNext, foot - 86, kSharp},
               {at + step, foot - 60, kSharp},
               {at + step * 0.95, foot - 55},
               {at + step / 2, foot - 51},
               {at + step * 0.05, foot - 55},
               {at, foot - 60, kSharp}},
              paint, 2);
    }
    sketch.fade(Sketch::box(4, foot - 64, width - 8, 6), {0, foot - 64}, kNight.with(0), {0, foot - 58},
                kNight.with(0.18));
    finishOnMap(sketch);
    groundShadow(sketch, {x + 4, foot}, width * 0.48, 8);
}

void drawLantern(Sketch& sketch, Details&) {
    // The post stands 6 units left of the middle because the lantern hangs 16 to its right.
    const double foot = sketch.height() - 8, x = sketch.width() / 2 - 6;
    inked(sketch,
          {{x - 3, foot - 78},
           {x + 3, foot - 78},
           {x + 3.4, foot - 8},
           {x + 7, foot, kSharp},
           {x - 7, foot, kSharp},
           {x - 3.4, foot - 8}},
          kBeam.lighter(0.08), 2);
    sketch.stroke({{x, foot - 72}, {x + 10, foot - 80}, {x + 16, foot - 74}}, 4, kInk);
    sketch.stroke({{x, foot - 72}, {x + 10, foot - 80}, {x + 16, foot - 74}}, 2.2, kBeam);
    const Spot middle{x + 16, foot - 58};
    const Sketch::Shape body = Sketch::oval(middle.x, middle.y, 10.5, 11.5);
    sketch.ball(body, {middle.x - 1, middle.y + 2}, 13, {0xfff0a8}, {0xe8702c});
    // The ribs bulge with the paper: 3.5 from the middle at the ends and 8 at half height, inside
    // the body's 10.5.
    for (const double part : {-0.5, 0.0, 0.5})
        sketch.line({{middle.x + part * 7, middle.y - 10},
                     {middle.x + part * 16, middle.y},
                     {middle.x + part * 7, middle.y + 10}},
                    1.1, Paint{0xa8401c}.with(0.65));
    sketch.outline(body, 1.5, {0x8a3418});
    for (const double y : {middle.y - 13.5, middle.y + 9.5})
        inked(sketch, Sketch::round(middle.x - 5.5, y, 11, 4.4, 1), kBeam.darker(0.1), 1);
    for (const double side : {-2.0, 0.0, 2.0})
        sketch.stroke({{middle.x + side, middle.y + 14}, {middle.x + side, middle.y + 21}}, 1.2, kGold);
    finishOnMap(sketch);
    // The light is laid beneath the finished lantern, after finishOnMap, so it neither brightens
    // the post nor takes part in the finish.
    sketch.beneath([&] { sketch.glow(middle, 30, {0xffc050, 0.7}); });
    groundShadow(sketch, {x + 2, foot}, 14, 4.5);
}

void drawSignpost(Sketch& sketch, Details&) {
    const double foot = sketch.height() - 8, x = sketch.width() / 2;
    inked(sketch, {{x - 3.2, foot - 58}, {x + 3.2, foot - 58}, {x + 3.6, foot}, {x - 3.6, foot}},
          kBeam.lighter(0.1), 2);
    // The upper board points right and the lower one left; the tips are the points at x + 22 and x
    // - 20.
    inked(sketch,
          Sketch::angular({{x - 18, foot - 53},
                           {x + 14, foot - 54},
                           {x + 22, foot - 46},
                           {x + 14, foot - 38},
                           {x - 18, foot - 39}}),
          {0xc48c4e}, 3);
    inked(sketch,
          Sketch::angular({{x + 16, foot - 34},
                           {x - 12, foot - 35},
                           {x - 20, foot - 28},
                           {x - 12, foot - 21},
                           {x + 16, foot - 20}}),
          {0xb57c42}, 3);
    // Two strokes on each board suggest writing. Their height is fixed to the boards' middles, at
    // foot - 46 and foot - 28.
    for (const double y : {foot - 48.0, foot - 44.0})
        sketch.line({{x - 13, y}, {x, y - 0.6}, {x + 11, y}}, 1.7, kInk.with(0.75));
    for (const double y : {foot - 30.0, foot - 26.0})
        sketch.line({{x - 10, y}, {x, y + 0.6}, {x + 11, y}}, 1.7, kInk.with(0.75));
    sketch.foliage({x - 3, foot - 3}, 10, 5, kGreen);
    finishOnMap(sketch);
    groundShadow(sketch, {x + 2, foot}, 15, 4.5);
}

void drawCampfire(Sketch& sketch, Details&) {
    const double x = sketch.width() / 2, foot = sketch.height() - 12;
    // Three logs cross at one spot, each the same bar turned about its middle.
    for (const double turn : {-0.35, 0.35, 1.2})
        sketch.placed({x, foot - 4}, turn, 1,
                      [&] { inked(sketch, Sketch::round(-17, -4, 34, 8, 4), {0x7a4a2a}, 2); });
    // The two small flames stand behind the large one, which is painted last and starts 2 units
    // lower.
    flame(sketch, {x - 7, foot - 4}, 24, {0xe8602c}, {0xffc04a});
    flame(sketch, {x + 7, foot - 4}, 21, {0xe8602c}, {0xffc04a});
    flame(sketch, {x, foot - 2}, 36, {0xf0802c}, {0xffd45a});
    for (int i = 0; i < 9; ++i) {
        const double angle = i * 0.698;
        // Of nine stones 40 degrees apart the four at the back are left out. They come after the
        // flames and would lie over the fire; the five from 0 to 160 degrees form the front of the
        // ring.
        if (std::sin(angle) < -0.3) continue;
        inked(sketch, Sketch::oval(x + 20 * std::cos(angle), foot + 5 * std::sin(angle), 5, 4), {0x9a9084},
              2);
    }
    finishOnMap(sketch);
    // The fire throws light on the ground, so a glow takes the place of the shadow that most other
    // recipes add here.
    sketch.beneath([&] { sketch.glow({x, foot - 10}, 34, {0xffa040, 0.65}); });
}

void drawHaystack(Sketch& sketch, Details&) {
    const double x = sketch.width() / 2, foot = sketch.height() - 9;
    const Paint straw{0xe2b550};
    const Sketch::Shape heap = {{x - 32, foot, kSharp}, {x - 34, foot - 18}, {x - 22, foot - 40},
                                {x, foot - 52},         {x + 22, foot - 40}, {x + 34, foot - 18},
                                {x + 32, foot, kSharp}, {x, foot + 3}};
    inked(sketch, heap, straw, 8);
    sketch.inside(heap, [&] {
        for (int i = 0; i < 240; ++i) {
            // Straws start anywhere in the box around the heap, and the clipping drops what falls
            // outside its outline.
            const Spot at{x + sketch.random(-34, 34), foot - sketch.random(-2, 52)};
            // Straws lean outwards the further they are from the middle: at 30 units the lower end
            // is 5.4 further out, in the middle it hangs straight.
            const double lean = (at.x - x) * 0.18;
            sketch.line({at, {at.x + lean * 0.4, at.y + 5}, {at.x + lean, at.y + 10}}, 1.8,
                        (i % 2 ? straw.shaded(0.42) : straw.lighter(0.5)).with(0.7));
        }
    });
    // The fork is painted after the heap, so it leans on its front; the three prongs start
    // together near the handle's upper end and spread by 4.
    sketch.stroke({{x + 16, foot - 58}, {x + 6, foot - 26}}, 3, {0x8a5a32});
    for (const double side : {-4.0, 0.0, 4.0})
        sketch.stroke({{x + 16, foot - 56}, {x + 17 + side, foot - 66}}, 1.6, {0x8b8d8a});
    finishOnMap(sketch);
    groundShadow(sketch, {x + 4, foot}, 39, 8);
}

void drawPumpkins(Sketch& sketch, Details&) {
    const double foot = sketch.height() - 9, middle = sketch.width() / 2;
    const auto pumpkin = [&](Spot at, double size) {
        const Paint orange{0xe8842c};
        // The order is from the outer ribs to the middle one, so that each lies over its outer
        // neighbour. The outer ribs get almost no lightening, 0.1 - 0.66 * 0.15 = 0.001, and the
        // middle one 0.1, which rounds the shape. A rib further out than 0.66 would make the
        // number negative.
        for (const double part : {-0.66, 0.66, -0.34, 0.34, 0.0})
            inked(sketch, Sketch::oval(at.x + part * size, at.y - size * 0.66, size * 0.48, size * 0.72),
                  orange.lighter(0.1 - std::abs(part) * 0.15), size * 0.2);
        sketch.stroke(
            {{at.x, at.y - size * 1.3}, {at.x + 1.5, at.y - size * 1.6}, {at.x + 4.5, at.y - size * 1.75}},
            3.4, {0x5f7a34});
    };
    // The one behind comes first: it stands 6 units higher and is smaller, and the front one
    // covers its left side.
    pumpkin({middle + 11, foot - 6}, 10);
    pumpkin({middle - 8, foot}, 13);
    sketch.leaf({middle + 2, foot - 2}, 13, 0.15, kGreen[3]);
    sketch.leaf({middle + 3, foot - 2}, 11, -0.7, kGreen[2]);
    finishOnMap(sketch);
    groundShadow(sketch, {middle + 3, foot}, 24, 6);
}

void drawBarrels(Sketch& sketch, Details&) {
    const double foot = sketch.height() - 9, middle = sketch.width() / 2;
    // The spot is the middle of the bottom. The barrel is twice its size high and nearly as wide
    // at the belly, and the lid adds 0.24 of the size above.
    const auto barrel = [&](Spot at, double size) {
        const Paint wood{0xb0743e};
        const Sketch::Shape shape = {
            {at.x - size * 0.7, at.y - size * 2}, {at.x + size * 0.7, at.y - size * 2},
            {at.x + size * 0.98, at.y - size},    {at.x + size * 0.7, at.y, kSharp},
            {at.x, at.y + size * 0.16},           {at.x - size * 0.7, at.y, kSharp},
            {at.x - size * 0.98, at.y - size}};
        inked(sketch, shape, wood, size * 0.35);
        sketch.inside(shape, [&] {
            for (const double part : {-0.45, -0.1, 0.28})
                sketch.line({{at.x + size * part, at.y - size * 2},
                             {at.x + size * part * 1.35, at.y - size},
                             {at.x + size * part, at.y}},
                            1.3, wood.shaded(0.6));
            // The hoops are drawn a little wider than the belly, 1.05 against 0.98, and the
            // clipping ends them exactly at the staves. They sag in the middle like the rounded
            // bottom, and a short light stroke on the left gives them a shine.
            for (const double up : {0.42, 1.55}) {
                sketch.stroke({{at.x - size * 1.05, at.y - size * up},
                               {at.x, at.y - size * up + size * 0.16},
                               {at.x + size * 1.05, at.y - size * up}},
                              3.4, {0x55504e});
                sketch.stroke({{at.x - size * 0.7, at.y - size * up},
                               {at.x - size * 0.2, at.y - size * up + size * 0.1}},
                              1.2, {0xb8b4ac});
            }
        });
        inked(sketch, Sketch::oval(at.x, at.y - size * 2, size * 0.72, size * 0.24), wood.lighter(0.35), 1.5);
    };
    barrel({middle + 9, foot - 7}, 13);
    barrel({middle - 8, foot}, 14);
    finishOnMap(sketch);
    groundShadow(sketch, {middle + 3, foot}, 26, 6);
}

// ---- On the water

enum class Way { Across, Upright };  ///< How the planks lie, as one sees them.

// Lays boards side by side until the area is full. Across stacks lying boards downwards, Upright
// sets standing ones from left to right, so the side to be filled is the height in one case and
// the width in the other.
void planks(Sketch& sketch, double x, double y, double width, double height, Way way) {
    const double length = way == Way::Across ? height : width;
    // The last board takes what is left, and a rest of one unit or less is left open, so no board
    // gets a size of zero or below. For 50 units there are five: four of 10.06 and one of 6.76,
    // each followed by a gap of 0.6.
    for (double along = 0; along + 1 < length; along += 10.66) {
        // Each board sticks out or falls short by the same random amount at both ends, up to 1.5
        // units, so callers should keep that much margin.
        const double size = std::min(10.66, length - along) - 0.6, out = sketch.random(-1.5, 1.5);
        const Paint paint = Paint{0xb98850}.darker(sketch.random(0, 0.22));
        if (way == Way::Across) {
            sketch.wood(x - out, y + along, width + out * 2, size, paint, 0.8);
            sketch.outline(Sketch::box(x - out, y + along, width + out * 2, size), 1, kInk.with(0.7));
        } else {
            sketch.wood(x + along, y - out, size, height + out * 2, paint, 0.8);
            sketch.outline(Sketch::box(x + along, y - out, size, height + out * 2), 1, kInk.with(0.7));
        }
    }
}

// The spot is the middle of the post's lower end; the pale oval on top is the cut wood, seen from
// above.
void post(Sketch& sketch, Spot foot, double height) {
    inked(sketch,
          {{foot.x - 4, foot.y - height},
           {foot.x + 4, foot.y - height},
           {foot.x + 4.4, foot.y},
           {foot.x - 4.4, foot.y}},
          kBeam.lighter(0.14), 2);
    inked(sketch, Sketch::oval(foot.x, foot.y - height, 4.6, 2.6), {0xd0a468}, 1);
}

/// Leads over the water from above to below.
void drawBridge(Sketch& sketch, Details&) {
    const double width = sketch.width(), height = sketch.height();
    // The shadow on the water goes first, shifted right and down from the deck, so that only a
    // strip of it shows.
    sketch.fill(Sketch::box(8, 12, width - 10, height - 20), kNight.with(0.28));
    planks(sketch, 8, 4, width - 16, height - 8, Way::Across);
    for (const double x : {8.0, width - 8}) {
        // For each rail the shadow on the planks, the ink, the wood and a line of light are laid
        // on top of one another in this order.
        sketch.stroke({{x + 2, 4}, {x + 2, height - 6}}, 3, kNight.with(0.3));
        sketch.stroke({{x, 2}, {x, height - 12}}, 6, kInk);
        sketch.stroke({{x, 2}, {x, height - 12}}, 4, {0xa87444});
        sketch.stroke({{x - 1, 2}, {x - 1, height - 12}}, 1.2, {0xe0b880});
        // Posts stand every 40 units, and the minimum keeps the last one inside the sketch: with a
        // height of 100 the feet are at 20, 60 and 97, where the last would otherwise be at 100.
        for (double y = 16; y < height; y += 40) post(sketch, {x, std::min(y + 4, height - 3)}, 17);
    }
}

void drawJetty(Sketch& sketch, Details&) {
    const double width = sketch.width(), height = sketch.height();
    sketch.fill(Sketch::box(4, 14, width - 8, height - 18), {0x1f4448, 0.4});
    // The front posts come before the planks, which cover their upper ends: a post reaches up to
    // height - 19 and the deck down to about height - 12.
    for (double x = 14; x < width; x += 54) post(sketch, {x, height - 1}, 18);
    planks(sketch, 2, 6, width - 6, height - 18, Way::Upright);
    // The posts at the back edge come after the planks and stand in front of them, at the same x
    // as the front ones.
    for (double x = 14; x < width; x += 54) post(sketch, {x, 14}, 14);
    // The rope is written out for posts at 14, 68, 122, 176 and 230: it touches y = 4 at each and
    // hangs to 9 halfway between. A new distance between the posts needs new points here.
    sketch.stroke({{14, 4}, {40, 9}, {68, 4}, {95, 9}, {122, 4}, {149, 9}, {176, 4}, {203, 9}, {230, 4}}, 1.8,
                  {0xe6d0a0});
}

void drawBoat(Sketch& sketch, Details& details) {
    const double width = sketch.width(), foot = sketch.height() - 8, x = width / 2;
    const Paint hull = details.paint("colour", {0xb8522e});
    // The inside of the far wall goes first, then benches and oar, and the near side of the hull
    // last. Both shapes pass through {x, foot - 10}, where the hull's upper edge meets the inside.
    inked(sketch,
          {{6, foot - 26, kSharp},
           {x, foot - 19},
           {width - 6, foot - 28, kSharp},
           {width - 16, foot - 17},
           {x, foot - 10},
           {16, foot - 16}},
          {0x7a4a28}, 2);
    for (const double at : {x - 18, x + 16})
        inked(sketch,
              Sketch::angular(
                  {{at - 4, foot - 24}, {at + 4, foot - 24}, {at + 5, foot - 13}, {at - 5, foot - 13}}),
              {0xc8955a}, 2);
    sketch.stroke({{x + 2, foot - 20}, {x + 34, foot - 38}}, 3, kInk);
    sketch.stroke({{x + 2, foot - 20}, {x + 34, foot - 38}}, 1.8, {0xd8b078});
    inked(sketch,
          {{4, foot - 28, kSharp},
           {14, foot - 17},
           {x, foot - 10},
           {width - 14, foot - 18},
           {width - 4, foot - 30, kSharp},
           {width - 14, foot - 6},
           {x, foot + 2},
           {16, foot - 4}},
          hull, 5);
    sketch.stroke(
        {{7, foot - 24}, {20, foot - 14}, {x, foot - 8}, {width - 20, foot - 15}, {width - 7, foot - 25}},
        2.4, {0xf6e2b4});
    // The foam lies over the bottom of the hull, so the boat seems to sit in the water. There is
    // no ground shadow for the same reason.
    sketch.fill({{10, foot + 1}, {x, foot - 2}, {width - 10, foot + 1}, {x, foot + 6}}, {0xe6f6ee, 0.6});
    finishOnMap(sketch);
}

}  // namespace

// The names are what a list of pictures asks for. These recipes take their measures from
// sketch.width() and sketch.height() and carry 0 as their number, unlike the beasts with a fixed
// layout. All painters share one signature, so those without details still accept them.
const std::vector<Recipe> kBuildingRecipes = {
    {"house", 0, drawHouse},       {"clock-tower", 0, drawClockTower},
    {"well", 0, drawWell},         {"fountain", 0, drawFountain},
    {"stall", 0, drawStall},       {"lantern", 0, drawLantern},
    {"signpost", 0, drawSignpost}, {"campfire", 0, drawCampfire},
    {"haystack", 0, drawHaystack}, {"pumpkins", 0, drawPumpkins},
    {"barrels", 0, drawBarrels},   {"bridge", 0, drawBridge},
    {"jetty", 0, drawJetty},       {"boat", 0, drawBoat},
};

}  // namespace drawings
