/*
 * Paints a person, head and shoulders, from a handful of words and colours. Look::of reads the
 * details once into a Look, and the drawing steps after it work from that Look alone. Head shapes
 * share one origin in the middle of the head, with y growing downwards; shoulder shapes have their
 * own at the neck. Nothing is sorted by depth, so later strokes cover earlier ones: drawPortrait
 * paints the back of hat and hair, then the shoulders, then face, front hair and hat. The fringe
 * outline serves twice, as the hair itself and as its shadow on the forehead.
 */
#include "tools/pack/drawings/recipes/Person.h"

#include <cmath>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"
#include "tools/pack/drawings/recipes/Icon.h"

namespace drawings {

// The flags "female" and "old" must be read first, because the defaults for hair and hair colour
// depend on them. Words are not checked here: an unknown one simply matches no branch later, so an
// unknown "hair" gets the swept fringe, an unknown "wears" the shirt and an unknown "hat" no hat
// at all. The field turned is not taken from the details.
Look Look::of(Details& details) {
    Look look;
    look.female = details.has("female");
    look.old = details.has("old");
    look.skin = details.paint("skin", {0xffdebb});
    // The flag "old" only changes the default colour here and adds wrinkles in drawFeatures. The
    // combed-back shape belongs to the separate hair word "old", so a person can have either
    // without the other.
    look.hairColour = details.paint("hair-colour", look.old ? Paint{0xe6e2d8} : Paint{0x7a4426});
    look.eyes = details.paint("eyes", {0x6a4a2a});
    look.cloth = details.paint("cloth", {0xb5582c});
    look.trim = details.paint("trim", {0xf0dcae});
    look.hair = details.word("hair", look.female ? "long" : "short");
    look.wears = details.word("wears", "shirt");
    look.hat = details.word("hat", "none");
    look.face = details.word("face", "none");
    look.mood = details.word("mood", "smile");
    return look;
}

namespace {

// Symmetrical about x = 0 and reaching from -48 at the brow to 52.5 at the chin. Ears, fringe,
// beard and hats are placed by hand against these numbers, so a change here means checking them
// all.
const Sketch::Shape kFace = {{0, -48},  {32, -40}, {47, -10}, {43, 18},  {26, 40},   {8, 51},
                             {0, 52.5}, {-8, 51},  {-26, 40}, {-43, 18}, {-47, -10}, {-32, -40}};

// ---- Hair

/// Locks over the forehead; from the left temple over the crown to the right one, and back along their tips.
Sketch::Shape fringe(const std::string& hair) {
    // Each shape is one closed outline, so the way back along the tips decides how much forehead
    // shows. Words without a branch, such as "short", "long" and "ponytail", end at the swept
    // shape. That includes "bald", so callers have to test for it before asking.
    if (hair == "spiky")
        return {{-50, 22, kSharp}, {-57, -4},          {-54, -30},       {-66, -44, kSharp},
                {-46, -50},        {-44, -70, kSharp}, {-24, -62},       {-10, -80, kSharp},
                {4, -64},          {28, -76, kSharp},  {32, -58},        {56, -60, kSharp},
                {52, -38},         {66, -26, kSharp},  {56, -10},        {50, 22, kSharp},
                {45, -8},          {38, -18, kSharp},  {30, 0, kSharp},  {20, -22},
                {10, -4, kSharp},  {0, -24},           {-12, 2, kSharp}, {-20, -22},
                {-32, -2, kSharp}, {-38, -18},         {-45, -6}};
    if (hair == "messy")
        return {{-51, 30, kSharp},  {-58, 4},          {-58, -28},        {-40, -58},       {-14, -69},
                {0, -76, kSharp},   {8, -67},          {34, -62},         {56, -34},        {60, -2},
                {52, 30, kSharp},   {46, 2},           {42, -14, kSharp}, {34, 4},          {22, 10, kSharp},
                {24, -6},           {16, -20, kSharp}, {4, -4},           {-14, 4, kSharp}, {-12, -14},
                {-20, -24, kSharp}, {-28, -8},         {-42, 4, kSharp},  {-40, -10},       {-46, -4}};
    // The inner edge climbs to -42 at x = 10, which bares the forehead and sets the parting off
    // the middle.
    if (hair == "bun" || hair == "old")  // combed back from a parting
        return {{-49, 14, kSharp}, {-56, -12},        {-46, -46}, {-18, -64},       {0, -66},
                {18, -64},         {46, -46},         {56, -12},  {49, 14, kSharp}, {46, -12},
                {34, -30},         {10, -42, kSharp}, {-14, -34}, {-36, -22},       {-46, -6}};
    // The side locks end in sharp corners at x = -52 and 52, y = 44. drawHair hangs the braids
    // from exactly these points, so the two places must move together.
    if (hair == "buns" || hair == "braids")  // cut straight, with a long lock at each side
        return {{-52, 44, kSharp},  {-60, 10}, {-58, -26},       {-40, -58}, {0, -70},           {40, -58},
                {58, -26},          {60, 10},  {52, 44, kSharp}, {46, 16},   {44, -10, kSharp},  {32, -4},
                {24, -14, kSharp},  {14, -2},  {2, -12, kSharp}, {-10, -2},  {-20, -13, kSharp}, {-32, -3},
                {-44, -10, kSharp}, {-46, 16}};
    // Swept to one side.
    return {{-52, 36, kSharp}, {-60, 4},          {-57, -30}, {-38, -60},       {0, -71},
            {38, -61},         {58, -30},         {60, 4},    {52, 38, kSharp}, {47, 8},
            {40, -12},         {20, -32, kSharp}, {4, -10},   {-16, 2, kSharp}, {-12, -14},
            {-26, -4},         {-42, 8, kSharp},  {-42, -8},  {-48, 6}};
}

// Body first, then light and strands kept within the shape, then the outline, so that the strands
// can't blur the edge. drawHair skips this for "bald".
void drawFringe(Sketch& sketch, const Look& look) {
    const Paint hair = look.hairColour;
    const Sketch::Shape shape = fringe(look.hair);
    sketch.body(shape, hair, 6);
    sketch.inside(shape, [&] {
        // A band of light around the crown, broken by the locks.
        for (double x = -44; x < 46; x += 9) {
            // A parabola bends the band down towards the temples: at x = 1 it lies at about -44,
            // at x = -44 at about -24.
            const double y = -44 + x * x * 0.0105;
            sketch.line({{x, y - 5}, {x + 2, y + 2}, {x + 1, y + 9}}, 7.5, hair.lighter(0.5).with(0.5));
        }
        // Each strand starts near the middle of the crown and fans out to its tip. For the tip at
        // -40, 0 it runs from -12, -62 through -34, -34.
        for (const Spot tip : {Spot{-40, 0}, {-26, -8}, {-8, -6}, {10, -10}, {28, -10}, {42, -2}})
            sketch.line({{tip.x * 0.3, -62}, {tip.x * 0.85, -34}, tip}, 2, hair.shaded(0.6).with(0.65));
    });
    // A second, thin line, over the highlights that reach the edge.
    sketch.outline(shape, 2, hair.shaded(0.85));
}

// The first point of the shape must be the root of the hair, since the strands all start there.
void tail(Sketch& sketch, const Sketch::Shape& shape, Paint hair) {
    inked(sketch, shape, hair, 7);
    sketch.inside(shape, [&] {
        // Takes every third point from index 2 and leaves out the last three, which lead back to
        // the root. The 16 points of long hair give strands to 2, 5, 8 and 11; the 11 of the
        // ponytail give 2 and 5. Adding 3 on the left, instead of subtracting it from the unsigned
        // size, keeps very short shapes from wrapping round; an empty one draws no strands.
        for (size_t i = 2; i + 3 < shape.size(); i += 3)
            sketch.line(
                {shape[0], {(shape[0].x + shape[i].x) / 2, (shape[0].y + shape[i].y) / 2 + 3}, shape[i]}, 2,
                hair.shaded(0.5).with(0.6));
    });
}

// Six links hang from the given spot, each painted over the end of the one above: a link is 20
// tall but the step is only 12.5. "side" is -1 or 1 and mirrors the swing.
void braid(Sketch& sketch, Spot from, double side, Paint hair, Paint ribbon) {
    for (int i = 0; i < 6; ++i) {
        // The sideways offset grows to 2.4 at the third link and returns to -1.5 at the last, so
        // the braid bows outwards and curls in again. Each link is also half a unit narrower to
        // each side than the one before.
        const double y = from.y + i * 12.5, x = from.x + side * (i * 2.2 - i * i * 0.5),
                     size = 10.5 - i * 0.5;
        inked(sketch,
              {{x, y - 9},
               {x + size, y - 3},
               {x + size * 0.7, y + 8},
               {x, y + 11, kSharp},
               {x - size * 0.7, y + 8},
               {x - size, y - 3}},
              hair, 4);
        sketch.line({{x - 6, y - 2}, {x, y + 3}, {x + 2, y + 8}}, 1.6, hair.shaded(0.5));
    }
    // The loose end carries on the same curve: 13.2 - 18 is the offset formula at i = 6. With
    // another number of links, this and the 74 must be worked out anew.
    const double x = from.x + side * (13.2 - 18), y = from.y + 74;
    inked(sketch, {{x - 5, y}, {x + 5, y}, {x + 9, y + 17, kSharp}, {x, y + 13}, {x - 8, y + 18, kSharp}},
          hair, 3);
    // The ribbon comes last, as it hides the seam between the last link, ending at 73.5, and the
    // tuft, starting at 74.
    inked(sketch, Sketch::round(x - 7, y - 4, 14, 7, 3), ribbon, 2);
}

// ---- Face

void drawEye(Sketch& sketch, const Look& look, double side) {
    // "side" is -1 for the eye on the left of the picture and 1 for the right one. Shapes are laid
    // out around the middle of the eye, and "wide" and "tall" stretch them, so that white, iris
    // and lashes keep fitting each other.
    const Paint lash = look.hairColour.darker(0.75);
    // A turned head looks to the left, so only the left eye changes. With turned at 1 it becomes a
    // fifth narrower and its middle moves from -22 to -18, nearer the nose.
    const double away = side < 0 ? look.turned : 0;  // the far eye is seen from the side
    const double tall = look.female ? 1.1 : 0.96, wide = (look.female ? 1.04 : 0.96) * (1 - 0.2 * away);
    sketch.placed({side * 22 + 4 * away, 11}, 0, 1, [&] {
        // Closed eyes are one curved stroke and need none of the rest. As y grows downwards, the
        // -9 of a laugh lifts the middle to -6, above the ends at 3, while the 7 of a sleepy eye
        // lets it sag to 10.
        if (look.mood == "laugh" || look.mood == "sleepy") {
            const double bend = look.mood == "laugh" ? -9 : 7;
            sketch.stroke({{-12, 3}, {-7, 3 + bend * 0.7}, {0, 3 + bend}, {7, 3 + bend * 0.7}, {12, 3}}, 4,
                          lash);
            return;
        }
        const Sketch::Shape white = {{-12.5 * wide, -2},     {-8 * wide, -12 * tall}, {1, -14.5 * tall},
                                     {9 * wide, -11 * tall}, {12.5 * wide, -1},       {9 * wide, 10 * tall},
                                     {0, 13.5 * tall},       {-9 * wide, 10 * tall}};
        sketch.fade(white, {0, -13}, {0xd8cdc4}, {0, 0}, {0xfffdf6});
        // The iris is nearly as tall as the white, so it has to be held inside it; the lids then
        // seem to cover its rim.
        sketch.inside(white, [&] {
            // Moves the iris slightly towards the nose in both eyes, so that they look at one
            // point.
            const double in = -side * 1.2;
            const Sketch::Shape iris = Sketch::oval(in, 0.5, 9.4 * wide, 13 * tall);
            sketch.fade(iris, {0, -12}, look.eyes.shaded(0.75), {0, 12}, look.eyes.lighter(0.3));
            sketch.outline(iris, 1.6, look.eyes.shaded(0.9));
            sketch.fill(Sketch::oval(in, 0, 4.4 * wide, 6.6 * tall), look.eyes.shaded(0.95));
            sketch.fill(Sketch::oval(in, 8 * tall, 5, 3), look.eyes.lighter(0.8).with(0.6));
            // The two glints are not mirrored with "side": both eyes get the large one at the
            // upper left and the small one at the lower right, as from a single light.
            sketch.fill(Sketch::oval(in - 3.6, -5.6 * tall, 3.5, 4.2), {0xffffff});
            sketch.fill(Sketch::oval(in + 4, 5, 1.8, 2), {0xffffff, 0.9});
        });
        // Multiplying by "out" makes each stroke run from the corner at the nose to the outer one.
        // The upper line is drawn after the white, whose top edge it covers, and ends a little
        // beyond it.
        const double out = side;  // lashes sweep outwards
        sketch.stroke({{-out * 12.5 * wide, -3.5},
                       {-out * 7.5 * wide, -12 * tall},
                       {out, -15 * tall},
                       {out * 9 * wide, -11.5 * tall},
                       {out * 13.5 * wide, -2.5}},
                      3.8, lash);
        if (look.female) {
            sketch.line({{out * 9, -11}, {out * 14, -10}, {out * 18.5, -13}}, 4, lash);
            sketch.line({{out * 11, -7}, {out * 15.5, -5}, {out * 19, -6.5}}, 3.4, lash);
        }
        sketch.line({{-out * 5, 13.5 * tall}, {out * 2, 14.5 * tall}, {out * 9, 11 * tall}}, 1.7,
                    lash.with(0.6));
    });
}

// Cheek glow, eye and brow are painted per side in that order, so the glow never tints the lashes.
// Nose, mouth and wrinkles follow.
void drawFeatures(Sketch& sketch, const Look& look) {
    for (const double side : {-1.0, 1.0}) {
        sketch.glow({side * 31, 27}, 11, {0xf0806a, look.female ? 0.6 : 0.42});
        drawEye(sketch, look, side);
        // "brave" presses the inner end of the brow down from -11 to -7 and raises the outer one
        // from -10.5 to -12.1, which makes a frown. "laugh" lifts the whole brow by 3.
        const double brave = look.mood == "brave" ? 4 : 0, lift = look.mood == "laugh" ? -3 : 0;
        sketch.line({{side * 11, -11 + brave + lift},
                     {side * 22, -15.5 + lift},
                     {side * 34, -10.5 - brave * 0.4 + lift}},
                    look.female ? 3.6 : 5.6, look.hairColour.darker(0.4));
    }
    sketch.line({{-1, 23}, {1.5, 26}, {-1.5, 27}}, 2.2, look.skin.shaded(0.55));
    const Paint lips{0x7a2f28};
    if (look.mood == "laugh") {
        const Sketch::Shape mouth = {{-11, 33, kSharp}, {0, 35}, {11, 33, kSharp},
                                     {7, 43},           {0, 46}, {-7, 43}};
        sketch.fill(mouth, lips);
        sketch.inside(mouth, [&] { sketch.fill(Sketch::oval(0, 46, 6, 5), {0xe8776a}); });
        sketch.outline(mouth, 1.6, lips.darker(0.4));
    } else if (look.mood == "calm" || look.mood == "sleepy") {
        sketch.line({{-6, 37}, {0, 37.6}, {6, 37}}, 2.8, lips);
    } else {
        // Any mood not named above ends in this smile. "brave" pulls only the right corner out and
        // up, from 9, 35 to 12, 33, for a lopsided grin.
        sketch.line({{-9, 35},
                     {-3, 39},
                     {4, 39},
                     {look.mood == "brave" ? 12.0 : 9.0, look.mood == "brave" ? 33.0 : 35.0}},
                    3.2, lips);
        if (look.female) sketch.line({{-3, 42.5}, {0, 43.4}, {3, 42.5}}, 1.8, {0xd87a6a, 0.8});
    }
    if (look.old)
        for (const double side : {-1.0, 1.0}) {
            sketch.line({{side * 34, 22}, {side * 38, 26}, {side * 36, 31}}, 1.6, look.skin.shaded(0.5));
            sketch.line({{side * 13, 29}, {side * 17, 34}, {side * 16, 39}}, 1.8, look.skin.shaded(0.45));
        }
}

// Works in the same coordinates as drawFeatures and must come after it, since beard and glasses
// lie over mouth and eyes.
void drawFacial(Sketch& sketch, const Look& look) {
    const Paint hair = look.hairColour;
    if (look.face == "beard")
        inked(sketch,
              {{-45, 8, kSharp},
               {-36, 26},
               {-20, 30},
               {0, 27},
               {20, 30},
               {36, 26},
               {45, 8, kSharp},
               {46, 34},
               {34, 60},
               {14, 76},
               {0, 88, kSharp},
               {-14, 76},
               {-34, 60},
               {-46, 34}},
              hair, 8);
    // The beard has just covered the mouth, so a plain one is painted on top of it, the same for
    // every mood.
    if (look.face == "beard") sketch.line({{-9, 40}, {0, 43}, {9, 40}}, 3.2, {0x7a2f28});
    // A beard brings its own moustache. It is painted last and lighter, so that it stands out from
    // the beard below.
    if (look.face == "beard" || look.face == "moustache")
        for (const double side : {-1.0, 1.0})
            inked(sketch,
                  {{0, 29, kSharp},
                   {side * 12, 27},
                   {side * 27, 33},
                   {side * 34, 29, kSharp},
                   {side * 26, 41},
                   {side * 10, 39},
                   {0, 34, kSharp}},
                  hair.lighter(0.15), 3);
    if (look.face == "glasses") {
        for (const double side : {-1.0, 1.0}) {
            sketch.fill(Sketch::oval(side * 22, 11, 17, 17), {0xe8f4ff, 0.18});
            sketch.outline(Sketch::oval(side * 22, 11, 17.5, 17.5), 3, {0x7a4a1c});
            // The same ring again, thinner and 0.6 higher, leaves a gleam of gold on the dark
            // frame.
            sketch.outline(Sketch::oval(side * 22, 10.4, 17.5, 17.5), 1.2, {0xf0c25a});
            sketch.line({{side * 22 - 10, 4}, {side * 22 - 5, -1}, {side * 22, -3}}, 3, {0xffffff, 0.8});
        }
        sketch.stroke({{-5, 9}, {0, 7}, {5, 9}}, 2.6, {0x7a4a1c});
    }
}

}  // namespace

// ---- On the head

void drawHatBack(Sketch& sketch, const Look& look) {
    // Only what shows behind the head: the inside of a hood and the far half of a round brim.
    // Other hats have no such part. drawHat adds the near half later, so the head seems to sit in
    // the hat.
    const Paint cloth = look.cloth;
    if (look.hat == "hood")
        inked(sketch,
              {{0, -86},
               {40, -74},
               {68, -36},
               {72, 12},
               {60, 58},
               {-60, 58},
               {-72, 12},
               {-68, -36},
               {-40, -74}},
              cloth.darker(0.2), 8);
    if (look.hat == "straw" || look.hat == "feather")
        inked(sketch, {{-94, -26}, {-60, -46}, {0, -54}, {60, -46}, {94, -26}, {60, -16}, {-60, -16}},
              (look.hat == "straw" ? Paint{0xd9ae5c} : cloth).shaded(0.4), 6);
}

// Each hat is built from the crown down to the brim, so that the brim covers the lower edges of
// crown and ribbon. An unknown word or "none" draws nothing.
void drawHat(Sketch& sketch, const Look& look) {
    const Paint cloth = look.cloth, trim = look.trim;
    if (look.hat == "band") {
        // The lower edge is the upper one moved down by 13, which keeps the band equally wide all
        // along. The ornament at -37.5 sits halfway between -44 and -31.
        const Sketch::Shape band = {{-57, -26}, {-30, -40}, {0, -44}, {30, -40},  {57, -26},
                                    {57, -13},  {30, -27},  {0, -31}, {-30, -27}, {-57, -13}};
        inked(sketch, band, cloth, 3);
        inked(sketch, Sketch::oval(0, -37.5, 8, 7), kGold.lighter(0.3), 3);
    }
    if (look.hat == "pointed") {
        inked(sketch,
              {{-44, -46},
               {-32, -78},
               {-6, -112},
               {26, -130},
               {52, -124},
               {62, -108, kSharp},
               {44, -112},
               {34, -100},
               {42, -72},
               {46, -46},
               {0, -56}},
              cloth, 10);
        sketch.line({{-20, -86}, {0, -82}, {26, -92}}, 3, cloth.shaded(0.6));
        inked(sketch, {{-45, -58}, {0, -68}, {46, -58}, {47, -43}, {0, -53}, {-46, -43}}, trim, 3);
        inked(sketch,
              {{-88, -26},
               {-60, -42},
               {-30, -52},
               {0, -55},
               {30, -52},
               {60, -42},
               {88, -26},
               {74, -18},
               {40, -30},
               {0, -36},
               {-40, -30},
               {-74, -18}},
              cloth.lighter(0.06), 5);
        inked(sketch, Sketch::star({10, -58}, 13, 6, 5, 0.1), kLight, 3);
        inked(sketch, Sketch::star({62, -102}, 9, 4, 5, 0.3), kLight, 2);
    }
    if (look.hat == "feather") {
        // The feather goes first, so that the crown hides its root.
        inked(sketch, {{30, -62, kSharp}, {52, -96}, {84, -112, kSharp}, {82, -84}, {56, -58}}, trim, 5);
        sketch.line({{34, -60}, {58, -84}, {82, -110}}, 2.2, trim.shaded(0.5));
        inked(sketch,
              {{-48, -42}, {-46, -72}, {-24, -90}, {0, -84}, {22, -92}, {44, -74}, {48, -42}, {0, -54}},
              cloth, 8);
        inked(sketch, {{-49, -54}, {0, -66}, {49, -54}, {50, -41}, {0, -52}, {-50, -41}}, {0x6a3f22}, 3);
        inked(sketch,
              {{-92, -30}, {-56, -42}, {0, -52}, {56, -42}, {92, -30}, {58, -22}, {0, -36}, {-58, -22}},
              cloth.lighter(0.08), 5);
    }
    if (look.hat == "straw") {
        const Paint straw{0xe6c06c};
        inked(sketch, {{-46, -42}, {-42, -76}, {-20, -90}, {20, -90}, {42, -76}, {46, -42}, {0, -52}}, straw,
              8);
        inked(sketch, {{-47, -56}, {0, -66}, {47, -56}, {48, -43}, {0, -53}, {-48, -43}}, cloth, 3);
        inked(sketch,
              {{-96, -28}, {-56, -42}, {0, -52}, {56, -42}, {96, -28}, {60, -18}, {0, -34}, {-60, -18}},
              straw.lighter(0.1), 5);
        // Short ticks for the weave follow the rise of the brim: they start near -27.7 at its ends
        // and at -37.8 in the middle.
        for (double x = -84; x < 88; x += 12)
            sketch.line({{x, -27 - (90 - std::abs(x)) * 0.12},
                         {x + 4, -30 - (90 - std::abs(x)) * 0.13},
                         {x + 9, -30 - (90 - std::abs(x)) * 0.15}},
                        1.8, straw.shaded(0.45));
    }
    if (look.hat == "hood") {
        // An open ring: up and over along the inner edge, then back along the outer one, so that
        // the face stays free. The trim below traces the inner edge and must be changed with it.
        inked(sketch,
              {{-46, 46, kSharp},
               {-60, 12},
               {-62, -26},
               {-40, -62},
               {0, -76},
               {40, -62},
               {62, -26},
               {60, 12},
               {46, 46, kSharp},
               {72, 50, kSharp},
               {76, 0},
               {70, -44},
               {42, -80},
               {4, -94, kSharp},
               {-42, -80},
               {-70, -44},
               {-76, 0},
               {-72, 50, kSharp}},
              cloth, 7);
        sketch.stroke({{-50, 40},
                       {-62, 10},
                       {-63, -26},
                       {-41, -63},
                       {0, -77},
                       {41, -63},
                       {63, -26},
                       {62, 10},
                       {50, 40}},
                      3, trim);
        sketch.leaf({-50, -56}, 30, -2.2, kRed[3]);
        sketch.leaf({-50, -56}, 26, -1.3, kGreen[3]);
    }
    if (look.hat == "scarf") {
        inked(sketch,
              {{-55, -8, kSharp},
               {-58, -34},
               {-38, -66},
               {0, -78},
               {38, -66},
               {58, -34},
               {55, -8, kSharp},
               {36, -34},
               {0, -44},
               {-36, -34}},
              cloth, 7);
        // The dots are set by hand and not held inside the cloth, so they have to be moved if the
        // scarf changes shape.
        for (const Spot dot : {Spot{-40, -40}, {-20, -58}, {4, -64}, {28, -56}, {44, -36}, {0, -50}})
            sketch.fill(Sketch::oval(dot.x, dot.y, 3.4, 3.4), trim);
    }
    if (look.hat == "cap") {
        inked(sketch,
              {{-54, -22}, {-54, -54}, {-32, -78}, {0, -84}, {32, -78}, {54, -54}, {54, -22}, {0, -38}},
              cloth, 8);
        inked(sketch,
              {{-56, -22}, {-30, -40}, {0, -45}, {30, -40}, {56, -22}, {50, -12}, {0, -29}, {-50, -12}}, trim,
              4);
        inked(sketch, Sketch::oval(0, -86, 8, 7), trim, 3);
    }
    if (look.hat == "crown") {
        inked(sketch,
              {{-34, -46},
               {-42, -78, kSharp},
               {-20, -62, kSharp},
               {0, -88, kSharp},
               {20, -62, kSharp},
               {42, -78, kSharp},
               {34, -46},
               {0, -54}},
              kGold.lighter(0.3), 5);
        jewel(sketch, {0, -64}, 7, kCloth.lighter(0.2));
    }
}

// Hair behind the head and neck, a shade darker than the fringe to set it back. It must be painted
// before the shoulders and the face, which cover its inner parts.
void drawHairBack(Sketch& sketch, const Look& look) {
    const Paint hair = look.hairColour.shaded(0.2);
    if (look.hair == "long")
        tail(sketch,
             {{0, -66},
              {44, -54},
              {64, -14},
              {66, 40},
              {74, 84},
              {62, 104, kSharp},
              {46, 92},
              {30, 106, kSharp},
              {0, 90},
              {-30, 106, kSharp},
              {-46, 92},
              {-62, 104, kSharp},
              {-74, 84},
              {-66, 40},
              {-64, -14},
              {-44, -54}},
             hair);
    if (look.hair == "ponytail") {
        tail(sketch,
             {{30, -56},
              {58, -78},
              {90, -60},
              {98, -14},
              {86, 34},
              {96, 56, kSharp},
              {72, 48},
              {60, 66, kSharp},
              {64, 20},
              {66, -20},
              {50, -40}},
             hair);
        // The tie sits over the root of the tail, where the strands run together.
        inked(sketch, {{30, -62}, {48, -70}, {56, -54}, {40, -44}}, look.cloth, 3);
    }
    if (look.hair == "buns")
        for (const double side : {-1.0, 1.0}) {
            // The ribbons start at a point the bun covers, so they have to be drawn before it. The
            // bun takes the full hair colour, to match the fringe beside it.
            sketch.stroke({{side * 44, -50}, {side * 66, -20}, {side * 60, 8}}, 5, look.cloth);
            sketch.stroke({{side * 44, -50}, {side * 78, -26}, {side * 76, 2}}, 5, look.cloth.lighter(0.15));
            inked(sketch, Sketch::oval(side * 46, -62, 23, 21), look.hairColour, 7);
            sketch.stroke({{side * 38, -70}, {side * 50, -74}, {side * 58, -62}, {side * 48, -54}}, 2.4,
                          hair.shaded(0.5));
            inked(sketch, Sketch::oval(side * 36, -48, 8, 6), look.cloth, 2);
        }
    if (look.hair == "bun") {
        inked(sketch, Sketch::oval(0, -74, 24, 20), look.hairColour, 7);
        sketch.stroke({{-30, -84}, {30, -66}}, 4, kCloth);
    }
    // These styles are done: "long" already hangs behind the neck, "bun" and "old" are combed up
    // and leave it bare, and "bald" has no hair. All others go on, "ponytail" and "buns" too, as
    // do unknown words.
    if (look.hair == "bald" || look.hair == "bun" || look.hair == "long" || look.hair == "old") return;
    // What covers the neck: little of it with short hair.
    const double end = look.female ? 40 : 18;
    inked(sketch,
          {{0, -64},
           {46, -50},
           {59, -8},
           {55, end - 8},
           {40, end + 8, kSharp},
           {0, end},
           {-40, end + 8, kSharp},
           {-55, end - 8},
           {-59, -8},
           {-46, -50}},
          hair.shaded(0.25), 6);
}

// The hat's back lies behind the hair. Call this before the shoulders and drawHead after them, or
// the hair will cover the clothes.
void drawHeadBack(Sketch& sketch, const Look& look) {
    drawHatBack(sketch, look);
    drawHairBack(sketch, look);
}

// The hat needs to come last, because its brim lies over the fringe, and the fringe over the face.
void drawHead(Sketch& sketch, const Look& look) {
    drawFace(sketch, look);
    drawHair(sketch, look);
    drawHat(sketch, look);
}

// The ears come first, so that the face covers the edge where they join it. Fringe and braids are
// left to drawHair.
void drawFace(Sketch& sketch, const Look& look) {
    for (const double side : {-1.0, 1.0}) {
        // More than half turned, the left ear is out of sight behind the head.
        if (side < 0 && look.turned > 0.5) continue;
        inked(sketch, {{side * 44, 4}, {side * 53, 0}, {side * 57, 9}, {side * 53, 22}, {side * 45, 26}},
              look.skin, 3);
        sketch.line({{side * 48, 7}, {side * 53, 10}, {side * 49, 18}}, 2, look.skin.shaded(0.5));
    }
    const Paint warm = look.skin.mixed({0xf09a78}, 0.42);
    sketch.fade(kFace, {-34, -30}, look.skin.lighter(0.25), {40, 44}, look.skin.mixed(warm, 0.5));
    sketch.inside(kFace, [&] {
        sketch.line({{48, -20}, {45, 18}, {24, 46}, {0, 56}}, 13, warm.with(0.5));
        // The shadow of the fringe: its own outline, moved 1 right and 7 down. drawHair later
        // covers all but the strip below the locks, so both must use the same shape.
        if (look.hair != "bald")
            sketch.fill(Sketch::moved(fringe(look.hair), 1, 7), warm.shaded(0.2).with(0.6));
    });
    sketch.outline(kFace, 2, look.skin.shaded(0.8));
    // The turn is only suggested: eyes, nose, mouth and beard slide up to 12 to the left, while
    // the outline of the face stays where it is.
    sketch.placed({-12 * look.turned, 0}, 0, 1, [&] {
        drawFeatures(sketch, look);
        drawFacial(sketch, look);
    });
}

// The braids follow the fringe so that their first link covers the tips of the side locks. As part
// of drawHead they also fall in front of the clothes.
void drawHair(Sketch& sketch, const Look& look) {
    if (look.hair != "bald") drawFringe(sketch, look);
    if (look.hair == "braids")
        for (const double side : {-1.0, 1.0})
            braid(sketch, {side * 52, 44}, side, look.hairColour, look.cloth);
}

namespace {

// ---- Shoulders; the neck lies at the origin of the shapes

void drawShoulders(Sketch& sketch, const Look& look) {
    // Skin of the neck first, then one outfit over it. The neck begins 24 above the origin, behind
    // the chin, so the face painted later leaves no gap.
    const Paint cloth = look.cloth, trim = look.trim;
    const Sketch::Shape torso = {{-16, -6},         {16, -6},           {40, 4},   {62, 18},  {72, 48},
                                 {76, 140, kSharp}, {-76, 140, kSharp}, {-72, 48}, {-62, 18}, {-40, 4}};
    inked(sketch, {{-14, -24, kSharp}, {14, -24, kSharp}, {15, 2}, {24, 12}, {0, 22}, {-24, 12}, {-15, 2}},
          look.skin.mixed({0xf09a78}, 0.2), 5);
    sketch.fill({{-14, -24, kSharp}, {14, -24, kSharp}, {14, -8}, {0, 0}, {-14, -8}}, Paint{0xc06a50, 0.5});
    // Cuts a V-shaped neckline of depth "open" into a copy of the torso. The first two points
    // become its corners, and the lowest point is put between them afterwards; inserted earlier,
    // it would shift index 1. With open = 20 the corners lie at -22 and 22 and the V ends at 0,
    // 20.
    const auto robe = [&](Paint paint, double open) {
        Sketch::Shape shape = torso;
        shape[0] = {-18 - open * 0.2, -4, kSharp};
        shape[1] = {18 + open * 0.2, -4, kSharp};
        shape.insert(shape.begin() + 1, {0, open, kSharp});
        inked(sketch, shape, paint, 7);
    };
    if (look.wears == "armour") {
        robe(Paint{0xb8bcbe}, 20);
        sketch.line({{0, 24}, {2, 70}, {0, 136}}, 3, {0x6a6f78});
        inked(sketch,
              {{-30, 4, kSharp},
               {-12, 14},
               {0, 17},
               {12, 14},
               {30, 4, kSharp},
               {34, 24},
               {14, 36},
               {-14, 36},
               {-34, 24}},
              cloth, 5);  // a scarf
        sketch.line({{-24, 18}, {0, 27}, {24, 18}}, 2.4, cloth.shaded(0.6));
        for (const double side : {-1.0, 1.0}) {
            inked(sketch,
                  {{side * 34, 12},
                   {side * 56, 0},
                   {side * 82, 14},
                   {side * 92, 40},
                   {side * 84, 56},
                   {side * 62, 50},
                   {side * 40, 36}},
                  {0xd0d4d4}, 8);
            sketch.stroke({{side * 42, 38}, {side * 62, 46}, {side * 82, 51}}, 3.4, kGold.lighter(0.1));
            inked(sketch, Sketch::oval(side * 64, 22, 5, 5), kGold.lighter(0.25), 2);
        }
        mapleLeaf(sketch, {0, 62}, 17, 0, kRed[2]);
    } else if (look.wears == "wrap") {
        // The whole torso in the trim colour is the garment beneath, seen where the two panels
        // part at the neck.
        inked(sketch, torso, trim, 7);
        inked(sketch,
              {{-18, -6, kSharp},
               {-40, 4},
               {-62, 18},
               {-74, 60},
               {-76, 140, kSharp},
               {40, 140, kSharp},
               {8, 60},
               {-6, 22}},
              cloth, 7);
        // Painted second and a touch lighter, so this panel overlaps the other one.
        inked(sketch,
              {{18, -6, kSharp},
               {40, 4},
               {62, 18},
               {74, 60},
               {76, 140, kSharp},
               {-30, 140, kSharp},
               {-2, 56},
               {14, 22}},
              cloth.lighter(0.07), 7);
        sketch.stroke({{18, -4}, {12, 24}, {-6, 60}, {-32, 110}}, 7, trim);
        sketch.stroke({{-18, -4}, {-10, 12}, {0, 30}}, 7, trim);
    } else if (look.wears == "robe") {
        robe(cloth, 26);
        sketch.stroke({{-22, 0}, {-10, 16}, {0, 28}, {10, 16}, {22, 0}}, 7, trim);
        sketch.stroke({{0, 30}, {0, 136}}, 6, trim);
        for (const double side : {-1.0, 1.0}) {
            inked(sketch,
                  {{side * 12, 2, kSharp},
                   {side * 40, -2},
                   {side * 70, 18},
                   {side * 84, 48},
                   {side * 50, 44},
                   {side * 18, 34},
                   {0, 36, kSharp}},
                  cloth.lighter(0.1), 5);
            sketch.stroke({{side * 14, 32}, {side * 46, 40}, {side * 78, 44}}, 2.6, kGold.lighter(0.1));
        }
        // The clasp covers the point at 0, 36 where the two halves of the shoulder piece meet.
        inked(sketch, Sketch::star({0, 36}, 14, 6.6, 5), kLight, 4);
    } else if (look.wears == "cape") {
        robe({0x8a5a34}, 24);
        // The strap goes on before the cape, which then covers its upper end.
        sketch.stroke({{-50, 14}, {0, 64}, {34, 120}}, 9, {0x55341c});
        sketch.stroke({{-50, 14}, {0, 64}, {34, 120}}, 1.4, kGold);
        for (const double side : {-1.0, 1.0})
            inked(sketch,
                  {{side * 6, 18, kSharp},
                   {side * 24, 0},
                   {side * 52, 4},
                   {side * 80, 26},
                   {side * 94, 140, kSharp},
                   {side * 66, 140, kSharp},
                   {side * 52, 80},
                   {side * 26, 40}},
                  cloth, 7);
        sketch.leaf({0, 20}, 20, 2.5, kGreen[3]);
        sketch.leaf({0, 20}, 20, 0.64, kRed[3]);
        // The brooch hides the point from which both leaves grow.
        inked(sketch, Sketch::oval(0, 20, 7, 7), kGold.lighter(0.2), 3);
    } else if (look.wears == "apron") {
        robe(trim, 18);
        inked(sketch, {{-32, 34, kSharp}, {0, 38}, {32, 34, kSharp}, {44, 140, kSharp}, {-44, 140, kSharp}},
              cloth, 6);
        for (const double side : {-1.0, 1.0})
            sketch.stroke({{side * 30, 36}, {side * 26, 14}, {side * 18, -2}}, 6, cloth);
        sketch.outline({{-18, 70}, {18, 70}, {17, 96}, {-17, 96}}, 2, cloth.shaded(0.5));
    } else if (look.wears == "dress") {
        robe(cloth, 22);
        for (const double side : {-1.0, 1.0})
            inked(sketch, {{0, 26, kSharp}, {side * 8, 6}, {side * 26, -4}, {side * 44, 8}, {side * 30, 24}},
                  trim, 4);
        inked(sketch, {{0, 24}, {12, 32}, {6, 46, kSharp}, {0, 34}, {-6, 46, kSharp}, {-12, 32}}, kCloth, 3);
    } else {
        // The shirt, and also the answer to any word not listed above.
        robe(cloth, 20);
        for (const double side : {-1.0, 1.0})
            inked(sketch, {{0, 24, kSharp}, {side * 14, -6, kSharp}, {side * 28, 4}, {side * 18, 30, kSharp}},
                  trim, 3);
        for (const double y : {44.0, 70.0, 96.0}) inked(sketch, Sketch::oval(0, y, 4, 4), kGold, 2);
    }
}

/// How far hat and hair reach above the middle of the head.
double heightAbove(const Look& look) {
    // The largest values are tested first, so the tallest thing worn decides: a bun under a cap
    // gives 102, not 98. Each value is a few units more than the shapes reach, such as 136 for a
    // pointed hat whose tip is at -130. A hat reaching higher than 98 needs its own line.
    if (look.hat == "pointed") return 136;
    if (look.hat == "feather") return 115;
    if (look.hair == "bun") return 102;
    if (look.hat != "none") return 98;
    return look.hair == "buns" ? 90 : 84;
}

/// Head and shoulders. "zoom" comes nearer to the face.
void drawPortrait(Sketch& sketch, Details& details) {
    // The figure is finished before any backdrop exists, and the backdrop is then slipped in
    // behind it.
    const Look look = Look::of(details);
    const double zoom = details.number("zoom", 1), middle = sketch.width() / 2;
    // Unless "down" says otherwise, the head sits just low enough for its top to fit. A pointed
    // hat at zoom 1 puts the middle at 136 and the tip at 6; a bare head at zoom 1.5 gives 126.
    // The distance grows with the zoom because the shapes do.
    const Spot head{middle, details.number("down", zoom * heightAbove(look))};
    sketch.placed(head, 0, zoom, [&] {
        drawHeadBack(sketch, look);
        // Sets the origin of the shoulder shapes 62 below the middle of the head, so the top of
        // the neck lands at 38, behind the chin.
        sketch.placed({0, 62}, 0, 1, [&] { drawShoulders(sketch, look); });
        drawHead(sketch, look);
    });
    // Has to come before the backdrop, while the figure still stands alone, so that the ink
    // follows the person and not the frame.
    sketch.rim(2, kInk.darker(0.25));
    if (!details.has("backdrop")) return;

    const Paint paint = details.paint("backdrop", kPaper);
    const double width = sketch.width(), height = sketch.height();
    const Sketch::Shape frame = details.has("round")
                                    ? Sketch::oval(middle, height / 2, width / 2 - 2, height / 2 - 2)
                                    : Sketch::round(2, 2, width - 4, height - 4, 24);
    // The order matters: fill behind the figure, cut away what sticks out of the frame, such as
    // the shoulders, and only then draw the frame line, which the cut would otherwise trim.
    sketch.beneath([&] {
        sketch.ball(frame, {middle * 0.8, height * 0.35}, width * 0.8, paint.lighter(0.6),
                    paint.shaded(0.35));
    });
    sketch.cut(frame);
    sketch.outline(frame, 5, kInk.darker(0.3));
}

}  // namespace

// drawPortrait is local to this source, so the recipe is reached through this table, under the
// name given here.
const std::vector<Recipe> kPeopleRecipes = {
    {"portrait", 200, drawPortrait},
};

}  // namespace drawings
