/*
 * Draws the signs of skills and effects, alone, in a row, or on a framed ground. Each recipe reads
 * names from its Details and passes them to drawMotif, which looks them up in one table and runs
 * the function found there. These functions draw on a square of 100 by 100 units with the helpers
 * above the table, from back to front. The recipes then scale, move and rim the result, and
 * drawSkill slides the ground below it afterwards. A name that the table lacks ends in an
 * exception.
 */
#include <cmath>
#include <functional>
#include <map>
#include <stdexcept>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"
#include "tools/pack/drawings/recipes/Beasts.h"
#include "tools/pack/drawings/recipes/Equipment.h"

// What somebody can do, and what is done to them: a small scene on a coloured ground.
namespace drawings {

namespace {

constexpr Paint kWhite{0xfffbe8};
constexpr Paint kFire{0xf0702c};
constexpr Paint kIce{0xa8e0f4};

// Gives the sword motifs one common make, so that they all change together.
const Make& plainMake() {
    return Make::named("maple");
}

/// The trace of a blade or of a leap: a crescent around the centre.
void swoosh(Sketch& sketch, Spot centre, double radius, double from, double to, double width, Paint paint) {
    // Both edges are sampled at the same 15 angles, the inner one closer to the centre by the
    // local thickness. Angles are in radians and, as y grows downwards, increase clockwise from
    // the right.
    Sketch::Shape outer, inner;
    constexpr int kSteps = 14;
    for (int i = 0; i <= kSteps; ++i) {
        const double part = static_cast<double>(i) / kSteps, angle = from + (to - from) * part;
        // The sine brings the thickness to nothing at both ends, and the second factor moves the
        // weight towards the end of the sweep: a quarter of the way along it is 0.39 of width,
        // halfway 0.7, and at three quarters 0.6.
        const double thick = width * std::sin(part * 3.1416) * (0.4 + 0.6 * part);
        // The third value marks a sharp corner. It is true for the first and last step only, as 0
        // and 14 are the values of i that 14 divides.
        outer.push_back(
            {centre.x + radius * std::cos(angle), centre.y + radius * std::sin(angle), i % kSteps == 0});
        inner.push_back({centre.x + (radius - thick) * std::cos(angle),
                         centre.y + (radius - thick) * std::sin(angle), i % kSteps == 0});
    }
    // The inner edge is appended backwards, so the outline goes out along one edge and returns
    // along the other. In the same order it would cross itself.
    outer.insert(outer.end(), inner.rbegin(), inner.rend());
    sketch.fill(outer, paint);
}

void slash(Sketch& sketch, Spot centre, double radius, double from, double to) {
    swoosh(sketch, centre, radius, from, to, radius * 0.5, kLight.with(0.8));
    swoosh(sketch, centre, radius * 0.97, from + 0.1, to - 0.05, radius * 0.24, kWhite);
}

// Three arcs of 4.2 radians, each starting 1.9 further round and smaller by 0.24 of the radius:
// for 42 the radii are 42, 31.9 and 21.8. Each has a thinner white streak, shorter at both ends.
void whirl(Sketch& sketch, Spot centre, double radius, Paint paint) {
    for (int i = 0; i < 3; ++i) {
        swoosh(sketch, centre, radius * (1 - i * 0.24), i * 1.9, i * 1.9 + 4.2, radius * 0.24,
               paint.with(0.75));
        swoosh(sketch, centre, radius * (0.97 - i * 0.24), i * 1.9 + 0.5, i * 1.9 + 4, radius * 0.09,
               kWhite.with(0.9));
    }
}

// Two stars with eight points share the centre. The white one is smaller and turned a little
// further, so its points don't line up with those behind.
void impact(Sketch& sketch, Spot centre, double radius, Paint paint = kLight) {
    sketch.fill(Sketch::star(centre, radius, radius * 0.46, 8, 0.2), paint);
    sketch.fill(Sketch::star(centre, radius * 0.62, radius * 0.28, 8, 0.4), kWhite);
}

// One outline is used twice around the same centre, at full size in gold and at 0.78 in the given
// paint, so the gold remains as a frame. The shape isn't even in height: for a size of 34 it
// reaches 36.7 up and 39.1 down.
void shield(Sketch& sketch, Spot centre, double size, Paint paint) {
    const double x = centre.x, y = centre.y, s = size;
    const auto shape = [&](double part) {
        return Sketch::Shape{{x - s * part, y - s * 0.82 * part, kSharp},
                             {x - s * 0.4 * part, y - s * 0.86 * part},
                             {x, y - s * 1.08 * part, kSharp},
                             {x + s * 0.4 * part, y - s * 0.86 * part},
                             {x + s * part, y - s * 0.82 * part, kSharp},
                             {x + s * 0.92 * part, y + s * 0.2 * part},
                             {x, y + s * 1.15 * part, kSharp},
                             {x - s * 0.92 * part, y + s * 0.2 * part}};
    };
    inked(sketch, shape(1), kGold.lighter(0.2), s * 0.16);
    inked(sketch, shape(0.78), paint, s * 0.2);
}

// The hand is drawn for a size of 30 and scaled from there, so 15 halves everything. Without a
// turn the knuckles point up and the cuff is below.
void fist(Sketch& sketch, Spot centre, double size, double turn) {
    const Paint skin{0xf4c896};
    sketch.placed(centre, turn, size / 30, [&] {
        inked(sketch, Sketch::round(-14, 14, 28, 24, 5), kCloth, 4);
        inked(sketch, Sketch::round(-22, -16, 44, 34, 11), skin, 6);
        // Four fingers of 11 units fill the hand's width of 44 exactly, from -22 to 22. The thumb
        // is laid across them and so has to follow.
        for (int i = 0; i < 4; ++i)
            inked(sketch, Sketch::round(-22 + i * 11, -23, 11, 24, 5), skin.lighter(0.15), 3);
        inked(sketch, Sketch::round(-16, 1, 30, 11, 5), skin.lighter(0.1), 3);
    });
}

// Drawn for a size of 30 with the toe to the right. The cuff covers the top of the shaft, and the
// sole is laid last over the lower edge.
void boot(Sketch& sketch, Spot centre, double size, double turn, Paint paint) {
    sketch.placed(centre, turn, size / 30, [&] {
        inked(sketch,
              {{-16, -30, kSharp},
               {8, -30, kSharp},
               {9, -4},
               {28, 4},
               {33, 17},
               {31, 22, kSharp},
               {-17, 22, kSharp},
               {-18, 0}},
              paint, 6);
        inked(sketch, Sketch::round(-19, -35, 30, 12, 4), paint.lighter(0.45), 3);
        sketch.fill({{-18, 20, kSharp}, {33, 20, kSharp}, {31, 27}, {-17, 27}}, paint.shaded(0.8));
    });
}

// The glow is outside the turned space and takes its radius in units of the caller; the body was
// drawn for a radius of 20 and is scaled by radius / 20. The flames trail upwards until turned,
// reaching more than twice the radius above the centre.
void fireball(Sketch& sketch, Spot centre, double radius, double turn) {
    sketch.glow(centre, radius * 1.9, kFire.with(0.8));
    sketch.placed(centre, turn, radius / 20, [&] {
        inked(sketch,
              {{0, 21},
               {-20, 8},
               {-22, -12},
               {-14, -30, kSharp},
               {-9, -22},
               {-4, -46, kSharp},
               {5, -26},
               {12, -38, kSharp},
               {16, -20},
               {22, -8},
               {20, 9}},
              kFire, 5);
        sketch.ball(Sketch::oval(0, 2, 14, 15), {-3, -1}, 16, kWhite, {0xffb83a});
    });
}

// The loop over the widths is the outer one on purpose: all six dark arms are finished before the
// first white one. The other way round, each new arm would lay its dark border over the white of
// those before it at the centre.
void snowflake(Sketch& sketch, Spot centre, double radius, Paint paint) {
    for (const auto& [width, colour] :
         {std::pair{radius * 0.26, paint.shaded(0.75)}, {radius * 0.13, kWhite}})
        for (int i = 0; i < 6; ++i)
            sketch.placed(centre, i * 1.0472, 1, [&] {
                // An arm points upwards from the centre and is turned in steps of 1.0472, a sixth
                // of a circle. Two pairs of twigs branch off at 0.28 and 0.55 of its length.
                sketch.stroke({{0, 0}, {0, -radius}}, width, colour);
                for (const double side : {-1.0, 1.0}) {
                    sketch.stroke({{0, -radius * 0.55}, {side * radius * 0.27, -radius * 0.82}}, width,
                                  colour);
                    sketch.stroke({{0, -radius * 0.28}, {side * radius * 0.2, -radius * 0.48}}, width,
                                  colour);
                }
            });
}

// The disc nearly fills the inner radius of the star, so just the points show as rays. Rays reach
// 1.65 times the radius and the glow 2.2 times: a sun of 25 needs about 41 units around it, and 55
// with its glow.
void sun(Sketch& sketch, Spot centre, double radius) {
    sketch.glow(centre, radius * 2.2, kLight.with(0.9));
    inked(sketch, Sketch::star(centre, radius * 1.65, radius * 1.05, 12), {0xf6b03a}, radius * 0.2);
    inked(sketch, Sketch::oval(centre.x, centre.y, radius, radius), {0xffd95e}, radius * 0.3);
}

// The inner corners lie at 0.48 of the radius, and the depth of the shading grows with the star.
void starOf(Sketch& sketch, Spot centre, double radius, Paint paint = {0xffd95e}) {
    inked(sketch, Sketch::star(centre, radius, radius * 0.48, 5), paint, radius * 0.2);
}

void arrow(Sketch& sketch, Spot centre, double turn, double scale, Paint feather) {
    sketch.placed(centre, turn, scale, [&] { arrowShape(sketch, feather); });
}

// A function of its own that the table names directly, since its signature already fits Motif.
void leafDance(Sketch& sketch) {
    whirl(sketch, {50, 52}, 38, {0xf0b45a});
    mapleLeaf(sketch, {28, 34}, 13, -0.6, kRed[2]);
    mapleLeaf(sketch, {72, 42}, 15, 0.7, kRed[3]);
    mapleLeaf(sketch, {46, 74}, 14, 2.4, kRed[1]);
}

using Motif = std::function<void(Sketch&)>;

// The table is built at the first call and kept until the program ends. Names must be unique, as a
// map holds just one entry for a name and wouldn't report a second. The functions capture nothing
// and keep no state, so a motif can be drawn any number of times.
const std::map<std::string, Motif>& motifs() {
    static const std::map<std::string, Motif> kMotifs = {
        // The warrior's
        {"cleave",
         [](Sketch& s) {
             // The trace lies behind the sword, so it is drawn first.
             slash(s, {40, 60}, 44, -2.5, 0.7);
             s.placed({46, 56}, 0.9, 0.92, [&] { swordShape(s, plainMake()); });
         }},
        {"shield-bash",
         [](Sketch& s) {
             // The blow flashes behind the shield's upper right, and the small stars fly off on
             // that side.
             impact(s, {66, 36}, 30);
             shield(s, {42, 54}, 28, {0x4f7ca8});
             for (const Spot at : {Spot{78, 20}, {84, 52}, {58, 16}}) starOf(s, at, 8);
         }},
        {"guard",
         [](Sketch& s) {
             s.glow({50, 50}, 44, kLight);
             shield(s, {50, 50}, 34, {0xc23b25});
             heart(s, {50, 50}, 13, {0xffe0a8});
         }},
        {"sturdy",
         [](Sketch& s) {
             inked(s,
                   {{26, 84},
                    {18, 58},
                    {28, 40},
                    {40, 42},
                    {52, 26},
                    {66, 18},
                    {78, 28},
                    {72, 42},
                    {84, 58},
                    {76, 78},
                    {52, 88}},
                   {0xf0bc8a}, 10);
             s.stroke({{40, 42}, {48, 52}, {60, 50}, {70, 42}}, 3, {0x8a4a30});
             s.stroke({{34, 70}, {50, 74}, {66, 66}}, 3, {0x8a4a30});
             // The cloth comes after the arm and the lines on it, because it covers the arm's
             // lower left end.
             inked(s, {{18, 66}, {34, 76}, {46, 90}, {22, 92}}, kCloth, 4);
             s.sparkle({78, 20}, 13);
         }},
        {"spin",
         [](Sketch& s) {
             whirl(s, {50, 50}, 42, {0xf6d08a});
             s.placed({50, 50}, 1.2, 0.8, [&] { swordShape(s, plainMake()); });
         }},
        {"stomp",
         [](Sketch& s) {
             // The five angles all have a positive sine, so the cracks run to the sides and
             // downwards. The smaller factor for y flattens them as if on the ground: the one at
             // 1.57 ends at about 50, 96. Flash and boot then cover their beginnings.
             for (const double angle : {0.25, 0.8, 1.57, 2.3, 2.9})
                 s.line({{50, 74},
                         {50 + 24 * std::cos(angle), 74 + 13 * std::sin(angle)},
                         {50 + 46 * std::cos(angle), 74 + 22 * std::sin(angle)}},
                        7, kInk);
             impact(s, {50, 72}, 34);
             boot(s, {46, 44}, 32, 0, {0x9a5a34});
         }},
        {"shout",
         [](Sketch& s) {
             inked(s, {{30, 40, kSharp}, {64, 20, kSharp}, {64, 80, kSharp}, {30, 60, kSharp}}, {0xf0b040},
                   7);
             inked(s, Sketch::round(12, 38, 20, 24, 6), kCloth, 5);
             inked(s, Sketch::oval(65, 50, 8, 31), {0xa06a20}, 4);
             // The second wave is 11 units further out and also 11 longer at each end, so the
             // sound seems to spread.
             for (const double far : {0.0, 11.0})
                 s.line({{78 + far, 28 - far}, {84 + far, 50}, {78 + far, 72 + far}}, 7, kWhite);
         }},
        {"plaster",
         [](Sketch& s) {
             heart(s, {50, 52}, 38, {0xe0483c});
             // Two strips cross at the middle, each with its own pad. The second strip hides the
             // pad of the first, so one pad is seen.
             for (const double turn : {-0.7, 0.7})
                 s.placed({50, 48}, turn, 1, [&] {
                     inked(s, Sketch::round(-31, -9, 62, 18, 9), {0xf6d8ac}, 4);
                     inked(s, Sketch::round(-9, -9, 18, 18, 2), {0xe0b680}, 2);
                 });
         }},
        // The ranger's
        {"punches",
         [](Sketch& s) {
             for (const double y : {22.0, 50.0, 78.0})
                 s.line({{4, y}, {30, y - 1}, {52, y}}, 7, kWhite.with(0.55));
             // The largest fist comes last and lies over the other two. All are turned by a
             // quarter, in line with the level streaks behind them.
             fist(s, {72, 24}, 15, 1.57);
             fist(s, {60, 74}, 17, 1.57);
             fist(s, {70, 49}, 22, 1.57);
         }},
        {"sweep",
         [](Sketch& s) {
             // Between 0.1 and 2.9 the sine is positive, so this sweep passes below its centre,
             // down to about y 86.
             slash(s, {46, 40}, 46, 0.1, 2.9);
             boot(s, {58, 56}, 25, -0.3, {0x8a4a3a});
             mapleLeaf(s, {24, 24}, 11, 0.4, kRed[3]);
             mapleLeaf(s, {82, 26}, 10, -0.7, kRed[2]);
         }},
        {"cheer",
         [](Sketch& s) {
             sun(s, {50, 46}, 24);
             fist(s, {50, 54}, 26, 0);
         }},
        {"light-feet",
         [](Sketch& s) {
             // Each feather of the wing lies lower than the one before and overlaps it, and the
             // boot covers their roots. The decimals in 44.0 and the like are needed: an int
             // computed at run time may not become a double inside braces.
             for (int i = 0; i < 3; ++i)
                 inked(s,
                       {{38, 44.0 + i * 8, kSharp},
                        {20.0 + i * 4, 24.0 + i * 10},
                        {6.0 + i * 5, 26.0 + i * 13, kSharp},
                        {20.0 + i * 3, 46.0 + i * 8}},
                       kWhite, 4);
             boot(s, {56, 56}, 30, -0.1, {0xc8823a});
         }},
        {"uppercut",
         [](Sketch& s) {
             for (const Spot puff : {Spot{28, 20}, {72, 18}, {50, 12}})
                 inked(s, Sketch::oval(puff.x, puff.y, 17, 11), kWhite, 5);
             s.line({{30, 94}, {32, 70}, {36, 46}}, 7, kWhite.with(0.55));
             s.line({{72, 94}, {70, 70}, {66, 46}}, 7, kWhite.with(0.55));
             fist(s, {50, 54}, 27, 0);
         }},
        {"leaf-whirl", leafDance},
        {"sunrise",
         [](Sketch& s) {
             // The sun's rays would reach down to about y 96. They are cut at 72, and the hill
             // drawn next rises above that line below the sun, which hides the straight cut.
             s.inside(Sketch::box(0, 0, 100, 72), [&] { sun(s, {66, 58}, 23); });
             inked(s, {{0, 74, kSharp}, {50, 66}, {100, 74, kSharp}, {100, 100, kSharp}, {0, 100, kSharp}},
                   {0x71823a}, 6);
             // What has to bear it: a post with arms.
             for (const double y : {26.0, 46.0}) inked(s, Sketch::round(8, y, 46, 9, 4), {0xb07a44}, 3);
             inked(s, Sketch::round(22, 10, 17, 78, 5), {0x9a6238}, 5);
         }},
        {"kite",
         [](Sketch& s) {
             s.stroke({{46, 70}, {34, 78}, {44, 86}, {30, 94}}, 4, kWhite);
             inked(s, {{62, 6, kSharp}, {90, 42, kSharp}, {46, 74, kSharp}, {26, 28, kSharp}}, {0xd8432f}, 7);
             // The two yellow parts are opposite quarters that meet at 57, 39, where the sticks
             // cross. The sticks are drawn later to cover the seams, so move these points
             // together.
             s.fill({{62, 6, kSharp}, {90, 42, kSharp}, {57, 39, kSharp}}, {0xffd95e});
             s.fill({{46, 74, kSharp}, {26, 28, kSharp}, {57, 39, kSharp}}, {0xffd95e});
             s.stroke({{62, 10}, {46, 70}}, 3, kInk);
             s.stroke({{28, 29}, {86, 42}}, 3, kInk);
             for (const double y : {18.0, 32.0, 46.0})
                 s.line({{2, y + 36}, {12, y + 33}, {24, y + 35}}, 4, kWhite);
         }},
        {"weak-spot",
         [](Sketch& s) {
             // The handle starts at 66, 66, which is about 34 from the centre of a lens with a
             // radius of 35. The lens is drawn over it, so no gap shows.
             s.stroke({{66, 66}, {88, 88}}, 15, kInk);
             s.stroke({{66, 66}, {87, 87}}, 10, {0xa06434});
             inked(s, Sketch::oval(42, 42, 35, 35), kGold.lighter(0.2), 6);
             s.ball(Sketch::oval(42, 42, 27, 27), {34, 32}, 34, {0xf2fbff}, {0x9ac4d0});
             s.stroke({{44, 18}, {36, 32}, {48, 40}, {38, 52}, {44, 66}}, 5, {0xc2321f});
             s.stroke({{48, 40}, {58, 46}}, 4, {0xc2321f});
         }},
        // The wizard's
        {"fireball",
         [](Sketch& s) {
             fireball(s, {42, 60}, 21, 0.8);
         }},
        {"frost",
         [](Sketch& s) {
             s.glow({50, 50}, 46, kIce.with(0.8));
             snowflake(s, {50, 48}, 36, {0x5a9ac8});
         }},
        {"warm-light",
         [](Sketch& s) {
             sun(s, {50, 48}, 25);
             heart(s, {50, 50}, 14, {0xf0705a});
         }},
        {"reading",
         [](Sketch& s) {
             // The cover is wider than the pages, 8 to 92 against 13 to 87, and stays visible as a
             // border.
             inked(s,
                   {{8, 30},
                    {30, 26},
                    {50, 34},
                    {70, 26},
                    {92, 30},
                    {92, 78},
                    {70, 74},
                    {50, 82},
                    {30, 74},
                    {8, 78}},
                   {0x8a3a2c}, 5);
             for (const double side : {-1.0, 1.0}) {
                 inked(s,
                       {{50, 34, kSharp},
                        {50 + side * 18, 24},
                        {50 + side * 37, 27, kSharp},
                        {50 + side * 37, 71, kSharp},
                        {50 + side * 18, 68},
                        {50, 77, kSharp}},
                       {0xfff2d2}, 5);
                 // Three lines of writing for each page, mirrored with side. They belong inside
                 // the loop because they have to follow their own page.
                 for (const double y : {38.0, 47.0, 56.0})
                     s.line({{50 + side * 8, y + 2}, {50 + side * 19, y - 3}, {50 + side * 31, y - 2}}, 2.6,
                            kInk.with(0.6));
             }
             s.sparkle({64, 16}, 14);
             s.sparkle({38, 14}, 9);
         }},
        {"meteors",
         [](Sketch& s) {
             for (const auto& [at, size] :
                  {std::pair{Spot{70, 34}, 9.0}, {{30, 40}, 11.0}, {{62, 74}, 13.0}}) {
                 // A broad orange tail is followed by a narrow pale one with the same tip. For
                 // size 9 at 70, 34 the tip is at 97, 3.4, and the tail is 16.2 wide at its foot.
                 // The star covers that foot and has to come last.
                 for (const auto& [width, paint] :
                      {std::pair{1.5, Paint{0xf09a3a, 0.75}}, {0.7, Paint{0xfff0b0}}})
                     s.fill({{at.x - size * width * 0.6, at.y + size * 0.3},
                             {at.x + size * 3, at.y - size * 3.4, kSharp},
                             {at.x + size * width * 0.6, at.y + size * 0.2}},
                            paint);
                 starOf(s, at, size * 1.5);
             }
         }},
        {"big-fireball",
         [](Sketch& s) {
             fireball(s, {48, 58}, 31, 0.4);
             for (const Spot at : {Spot{18, 24}, {84, 30}, {80, 82}}) s.sparkle(at, 9, {0xffe08a});
         }},
        {"rise",
         [](Sketch& s) {
             // The centre of the sun is at y 66 and the cut at 68, so little more than its upper
             // half is seen.
             s.inside(Sketch::box(0, 0, 100, 68), [&] { sun(s, {50, 66}, 27); });
             // Each side gets three feathers, every one starting higher than the last and laid
             // over it. The heart covers the place where the wings meet.
             for (const double side : {-1.0, 1.0})
                 for (int i = 0; i < 3; ++i)
                     inked(s,
                           {{50 + side * 8, 78.0 - i * 6, kSharp},
                            {50 + side * (24 + i * 4), 64.0 - i * 9},
                            {50 + side * (44 - i * 3), 50.0 - i * 11, kSharp},
                            {50 + side * (36 - i * 4), 72.0 - i * 10}},
                           kWhite, 4);
             heart(s, {50, 74}, 13, {0xf0705a});
         }},
        {"robe",
         [](Sketch& s) {
             inked(s,
                   {{36, 12, kSharp},
                    {50, 20},
                    {64, 12, kSharp},
                    {92, 44, kSharp},
                    {78, 58, kSharp},
                    {70, 48},
                    {78, 92, kSharp},
                    {22, 92, kSharp},
                    {30, 48},
                    {22, 58, kSharp},
                    {8, 44, kSharp}},
                   {0x8a5aa8}, 8);
             s.stroke({{50, 22}, {50, 88}}, 4, {0xffd95e});
             s.stroke({{26, 86}, {74, 86}}, 5, {0xffd95e});
             starOf(s, {38, 62}, 9);
             starOf(s, {63, 46}, 8);
         }},
        {"idea",
         [](Sketch& s) {
             s.glow({50, 34}, 46, kLight);
             inked(s, Sketch::round(38, 50, 24, 36, 5), {0xfff0d4}, 5);
             s.stroke({{50, 52}, {50, 44}}, 4, kInk);
             // The flame is laid over the wick, and the dish after both, as it has to hide the
             // candle's foot: the candle ends at y 86, the dish begins at 82.
             flame(s, {50, 47}, 38, {0xf0902c}, {0xffe07a});
             inked(s, {{20, 82, kSharp}, {80, 82, kSharp}, {70, 95}, {30, 95}}, kGold.lighter(0.1), 4);
             for (const Spot at : {Spot{18, 30}, {82, 26}, {80, 58}}) s.sparkle(at, 10);
         }},
        // The hunter's
        {"aim",
         [](Sketch& s) {
             // The rings go from the largest to the smallest. Each covers the middle of the one
             // before, so the reverse order would leave a single disc.
             for (const auto& [radius, paint] : {std::pair{38.0, Paint{0xfff0d4}},
                                                 {29.0, kCloth.lighter(0.1)},
                                                 {19.0, Paint{0xfff0d4}},
                                                 {9.0, kCloth}})
                 inked(s, Sketch::oval(46, 54, radius, radius), paint, 4);
             arrow(s, {68, 32}, -2.36, 0.78, {0x86ab48});
         }},
        {"pepper-arrow",
         [](Sketch& s) {
             // The arrow comes first and the pepper hides its middle, so that it seems to be stuck
             // on the shaft.
             arrow(s, {50, 50}, 0.785, 0.95, {0x5f9a44});
             inked(s,
                   {{48, 30}, {66, 22}, {74, 34}, {62, 56}, {36, 76}, {18, 80, kSharp}, {32, 62}, {42, 46}},
                   {0xd8321f}, 6);
             s.line({{62, 32}, {54, 48}, {40, 62}}, 4, {0xffa890, 0.9});
             s.stroke({{68, 26}, {78, 18}, {86, 20}}, 6, {0x4f7a34});
         }},
        {"whistle",
         [](Sketch& s) {
             // The hawk that answers.
             for (const double side : {-1.0, 1.0})
                 inked(s,
                       {{50, 50, kSharp},
                        {50 + side * 18, 30},
                        {50 + side * 44, 22, kSharp},
                        {50 + side * 40, 38, kSharp},
                        {50 + side * 34, 42},
                        {50 + side * 30, 54, kSharp},
                        {50 + side * 20, 56},
                        {50 + side * 8, 66}},
                       {0x9a6238}, 6);
             inked(s, {{42, 62}, {58, 62}, {62, 88, kSharp}, {50, 82}, {38, 88, kSharp}}, {0xe8d0a0}, 3);
             // The body covers the roots of the wings and of the tail, which were drawn before.
             // Head, beak and eyes follow in this order, each on top of the last.
             inked(s, {{50, 28}, {60, 38}, {60, 62}, {50, 72}, {40, 62}, {40, 38}}, {0xb07a44}, 6);
             inked(s, {{44, 26}, {50, 21}, {56, 26}, {57, 36}, {50, 40}, {43, 36}}, {0xfff0d4}, 3);
             s.fill({{47, 35, kSharp}, {53, 35, kSharp}, {50, 43, kSharp}}, {0xf0a030});
             for (const double side : {-3.6, 3.6}) s.fill(Sketch::oval(50 + side, 31, 1.8, 2), kInk);
         }},
        {"sharp-eye",
         [](Sketch& s) {
             inked(s,
                   {{6, 52, kSharp},
                    {26, 30},
                    {50, 22},
                    {74, 30},
                    {94, 52, kSharp},
                    {74, 72},
                    {50, 78},
                    {26, 72}},
                   kWhite, 8);
             s.ball(Sketch::oval(50, 50, 23, 23), {46, 58}, 26, {0xb8dc6a}, {0x3f6f34});
             s.outline(Sketch::oval(50, 50, 23, 23), 3, kInk);
             s.fill(Sketch::oval(50, 50, 10, 12), kInk.darker(0.5));
             s.fill(Sketch::oval(42, 41, 6, 6), {0xffffff});
             // The heavy upper lid follows the top edge of the eye and is laid last.
             s.stroke({{8, 48}, {28, 26}, {50, 19}, {72, 26}, {92, 48}}, 6, kInk);
         }},
        {"three-arrows",
         [](Sketch& s) {
             // The middle arrow is last in the list so that it lies over the other two, and it
             // alone has red feathers. The outer ones stand at 25, 57 and 75, 57, five units lower
             // than the middle one. Comparing with 0 is exact here, as the value comes straight
             // from the list.
             for (const double turn : {-0.5, 0.5, 0.0})
                 arrow(s, {50 + turn * 50, 52 + std::abs(turn) * 10}, turn, 0.78,
                       turn == 0 ? kCloth : Paint{0x86ab48});
         }},
        {"arrow-rain",
         [](Sketch& s) {
             // A turn of 3.5 is a little more than half a circle, so the arrows come down at a
             // slant.
             for (const Spot at : {Spot{24, 34}, {78, 30}, {52, 50}, {30, 76}, {76, 76}})
                 arrow(s, at, 3.5, 0.52, {0x5f9a8a});
         }},
        {"branch",
         [](Sketch& s) {
             // The bough is 12 wide in dark and 7 in brown, which leaves a border of 2.5 on each
             // side.
             s.stroke({{4, 78}, {40, 62}, {96, 26}}, 12, kInk);
             s.stroke({{4, 78}, {40, 62}, {96, 26}}, 7, {0x9a6238});
             for (const auto& [at, turn] :
                  {std::pair{Spot{34, 38}, -0.5}, {{66, 70}, 2.2}, {{70, 20}, 0.1}, {{34, 88}, 2.9}})
                 mapleLeaf(s, at, 17, turn, kGreen[3]);
         }},
        {"dandelion",
         [](Sketch& s) {
             s.stroke({{40, 96}, {44, 70}, {42, 42}}, 5, {0x9dc060});
             // Fourteen stalks at steps of 0.4488 make the full circle. They begin 6 units from
             // the centre, and the disc with a radius of 7 that follows hides their beginnings.
             for (int i = 0; i < 14; ++i)
                 s.placed({42, 38}, i * 0.4488, 1, [&] {
                     s.stroke({{0, -6}, {0, -24}}, 2.4, kWhite);
                     s.fill(Sketch::oval(0, -26, 4.6, 4.6), kWhite);
                 });
             s.fill(Sketch::oval(42, 38, 7, 7), {0xb88a44});
             for (const Spot at : {Spot{80, 22}, {88, 50}, {76, 72}})
                 s.placed(at, 0.6, 1, [&] {
                     s.stroke({{0, 12}, {0, 0}}, 2.4, kWhite);
                     s.fill(Sketch::oval(0, -2, 6, 4), kWhite);
                 });
         }},
        {"rabbit",
         [](Sketch& s) {
             for (const double y : {40.0, 60.0, 80.0})
                 s.line({{2, y}, {14, y}, {30, y}}, 6, kWhite.with(0.55));
             // The streaks are drawn before the head, which covers their right ends. The name has
             // to be one that drawBeastHead knows.
             s.placed({58, 56}, 0.15, 0.74, [&] { drawBeastHead(s, "rabbit"); });
         }},
        // The pets'
        {"bite",
         [](Sketch& s) {
             inked(s, {{10, 26}, {30, 14}, {70, 14}, {90, 26}, {88, 74}, {70, 88}, {30, 88}, {12, 74}},
                   {0xa83240}, 8);
             s.fill({{22, 34}, {50, 30}, {78, 34}, {76, 68}, {50, 74}, {24, 68}}, {0x4a1420});
             for (const double x : {24.0, 41.0, 59.0, 76.0}) {
                 // The outer teeth, at 24 and 76, are the long ones. An upper one ends at y 52 and
                 // its partner below, at 0.8 of the length, at 77 - 20.8 = 56.2, so a gap of about
                 // 4 stays between them.
                 const double tall = x < 30 || x > 70 ? 26 : 16;
                 inked(s, {{x - 8, 26, kSharp}, {x + 8, 26, kSharp}, {x, 26 + tall, kSharp}}, kWhite, 3);
                 inked(s, {{x - 8, 77, kSharp}, {x + 8, 77, kSharp}, {x, 77 - tall * 0.8, kSharp}}, kWhite,
                       3);
             }
         }},
        {"roll",
         [](Sketch& s) {
             for (const double y : {34.0, 54.0, 74.0})
                 s.line({{2, y}, {16, y}, {34, y}}, 6, kWhite.with(0.55));
             s.placed({60, 52}, 0.6, 0.72, [&] { drawBeastHead(s, "hedgehog"); });
         }},
        {"fire-burp",
         [](Sketch& s) {
             s.placed({40, 42}, 0, 0.66, [&] { drawBeastHead(s, "dragon"); });
             // The fire is laid over the dragon's head, as it comes out towards the viewer.
             fireball(s, {72, 74}, 14, -0.9);
         }},
        {"lick",
         [](Sketch& s) {
             heart(s, {50, 48}, 35, {0xf08a8a});
             paw(s, {50, 46}, 19, {0xfff0dc});
             s.sparkle({80, 20}, 12);
         }},
        {"thick-fur",
         [](Sketch& s) {
             s.placed({50, 52}, 0, 0.88, [&] { drawBeastHead(s, "lamb"); });
         }},
        {"quick-paws",
         [](Sketch& s) {
             for (const double y : {30.0, 50.0, 70.0})
                 s.line({{2, y}, {20, y}, {44, y}}, 6, kWhite.with(0.55));
             // Each paw is drawn twice, large in dark and then smaller and one unit higher in a
             // light colour. That gives it an outline which is a little thicker below.
             paw(s, {66, 32}, 19, kInk);
             paw(s, {66, 31}, 16, {0xffe0b0});
             paw(s, {50, 70}, 19, kInk);
             paw(s, {50, 69}, 16, {0xffe0b0});
         }},
        {"good-eater",
         [](Sketch& s) {
             // The food is heaped up first, and the bowl then hides the lower part of the heap.
             for (const Spot lump : {Spot{34, 44}, {50, 36}, {66, 44}, {50, 50}})
                 inked(s, Sketch::oval(lump.x, lump.y, 14, 12), {0xc98040}, 5);
             inked(s, {{12, 52, kSharp}, {50, 60}, {88, 52, kSharp}, {80, 82}, {50, 88}, {20, 82}},
                   {0x4f8fa8}, 8);
             paw(s, {50, 71}, 10, kWhite);
             for (const double x : {38.0, 52.0, 66.0})
                 s.line({{x, 26}, {x + 4, 18}, {x, 9}}, 4, kWhite.with(0.85));
         }},
        // What lasts for some rounds, or longer
        {"sun",
         [](Sketch& s) {
             sun(s, {50, 50}, 26);
         }},
        {"sword",
         [](Sketch& s) {
             s.placed({50, 50}, 0.785, 1.02, [&] { swordShape(s, plainMake()); });
         }},
        {"star",
         [](Sketch& s) {
             starOf(s, {50, 53}, 42);
         }},
        {"shield",
         [](Sketch& s) {
             shield(s, {50, 48}, 37, {0x4f7ca8});
         }},
        {"heart",
         [](Sketch& s) {
             heart(s, {50, 50}, 38, {0xe0483c});
         }},
        {"poison",
         [](Sketch& s) {
             drop(s, {50, 58}, 33, {0x9a5ac0});
             for (const double side : {-1.0, 1.0})
                 s.fill(Sketch::oval(50 + side * 12, 58, 6.5, 8), {0x3a1a4a});
             s.stroke({{40, 76}, {50, 72}, {60, 76}}, 4, {0x3a1a4a});
         }},
        {"dizzy",
         [](Sketch& s) {
             s.outline(Sketch::oval(50, 54, 38, 18), 5, kWhite.with(0.55));
             // The star at the lower edge of the ring is the largest and the last, so it seems to
             // be nearest.
             for (const auto& [at, size] :
                  {std::pair{Spot{20, 46}, 17.0}, {{78, 44}, 18.0}, {{50, 74}, 22.0}})
                 starOf(s, at, size);
         }},
        {"snowflake",
         [](Sketch& s) {
             snowflake(s, {50, 50}, 42, {0x4f8fc0});
         }},
        {"flame",
         [](Sketch& s) {
             flame(s, {50, 94}, 86, {0xe85a2c}, {0xffb83a});
         }},
        {"healing-leaf",
         [](Sketch& s) {
             inked(s, {{16, 84, kSharp}, {16, 46}, {44, 18}, {86, 12, kSharp}, {84, 50}, {56, 82}},
                   {0x76a844}, 10);
             s.line({{12, 90}, {44, 54}, {78, 20}}, 5, {0x456a2c});
             // Both dark bars of the cross are finished before the white ones. Otherwise a dark
             // border would run through the white where they cross.
             s.stroke({{62, 62}, {62, 90}}, 12, kInk);
             s.stroke({{48, 76}, {76, 76}}, 12, kInk);
             s.stroke({{62, 62}, {62, 90}}, 8, kWhite);
             s.stroke({{48, 76}, {76, 76}}, 8, kWhite);
         }},
        {"fist",
         [](Sketch& s) {
             fist(s, {50, 44}, 38, 0);
         }},
        {"feather",
         [](Sketch& s) {
             s.placed({50, 52}, 0.7, 1, [&] {
                 inked(s,
                       {{0, -48, kSharp},
                        {16, -28},
                        {18, 0},
                        {10, 24},
                        {0, 30},
                        {-12, 22},
                        {-18, -2},
                        {-14, -28}},
                       {0xdff0f4}, 7);
                 s.stroke({{0, -38}, {1, 0}, {-1, 46}}, 5, {0x5a8a9a});
             });
         }},
    };
    return kMotifs;
}

// An unknown name, and an empty one too, throws before anything is drawn by this call. The message
// repeats the name, so a slip in a list can be found.
void drawMotif(Sketch& sketch, const std::string& name) {
    const auto motif = motifs().find(name);
    if (motif == motifs().end()) throw std::runtime_error("no skill shows a \"" + name + "\"");
    motif->second(sketch);
}

// Works from the front to the back: first the motif and its rim, then the ground below, then the
// frame below that. Finally the lines that lie over everything are added.
void drawSkill(Sketch& sketch, Details& details) {
    const Paint ground = details.paint("ground", {0xb5582c});
    const Sketch::Shape edge = Sketch::round(3, 3, 94, 94, 15), inside = Sketch::round(9, 9, 82, 82, 10);
    const std::string shows = details.word("shows", "");
    // What is done, then the ground below it.
    if (!shows.empty()) {
        // The inner call moves the motif's own middle to the origin, and the outer one shrinks it
        // and puts it back at 50, 50. So the corner at 0, 0 lands at 10, 10 and the opposite one
        // at 90, 90, just within the inner square from 9 to 91.
        sketch.placed({50, 50}, 0, 0.8, [&] {
            sketch.placed({-50, -50}, 0, 1, [&] { drawMotif(sketch, shows); });
        });
        // Needs to run while the motif is alone on the sheet; with the ground in place the rim
        // could no longer follow the sign.
        sketch.rim(2, kInk.darker(0.3));
    }
    sketch.beneath([&] {
        sketch.ball(inside, {40, 34}, 72, ground.lighter(0.34), ground.shaded(0.55));
        sketch.inside(inside, [&] {
            // Twelve faint rays, one every 30 degrees and each about 13 degrees wide. They are 70
            // long to reach the corners, so they are clipped to the inner square.
            for (int i = 0; i < 12; ++i)
                sketch.placed({50, 50}, i * 0.5236, 1, [&] {
                    sketch.fill(Sketch::angular({{0, 0}, {-8, -70}, {8, -70}}), kWhite.with(0.09));
                });
        });
    });
    // Trims what sticks out of the inner square. This has to happen before the frame is added,
    // which lies outside that square.
    sketch.cut(inside);
    // Without a motif the frame is of wood and not of gold, so an empty place can be told from a
    // filled one.
    sketch.beneath([&] { sketch.body(edge, shows.empty() ? kWood : kGold.lighter(0.1), 4); });
    sketch.outline(inside, 2.2, kInk);
    sketch.outline(edge, 3, kInk.darker(0.3));
    sketch.stroke({{12, 6.4}, {50, 5.8}, {86, 6.4}}, 1.6, kWhite.with(0.7));
}

/// The sign alone, without its ground.
void drawSkillSign(Sketch& sketch, Details& details) {
    // The default has to be a name in the table, or a line without "sign" would throw.
    drawMotif(sketch, details.word("sign", "star"));
    finishIcon(sketch);
}

/// Signs in a row, each as large as the sheet is high, for texts whose letters are pictures.
void drawSkillStrip(Sketch& sketch, Details& details) {
    const std::string names = details.word("shows", "");
    double left = 0;
    // Cuts the list at its commas. For "heart,star" the first comma is at 5, so "heart" is drawn
    // and from becomes 6; no other comma follows, so the end at 10 is taken, "star" is drawn, and
    // from is 11, which ends the loop. An empty list or a comma at the very end adds no sign, but
    // an empty name between two commas throws.
    for (size_t from = 0; from < names.size();) {
        const size_t comma = std::min(names.find(',', from), names.size());
        // The sign shrinks to 84 units and starts 8 in, which leaves 8 free on each side of its
        // cell of 100. Spaces aren't trimmed, so the names must follow the commas directly.
        sketch.placed({left + 8, 8}, 0, 0.84, [&] { drawMotif(sketch, names.substr(from, comma - from)); });
        left += 100;
        from = comma + 1;
    }
    // One rim for the whole row, after the last sign.
    sketch.rim(5, kInk.darker(0.3));
}

}  // namespace

// The strip needs a sheet with 100 units of width for each sign it shows; the other two fill a
// single square.
const std::vector<Recipe> kSkillRecipes = {
    {"skill", 100, drawSkill},
    {"skill-sign", 100, drawSkillSign},
    {"skill-strip", 100, drawSkillStrip},
};

}  // namespace drawings
