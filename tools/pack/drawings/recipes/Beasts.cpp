/*
 * Paints the heads of twelve pets from filled shapes, strokes and glows, and sets one of them into
 * a square icon. drawBeast reads name and age from the details; drawBeastHead looks the name up in
 * the table inside find, calls the head painter with the coat of that age and, for a grown pet,
 * the painter of what it wears. The heads share one frame: the origin lies in the middle of the
 * face and y grows downwards, so ears and hats have negative y. Later paint covers earlier paint,
 * so the calls in a painter run from back to front.
 */
#include "tools/pack/drawings/recipes/Beasts.h"

#include <cmath>
#include <functional>
#include <map>
#include <stdexcept>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"
#include "tools/pack/drawings/recipes/Icon.h"

namespace drawings {

namespace {

// ---- What all faces have

void eye(Sketch& sketch, Spot at, double size, Paint iris) {
    // The dark oval stays visible as a lash line because the iris is smaller and sits lower. With
    // size 10 the rim reaches from -11.8 to 11.8 and the iris from -8.2 to 10.6, which leaves 3.6
    // units of dark above but only 1.2 below.
    sketch.fill(Sketch::oval(at.x, at.y, size, size * 1.18), kInk.darker(0.5));
    // The iris runs from dark at the top to light at the bottom, as if the lid threw a shadow on
    // it.
    sketch.fade(Sketch::oval(at.x, at.y + size * 0.12, size * 0.78, size * 0.94), {at.x, at.y - size},
                iris.shaded(0.8), {at.x, at.y + size}, iris.lighter(0.25));
    sketch.fill(Sketch::oval(at.x, at.y, size * 0.42, size * 0.62), kInk.darker(0.6));
    // The large highlight sits up and to the left, the small one down and to the right. They must
    // come after the pupil, since both partly overlap it.
    sketch.fill(Sketch::oval(at.x - size * 0.3, at.y - size * 0.42, size * 0.34, size * 0.38), {0xffffff});
    sketch.fill(Sketch::oval(at.x + size * 0.34, at.y + size * 0.5, size * 0.16, size * 0.18),
                {0xffffff, 0.85});
}

// The two eyes are drawn by shifting, not by mirroring, so the highlights fall on the same side in
// both, as from one light. The frog calls eye inside a mirror instead and gets highlights that
// face each other.
void eyes(Sketch& sketch, double apart, double y, double size, Paint iris = {0x7a4a24}) {
    for (const double side : {-1.0, 1.0}) eye(sketch, {side * apart, y}, size, iris);
}

// The glow has a fixed radius of 9 and does not scale with the face, so only distance and height
// are tuned per beast. It belongs after the coat and any light patches, which would otherwise
// cover it.
void cheeks(Sketch& sketch, double apart, double y, Paint paint = {0xf0806a, 0.65}) {
    for (const double side : {-1.0, 1.0}) sketch.glow({side * apart, y}, 9, paint);
}

// Besides the nose this draws the mouth, so it needs room below the given spot. For the fox, with
// the nose at y = 20 and size 5.4, the mouth line dips to about y = 29 and spreads to 8.6 on
// either side.
void snout(Sketch& sketch, Spot nose, double size, Paint paint = {0x5a2c24}) {
    sketch.body({{nose.x - size, nose.y - size * 0.4},
                 {nose.x, nose.y - size * 0.7},
                 {nose.x + size, nose.y - size * 0.4},
                 {nose.x, nose.y + size * 0.8}},
                paint, 1.5);
    sketch.fill(Sketch::oval(nose.x - size * 0.3, nose.y - size * 0.3, size * 0.24, size * 0.14),
                {0xffffff, 0.8});
    // Each half of the mouth starts at the lower tip of the nose, so the two strokes join there
    // and look like one line.
    for (const double side : {-1.0, 1.0})
        sketch.stroke({{nose.x, nose.y + size * 0.7},
                       {nose.x + side * size * 0.5, nose.y + size * 1.7},
                       {nose.x + side * size * 1.6, nose.y + size * 1.4}},
                      1.9, paint);
}

/// On both sides, as if there were a mirror at x = 0.
void both(Sketch& sketch, const std::function<void()>& draw) {
    // The drawing runs twice, plainly and then mirrored. It should therefore describe the right
    // half only: anything centred on x = 0 would be painted a second time over itself, and
    // whatever the callback changes outside the sketch is changed twice.
    draw();
    sketch.flipped(0, draw);
}

// The outline that squirrel, duckling, owl, cat, dragon and rabbit share, 80 units wide before
// ink. The points left of the middle repeat those on the right with x negated; keep the pairs
// equal when moving one, and look at all six heads afterwards, since their eyes, ears and hats are
// placed by hand against it.
const Sketch::Shape kRound = {{0, -34}, {26, -28}, {40, -6},  {38, 18},  {20, 34},
                              {0, 37},  {-20, 34}, {-38, 18}, {-40, -6}, {-26, -28}};

// The little horns and the ears come first so that the head, painted after them, hides their
// roots. The horns keep their own brown and do not follow the fur, so they look the same on both
// coats.
void fawn(Sketch& sketch, Paint fur) {
    const Paint light{0xf6e2c0};
    both(sketch, [&] {
        sketch.stroke({{10, -30}, {15, -42}, {12, -50}}, 6, {0x6a4428});
        sketch.stroke({{14, -40}, {20, -46}}, 5, {0x6a4428});
        inked(sketch, {{24, -22, kSharp}, {40, -38}, {56, -34, kSharp}, {48, -14}, {34, -8}}, fur, 4);
        sketch.fill({{32, -18, kSharp}, {42, -29}, {50, -29}, {42, -17}}, {0xf0b8a0});
    });
    inked(sketch,
          {{0, -34},
           {24, -28},
           {34, -6},
           {28, 18},
           {15, 34},
           {0, 38},
           {-15, 34},
           {-28, 18},
           {-34, -6},
           {-24, -28}},
          fur, 9);
    sketch.fill({{0, 8}, {14, 14}, {16, 27}, {0, 36}, {-16, 27}, {-14, 14}}, light);
    // The spots lie above the eyes, which are centred at y = 0 and reach up to about -10, so the
    // lowest spot at y = -14 stays clear of them.
    for (const Spot dot : {Spot{0, -24}, {-9, -19}, {9, -19}, {0, -14}})
        sketch.fill(Sketch::oval(dot.x, dot.y, 2.6, 2.2), light);
    eyes(sketch, 18, 0, 8.5);
    cheeks(sketch, 25, 13);
    snout(sketch, {0, 19}, 5.4);
}

// Built in layers: a jagged coat, loose bristles on it, ears, then a smooth face over the middle
// of the bristles. What lies on the spikes comes last.
void hedgehog(Sketch& sketch, Paint spikes) {
    const Paint face{0xf2d3a4};
    Sketch::Shape coat;
    for (int i = 0; i < 36; ++i) {
        // The step is ten degrees in radians, so 36 points close the circle. Even points reach out
        // 48 and odd ones 38, which gives 18 spikes; the number of points must stay even, or two
        // equal points would meet where the outline closes.
        const double angle = i * 0.17453 + 0.02, reach = i % 2 ? 38 : 48;
        coat.push_back({reach * std::cos(angle), 2 + reach * 0.94 * std::sin(angle), kSharp});
    }
    inked(sketch, coat, spikes, 8);
    for (int i = 0; i < 44; ++i) {
        // Turning by about 137.5 degrees each time, the golden angle, scatters the bristles
        // without visible rows. The square root makes the distance grow ever more slowly, from 14
        // to nearly 40, so the wide outer part is not left thin.
        const double angle = i * 2.39996, reach = 14 + 26 * std::sqrt(i / 44.0);
        const Spot at{reach * std::cos(angle), 2 + reach * std::sin(angle)};
        // Each bristle points away from the middle because its three points are the same spot
        // scaled by 1, 1.1 and 1.22. The longest end near 48, about where the tips of the coat
        // are. One in three is dark.
        sketch.line({at, {at.x * 1.1, at.y * 1.1}, {at.x * 1.22, at.y * 1.22}}, 2.8,
                    (i % 3 ? spikes.lighter(0.45) : spikes.shaded(0.5)));
    }
    both(sketch, [&] { inked(sketch, Sketch::oval(24, -12, 8, 8), face.shaded(0.15), 3); });
    inked(sketch,
          {{0, -12},
           {14, -18},
           {30, -6},
           {31, 14},
           {16, 30},
           {0, 34},
           {-16, 30},
           {-31, 14},
           {-30, -6},
           {-14, -18}},
          face, 6);
    eyes(sketch, 14, 6, 7.4);
    cheeks(sketch, 21, 17);
    snout(sketch, {0, 17}, 5);
    sketch.leaf({8, -34}, 22, -0.7, kRed[3]);
    inked(sketch, Sketch::oval(-12, -36, 8, 7), {0x9a5a30}, 3);
    inked(sketch, {{-21, -38}, {-12, -45}, {-3, -38}, {-12, -36}}, {0xd8b070}, 2);
}

void frog(Sketch& sketch, Paint green) {
    // The whole eye is mirrored here, bulge, white and iris together. The face is painted
    // afterwards and works as a lower lid: the eye reaches down to about y = -8, while the face
    // outline passes {22, -12}.
    both(sketch, [&] {
        inked(sketch, Sketch::oval(21, -18, 15, 15), green, 4);
        sketch.fill(Sketch::oval(21, -18, 10.5, 11), {0xfffbe4});
        eye(sketch, {20, -17}, 7.6, {0xc07a2a});
    });
    inked(sketch,
          {{0, -16},
           {22, -12},
           {42, 6},
           {40, 24},
           {20, 36},
           {0, 38},
           {-20, 36},
           {-40, 24},
           {-42, 6},
           {-22, -12}},
          green, 8);
    sketch.fill({{0, 22}, {26, 17}, {34, 24}, {18, 34}, {0, 36}, {-18, 34}, {-34, 24}, {-26, 17}},
                {0xe6ecb4});
    sketch.stroke({{-27, 12}, {-12, 20}, {0, 21}, {12, 20}, {27, 12}}, 2.6, green.shaded(0.85));
    for (const double side : {-3.0, 3.0}) sketch.fill(Sketch::oval(side, 6, 1.3, 1.6), green.shaded(0.7));
    cheeks(sketch, 32, 11);
    // A lotus leaf for a hat.
    inked(sketch,
          {{-34, -33}, {-18, -44}, {0, -47}, {20, -45}, {34, -34}, {14, -30}, {6, -36, kSharp}, {-4, -29}},
          {0x4f8a4c}, 4);
    // The veins fan out from one point near the stem to the rim of the leaf, the middle of each
    // being bent a little towards the centre.
    for (const double x : {-22.0, -8.0, 10.0, 24.0})
        sketch.line({{2, -40}, {x * 0.6, -38}, {x, -35}}, 1.6, {0xa8cc7a});
    sketch.stroke({{2, -45}, {5, -50}, {10, -50}}, 3, {0x4f8a4c});
}

// The tail stands on the right only, so it is outside the mirrored parts, and it is painted first
// to rise from behind the head.
void squirrel(Sketch& sketch, Paint fur) {
    const Paint light{0xf8e0b8};
    inked(sketch, {{18, 34, kSharp}, {42, 30}, {52, 4}, {44, -26}, {26, -44}, {10, -40}, {22, -26}, {24, 0}},
          fur.lighter(0.12), 9);
    sketch.line({{38, 26}, {44, 0}, {32, -28}}, 7, fur.lighter(0.5));
    both(sketch, [&] {
        inked(sketch, {{10, -26, kSharp}, {20, -50, kSharp}, {32, -22, kSharp}}, fur, 4);
        sketch.line({{20, -46}, {19, -54}, {23, -57}}, 3.6, fur.shaded(0.3));
        sketch.fill({{16, -28, kSharp}, {21, -41, kSharp}, {27, -25, kSharp}}, {0xf0b090});
    });
    inked(sketch, kRound, fur, 9);
    // Only the right half of the light patch is written down. It touches x = 0 at both ends, so
    // its mirror image closes it to one patch without a gap.
    both(sketch, [&] { sketch.fill({{0, 4}, {14, 8}, {31, 12}, {30, 24}, {14, 33}, {0, 35}}, light); });
    eyes(sketch, 17, -3, 8.6);
    cheeks(sketch, 26, 12);
    snout(sketch, {0, 9}, 4.8);
    // The teeth begin at y = 18, just below the mouth line, whose lowest point is 9 + 4.8 * 1.7,
    // about 17.2. Moving or resizing the snout means moving the teeth as well.
    sketch.fill(Sketch::angular({{-3.4, 18}, {3.4, 18}, {2.8, 24}, {-2.8, 24}}), {0xffffff});
    sketch.outline(Sketch::angular({{-3.4, 18}, {3.4, 18}, {2.8, 24}, {-2.8, 24}}), 1, fur.shaded(0.7));
}

void duckling(Sketch& sketch, Paint down) {
    // Three tufts grow from one root at y = -30, which the head then covers, as its top is at -34.
    // The factor 1.7 spreads the tips to -8.5, 3.4 and 13.6, deliberately uneven, hence no mirror.
    for (const double x : {-5.0, 2.0, 8.0})
        sketch.line({{0, -30}, {x * 0.7, -42}, {x * 1.7, -50}}, 6, down.shaded(0.12));
    inked(sketch, kRound, down, 9);
    eyes(sketch, 19, -5, 8.2, {0x5a3a24});
    cheeks(sketch, 27, 9);
    // A beak takes the place of snout, so the line between its halves and the nostrils are drawn
    // here too, after the beak that would cover them.
    inked(sketch, {{-16, 12}, {-8, 3}, {0, 5}, {8, 3}, {16, 12}, {10, 21}, {0, 23}, {-10, 21}}, {0xf08a30},
          4);
    sketch.stroke({{-15, 12}, {0, 15}, {15, 12}}, 2, {0x9a4a1c});
    for (const double side : {-3.4, 3.4}) sketch.fill(Sketch::oval(side, 8, 1.1, 1.3), {0x9a4a1c});
}

// The cheeks end in sharp points at x = 52 on either side. The scale in drawBeast leaves room for
// them: 52 * 0.84 is about 44, and the icon has 50 on each side of its middle.
void fox(Sketch& sketch, Paint fur) {
    const Paint light{0xfff0d6};
    both(sketch, [&] {
        inked(sketch, {{8, -26, kSharp}, {34, -52, kSharp}, {42, -12, kSharp}}, fur, 5);
        sketch.fill({{17, -26, kSharp}, {32, -42, kSharp}, {36, -18, kSharp}}, {0x5a2c24});
    });
    inked(sketch,
          {{0, -32},
           {24, -28},
           {36, -8},
           {52, 14, kSharp},
           {34, 20},
           {14, 33},
           {0, 38},
           {-14, 33},
           {-34, 20},
           {-52, 14, kSharp},
           {-36, -8},
           {-24, -28}},
          fur, 8);
    both(sketch, [&] {
        sketch.fill({{0, 8, kSharp}, {16, 8}, {32, 4}, {46, 13}, {32, 18}, {13, 31}, {0, 36}}, light);
    });
    eyes(sketch, 17, -3, 8, {0xb8742a});
    cheeks(sketch, 27, 12);
    snout(sketch, {0, 20}, 5.4);
}

void owl(Sketch& sketch, Paint plumage) {
    const Paint light{0xf0dcb8};
    both(sketch, [&] {
        inked(sketch, {{8, -28, kSharp}, {32, -52, kSharp}, {40, -14, kSharp}}, plumage.shaded(0.15), 4);
    });
    inked(sketch, kRound, plumage, 9);
    // Seven short strokes from x = -15 to 15 form the forehead feathers. They draw together
    // slightly downwards, as the step shrinks from 5 to 4.4.
    for (int i = 0; i < 7; ++i)
        sketch.line({{-15.0 + i * 5, -32}, {-14.0 + i * 4.7, -26}, {-13.0 + i * 4.4, -20}}, 2.6,
                    light.with(0.8));
    both(sketch, [&] {
        inked(sketch, Sketch::oval(18, 0, 19, 19.5), light, 3);
        // Twelve short rays at 30 degrees each, between 14 and 17 units from the middle of the
        // disc. They stay inside its radius of 19, so none crosses the ink edge.
        for (int i = 0; i < 12; ++i) {
            const double angle = i * 0.5236;
            sketch.stroke({{18 + 14 * std::cos(angle), 14 * std::sin(angle)},
                           {18 + 17 * std::cos(angle), 17 * std::sin(angle)}},
                          1.3, plumage.with(0.6));
        }
    });
    // Only the right eye is painted open, through eye and not eyes; the disc on the left gets a
    // closed lid below.
    eye(sketch, {16, 1}, 10.6, {0xf0b030});
    // The other eye sleeps still.
    sketch.stroke({{-27, 2}, {-17, 7}, {-7, 2}}, 3.4, kInk);
    inked(sketch, {{-6, 8}, {0, 4}, {6, 8}, {0, 22, kSharp}}, {0xf0a030}, 3);
    sketch.line({{-18, 28}, {0, 32}, {18, 28}}, 2.4, light.with(0.7));
}

void bear(Sketch& sketch, Paint fur) {
    const Paint light{0xf0d2a0};
    both(sketch, [&] {
        inked(sketch, Sketch::oval(29, -29, 13.5, 13), fur, 4);
        sketch.fill(Sketch::oval(29, -28, 7.5, 7), light.shaded(0.12));
    });
    inked(sketch,
          {{0, -35},
           {27, -30},
           {43, -6},
           {42, 18},
           {22, 35},
           {0, 38},
           {-22, 35},
           {-42, 18},
           {-43, -6},
           {-27, -30}},
          fur, 10);
    inked(sketch, Sketch::oval(0, 18, 17.5, 14.5), light, 4);
    eyes(sketch, 18, -3, 7.4);
    cheeks(sketch, 30, 13);
    snout(sketch, {0, 12}, 6);
    // Painted after eyes and snout, as it runs down over the forehead to a drop at y = -12.
    inked(
        sketch,
        {{-12, -36}, {10, -36}, {22, -29}, {16, -22}, {10, -25}, {5, -12}, {0, -25}, {-10, -24}, {-17, -28}},
        {0xf6b52e}, 3);  // honey
    sketch.fill(Sketch::oval(-6, -31, 5, 2), {0xffffff, 0.8});
}

void cat(Sketch& sketch, Paint fur) {
    const Paint light{0xfff0d6};
    both(sketch, [&] {
        inked(sketch, {{9, -27, kSharp}, {32, -48, kSharp}, {40, -14, kSharp}}, fur, 5);
        sketch.fill({{18, -27, kSharp}, {31, -39, kSharp}, {35, -19, kSharp}}, {0xf4b09a});
    });
    inked(sketch, kRound, fur, 9);
    for (const double x : {-9.0, 0.0, 9.0})
        sketch.line({{x, -33}, {x * 0.9, -25}, {x * 0.6, -17}}, 4.4, fur.shaded(0.45));
    both(sketch, [&] {
        for (const double y : {2.0, 11.0})
            sketch.line({{39, y}, {32, y + 1}, {27, y + 3}}, 3.6, fur.shaded(0.45));
        sketch.fill(Sketch::oval(8, 17, 11, 9), light);
        // The whiskers spread outwards: 6 units apart at the cheek, they end at y = 10 and y =
        // 20.8. They reach x = 47, beyond the head's 40, so they show against the background too.
        for (const double y : {13.0, 19.0})
            sketch.line({{20, y}, {34, y - 1}, {47, y - 3 + (y - 13) * 0.8}}, 1.8, light);
    });
    eyes(sketch, 18, -2, 9, {0x7fa83a});
    snout(sketch, {0, 11}, 4.4, {0xc05a50});
}

// Horns and fins go behind the head. The tooth and the flame stand on one side only and are
// therefore painted outside the mirror, the glow before the flame that lies on it.
void dragon(Sketch& sketch, Paint scales) {
    const Paint light{0xf8d08a};
    both(sketch, [&] {
        inked(sketch, {{12, -26, kSharp}, {18, -44}, {34, -52, kSharp}, {29, -36}, {26, -20, kSharp}}, light,
              3);
        inked(sketch,
              {{32, -8, kSharp}, {54, -18, kSharp}, {48, -4, kSharp}, {56, 6, kSharp}, {36, 12, kSharp}},
              {0xf08a30}, 3);
    });
    inked(sketch, kRound, scales, 9);
    // Each plate spans 15 units in height but they stand 9 apart, so the lower one, drawn second,
    // overlaps the foot of the upper.
    for (const double y : {-30.0, -21.0})
        inked(sketch, Sketch::angular({{-5, y + 8}, {0, y - 7}, {5, y + 8}}), {0xf0a63a}, 2);
    inked(sketch, {{0, 5}, {17, 8}, {23, 19}, {13, 31}, {0, 33}, {-13, 31}, {-23, 19}, {-17, 8}}, light, 5);
    for (const double side : {-6.5, 6.5}) sketch.fill(Sketch::oval(side, 13, 2, 2.5), scales.shaded(0.8));
    sketch.stroke({{-14, 21}, {0, 26}, {14, 21}}, 2.2, scales.shaded(0.8));
    sketch.fill(Sketch::angular({{8, 23.6}, {12, 22.4}, {10.6, 28}}), {0xffffff});
    eyes(sketch, 20, -4, 8.8, {0xf0b030});
    sketch.glow({26, 34}, 12, {0xffb04a, 0.9});
    flame(sketch, {28, 40}, 17, {0xf0802c}, {0xffd45a});
}

void lamb(Sketch& sketch, Paint wool) {
    const Paint face{0xe6c0a0};
    // Thirteen tufts make one full turn, as 13 * 0.4833 is about 6.283. Neighbours are some 16
    // units apart and 25 wide, so they overlap. The open middle of the ring is closed by the face
    // and, above it, by the curls on the forehead.
    for (int i = 0; i < 13; ++i) {
        const double angle = i * 0.4833;
        inked(sketch, Sketch::oval(33 * std::cos(angle), -2 + 31 * std::sin(angle), 12.5, 12), wool, 4);
    }
    both(sketch, [&] { inked(sketch, {{25, -4, kSharp}, {40, -8}, {52, 2}, {44, 10}, {28, 6}}, face, 4); });
    inked(sketch, {{0, -18}, {21, -14}, {28, 6}, {20, 27}, {0, 36}, {-20, 27}, {-28, 6}, {-21, -14}}, face,
          6);
    for (const Spot curl : {Spot{-15, -20}, {0, -24}, {15, -20}})
        inked(sketch, Sketch::oval(curl.x, curl.y, 11, 9.5), wool, 4);
    eyes(sketch, 14, 4, 7.8);
    cheeks(sketch, 20, 16);
    snout(sketch, {0, 20}, 4.2, {0xb0604e});
    const Paint petals[] = {{0xe8563e}, {0xf6c04a}, {0xf2a0a8}, {0xfff6e4}, {0xe8863a}};
    for (int i = 0; i < 5; ++i) {
        // The five flowers hang in an arc: x runs from -28 to 28 in steps of 14, and the square
        // lowers the outer ones, from y = -34 in the middle to about -24.6 at the ends. There must
        // be a paint in petals for each.
        const double x = (i - 2) * 14.0, y = -34 + x * x * 0.012;
        sketch.leaf({x + 5, y + 2}, 11, 0.5, kGreen[3]);
        for (int petal = 0; petal < 5; ++petal)
            sketch.fill(Sketch::oval(x + 4.8 * std::cos(petal * 1.2566), y + 4.6 * std::sin(petal * 1.2566),
                                     3.9, 3.7),
                        petals[i]);
        // The second flower has yellow petals, on which the usual pale yellow middle would hardly
        // show, so it gets a brown one.
        sketch.fill(Sketch::oval(x, y, 2.9, 2.8), i == 1 ? Paint{0xb5602a} : Paint{0xffe08a});
    }
}

void rabbit(Sketch& sketch, Paint fur) {
    const Paint night{0x5a5a9a};
    both(sketch, [&] {
        inked(sketch, {{7, -24, kSharp}, {6, -44}, {15, -58}, {25, -48}, {24, -22, kSharp}}, fur, 4);
        sketch.fill({{12, -26, kSharp}, {11, -42}, {15, -50}, {20, -43}, {19, -24, kSharp}}, {0xf2b4b8});
    });
    inked(sketch, kRound, fur, 8);
    eyes(sketch, 18, 1, 9, {0xc03c4a});
    cheeks(sketch, 27, 15, {0xf090a0, 0.8});
    snout(sketch, {0, 13}, 4, {0xd87a84});
    // A moon on the forehead.
    inked(sketch, {{3, -27}, {-7, -21}, {-5, -10}, {6, -9}, {-1, -13}, {-2, -21}}, {0xf8dc7a}, 2);
    sketch.fill(Sketch::star({11, -20}, 4, 1.8, 4), night.lighter(0.3));
}

// ---- What the grown ones wear

void blossom(Sketch& sketch, Spot at, double size, Paint petals) {
    // Five petals at 72 degrees each. Their centres lie one size from the middle and they are 0.82
    // wide, so a blossom reaches about 1.8 times its size: allow 9 units around one of size 5.
    for (int petal = 0; petal < 5; ++petal)
        sketch.fill(Sketch::oval(at.x + size * std::cos(petal * 1.2566),
                                 at.y + size * std::sin(petal * 1.2566), size * 0.82, size * 0.78),
                    petals);
    sketch.fill(Sketch::oval(at.x, at.y, size * 0.6, size * 0.58), {0xffe08a});
}

void antlers(Sketch& sketch) {
    both(sketch, [&] {
        const Paint horn{0x6a4428};
        sketch.stroke({{9, -28}, {16, -42}, {30, -50}, {34, -64}}, 7.5, horn);
        sketch.stroke({{15, -41}, {10, -54}, {14, -64}}, 6, horn);
        sketch.stroke({{28, -49}, {42, -52}}, 5.5, horn);
        // The blossoms hide the ends of the branches and must follow the strokes. The highest
        // petal reaches nearly y = -71, which the smaller scale for grown beasts still keeps
        // inside the icon.
        blossom(sketch, {34, -62}, 5, {0xf2a0a8});
        blossom(sketch, {12, -60}, 4.4, {0xfff6e4});
        blossom(sketch, {43, -50}, 4.4, {0xf6c04a});
        blossom(sketch, {19, -44}, 4.2, {0xe8563e});
    });
}

void apples(Sketch& sketch) {
    for (const Spot at : {Spot{-24, -38}, {24, -36}, {0, -50}}) {
        inked(sketch, Sketch::oval(at.x, at.y, 12, 11), {0xd8432e}, 4);
        sketch.fill(Sketch::oval(at.x - 4, at.y - 4, 2.6, 3.2), {0xffffff, 0.7});
        sketch.leaf({at.x, at.y - 10}, 12, -0.5, kGreen[3]);
    }
}

// The stick is drawn first and ends at y = -44, above the canopy's lower edge, so its upper end
// disappears under the cloth.
void umbrella(Sketch& sketch) {
    sketch.stroke({{0, -28}, {0, -44}}, 5, {0x6a4428});
    inked(sketch,
          {{-48, -30, kSharp},
           {-40, -52},
           {0, -68},
           {40, -52},
           {48, -30, kSharp},
           {32, -36},
           {16, -30, kSharp},
           {0, -36},
           {-16, -30, kSharp},
           {-32, -36}},
          {0xd8482e}, 7);
    both(sketch, [&] { sketch.line({{2, -64}, {14, -50}, {16, -33}}, 3, {0xfff0d6}); });
}

void acornCap(Sketch& sketch) {
    inked(sketch, {{-31, -24}, {-28, -42}, {0, -54}, {28, -42}, {31, -24}, {0, -30}}, {0x8a5a30}, 7);
    for (const double x : {-18.0, -6.0, 6.0, 18.0})
        sketch.line({{x * 0.5, -50}, {x, -40}, {x * 1.2, -28}}, 2, {0x5a3418});
    sketch.stroke({{0, -53}, {3, -61}, {8, -63}}, 5, {0x5a3418});
}

/// A round cap with a peak, for those who have an office.
void cap(Sketch& sketch, Paint cloth, Paint band) {
    // Cloth, band and peak are laid in this order because each covers the lower edge of the piece
    // before it. The middle around y = -48 stays free for the badge that the callers add.
    inked(sketch, {{-36, -34}, {-42, -50}, {-18, -60}, {18, -60}, {42, -50}, {36, -34}, {0, -38}}, cloth, 7);
    inked(sketch, {{-34, -36}, {0, -41}, {34, -36}, {33, -26}, {0, -31}, {-33, -26}}, band, 3);
    inked(sketch, {{-26, -27}, {0, -32}, {26, -27}, {18, -20}, {0, -23}, {-18, -20}}, {0x2a2430}, 3);
}

void captainsHat(Sketch& sketch) {
    cap(sketch, {0x2f4f8a}, {0xf6c04a});
    inked(sketch, Sketch::star({0, -48}, 8, 3.8, 5), {0xffe08a}, 2);
}

void keepersHat(Sketch& sketch) {
    cap(sketch, {0x7a2f3a}, {0xe8c070});
    inked(sketch, Sketch::oval(0, -48, 8, 8), {0xfff6e4}, 2);
    sketch.stroke({{0, -53}, {0, -48}, {4, -46}}, 2, kInk);
}

void eveningStar(Sketch& sketch) {
    sketch.glow({0, -22}, 20, {0xffd86a, 0.9});
    inked(sketch, Sketch::star({0, -22}, 11, 5, 5), {0xffe88a}, 3);
    both(sketch, [&] { flame(sketch, {33, -42}, 20, {0xf0802c}, {0xffd45a}); });
}

void beehive(Sketch& sketch) {
    const Paint straw{0xe8b04a};
    inked(sketch, Sketch::oval(0, -33, 25, 9), straw, 4);
    inked(sketch, Sketch::oval(0, -44, 20, 9), straw, 4);
    inked(sketch, Sketch::oval(0, -54, 13, 8), straw, 4);
    sketch.fill(Sketch::oval(0, -39, 6, 5.4), {0x5a3418});
    // The wing goes under the body and the stripe over it; all three are placed from the bee's
    // middle.
    for (const Spot bee : {Spot{30, -56}, {-34, -50}}) {
        sketch.fill(Sketch::oval(bee.x + 2, bee.y - 5, 4, 4), {0xffffff, 0.85});
        inked(sketch, Sketch::oval(bee.x, bee.y, 6, 4.6), {0xf6c04a}, 2);
        sketch.stroke({{bee.x, bee.y - 4}, {bee.x, bee.y + 4}}, 2, kInk);
    }
}

void topHat(Sketch& sketch) {
    // Inside this call the hat has its own origin at the brim, tilted by 0.14 radians, about 8
    // degrees. The brim comes last to cover the lower ends of crown and ribbon.
    sketch.placed({6, -30}, 0.14, 1, [&] {
        inked(sketch, {{-18, 0}, {-21, -30, kSharp}, {0, -33}, {21, -30, kSharp}, {18, 0}}, {0x3a3440}, 5);
        inked(sketch, {{-18, -9}, {0, -7}, {18, -9}, {18, -2}, {0, 0}, {-18, -2}}, {0xc23b25}, 2);
        inked(sketch, Sketch::oval(0, 1, 32, 6), {0x3a3440}, 3);
    });
}

void fireCrown(Sketch& sketch) {
    sketch.glow({0, -38}, 34, {0xffb04a, 0.8});
    both(sketch, [&] { flame(sketch, {17, -26}, 26, {0xf0702c}, {0xffd45a}); });
    flame(sketch, {0, -27}, 36, {0xf0702c}, {0xffe88a});
}

void ramsHorns(Sketch& sketch) {
    both(sketch, [&] {
        const Sketch::Shape curl = {{18, -27}, {34, -39}, {49, -28}, {49, -4}, {37, 6}, {31, -7}, {38, -15}};
        // The same curve is stroked twice, 14 wide in dark and 10 wide in light, which leaves a
        // dark rim of 2 units on both sides.
        sketch.stroke(curl, 14, {0x6a4a30});
        sketch.stroke(curl, 10, {0xc09a68});
        for (const Spot ring : {Spot{30, -35}, {42, -35}, {49, -22}, {47, -4}})
            sketch.stroke({{ring.x - 3, ring.y - 3}, {ring.x + 3, ring.y + 4}}, 2.4, {0x8a6a44});
    });
    const Paint petals[] = {{0xe8563e}, {0xf6c04a}, {0xf2a0a8}};
    for (int i = 0; i < 3; ++i) blossom(sketch, {(i - 1) * 17.0, i == 1 ? -43.0 : -37.0}, 7.5, petals[i]);
}

void moonCrown(Sketch& sketch) {
    sketch.glow({0, -30}, 24, {0xfff0a0, 0.8});
    sketch.stroke({{-26, -22}, {0, -29}, {26, -22}}, 4.4, {0xf0b838});
    inked(sketch, {{-13, -42}, {-9, -27}, {0, -23}, {9, -27}, {13, -42}, {6, -33}, {0, -31}, {-6, -33}},
          {0xffe07a}, 3);
    both(sketch, [&] { sketch.fill(Sketch::star({21, -29}, 5, 2.2, 4), {0xfff6d0}); });
}

// One row of the table of beasts. Both painters work in the same head frame, and adorn gets no
// paint: what a beast wears keeps its colours whatever the coat is. The positions in each adorn
// are fitted to the head in the same row, so swapping them between beasts needs new numbers.
struct Beast {
    void (*head)(Sketch& sketch, Paint coat);
    Paint young;  ///< The coat.
    Paint grown;
    void (*adorn)(Sketch& sketch);
};

// The table is built at the first call and lives until the program ends, so the returned reference
// stays valid. Names must match exactly, capitals included. To add a beast, write a head and an
// adornment and add a row here.
const Beast& find(const std::string& name) {
    static const std::map<std::string, Beast> kBeasts = {
        {"fawn", {fawn, {0xc98a52}, {0x9c5c34}, antlers}},
        {"hedgehog", {hedgehog, {0x7f5636}, {0x4f4a5e}, apples}},
        {"frog", {frog, {0x86b84c}, {0x4f9f8c}, umbrella}},
        {"squirrel", {squirrel, {0xc4642c}, {0x8a4638}, acornCap}},
        {"duckling", {duckling, {0xf8cf54}, {0xf6f0e2}, captainsHat}},
        {"fox", {fox, {0xe2702c}, {0xb8405c}, eveningStar}},
        {"owl", {owl, {0x8a6a54}, {0x5a6a8c}, keepersHat}},
        {"bear", {bear, {0x9a6238}, {0x6a4636}, beehive}},
        {"cat", {cat, {0xe8963c}, {0x7c7a88}, topHat}},
        {"dragon", {dragon, {0xd2452e}, {0x8c2c50}, fireCrown}},
        {"lamb", {lamb, {0xfbf0dc}, {0xf0dcb4}, ramsHorns}},
        {"rabbit", {rabbit, {0xf4ecec}, {0xc4c8ee}, moonCrown}},
    };
    const auto found = kBeasts.find(name);
    if (found == kBeasts.end()) throw std::runtime_error("there is no beast \"" + name + "\"");
    return found->second;
}

}  // namespace

// Lets other recipes use the eyes, which are local to this file.
void drawBeastEyes(Sketch& sketch, double apart, double y, double size, Paint iris) {
    eyes(sketch, apart, y, size, iris);
}

Age ageIn(Details& details) {
    return details.has("grown") ? Age::Grown : Age::Young;
}

// An unknown name throws from find for either age. For "fox" the result is 0xe2702c when young and
// 0xb8405c when grown.
Paint coatOf(const std::string& beast, Age age) {
    return age == Age::Grown ? find(beast).grown : find(beast).young;
}

// The adornment is painted after the head and so always lies in front of it; nothing a grown pet
// wears can pass behind its ears. An unknown name throws before any paint is laid.
void drawBeastHead(Sketch& sketch, const std::string& beast, Age age) {
    find(beast).head(sketch, coatOf(beast, age));
    if (age == Age::Grown) find(beast).adorn(sketch);
}

namespace {

void drawBeast(Sketch& sketch, Details& details) {
    const std::string beast = details.word("of", "fox");
    const Age age = ageIn(details);
    // Hats and the rabbit's ears need more room above. The umbrella's top at y = -68 lands at 60 -
    // 68 * 0.8 = 5.6, inside the icon; with the other placing it would be at 54 - 68 * 0.84, about
    // -3, and be cut off.
    const bool isTall = beast == "rabbit" || age == Age::Grown;
    sketch.placed({50, isTall ? 60.0 : 54.0}, 0, isTall ? 0.8 : 0.84,
                  [&] { drawBeastHead(sketch, beast, age); });
    finishIcon(sketch);
}

}  // namespace

// The head is placed at x = 50, the middle of a sketch 100 units wide, so a change of this number
// needs new numbers in drawBeast.
const std::vector<Recipe> kBeastRecipes = {{"beast", 100, drawBeast}};

}  // namespace drawings
