#include <algorithm>
#include <cmath>
#include <numbers>
#include <sstream>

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

Spot onRing(double angle, double reach = kReach) {
    return {kMiddle.x + reach * std::sin(angle), kMiddle.y - reach * std::cos(angle)};
}

/// Follows the ring clockwise, and grows wider on the way to its head.
void drawArrow(Sketch& sketch, double from, double to) {
    constexpr int kSteps = 6;
    constexpr double kTail = 1.5, kNeck = 4.2, kHead = 10;
    const double neck = to - 0.2;
    Sketch::Shape outer, inner;
    for (int i = 0; i <= kSteps; ++i) {
        const double part = static_cast<double>(i) / kSteps, half = kTail + (kNeck - kTail) * part;
        outer.push_back(onRing(from + (neck - from) * part, kReach + half));
        inner.push_back(onRing(from + (neck - from) * part, kReach - half));
    }
    outer.front().sharp = outer.back().sharp = inner.front().sharp = inner.back().sharp = true;

    Sketch::Shape arrow = outer;
    for (Spot corner : {onRing(neck, kReach + kHead), onRing(to), onRing(neck, kReach - kHead)}) {
        corner.sharp = true;
        arrow.push_back(corner);
    }
    arrow.insert(arrow.end(), inner.rbegin(), inner.rend());
    inked(sketch, arrow, kCloth.lighter(0.1), 2);
}

void drawRivals(Sketch& sketch, Details&) {
    const double quarter = pi / 2, besideBadge = 0.5;
    for (size_t i = 0; i < kCallings.size(); ++i) {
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
        const double y = kFirstRow + kRow * static_cast<double>(i);
        write(kCandles[i].name, {84, y}, 12);
        write(kCandles[i].effect, {150, y}, 12);
    }
    write("蜡烛越好，增益越多，时间越长。", {100, 180}, 9);
    write("同一种烛光，只有最好的算数。", {100, 194}, 9);
}

/// The columns of the table of VIP levels that players notice, by their place in a row.
enum VipColumn {
    Level = 0,
    Yuan = 1,
    BattleSpeed = 2,
    JumpMap = 3,
    EquipMake = 4,
    BatchDonate = 6,
    SweepDungeon = 8,
    FirstCards = 9,
    FirstTries = 13,
    Energy = 17,
    Donations = 18,
    LadderFights = 19,
    kVipColumns = 21
};
using VipRow = std::vector<int>;

VipRow readVipRow(Details& details) {
    std::string text = details.word("row", "");
    std::ranges::replace(text, ',', ' ');
    std::istringstream words(text);
    VipRow row;
    for (int value = 0; words >> value;) row.push_back(value);
    if (row.size() != kVipColumns)
        throw std::runtime_error("row= takes a whole row of the table of VIP levels");
    return row;
}

/// "剧情2 试炼1", without those that are 0.
std::string counted(const VipRow& row, int first, const std::vector<std::string>& names) {
    std::string text;
    for (size_t i = 0; i < names.size(); ++i) {
        const int count = row.at(static_cast<size_t>(first) + i);
        if (count > 0) text += (text.empty() ? "" : " ") + names[i] + std::to_string(count);
    }
    return text;
}

std::vector<std::string> privileges(const VipRow& row) {
    const auto number = [&row](VipColumn column) { return std::to_string(row.at(column)); };
    std::vector<std::string> lines = {"战斗最快" + number(BattleSpeed) + "倍速"};
    if (row.at(JumpMap)) lines.back() += "，地图传送";
    if (row.at(SweepDungeon)) lines.emplace_back("副本扫荡");
    if (row.at(BatchDonate)) lines.back() += "，一次捐献10次";
    if (row.at(EquipMake)) lines.emplace_back("钻石补齐锻造材料");
    lines.push_back("每天多捐献" + number(Donations) + "次");
    lines.push_back("每天买活力" + number(Energy) + "次");
    lines.push_back("天榜每天挑战" + number(LadderFights) + "次");
    lines.push_back("副本每天多买几次：");
    lines.push_back(counted(row, FirstTries, {"经验", "银币", "材料", "图纸"}));
    lines.push_back("副本通关多翻几张牌：");
    lines.push_back(counted(row, FirstCards, {"剧情", "试炼", "活动", "英雄"}));
    return lines;
}

/// What a VIP level grants.
void drawPrivileges(Sketch& sketch, Details& details) {
    constexpr double kMedal = 64, kFirstLine = 92, kLastLine = 318, kSize = 17;
    const VipRow row = readVipRow(details);
    const Paint ink = kInk.lighter(0.08);
    Details medal({});
    shownWithin(sketch, "medal", medal, {62, 38}, kMedal);
    sketch.shadow(0, 1.5, 2, kNight.with(0.4));
    sketch.letters("VIP" + std::to_string(row.at(Level)), {178, 24},
                   {34, kCloth.lighter(0.2), kCloth, kPaper, 0});
    sketch.letters("累计充值" + std::to_string(row.at(Yuan)) + "元", {178, 56}, {16, ink, ink, kPaper, 0});

    const std::vector<std::string> lines = privileges(row);
    const double step = std::min(26.0, (kLastLine - kFirstLine) / static_cast<double>(lines.size() - 1));
    for (size_t i = 0; i < lines.size(); ++i)
        sketch.letters(lines[i], {160, kFirstLine + step * static_cast<double>(i)},
                       {kSize, ink, ink, kPaper, 0});
}

}  // namespace

const std::vector<Recipe> kChartRecipes = {
    {"rivals", 200, drawRivals},
    {"candles", 200, drawCandles},
    {"privileges", 320, drawPrivileges},
};

}  // namespace drawings
