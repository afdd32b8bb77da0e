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
    sketch.fill(Sketch::oval(at.x, at.y, size, size * 1.18), kInk.darker(0.5));
    sketch.fade(Sketch::oval(at.x, at.y + size * 0.12, size * 0.78, size * 0.94), {at.x, at.y - size},
                iris.shaded(0.8), {at.x, at.y + size}, iris.lighter(0.25));
    sketch.fill(Sketch::oval(at.x, at.y, size * 0.42, size * 0.62), kInk.darker(0.6));
    sketch.fill(Sketch::oval(at.x - size * 0.3, at.y - size * 0.42, size * 0.34, size * 0.38), {0xffffff});
    sketch.fill(Sketch::oval(at.x + size * 0.34, at.y + size * 0.5, size * 0.16, size * 0.18),
                {0xffffff, 0.85});
}

void eyes(Sketch& sketch, double apart, double y, double size, Paint iris = {0x7a4a24}) {
    for (const double side : {-1.0, 1.0}) eye(sketch, {side * apart, y}, size, iris);
}

void cheeks(Sketch& sketch, double apart, double y, Paint paint = {0xf0806a, 0.65}) {
    for (const double side : {-1.0, 1.0}) sketch.glow({side * apart, y}, 9, paint);
}

void snout(Sketch& sketch, Spot nose, double size, Paint paint = {0x5a2c24}) {
    sketch.body({{nose.x - size, nose.y - size * 0.4},
                 {nose.x, nose.y - size * 0.7},
                 {nose.x + size, nose.y - size * 0.4},
                 {nose.x, nose.y + size * 0.8}},
                paint, 1.5);
    sketch.fill(Sketch::oval(nose.x - size * 0.3, nose.y - size * 0.3, size * 0.24, size * 0.14),
                {0xffffff, 0.8});
    for (const double side : {-1.0, 1.0})
        sketch.stroke({{nose.x, nose.y + size * 0.7},
                       {nose.x + side * size * 0.5, nose.y + size * 1.7},
                       {nose.x + side * size * 1.6, nose.y + size * 1.4}},
                      1.9, paint);
}

/// On both sides, as if there were a mirror at x = 0.
void both(Sketch& sketch, const std::function<void()>& draw) {
    draw();
    sketch.flipped(0, draw);
}

const Sketch::Shape kRound = {{0, -34}, {26, -28}, {40, -6},  {38, 18},  {20, 34},
                              {0, 37},  {-20, 34}, {-38, 18}, {-40, -6}, {-26, -28}};

void fawn(Sketch& sketch) {
    const Paint fur{0xc98a52}, light{0xf6e2c0};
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
    for (const Spot dot : {Spot{0, -24}, {-9, -19}, {9, -19}, {0, -14}})
        sketch.fill(Sketch::oval(dot.x, dot.y, 2.6, 2.2), light);
    eyes(sketch, 18, 0, 8.5);
    cheeks(sketch, 25, 13);
    snout(sketch, {0, 19}, 5.4);
}

