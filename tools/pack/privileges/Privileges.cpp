/*
 * Draws a picture for each VIP level that lists what it offers beyond level 0. drawPrivileges
 * turns the tables into a temporary database, reads the levels back and has drawLevel make one
 * page after another. The lines come from privilegesOf, which compares a level with level 0 column
 * by column, so the table needs rows for 0 as well as for the levels drawn.
 */
#include "tools/pack/privileges/Privileges.h"

#include <algorithm>
#include <span>
#include <stdexcept>

#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/recipes/Icon.h"

namespace privileges {

namespace {

namespace fs = std::filesystem;
using drawings::Sketch;

// Cells are text: the level is compared as written, so "01" is not 1, and the first row that
// matches counts. A missing level throws, as does a cell that doesn't start with a number.
int valueOf(int level, const std::string& column, const pack::Table& levels) {
    for (const std::vector<std::string>& row : levels.rows)
        if (row.at(levels.column("level")) == std::to_string(level))
            return std::stoi(row.at(levels.column(column)));
    throw std::out_of_range("there is no VIP level " + std::to_string(level));
}

// A column of the table and the words that stand for it on the page. The order in the lists below
// is the order on the page.
struct Privilege {
    const char* column;
    const char* text;
};
constexpr Privilege kAbilities[] = {
    {"jumpMap", "地图传送"},
    {"sweepDungeon", "副本扫荡"},
    {"batchDonate", "一次捐献10次"},
    {"equipMake", "钻石补齐锻造材料"},
};
constexpr Privilege kTimesADay[] = {
    {"donateCount", "每天多捐献"},
    {"buyEnergyCount", "每天多买活力"},
};
constexpr Privilege kTries[] = {
    {"expDungeonCount", "经验"},
    {"money3DungeonCount", "银币"},
    {"materialDungeonCount", "材料"},
    {"formulaDungeonCount", "图纸"},
};
constexpr Privilege kCards[] = {
    {"storyDungeonRewardCount", "剧情"},
    {"trialDungeonRewardCount", "试炼"},
    {"activityDungeonRewardCount", "活动"},
    {"heroDungeonRewardCount", "精英"},
};

void drawLevel(int level, const pack::Table& levels, const fs::path& picture) {
    constexpr int kWidth = 320, kHeight = 330;
    constexpr double kMedal = 64, kFirstLine = 92, kLastLine = 318, kWidestStep = 26;
    const drawings::Paint ink = drawings::kInk.lighter(0.08), cloth = drawings::kCloth;
    Sketch sketch(kWidth, kHeight, static_cast<unsigned>(level));
    drawings::Details medal({});
    drawings::shownWithin(sketch, "medal", medal, {62, 38}, kMedal);
    sketch.shadow(0, 1.5, 2, drawings::kNight.with(0.4));
    sketch.letters("VIP" + std::to_string(level), {178, 24},
                   {34, cloth.lighter(0.2), cloth, drawings::kPaper, 0});
    sketch.letters("累计充值" + std::to_string(valueOf(level, "rmb", levels)) + "元", {178, 56},
                   {16, ink, ink, drawings::kPaper, 0});

    const std::vector<std::string> lines = privilegesOf(level, levels);
    // Lines move closer only when they would pass the last one's place: 9 lines keep the step of
    // 26, 11 lines, the most there can be, get 22.6. A single line divides by zero, which gives
    // infinity, and the minimum is 26 again.
    const double step =
        std::min(kWidestStep, (kLastLine - kFirstLine) / static_cast<double>(lines.size() - 1));
    for (size_t i = 0; i < lines.size(); ++i)
        sketch.letters(lines[i], {160, kFirstLine + step * static_cast<double>(i)},
                       {17, ink, ink, drawings::kPaper, 0});
    if (!sketch.save(picture)) throw std::runtime_error("can't write " + picture.string());
}

}  // namespace

std::vector<std::string> privilegesOf(int level, const pack::Table& levels) {
    constexpr int kWithoutVip = 0;
    std::vector<std::string> lines;
    // The gain over level 0. Zero or less means that there is nothing to tell, so level 0 itself
    // gets an empty list.
    const auto more = [&](const char* column) {
        return valueOf(level, column, levels) - valueOf(kWithoutVip, column, levels);
    };
    // Adds two lines, the title and the counts in a row, or none at all if no count has grown.
    // Gains of 2 and 1 in the first two tries become "经验2次 银币1次".
    const auto addCounts = [&](const char* title, std::span<const Privilege> privileges, const char* unit) {
        std::string counts;
        for (const auto& [column, name] : privileges)
            if (more(column) > 0)
                counts += (counts.empty() ? "" : " ") + (name + std::to_string(more(column)) + unit);
        if (!counts.empty()) lines.insert(lines.end(), {title, counts});
    };

    if (more("battleSpeed") > 0)
        lines.push_back("战斗最快" + std::to_string(valueOf(level, "battleSpeed", levels)) + "倍速");
    // These are on or off, so the text goes without a number.
    for (const auto& [column, text] : kAbilities)
        if (more(column) > 0) lines.emplace_back(text);
    for (const auto& [column, text] : kTimesADay)
        if (more(column) > 0) lines.push_back(text + std::to_string(more(column)) + "次");
    addCounts("每天能多买的副本：", kTries, "次");
    addCounts("副本通关能多翻的牌：", kCards, "张");
    return lines;
}

void drawPrivileges(const fs::path& tables, const fs::path& pictures) {
    constexpr int kHighestLevel = 12;  // the window has a page for each
    const fs::path folder = pictures / "game/gui/panelResources/vip", database = folder / "table.db";
    pack::writeDatabase(tables, database);
    // Kept as a table of its own, so the file can be removed before the drawing starts and doesn't
    // stay among the pictures.
    const pack::Table levels = pack::readDatabase(database).at("tbl_vip");
    fs::remove(database);
    for (int level = 1; level <= kHighestLevel; ++level)
        drawLevel(level, levels, folder / ("vip" + std::to_string(level) + ".png"));
}

}  // namespace privileges
