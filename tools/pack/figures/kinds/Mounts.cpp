/*
 * Draws a donkey, a sheep made of cloud and a goose, each cut into the same nine parts. drawMount
 * finds the animal by a word in the details and calls its function with the part and whether it
 * lies on the far side. The function draws that part around its own joint, or nothing if the
 * animal has no such part. Saddle, eye and hoofed leg are shared, so their sizes have to suit each
 * animal that uses them.
 */
#include <map>
#include <stdexcept>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/recipes/Beasts.h"
#include "tools/pack/drawings/recipes/Icon.h"
#include "tools/pack/figures/Kind.h"

// What people ride, in half pixels of the map. The body hangs on its middle, the rest where it is joined to
// it.
namespace figures {

namespace {

using drawings::inked;
using drawings::kGold;
using drawings::kSharp;

// Call it last for a body, as it lies on the back: first the cloth, then its golden border, then
// the seat over the upper edge of the cloth. Only the cloth differs between the animals.
void saddle(Sketch& sketch, Paint cloth) {
    inked(
        sketch,
        {{-24, -26}, {0, -22}, {24, -27}, {28, -4}, {24, 14, kSharp}, {0, 18}, {-22, 14, kSharp}, {-28, -4}},
        cloth, 5);
    sketch.stroke({{-21, 10}, {0, 14}, {22, 10}}, 3.4, kGold.lighter(0.3));
    inked(sketch, {{-20, -30}, {-10, -24}, {8, -24}, {22, -32}, {24, -20}, {0, -15}, {-22, -19}}, {0x8a4e28},
          4);
}

// Moves the origin to the spot first, so callers can give the place in the coordinates of the
// head.
void eye(Sketch& sketch, Spot at) {
    sketch.placed(at, 0, 1, [&] { drawings::drawBeastEyes(sketch, 0, 0, 6.5); });
}

/// The leg of a beast with hooves.
void leg(Sketch& sketch, Paint coat, Paint hoof) {
    // Begins at -8, above the joint, so that the upper end can disappear behind or within the body
    // when the leg swings. The hoof is drawn over the lower end and sticks out to the left, the
    // way the animal looks.
    inked(sketch, {{-9, -8}, {9, -8}, {7, 10}, {7, 30}, {-7, 30}, {-7, 10}}, coat, 5);
    inked(sketch, {{-8, 21}, {8, 21}, {9, 33}, {-12, 33}, {-10, 25}}, hoof, 3);
}

// ---- The donkey

void donkey(Sketch& sketch, const std::string& part, bool isFar) {
    // Only the coat gets darker on the far side. The mane's colour, which also serves for the
    // hooves, is the same for near and far legs.
    const Paint coat = isFar ? Paint{0x8f8a92}.shaded(0.22) : Paint{0x8f8a92};
    const Paint light{0xe6ddd0}, mane{0x4f4650};
    if (part == "body") {
        inked(sketch,
              {{-50, -14},
               {-30, -25},
               {0, -21},
               {32, -26},
               {50, -12},
               {51, 10},
               {34, 24},
               {-28, 24},
               {-50, 12}},
              coat, 10);
        sketch.fill({{-34, 17}, {0, 20}, {34, 17}, {26, 23}, {-24, 23}}, light.with(0.85));
        // The belly's light patch and the coat have to be there already, or they would paint over
        // the saddle.
        saddle(sketch, {0xb8452c});
    } else if (part == "tail") {
        sketch.stroke({{-4, 0}, {10, 8}, {13, 28}}, 6, coat.shaded(0.2));
        inked(sketch, {{8, 24}, {18, 25}, {20, 42}, {13, 52, kSharp}, {6, 40}}, mane, 3);
    } else if (part == "head") {
        // The ears come before the skull, which covers their lower ends. The one at -6 is drawn
        // second and lies in front; it alone shows its pink inside, which is placed for that ear
        // and doesn't follow the loop.
        for (const double x : {14.0, -6.0})
            inked(sketch,
                  {{x - 7, -22, kSharp}, {x - 9, -48}, {x + 1, -66}, {x + 11, -48}, {x + 8, -20, kSharp}},
                  coat, 4);
        sketch.fill({{-9, -28, kSharp}, {-10, -46}, {-5, -57}, {0, -46}, {-1, -26, kSharp}}, {0xf0b8a8});
        inked(
            sketch,
            {{-30, -6}, {-14, -28}, {14, -30}, {30, -12}, {32, 14}, {20, 28}, {0, 20}, {-20, 24}, {-36, 16}},
            coat, 8);
        // The muzzle covers the front of the skull, so nostrils and mouth have to follow it.
        inked(sketch, {{-40, 6}, {-24, -3}, {-8, 5}, {-8, 21}, {-24, 28}, {-42, 20}}, light, 5);
        for (const double x : {-33.0, -20.0}) sketch.fill(Sketch::oval(x, 9, 2.4, 3), mane);
        sketch.stroke({{-34, 19}, {-26, 21}, {-17, 18}}, 2.6, mane);
        eye(sketch, {-8, -10});
        // Falls over the back of the skull from between the ears; the red strap of the bridle then
        // crosses the cheek and passes over the mane.
        inked(sketch, {{4, -34}, {18, -36}, {32, -18}, {38, 8, kSharp}, {24, 4}, {18, -14}}, mane, 4);
        sketch.stroke({{-10, -1}, {6, 12}, {26, 14}}, 4, {0xb8452c});
    } else if (!part.ends_with("wing")) {
        leg(sketch, coat, mane);
    }
}

// ---- The sheep that is a cloud

void fleece(Sketch& sketch, const std::vector<Spot>& curls, double size) {
    const Paint wool{0xf8f4f4};
    // Each curl has an outline of its own, and a later one covers those before it. The order of
    // the list therefore decides which outlines remain. The height is 0.92 of the width, so 19
    // gives 17.5.
    for (const Spot at : curls) inked(sketch, Sketch::oval(at.x, at.y, size, size * 0.92), wool, 6);
}

void cloudSheep(Sketch& sketch, const std::string& part, bool isFar) {
    // Face, ears and legs are darkened on the far side; the wool is white everywhere.
    const Paint face = isFar ? Paint{0x8a7a90}.shaded(0.2) : Paint{0x8a7a90};
    if (part == "body") {
        // Ten curls run around the edge and three fill the middle. The three come last, to hide
        // the inner outlines of the others and leave a scalloped border.
        fleece(sketch,
               {{-42, 4},
                {-34, -16},
                {-14, -24},
                {12, -26},
                {34, -18},
                {46, 2},
                {34, 18},
                {12, 24},
                {-12, 24},
                {-32, 18},
                {0, 0},
                {-18, 2},
                {20, 0}},
               19);
        saddle(sketch, {0x6f9ccc});
    } else if (part == "tail") {
        fleece(sketch, {{4, -4}}, 11);
    } else if (part == "head") {
        // Mirrored around -4, the middle of the face, and not around the joint: the ears begin at
        // -22 and 14. The face follows and covers these inner ends.
        for (const double side : {-1.0, 1.0})
            inked(sketch,
                  {{side * 18 - 4, -8, kSharp}, {side * 34 - 4, -10}, {side * 40 - 4, 4}, {side * 26 - 4, 8}},
                  face, 4);
        inked(sketch, {{-24, -12}, {-4, -24}, {16, -12}, {20, 8}, {8, 26}, {-10, 28}, {-26, 14}}, face, 7);
        sketch.placed({-8, 2}, 0, 1, [&] { drawings::drawBeastEyes(sketch, 10, 0, 6); });
        for (const double x : {-22.0, 8.0}) sketch.glow({x, 12}, 8, {0xf0a0b0, 0.8});
        sketch.stroke({{-13, 17}, {-8, 20}, {-3, 17}}, 2.6, {0x4a3a50});
        // A tuft over the forehead, last so that it overlaps the top of the face.
        fleece(sketch, {{-18, -20}, {-4, -28}, {12, -24}, {4, -16}}, 12);
    } else if (!part.ends_with("wing")) {
        leg(sketch, face, {0x5a4a60});
    }
}

// ---- The goose that leads the others

void goose(Sketch& sketch, const std::string& part, bool isFar) {
    // Wings, tail, neck and head share the dark colour, of which only the far wing needs the
    // shade; the far foot shades the bill's orange by itself.
    const Paint down{0xd8c8b0}, dark = isFar ? Paint{0x8a6a50}.shaded(0.2) : Paint{0x8a6a50}, bill{0xf08a30};
    if (part == "body") {
        inked(sketch,
              {{-50, -8},
               {-32, -22},
               {0, -20},
               {34, -24},
               {60, -28, kSharp},
               {50, 4},
               {26, 22},
               {-22, 24},
               {-46, 12}},
              down, 10);
        sketch.fill({{-36, 12}, {0, 18}, {30, 12}, {20, 21}, {-20, 22}}, {0xfff6e4, 0.9});
        saddle(sketch, {0x5f8a5a});
    } else if (part == "tail") {
        // From the lowest feather to the highest, each 10 above the one before and partly over it.
        for (const double y : {2.0, -8.0, -18.0})
            inked(sketch, {{-8, y + 4}, {14, y - 8}, {32, y - 12, kSharp}, {16, y + 4}}, dark, 3);
    } else if (part == "head") {
        // The neck belongs to the head, so both move as one. It reaches down to 28 to overlap the
        // body, and the skull then covers its upper end.
        inked(sketch, {{-14, -34}, {6, -34}, {10, -10}, {22, 18}, {4, 28}, {-14, 22}, {-12, -4}}, dark, 6);
        inked(sketch, {{-24, -34}, {-16, -52}, {4, -56}, {16, -42}, {10, -26}, {-12, -24}}, dark, 6);
        sketch.fill({{-14, -30}, {0, -32}, {8, -26}, {-4, -22}}, {0xfff6e4});
        inked(sketch, {{-20, -44}, {-34, -40}, {-46, -32}, {-34, -27}, {-20, -28}}, bill, 3);
        sketch.stroke({{-43, -32}, {-30, -34}, {-21, -34}}, 2, bill.shaded(0.6));
        eye(sketch, {-8, -42});
        inked(sketch, {{-15, -4}, {9, -6}, {13, 4}, {-14, 8}}, {0x5f8a5a},
              3);  // a scarf, it is cold up there
    } else if (part.ends_with("wing")) {
        // The joint is near the front edge, and the sharp corners on the right are the tips of the
        // feathers, so the wing beats around its shoulder.
        inked(sketch,
              {{-26, -6},
               {0, -14},
               {28, -8},
               {62, 8, kSharp},
               {48, 14},
               {54, 24, kSharp},
               {34, 24},
               {34, 34, kSharp},
               {6, 26},
               {-20, 12}},
              dark, 7);
        for (const double y : {2.0, 10.0})
            sketch.line({{0, y}, {20, y + 6}, {42, y + 10}}, 2.6, dark.shaded(0.5));
    } else if (part.ends_with("hind")) {
        inked(sketch, {{-29, -4}, {-19, -4}, {-19, 20}, {-14, 32, kSharp}, {-40, 32, kSharp}, {-29, 20}},
              isFar ? bill.shaded(0.2) : bill, 3);
    }
}

// Throws for an animal that isn't in the map; without the word it is a donkey. To add an animal,
// write a function with the same three parameters and enter it here.
void drawMount(Sketch& sketch, Details& details, const std::string& part) {
    static const std::map<std::string, void (*)(Sketch&, const std::string&, bool)> kMounts = {
        {"donkey", donkey}, {"cloud-sheep", cloudSheep}, {"goose", goose}};
    const std::string name = details.word("of", "donkey");
    const auto mount = kMounts.find(name);
    if (mount == kMounts.end()) throw std::runtime_error("nobody rides a \"" + name + "\"");
    // The part keeps its "far-" when it is passed on. That is why the animals look at how a name
    // ends: "far-wing" and "wing" take the same branch and differ only by the flag.
    mount->second(sketch, part, part.starts_with("far"));
}

}  // namespace

// One list for all the animals, so it names wings for the donkey and forelegs for the goose. Their
// functions have to accept such parts and leave them empty.
const std::vector<Kind> kMountKinds = {
    {"mount",
     0.5,
     90,
     {"head", "body", "tail", "fore", "far-fore", "hind", "far-hind", "wing", "far-wing"},
     drawMount},
};

}  // namespace figures
