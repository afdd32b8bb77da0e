/*
 * Draws lights, small flying shapes, speech bubbles, shadows and heaps of leaves, each around a
 * joint at the origin. The table at the end leads to one function per kind. Lights choose their
 * drawing by the part, while drawBit looks its shape up by a word in the details, so that one kind
 * serves for many things. Soft edges come from laying translucent shapes over one another, which
 * makes the number of layers as important as their opacity.
 */
#include <cmath>
#include <map>
#include <stdexcept>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/recipes/Equipment.h"
#include "tools/pack/drawings/recipes/Icon.h"
#include "tools/pack/figures/Kind.h"

// What flies, flashes and bursts in fights and over the maps.
namespace figures {

namespace {

using namespace drawings;

/// Around the joint, in pixels of the map.
void drawLight(Sketch& sketch, Details& details, const std::string& part) {
    // One colour serves the five lights; brighter cores and edges are derived from it, so a new
    // colour needs no other change.
    const Paint paint = details.paint("colour", {0xffd45a});
    if (part == "glow") {
        sketch.glow({0, 0}, 46, paint.with(0.75));
        sketch.glow({0, 0}, 22, paint.lighter(0.9).with(0.85));
    } else if (part == "spark") {
        sketch.sparkle({0, 0}, 12, paint.lighter(0.6));
    } else if (part == "halo") {  // a ring that lies on the ground
        const Sketch::Shape edge = Sketch::oval(0, 0, 36, 15);
        // Clear in the middle and denser towards the rim, so what stands inside the ring stays
        // visible.
        sketch.ball(edge, {0, 0}, 38, paint.with(0), paint.with(0.55));
        // The outlines share a middle line and get narrower, so the rim fades outwards. With
        // ordinary blending the innermost 3 units are covered to about 0.73, as 1 - 0.65³, the
        // outermost only to 0.35.
        for (const double width : {8.0, 5.0, 3.0}) sketch.outline(edge, width, paint.with(0.35));
        sketch.outline(edge, 1.4, paint.lighter(0.75));
    } else if (part == "crescent") {  // what a blade leaves in the air
        const Sketch::Shape blade = {{40, -40, kSharp}, {4, -38},  {-27, -15}, {-38, 16},
                                     {-34, 46, kSharp}, {-26, 18}, {-10, -8},  {14, -28}};
        sketch.fade(blade, {-36, 30}, paint.with(0.15), {34, -36}, paint.lighter(0.9).with(0.95));
        sketch.stroke({{38, -40}, {3, -37}, {-27, -14}, {-37, 14}, {-34, 40}}, 1.6,
                      paint.lighter(1).with(0.9));
    } else {  // a beam that comes out of the ground
        constexpr double kHeight = 110;
        // Eight nested layers, with half widths from 27 down to 6. One covers 0.17 at the ground,
        // all eight in the middle about 0.77, and nothing is left at the top. Another step would
        // change the brightness as well as the smoothness.
        for (double half = 27; half > 3; half -= 3)
            sketch.fade(
                Sketch::angular({{-half, -kHeight}, {half, -kHeight}, {half * 0.8, 0}, {-half * 0.8, 0}}),
                {0, -kHeight}, paint.with(0), {0, 0}, paint.lighter(0.4).with(0.17));
    }
}

// ---- Things

void puff(Sketch& sketch, Paint paint) {
    // The oval in the middle comes last and hides where the other four meet.
    for (const Spot at : {Spot{32, 60}, {68, 62}, {40, 38}, {62, 38}, {50, 56}})
        sketch.body(Sketch::oval(at.x, at.y, 24, 22), paint, 6);
}

void comet(Sketch& sketch, Paint paint) {
    // The quarter turn lays an upright flame on its side, with the pale head at one end and the
    // tip of the tail at the other.
    sketch.placed({50, 50}, -1.5708, 1, [&] {
        sketch.glow({0, 16}, 40, paint.with(0.7));
        sketch.placed({0, 0}, 0, 1, [&] {
            flame(sketch, {0, 38}, 84, paint, {0xffd45a});
            sketch.fill(Sketch::oval(0, 22, 13, 13), {0xfff6d0, 0.9});
        });
    });
}

void shard(Sketch& sketch, Paint paint) {
    const Sketch::Shape crystal = Sketch::angular({{96, 50}, {64, 66}, {6, 54}, {6, 46}, {64, 34}});
    sketch.body(crystal, paint, 6);
    // Both facets share the corner at 60, 50, which makes a ridge inside the crystal: dark below
    // it, light above.
    sketch.fill(Sketch::angular({{96, 50}, {64, 66}, {60, 50}}), paint.shaded(0.25));
    sketch.fill(Sketch::angular({{64, 34}, {60, 50}, {10, 48}}), paint.lighter(0.8));
}

void arrow(Sketch& sketch, Paint paint) {
    sketch.placed({50, 50}, 1.5708, 0.84, [&] { arrowShape(sketch, paint); });
}

void leafBit(Sketch& sketch, Paint paint) {
    mapleLeaf(sketch, {50, 48}, 44, 0, paint);
}

void starBit(Sketch& sketch, Paint paint) {
    inked(sketch, Sketch::star({50, 52}, 44, 20, 5), paint, 6);
}

void flameBit(Sketch& sketch, Paint paint) {
    flame(sketch, {50, 94}, 88, paint, {0xffd45a});
}

void cross(Sketch& sketch, Paint paint) {
    // Goes from wide and dark to narrow and light, with both bars at each width. If one bar were
    // finished first, the dark edge of the other would cut through it where they cross.
    for (const auto& [width, colour] :
         {std::pair{30.0, paint.shaded(0.85)}, {20.0, paint}, {8.0, paint.lighter(0.5)}}) {
        sketch.stroke({{22, 22}, {78, 78}}, width, colour);
        sketch.stroke({{78, 22}, {22, 78}}, width, colour);
    }
}

void brokenEgg(Sketch& sketch, Paint paint) {
    const double middle = 50;
    // The upper edge zigzags between 42 and about 55 as the break; the rest is the round lower
    // half of the shell.
    inked(sketch,
          {{14, 42, kSharp},
           {28, 54, kSharp},
           {40, 42, kSharp},
           {middle, 56, kSharp},
           {62, 42, kSharp},
           {74, 54, kSharp},
           {86, 42, kSharp},
           {84, 70},
           {68, 92},
           {50, 96},
           {32, 92},
           {16, 70}},
          paint, 8);
    for (const Spot dot : {Spot{34, 70}, {56, 78}, {72, 66}})
        sketch.fill(Sketch::oval(dot.x, dot.y, 6, 5), {0x7fc0a0});
}

// The shapes are drawn in a square of 100 with its middle at 50, 50. Each entry holds a function
// and the colour used when the details give none, so a new shape needs just one more entry.
void drawBit(Sketch& sketch, Details& details, const std::string&) {
    static const std::map<std::string, std::pair<void (*)(Sketch&, Paint), Paint>> kBits = {
        {"puff", {puff, {0xf6ead4}}},
        {"comet", {comet, {0xf0702c}}},
        {"shard", {shard, {0x9fdcf0}}},
        {"arrow", {arrow, {0xd4692a}}},
        {"leaf", {leafBit, {0xe0762c}}},
        {"star", {starBit, {0xf8d45a}}},
        {"flame", {flameBit, {0xf0702c}}},
        {"cross", {cross, {0xe0482c}}},
        {"broken-egg", {brokenEgg, {0xf6ecd4}}},
    };
    const std::string shape = details.word("shape", "star");
    const auto bit = kBits.find(shape);
    if (bit == kBits.end()) throw std::runtime_error("nothing flies about in the shape \"" + shape + "\"");
    const Paint paint = details.paint("colour", bit->second.second);
    // Brings the middle of the square to the joint, so that a bit turns around its centre.
    sketch.placed({-50, -50}, 0, 1, [&] { bit->second.first(sketch, paint); });
}

/// What somebody says. The speaker is at the joint, the words lie to the left above.
void drawSpeech(Sketch& sketch, Details& details, const std::string&) {
    const Paint paint = details.paint("colour", {0xfff8e6});
    // The sharp corner at 2, 10 is the tip of the tail, just below the joint; the bubble itself
    // stays above, from -52 to -6, and mostly to the left.
    inked(sketch,
          {{-124, -50},
           {-60, -52},
           {2, -50},
           {10, -30},
           {4, -10},
           {0, -8, kSharp},
           {2, 10, kSharp},
           {-24, -7, kSharp},
           {-60, -6},
           {-124, -8},
           {-131, -29}},
          paint, 3);
}

void drawPile(Sketch& sketch, Details&, const std::string&) {
    sketch.foliage({0, -7}, 25, 10, kRed);
}

/// On the ground, a little away from the light.
void drawShadow(Sketch& sketch, Details&, const std::string&) {
    // Three ovals that shrink around one centre: about 0.36 dark in the middle, as 1 - 0.86³, and
    // 0.14 at the rim.
    for (const double part : {1.0, 0.82, 0.64})
        sketch.fill(Sketch::oval(1.5, 0, 17 * part, 5 * part), kNight.with(0.14));
}

}  // namespace

// The second value is the scale. At 0.2 the square of 100 in which a bit is drawn becomes 20
// pixels; the kinds with 1 are drawn in pixels directly. In drawLight "beam" is the branch without
// a test, so a misspelt light would become a beam.
const std::vector<Kind> kEffectKinds = {
    {"light", 1, 112, {"glow", "spark", "halo", "crescent", "beam"}, drawLight, 1, false},
    {"bit", 0.2, 70, {"whole"}, drawBit},
    {"speech", 1, 150, {"bubble"}, drawSpeech},
    {"shadow", 1, 40, {"whole"}, drawShadow, 1, false},
    {"pile", 1, 50, {"leaves"}, drawPile},
};

}  // namespace figures
