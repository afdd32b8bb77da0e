/*
 * Draws bare skin, coats, trousers, gloves and boots, one body part per call. The table at the end
 * ties part names to a function, which is handed one of those names, reads its colours from the
 * details and paints around that part's joint. Nothing is kept between calls, so pieces drawn
 * apart fit only because their numbers agree: the glove lies at the same 42 below the shoulder as
 * the bare hand. Later shapes cover earlier ones, which makes the order of calls within a function
 * matter. Cloth settles the colours first, and its make, if there is one, adds ornaments.
 */
#include <stdexcept>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/recipes/Icon.h"
#include "tools/pack/figures/kinds/People.h"

// What people wear below the head. The body hangs on the waist, its neck 58 above; arms on the shoulder, the
// hand 42 below; legs on the hip, boots on the ankle. Everything looks a little to the left.
namespace figures {

namespace {

using drawings::inked;
using drawings::kGold;
using drawings::kSharp;
using drawings::Make;

constexpr Paint kSkin{0xffdebb};

/// An arm or a leg: even in width, with a lit and a shaded side.
void limb(Sketch& sketch, const Sketch::Shape& course, double width, Paint paint) {
    // The two bands that follow are moved sideways by a share of the width and stay within it. At
    // width 14 the shade is centred 3.64 to the right and 6.44 wide, so it ends at about 6.9, just
    // inside the edge at 7.
    sketch.stroke(course, width, paint);
    sketch.stroke(Sketch::moved(course, width * 0.26, width * 0.1), width * 0.46,
                  paint.shaded(0.3).with(0.55));
    sketch.stroke(Sketch::moved(course, -width * 0.22, -width * 0.06), width * 0.24,
                  paint.lighter(0.5).with(0.75));
}

// Ends at 36, short of the hand at 42, whose oval is drawn over the end.
const Sketch::Shape kArm = {{0, 2}, {2, 18}, {-2, 36}};

/// The side that lies farther away lies in the shade.
Paint inShade(Paint paint, const std::string& part) {
    // Works on the name alone, so parts on the far side have to begin with "left"; "body", "hips"
    // and the right side keep their colour.
    return part.starts_with("left") ? paint.shaded(0.22) : paint;
}

// The neck comes before the shirt, whose upper edge at -57 hides the neck's lower end at -52. A
// part other than "body" is taken for an arm.
void drawSkin(Sketch& sketch, Details& details, const std::string& part) {
    const Paint skin = details.paint("skin", kSkin);
    const Paint linen = details.paint("shirt", {0xf3e4c4});
    if (part == "body") {
        inked(sketch, {{-12, -70, kSharp}, {10, -70, kSharp}, {12, -52}, {-14, -52}}, skin.shaded(0.2), 3);
        inked(sketch,
              {{-22, -57},
               {22, -57},
               {28, -40},
               {25, -8},
               {27, 6, kSharp},
               {-27, 6, kSharp},
               {-25, -8},
               {-28, -40}},
              linen, 6);
        return;
    }
    limb(sketch, kArm, 14, inShade(skin, part));
    inked(sketch, Sketch::oval(-2, 42, 9, 9), inShade(skin, part), 3);
    for (const double x : {-5.0, 0.0}) sketch.line({{x, 42}, {x + 0.6, 46}, {x, 50}}, 2, skin.shaded(0.5));
}

/// How clothes are coloured: in one of the makes, or as the line says.
struct Cloth {
    // What is worn in the main colour depends on the cut: the whole tunic, but only the vest or
    // the apron over a shirt in the trim colour.
    Paint main;
    Paint trim;
    Paint metal;
    // Not owned, and null when the details name no make. Ornaments that need a make have to test
    // it first, as the functions below do.
    const Make* make = nullptr;

