#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"

namespace drawings {

namespace {

void drawMushroom(Sketch& sketch, Details&) {
    const Sketch::Shape stalk = {{19, 24}, {29, 24}, {31, 40}, {24, 43}, {17, 40}};
    sketch.wash(stalk, {0xf3e2bd});
    sketch.outline(stalk, 1.4, kInk);
    const Sketch::Shape cap = {{5, 26}, {10, 12}, {24, 5}, {38, 12}, {43, 26}, {24, 29}};
    sketch.wash(cap, {0xc43f22});
    for (const Spot at : {Spot{17, 14}, {30, 12}, {24, 21}, {35, 21}, {12, 22}})
        sketch.fill(Sketch::oval(at.x, at.y, 2.8, 2.3), {0xfff0cf});
    sketch.outline(cap, 1.6, kInk);
}

void drawEnvelope(Sketch& sketch, Details&) {
    const Sketch::Shape paper = sketch.uneven(Sketch::box(5, 12, 38, 26, 1), 0.5);
    sketch.wash(paper, {0xf6e6c0});
    sketch.line({{5, 13}, {24, 28}, {43, 13}}, 2.6, kInk.with(0.8));
    sketch.outline(paper, 1.5, kInk);
    sketch.fill(Sketch::oval(24, 27, 6, 6), {0xb5321c});
    sketch.leaf({21, 29}, 7, -0.6, {0xf2a08a});
}

void drawSword(Sketch& sketch, Details&) {
    const Sketch::Shape blade = {{41, 5}, {42, 9}, {21, 32}, {16, 27}, {38, 5}};
    sketch.wash(blade, {0xcfd4cf});
    sketch.line({{40, 7}, {30, 18}, {19, 29}}, 1.6, {0x6c7672, 0.7});
    sketch.outline(blade, 1.5, kInk);
    sketch.line({{10, 24}, {18, 31}, {25, 38}}, 6, kGold);
    sketch.line({{15, 33}, {11, 37}, {6, 42}}, 7, {0x6a3217});
    sketch.fill(Sketch::oval(7, 41, 3.4, 3.4), kGold);
    sketch.outline(Sketch::oval(7, 41, 3.4, 3.4), 1, kInk);
}

void drawPotion(Sketch& sketch, Details&) {
    const Sketch::Shape flask = {{19, 8},  {29, 8},  {29, 18}, {39, 30}, {35, 42},
                                 {24, 44}, {13, 42}, {9, 30},  {19, 18}};
    sketch.fill(flask, {0xf2ead2, 0.9});
    sketch.wash({{12, 29}, {24, 27}, {36, 29}, {37, 35}, {33, 41}, {24, 42}, {15, 41}, {11, 35}}, {0x5f8f4a});
    for (const Spot at : {Spot{19, 34}, {27, 37}, {29, 31}})
        sketch.fill(Sketch::oval(at.x, at.y, 1.8, 1.8), {0xd9efb0});
    sketch.line({{14, 28}, {13, 33}, {16, 38}}, 2.4, {0xffffff, 0.8});
    sketch.outline(flask, 1.6, kInk);
    sketch.wood(18, 4, 12, 6, {0xa0602c});
    sketch.outline(Sketch::box(18, 4, 12, 6), 1.2, kInk);
}

void drawFish(Sketch& sketch, Details&) {
    const Sketch::Shape body = {{4, 24},  {14, 14}, {26, 14}, {36, 22}, {44, 14},
                                {43, 25}, {44, 35}, {36, 27}, {26, 34}, {14, 34}};
    sketch.wash(body, {0x6f9a9a});
    for (int i = 0; i < 4; ++i)
        sketch.line({{17.0 + i * 5, 19}, {19.5 + i * 5, 24}, {17.0 + i * 5, 29}}, 1.6, {0x2f5558, 0.7});
    sketch.outline(body, 1.6, kInk);
    sketch.fill(Sketch::oval(11, 22, 2.2, 2.2), kInk);
}

void drawKey(Sketch& sketch, Details&) {
    sketch.goldBorder(Sketch::oval(14, 15, 8, 8), 5);
    sketch.goldLine({{20, 21}, {30, 31}, {41, 42}}, 5);
    sketch.goldLine({{33, 34}, {37, 30}}, 4.5);
    sketch.goldLine({{38, 39}, {42, 35}}, 4.5);
}

void drawBook(Sketch& sketch, Details&) {
    const Sketch::Shape cover = {{6, 12},  {23, 15}, {25, 15}, {42, 12},
                                 {43, 36}, {25, 41}, {23, 41}, {5, 36}};
    sketch.wash(cover, {0x7a3a1c});
    for (const bool right : {false, true}) {
        const auto x = [&](double fromEdge) { return right ? 48 - fromEdge : fromEdge; };
        const Sketch::Shape page = {{x(9), 9},   {x(18), 10}, {x(24), 14},
                                    {x(24), 38}, {x(17), 34}, {x(9), 33}};
        sketch.wash(page, {0xf6e6c0});
        for (const double y : {16.0, 20.0, 24.0})
            sketch.line({{x(12), y}, {x(16), y + 0.5}, {x(21), y + 2}}, 1.4, kInk.with(0.6));
        sketch.outline(page, 1.2, kInk);
    }
    sketch.leaf({26, 36}, 19, -0.9, kRed[2]);
}

void drawPurse(Sketch& sketch, Details&) {
    const Sketch::Shape bag = {{19, 14}, {29, 14}, {40, 28}, {38, 41}, {24, 44}, {10, 41}, {8, 28}};
    sketch.wash(bag, {0x9a6a3a});
    sketch.outline(bag, 1.6, kInk);
    const Sketch::Shape frill = {{14, 5}, {20, 8}, {24, 5}, {28, 8}, {34, 5}, {29, 14}, {19, 14}};
    sketch.wash(frill, {0xb07f4a});
    sketch.outline(frill, 1.4, kInk);
    sketch.goldLine({{18, 14}, {24, 15}, {30, 14}}, 3);
    sketch.fill(Sketch::oval(24, 30, 6.5, 6.5), kGold);
    sketch.outline(Sketch::oval(24, 30, 6.5, 6.5), 1.2, kGold.darker(0.5));
}

void drawCoin(Sketch& sketch, Details&) {
    sketch.fill(Sketch::oval(12, 13, 10, 10), {0x6a3a12});
    sketch.fade(Sketch::oval(12, 12, 9.6, 9.6), {4, 4}, {0xffe58c}, {20, 20}, {0xc9842a});
    sketch.outline(Sketch::oval(12, 12, 6.4, 6.4), 1, {0x9a6120});
    sketch.leaf({8.5, 15}, 9, -0.75, {0x9a6120});
}

void drawLeaf(Sketch& sketch, Details&) {
    sketch.leaf({5, 14}, 20, -0.35, {0xdb6f2c});
}

}  // namespace

const std::vector<Recipe> kThingRecipes = {
    {"mushroom", 48, drawMushroom}, {"envelope", 48, drawEnvelope}, {"sword", 48, drawSword},
    {"potion", 48, drawPotion},     {"fish", 48, drawFish},         {"key", 48, drawKey},
    {"book", 48, drawBook},         {"purse", 48, drawPurse},       {"coin", 24, drawCoin},
    {"leaf", 24, drawLeaf},
};

}  // namespace drawings