void hedgehog(Sketch& sketch) {
    const Paint spikes{0x7f5636}, face{0xf2d3a4};
    Sketch::Shape coat;
    for (int i = 0; i < 36; ++i) {
        const double angle = i * 0.17453 + 0.02, reach = i % 2 ? 38 : 48;
        coat.push_back({reach * std::cos(angle), 2 + reach * 0.94 * std::sin(angle), kSharp});
    }
    inked(sketch, coat, spikes, 8);
    for (int i = 0; i < 44; ++i) {
        const double angle = i * 2.39996, reach = 14 + 26 * std::sqrt(i / 44.0);
        const Spot at{reach * std::cos(angle), 2 + reach * std::sin(angle)};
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

void frog(Sketch& sketch) {
    const Paint green{0x86b84c};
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
    for (const double x : {-22.0, -8.0, 10.0, 24.0})
        sketch.line({{2, -40}, {x * 0.6, -38}, {x, -35}}, 1.6, {0xa8cc7a});
    sketch.stroke({{2, -45}, {5, -50}, {10, -50}}, 3, {0x4f8a4c});
}

void squirrel(Sketch& sketch) {
    const Paint fur{0xc4642c}, light{0xf8e0b8};
    inked(sketch, {{18, 34, kSharp}, {42, 30}, {52, 4}, {44, -26}, {26, -44}, {10, -40}, {22, -26}, {24, 0}},
          fur.lighter(0.12), 9);
    sketch.line({{38, 26}, {44, 0}, {32, -28}}, 7, fur.lighter(0.5));
    both(sketch, [&] {
        inked(sketch, {{10, -26, kSharp}, {20, -50, kSharp}, {32, -22, kSharp}}, fur, 4);
        sketch.line({{20, -46}, {19, -54}, {23, -57}}, 3.6, fur.shaded(0.3));
        sketch.fill({{16, -28, kSharp}, {21, -41, kSharp}, {27, -25, kSharp}}, {0xf0b090});
    });
    inked(sketch, kRound, fur, 9);
    both(sketch, [&] { sketch.fill({{0, 4}, {14, 8}, {31, 12}, {30, 24}, {14, 33}, {0, 35}}, light); });
    eyes(sketch, 17, -3, 8.6);
    cheeks(sketch, 26, 12);
    snout(sketch, {0, 9}, 4.8);
    sketch.fill(Sketch::angular({{-3.4, 18}, {3.4, 18}, {2.8, 24}, {-2.8, 24}}), {0xffffff});
    sketch.outline(Sketch::angular({{-3.4, 18}, {3.4, 18}, {2.8, 24}, {-2.8, 24}}), 1, fur.shaded(0.7));
}

void duckling(Sketch& sketch) {
    const Paint down{0xf8cf54};
    for (const double x : {-5.0, 2.0, 8.0})
        sketch.line({{0, -30}, {x * 0.7, -42}, {x * 1.7, -50}}, 6, down.shaded(0.12));
    inked(sketch, kRound, down, 9);
    eyes(sketch, 19, -5, 8.2, {0x5a3a24});
    cheeks(sketch, 27, 9);
    inked(sketch, {{-16, 12}, {-8, 3}, {0, 5}, {8, 3}, {16, 12}, {10, 21}, {0, 23}, {-10, 21}}, {0xf08a30},
          4);
    sketch.stroke({{-15, 12}, {0, 15}, {15, 12}}, 2, {0x9a4a1c});
    for (const double side : {-3.4, 3.4}) sketch.fill(Sketch::oval(side, 8, 1.1, 1.3), {0x9a4a1c});
}

void fox(Sketch& sketch) {
    const Paint fur{0xe2702c}, light{0xfff0d6};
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

void owl(Sketch& sketch) {
    const Paint plumage{0x8a6a54}, light{0xf0dcb8};
    both(sketch, [&] {
        inked(sketch, {{8, -28, kSharp}, {32, -52, kSharp}, {40, -14, kSharp}}, plumage.shaded(0.15), 4);
    });
    inked(sketch, kRound, plumage, 9);
    for (int i = 0; i < 7; ++i)
        sketch.line({{-15.0 + i * 5, -32}, {-14.0 + i * 4.7, -26}, {-13.0 + i * 4.4, -20}}, 2.6,
                    light.with(0.8));
    both(sketch, [&] {
        inked(sketch, Sketch::oval(18, 0, 19, 19.5), light, 3);
        for (int i = 0; i < 12; ++i) {
            const double angle = i * 0.5236;
            sketch.stroke({{18 + 14 * std::cos(angle), 14 * std::sin(angle)},
                           {18 + 17 * std::cos(angle), 17 * std::sin(angle)}},
                          1.3, plumage.with(0.6));
        }
    });
    eye(sketch, {16, 1}, 10.6, {0xf0b030});
    // The other eye sleeps still.
    sketch.stroke({{-27, 2}, {-17, 7}, {-7, 2}}, 3.4, kInk);
    inked(sketch, {{-6, 8}, {0, 4}, {6, 8}, {0, 22, kSharp}}, {0xf0a030}, 3);
    sketch.line({{-18, 28}, {0, 32}, {18, 28}}, 2.4, light.with(0.7));
}

void bear(Sketch& sketch) {
    const Paint fur{0x9a6238}, light{0xf0d2a0};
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
    inked(
        sketch,
        {{-12, -36}, {10, -36}, {22, -29}, {16, -22}, {10, -25}, {5, -12}, {0, -25}, {-10, -24}, {-17, -28}},
        {0xf6b52e}, 3);  // honey
    sketch.fill(Sketch::oval(-6, -31, 5, 2), {0xffffff, 0.8});
}

void cat(Sketch& sketch) {
    const Paint fur{0xe8963c}, light{0xfff0d6};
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
        for (const double y : {13.0, 19.0})
            sketch.line({{20, y}, {34, y - 1}, {47, y - 3 + (y - 13) * 0.8}}, 1.8, light);
    });
    eyes(sketch, 18, -2, 9, {0x7fa83a});
    snout(sketch, {0, 11}, 4.4, {0xc05a50});
}

void dragon(Sketch& sketch) {
    const Paint scales{0xd2452e}, light{0xf8d08a};
    both(sketch, [&] {
        inked(sketch, {{12, -26, kSharp}, {18, -44}, {34, -52, kSharp}, {29, -36}, {26, -20, kSharp}}, light,
              3);
        inked(sketch,
              {{32, -8, kSharp}, {54, -18, kSharp}, {48, -4, kSharp}, {56, 6, kSharp}, {36, 12, kSharp}},
              {0xf08a30}, 3);
    });
    inked(sketch, kRound, scales, 9);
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

void lamb(Sketch& sketch) {
    const Paint wool{0xfbf0dc}, face{0xe6c0a0};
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
        const double x = (i - 2) * 14.0, y = -34 + x * x * 0.012;
        sketch.leaf({x + 5, y + 2}, 11, 0.5, kGreen[3]);
        for (int petal = 0; petal < 5; ++petal)
            sketch.fill(Sketch::oval(x + 4.8 * std::cos(petal * 1.2566), y + 4.6 * std::sin(petal * 1.2566),
                                     3.9, 3.7),
                        petals[i]);
        sketch.fill(Sketch::oval(x, y, 2.9, 2.8), i == 1 ? Paint{0xb5602a} : Paint{0xffe08a});
    }
}

void rabbit(Sketch& sketch) {
    const Paint fur{0xf4ecec}, night{0x5a5a9a};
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

}  // namespace

void drawBeastEyes(Sketch& sketch, double apart, double y, double size, Paint iris) {
    eyes(sketch, apart, y, size, iris);
}

void drawBeastHead(Sketch& sketch, const std::string& beast) {
    static const std::map<std::string, void (*)(Sketch&)> kBeasts = {
        {"fawn", fawn},         {"hedgehog", hedgehog}, {"frog", frog}, {"squirrel", squirrel},
        {"duckling", duckling}, {"fox", fox},           {"owl", owl},   {"bear", bear},
        {"cat", cat},           {"dragon", dragon},     {"lamb", lamb}, {"rabbit", rabbit},
    };
    const auto found = kBeasts.find(beast);
    if (found == kBeasts.end()) throw std::runtime_error("there is no beast \"" + beast + "\"");
    found->second(sketch);
}

namespace {

void drawBeast(Sketch& sketch, Details& details) {
    const std::string beast = details.word("of", "fox");
    const bool longEars = beast == "rabbit";
    sketch.placed({50, longEars ? 60.0 : 54.0}, 0, longEars ? 0.88 : 0.84,
                  [&] { drawBeastHead(sketch, beast); });
    finishIcon(sketch);
}

}  // namespace

const std::vector<Recipe> kBeastRecipes = {{"beast", 100, drawBeast}};

}  // namespace drawings
