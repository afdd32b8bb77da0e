/*
 * Draws lettering, menu icons and chat faces by laying shapes on a Sketch, with colours, words and
 * switches read from Details or taken from defaults. The table at the end pairs each drawing
 * function with a name, and the badge and the face ring embed other pictures by such a name. Parts
 * are laid from back to front, so the order of the calls decides what covers what. Word, tag and
 * digits scale with the sheet, while the rest use mostly fixed coordinates, with y growing
 * downwards. A chat face throws when its eyes or mouth are unknown.
 */
#include <cmath>
#include <stdexcept>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"
#include "tools/pack/drawings/recipes/Icon.h"

// Signs, words and numbers.
namespace drawings {

namespace {

constexpr Paint kCream{0xfff4d8};

// ---- Words

Sketch::Lettering lettering(double size, Paint paint, double edge) {
    // The values fill Lettering by position, so they must keep the order of its members. One paint
    // yields three tones: a lighter one, the paint itself and a dark one.
    return {size, paint.lighter(0.55), paint, paint.shaded(0.9).darker(0.3), edge};
}

/// A word as large as the sheet allows, on nothing.
void drawWord(Sketch& sketch, Details& details) {
    const std::string text = details.word("text", "?");
    const Paint paint = details.paint("colour", {0xf6b53a});
    // The size depends on the height alone, and edge and rim are fractions of it: on a sheet 100
    // high the letters get 70, their edge 7.7 and the rim 2.1.
    const double size = sketch.height() * details.number("size", 0.7);
    sketch.letters(text, {sketch.width() / 2, sketch.height() / 2}, lettering(size, paint, size * 0.11));
    sketch.rim(size * 0.03, kNight);
    // The leaves come after the rim, so that call meets nothing but the letters. They keep 8 units
    // of distance on top of a share of the width: on a sheet 200 wide their centres lie at x 20
    // and 180.
    if (details.has("leaves")) {
        mapleLeaf(sketch, {sketch.width() * 0.06 + 8, sketch.height() * 0.3}, sketch.height() * 0.2, -0.5,
                  kRed[2]);
        mapleLeaf(sketch, {sketch.width() * 0.94 - 8, sketch.height() * 0.72}, sketch.height() * 0.17, 0.6,
                  kRed[3]);
    }
}

/// A word on a strip of cloth.
void drawTag(Sketch& sketch, Details& details) {
    const double width = sketch.width(), height = sketch.height();
    const Paint paint = details.paint("colour", kCloth);
    // The two points at half height are the notches in the ends of the strip. They depend on the
    // height only, so a longer tag keeps the same cut: at 200 by 40 they lie at x 8.8 and 189.2.
    inked(sketch,
          {{2, 3, kSharp},
           {width - 2, 3, kSharp},
           {width - height * 0.22 - 2, height / 2, kSharp},
           {width - 2, height - 3, kSharp},
           {2, height - 3, kSharp},
           {height * 0.22, height / 2, kSharp}},
          paint, height * 0.1);
    sketch.letters(details.word("text", "?"), {width / 2, height / 2},
                   lettering(height * 0.56, kCream, height * 0.06));
    sketch.rim(1, kInk.darker(0.3));
}

/// The digits from 0 to 9 and, unless "bare", the sign that leads a number; in cells of equal width.
void drawDigits(Sketch& sketch, Details& details) {
    // There are at least ten signs, so the division for the cell width is never by zero. A "sign"
    // of several characters gets one cell for each, which makes all the cells narrower.
    const std::string signs = "0123456789" + (details.has("bare") ? "" : details.word("sign", "-"));
    const Paint paint = details.paint("colour", {0xf07a2c});
    // With the default sign there are eleven cells. On a sheet 220 wide each is 20 wide, and the
    // digit 3 is centred at 20 * 3.5 = 70. Whoever cuts the digits out again has to count the same
    // cells.
    const double cell = sketch.width() / static_cast<double>(signs.size()), middle = sketch.height() / 2;
    for (size_t i = 0; i < signs.size(); ++i) {
        const double x = cell * (static_cast<double>(i) + 0.5);
        // Plus and minus are built from strokes and skip the lettering, so their thickness follows
        // the cell and not a font.
        if (signs[i] == '-' || signs[i] == '+') {
            const double reach = cell * 0.28;
            // The broad dark stroke comes first and the narrow light one covers its middle, which
            // leaves a dark border. For a plus, the second pass also clears the dark line where
            // the bars cross. The first pair names its type so that the next can be a bare brace.
            for (const auto& [width, colour] :
                 {std::pair{cell * 0.46, paint.shaded(0.9)}, {cell * 0.22, paint.lighter(0.3)}}) {
                sketch.stroke({{x - reach, middle}, {x + reach, middle}}, width, colour);
                if (signs[i] == '+') sketch.stroke({{x, middle - reach}, {x, middle + reach}}, width, colour);
            }
            continue;
        }
        sketch.letters(signs.substr(i, 1), {x, middle}, lettering(cell * 1.42, paint, cell * 0.1));
    }
}

/// An exclamation or question mark over somebody's head.
void drawMark(Sketch& sketch, Details& details) {
    const Paint paint = details.paint("colour", {0xf6c03a});
    const double x = sketch.width() / 2;
    if (details.has("question")) {
        // The same curve is drawn twice: 30 wide in dark, then 18 wide in colour, which leaves a
        // border of 6 on each side. Changing one width alone changes the border.
        for (const auto& [width, colour] : {std::pair{30.0, kInk.darker(0.3)}, {18.0, paint}})
            sketch.stroke(
                {{x - 20, 36}, {x - 14, 20}, {x + 2, 14}, {x + 19, 22}, {x + 19, 40}, {x + 3, 54}, {x, 72}},
                width, colour);
        // The shine follows the upper left of the curve and needs both strokes below it.
        sketch.stroke({{x - 19, 31}, {x - 12, 20}, {x + 1, 15}}, 5, paint.lighter(0.8));
    } else {
        inked(sketch, {{x - 15, 10}, {x, 5}, {x + 15, 10}, {x + 9, 66}, {x, 73}, {x - 9, 66}}, paint, 9);
    }
    // The dot belongs to both marks, so it stands outside the branches.
    inked(sketch, Sketch::oval(x, 96, 13, 12.5), paint, 6);
    finishIcon(sketch);
}

// ---- Signs of the menus

void drawAnvil(Sketch& sketch, Details&) {
    const Paint iron{0x8a8c94};
    inked(sketch,
          {{6, 44, kSharp},
           {28, 46},
           {32, 38, kSharp},
           {90, 38, kSharp},
           {88, 54, kSharp},
           {66, 58},
           {64, 72},
           {78, 86, kSharp},
           {28, 86, kSharp},
           {42, 72},
           {40, 60},
           {22, 58}},
          iron, 8);
    // Inside the callback the origin is the given spot, and the hammer is turned around it. The
    // handle goes first because the head has to cover its upper end.
    sketch.placed({52, 26}, -0.5, 1, [&] {
        inked(sketch, Sketch::round(-4, -4, 8, 44, 3), {0xa5692f}, 3);
        inked(sketch, Sketch::round(-17, -16, 34, 20, 4), {0xb8bcc0}, 5);
    });
    for (const Spot at : {Spot{26, 26}, {18, 36}, {36, 32}}) sketch.sparkle(at, 8, {0xffc04a});
    finishIcon(sketch);
}

// The handles are laid before the cup, which then hides their upper ends. Multiplying by side
// mirrors them around x 50: those ends lie at x 24 and 76.
void drawTrophy(Sketch& sketch, Details& details) {
    const Paint metal = details.paint("metal", kGold.lighter(0.3));
    for (const double side : {-1.0, 1.0})
        sketch.stroke(
            {{50 + side * 26, 22}, {50 + side * 42, 24}, {50 + side * 36, 46}, {50 + side * 18, 52}}, 7,
            metal.shaded(0.25));
    inked(sketch, {{22, 12, kSharp}, {78, 12, kSharp}, {74, 42}, {58, 60}, {42, 60}, {26, 42}}, metal, 9);
    inked(sketch, {{44, 58}, {56, 58}, {57, 74}, {43, 74}}, metal.shaded(0.15), 3);
    inked(sketch, Sketch::round(28, 74, 44, 16, 4), {0x8a4a2c}, 4);
    inked(sketch, Sketch::star({50, 33}, 15, 7, 5), kCream, 3);
    finishIcon(sketch);
}

// The cloth starts at y 14 and so overlaps the rod, whose middle is at y 12. The knobs come last
// to cover the rod's ends. The middle of the lower edge is 16 units higher than its corners, which
// makes the two tails.
void drawBanner(Sketch& sketch, Details& details) {
    const Paint cloth = details.paint("colour", {0x4f6fa8});
    sketch.stroke({{18, 12}, {82, 12}}, 7, {0x8a5a32});
    inked(sketch, Sketch::angular({{24, 14}, {76, 14}, {76, 88}, {50, 72}, {24, 88}}), cloth, 7);
    sketch.stroke(Sketch::angular({{29, 18}, {29, 79}}), 2.4, kGold.lighter(0.3));
    sketch.stroke(Sketch::angular({{71, 18}, {71, 79}}), 2.4, kGold.lighter(0.3));
    mapleLeaf(sketch, {50, 42}, 18, 0, kRed[3]);
    for (const double x : {16.0, 84.0}) inked(sketch, Sketch::oval(x, 12, 6, 6), kGold.lighter(0.2), 2);
    finishIcon(sketch);
}

// The bow reaches down to y 50, while the body starts at y 44 and is drawn later, so the open ends
// of the bow vanish behind it. Badges and face rings show this picture when they are closed.
void drawPadlock(Sketch& sketch, Details& details) {
    const Paint metal = details.paint("metal", kGold.lighter(0.2));
    // Dark at 17 and metal at 10 leave a border of 3.5 on each side of the bow.
    for (const auto& [width, colour] : {std::pair{17.0, kInk}, {10.0, Paint{0xc6d0d2}}}) {
        sketch.stroke({{30, 50}, {30, 32}, {38, 17}, {50, 12}, {62, 17}, {70, 32}, {70, 50}}, width, colour);
    }
    inked(sketch, Sketch::round(16, 44, 68, 48, 9), metal, 10);
    sketch.fill(Sketch::oval(50, 62, 8, 8), kInk);
    sketch.stroke({{50, 64}, {50, 79}}, 7, kInk);
    finishIcon(sketch);
}

// The two sharp points at the lower left form the tail, while the unmarked points give the round
// outline of the bubble.
void drawBubble(Sketch& sketch, Details&) {
    inked(sketch,
          {{50, 12},
           {78, 18},
           {92, 42},
           {80, 66},
           {56, 74},
           {34, 90, kSharp},
           {36, 72, kSharp},
           {14, 60},
           {8, 40},
           {22, 18}},
          kCream, 9);
    for (const double x : {30.0, 50.0, 70.0}) inked(sketch, Sketch::oval(x, 43, 6, 6), {0xd0642a}, 2);
    finishIcon(sketch);
}

void drawCompass(Sketch& sketch, Details&) {
    inked(sketch, Sketch::oval(50, 52, 41, 41), kGold.lighter(0.15), 7);
    inked(sketch, Sketch::oval(50, 52, 32, 32), kCream, 6);
    // Eight marks stand an eighth of a circle apart, since 0.7854 is a quarter of pi. Even ones
    // run from 29 in to 22 and odd ones only to 26, so the four main directions get marks of 7
    // units and those between get 3.
    for (int i = 0; i < 8; ++i)
        sketch.placed({50, 52}, i * 0.7854, 1, [&] {
            sketch.stroke({{0, -29}, {0, i % 2 ? -26.0 : -22.0}}, 3, kInk);
        });
    // Both halves of the needle share the base line through the origin, so they stay in line
    // whatever the turn. The small disc drawn afterwards covers the seam.
    sketch.placed({50, 52}, 0.6, 1, [&] {
        inked(sketch, Sketch::angular({{0, -25}, {7, 0}, {-7, 0}}), {0xd8402c}, 2);
        inked(sketch, Sketch::angular({{0, 25}, {7, 0}, {-7, 0}}), {0x5a7a94}, 2);
    });
    sketch.fill(Sketch::oval(50, 52, 4, 4), kInk);
    finishIcon(sketch);
}

/// Two planks on a post, for the way to go.
void drawWaySign(Sketch& sketch, Details&) {
    const Paint plank{0xdba45c};
    // The post goes first so that both planks lie across it. The upper plank has its point at the
    // right, the lower one at the left.
    inked(sketch, {{44, 8}, {56, 8}, {57, 95}, {43, 95}}, {0x7a4a28}, 5);
    inked(sketch, Sketch::angular({{10, 19}, {70, 15}, {93, 32}, {70, 48}, {12, 45}}), plank, 7);
    inked(sketch, Sketch::angular({{86, 54}, {34, 52}, {14, 64}, {34, 78}, {84, 76}}), plank.shaded(0.18), 6);
    mapleLeaf(sketch, {36, 32}, 13, -0.4, kRed[2]);
    for (const double y : {61.0, 69.0}) sketch.stroke({{44, y}, {60, y}, {74, y}}, 3, kInk.with(0.7));
    finishIcon(sketch);
}

/// A folded sheet with hills, a river, and a cross at the end of a dotted way.
void drawFoldedMap(Sketch& sketch, Details&) {
    constexpr double kLeft = 6, kFold = 29.3, kHeight = 66;
    for (int i = 0; i < 3; ++i) {
        // The slant alternates so that neighbours meet: the first panel falls from 21 to 12, the
        // second starts at 12 and goes back to 21. Another panel would continue this, but the
        // whole is already 6 + 3 * 29.3 = 93.9 wide.
        const double left = kLeft + i * kFold, from = i % 2 ? 12 : 21, to = i % 2 ? 21 : 12;
        inked(sketch,
              Sketch::angular(
                  {{left, from}, {left + kFold, to}, {left + kFold, to + kHeight}, {left, from + kHeight}}),
              i % 2 ? kPaper.shaded(0.16) : kPaper.lighter(0.3), 4);
    }
    sketch.stroke({{82, 18}, {68, 34}, {74, 52}, {60, 68}, {62, 80}}, 6, {0x6aa6bc});
    sketch.fill({{12, 46}, {22, 30}, {32, 44}}, kGreen[3]);
    sketch.fill({{26, 48}, {34, 34}, {44, 47}}, kGreen[2]);
    // The dots rise from the lower left towards the cross, whose middle is at 56, 48; moving one
    // calls for moving the other.
    for (const Spot dot : {Spot{18, 74}, {27, 67}, {37, 64}, {47, 60}})
        sketch.fill(Sketch::oval(dot.x, dot.y, 3, 3), kInk);
    sketch.stroke({{50, 42}, {62, 54}}, 6, {0xd0342a});
    sketch.stroke({{62, 42}, {50, 54}}, 6, {0xd0342a});
    finishIcon(sketch);
}

void drawDoor(Sketch& sketch, Details&) {
    inked(sketch, {{18, 92, kSharp}, {18, 42}, {50, 8}, {82, 42}, {82, 92, kSharp}}, {0xb0a592}, 6);
    const Sketch::Shape inside = {{29, 92, kSharp}, {29, 46}, {50, 22}, {71, 46}, {71, 92, kSharp}};
    // The opening is faded from top to bottom first and outlined after that, as the same shape
    // serves both calls. The arrow comes on top of it.
    sketch.fade(inside, {50, 20}, {0x8fe0e8}, {50, 92}, {0xf6f8d8});
    sketch.outline(inside, 3, kInk);
    inked(sketch,
          {{44, 88, kSharp},
           {44, 66, kSharp},
           {33, 66, kSharp},
           {50, 42, kSharp},
           {67, 66, kSharp},
           {56, 66, kSharp},
           {56, 88, kSharp}},
          {0xf0883a}, 4);
    finishIcon(sketch);
}

/// A leaf for each day, and today's is marked.
void drawCalendar(Sketch& sketch, Details&) {
    inked(sketch, Sketch::round(12, 18, 76, 74, 7), kCream, 6);
    // The red head has the same left edge, width and corner radius as the sheet, so their upper
    // corners coincide.
    inked(sketch, Sketch::round(12, 18, 76, 23, 7), {0xd0482c}, 5);
    for (const double x : {32.0, 68.0}) sketch.stroke({{x, 10}, {x, 27}}, 8, kInk);
    for (const double y : {54.0, 68.0, 82.0})
        for (const double x : {28.0, 43.0, 58.0, 73.0}) sketch.fill(Sketch::oval(x, y, 4.4, 4.4), {0xb89a78});
    // The leaf nearly shares its centre with the dot at 58, 68, the third in the middle row, and
    // has to be drawn after the dots to cover it.
    mapleLeaf(sketch, {58, 67}, 15, 0, kRed[2]);
    finishIcon(sketch);
}

/// What the day brings: some of it is done.
void drawToDoList(Sketch& sketch, Details&) {
    inked(sketch, Sketch::round(15, 12, 70, 82, 7), {0xa8683a}, 6);
    inked(sketch, Sketch::round(22, 21, 56, 66, 3), kCream, 3);
    inked(sketch, Sketch::round(35, 6, 30, 15, 5), kGold.lighter(0.25), 3);
    for (const double y : {36.0, 54.0, 72.0}) {
        sketch.stroke({{48, y}, {71, y}}, 6, {0xb89a78});
        // Rows at 36 and 54 get a tick, the one at 72 an empty box. The limit of 70 only has to
        // lie between the last two rows.
        if (y < 70)
            sketch.stroke({{28, y}, {33, y + 6}, {42, y - 7}}, 6, {0x4f9a4a});
        else
            sketch.outline(Sketch::box(29, y - 6, 11, 11), 3, {0xb89a78});
    }
    finishIcon(sketch);
}

// The strap is drawn first because its ends reach down to y 34, below the bag's upper edge at 30.
// The buckle comes last, as it lies across the tip of the flap.
void drawBag(Sketch& sketch, Details&) {
    const Paint leather{0xa8683a};
    sketch.stroke({{32, 34}, {34, 12}, {66, 12}, {68, 34}}, 7, leather.shaded(0.45));
    inked(sketch, {{20, 30, kSharp}, {80, 30, kSharp}, {90, 74}, {80, 92}, {20, 92}, {10, 74}}, leather, 9);
    inked(sketch, {{16, 28, kSharp}, {84, 28, kSharp}, {82, 52}, {50, 66}, {18, 52}}, leather.lighter(0.18),
          6);
    inked(sketch, Sketch::round(42, 54, 16, 20, 4), kGold.lighter(0.25), 3);
    finishIcon(sketch);
}

void drawSwords(Sketch& sketch, Details& details) {
    const Paint steel = details.paint("blade", {0xd5dee0});
    // Each sword is drawn upright around the origin and turned by an eighth of a circle to one
    // side, so the two cross at a right angle. The second pass lies on top.
    for (const double side : {-1.0, 1.0})
        sketch.placed({50, 50}, side * 0.7854, 1, [&] {
            inked(sketch, Sketch::angular({{0, -52}, {7, -41}, {6, 22}, {-6, 22}, {-7, -41}}), steel, 4);
            inked(sketch, Sketch::round(-17, 20, 34, 8, 3), kGold.lighter(0.2), 3);
            inked(sketch, Sketch::round(-4, 27, 8, 20, 3), {0x8a4a2c}, 3);
        });
    finishIcon(sketch);
}

/// Points upwards; "turn" in quarters of a circle.
void drawPointer(Sketch& sketch, Details& details) {
    const Paint paint = details.paint("colour", kGold.lighter(0.25));
    // A quarter of a circle is 1.5708, so "turn" 2 points downwards and 0.5 gives a diagonal. The
    // arrow is drawn around the origin to turn about the middle of the sheet.
    sketch.placed({50, 50}, details.number("turn", 0) * 1.5708, 1, [&] {
        inked(sketch,
              {{0, -38, kSharp},
               {36, 4, kSharp},
               {16, 2, kSharp},
               {14, 34, kSharp},
               {0, 28, kSharp},
               {-14, 34, kSharp},
               {-16, 2, kSharp},
               {-36, 4, kSharp}},
              paint, 8);
    });
    finishIcon(sketch);
}

/// Its fingertip lies at the upper left.
void drawPointingHand(Sketch& sketch, Details& details) {
    const Paint skin = details.paint("skin", {0xffdebb});
    const Paint sleeve = details.paint("colour", kCloth);
    constexpr double kRadius = 8, kDepth = 3;
    // The fingertip is at the origin of this space, so turn and scale leave it near 20, 9 while
    // the rest of the hand swings. Keep that if the hand is changed, since the tip is what points.
    sketch.placed({20, 9}, -0.42, 0.98, [&] {
        inked(sketch, Sketch::round(-4, 66, 46, 18, 4), sleeve, kDepth);
        inked(sketch, {{-8, 52}, {-22, 42}, {-23, 32}, {-15, 31}, {-2, 44}, {6, 60}}, skin, kDepth);  // thumb
        inked(sketch, Sketch::round(-9, 38, 55, 33, 13), skin, kDepth);
        // The bent fingers go from right to left, at x 33, 20 and 7, each 3.5 higher than the one
        // before and overlapping it by a unit.
        for (const double knuckle : {0.0, 1.0, 2.0})
            inked(sketch, Sketch::round(33 - 13 * knuckle, 35 - 3.5 * knuckle, 14, 22, 7), skin, kDepth);
        inked(sketch, Sketch::round(-8, 0, 2 * kRadius, 50, kRadius), skin, kDepth);
        // A plain fill without ink wipes out the line where the finger's lower end, at y 50, lies
        // over the palm.
        sketch.fill(Sketch::round(-6, 40, 12, 18, 5), skin);  // it grows out of the palm
    });
    finishIcon(sketch);
}

void drawSex(Sketch& sketch, Details& details) {
    // "away" wins over the colour of the sex, but the shape still follows "female".
    const bool female = details.has("female"), away = details.has("away");
    const Paint paint = away ? Paint{0x9a9088} : female ? Paint{0xe8707a} : Paint{0x4f90c8};
    // The whole sign is drawn in dark and then again in colour. Finishing one part after the other
    // would leave dark lines where the strokes meet the ring.
    for (const auto& [width, colour] : {std::pair{19.0, kInk.darker(0.2)}, {10.0, paint}}) {
        if (female) {
            sketch.stroke({{50, 58}, {50, 90}}, width, colour);
            sketch.stroke({{36, 76}, {64, 76}}, width, colour);
            sketch.outline(Sketch::oval(50, 35, 21, 21), width, colour);
        } else {
            sketch.stroke({{54, 46}, {82, 18}}, width, colour);
            sketch.stroke(Sketch::angular({{62, 16}, {84, 16}, {84, 38}}), width, colour);
            sketch.outline(Sketch::oval(40, 60, 21, 21), width, colour);
        }
    }
}

/// The picture of another recipe ("shows") on a round plate, for menus and lists.
void drawBadge(Sketch& sketch, Details& details) {
    const Paint ground = details.paint("ground", {0xe8c888});
    const bool plain = details.has("plain");
    sketch.body(Sketch::oval(50, 48, 45, 45), kWood.lighter(0.1), 5);
    sketch.outline(Sketch::oval(50, 48, 45, 45), 2, kInk);
    if (!plain) sketch.goldBorder(Sketch::oval(50, 48, 39, 39), 2.6);
    sketch.ball(Sketch::oval(50, 48, 36.5, 36.5), {40, 34}, 52, ground.lighter(0.45), ground.shaded(0.4));
    sketch.outline(Sketch::oval(50, 48, 36.5, 36.5), 2, kInk.with(0.8));
    shownWithin(sketch, details.word("shows", "unknown"), details, {50, 47}, details.number("size", 66));
    sketch.rim(1.4, kInk.darker(0.3));
    // Rim and shadow are made before the padlock and the text are added, so these two calls work
    // on the plate with its picture.
    sketch.shadow(0, 3, 3, kNight.with(0.5));
    if (details.has("closed")) {
        // The tint goes over all that is drawn so far. The padlock and the text follow it and keep
        // their full colours.
        sketch.tint(Paint{0x6f675f}.with(0.62));
        shownWithin(sketch, "padlock", details, {80, 24}, 36);
    }
    const std::string text = details.word("text", "");
    if (!text.empty()) sketch.letters(text, {50, 85}, lettering(21, kCream, 3.4));
}

/// Lies round a face: all that is inside shows through.
void drawFaceRing(Sketch& sketch, Details& details) {
    const auto ring = [](double radius) { return Sketch::oval(50, 50, radius, radius); };
    const bool isClosed = details.has("closed");
    const Paint wood = isClosed ? Paint{0x8a8078} : kWood.lighter(0.15);
    // Only outlines are used, so the middle stays empty. A radius of 43 with a width of 10 covers
    // 38 to 48, and the wood, from 39.9 to 46.9, leaves a dark line on both sides.
    sketch.outline(ring(43), 10, kInk.darker(0.2));
    sketch.outline(ring(43.4), 7, wood);
    sketch.outline(ring(45), 2, wood.lighter(0.45));
    // A closed ring ends here and gets neither the gold border nor the leaf.
    if (isClosed) return shownWithin(sketch, "padlock", details, {82, 80}, 33);
    sketch.goldBorder(ring(39), 2.6);
    mapleLeaf(sketch, {82, 20}, 13, 0.6, kRed[2]);
}

// ---- Faces for chats

void drawMood(Sketch& sketch, Details& details) {
    const std::string eyes = details.word("eyes", "open"), mouth = details.word("mouth", "smile"),
                      with = details.word("with", "nothing");
    const Paint skin = details.paint("colour", {0xffcf52});
    // Halo and horns are laid before the head, which then covers their lower parts.
    if (with == "halo") sketch.outline(Sketch::oval(50, 9, 23, 6), 5, kLight);
    if (with == "horns")
        for (const double side : {-1.0, 1.0})
            inked(sketch,
                  {{50 + side * 16, 18, kSharp}, {50 + side * 30, 2, kSharp}, {50 + side * 34, 28, kSharp}},
                  {0xb8322a}, 3);
    inked(sketch, Sketch::oval(50, 53, 41, 40), skin, 10);
    for (const double side : {-1.0, 1.0}) {
        const double x = 50 + side * 17, y = 45;
        // A wink takes this branch for the left eye, where side is -1, and the curved line of
        // "happy" for the right one.
        if (eyes == "open" || eyes == "wide" || (eyes == "wink" && side < 0)) {
            const double size = eyes == "wide" ? 10 : 6.5;
            if (eyes == "wide") inked(sketch, Sketch::oval(x, y, size, size * 1.15), {0xffffff}, 2);
            sketch.fill(Sketch::oval(x, y, eyes == "wide" ? 4.5 : size, eyes == "wide" ? 5 : size * 1.35),
                        kInk);
            sketch.fill(Sketch::oval(x - 1.8, y - 3, 2, 2.4), {0xffffff});
        } else if (eyes == "happy" || eyes == "wink") {
            sketch.stroke({{x - 9, y + 3}, {x - 4.5, y - 4}, {x + 4.5, y - 4}, {x + 9, y + 3}}, 5, kInk);
        } else if (eyes == "closed") {
            sketch.stroke({{x - 9, y - 1}, {x - 4, y + 4}, {x + 4, y + 4}, {x + 9, y - 1}}, 5, kInk);
        } else if (eyes == "angry") {
            // Side decides which end is the inner one. Angry brows drop towards the nose, from y
            // 30 to 39, while those of "sad" rise towards it.
            sketch.stroke({{x - side * 10, y - 6}, {x + side * 10, y - 15}}, 5.4, kInk);
            sketch.fill(Sketch::oval(x, y + 1, 6, 7), kInk);
        } else if (eyes == "hearts") {
            heart(sketch, {x, y}, 12, {0xe0403c});
        } else if (eyes == "stars") {
            inked(sketch, Sketch::star({x, y}, 14, 6.6, 5), {0xfff2a0}, 2);
        } else if (eyes == "crossed") {
            sketch.stroke({{x - 7, y - 7}, {x + 7, y + 7}}, 5, kInk);
            sketch.stroke({{x + 7, y - 7}, {x - 7, y + 7}}, 5, kInk);
        } else if (eyes == "flat") {
            sketch.stroke({{x - 9, y}, {x + 9, y}}, 5.4, kInk);
        } else if (eyes == "sad") {
            sketch.stroke({{x - side * 9, y - 15}, {x + side * 9, y - 9}}, 4.4, kInk);
            sketch.fill(Sketch::oval(x, y + 1, 6, 7.6), kInk);
            sketch.fill(Sketch::oval(x - 1.6, y - 2, 2.2, 2.6), {0xffffff});
        } else if (eyes == "shades") {
            // The glasses are measured from the middle of the face at 50 and not from the eye, so
            // that the two halves nearly meet.
            inked(sketch,
                  {{50 + side * 2, 37},
                   {50 + side * 32, 36},
                   {50 + side * 30, 52},
                   {50 + side * 18, 56},
                   {50 + side * 6, 51}},
                  kInk, 2);
            sketch.stroke({{50 + side * 10, 41}, {50 + side * 16, 40}}, 3, {0xffffff, 0.7});
        } else {
            throw std::runtime_error("no face has eyes \"" + eyes + "\"");
        }
        // The cheeks belong to every face. "blush" only doubles their strength from 0.5 to 1.
        sketch.glow({50 + side * 29, 62}, 11, {0xf0704a, with == "blush" ? 1.0 : 0.5});
    }
    const Paint dark{0x6a2420};
    if (mouth == "smile") {
        sketch.stroke({{33, 66}, {42, 74}, {58, 74}, {67, 66}}, 5, dark);
    } else if (mouth == "laugh") {
        const Sketch::Shape open = {{30, 62, kSharp}, {50, 66}, {70, 62, kSharp},
                                    {64, 79},         {50, 85}, {36, 79}};
        sketch.fill(open, dark);
        // The tongue reaches down to y 95, far below the mouth, and is clipped to it. The outline
        // follows so that it lies over the tongue's edge.
        sketch.inside(open, [&] { sketch.fill(Sketch::oval(50, 86, 12, 9), {0xf0705a}); });
        sketch.outline(open, 2.6, dark.darker(0.4));
    } else if (mouth == "sad") {
        sketch.stroke({{35, 78}, {43, 69}, {57, 69}, {65, 78}}, 5, dark);
    } else if (mouth == "flat") {
        sketch.stroke({{38, 71}, {62, 71}}, 5, dark);
    } else if (mouth == "round") {
        inked(sketch, Sketch::oval(50, 73, 8.5, 10), dark, 2);
    } else if (mouth == "tongue") {
        sketch.stroke({{33, 65}, {42, 72}, {58, 72}, {67, 65}}, 5, dark);
        inked(sketch, {{46, 72, kSharp}, {64, 69, kSharp}, {64, 82}, {56, 87}, {48, 82}}, {0xf0705a}, 3);
    } else if (mouth == "wavy") {
        sketch.stroke({{33, 72}, {39, 67}, {46, 74}, {54, 67}, {61, 74}, {67, 69}}, 4.6, dark);
    } else if (mouth == "kiss") {
        heart(sketch, {54, 71}, 8, {0xe0403c});
    } else if (mouth == "teeth") {
        inked(sketch, Sketch::round(32, 63, 36, 16, 7), {0xffffff}, 2);
        for (const double x : {41.0, 50.0, 59.0}) sketch.stroke({{x, 63}, {x, 79}}, 2.2, dark);
        sketch.stroke({{33, 71}, {67, 71}}, 2.2, dark);
    } else if (mouth != "none") {
        throw std::runtime_error("no face has a mouth \"" + mouth + "\"");
    }
    // What comes with the face is laid over it, except halo and horns. A word that matches none of
    // these tests adds nothing.
    if (with == "tears")
        for (const double side : {-1.0, 1.0})
            inked(sketch,
                  {{50 + side * 14, 54}, {50 + side * 24, 54}, {50 + side * 27, 88}, {50 + side * 15, 88}},
                  {0x8ad0f0}, 3);
    if (with == "tear") drop(sketch, {73, 64}, 8, {0x8ad0f0});
    if (with == "sweat") drop(sketch, {80, 26}, 10, {0x8ad0f0});
    if (with == "sleep") sketch.letters("z", {82, 20}, lettering(34, {0x8ab8e0}, 4));
    if (with == "question") sketch.letters("?", {82, 22}, lettering(40, {0xf0883a}, 4));
    // One corner-shaped stroke is repeated at four quarter turns around 78, 24.
    if (with == "anger")
        for (const double turn : {0.0, 1.5708, 3.1416, 4.7124})
            sketch.placed({78, 24}, turn, 1, [&] {
                sketch.stroke({{3, -13}, {4, -4}, {13, -3}}, 4.6, {0xd8321f});
            });
    if (with == "steam")
        for (const double side : {-1.0, 1.0})
            inked(sketch, Sketch::oval(50 + side * 40, 30, 10, 8), kCream, 3);
    if (with == "flower") {
        // Five petals stand a fifth of a circle apart, 1.2566 each, and the middle covers the
        // place where they meet.
        for (int i = 0; i < 5; ++i)
            inked(sketch,
                  Sketch::oval(78 + 8 * std::cos(i * 1.2566), 22 + 8 * std::sin(i * 1.2566), 6.6, 6.6),
                  {0xf0909a}, 2);
        inked(sketch, Sketch::oval(78, 22, 5, 5), {0xffe08a}, 1);
    }
    if (with == "note") {
        sketch.stroke({{78, 30}, {78, 8}, {92, 14}}, 4.4, kInk);
        inked(sketch, Sketch::oval(73, 31, 7, 5.4), kInk, 1);
    }
    sketch.rim(2.6, kInk.darker(0.2));
}

}  // namespace

// The names are how other code and other pictures ask for a drawing: "padlock" is used inside this
// file too, so renaming it breaks closed badges and rings. The first three entries carry 0 and
// measure by the sheet; the entries with 100 draw to fixed measures.
const std::vector<Recipe> kSignRecipes = {
    {"word", 0, drawWord},
    {"tag", 0, drawTag},
    {"digits", 0, drawDigits},
    {"mark", 100, drawMark},
    {"anvil", 100, drawAnvil},
    {"trophy", 100, drawTrophy},
    {"banner", 100, drawBanner},
    {"bubble", 100, drawBubble},
    {"compass", 100, drawCompass},
    {"door", 100, drawDoor},
    {"bag", 100, drawBag},
    {"swords", 100, drawSwords},
    {"pointer", 100, drawPointer},
    {"sex", 100, drawSex},
    {"badge", 100, drawBadge},
    {"mood", 100, drawMood},
    {"padlock", 100, drawPadlock},
    {"calendar", 100, drawCalendar},
    {"to-do-list", 100, drawToDoList},
    {"pointing-hand", 100, drawPointingHand},
    {"way-sign", 100, drawWaySign},
    {"folded-map", 100, drawFoldedMap},
    {"face-ring", 100, drawFaceRing},
};

}  // namespace drawings
