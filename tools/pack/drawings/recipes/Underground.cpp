#include <cmath>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"
#include "tools/pack/drawings/recipes/OnMaps.h"

// What stands in dungeons.
namespace drawings {

namespace {

// Heights and the cap grow with the sketch, while the stalk keeps its thickness. In a sketch of
// 100 by 100, foot is 91, top is 45 and wide is 42, so the cap spans x from 8 to 92 and rises to
// about y 5.
void drawGiantMushroom(Sketch& sketch, Details& details) {
    const double x = sketch.width() / 2, foot = sketch.height() - 9, wide = sketch.width() * 0.42;
    const Paint cap = details.paint("colour", {0x4fa89a}), stalk{0xece0cc};
    const double top = foot - sketch.height() * 0.46;
    inked(
        sketch,
        {{x - 6, top}, {x + 6, top}, {x + 7, foot - 12}, {x + 11, foot}, {x - 11, foot}, {x - 7, foot - 12}},
        stalk, 4);
    // Drawn after the stalk, because its underside sags to top + 10 and so hides the stalk's flat
    // upper end at top.
    inked(sketch,
          {{x - wide, top + 5},
           {x - wide * 0.82, top - wide * 0.5},
           {x - wide * 0.3, top - wide * 0.95},
           {x + wide * 0.3, top - wide * 0.95},
           {x + wide * 0.82, top - wide * 0.5},
           {x + wide, top + 5},
           {x, top + 10}},
          cap, 6);
    // The dots are given in fractions of wide, so they stay on the cap at any size: with wide 42,
    // {0.5, -0.28} lies 21 to the right of the middle and about 12 above top.
    for (const Spot dot : {Spot{-0.5, -0.35}, {0.05, -0.66}, {0.5, -0.28}, {-0.08, -0.16}})
        inked(sketch, Sketch::oval(x + dot.x * wide, top + dot.y * wide, wide * 0.14, wide * 0.11),
              cap.lighter(0.75), 1);
    finishOnMap(sketch);
    sketch.beneath([&] { sketch.glow({x, top}, sketch.width() * 0.48, cap.lighter(0.4).with(0.55)); });
    groundShadow(sketch, {x + 3, foot - 1}, wide * 0.7, 5);
}

void drawCrystals(Sketch& sketch, Details& details) {
    const double x = sketch.width() / 2, foot = sketch.height() - 8;
    const Paint paint = details.paint("colour", {0x8fb8e8});
    // The lean moves the shoulders and the tip but not the foot. Width is half the thickness, a
    // fifth of the height: a crystal 42 high reaches 8.4 to either side and has its shoulders 12.6
    // below the tip.
    const auto crystal = [&](double at, double height, double lean) {
        const double width = height * 0.2, top = foot - height;
        const Sketch::Shape shape = Sketch::angular({{at - width, foot},
                                                     {at - width + lean, top + width * 1.5},
                                                     {at + lean, top},
                                                     {at + width + lean, top + width * 1.5},
                                                     {at + width, foot}});
        inked(sketch, shape, paint, 3);
        // The bright left face begins 2 below the tip and ends at 0.8 of the half width, which
        // leaves a rim of the darker paint around it.
        sketch.fill(Sketch::angular({{at - width * 0.2, foot},
                                     {at + lean, top + 2},
                                     {at - width * 0.8 + lean, top + width * 1.6},
                                     {at - width * 0.8, foot}}),
                    paint.lighter(0.65).with(0.8));
    };
    // The outer two lean away from the middle and come first, so that the tall one stands in front
    // of them.
    crystal(x - 9, 26, -6);
    crystal(x + 10, 30, 6);
    crystal(x, 42, 1);
    finishOnMap(sketch);
    sketch.beneath([&] { sketch.glow({x, foot - 16}, 25, paint.lighter(0.4).with(0.6)); });
    groundShadow(sketch, {x + 2, foot}, 19, 5);
}

/// Seen from above: it lies on the floor.
void gear(Sketch& sketch, Spot middle, double radius, Paint paint) {
    Sketch::Shape wheel;
    // Small wheels get fewer teeth, so that these do not become too narrow: radius 22 has 12,
    // radius 14 has 8.
    const int teeth = radius > 20 ? 12 : 8;
    // Four points make a tooth, two at the full radius and two at 0.82 of it. The step is a
    // quarter turn divided by the teeth, so teeth * 4 points close the circle: 8 teeth give 32
    // points, 11.25 degrees apart.
    for (int i = 0; i < teeth * 4; ++i) {
        const double angle = i * 1.5708 / teeth, reach = i % 4 < 2 ? radius : radius * 0.82;
        wheel.push_back(
            {middle.x + reach * std::cos(angle), middle.y + reach * 0.86 * std::sin(angle), kSharp});
    }
    inked(sketch, wheel, paint, radius * 0.12);
    sketch.outline(Sketch::oval(middle.x, middle.y, radius * 0.62, radius * 0.53), 2, paint.shaded(0.5));
    // Five dark holes, 1.2566 radians or 72 degrees apart. Their ring is flattened from 0.42 to
    // 0.36, about the same 0.86 as the wheel; change one and the other has to follow.
    for (int i = 0; i < 5; ++i) {
        const double angle = i * 1.2566 + 0.4;
        inked(sketch,
              Sketch::oval(middle.x + radius * 0.42 * std::cos(angle),
                           middle.y + radius * 0.36 * std::sin(angle), radius * 0.13, radius * 0.11),
              paint.shaded(0.75), 0);
    }
    inked(sketch, Sketch::oval(middle.x, middle.y, radius * 0.17, radius * 0.14), paint.lighter(0.5), 1);
}

// The radius follows from the width alone. A sketch 64 wide gives 27, and the flattened wheel then
// needs about 23 above and below the middle, so the height may be somewhat smaller than the width.
void drawGear(Sketch& sketch, Details& details) {
    const double x = sketch.width() / 2, y = sketch.height() / 2;
    gear(sketch, {x, y}, x - 5, details.paint("colour", {0xc09048}));
    finishOnMap(sketch);
}

void drawGears(Sketch& sketch, Details&) {
    const double x = sketch.width() / 2, foot = sketch.height() - 9;
    inked(sketch, Sketch::round(x - 30, foot - 10, 60, 11, 3), {0x7a5030}, 2);
    // The wheels overlap, so their order decides which one is in front: the first two are about 30
    // apart, less than their radii of 22 and 14 together. Both reach down to the board, whose
    // upper edge is at foot - 10.
    gear(sketch, {x - 12, foot - 28}, 22, {0xd0a04c});
    gear(sketch, {x + 17, foot - 20}, 14, {0xb8743c});
    gear(sketch, {x + 13, foot - 45}, 11, {0xa8a098});
    finishOnMap(sketch);
    groundShadow(sketch, {x + 3, foot}, 34, 6);
}

void drawColumn(Sketch& sketch, Details& details) {
    const double x = sketch.width() / 2, foot = sketch.height() - 9;
    const Paint stone{0xcfc6b4};
    // A broken column is 46 high in any sketch. A whole one ends at y 13 whatever the height,
    // since foot is height - 9; that leaves room for the slab, which begins 8 higher.
    const double top = details.has("broken") ? foot - 46 : foot - sketch.height() + 22;
    inked(sketch,
          Sketch::angular({{x - 10, top},
                           {x - 2, top - 5},
                           {x + 4, top + 3},
                           {x + 10, top - 2},
                           {x + 11, foot - 8},
                           {x - 11, foot - 8}}),
          stone, 5);
    // The grooves begin below the lowest notch of the ragged edge, top + 3, and stop just above
    // the base slab at foot - 9.
    for (const double part : {-5.0, 0.5, 6.0})
        sketch.line({{x + part, top + 6}, {x + part, (top + foot) / 2}, {x + part, foot - 10}}, 2,
                    stone.shaded(0.45));
    if (!details.has("broken"))
        inked(sketch, Sketch::round(x - 15, top - 8, 30, 10, 2), stone.lighter(0.3), 2);
    inked(sketch, Sketch::round(x - 15, foot - 9, 30, 10, 2), stone, 2);
    sketch.foliage({x - 8, foot - 8}, 9, 5, kGreen);
    sketch.foliage({x + 9, top + 8}, 6, 8, kGreen);
    finishOnMap(sketch);
    groundShadow(sketch, {x + 4, foot}, 19, 5);
}

void drawCart(Sketch& sketch, Details& details) {
    const double x = sketch.width() / 2, foot = sketch.height() - 9;
    const Paint ore = details.paint("colour", {0xe0a848});
    // The ore comes before the box, which then covers its lower part. The last two lumps sit lower
    // and fill the gaps between the first three.
    for (const Spot at : {Spot{-15, -39}, {0, -44}, {15, -39}, {-7, -36}, {8, -36}})
        inked(sketch,
              Sketch::angular({{x + at.x - 9, foot + at.y + 5},
                               {x + at.x - 5, foot + at.y - 7},
                               {x + at.x + 6, foot + at.y - 6},
                               {x + at.x + 10, foot + at.y + 5}}),
              ore, 2);
    inked(
        sketch,
        Sketch::angular({{x - 32, foot - 36}, {x + 32, foot - 36}, {x + 24, foot - 10}, {x - 24, foot - 10}}),
        {0x8a6244}, 5);
    // The bands slant with the walls, as the box is wider above: the outer ones go from 19.2
    // beside the middle to 16. The rim drawn next covers their upper ends.
    for (const double part : {-16.0, 0.0, 16.0})
        sketch.stroke({{x + part * 1.2, foot - 34}, {x + part, foot - 12}}, 2.4, {0x5a5450});
    sketch.stroke({{x - 31, foot - 35}, {x + 31, foot - 35}}, 4, {0x6a6460});
    for (const double side : {-14.0, 14.0}) {
        inked(sketch, Sketch::oval(x + side, foot - 7, 8, 8), {0x6a6460}, 2);
        sketch.fill(Sketch::oval(x + side, foot - 7, 2.6, 2.6), {0xc8c0b8});
    }
    finishOnMap(sketch);
    groundShadow(sketch, {x + 3, foot}, 34, 6);
}

/// A track that runs up and down, and goes on in the next cell.
void drawRails(Sketch& sketch, Details&) {
    const double width = sketch.width(), height = sketch.height();
    // The step is a third of 32, so in a cell 32 high the sleepers lie at 4, 14.67 and 25.33, and
    // the next would be at 36, which is 4 in the cell below. Heights that are multiples of 32 keep
    // the track even across cells.
    for (double y = 4; y < height; y += 10.6667) {
        sketch.fill(Sketch::box(3, y + 1.4, width - 6, 5), kNight.with(0.35));
        inked(sketch, Sketch::round(3, y, width - 6, 5, 1), {0x7a5030}, 1);
    }
    // Each rail is a dark stroke with a narrower light one on it, which leaves a dark edge of 0.9
    // on both sides. The strokes overshoot the cell by 4, so their ends do not show at the seam.
    for (const double x : {8.0, width - 8})
        for (const auto& [wide, paint] : {std::pair{4.6, Paint{0x3a3434}}, {2.8, Paint{0xa8a09c}}})
            sketch.stroke({{x, -4}, {x, height + 4}}, wide, paint);
}

void drawFlags(Sketch& sketch, Details& details) {
    // The pole stands 8 left of the middle because the cloth flies up to 31 to its right. With top
    // at 8, the knob of radius 3.4 still fits above it.
    const double x = sketch.width() / 2 - 8, foot = sketch.height() - 8, top = 8;
    const Paint cloth = details.paint("colour", {0xd0482e});
    inked(sketch, Sketch::round(x - 2.6, top, 5.2, foot - top, 1), {0xa06c3c}, 1);
    inked(sketch,
          {{x + 2, top + 4, kSharp},
           {x + 16, top + 9},
           {x + 30, top + 6, kSharp},
           {x + 22, top + 17, kSharp},
           {x + 31, top + 28, kSharp},
           {x + 15, top + 30},
           {x + 2, top + 26, kSharp}},
          cloth, 4);
    mapleLeaf(sketch, {x + 13, top + 17}, 7, 0.2, cloth.lighter(0.7));
    inked(sketch, Sketch::oval(x, top - 1, 3.4, 3.4), kGold.lighter(0.2), 1);
    finishOnMap(sketch);
    groundShadow(sketch, {x + 2, foot}, 10, 4);
}

}  // namespace

const std::vector<Recipe> kUndergroundRecipes = {
    {"giant-mushroom", 0, drawGiantMushroom},
    {"crystals", 0, drawCrystals},
    {"gear", 0, drawGear},
    {"gears", 0, drawGears},
    {"column", 0, drawColumn},
    {"cart", 0, drawCart},
    {"rails", 0, drawRails},
    {"flags", 0, drawFlags},
};

}  // namespace drawings
