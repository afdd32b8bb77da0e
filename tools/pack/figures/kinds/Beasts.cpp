/*
 * Draws pets and monsters part by part for the kind "beast". The wardrobe calls drawBeast once for
 * each part; it looks up the Build of the beast, settles the colour of its fur and hands over to
 * the function for that part. Tails and coats are function pointers in the Build, so beasts share
 * them and the colours come from whichever Build is passed. Heads go their own way: some are drawn
 * here, the others by the recipes for beasts. All coordinates are units around the joint, with y
 * growing downwards and the beast looking to the left.
 */
#include <cmath>
#include <functional>
#include <map>
#include <stdexcept>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/recipes/Beasts.h"
#include "tools/pack/drawings/recipes/Icon.h"
#include "tools/pack/drawings/recipes/Person.h"
#include "tools/pack/figures/Kind.h"

// Pets and monsters. The head hangs on its middle, the body on its own, and the limbs on the joint at which
// they turn. Who walks on two legs has arms or wings for the fore legs.
namespace figures {

namespace {

using drawings::inked;
using drawings::kSharp;

/// What a beast is like below its head.
struct Build {
    // The table in builds() fills these fields by position, so their order must match it.
    Paint fur;
    Paint belly;
    Paint paws;
    enum { FourLegs, TwoLegs } walksOn = FourLegs;
    // Null for a beast without a tail; drawBeast tests for that, and the part then stays empty.
    void (*tail)(Sketch& sketch, const Build& build) = nullptr;
    // Null when the plain body is enough. It is called by body() after the belly, so it can paint
    // over both.
    void (*coat)(Sketch& sketch, const Build& build) = nullptr;  ///< Over the body.
};

// ---- Tails, around the spot where they are joined to the body; they point to the right

void stubTail(Sketch& sketch, const Build& build) {
    inked(sketch, Sketch::oval(5, -3, 9, 8), build.belly, 3);
}

// The tip in the belly's colour comes second, because it lies over the end of the tail.
void fluffyTail(Sketch& sketch, const Build& build) {
    inked(sketch, {{-4, 3}, {10, 6}, {28, -2}, {42, -24}, {44, -44, kSharp}, {26, -36}, {10, -22}, {-2, -6}},
          build.fur, 6);
    inked(sketch, {{44, -46, kSharp}, {45, -28}, {37, -18}, {34, -26}, {28, -25}, {28, -36}}, build.belly, 3);
}

void bushyTail(Sketch& sketch, const Build& build) {
    inked(sketch,
          {{-4, 4}, {14, 10}, {34, 0}, {38, -28}, {30, -56}, {12, -66}, {2, -56}, {16, -46}, {14, -22}},
          build.fur.lighter(0.12), 8);
    sketch.line({{12, 2}, {27, -18}, {20, -50}}, 6, build.fur.lighter(0.5));
}

// Strokes one course twice, dark and 9 wide, then in the fur's colour and 6.5 wide, which leaves a
// dark edge of 1.25 on either side. Both strokes must share the course, or the edge gets uneven.
void thinTail(Sketch& sketch, const Build& build) {
    const Sketch::Shape course = {{-3, 2}, {14, 2}, {26, -10}, {26, -28}, {34, -40}};
    sketch.stroke(course, 9, build.fur.shaded(0.8));
    sketch.stroke(course, 6.5, build.fur);
    for (const Spot ring : {Spot{26, -16}, {27, -28}})
        sketch.stroke({{ring.x - 3, ring.y}, {ring.x + 3, ring.y - 1}}, 3, build.fur.shaded(0.45));
}

void scalyTail(Sketch& sketch, const Build& build) {
    inked(sketch, {{-6, -12}, {14, -6}, {32, -10}, {50, -26, kSharp}, {44, -4}, {24, 12}, {-4, 10}},
          build.fur, 5);
    // The tip has a fixed colour, so another coat doesn't change it.
    inked(sketch, Sketch::angular({{44, -22}, {60, -34}, {56, -14}}), {0xf08a30}, 2);
}

// Three feathers from the lowest to the highest, each overlapping the one before. Their tips are
// at heights of -6, -14 and -22.
void featherTail(Sketch& sketch, const Build& build) {
    for (const double y : {4.0, -4.0, -12.0})
        inked(sketch, {{-6, y + 2}, {12, y - 6}, {26, y - 10, kSharp}, {14, y + 4}}, build.fur.shaded(0.1),
              3);
}

// ---- Coats

void spots(Sketch& sketch, const Build& build) {
    for (const Spot spot : {Spot{-2, -14}, {10, -17}, {21, -11}, {6, -6}, {17, -2}})
        sketch.fill(Sketch::oval(spot.x, spot.y, 3.4, 3), build.belly);
}

void stripes(Sketch& sketch, const Build& build) {
    for (const double x : {0.0, 10.0, 20.0})
        sketch.line({{x, -23}, {x + 3, -14}, {x + 1, -6}}, 5, build.fur.shaded(0.45));
}

// The back is an arch of 21 points, from x = -28 to 34, highest at 0.45 of the way. Every odd
// point is pushed 9 up and 4 to the right, away from the head, which makes ten spikes that lean
// backwards. Point 9, for example, lands near (3.9, -35). The number of steps has to be even, so
// that both ends lie on the arch and not on a spike.
void spikes(Sketch& sketch, const Build& build) {
    Sketch::Shape coat;
    for (int i = 0; i <= 20; ++i) {
        const double along = i / 20.0, x = -28 + 62 * along,
                     up = 30 - 58 * (along - 0.45) * (along - 0.45) * 2;
        coat.push_back({x + (i % 2 ? 4 : 0), 4 - up - (i % 2 ? 9 : 0), kSharp});
    }
    // These two close the shape along the underside.
    coat.push_back({32, 10});
    coat.push_back({-26, 10});
    inked(sketch, coat, build.fur, 6);
    for (const Spot at : {Spot{-14, -14}, {-2, -20}, {10, -20}, {22, -12}, {-6, -4}, {8, -6}, {20, 0}})
        sketch.line({at, {at.x + 2, at.y - 4}, {at.x + 5, at.y - 8}}, 3, build.fur.lighter(0.45));
}

// Tufts that overlap in the order of the list: the ring around the body first, then the two in the
// middle, which cover the inner edges of the ring.
void wool(Sketch& sketch, const Build& build) {
    for (const Spot at : {Spot{-22, -4},
                          {-12, -18},
                          {4, -22},
                          {20, -18},
                          {30, -4},
                          {24, 10},
                          {8, 14},
                          {-10, 12},
                          {2, -4},
                          {16, -2}})
        inked(sketch, Sketch::oval(at.x, at.y, 12, 11), build.fur, 4);
}

// Nine small V marks in a grid, 9 units apart sideways and 11 downwards, each 8 wide and 4 deep.
// As a coat they come after the belly and so show on it.
void petals(Sketch& sketch, const Build& build) {
    for (const double y : {-12.0, -1.0, 10.0})
        for (const double x : {-9.0, 0.0, 9.0})
            sketch.line({{x - 4, y}, {x, y + 4}, {x + 4, y}}, 2.4, build.fur.with(0.8));
}

// The first two patches have fixed colours; only the last one follows the Build.
void patches(Sketch& sketch, const Build& build) {
    inked(sketch, {{-24, -22}, {0, -15}, {22, -23}, {20, -12}, {0, -6}, {-22, -12}}, {0xc23b25}, 3);
    inked(sketch, Sketch::angular({{4, 2}, {15, 0}, {16, 12}, {5, 13}}), {0x5f8f9a}, 2);
    inked(sketch, Sketch::angular({{-17, 8}, {-8, 6}, {-7, 16}, {-16, 17}}), build.paws, 2);
}

void rivets(Sketch& sketch, const Build& build) {
    for (const Spot at : {Spot{-15, -14}, {12, -14}, {-15, 14}, {11, 14}}) {
        sketch.fill(Sketch::oval(at.x, at.y, 3, 3), build.paws.shaded(0.3));
        // The light spot sits 0.8 up and to the left of the middle, so that the rivet looks round.
        sketch.fill(Sketch::oval(at.x - 0.8, at.y - 0.8, 1.4, 1.4), build.belly);
    }
    sketch.outline(Sketch::oval(-2, 1, 8, 8), 2.6, build.paws);
    // The longer hand points up and the shorter one to the right, so this dial shows three
    // o'clock.
    sketch.stroke({{-2, 1}, {-2, -5}}, 2.2, build.paws.shaded(0.4));
    sketch.stroke({{-2, 1}, {3, 1}}, 2.2, build.paws.shaded(0.4));
}

// The table is made at the first call, and the language sees to it that this happens once even
// when several cores draw beasts at the same time. A beast that is added here also needs a head
// that head() can draw, and a bird needs an entry in isBird.
const std::map<std::string, Build>& builds() {
    static const std::map<std::string, Build> kBuilds = {
        {"fawn", {{0xc98a52}, {0xf6e2c0}, {0x6a4428}, Build::FourLegs, stubTail, spots}},
        {"hedgehog", {{0x7f5636}, {0xf2d3a4}, {0xd8b080}, Build::FourLegs, nullptr, spikes}},
        {"frog", {{0x86b84c}, {0xe6ecb4}, {0x6fa03c}, Build::FourLegs, nullptr, nullptr}},
        {"squirrel", {{0xc4642c}, {0xf8e0b8}, {0x9a4a20}, Build::TwoLegs, bushyTail, nullptr}},
        {"duckling", {{0xf8cf54}, {0xfde68a}, {0xf08a30}, Build::TwoLegs, featherTail, nullptr}},
        {"fox", {{0xe2702c}, {0xfff0d6}, {0x5a2c24}, Build::FourLegs, fluffyTail, nullptr}},
        {"owl", {{0x8a6a54}, {0xf0dcb8}, {0xf0a030}, Build::TwoLegs, featherTail, petals}},
        {"bear", {{0x9a6238}, {0xf0d2a0}, {0x7a4a28}, Build::TwoLegs, stubTail, nullptr}},
        {"cat", {{0xe8963c}, {0xfff0d6}, {0xfff0d6}, Build::FourLegs, thinTail, stripes}},
        {"dragon", {{0xd2452e}, {0xf8d08a}, {0xb83a28}, Build::TwoLegs, scalyTail, nullptr}},
        {"lamb", {{0xfbf0dc}, {0xfbf0dc}, {0x8a6a5a}, Build::FourLegs, stubTail, wool}},
        {"rabbit", {{0xf4ecec}, {0xffffff}, {0xf2dcdc}, Build::TwoLegs, stubTail, nullptr}},
        {"mushroom", {{0xf2e0c0}, {0xfff4dc}, {0xc8a078}, Build::TwoLegs, nullptr, nullptr}},
        {"scarecrow", {{0x8a6a44}, {0xc2905a}, {0xe6c06c}, Build::TwoLegs, nullptr, patches}},
        {"clockwork", {{0xd8a84a}, {0xf6e0a0}, {0x9a6a34}, Build::TwoLegs, nullptr, rivets}},
        {"crow", {{0x544c66}, {0x7a7290}, {0xe8a23a}, Build::TwoLegs, featherTail, nullptr}},
        {"drop", {{0x74bccb}, {0xd6f2ee}, {0x4f9cb2}, Build::TwoLegs, nullptr, nullptr}},
        {"mole", {{0x74605c}, {0xb8a094}, {0xf0b8a8}, Build::TwoLegs, stubTail, nullptr}},
        {"boulder", {{0xa79f90}, {0xc4bcac}, {0x8f877a}, Build::TwoLegs, nullptr, nullptr}},
    };
    return kBuilds;
}

// ---- Heads that only figures have

void mushroomCap(Sketch& sketch, Paint paint) {
    // The paint is passed in because the cap has a detail of its own; the dots keep their colour.
    inked(sketch,
          {{-52, 8}, {-48, -16}, {-26, -38}, {0, -44}, {28, -38}, {48, -16}, {52, 8}, {26, 15}, {-26, 15}},
          paint, 9);
    for (const Spot dot : {Spot{-30, -8}, {-10, -26}, {16, -18}, {36, -4}, {2, 0}})
        inked(sketch, Sketch::oval(dot.x, dot.y, 7.5, 6), {0xfff0d6}, 2);
}

void boulderHead(Sketch& sketch) {
    inked(sketch,
          {{-36, 12}, {-38, -12}, {-22, -32}, {6, -36}, {30, -26}, {38, -2}, {32, 22}, {0, 30}, {-26, 26}},
          {0xa79f90}, 9);
    inked(sketch, {{-24, -30}, {-6, -42}, {20, -38}, {30, -24}, {8, -28}, {-10, -24}}, {0x7fa04a},
          4);                               // moss
    for (const double x : {-18.0, 12.0}) {  // tired since the old days
        // The order makes the eye half closed: the white reaches from -9 to 9, the pupil lies a
        // little low at 3, and the lid then covers everything above the middle. The dark stroke
        // along y = 1 is the edge of the lid, so it must follow it.
        sketch.fill(Sketch::oval(x, 0, 9, 9), {0xfff6e0});
        sketch.fill(Sketch::oval(x - 1, 3, 4.6, 5), {0x3a2c30});
        sketch.fill({{x - 10, -10}, {x + 10, -10}, {x + 10, 0}, {x - 10, 1}}, {0x958d80});
        sketch.stroke({{x - 9, 1}, {x, 1.5}, {x + 9, 0}}, 2.6, {0x4a4440});
        sketch.line({{x - 7, 12}, {x, 14}, {x + 7, 12}}, 2.4, {0x6a6258});
    }
    sketch.stroke({{-8, 20}, {-2, 18}, {5, 20}}, 3, {0x4a4440});
}

void scarecrowHead(Sketch& sketch) {
    drawings::Look look;
    look.skin = {0xe8cc94};
    look.hairColour = {0xe6c06c};
    look.eyes = {0x4a3428};
    look.cloth = {0xc23b25};
    look.hair = "messy";
    look.hat = "straw";
    look.turned = 1;
    // Borrows the head of a person, at 0.72 of its size and 4 units higher. The back goes first,
    // since the face and the hat lie over it. The short strokes below are in here as well, so that
    // they shrink and move with the head.
    sketch.placed({0, -4}, 0, 0.72, [&] {
        drawHeadBack(sketch, look);
        drawHead(sketch, look);
        for (const double x : {-24.0, -16.0, -8.0, 0.0})
            sketch.stroke({{x, 34}, {x + 1, 43}}, 2.6, {0x7a4a2a});
    });
}

/// A dial that stands at a quarter past three, in a toothed wheel.
void clockworkHead(Sketch& sketch) {
    const Paint brass{0xd8a84a}, hand{0x6a4428};
    Sketch::Shape wheel;
    // 0.15708 is a twentieth of pi, or 9 degrees, so 40 points go once around. Out of every four
    // points two are at 41 and two at 34, which gives ten teeth.
    for (int i = 0; i < 40; ++i) {
        const double angle = i * 0.15708, reach = i % 4 < 2 ? 41 : 34;
        wheel.push_back({reach * std::cos(angle), reach * std::sin(angle), kSharp});
    }
    inked(sketch, wheel, brass, 7);
    inked(sketch, Sketch::oval(0, 0, 28, 28), {0xfff2d4}, 4);
    for (int hour = 0; hour < 12; ++hour) {
        // 0.5236 is 30 degrees, a twelfth of the circle. The marks run from 22 to 25 and so stay
        // inside the dial, whose radius is 28.
        const double x = std::cos(hour * 0.5236), y = std::sin(hour * 0.5236);
        sketch.stroke({{x * 22, y * 22}, {x * 25, y * 25}}, 2.2, hand);
    }
    drawings::drawBeastEyes(sketch, 11, -5, 6.6, {0x4a7ab0});
    // The hands turn around (0, 9), below the eyes. The long, thin one points straight to the
    // right; the short, thick one hangs a little lower, as the hour hand has already moved on from
    // three.
    sketch.stroke({{0, 9}, {15, 9}}, 2.8, hand);
    sketch.stroke({{0, 9}, {10, 11}}, 4, hand);
    sketch.fill(Sketch::oval(0, 9, 3.2, 3.2), {0xc23b25});
}

void crowHead(Sketch& sketch) {
    const Paint feathers{0x544c66};
    // The crest starts at y = -28, below the top of the head at -34. Drawn first, its roots vanish
    // behind the head.
    for (const double x : {-6.0, 2.0, 10.0})
        sketch.line({{0, -28}, {x * 0.8, -40}, {x * 2, -49}}, 7, feathers.shaded(0.1));
    inked(sketch,
          {{0, -34},
           {26, -28},
           {39, -6},
           {37, 18},
           {20, 33},
           {0, 36},
           {-20, 33},
           {-37, 18},
           {-39, -6},
           {-26, -28}},
          feathers, 9);
    drawings::drawBeastEyes(sketch, 18, -4, 8.6, {0xe0a030});
    inked(sketch, {{-13, 5}, {0, 0}, {13, 5}, {7, 16}, {0, 32, kSharp}, {-7, 16}}, {0xe8a23a}, 4);
    // The line where the beak opens has to come after the beak, which would cover it.
    sketch.stroke({{-10, 9}, {0, 13}, {10, 9}}, 2, {0x8a5420});
    sketch.line({{-28, 14}, {-20, 24}, {-8, 30}}, 4, feathers.lighter(0.3));
}

void dropHead(Sketch& sketch) {
    const Paint water{0x74bccb};
    inked(sketch,
          {{4, -54, kSharp},
           {14, -34},
           {32, -12},
           {38, 10},
           {24, 32},
           {0, 37},
           {-24, 32},
           {-38, 10},
           {-32, -12},
           {-10, -32}},
          water, 10);
    // A white gleam that lets some of the water through, on the upper left.
    sketch.fill({{-26, 2}, {-20, -12}, {-8, -24}, {-12, -10}, {-18, 6}}, Paint{0xffffff}.with(0.75));
    drawings::drawBeastEyes(sketch, 15, 4, 8.4, {0x2f6f9a});
    for (const double side : {-1.0, 1.0}) sketch.glow({side * 24, 17}, 8, {0xf0a0b0, 0.8});
    sketch.stroke({{-6, 19}, {0, 23}, {6, 19}}, 2.8, water.shaded(0.8));
}

void moleHead(Sketch& sketch) {
    const Paint fur{0x74605c};
    inked(sketch,
          {{0, -32},
           {26, -26},
           {38, -4},
           {38, 18},
           {20, 33},
           {0, 36},
           {-20, 33},
           {-38, 18},
           {-38, -4},
           {-26, -26}},
          fur, 9);
    // The lighter muzzle goes on before the eyes, nose and whiskers, which lie partly over it.
    sketch.fill({{0, 2}, {18, 8}, {24, 20}, {12, 31}, {0, 33}, {-12, 31}, {-24, 20}, {-18, 8}}, {0xb8a094});
    drawings::drawBeastEyes(sketch, 17, 0, 5.4);
    inked(sketch, Sketch::oval(0, 12, 9, 7.5), {0xf0a090}, 3);
    sketch.fill(Sketch::oval(-3, 9.5, 2.6, 1.6), Paint{0xffffff}.with(0.85));
    for (const double side : {-1.0, 1.0})
        sketch.line({{side * 10, 17}, {side * 22, 17}, {side * 33, 14}}, 1.8, fur.shaded(0.6));
    // A helmet with a lamp
    inked(sketch, {{-41, -12}, {-34, -34}, {-14, -47}, {14, -47}, {34, -34}, {41, -12}, {0, -19}}, {0xf0b83c},
          6);
    // The glow spreads to 22 around the lamp and must come before it, so that the lamp itself
    // keeps a clear edge of 9.
    sketch.glow({0, -30}, 22, {0xfff0a0, 0.9});
    inked(sketch, Sketch::oval(0, -30, 9, 9), {0xfff6d0}, 2);
}

// Looks in the table first, then for the mushroom, and leaves all other names to the recipes. The
// heads in the table take no details: their colours are fixed, and neither age nor coat changes
// them. The detail "cap" is read for the mushroom alone.
void head(Sketch& sketch, const std::string& beast, Details& details) {
    static const std::map<std::string, void (*)(Sketch&)> kHeads = {
        {"scarecrow", scarecrowHead}, {"boulder", boulderHead}, {"clockwork", clockworkHead},
        {"crow", crowHead},           {"drop", dropHead},       {"mole", moleHead}};
    if (const auto found = kHeads.find(beast); found != kHeads.end()) return found->second(sketch);
    if (beast == "mushroom") {
        mushroomCap(sketch, details.paint("cap", {0xc8502c}));
    } else {
        drawings::drawBeastHead(sketch, beast, drawings::ageIn(details));
    }
}

// ---- Bodies

void body(Sketch& sketch, const std::string& beast, const Build& build) {
    if (build.walksOn == Build::FourLegs) {
        inked(sketch, {{-26, -8}, {-8, -20}, {16, -21}, {32, -10}, {34, 8}, {20, 18}, {-8, 18}, {-26, 10}},
              build.fur, 8);
        sketch.fill({{-20, 11}, {2, 14}, {22, 11}, {14, 17}, {-6, 17}}, build.belly.with(0.8));
    } else if (beast == "mushroom") {
        inked(sketch,
              {{-17, -38}, {17, -38}, {19, -14}, {28, 12}, {20, 25}, {-20, 25}, {-28, 12}, {-20, -14}},
              build.fur, 8);
    } else {
        inked(sketch, {{-20, -22}, {18, -22}, {27, 0}, {24, 20}, {0, 27}, {-25, 20}, {-27, 0}}, build.fur, 8);
        inked(sketch, {{-18, -12}, {0, -16}, {12, -10}, {14, 10}, {0, 21}, {-15, 16}, {-20, 2}}, build.belly,
              4);
    }
    // After the belly and before the face below, so that a coat covers the one but not the other.
    if (build.coat) build.coat(sketch, build);
    // The mushroom's head is no more than its cap, so the face belongs to the body. It is moved 5
    // to the left, the way the beast looks.
    if (beast == "mushroom") {
        sketch.placed({-5, 0}, 0, 1, [&] {
            drawings::drawBeastEyes(sketch, 11, -10, 7.6);
            for (const double side : {-1.0, 1.0}) sketch.glow({side * 17, 3}, 9, {0xf0806a, 0.8});
            inked(sketch, Sketch::oval(0, 1, 6.5, 5.5), {0xf0907a}, 2);  // the nose that tickles
        });
    }
}

// Decides between wings and arms and between thin and broad feet in limb().
bool isBird(const std::string& beast) {
    return beast == "duckling" || beast == "owl" || beast == "crow";
}

// Draws one of four limbs: fore or hind, near or far. The far ones get darker fur and paws, which
// sets them apart from the near ones in front.
void limb(Sketch& sketch, const std::string& beast, const Build& build, bool isFore, bool isFar) {
    const auto shaded = [&](Paint paint) { return isFar ? paint.shaded(0.22) : paint; };
    const Paint fur = shaded(build.fur), paws = shaded(build.paws);
    if (build.walksOn == Build::FourLegs) {
        // Only the frog's hind legs are folded; its fore legs are drawn like those of other beasts
        // on four legs.
        if (beast == "frog" && !isFore) {
            inked(sketch, {{-10, -8}, {4, -14}, {14, -4}, {12, 10}, {-6, 10}}, fur, 4);
            inked(sketch, {{-14, 8}, {10, 8}, {12, 15}, {-18, 15}}, paws, 3);
            return;
        }
        const double width = beast == "fawn" ? 5.5 : 7;
        inked(sketch, {{-width, -6}, {width, -6}, {width, 10}, {width, 20}, {-width - 2, 20}, {-width, 10}},
              fur, 4);
        // The paw reaches farther to the left, where the beast looks: with a width of 7 it goes
        // from -11 to 7.5.
        inked(sketch, {{-width, 13}, {width, 13}, {width + 0.5, 21}, {-width - 4, 21}, {-width - 3, 16}},
              paws, 3);
    } else if (!isFore) {
        if (isBird(beast)) {
            inked(sketch, {{-3, -8}, {4, -8}, {5, 2}, {8, 8}, {-16, 8, kSharp}, {-5, 1}}, paws, 2);
        } else {
            inked(sketch, {{-9, -8}, {8, -8}, {11, 4}, {9, 9}, {-16, 9}, {-17, 1}}, paws, 4);
        }
    } else if (isBird(beast)) {
        inked(sketch, {{-8, -4}, {6, -6}, {12, 10}, {8, 28, kSharp}, {-4, 22}, {-11, 8}}, fur.shaded(0.08),
              5);
        for (const double x : {-3.0, 4.0})
            sketch.line({{x, 8}, {x + 1, 15}, {x + 2, 21}}, 2.2, fur.shaded(0.45));
    } else if (beast == "mushroom") {
        // The empty part still gets its place in the file, as one clear pixel.
        return;  // it has none
    } else {
        inked(sketch, {{-7, -5}, {7, -5}, {9, 10}, {6, 22}, {-7, 22}, {-9, 10}}, fur, 4);
        inked(sketch, Sketch::oval(-1, 20, 8, 7), paws, 3);
    }
}

// Other beasts leave this part empty. The wings of birds are no business of this function: limb()
// draws them as fore legs.
void wing(Sketch& sketch, const std::string& beast) {
    if (beast != "dragon") return;
    inked(sketch,
          {{-2, 2, kSharp},
           {10, -24},
           {34, -40, kSharp},
           {36, -18},
           {30, -8, kSharp},
           {22, -6},
           {18, 4, kSharp},
           {8, 2}},
          {0xf0a63a}, 5);
    // The bones run from the joint to the tips, bent a little on the way.
    for (const Spot tip : {Spot{33, -36}, {29, -10}})
        sketch.line({{0, 0}, {tip.x * 0.5, tip.y * 0.6}, tip}, 2.4, {0xb8622a});
}

void drawBeast(Sketch& sketch, Details& details, const std::string& part) {
    const std::string beast = details.word("of", "fox");
    const auto found = builds().find(beast);
    if (found == builds().end()) throw std::runtime_error("there is no beast \"" + beast + "\"");
    // A copy, because the table is shared by all pieces while the colours below are for this one
    // only.
    Build build = found->second;
    // The order sets the precedence: the fur from the table, then the fur of a grown beast, then a
    // "coat" from the list, which falls back on what was found so far.
    if (drawings::ageIn(details) == drawings::Age::Grown)
        build.fur = drawings::coatOf(beast, drawings::Age::Grown);
    build.fur = details.paint("coat", build.fur);
    if (part == "head") {
        head(sketch, beast, details);
    } else if (part == "body") {
        body(sketch, beast, build);
    } else if (part == "wing") {
        wing(sketch, beast);
    } else if (part == "tail") {
        if (build.tail) build.tail(sketch, build);
    } else {
        // Whatever has no branch above is taken for a limb, and its name is read from both ends:
        // "far-hind" is far and not fore. A new part needs a branch of its own, or it comes out as
        // a leg.
        limb(sketch, beast, build, part.ends_with("fore"), part.starts_with("far"));
    }
}

}  // namespace

// One unit is 0.36 pixels on the map, so a reach of 90 is 32.4 of them. The highest tail goes up
// 66 units, which leaves room for the ink. The order of the parts also numbers them in the file of
// each piece, with the head as 0.
const std::vector<Kind> kBeastKinds = {
    {"beast", 0.36, 90, {"head", "body", "tail", "wing", "fore", "far-fore", "hind", "far-hind"}, drawBeast},
};

}  // namespace figures
