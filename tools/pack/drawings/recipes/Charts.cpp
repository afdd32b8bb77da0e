/*
 * Draws two explanatory pictures, a ring of four callings that beat one another and a list of
 * candle effects, and offers them as recipes. Each drawing function walks a constant table and
 * turns the row index into a position, an angle on the ring or a row height, so the order of a
 * table decides the layout. The recipe table at the end is what ties a name to each function.
 */
#include <cmath>
#include <numbers>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"
#include "tools/pack/drawings/recipes/Icon.h"

// Pictures that explain something.
namespace drawings {

namespace {

using std::numbers::pi;

/// Clockwise from the top, each has the better of the next: spells pass through armour, armour stops fists,
/// quick feet dodge arrows, and arrows are faster than spells.
const std::vector<std::vector<std::string>> kCallings = {
    {"shows=staff", "make=star", "ground=#98a8d8", "text=法师"},
    {"shows=sword", "make=maple", "ground=#e0987a", "text=战士"},
    {"shows=gauntlet", "make=maple", "ground=#f0c078", "text=侠客"},
    {"shows=bow", "make=dew", "ground=#a8c088", "text=猎人"},
};

constexpr Spot kMiddle{100, 100};
constexpr double kReach = 66;  // from the middle to the callings

// Angle 0 is the top and angles grow clockwise, because y is subtracted: 0 gives (100, 34) and pi
// / 2 gives (166, 100). Angles past a full turn wrap round by themselves.
Spot onRing(double angle, double reach = kReach) {
    return {kMiddle.x + reach * std::sin(angle), kMiddle.y - reach * std::cos(angle)};
}

/// Follows the ring clockwise, and grows wider on the way to its head.
void drawArrow(Sketch& sketch, double from, double to) {
    // The span from start to tip must exceed the 0.2 radians kept for the head, or the shaft would
    // run backwards.
    constexpr int kSteps = 6;
    constexpr double kTail = 1.5, kNeck = 4.2, kHead = 10;
    const double neck = to - 0.2;
    Sketch::Shape outer, inner;
    for (int i = 0; i <= kSteps; ++i) {
        // The cast keeps the division from truncating to 0 before the last step. Halfway, half is
        // 2.85, so the edges lie at radii 68.85 and 63.15.
        const double part = static_cast<double>(i) / kSteps, half = kTail + (kNeck - kTail) * part;
        outer.push_back(onRing(from + (neck - from) * part, kReach + half));
        inner.push_back(onRing(from + (neck - from) * part, kReach - half));
    }
    // Must come before outer is copied into arrow, or the copy would miss its sharp ends.
    outer.front().sharp = outer.back().sharp = inner.front().sharp = inner.back().sharp = true;

    Sketch::Shape arrow = outer;
    for (Spot corner : {onRing(neck, kReach + kHead), onRing(to), onRing(neck, kReach - kHead)}) {
        corner.sharp = true;
        arrow.push_back(corner);
    }
    // Reversed, so the outline returns from head to tail as one loop without crossing itself.
    arrow.insert(arrow.end(), inner.rbegin(), inner.rend());
    inked(sketch, arrow, kCloth.lighter(0.1), 2);
}

void drawRivals(Sketch& sketch, Details&) {
    const double quarter = pi / 2, besideBadge = 0.5;
    for (size_t i = 0; i < kCallings.size(); ++i) {
        // The first arrow runs from 0.5 to about 1.07, leaving 0.5 radians free beside both badge
        // centres. The last one ends just short of the top, closing the cycle.
        const double angle = quarter * static_cast<double>(i);
        drawArrow(sketch, angle + besideBadge, angle + quarter - besideBadge);
    }
    sketch.rim(0.8, kInk.darker(0.3));
    sketch.shadow(0, 1.2, 1.4, kNight.with(0.4));

    for (size_t i = 0; i < kCallings.size(); ++i) {
        Details calling(kCallings[i]);
        shownWithin(sketch, "badge", calling, onRing(quarter * static_cast<double>(i)), 62);
    }
    mapleLeaf(sketch, {kMiddle.x, kMiddle.y - 9}, 15, 0.2, kRed[2]);
    const Paint ink = kInk.lighter(0.08);
    sketch.letters("箭头指着谁", {kMiddle.x, kMiddle.y + 11}, {8.5, ink, ink, kPaper, 0});
    sketch.letters("谁就要小心", {kMiddle.x, kMiddle.y + 22}, {8.5, ink, ink, kPaper, 0});
}

/// What a candle looks like among the buffs, and what its light does.
struct Candle {
    std::vector<std::string> sign;
    std::string name;
    std::string effect;
};

const std::vector<Candle> kCandles = {
    {{"shows=sword", "ground=#a8482c"}, "勇气烛光", "物攻提高"},
    {{"shows=star", "ground=#5a4f9a"}, "智慧烛光", "魔攻提高"},
    {{"shows=shield", "ground=#4a6a4a"}, "守护烛光", "物防提高"},
    {{"shows=heart", "ground=#a8623c"}, "暖心烛光", "生命提高"},
};

void drawCandles(Sketch& sketch, Details&) {
    constexpr double kSign = 26, kFirstRow = 56, kRow = 32;
    const Paint ink = kInk.lighter(0.08);
    const auto write = [&](const std::string& text, Spot centre, double size) {
        sketch.letters(text, centre, {size, ink, ink, kPaper, 0});
    };
    for (size_t i = 0; i < kCandles.size(); ++i) {
        Details sign(kCandles[i].sign);
        shownWithin(sketch, "skill", sign, {36, kFirstRow + kRow * static_cast<double>(i)}, kSign);
    }
    sketch.shadow(0, 1, 1.2, kNight.with(0.4));

    write("香薰蜡烛点上以后，", {100, 14}, 10);
    write("你和宠物都会得到增益。", {100, 29}, 10);
    for (size_t i = 0; i < kCandles.size(); ++i) {
        // Same formula as for the signs, giving 56, 88, 120 and 152, so words and sign share a
        // row. A fifth candle would land at 184, among the closing lines.
        const double y = kFirstRow + kRow * static_cast<double>(i);
        write(kCandles[i].name, {84, y}, 12);
        write(kCandles[i].effect, {150, y}, 12);
    }
    write("蜡烛越好，增益越多，时间越长。", {100, 180}, 9);
    write("同一种烛光，只有最好的算数。", {100, 194}, 9);
}

}  // namespace

const std::vector<Recipe> kChartRecipes = {
    {"rivals", 200, drawRivals},
    {"candles", 200, drawCandles},
};

}  // namespace drawings