    explicit Cloth(Details& details) {
        // Has to come first, as the colours below fall back on the make. A "cloth" or "trim" in
        // the details goes before the make's own, while the metal can't be set there.
        if (details.has("make")) make = &Make::of(details);
        main = details.paint("cloth", make ? make->cloth : Paint{0xb5582c});
        trim = details.paint("trim", make ? make->trim : Paint{0xf0dcae});
        metal = make ? make->metal.mixed(kGold, 0.45) : kGold.lighter(0.2);
    }
};

// The outlines begin at -59, just above the foot of the neck at -58. This one and kFlared end
// around the hips; kFlared is narrower at the waist, 48 against 56 at the height of -8 and -6, and
// wider at the hem.
const Sketch::Shape kTunic = {{-22, -59}, {20, -59}, {31, -42},         {28, -6},  {38, 20, kSharp},
                              {10, 25},   {-14, 26}, {-38, 19, kSharp}, {-28, -6}, {-30, -42}};
const Sketch::Shape kFlared = {{-22, -59}, {20, -59}, {29, -42},         {23, -8},  {42, 24, kSharp},
                               {12, 30},   {-14, 31}, {-42, 23, kSharp}, {-25, -8}, {-28, -42}};
// Reaches down to 54, for robes and dresses, whoever wears them.
const Sketch::Shape kLong = {{-22, -59}, {20, -59}, {31, -42},         {28, -8},  {40, 22},  {46, 48, kSharp},
                             {16, 54},   {-16, 54}, {-46, 47, kSharp}, {-38, 22}, {-28, -8}, {-30, -42}};

// The buckle sits left of the middle, as the body is turned that way. Call it after the coat and
// its folds, or they would cover it.
void belt(Sketch& sketch, Paint leather, Paint buckle) {
    inked(sketch, {{-30, -10}, {-6, -5}, {29, -10}, {30, 0}, {-6, 6}, {-31, 0}}, leather, 3);
    inked(sketch, Sketch::round(-15, -8, 15, 13, 3), buckle, 3);
}

void collar(Sketch& sketch, Paint paint) {
    inked(sketch, {{-25, -57}, {-8, -49}, {22, -58}, {25, -47}, {6, -38}, {-14, -38}, {-27, -47}}, paint, 4);
}

void folds(Sketch& sketch, Paint cloth, double down) {
    for (const double x : {-22.0, -4.0, 15.0})
        sketch.line({{x * 0.8, 4}, {x, 6 + down * 0.4}, {x * 1.25, down}}, 3, cloth.shaded(0.5).with(0.7));
}

// Builds the coat up from the cloth outwards: outline, folds, borders, then belt and ornaments.
// The flared shape matters for the short cuts only, since robe and dress take kLong.
void drawCoatBody(Sketch& sketch, const std::string& cut, const Cloth& cloth, bool female) {
    const Sketch::Shape& shape = female ? kFlared : kTunic;
    if (cut == "tunic") {
        inked(sketch, shape, cloth.main, 8);
        folds(sketch, cloth.main, 20);
        // Moves the border along with the wider hem: its ends go from 36 out and 17 down to 40 out
        // and 21 down, which keeps them inside the corners of kFlared at 42 and about 24.
        const double hem = female ? 4 : 0;
        sketch.stroke({{-36 - hem, 17 + hem}, {-14, 23 + hem}, {10, 22 + hem}, {36 + hem, 17 + hem}}, 5,
                      cloth.trim.lighter(0.1));
        sketch.stroke({{-6, -40}, {-7, -14}}, 5, cloth.trim.lighter(0.1));
        collar(sketch, cloth.trim.lighter(0.12));
        belt(sketch, cloth.trim.darker(0.25), cloth.metal);
        if (cloth.make) {
            cloth.make->sign(sketch, {13, -28}, 9);
            // The better the make, the more there is to see on the shoulders.
            if (cloth.make->splendour > 0.3)
                for (const double side : {-1.0, 1.0}) {
                    inked(sketch, {{side * 12, -58}, {side * 30, -56}, {side * 37, -40}, {side * 22, -42}},
                          cloth.metal.lighter(0.1), 4);
                }
        }
    } else if (cut == "vest") {
        // The shirt in the trim colour goes first and shows between the halves of the vest. They
        // are mirrored around a line left of the middle: at the neck the gap runs from -14 to 6,
        // at the bottom from -12 to 0.
        inked(sketch, shape, cloth.trim, 8);
        for (const double side : {-1.0, 1.0})
            inked(sketch,
                  {{side * 10 - 4, -58, kSharp},
                   {side * 22, -58},
                   {side * 31, -40},
                   {side * 28, -6},
                   {side * 32, 10, kSharp},
                   {side * 6 - 6, 12, kSharp},
                   {side * 9 - 6, -24}},
                  cloth.main, 5);
        belt(sketch, {0x7a4a2a}, cloth.metal);
    } else if (cut == "apron") {
        // A shirt in the trim colour again, with bib, straps, waistband and pocket laid on it in
        // the main colour or a shade of it.
        inked(sketch, shape, cloth.trim, 8);
        inked(
            sketch,
            {{-20, -44, kSharp}, {10, -44, kSharp}, {18, -8}, {26, 26, kSharp}, {-34, 26, kSharp}, {-26, -8}},
            cloth.main, 6);
        sketch.stroke({{-18, -44}, {-14, -58}}, 5, cloth.main);
        sketch.stroke({{8, -44}, {12, -58}}, 5, cloth.main);
        sketch.stroke({{-28, -6}, {-4, -2}, {28, -7}}, 4, cloth.main.shaded(0.45));
        sketch.outline(Sketch::round(-16, 5, 22, 12, 3), 2, cloth.main.shaded(0.5));
    } else if (cut == "cape") {
        // The coat beneath has a fixed brown, so the colours of the details go to the cape. Coat
        // and belt are finished before the cape falls over the shoulders, and the clasp closes it
        // last.
        inked(sketch, shape, {0x8f5c34}, 8);
        folds(sketch, {0x8f5c34}, 18);
        belt(sketch, {0x5a3a22}, cloth.metal);
        inked(sketch,
              {{-22, -58},
               {20, -58},
               {36, -42},
               {40, -18, kSharp},
               {22, -24},
               {0, -14, kSharp},
               {-20, -22},
               {-38, -16, kSharp},
               {-34, -42}},
              cloth.main, 6);
        inked(sketch, Sketch::oval(-6, -46, 6, 6), cloth.metal, 2);
    } else if (cut == "robe" || cut == "dress") {
        inked(sketch, kLong, cloth.main, 9);
        folds(sketch, cloth.main, 48);
        // Lies over the lower ends of the folds, which stop at 48, so they seem to run into the
        // border.
        sketch.stroke({{-44, 44}, {-16, 50}, {16, 50}, {44, 44}}, 6, cloth.trim);
        if (cut == "robe") {
            sketch.stroke({{-7, -40}, {-8, 4}, {-9, 48}}, 6, cloth.trim);
            inked(sketch,
                  {{-20, -59},
                   {18, -59},
                   {33, -44},
                   {34, -30},
                   {4, -26},
                   {-8, -32, kSharp},
                   {-18, -27},
                   {-34, -30},
                   {-32, -44}},
                  cloth.main.lighter(0.12), 5);
            belt(sketch, {0x7a4a2a}, cloth.metal);
        } else {
            collar(sketch, cloth.trim);
            inked(sketch, {{-29, -12}, {-4, -7}, {28, -12}, {29, -2}, {-4, 4}, {-30, -2}}, cloth.trim, 3);
            inked(sketch, {{-10, -46, kSharp}, {-16, -34, kSharp}, {-8, -39}, {0, -33, kSharp}, {-5, -46}},
                  drawings::kCloth, 2);
        }
    } else {
        // Only the body checks the cut. Sleeves are drawn for an unknown one without complaint.
        throw std::runtime_error("no coat is cut as a \"" + cut + "\"");
    }
}

void drawCoat(Sketch& sketch, Details& details, const std::string& part) {
    const Cloth cloth(details);
    const std::string cut = details.word("cut", "tunic");
    const bool female = details.has("female");
    if (part == "body") {
        drawCoatBody(sketch, cut, cloth, female);
        return;
    }
    // The dress shares the outline of the robe but not its wide sleeves; it gets a plain cuff.
    const bool wide = cut == "robe";
    // Under a vest or an apron the sleeves belong to the shirt, so they take the colour that
    // drawCoatBody gives it.
    const Paint paint = inShade(cut == "vest" || cut == "apron" ? cloth.trim : cloth.main, part);
    // At 17 it is wider than the arm of 14 in drawSkin, and it ends at 28 to leave the hand free.
    limb(sketch, {{0, 2}, {2, 16}, {-1, 28}}, 17, paint);
    if (wide) {
        inked(sketch, {{-9, 10}, {9, 10}, {15, 36, kSharp}, {-1, 40}, {-16, 35, kSharp}}, paint, 4);
        sketch.stroke({{-14, 34}, {-1, 38}, {13, 35}}, 4, inShade(cloth.trim, part));
    } else {
        inked(sketch, Sketch::round(-11, 25, 20, 9, 3),
              inShade(cut == "tunic" ? cloth.trim : paint, part).lighter(0.15), 3);
    }
    // A higher bar than the 0.3 for the metal on the body: a make with a splendour of 0.4 has
    // plates on the shoulders of a tunic but none on the sleeves.
    if (cloth.make && cloth.make->splendour > 0.5)
        inked(sketch, {{-12, 6}, {-8, -8}, {8, -8}, {13, 6}, {0, 10}},
              inShade(cloth.metal.lighter(0.1), part), 3);
}

// The hips are one piece that ends the function early; other parts are legs. The knee patch needs
// a make, and the metal stripe also a splendour above 0.3.
void drawTrousers(Sketch& sketch, Details& details, const std::string& part) {
    const Cloth cloth(details);
    if (part == "hips") {
        inked(sketch, {{-25, -8}, {25, -8}, {27, 8}, {14, 18}, {-14, 18}, {-27, 8}}, cloth.main, 5);
        return;
    }
    const Paint paint = inShade(cloth.main, part);
    limb(sketch, {{0, 0}, {0, 22}, {0, 42}}, 21, paint);
    if (cloth.make) {
        inked(sketch, Sketch::round(-9, 12, 15, 13, 4), inShade(cloth.trim.mixed(cloth.main, 0.45), part), 3);
        if (cloth.make->splendour > 0.3) sketch.stroke({{8, 2}, {8, 38}}, 3, inShade(cloth.metal, part));
    }
}

void drawGloves(Sketch& sketch, Details& details, const std::string& part) {
    // Leaves the sketch empty, so that bare hands need no kind of their own.
    if (details.has("bare")) return;
    const Cloth cloth(details);
    const Paint paint = inShade(cloth.main, part);
    // Centred like the hand in drawSkin but a little larger, 10.5 by 10 against 9 by 9, so no skin
    // looks out around it. Move both together.
    inked(sketch, Sketch::oval(-2, 42, 10.5, 10), paint, 3);
    for (const double x : {-5.5, 0.0}) sketch.line({{x, 42}, {x + 0.6, 46}, {x, 51}}, 2, paint.shaded(0.5));
    inked(sketch, {{-13, 26}, {11, 27}, {9, 36}, {-11, 36}}, inShade(cloth.trim.lighter(0.15), part), 3);
    if (cloth.make && cloth.make->splendour > 0.3)
        sketch.stroke({{-11, 30}, {9, 31}}, 2.4, inShade(cloth.metal.lighter(0.2), part));
}

void drawBoots(Sketch& sketch, Details& details, const std::string& part) {
    const Cloth cloth(details);
    const Paint paint = inShade(cloth.main, part), cuff = inShade(cloth.trim, part).lighter(0.2);
    inked(sketch,
          {{-11, -12, kSharp},
           {11, -12, kSharp},
           {12, 2},
           {14, 14},
           {13, 18, kSharp},
           {-26, 18, kSharp},
           {-27, 10},
           {-22, 4},
           {-12, 0}},
          paint, 5);
    // The sole goes on after the boot and covers its lower edge at 18, reaching down to 20.
    sketch.fill({{14, 14, kSharp}, {13, 20}, {-26, 20}, {-28, 14, kSharp}}, paint.shaded(0.75));
    // Shoes are boots without what follows: no cuff around the ankle and no metal of the make.
    if (details.has("shoes")) return;
    inked(sketch, Sketch::round(-14, -17, 28, 11, 4), cuff, 3);
    if (cloth.make) inked(sketch, Sketch::oval(-8, 2, 4, 4), cloth.metal, 2);
}

}  // namespace

// The part names are also what the functions compare with. Rename "body" or "hips" here alone and
// the part is drawn as a limb; drop "left" from a name and it loses its shade.
const std::vector<Kind> kClothesKinds = {
    {"skin", kPeopleSize, 90, {"body", "right-arm", "left-arm"}, drawSkin},
    {"coat", kPeopleSize, 90, {"body", "right-sleeve", "left-sleeve"}, drawCoat},
    {"trousers", kPeopleSize, 70, {"hips", "right-leg", "left-leg"}, drawTrousers},
    {"gloves", kPeopleSize, 70, {"right", "left"}, drawGloves},
    {"boots", kPeopleSize, 50, {"right", "left"}, drawBoots},
};

}  // namespace figures
