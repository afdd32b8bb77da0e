#include <cmath>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"

namespace drawings {

namespace {

void shadow(Sketch& sketch, Sketch::Shape shape, double down) {
    for (Spot& spot : shape) spot.y += down;
    sketch.fill(shape, kNight.with(0.45));
}

/// The shade that a raised border throws on what lies inside it.
void innerShade(Sketch& sketch, double x, double y, double width, double depth) {
    sketch.fade(Sketch::box(x, y, width, depth), {0, y}, kInk.with(0.5), {0, y + depth}, kInk.with(0));
}

/// Three leaves and a golden nail that point from a corner to the middle.
void cornerLeaves(Sketch& sketch, Spot corner, Spot middle) {
    const double inwards = std::atan2(middle.y - corner.y, middle.x - corner.x);
    sketch.leaf(corner, 25, inwards - 0.75, kGreen[2]);
    sketch.leaf(corner, 25, inwards + 0.75, kYellow[2]);
    sketch.leaf(corner, 27, inwards, kRed[2]);
    sketch.fill(Sketch::oval(corner.x, corner.y, 4, 4), kGold.darker(0.4));
    sketch.fill(Sketch::oval(corner.x - 0.8, corner.y - 1, 2.6, 2.6), kLight);
}

void drawBoard(Sketch& sketch, Details&) {
    const double size = sketch.width(), beam = 20, inside = size - 2 * beam;
    shadow(sketch, Sketch::box(3, 2, size - 6, size - 6, 5), 3);
    sketch.paper(Sketch::box(12, 12, size - 24, size - 24), kPaper);
    innerShade(sketch, beam, beam, inside, 10);
    sketch.wood(2, 8, beam, size - 16, kWood);
    sketch.wood(size - beam - 2, 8, beam, size - 16, kWood.darker(0.1));
    sketch.wood(0, 2, size, beam, kWood.lighter(0.08));
    sketch.wood(0, size - beam - 4, size, beam, kWood.darker(0.06));
    sketch.outline(Sketch::box(1, 2, size - 2, size - 5, 3), 1.6, kInk);
    sketch.goldBorder(Sketch::box(beam + 3, beam + 3, inside - 6, inside - 6, 4), 2.2);
    for (const double x : {12.0, size - 12})
        for (const double y : {12.0, size - 14}) cornerLeaves(sketch, {x, y}, {size / 2, size / 2});
}

void drawLetter(Sketch& sketch, Details&) {
    const double width = sketch.width(), height = sketch.height();
    const Sketch::Shape sheet = sketch.uneven(Sketch::box(5, 4, width - 10, height - 12, 4), 1.8);
    shadow(sketch, sheet, 4);
    sketch.paper(sheet, kPaper.lighter(0.2));
    sketch.outline(sheet, 1.3, kInk.with(0.7));
    sketch.goldBorder(Sketch::box(15, 14, width - 30, height - 32, 7), 1.6);
}

void drawSlip(Sketch& sketch, Details&) {
    const Sketch::Shape slip =
        sketch.uneven(Sketch::box(3, 2, sketch.width() - 6, sketch.height() - 7, 3), 0.9);
    shadow(sketch, slip, 2.5);
    sketch.paper(slip, kPaper.lighter(0.55));
    sketch.outline(slip, 1.1, kInk.with(0.6));
}

void drawRibbon(Sketch& sketch, Details&) {
    const double width = sketch.width(), height = sketch.height();
    for (const bool right : {false, true}) {
        const auto x = [&](double fromEnd) { return right ? width - fromEnd : fromEnd; };
        const Sketch::Shape tail = {{x(2), 14},
                                    {x(20), 13},
                                    {x(40), 14},
                                    {x(40), height - 2},
                                    {x(20), height - 3},
                                    {x(2), height - 2},
                                    {x(13), height / 2 + 6}};
        sketch.wash(tail, kCloth.darker(0.25));
        sketch.fill({{x(26), height - 10}, {x(40), height - 10}, {x(40), height - 3}}, kCloth.darker(0.6));
    }
    const Sketch::Shape band = Sketch::box(26, 3, width - 52, height - 13, 1);
    sketch.wash(band, kCloth);
    sketch.outline(band, 1.4, kInk.with(0.8));
    for (const double y : {8.0, height - 15})
        sketch.goldLine({{30, y}, {width / 2, y}, {width - 30, y}}, 1.5);
}

void drawInput(Sketch& sketch, Details&) {
    const double width = sketch.width(), height = sketch.height();
    const Sketch::Shape hollow = Sketch::box(7, 7, width - 14, height - 14, 2);
    sketch.wood(1, 1, width - 2, height - 2, kWood.darker(0.15));
    sketch.outline(Sketch::box(1, 1, width - 2, height - 2, 3), 1.4, kInk);
    sketch.paper(hollow, kPaper.lighter(0.35));
    innerShade(sketch, 7, 7, width - 14, 7);
    sketch.goldBorder(hollow, 1.5);
}

void drawButton(Sketch& sketch, Details& details) {
    const Paint wood = details.paint("wood", kWood);
    const bool pressed = details.has("pressed");
    const double down = pressed ? 2 : 0, width = sketch.width() - 6, height = sketch.height() - 8;
    const Sketch::Shape edge = Sketch::box(3, 2 + down, width, height, 6);
    if (!pressed) shadow(sketch, edge, 4);
    sketch.wood(3, 2 + down, width, height, pressed ? wood.darker(0.22) : wood, 6.5);
    sketch.fade(Sketch::box(5, 4 + down, width - 4, height * 0.4, 4), {0, 4},
                {0xfff0c0, pressed ? 0.05 : 0.3}, {0, 4 + height * 0.4}, {0xfff0c0, 0});
    sketch.outline(edge, 1.8, kInk);
    sketch.goldBorder(Sketch::box(8, 7 + down, width - 10, height - 10, 4), 1.7);
}

}  // namespace

const std::vector<Recipe> kFrameRecipes = {
    {"board", 0, drawBoard},   {"letter", 0, drawLetter}, {"slip", 0, drawSlip},
    {"ribbon", 0, drawRibbon}, {"input", 0, drawInput},   {"button", 0, drawButton},
};

}  // namespace drawings
