/*
 * Draws the building blocks of icons: finishing strokes, motifs such as leaves, flames and drops,
 * and the looks of the five makes. Shapes are laid out as fractions of a radius around a centre,
 * or in unit coordinates that Sketch::placed moves, turns and scales; y grows downwards. A Make is
 * looked up by name and carries colours and a pointer to a sign function, which paints its sign in
 * fixed colours. The functions paint straight onto the sketch they are given, so the order of
 * calls decides what covers what.
 */
#include "tools/pack/drawings/recipes/Icon.h"

#include <cmath>
#include <map>
#include <stdexcept>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"

namespace drawings {

void inked(Sketch& sketch, const Sketch::Shape& shape, Paint paint, double depth) {
    sketch.body(shape, paint, depth);
    sketch.outline(shape, 1.7, paint.shaded(0.85).with(0.9));
}

void finishIcon(Sketch& sketch) {
    sketch.rim(2.3, kInk.darker(0.2));
    sketch.shadow(1.5, 4, 5, kNight.with(0.5));
}

void shownWithin(Sketch& sketch, const std::string& name, Details& details, Spot centre, double width) {
    // The lookup comes before any painting, so an unknown name throws and leaves the target sheet
    // as it was.
    const Recipe* recipe = findRecipe(name);
    if (!recipe) throw std::runtime_error("no recipe draws a \"" + name + "\" to show");
    constexpr int kPixels = 160;  // enough to stay sharp wherever it is shown
    // The other recipe paints on a sheet of its own, laid out in its own units, so its positions
    // need no conversion before the stamp scales the picture.
    Sketch picture(kPixels, kPixels, 1, recipe->units);
    recipe->draw(picture, details);
    sketch.stamp(picture, centre, width);
}

void jewel(Sketch& sketch, Spot centre, double radius, Paint paint) {
    const auto at = [&](double angle, double part) {
        return Spot{centre.x + radius * part * std::cos(angle), centre.y + radius * part * std::sin(angle),
                    kSharp};
    };
    constexpr int kFaces = 8;
    constexpr double kStep = 6.28318 / kFaces;
    Sketch::Shape table, edge;
    for (int i = 0; i < kFaces; ++i) {
        // The half step turns the stone so that it has flat sides at the top, bottom, left and
        // right instead of corners.
        const double from = (i + 0.5) * kStep, to = from + kStep;
        // The light comes from the upper left. For i = 0 the face looks to the lower right, lit is
        // about -1 and the paint is shaded by 0.5; for i = 4 lit is about 1 and it is lightened by
        // 0.5.
        const double lit = -std::cos((from + to) / 2 - 0.785);  // 1 towards the light
        const Paint face = lit > 0 ? paint.lighter(0.5 * lit) : paint.shaded(-0.5 * lit);
        sketch.fill({at(from, 1), at(to, 1), at(to, 0.55), at(from, 0.55)}, face);
        // The table reaches to 0.56 while the faces stop at 0.55, so the two overlap and no gap
        // shows between them.
        table.push_back(at(from, 0.56));
        edge.push_back(at(from, 1));
    }
    sketch.fade(table, {centre.x - radius, centre.y - radius}, paint.lighter(0.55),
                {centre.x + radius * 0.7, centre.y + radius * 0.7}, paint.shaded(0.15));
    sketch.fill(Sketch::oval(centre.x - radius * 0.25, centre.y - radius * 0.28, radius * 0.2, radius * 0.12),
                {0xffffff, 0.9});
    sketch.outline(edge, radius * 0.14, paint.shaded(0.8));
}

void mapleLeaf(Sketch& sketch, Spot centre, double radius, double turn, Paint paint) {
    const Sketch::Shape half = {
        {0, -1, kSharp},       {0.14, -0.62},        {0.3, -0.66, kSharp}, {0.26, -0.3}, {0.38, -0.3, kSharp},
        {0.62, -0.52, kSharp}, {0.66, -0.36},        {0.96, -0.3, kSharp}, {0.8, -0.1},  {0.88, 0.04, kSharp},
        {0.5, 0.24},           {0.56, 0.42, kSharp}, {0.06, 0.36, kSharp}};
    Sketch::Shape leaf = half;
    const Sketch::Shape other = Sketch::mirrored(half, 0);
    // The mirrored half is added backwards to carry the outline on up the other side. Its first
    // point, the tip on the axis, is left out because the leaf already begins there: 13 + 12
    // points.
    leaf.insert(leaf.end(), other.rbegin(), other.rend() - 1);
    sketch.placed(centre, turn, radius, [&] {
        // The stem goes first, so that the blade covers its upper end.
        sketch.stroke({{0, 0.3}, {0.04, 0.6}, {0.1, 0.95}}, 0.11, paint.shaded(0.5));
        sketch.body(leaf, paint, 0.16);
        for (const Spot tip : {Spot{0, -0.75}, {0.66, -0.24}, {-0.66, -0.24}})
            sketch.line({{0, 0.34}, {tip.x / 2, (tip.y + 0.3) / 2}, tip}, 0.08, paint.shaded(0.45).with(0.8));
    });
}

void flame(Sketch& sketch, Spot foot, double height, Paint outer, Paint inner) {
    const Sketch::Shape tongue = {
        {0, 0},         {-0.3, -0.1},       {-0.36, -0.36}, {-0.2, -0.6}, {-0.16, -0.78, kSharp},
        {-0.02, -0.66}, {0.06, -1, kSharp}, {0.3, -0.6},    {0.38, -0.3}, {0.28, -0.08}};
    sketch.placed(foot, 0, height, [&] {
        sketch.body(tongue, outer, 0.06);
        // Both inner tongues are scaled from the full height, not from one another: at a height of
        // 100 they are 62 and 34 high.
        sketch.placed({0, -0.01}, 0, 0.62, [&] { sketch.fill(tongue, inner); });
        sketch.placed({0.01, -0.02}, 0, 0.34, [&] { sketch.fill(tongue, inner.lighter(0.75)); });
    });
}

void drop(Sketch& sketch, Spot centre, double radius, Paint paint) {
    const double x = centre.x, y = centre.y, r = radius;
    // The tip lies 1.35 radii above the centre but the bottom only one radius below it, so callers
    // that need the drop to fit a circle must pass less.
    inked(sketch,
          {{x, y - r * 1.35, kSharp},
           {x + r * 0.6, y - r * 0.3},
           {x + r * 0.75, y + r * 0.4},
           {x, y + r},
           {x - r * 0.75, y + r * 0.4},
           {x - r * 0.6, y - r * 0.3}},
          paint);
    sketch.fill(Sketch::oval(x - r * 0.3, y + r * 0.2, r * 0.14, r * 0.26), {0xffffff, 0.85});
}

void heart(Sketch& sketch, Spot centre, double radius, Paint paint) {
    const double x = centre.x, y = centre.y, r = radius;
    inked(sketch,
          {{x, y - r * 0.5, kSharp},
           {x + r * 0.5, y - r * 0.92},
           {x + r, y - r * 0.4},
           {x + r * 0.72, y + r * 0.25},
           {x, y + r, kSharp},
           {x - r * 0.72, y + r * 0.25},
           {x - r, y - r * 0.4},
           {x - r * 0.5, y - r * 0.92}},
          paint);
    sketch.placed({x - r * 0.5, y - r * 0.5}, -0.6, r, [&] {
        sketch.fill(Sketch::oval(0, 0, 0.22, 0.13), {0xffffff, 0.8});
    });
}

void paw(Sketch& sketch, Spot centre, double radius, Paint paint) {
    sketch.placed(centre, 0, radius, [&] {
        sketch.fill({{0, -0.05},
                     {0.42, 0.2},
                     {0.52, 0.62},
                     {0.2, 0.7},
                     {0, 0.62},
                     {-0.2, 0.7},
                     {-0.52, 0.62},
                     {-0.42, 0.2}},
                    paint);
        for (const Spot toe : {Spot{-0.68, 0}, {-0.27, -0.42}, {0.27, -0.42}, {0.68, 0}})
            sketch.fill(Sketch::oval(toe.x, toe.y, 0.2, 0.27), paint);
    });
}

// ---- Makes

namespace {

void mapleSign(Sketch& sketch, Spot centre, double radius) {
    mapleLeaf(sketch, centre, radius, 0.2, {0xf2a63a});
}

void pebbleSign(Sketch& sketch, Spot centre, double radius) {
    inked(sketch, Sketch::oval(centre.x, centre.y, radius, radius * 0.8), {0x5fb0a8});
    sketch.fill(Sketch::oval(centre.x - radius * 0.3, centre.y - radius * 0.3, radius * 0.3, radius * 0.16),
                {0xffffff, 0.8});
}

void dewSign(Sketch& sketch, Spot centre, double radius) {
    drop(sketch, centre, radius * 0.85, {0xa8e0d0});
}

void starSign(Sketch& sketch, Spot centre, double radius) {
    inked(sketch, Sketch::star(centre, radius * 1.1, radius * 0.5, 5), {0xf6e7a8});
}

void emberSign(Sketch& sketch, Spot centre, double radius) {
    flame(sketch, {centre.x, centre.y + radius}, radius * 2.1, {0xf08a2c}, {0xffd45a});
}

}  // namespace

const Make& Make::of(Details& details) {
    return named(details.word("make", "maple"));
}

const Make& Make::named(const std::string& name) {
    // Built on the first call and kept until the program ends, so the references handed out stay
    // valid. The values follow the order of the fields in Make.
    static const std::map<std::string, Make> kMakes = {
        {"maple", {{0xcf6a2c}, {0x7a4526}, {0xc08a4a}, {0xe8a03a}, mapleSign, 0}},
        {"brook", {{0x6f8f92}, {0x4a5a62}, {0xb4bcbc}, {0x4fb0a6}, pebbleSign, 0.15}},
        {"dew", {{0x8fbf62}, {0xf4f0da}, {0xdde4d4}, {0x7fd8c0}, dewSign, 0.35}},
        {"star", {{0x3f528f}, {0xc8d0e4}, {0xdfe4f2}, {0xf6e08a}, starSign, 0.65}},
        {"ember", {{0xb8322a}, {0xe8ae42}, {0xecb64a}, {0xff7a3a}, emberSign, 1}},
    };
    const auto make = kMakes.find(name);
    if (make == kMakes.end()) throw std::runtime_error("there is no make \"" + name + "\"");
    return make->second;
}

void splendour(Sketch& sketch, const Make& make, const std::vector<Spot>& sparkles) {
    // Leaves maple (0) and brook (0.15) plain. Dew, at 0.35, gets sparkles of 6.75 and ember, at
    // 1, sparkles of 10.
    if (make.splendour < 0.3) return;
    for (const Spot& spot : sparkles) sketch.sparkle(spot, 5 + 5 * make.splendour);
    sketch.beneath([&] { sketch.glow({50, 50}, 52, make.stone.lighter(0.3).with(0.55 * make.splendour)); });
}

}  // namespace drawings
