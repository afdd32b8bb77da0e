/*
 * Draws goods, food, tools and treasures as layered vector shapes and lists the drawing functions
 * by name in the table at the end. A function reads optional colours, words and numbers from
 * Details, paints on a Sketch whose y grows downwards and whose middle is about {50, 50}, and ends
 * with finishIcon. Later shapes cover earlier ones, so the order of calls is part of the picture.
 * Three helpers stay out of the table: jar and cutDiamond leave finishIcon to their callers, while
 * drawOpenEnvelope finishes the picture itself.
 */
#include <cmath>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"
#include "tools/pack/drawings/recipes/Icon.h"

// What lies in bags and shops.
namespace drawings {

namespace {

constexpr Paint kGlass{0xe6f0e4};
// Shared by the highlights of the crystal, jar, egg, fruit, pill, bread, gem and coin, so a change
// here shows in them all.
constexpr Paint kShine{0xffffff, 0.85};

// ---- Materials

void drawLog(Sketch& sketch, Details&) {
    const Paint bark{0x8a5630}, cut{0xe6bf84};
    // Draws one log from the middle of its near end. The far end sits 16 higher: its edge runs
    // from end.y - 31 to end.y - 1, while the near edge runs from end.y - 15 to end.y + 15.
    const auto log = [&](Spot end, double length) {
        inked(sketch,
              {{end.x, end.y - 15, kSharp},
               {end.x + length, end.y - 31, kSharp},
               {end.x + length + 9, end.y - 17},
               {end.x + length, end.y - 1, kSharp},
               {end.x, end.y + 15, kSharp}},
              bark, 8);
        // The grain starts 14 to the right of the end's middle, just clear of the cut face with
        // its radius of 11, and climbs by 11 so that it follows the slope of the log.
        for (const double y : {-8.0, 0.0, 8.0})
            sketch.line({{end.x + 14, end.y + y - 4},
                         {end.x + 30, end.y + y - 10},
                         {end.x + length - 4, end.y + y - 15}},
                        2, bark.shaded(0.6));
        // The face must come after the bark: its upright radius of 15 matches the straight left
        // edge of the body and hides it.
        inked(sketch, Sketch::oval(end.x, end.y, 11, 15), cut, 3);
        sketch.outline(Sketch::oval(end.x, end.y, 6.6, 9.4), 1.5, cut.shaded(0.35));
        sketch.outline(Sketch::oval(end.x, end.y, 2.6, 4), 1.5, cut.shaded(0.35));
    };
    // The upper log lies behind, so it is drawn first and the front one overlaps it.
    log({38, 42}, 44);
    log({22, 70}, 50);
    sketch.leaf({60, 34}, 18, -1.3, kGreen[2]);
    sketch.leaf({61, 34}, 15, -0.4, kGreen[3]);
    finishIcon(sketch);
}

void drawOre(Sketch& sketch, Details& details) {
    const Paint rock = details.paint("rock", {0x7d858a}), vein = details.paint("vein", {0x7fe0d0});
    // The facets below reuse these corners and meet at the inner points {54, 36}, {36, 46}, {70,
    // 52} and {62, 74}. Move a shared point in every shape that names it, or gaps open between the
    // facets. The lower left of the stone gets no facet and keeps the plain rock colour.
    const Sketch::Shape stone =
        Sketch::angular({{14, 66}, {20, 42}, {38, 22}, {62, 16}, {82, 34}, {90, 62}, {74, 84}, {34, 86}});
    inked(sketch, stone, rock, 10);
    sketch.fill(Sketch::angular({{20, 42}, {38, 22}, {62, 16}, {54, 36}, {36, 46}}), rock.lighter(0.42));
    sketch.fill(Sketch::angular({{54, 36}, {62, 16}, {82, 34}, {70, 52}}), rock.lighter(0.16));
    sketch.fill(Sketch::angular({{36, 46}, {54, 36}, {70, 52}, {62, 74}, {40, 70}}), rock.darker(0.1));
    sketch.fill(Sketch::angular({{70, 52}, {82, 34}, {90, 62}, {74, 84}, {62, 74}}), rock.shaded(0.4));
    const Sketch::Shape line = Sketch::angular({{24, 56}, {36, 60}, {46, 48}, {58, 54}, {70, 40}, {82, 46}});
    // The same line is stroked three times, from 9 down to 1.8 wide, so that the vein brightens
    // towards its middle. In the reverse order the wide strokes would cover the narrow ones.
    sketch.stroke(line, 9, vein.with(0.35));
    sketch.stroke(line, 4.4, vein);
    sketch.stroke(line, 1.8, vein.lighter(0.8));
    sketch.sparkle({46, 47}, 13);
    finishIcon(sketch);
}

/// Planed boards, one upon the other.
void drawPlanks(Sketch& sketch, Details&) {
    const Paint wood{0xe0b070};
    // Draws a board from its left corner: long side, short end, then top. The three faces share
    // the edge point {x + 18, y + 12}, and the board is 12 thick, which is the drop from y to y +
    // 12 on the left.
    const auto board = [&](double x, double y) {
        inked(sketch,
              Sketch::angular({{x + 18, y + 12}, {x + 82, y - 16}, {x + 82, y - 4}, {x + 18, y + 24}}),
              wood.shaded(0.3), 3);
        inked(sketch, Sketch::angular({{x, y}, {x + 18, y + 12}, {x + 18, y + 24}, {x, y + 12}}),
              wood.shaded(0.12), 3);
        inked(sketch, Sketch::angular({{x, y}, {x + 64, y - 28}, {x + 82, y - 16}, {x + 18, y + 12}}),
              wood.lighter(0.2), 3);
        // Part runs along the short edge of the top, which spans 18 across and 12 down. With 0.3
        // the grain starts at x + 5.4 + 6 and y + 3.6 - 2.6, that is {x + 11.4, y + 1}.
        for (const double part : {0.3, 0.66})
            sketch.line({{x + 18 * part + 6, y + 12 * part - 2.6},
                         {x + 18 * part + 34, y + 12 * part - 16},
                         {x + 18 * part + 60, y + 12 * part - 26}},
                        1.8, wood.shaded(0.35));
    };
    // Stacked from the bottom up, so that each board covers most of the top of the one beneath.
    // The steps of 14 are 2 more than the thickness, and the shifted x values keep the pile
    // uneven.
    board(10, 66);
    board(5, 52);
    board(11, 38);
    finishIcon(sketch);
}

/// Cut stones in a heap.
void drawBlocks(Sketch& sketch, Details&) {
    const Paint stone{0xb4a994};
    // Here x and y name the back corner of the top face, not the middle of the block. For the
    // block at {50, 10}, middle is 21 and front is 32, so the top spans 28 to 72 across and the
    // front edge ends at 57.
    const auto block = [&](double x, double y) {
        constexpr double kWidth = 22, kDepth = 11, kHeight = 25;
        const double middle = y + kDepth, front = y + 2 * kDepth;
        inked(sketch,
              Sketch::angular(
                  {{x - kWidth, middle}, {x, front}, {x, front + kHeight}, {x - kWidth, middle + kHeight}}),
              stone, 3);
        inked(sketch,
              Sketch::angular(
                  {{x + kWidth, middle}, {x, front}, {x, front + kHeight}, {x + kWidth, middle + kHeight}}),
              stone.shaded(0.4), 3);
        inked(sketch, Sketch::angular({{x, y}, {x + kWidth, middle}, {x, front}, {x - kWidth, middle}}),
              stone.lighter(0.5), 2);
        // The chips are offsets from the back corner, with negative x so that they fall on the
        // left face, the one in the plain stone colour.
        for (const Spot chip : {Spot{-14, 22}, {-7, 34}, {-16, 31}})
            sketch.fill(Sketch::oval(x + chip.x, y + chip.y, 1.8, 1.3), stone.shaded(0.45));
    };
    // The two lower blocks reach from 5 to 49 and from 51 to 95, leaving a gap of 2. The third
    // comes last because it stands on them and covers their inner top corners.
    block(27, 42);
    block(73, 42);
    block(50, 10);
    finishIcon(sketch);
}

// The loose end of the cloth is drawn first and the roll laid over its upper edge, so that the
// cloth seems to come out from under the roll.
void drawClothRoll(Sketch& sketch, Details& details) {
    const Paint cloth = details.paint("colour", {0xe9b45e});
    inked(sketch,
          {{22, 56, kSharp}, {74, 36, kSharp}, {92, 62, kSharp}, {78, 74}, {58, 72}, {38, 88, kSharp}},
          cloth.darker(0.06), 6);
    // Part slides a fold along the hanging cloth. At 0.5 it runs from {48, 48} through {57, 61} to
    // {61, 77}; the differing factors make the folds fan out instead of running parallel.
    for (const double part : {0.25, 0.5, 0.75})
        sketch.line({{22 + 52 * part, 58 - 20 * part},
                     {30 + 54 * part, 72 - 22 * part},
                     {38 + 46 * part, 84 - 14 * part}},
                    2.6, cloth.shaded(0.4).with(0.7));
    inked(sketch, {{18, 38, kSharp}, {70, 18, kSharp}, {80, 27}, {76, 40, kSharp}, {24, 62, kSharp}}, cloth,
          8);
    // The roll's left edge runs from y 38 to 62, so an oval around 50 with an upright radius of
    // 12.5 just covers it. The spiral stroke after it shows the wound layers.
    inked(sketch, Sketch::oval(21, 50, 9, 12.5), cloth.lighter(0.35), 3);
    sketch.stroke({{21, 51}, {25, 47}, {20, 43}, {15.5, 50}, {20, 57}}, 1.8, cloth.shaded(0.5));
    sketch.stroke({{46, 26}, {52, 36}, {51, 51}}, 5, kCloth);
    inked(sketch, {{50, 40}, {58, 36}, {62, 42}, {56, 46}}, kCloth.lighter(0.15), 2);
    finishIcon(sketch);
}

// The outline mirrors about x = 50: {78, 14} answers {22, 14}, and {92, 76} answers {8, 76}.
// Change such points in pairs to keep the hide even.
void drawHide(Sketch& sketch, Details&) {
    const Paint hide{0xb8753e};
    inked(sketch,
          {{50, 12},
           {60, 22},
           {78, 14, kSharp},
           {88, 26},
           {78, 40},
           {80, 60},
           {92, 76, kSharp},
           {76, 84},
           {62, 78},
           {50, 90, kSharp},
           {38, 78},
           {24, 84},
           {8, 76, kSharp},
           {20, 60},
           {22, 40},
           {12, 26},
           {22, 14, kSharp},
           {40, 22}},
          hide, 8);
    sketch.fill({{50, 26}, {66, 32}, {70, 52}, {62, 68}, {50, 74}, {38, 68}, {30, 52}, {34, 32}},
                hide.lighter(0.35).with(0.8));
    for (const Spot hair : {Spot{42, 42}, {56, 38}, {50, 54}, {60, 58}, {40, 60}})
        sketch.line({hair, {hair.x + 1, hair.y + 4}, {hair.x - 1, hair.y + 8}}, 2.2,
                    hide.shaded(0.3).with(0.7));
    finishIcon(sketch);
}

void drawCrystal(Sketch& sketch, Details& details) {
    const Paint paint = details.paint("colour", {0x8fb8f0});
    // Draws one crystal in its own coordinates, with the foot at the origin and the tip at
    // -height, so that placed can lean it about the foot. A positive turn leans it to the right.
    const auto prism = [&](Spot foot, double turn, double height, double width) {
        sketch.placed(foot, turn, 1, [&] {
            // The sides stay upright for 74 percent of the height and then run to the tip. A
            // height of 72 puts the shoulder at -53.28.
            const double shoulder = -height * 0.74;
            sketch.fill(Sketch::angular({{-width, 0},
                                         {-width, shoulder},
                                         {0, -height},
                                         {-width * 0.2, shoulder * 0.92},
                                         {-width * 0.2, 0}}),
                        paint.lighter(0.55));
            sketch.fill(Sketch::angular({{-width * 0.2, 0},
                                         {-width * 0.2, shoulder * 0.92},
                                         {0, -height},
                                         {width, shoulder},
                                         {width, 0}}),
                        paint.shaded(0.12));
            // This dark strip lies on the right part of the face just filled, so it has to follow
            // it. The outline comes after the three fills, or they would cover its inner half.
            sketch.fill(Sketch::angular({{width * 0.5, 0},
                                         {width * 0.5, shoulder * 0.95},
                                         {0, -height},
                                         {width, shoulder},
                                         {width, 0}}),
                        paint.shaded(0.38));
            sketch.outline(
                Sketch::angular(
                    {{-width, 0}, {-width, shoulder}, {0, -height}, {width, shoulder}, {width, 0}}),
                1.8, paint.shaded(0.8));
            sketch.stroke({{-width * 0.62, shoulder * 0.85}, {-width * 0.62, shoulder * 0.3}}, 2, kShine);
        });
    };
    // The two outer crystals go first, the tall one stands before them, and the small ones lean
    // out in front of all three.
    prism({36, 78}, -0.55, 50, 9);
    prism({66, 78}, 0.5, 52, 9);
    prism({50, 82}, 0.04, 72, 13);
    prism({26, 84}, -0.95, 26, 6);
    prism({74, 84}, 0.9, 28, 6.5);
    // The mound of stone is drawn over the feet, which lie between y 78 and 84, so that their flat
    // lower ends don't show.
    inked(sketch, {{14, 84}, {30, 76}, {50, 79}, {70, 76}, {88, 84}, {74, 92}, {28, 92}}, {0x77706a}, 4);
    sketch.sparkle({44, 26}, 11);
    finishIcon(sketch);
    // The glow joins the picture after finishIcon, so it isn't there yet when finishIcon works on
    // the sketch. Keep this order; drawDust and drawCandle follow it too.
    sketch.beneath([&] { sketch.glow({50, 46}, 50, paint.lighter(0.4).with(0.6)); });
}

void drawHerb(Sketch& sketch, Details&) {
    const Paint green{0x6f9a44};
    // Side mirrors a leaf about x = 50, and i climbs from the lowest pair to the highest. The tips
    // lie 34, 30 and 26 from the middle at y 52, 35 and 18, and higher pairs are lighter.
    for (const double side : {-1.0, 1.0})
        for (double i = 0; i < 3; ++i)
            inked(sketch,
                  {{50, 88, kSharp},
                   {50 + side * (16 + i * 6), 72 - i * 14},
                   {50 + side * (34 - i * 4), 52 - i * 17, kSharp},
                   {50 + side * 12, 58 - i * 9}},
                  green.lighter(0.1 * i), 4);
    // A stalk ends 4 above its flower's middle, and the flower reaches up to 6 above it. Since the
    // flower is drawn after its stalk, it hides the end.
    for (const Spot bell : {Spot{30, 26}, {52, 14}, {73, 27}}) {
        sketch.stroke({{50, 84}, {50, 50}, {bell.x, bell.y - 4}}, 2.8, green.shaded(0.35));
        inked(sketch,
              {{bell.x, bell.y - 6},
               {bell.x + 9, bell.y + 4},
               {bell.x + 13, bell.y + 17, kSharp},
               {bell.x + 5, bell.y + 14},
               {bell.x, bell.y + 19, kSharp},
               {bell.x - 5, bell.y + 14},
               {bell.x - 13, bell.y + 17, kSharp},
               {bell.x - 9, bell.y + 4}},
              {0x9a86d8}, 4);
        sketch.fill(Sketch::oval(bell.x, bell.y + 18, 2.6, 2.6), {0xffe07a});
    }
    sketch.stroke({{42, 74}, {50, 77}, {58, 74}}, 4, kCloth);
    finishIcon(sketch);
}

void drawFeather(Sketch& sketch, Details& details) {
    const Paint paint = details.paint("colour", {0xd8dcd6});
    // The feather is drawn upright around the origin and then turned and enlarged as a whole, so
    // the numbers inside don't match positions on the icon.
    sketch.placed({50, 52}, 0.62, 1.1, [&] {
        inked(sketch,
              {{0, -44, kSharp},
               {13, -32},
               {17, -10},
               {14, -8, kSharp},
               {16, 0},
               {12, 16},
               {3, 25, kSharp},
               {-4, 24, kSharp},
               {-13, 12},
               {-16, -2},
               {-13, -4, kSharp},
               {-16, -14},
               {-11, -32}},
              paint, 5);
        sketch.fill({{0, -42, kSharp}, {13, -31}, {15, -16}, {2, -24}, {-13, -17}, {-11, -32}},
                    {0x8a6a4c, 0.9});
        // Seven pairs of barbs, from y = -26 to 16. Each starts on the shaft at y + 5 and ends at
        // y - 4, so the barbs slant up towards the tip.
        for (double y = -26; y < 20; y += 7)
            for (const double side : {-1.0, 1.0})
                sketch.line({{0, y + 5}, {side * 6, y + 1}, {side * 12, y - 4}}, 1.5,
                            paint.shaded(0.5).with(0.6));
        // The shaft comes after the barbs to cover their inner ends. It runs down to 42 while the
        // vane stops at 25, which leaves a bare stalk at the bottom.
        sketch.stroke({{0, -38}, {1, 0}, {-1, 42}}, 2.8, {0xfff6e0});
        sketch.stroke({{1.4, -34}, {2.4, 0}, {0.4, 42}}, 1, paint.shaded(0.7));
    });
    finishIcon(sketch);
}

// Draws a corked jar filled to the given share, for drawPotion and drawDust. It doesn't call
// finishIcon, because both callers still put things over the glass.
void jar(Sketch& sketch, Paint content, double full) {
    const Sketch::Shape glass = {{38, 24, kSharp}, {62, 24, kSharp}, {62, 34}, {80, 50}, {82, 74},
                                 {70, 90},         {30, 90},         {18, 74}, {20, 50}, {38, 34}};
    sketch.fill(glass, kGlass.with(0.92));
    // Full goes from 0, with the surface at 88 near the floor of the jar, to 1, with the surface
    // at 38 in the neck. The potion's 0.74 gives 51 and the dust's 0.5 gives 63.
    const double top = 88 - 50 * full;
    // The content is a plain block from x 14 to 86, wider than the jar. It relies on being held
    // inside the glass shape to take on the jar's curves, which is why any level works without a
    // new outline.
    sketch.inside(glass, [&] {
        sketch.body({{14, top + 2, kSharp},
                     {34, top - 3},
                     {66, top + 4},
                     {86, top, kSharp},
                     {86, 96, kSharp},
                     {14, 96, kSharp}},
                    content, 9);
        sketch.fill({{16, top + 2}, {34, top - 3}, {66, top + 4}, {84, top}, {66, top + 9}, {34, top + 5}},
                    content.lighter(0.5));
        for (const Spot bubble : {Spot{38, 76}, {58, 80}, {64, 66}, {46, 64}})
            sketch.outline(Sketch::oval(bubble.x, bubble.y, 2.8, 2.8), 1.4, content.lighter(0.75));
    });
    // The outline waits until the content is in, since the content runs right up to the edge.
    sketch.outline(glass, 2, content.shaded(0.8));
    sketch.stroke({{27, 54}, {25, 66}, {30, 78}}, 4, kShine);
    sketch.fill(Sketch::oval(72, 56, 2.6, 4.4), kShine.with(0.6));
    // The rim covers the open top of the glass at y 24, and the cork, drawn last, covers the upper
    // 2 units of the rim.
    inked(sketch, Sketch::round(35, 19, 30, 8, 3), kGlass, 2);
    inked(sketch, Sketch::round(39, 7, 22, 14, 3), {0xb98352}, 4);
}

void drawPotion(Sketch& sketch, Details& details) {
    const Paint paint = details.paint("colour", {0xc93a36});
    // The words "star" and "heart" put a sign on the jar; any other word, the default among them,
    // leaves it plain. The signs sit near y 66, below the surface at 51.
    const std::string sign = details.word("sign", "none");
    jar(sketch, paint, 0.74);
    if (sign == "star") inked(sketch, Sketch::star({50, 66}, 14, 6.6, 5, 0.1), {0xffe88a}, 3);
    if (sign == "star") sketch.sparkle({68, 46}, 10);
    if (sign == "heart") heart(sketch, {50, 67}, 10, paint.lighter(0.55));
    sketch.stroke({{39, 30}, {50, 33}, {61, 30}}, 3.4, kGold);
    finishIcon(sketch);
}

void drawDust(Sketch& sketch, Details&) {
    jar(sketch, {0xf0b848}, 0.5);
    // This glow lies over the jar so that the dust itself seems to shine; the second one, after
    // finishIcon, goes behind. The first two sparkles, at y 44 and 50, float above the dust, whose
    // surface lies near 63.
    sketch.glow({50, 68}, 26, {0xfff2a8, 0.95});
    for (const Spot at : {Spot{42, 44}, {58, 50}, {50, 62}, {36, 68}, {64, 72}, {50, 80}})
        sketch.sparkle(at, 7);
    finishIcon(sketch);
    sketch.beneath([&] { sketch.glow({50, 60}, 50, {0xffd86a, 0.7}); });
}

void drawBlueprint(Sketch& sketch, Details&) {
    const Paint blue{0x5f86b0};
    inked(sketch,
          {{18, 18, kSharp}, {80, 14, kSharp}, {84, 50}, {80, 82, kSharp}, {22, 86, kSharp}, {17, 50}}, blue,
          6);
    const Paint chalk{0xf2f6ee, 0.9};
    // One upright and one level line for each part. At 0.5 the upright runs from x 50 to 51 and
    // the level one from y 50 to 48, so the grid leans a little with the uneven sheet.
    for (const double part : {0.3, 0.5, 0.7}) {
        sketch.stroke({{19 + 62 * part, 20}, {20 + 62 * part, 82}}, 0.8, chalk.with(0.3));
        sketch.stroke({{20, 16 + 68 * part}, {81, 14 + 68 * part}}, 0.8, chalk.with(0.3));
    }
    sketch.placed({50, 50}, 0.7, 1, [&] {
        sketch.outline(Sketch::angular({{0, -27}, {5, -20}, {4, 10}, {-4, 10}, {-5, -20}}), 1.8, chalk);
        sketch.stroke({{-11, 11}, {0, 13}, {11, 11}}, 2.4, chalk);
        sketch.stroke({{0, 14}, {0, 25}}, 2.6, chalk);
    });
    sketch.stroke({{28, 72}, {40, 71}}, 2, chalk);
    sketch.stroke({{28, 77}, {46, 76}}, 2, chalk);
    // The rolled ends come last to hide the top edge of the sheet, at y 14 to 18, and its bottom
    // edge, at 82 to 86.
    inked(sketch, Sketch::round(12, 8, 76, 11, 5), {0xe8d2a0}, 3);
    inked(sketch, Sketch::round(14, 80, 74, 11, 5), {0xe8d2a0}, 3);
    finishIcon(sketch);
}

// ---- Books, letters, parcels

void drawBook(Sketch& sketch, Details& details) {
    const Paint cover = details.paint("colour", {0x8a3a2c});
    const std::string sign = details.word("sign", "star");
    // Inside, the book is built around the origin from the back cover forwards, and the small turn
    // tilts it as one piece. Any new detail belongs inside this block, or it won't tilt with the
    // cover.
    sketch.placed({50, 50}, -0.12, 1, [&] {
        inked(sketch,
              {{-30, -34, kSharp},
               {28, -38, kSharp},
               {36, -30, kSharp},
               {36, 34, kSharp},
               {-24, 40, kSharp},
               {-32, 34}},
              cover.shaded(0.3), 4);
        inked(sketch, {{-27, 30, kSharp}, {32, 26, kSharp}, {34, 32, kSharp}, {-24, 37, kSharp}}, {0xf8ecd0},
              2);
        sketch.stroke({{-24, 34}, {33, 29.5}}, 1, {0xb89a6a});
        // The front cover ends at y 26 to 31, above the lower edge of the pages at 32 to 37, so a
        // strip of paper stays in sight below it.
        inked(sketch, {{-32, -34, kSharp}, {28, -38, kSharp}, {32, 26, kSharp}, {-27, 31, kSharp}}, cover, 6);
        inked(sketch, {{-32, -34, kSharp}, {-22, -34.6, kSharp}, {-17, 30, kSharp}, {-27, 31, kSharp}},
              cover.shaded(0.25), 3);
        for (const Spot corner : {Spot{24, -34}, {27, 22}})
            inked(sketch,
                  {{corner.x - 8, corner.y, kSharp},
                   {corner.x + 4, corner.y - 3},
                   {corner.x + 4, corner.y + 6}},
                  kGold.lighter(0.2), 1);
        // Only "paw" is tested; any other word gives the star. That differs from drawPotion, where
        // an unknown word draws nothing.
        if (sign == "paw") {
            sketch.fill(Sketch::oval(5, -4, 17, 17), cover.shaded(0.45));
            paw(sketch, {5, -4}, 13, {0xffe6b0});
        } else {
            inked(sketch, Sketch::star({5, -4}, 17, 8, 5), kLight, 3);
        }
        inked(sketch,
              {{12, 28, kSharp}, {18, 27.5, kSharp}, {19, 44, kSharp}, {15, 40, kSharp}, {12, 45, kSharp}},
              {0xd9a03a}, 1);
    });
    finishIcon(sketch);
}

// The open form of drawEnvelope, which hands over the paper colour. The raised flap goes first,
// then the letter, then the front, so that the letter stands inside the envelope.
void drawOpenEnvelope(Sketch& sketch, const Paint& paper) {
    sketch.placed({50, 56}, -0.1, 1, [&] {
        inked(sketch, {{-40, -14, kSharp}, {-4, -43}, {4, -43}, {40, -14, kSharp}}, paper.shaded(0.3), 4);
        inked(sketch, Sketch::angular({{-30, -34}, {30, -34}, {30, 20}, {-30, 20}}), {0xfffaf0}, 3);
        // The lines have to stay above the V cut in the front, which is drawn over the letter. At
        // x = 22 the cut lies at -14 + 18 * 0.6 = -3.2, so the lowest line, at -9, stays clear.
        for (const double y : {-25.0, -17.0, -9.0}) sketch.stroke({{-22, y}, {22, y}}, 2, paper.shaded(0.5));
        inked(sketch, Sketch::angular({{-40, -14}, {0, 10}, {40, -14}, {40, 32}, {-40, 32}}), paper, 5);
        sketch.stroke({{-38, 30}, {-8, 6}}, 1.8, paper.shaded(0.5));
        sketch.stroke({{38, 30}, {8, 6}}, 1.8, paper.shaded(0.5));
    });
    finishIcon(sketch);
}

void drawEnvelope(Sketch& sketch, Details& details) {
    const Paint paper{0xf8e9c6};
    // The presence of "open" decides, not its value. The return matters: drawOpenEnvelope already
    // calls finishIcon, and going on would draw the closed envelope over the open one.
    if (details.has("open")) return drawOpenEnvelope(sketch, paper);
    sketch.placed({50, 52}, -0.1, 1, [&] {
        inked(sketch, Sketch::angular({{-40, -24}, {40, -24}, {40, 28}, {-40, 28}}), paper, 5);
        sketch.stroke({{-38, 26}, {-10, 2}}, 1.8, paper.shaded(0.5));
        sketch.stroke({{38, 26}, {10, 2}}, 1.8, paper.shaded(0.5));
        // The flap covers the upper ends of the two fold lines, and the seal covers the flap's tip
        // at y 9. The leaf is pressed into the seal and so comes last.
        inked(sketch, {{-40, -24, kSharp}, {40, -24, kSharp}, {4, 9}, {-4, 9}}, paper.lighter(0.3), 4);
        inked(sketch, {{0, -6}, {11, -3}, {13, 8}, {6, 17}, {-6, 17}, {-13, 8}, {-11, -3}}, {0xb8322a}, 4);
        mapleLeaf(sketch, {0, 6}, 8, 0, {0xe8705a});
    });
    finishIcon(sketch);
}

void drawParcel(Sketch& sketch, Details&) {
    const Paint paper{0xc9965a};
    // The whole outline is filled first in the colour of the left face; the top and right faces
    // are then painted over it. The three faces meet at {50, 52}.
    inked(sketch, Sketch::angular({{10, 36}, {50, 22}, {90, 36}, {90, 74}, {50, 92}, {10, 74}}), paper, 4);
    sketch.fill(Sketch::angular({{10, 36}, {50, 22}, {90, 36}, {50, 52}}), paper.lighter(0.38));
    sketch.fill(Sketch::angular({{50, 52}, {90, 36}, {90, 74}, {50, 92}}), paper.shaded(0.25));
    const Paint string{0xb5331f};
    // Each string runs through the middles of the box's edges: {30, 29} halves the edge from {10,
    // 36} to {50, 22}, {70, 44} halves the one from {50, 52} to {90, 36}, and {70, 83} the one
    // below. The second string mirrors it, and they cross at {50, 36.5}, where the knot sits. If
    // the box changes, these points must follow.
    sketch.stroke(Sketch::angular({{30, 29}, {70, 44}, {70, 83}}), 4, string);
    sketch.stroke(Sketch::angular({{70, 29}, {30, 44}, {30, 83}}), 4, string.lighter(0.12));
    for (const double side : {-1.0, 1.0}) {
        inked(sketch, {{50, 36, kSharp}, {50 + side * 10, 22}, {50 + side * 22, 18}, {50 + side * 20, 30}},
              string.lighter(0.15), 3);
    }
    inked(sketch, Sketch::oval(50, 36, 5, 4.6), string, 2);
    // The label rises 10 over a width of 24, close to the slope of the right face, 16 over 40, so
    // that it seems to lie flat on it.
    inked(sketch, Sketch::angular({{56, 66}, {80, 56}, {80, 68}, {56, 78}}), {0xf8ecd0}, 2);
    finishIcon(sketch);
}

/// With "clock", one that takes its time.
void drawGift(Sketch& sketch, Details& details) {
    const Paint box{0x4f9a94}, ribbon{0xf0a63a};
    inked(sketch, Sketch::angular({{16, 46}, {84, 46}, {80, 90}, {20, 90}}), box, 7);
    inked(sketch, Sketch::angular({{42, 46}, {58, 46}, {57, 90}, {43, 90}}), ribbon, 3);
    // The lid spans y 34 to 51 and covers the top of the box at 46. The ribbon is drawn in two
    // pieces, one for the box and one over the lid, and the lid's piece is slightly wider.
    inked(sketch, Sketch::round(10, 34, 80, 17, 3), box.lighter(0.15), 4);
    inked(sketch, Sketch::angular({{41, 34}, {59, 34}, {59, 51}, {41, 51}}), ribbon.lighter(0.15), 3);
    // Side mirrors the loop of the bow about x = 50. The knot follows the loops, as it has to
    // cover the point at {50, 34} where they meet.
    for (const double side : {-1.0, 1.0}) {
        inked(sketch,
              {{50, 34, kSharp},
               {50 + side * 8, 18},
               {50 + side * 24, 8},
               {50 + side * 32, 18},
               {50 + side * 24, 30}},
              ribbon, 5);
        sketch.fill({{50 + side * 10, 29}, {50 + side * 18, 20}, {50 + side * 26, 18}, {50 + side * 20, 27}},
                    ribbon.shaded(0.5));
    }
    inked(sketch, Sketch::oval(50, 32, 7, 6.5), ribbon.lighter(0.2), 2);
    for (const Spot dot : {Spot{29, 62}, {72, 62}, {28, 80}, {71, 80}})
        sketch.fill(Sketch::star(dot, 4.6, 2.2, 5), {0xf6ecc8});
    // The clock face is laid over the finished gift, reaches 25 from {72, 70} and covers the two
    // right-hand stars. Only the presence of the detail counts.
    if (details.has("clock")) {
        inked(sketch, Sketch::oval(72, 70, 25, 25), {0xd0642a}, 4);
        inked(sketch, Sketch::oval(72, 70, 18, 18), {0xfff4d8}, 3);
        sketch.stroke({{72, 58}, {72, 70}, {81, 74}}, 5, kInk);
    }
    finishIcon(sketch);
}

// ---- Things to eat

void drawEgg(Sketch& sketch, Details& details) {
    const Paint shell = details.paint("colour", {0xf6e6c4}), spots = details.paint("spots", {0x7fb08a});
    const Sketch::Shape egg = {{50, 7}, {70, 22}, {82, 50}, {76, 76}, {50, 88}, {24, 76}, {18, 50}, {30, 22}};
    inked(sketch, egg, shell, 11);
    // The spots near the rim reach past the shell, so they are held inside the egg's outline, as
    // is the shadow along the right side.
    sketch.inside(egg, [&] {
        for (const Spot at : {Spot{34, 32}, {62, 24}, {74, 46}, {50, 52}, {26, 58}, {66, 68}, {42, 76}}) {
            // The remainder varies the spots without a second list: x = 34 gives 7 + 4 = 11, x =
            // 62 gives 9 and x = 50 gives 7.
            const double size = 7 + std::fmod(at.x, 5);
            sketch.fill(sketch.uneven(Sketch::oval(at.x, at.y, size, size * 0.85), 0.6), spots.with(0.9));
        }
        sketch.fill({{60, 94}, {86, 70}, {84, 44}, {92, 60}, {90, 94}}, shell.shaded(0.6).with(0.3));
    });
    sketch.fill(Sketch::oval(36, 26, 5, 8), kShine);
    // The nest comes after the egg and hides its lower end, which reaches down to y 88.
    inked(sketch, {{8, 80}, {20, 72}, {34, 82}, {50, 78}, {66, 82}, {80, 72}, {92, 80}, {80, 94}, {20, 94}},
          {0xc0924e}, 4);
    // Ten straws, starting from x 14 to 86. Each is 14 long but the step is 8, so neighbours
    // overlap; the random bend puts the middle of a straw between y 80 and 86.
    for (double x = 14; x < 88; x += 8)
        sketch.line({{x, 84}, {x + 7, 80 + sketch.random(0, 6)}, {x + 14, 86}}, 2, {0x7a5424});
    finishIcon(sketch);
}

void drawFruit(Sketch& sketch, Details& details) {
    const Paint paint = details.paint("colour", {0xd8432e});
    inked(sketch,
          {{50, 32},
           {64, 24},
           {84, 32},
           {90, 54},
           {80, 80},
           {62, 92},
           {50, 88},
           {38, 92},
           {20, 80},
           {10, 54},
           {16, 32},
           {36, 24}},
          paint, 12);
    sketch.fill({{40, 32}, {50, 36}, {60, 32}, {50, 41}}, paint.shaded(0.6));
    sketch.fill({{22, 40}, {32, 34}, {28, 48}, {23, 58}}, kShine.with(0.75));
    sketch.fill(Sketch::oval(27, 65, 2.6, 3.6), kShine.with(0.6));
    sketch.stroke({{50, 36}, {51, 22}, {58, 10}}, 5, {0x6a3f22});
    inked(sketch, {{53, 22, kSharp}, {62, 8}, {84, 8, kSharp}, {76, 23}}, {0x7fa846}, 4);
    sketch.line({{56, 20}, {68, 14}, {80, 10}}, 1.8, {0x48662a});
    // A non-empty sign word lays another recipe, "skill-sign", over the fruit. It receives the
    // same details, so it can read the sign itself. The call stands before finishIcon, so the sign
    // is part of the finished picture.
    if (details.word("sign", "").size()) shownWithin(sketch, "skill-sign", details, {50, 62}, 52);
    finishIcon(sketch);
}

void drawPill(Sketch& sketch, Details& details) {
    const Paint paint = details.paint("colour", {0xf0b030});
    inked(sketch, Sketch::oval(50, 52, 39, 38), paint, 14);
    sketch.fill({{20, 44}, {30, 28}, {42, 22}, {32, 36}, {24, 52}}, kShine.with(0.75));
    // The stars stand 23 apart with their row centred on x = 50: one lies at 50, two at 38.5 and
    // 61.5, three at 27, 50 and 73. With points of 13, three span 14 to 86, about the width of the
    // pill; zero draws none.
    const double stars = details.number("stars", 1);
    for (double i = 0; i < stars; i++)
        inked(sketch, Sketch::star({50 + 23 * (i - (stars - 1) / 2), 60}, 13, 6, 5, 0.1), {0xfff2c0}, 3);
    finishIcon(sketch);
}

void drawBread(Sketch& sketch, Details&) {
    const Paint crust{0xc9803a};
    inked(sketch,
          {{8, 62}, {14, 42}, {34, 30}, {58, 24}, {80, 28}, {93, 44}, {90, 62}, {72, 76}, {40, 82}, {16, 78}},
          crust, 10);
    // The cuts climb with the loaf: subtracting x * 0.1 puts the foot of the first at y 61.2 and
    // that of the last at 57.4.
    for (const double x : {28.0, 47.0, 66.0})
        inked(sketch,
              {{x - 3, 64 - x * 0.1, kSharp},
               {x - 2, 48 - x * 0.1},
               {x + 12, 35 - x * 0.06, kSharp},
               {x + 9, 52 - x * 0.1}},
              {0xf4d596}, 3);
    for (const Spot seed : {Spot{20, 52}, {40, 70}, {60, 66}, {82, 46}, {80, 58}, {24, 68}})
        sketch.fill(Sketch::oval(seed.x, seed.y, 1.8, 1.2), {0xfff2cc});
    // Honey runs over it.
    inked(sketch, {{56, 25}, {76, 26}, {86, 35}, {82, 42}, {79, 54}, {75, 42}, {66, 40}, {62, 50}, {58, 38}},
          {0xf6b52e}, 3);
    sketch.fill(Sketch::oval(70, 31, 5, 2), kShine);
    finishIcon(sketch);
}

/// Hard biscuits for the way, tied together.
void drawRations(Sketch& sketch, Details&) {
    const Paint crust{0xd9a45c};
    // The biscuits are 19 high but 15 apart, so each overlaps the one below by 4. The list must
    // run from the bottom to the top for the upper one to cover.
    for (const double y : {68.0, 53.0, 38.0}) inked(sketch, Sketch::round(10, y, 80, 19, 8), crust, 6);
    inked(sketch, {{10, 42}, {16, 30}, {32, 22}, {68, 22}, {84, 30}, {90, 42}, {78, 50}, {22, 50}},
          crust.lighter(0.3), 4);
    for (const Spot hole :
         {Spot{28, 34}, {24, 42}, {39, 30}, {38, 42}, {61, 30}, {62, 42}, {72, 34}, {76, 42}})
        sketch.fill(Sketch::oval(hole.x, hole.y, 2.2, 1.5), crust.shaded(0.6));
    const Paint string{0x5f8a4e};
    // The string goes from the top of the pile at y 22 to the foot of the lowest biscuit, 68 + 19
    // = 87. Moving the pile means moving both ends.
    sketch.stroke(Sketch::angular({{50, 22}, {50, 87}}), 6, string.shaded(0.3));
    for (const double side : {-1.0, 1.0})
        inked(sketch, {{50, 23, kSharp}, {50 + side * 9, 9}, {50 + side * 23, 7}, {50 + side * 20, 20}},
              string, 3);
    inked(sketch, Sketch::oval(50, 23, 5.4, 5), string.lighter(0.2), 2);
    finishIcon(sketch);
}

void drawMooncake(Sketch& sketch, Details&) {
    const Paint crust{0xcf8a3c};
    Sketch::Shape side, top;
    // Twenty-four steps of 0.2618, a 24th of a full turn, go once round. Odd points lie at full
    // reach and even ones at 0.92, which makes the fluted edge. Both rims use the same angle, so
    // their flutes line up.
    for (int i = 0; i < 24; ++i) {
        const double angle = i * 0.2618, reach = i % 2 ? 1 : 0.92;
        side.push_back({50 + 43 * reach * std::cos(angle), 58 + 32 * reach * std::sin(angle)});
        top.push_back({50 + 41 * reach * std::cos(angle), 44 + 29 * reach * std::sin(angle)});
    }
    // The side lies 14 lower than the top and is a little wider. Drawn first, it shows beneath the
    // top as the thickness of the cake.
    inked(sketch, side, crust.shaded(0.3), 8);
    inked(sketch, top, crust.lighter(0.1), 5);
    sketch.outline(Sketch::oval(50, 44, 29, 20), 2.4, crust.shaded(0.5));
    // Six petals a sixth of a turn apart, 1.0472 each. The upright radius of 10.5 against 16
    // across flattens the ring to match the tilted top.
    for (int i = 0; i < 6; ++i) {
        const double angle = i * 1.0472;
        inked(sketch, Sketch::oval(50 + 16 * std::cos(angle), 44 + 10.5 * std::sin(angle), 7, 5),
              crust.lighter(0.3), 2);
    }
    inked(sketch, Sketch::oval(50, 44, 6, 4.6), {0xf8d27a}, 1);
    finishIcon(sketch);
}

void drawMushroom(Sketch& sketch, Details& details) {
    const Paint cap = details.paint("colour", {0xc93a2a});
    inked(sketch, {{38, 50}, {62, 50}, {66, 80}, {62, 92}, {38, 92}, {34, 80}}, {0xf6e4c0}, 7);
    // The dark underside goes over the stem's top and beneath the cap, whose lower edge then
    // leaves just a band of it in view.
    sketch.fill({{28, 54}, {50, 48}, {72, 54}, {50, 63}}, {0xb99668});
    inked(sketch, {{6, 54}, {14, 28}, {36, 10}, {64, 10}, {86, 28}, {94, 54}, {74, 58}, {50, 52}, {26, 58}},
          cap, 10);
    for (const Spot at : {Spot{34, 24}, {60, 20}, {50, 40}, {76, 40}, {22, 44}})
        sketch.body(Sketch::oval(at.x, at.y, 6.6, 5.2), {0xfff2d6}, 2);
    finishIcon(sketch);
}

void drawFish(Sketch& sketch, Details& details) {
    const Paint paint = details.paint("colour", {0x5f9aa6});
    // Tail and back fin come before the body so that it covers their roots: the tail starts at x
    // 70, while the body reaches to 78.
    inked(sketch, {{70, 50, kSharp}, {92, 26, kSharp}, {87, 50}, {94, 74, kSharp}}, paint.shaded(0.15), 4);
    inked(sketch, {{40, 30, kSharp}, {56, 16}, {66, 20, kSharp}, {64, 36, kSharp}}, paint.shaded(0.15), 4);
    inked(sketch, {{6, 52}, {18, 34}, {40, 27}, {62, 34}, {78, 50}, {62, 66}, {40, 73}, {18, 70}}, paint, 9);
    sketch.fill({{12, 58}, {30, 64}, {60, 60}, {54, 67}, {38, 71}, {20, 68}}, {0xf2efd8, 0.8});
    // Writing 38.0 rather than 38 matters, because row is an int: a changing int in braces may not
    // narrow to a double, and the .0 makes the sum a double already.
    for (int row = 0; row < 4; ++row)
        sketch.line({{38.0 + row * 8, 38}, {42.0 + row * 8, 49}, {37.0 + row * 8, 60}}, 2.2,
                    paint.shaded(0.55));
    sketch.fill(Sketch::oval(21, 47, 5.4, 5.4), {0xfffbe8});
    sketch.fill(Sketch::oval(20, 47, 3, 3.4), kInk);
    finishIcon(sketch);
}

// ---- Tools and treasures

void drawNet(Sketch& sketch, Details& details) {
    const bool lit = details.has("light");
    // The handle is stroked twice, 9 wide in ink and then 6 wide in wood, which leaves an ink edge
    // of 1.5 on either side. The hoop below does the same with 7 and 4.
    sketch.stroke({{88, 90}, {60, 60}}, 9, kInk);
    sketch.stroke({{88, 90}, {60, 60}}, 6, {0xb07a42});
    const Sketch::Shape bag = {{14, 30, kSharp}, {62, 60, kSharp}, {52, 82}, {30, 92}, {14, 80}, {8, 56}};
    sketch.fill(bag, {0xf4f0dc, 0.7});
    sketch.inside(bag, [&] {
        // Two sets of slanting lines cross to form the mesh. They start far left of the bag, at
        // -20, so that the slant leaves no bare corner, and the bag's outline cuts off the rest.
        for (double x = -20; x < 110; x += 9) {
            sketch.stroke({{x, 20}, {x + 30, 100}}, 1.4, {0xfffdf0});
            sketch.stroke({{x + 30, 20}, {x - 20, 100}}, 1.4, {0xfffdf0});
        }
    });
    sketch.outline(bag, 1.6, {0x9a8a6a});
    // The hoop is laid over the bag's open edge, which runs from {14, 30} to {62, 60}; the turn of
    // 0.62 roughly follows that slope.
    sketch.placed({40, 42}, 0.62, 1, [&] {
        sketch.outline(Sketch::oval(0, 0, 32, 20), 7, kInk);
        sketch.fill(Sketch::oval(0, 0, 30, 18), {0xd8d2ba, 0.55});
        sketch.outline(Sketch::oval(0, 0, 32, 20), 4, lit ? Paint{0x6f9a94} : kCloth.lighter(0.1));
    });
    // With "light" the net holds a glowing light, and the hoop has already taken another colour;
    // without it a bow is tied at the rim instead.
    if (lit) {
        sketch.glow({32, 66}, 24, {0xfff08a, 1});
        sketch.fill(Sketch::oval(32, 66, 5, 5), {0xfffce0});
        sketch.sparkle({58, 26}, 9);
    } else {
        for (const double side : {-1.0, 1.0})
            inked(sketch,
                  {{72, 26, kSharp},
                   {72 + side * 6, 14},
                   {72 + side * 15, 14},
                   {72 + side * 13, 26},
                   {72 + side * 8, 35}},
                  {0xf0a63a}, 3);
        sketch.stroke({{72, 18}, {72, 34}}, 3, kInk);
    }
    finishIcon(sketch);
}

void drawClover(Sketch& sketch, Details&) {
    // A four-leafed clover on a red string.
    sketch.stroke({{50, 52}, {62, 78}, {56, 93}}, 5, {0x48702e});
    // A leaf is drawn pointing straight up from the origin and turned by an eighth of a turn plus
    // i quarter turns, so the four lie on the diagonals. The stem came first, and the gold bead
    // afterwards hides the point where they meet.
    for (int i = 0; i < 4; ++i)
        sketch.placed({50, 46}, 0.7854 + i * 1.5708, 1, [&] {
            inked(sketch,
                  {{0, -2, kSharp},
                   {-15, -15},
                   {-15, -29},
                   {-5, -34},
                   {0, -28, kSharp},
                   {5, -34},
                   {15, -29},
                   {15, -15}},
                  {0x6fa63e}, 5);
            sketch.line({{0, -4}, {0, -15}, {0, -25}}, 2.2, {0xb8dc7a});
        });
    inked(sketch, Sketch::oval(50, 46, 4.5, 4.5), kGold.lighter(0.2), 2);
    sketch.stroke({{34, 74}, {50, 70}, {72, 72}}, 3.4, kCloth.lighter(0.1));
    sketch.sparkle({70, 22}, 9);
    finishIcon(sketch);
}

void drawHorn(Sketch& sketch, Details&) {
    const Paint brass{0xe8ac3e};
    inked(sketch, {{46, 62, kSharp}, {60, 60, kSharp}, {64, 84}, {58, 92}, {50, 86}}, {0x8a4a2a}, 4);
    inked(sketch,
          {{16, 46},
           {30, 42, kSharp},
           {70, 16, kSharp},
           {82, 76, kSharp},
           {34, 64, kSharp},
           {20, 62},
           {12, 54}},
          brass, 9);
    // The mouth is centred on the middle of the horn's wide end, halfway between {70, 16} and {82,
    // 76}. Its turn of -0.2 matches the lean of that end, 12 across over 60 down. Change the two
    // together.
    sketch.placed({76, 46}, -0.2, 1, [&] {
        inked(sketch, Sketch::oval(0, 0, 11, 32), brass.lighter(0.3), 4);
        sketch.fill(Sketch::oval(1, 0, 7, 25), brass.shaded(0.65));
    });
    sketch.stroke({{32, 42}, {36, 64}}, 4, kCloth);
    // The lines of sound spread as they leave the mouth, because the factor of the sine grows from
    // 30 to 38. At 0.4 the line falls from about y 55.7 to 58.8, and at -0.7 it climbs.
    for (const double angle : {-0.7, -0.15, 0.4})
        sketch.line({{88 + 2 * std::cos(angle), 44 + 30 * std::sin(angle)},
                     {92, 44 + 33 * std::sin(angle)},
                     {97, 44 + 38 * std::sin(angle)}},
                    5, kLight);
    finishIcon(sketch);
}

void drawNameTag(Sketch& sketch, Details&) {
    // The cord goes first so that its ends, at y 32, disappear behind the top of the board.
    sketch.stroke({{26, 32}, {40, 8}, {66, 8}, {74, 32}}, 4, kCloth);
    sketch.placed({50, 56}, -0.08, 1, [&] {
        inked(sketch, Sketch::round(-42, -25, 84, 52, 8), {0xb8763e}, 7);
        inked(sketch, Sketch::round(-34, -17, 68, 36, 4), {0xf8ecd0}, 3);
        sketch.line({{-24, -5}, {-6, -8}, {6, -2}, {22, -6}}, 4.4, kInk.lighter(0.1));
        sketch.line({{-24, 8}, {-8, 6}, {10, 9}}, 4.4, kInk.lighter(0.1));
        for (const double x : {-37.5, 37.5}) sketch.fill(Sketch::oval(x, -20, 2.6, 2.6), kLight);
    });
    // The pencil has its own place and turn, apart from the board's, and comes last because it
    // lies across the board's lower right corner.
    sketch.placed({80, 78}, 0.75, 0.9, [&] {
        inked(sketch, {{-4, -26}, {4, -26}, {4, 8, kSharp}, {0, 17, kSharp}, {-4, 8, kSharp}}, {0xf0b23e}, 2);
        sketch.fill(Sketch::angular({{-2, 12.5}, {2, 12.5}, {0, 17}}), kInk);
    });
    finishIcon(sketch);
}

void drawCandle(Sketch& sketch, Details& details) {
    const Paint wax = details.paint("colour", {0xf3d9a0});
    inked(sketch, {{18, 84}, {50, 76}, {82, 84}, {76, 94}, {24, 94}}, kGold.lighter(0.1), 4);
    inked(sketch, {{32, 44}, {50, 40}, {68, 44}, {68, 84}, {50, 89}, {32, 84}}, wax, 7);
    // The melted wax shares the candle's rim but has an uneven lower edge, so it must follow the
    // candle; the wick and the flame then stand on top of it.
    inked(
        sketch,
        {{32, 43}, {50, 38}, {68, 43}, {68, 54}, {63, 64}, {59, 52}, {50, 50}, {45, 60}, {40, 51}, {35, 58}},
        wax.lighter(0.45), 3);
    sketch.stroke({{50, 42}, {50, 34}}, 2.6, kInk);
    mapleLeaf(sketch, {50, 74}, 9, 0.1, {0xd8702c});
    flame(sketch, {50, 37}, 29, {0xf08a2c}, {0xffd45a});
    finishIcon(sketch);
    // Added after finishIcon and beneath the picture, as with the crystal and the dust, and
    // centred on the flame rather than on the icon.
    sketch.beneath([&] { sketch.glow({50, 26}, 40, {0xffcf6a, 0.8}); });
}

void drawGem(Sketch& sketch, Details& details) {
    const Paint paint = details.paint("colour", {0xd03a3a});
    // Known cuts are "round", "tall" and "pearl"; any other word ends in the last branch and gives
    // a drop.
    const std::string cut = details.word("cut", "round");
    if (cut == "round") {
        jewel(sketch, {50, 50}, 38, paint);
    } else if (cut == "tall") {
        sketch.placed({50, 50}, 0.35, 1, [&] {
            const Sketch::Shape edge = Sketch::angular(
                {{-17, -40}, {17, -40}, {30, -24}, {30, 24}, {17, 40}, {-17, 40}, {-30, 24}, {-30, -24}});
            const Sketch::Shape table = Sketch::angular(
                {{-10, -24}, {10, -24}, {16, -16}, {16, 16}, {10, 24}, {-10, 24}, {-16, 16}, {-16, -16}});
            // Joins the outer edge to the inner table with eight facets. Both shapes need the same
            // number of points in the same order, since table is read with edge's indices; the
            // remainder closes the ring from the last point to the first.
            for (size_t i = 0; i < edge.size(); ++i) {
                const size_t next = (i + 1) % edge.size();
                // Light falls from the upper left. The top facet gets 0 + 80 / 90 = 0.89 and is
                // lightened by 0.53; the right one gets -60 / 60 = -1 and is shaded by 0.6. The
                // factor 0.6 keeps the strongest corner, at 1.49, below 0.9.
                const double lit = -(edge[i].x + edge[next].x) / 60 - (edge[i].y + edge[next].y) / 90;
                sketch.fill({edge[i], edge[next], table[next], table[i]},
                            lit > 0 ? paint.lighter(lit * 0.6) : paint.shaded(-lit * 0.6));
            }
            sketch.fade(table, {-16, -24}, paint.lighter(0.5), {16, 24}, paint.shaded(0.1));
            sketch.outline(edge, 2.4, paint.shaded(0.8));
            sketch.fill(Sketch::angular({{-10, -20}, {-2, -20}, {-10, 2}}), kShine);
        });
    } else if (cut == "pearl") {
        inked(sketch, Sketch::oval(50, 50, 34, 34), paint, 10);
        sketch.glow({60, 64}, 20, {0xf0b8c0, 0.7});
        sketch.glow({40, 60}, 18, {0xa8d0e0, 0.6});
        sketch.fill(Sketch::oval(38, 34, 9, 6), {0xffffff, 0.95});
    } else {  // a drop
        const Sketch::Shape edge =
            Sketch::angular({{50, 8}, {74, 40}, {80, 62}, {66, 84}, {34, 84}, {20, 62}, {26, 40}});
        const Spot heartOfIt{50, 56, kSharp};
        // Here the facets are triangles from the edge to one inner point, so no second ring has to
        // match. The pale inner shape is laid over them afterwards and hides that point.
        for (size_t i = 0; i < edge.size(); ++i) {
            const Spot next = edge[(i + 1) % edge.size()];
            // The same light as in the tall cut, but measured from {50, 52}, as this shape isn't
            // centred on the origin: 100 and 104 are twice those coordinates.
            const double lit = (100 - edge[i].x - next.x) / 60 + (104 - edge[i].y - next.y) / 90;
            sketch.fill({edge[i], next, heartOfIt},
                        lit > 0 ? paint.lighter(lit * 0.6) : paint.shaded(-lit * 0.6));
        }
        sketch.fill(Sketch::angular({{50, 30}, {64, 50}, {60, 70}, {40, 70}, {36, 50}}),
                    paint.lighter(0.3).with(0.75));
        sketch.fill(Sketch::angular({{47, 36}, {47, 50}, {39, 52}}), kShine);
        sketch.outline(edge, 2.4, paint.shaded(0.8));
    }
    sketch.sparkle({30, 22}, 13);
    finishIcon(sketch);
}

void drawChest(Sketch& sketch, Details& details) {
    const Paint metal = details.paint("metal", {0x8b8d8a}), wood = details.paint("wood", {0xa5652f});
    inked(sketch, Sketch::angular({{10, 48}, {90, 48}, {86, 88}, {14, 88}}), wood, 7);
    for (const double y : {61.0, 74.0}) sketch.stroke({{13, y}, {87, y}}, 1.8, wood.shaded(0.6));
    inked(sketch, {{8, 50, kSharp}, {10, 28}, {24, 16}, {50, 13}, {76, 16}, {90, 28}, {92, 50, kSharp}},
          wood.lighter(0.1), 8);
    for (const double y : {24.0, 36.0})
        sketch.line({{18, y + 3}, {50, y - 2}, {82, y + 3}}, 2.2, wood.shaded(0.6));
    // The bands are 13 wide and stand at 16 to 29 and 71 to 84, mirrored about x = 50. Each has a
    // curved piece for the lid and a straight one for the box, meeting at y 49.
    for (const double x : {16.0, 71.0}) {
        inked(sketch,
              {{x, 49, kSharp},
               {x + 1, 28},
               {x + 6, 18, kSharp},
               {x + 14, 16.5, kSharp},
               {x + 13, 30},
               {x + 13, 49, kSharp}},
              metal, 3);
        inked(sketch, Sketch::angular({{x, 49}, {x + 13, 49}, {x + 13, 88}, {x, 88}}), metal, 3);
        for (const double y : {30.0, 56.0, 80.0})
            sketch.fill(Sketch::oval(x + 6.5, y, 2, 2), metal.lighter(0.7));
    }
    // The crossbar hides the seam between lid and box together with the joints of the bands; the
    // lock then goes over the bar.
    inked(sketch, Sketch::round(6, 45, 88, 9, 3), metal.lighter(0.1), 3);
    inked(sketch, {{40, 42}, {60, 42}, {61, 60}, {50, 68}, {39, 60}}, kGold.lighter(0.25).mixed(metal, 0.3),
          4);
    sketch.fill(Sketch::oval(50, 51, 3.4, 3.4), kInk);
    sketch.fill(Sketch::angular({{48.4, 52}, {51.6, 52}, {53, 60}, {47, 60}}), kInk);
    finishIcon(sketch);
}

void drawKey(Sketch& sketch, Details& details) {
    const Paint metal = details.paint("metal", kGold.lighter(0.25));
    sketch.placed({50, 50}, 0.7854, 1.1, [&] {
        inked(sketch, Sketch::box(-4, -12, 8, 54, 1), metal, 3);
        inked(sketch,
              Sketch::angular({{4, 24}, {17, 24}, {17, 30}, {11, 30}, {11, 34}, {17, 34}, {17, 41}, {4, 41}}),
              metal, 2);
        // Three rings form the bow of the key, at the left, top and right: {-12, -26}, {0, -37}
        // and {12, -26}. This first pass lays down just their dark, wider outlines.
        for (int i = 0; i < 3; ++i) {
            const double angle = -1.5708 + (i - 1) * 1.5708;
            const Spot at{12 * std::cos(angle), -26 + 11 * std::sin(angle)};
            sketch.outline(Sketch::oval(at.x, at.y, 8, 8), 8, metal.shaded(0.85));
        }
        // The metal needs a second loop of its own. In a single loop the dark outline of one ring
        // would cut across the metal of the one before. The positions are worked out again and
        // must stay equal to those above.
        for (int i = 0; i < 3; ++i) {
            const double angle = -1.5708 + (i - 1) * 1.5708;
            const Spot at{12 * std::cos(angle), -26 + 11 * std::sin(angle)};
            sketch.outline(Sketch::oval(at.x, at.y, 8, 8), 4.8, metal);
            sketch.stroke({{at.x - 7.6, at.y}, {at.x - 5, at.y - 6}, {at.x, at.y - 8}}, 1.6,
                          metal.lighter(0.9));
        }
        inked(sketch, Sketch::round(-7, -14, 14, 7, 2), metal.lighter(0.15), 2);
        jewel(sketch, {0, -24}, 5, kCloth.lighter(0.15));
    });
    finishIcon(sketch);
}

void drawMedal(Sketch& sketch, Details& details) {
    const Paint metal = details.paint("metal", kGold.lighter(0.25)),
                ribbon = details.paint("ribbon", {0xb8322a});
    // The ribbons go first, as the disc has to cover their lower ends.
    for (const double side : {-1.0, 1.0}) {
        inked(sketch,
              Sketch::angular(
                  {{50 - side * 4, 44}, {50 + side * 12, 6}, {50 + side * 34, 10}, {50 + side * 14, 50}}),
              ribbon, 4);
        sketch.stroke({{50 + side * 23, 10}, {50 + side * 6, 44}}, 4, ribbon.lighter(0.75));
    }
    Sketch::Shape edge;
    // A toothed rim made like the mooncake's, with radii of 30 and 27 in turn. The 30.0 makes the
    // whole choice a double.
    for (int i = 0; i < 24; ++i)
        edge.push_back({50 + (i % 2 ? 27 : 30.0) * std::cos(i * 0.2618),
                        64 + (i % 2 ? 27 : 30.0) * std::sin(i * 0.2618)});
    inked(sketch, edge, metal, 6);
    inked(sketch, Sketch::oval(50, 64, 20.5, 20.5), metal.lighter(0.25), 4);
    mapleLeaf(sketch, {50, 64}, 16, 0, {0xd0642a});
    finishIcon(sketch);
}

void drawPurse(Sketch& sketch, Details&) {
    const Paint leather{0xa86e3c};
    inked(sketch,
          {{30, 22, kSharp},
           {34, 6},
           {42, 14},
           {50, 5},
           {58, 14},
           {66, 6},
           {70, 22, kSharp},
           {58, 32},
           {42, 32}},
          leather.lighter(0.15), 4);
    inked(sketch, {{38, 28}, {62, 28}, {82, 52}, {86, 76}, {72, 92}, {28, 92}, {14, 76}, {18, 52}}, leather,
          10);
    for (const double side : {-1.0, 1.0})
        sketch.line({{50 + side * 8, 34}, {50 + side * 18, 46}, {50 + side * 24, 60}}, 2.6,
                    leather.shaded(0.55).with(0.7));
    // The gold band covers the join between the frill, which ends at y 32, and the bag, which
    // begins at 28.
    inked(sketch, {{34, 25}, {50, 29}, {66, 25}, {66, 32}, {50, 36}, {34, 32}}, kGold.lighter(0.1), 2);
    inked(sketch, Sketch::oval(50, 66, 17, 17), kGold.lighter(0.3), 4);
    mapleLeaf(sketch, {50, 66}, 12, 0.1, {0xa5642a});
    finishIcon(sketch);
}

void drawCoin(Sketch& sketch, Details& details) {
    const Paint metal = details.paint("metal", kGold.lighter(0.3));
    // Two equal discs, 6 apart in height. The darker lower one is drawn first and shows below the
    // face as the coin's edge.
    inked(sketch, Sketch::oval(50, 54, 42, 40), metal.shaded(0.4), 5);
    inked(sketch, Sketch::oval(50, 48, 42, 40), metal, 8);
    sketch.outline(Sketch::oval(50, 48, 31, 29.5), 3, metal.shaded(0.4));
    mapleLeaf(sketch, {50, 47}, 23, 0.15, metal.shaded(0.28));
    sketch.line({{18, 38}, {28, 22}, {44, 15}}, 5, kShine);
    finishIcon(sketch);
}

// Paints one cut stone at its full size, from {6, 16} to {94, 92}, without sparkle or finishIcon,
// so that drawDiamonds can repeat it. Two facets, the upper right one and the middle of the lower
// part, get no fill of their own and show the plain paint.
void cutDiamond(Sketch& sketch, Paint paint) {
    const Sketch::Shape edge = Sketch::angular({{26, 16}, {74, 16}, {94, 42}, {50, 92}, {6, 42}});
    sketch.fill(edge, paint);
    sketch.fill(Sketch::angular({{26, 16}, {34, 42}, {6, 42}}), paint.lighter(0.35));
    sketch.fill(Sketch::angular({{26, 16}, {50, 16}, {34, 42}}), paint.lighter(0.7));
    sketch.fill(Sketch::angular({{50, 16}, {66, 42}, {34, 42}}), paint.lighter(0.45));
    sketch.fill(Sketch::angular({{74, 16}, {94, 42}, {66, 42}}), paint.shaded(0.2));
    sketch.fill(Sketch::angular({{6, 42}, {34, 42}, {50, 92}}), paint.lighter(0.2));
    sketch.fill(Sketch::angular({{66, 42}, {94, 42}, {50, 92}}), paint.shaded(0.42));
    sketch.outline(edge, 3, paint.shaded(0.8));
}

void drawDiamond(Sketch& sketch, Details& details) {
    cutDiamond(sketch, details.paint("colour", {0x6fc6e8}));
    sketch.sparkle({30, 26}, 17);
    finishIcon(sketch);
}

/// A heap of them, from the back row to the front one.
void drawDiamonds(Sketch& sketch, Details& details) {
    // The cast drops any fraction. A count of 0 gives no rows, leaving the sparkles alone; a count
    // below that would put a negative number under the root.
    const int count = static_cast<int>(details.number("count", 3));
    // The smallest number of rows whose triangle, 1 + 2 + 3 and so on, holds the count. For 3 it
    // is (5 - 1) / 2 = 2; for 4 it is 2.37, rounded up to 3.
    const int widest = static_cast<int>(std::ceil((std::sqrt(8.0 * count + 1) - 1) / 2));
    // More rows mean smaller stones, up to a limit of 0.8. One row stays at that limit, while two
    // give 1.45 / 2.4, about 0.6.
    const double size = std::min(0.8, 1.45 / (widest + 0.4));
    int left = count;
    for (int row = 1; row <= widest; ++row) {
        // Row number row holds up to that many stones, and the last takes what is left. Four
        // stones make rows of 1, 2 and 1.
        const int here = std::min(left, row);
        for (int i = 0; i < here; ++i) {
            // Centres the row by the stones it really has, so a short last row still sits in the
            // middle. For a count of 3 the back stone lies at about {50, 36} and the front two at
            // x 31 and 69, y 64.
            const double x = 50 + (i - (here - 1) / 2.0) * size * 64,
                         y = 50 + (row - (widest + 1) / 2.0) * size * 46;
            const Paint paint = (row + i) % 3 ? Paint{0x6fc6e8} : Paint{0x9ad8f0};
            sketch.placed({x, y}, (i - (here - 1) / 2.0) * 0.12, size, [&] {
                // Moves the stone's point {50, 52} to the origin, so that the outer placing turns
                // and shrinks it about its middle instead of its corner.
                sketch.placed({-50, -52}, 0, 1, [&] { cutDiamond(sketch, paint); });
            });
        }
        left -= here;
    }
    sketch.sparkle({38, 30}, 12);
    sketch.sparkle({70, 56}, 9);
    finishIcon(sketch);
}

void drawSaddle(Sketch& sketch, Details& details) {
    const Paint leather = details.paint("colour", {0xa5622e});
    // The red blanket and its stitching lie under the saddle, so they come first; the flap, strap
    // and stirrup then follow from the seat downwards.
    inked(sketch, {{10, 40}, {30, 34}, {70, 34}, {90, 40}, {86, 66}, {66, 74}, {34, 74}, {14, 66}},
          {0xc8452e}, 5);
    sketch.stroke({{15, 61}, {34, 68}, {66, 68}, {85, 61}}, 2.6, kLight);
    inked(sketch,
          {{18, 24},
           {22, 12},
           {32, 12},
           {38, 26},
           {52, 32},
           {66, 26},
           {76, 8},
           {88, 10},
           {88, 28},
           {78, 46},
           {58, 52},
           {36, 50},
           {20, 42}},
          leather, 7);
    inked(sketch, {{44, 44}, {62, 44}, {64, 66}, {52, 72}, {42, 66}}, leather.lighter(0.12), 4);
    sketch.stroke({{53, 68}, {53, 78}}, 4.6, leather.shaded(0.4));
    sketch.outline({{44, 80}, {62, 80}, {64, 92}, {42, 92}}, 4.6, {0xd8d4c4});
    sketch.fill(Sketch::oval(80, 16, 4, 3), kLight);
    finishIcon(sketch);
}

void drawMask(Sketch& sketch, Details& details) {
    const Paint paint = details.paint("colour", {0xe8942e});
    constexpr Paint kStripe = {0xb45a1c};
    // An orange cat, for a feast.
    for (const double side : {-1.0, 1.0}) {
        inked(sketch,
              {{50 + side * 10, 32, kSharp}, {50 + side * 31, 8, kSharp}, {50 + side * 40, 48, kSharp}},
              paint, 5);
        sketch.fill(
            {{50 + side * 20, 30, kSharp}, {50 + side * 29, 18, kSharp}, {50 + side * 34, 38, kSharp}},
            {0xf2b0a0});
    }
    // The head follows the ears so that it covers their lower ends. The paler inner ears were
    // filled with them and are partly covered too.
    inked(sketch, {{50, 26}, {74, 30}, {90, 52}, {82, 76}, {50, 90}, {18, 76}, {10, 52}, {26, 30}}, paint, 8);
    sketch.fill(Sketch::oval(41, 74, 12, 10), {0xfff2d8});
    sketch.fill(Sketch::oval(59, 74, 12, 10), {0xfff2d8});
    for (const double side : {-1.0, 1.0}) {
        sketch.fill(Sketch::oval(50 + side * 20, 54, 7.5, 8.5), kInk);
        sketch.line({{50 + side * 10, 31}, {50 + side * 9, 42}}, 4, kStripe);
        sketch.line({{50 + side * 35, 62}, {50 + side * 26, 64}}, 4, kStripe);
        sketch.line({{50, 72}, {50 + side * 5, 78}, {50 + side * 11, 76}}, 3, kInk);
    }
    sketch.line({{50, 29}, {50, 44}}, 4, kStripe);
    // The nose comes after the two halves of the mouth and covers the point at {50, 72} where they
    // start.
    sketch.fill({{44, 66, kSharp}, {56, 66, kSharp}, {50, 73, kSharp}}, {0xd2604a});
    finishIcon(sketch);
}

void drawCoatButton(Sketch& sketch, Details& details) {
    const Paint paint = details.paint("colour", {0x7a4a2c});
    inked(sketch, Sketch::oval(50, 50, 38, 37), paint, 8);
    sketch.outline(Sketch::oval(50, 50, 27, 26), 3, paint.shaded(0.5));
    for (const Spot hole : {Spot{42, 42}, {58, 42}, {42, 58}, {58, 58}})
        sketch.fill(Sketch::oval(hole.x, hole.y, 4.4, 4.4), paint.shaded(0.9));
    // The threads cross between opposite holes, so they are drawn over them. The second runs on
    // past the button's lower edge at y 87 and hangs loose.
    sketch.stroke({{42, 42}, {58, 58}}, 3, {0xf0d8a0});
    sketch.stroke({{58, 42}, {42, 58}, {30, 80}, {40, 94}}, 3, {0xf0d8a0});
    finishIcon(sketch);
}

void drawLeaf(Sketch& sketch, Details& details) {
    mapleLeaf(sketch, {50, 48}, 44, 0.4, details.paint("colour", {0xdb6f2c}));
    finishIcon(sketch);
}

void drawUnknown(Sketch& sketch, Details&) {
    inked(sketch, Sketch::round(18, 16, 64, 68, 12), {0xb89a6c}, 8);
    // The mark is real lettering on a plain plate and takes nothing from Details, so this icon
    // looks the same whatever details come with it.
    sketch.letters("?", {50, 50}, {50, {0xfff6de}, {0xf2d79a}, kInk, 3});
    finishIcon(sketch);
}

}  // namespace

// The functions above are local to this source, so other code reaches them through these names.
// They all take a Sketch and a Details to fit the table, even where the details go unused. A new
// drawing needs an entry here, and renaming one changes what callers must ask for. The vector is
// filled at program start, so initialisers in other sources shouldn't read it.
const std::vector<Recipe> kThingRecipes = {
    {"log", 100, drawLog},           {"ore", 100, drawOre},         {"cloth-roll", 100, drawClothRoll},
    {"hide", 100, drawHide},         {"crystal", 100, drawCrystal}, {"herb", 100, drawHerb},
    {"feather", 100, drawFeather},   {"dust", 100, drawDust},       {"blueprint", 100, drawBlueprint},
    {"potion", 100, drawPotion},     {"book", 100, drawBook},       {"envelope", 100, drawEnvelope},
    {"parcel", 100, drawParcel},     {"gift", 100, drawGift},       {"egg", 100, drawEgg},
    {"fruit", 100, drawFruit},       {"bread", 100, drawBread},     {"mooncake", 100, drawMooncake},
    {"mushroom", 100, drawMushroom}, {"fish", 100, drawFish},       {"net", 100, drawNet},
    {"clover", 100, drawClover},     {"horn", 100, drawHorn},       {"name-tag", 100, drawNameTag},
    {"candle", 100, drawCandle},     {"gem", 100, drawGem},         {"chest", 100, drawChest},
    {"key", 100, drawKey},           {"medal", 100, drawMedal},     {"purse", 100, drawPurse},
    {"coin", 100, drawCoin},         {"diamond", 100, drawDiamond}, {"diamonds", 100, drawDiamonds},
    {"saddle", 100, drawSaddle},     {"mask", 100, drawMask},       {"coat-button", 100, drawCoatButton},
    {"leaf", 100, drawLeaf},         {"unknown", 100, drawUnknown}, {"pill", 100, drawPill},
    {"planks", 100, drawPlanks},     {"blocks", 100, drawBlocks},   {"rations", 100, drawRations},
};

}  // namespace drawings
