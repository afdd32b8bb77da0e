/*
 * Turns codes and numbers of the game's data into Chinese labels, looks up texts by key and fills
 * in bracketed macros. The label functions keep no state: they index the arrays below, so an
 * entry's position is its code and must not shift. getText alone goes through the instance, which
 * parses its table once, on first use.
 */
#include "game/data/tables/TAVText.h"

#include <cstdlib>
#include <iterator>

#include "engine/util/QVStringUtil.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/TAVTextLoader.h"
#include "platform/engine/base/Log.h"

namespace {

/// The label with this index; "" outside the list.
template <size_t Count>
std::string labelAt(const char* const (&labels)[Count], int number) {
    return number >= 0 && number < static_cast<int>(Count) ? labels[number] : "";
}

constexpr const char* ITEM_CLASSES[] = {"",     "武器", "护甲",   "",         "材料",
                                        "宝石", "宝箱", "消耗品", "任务物品", "其它"};

// Empty entries hold the places of codes without a label: 26 to 29 are blank so that the last
// label stays at 30.
constexpr const char* SKILL_RANGES[] = {
    "",
    "任意单个人",
    "任意一列3个",
    "任意一列5个",
    "任意一行",
    "任意十字",
    "任意一方全部",
    "自己一个人",
    "自己所在一列3个",
    "自己所在一列5个",
    "自己所在一行",
    "自己所在十字",
    "自己所在全部",
    "队伍单个人",
    "队伍一列3个",
    "队伍一列5个",
    "队伍一行",
    "队伍十字",
    "队伍全部",
    "敌方单个人",
    "敌方一列3个",
    "敌方一列5个",
    "敌方一行",
    "敌方十字",
    "敌方全部",
    "双方全部",
    "",
    "",
    "",
    "",
    "可捕捉的目标",
};

constexpr const char* SKILL_USES[] = {"", "伤害", "治疗", "辅助"};

constexpr const char* GUILD_BUILDINGS[] = {"", "主城", "商店", "技能所", "副本", "战场"};

// Each label is for two types of buff: an amount, then a share
constexpr const char* BUFFED_VALUES[] = {"物理攻击", "魔法攻击", "物理防御", "魔法防御", "最大生命", "爆击",
                                         "躲闪",     "命中",     "强韧",     "出手速度", "HP"};
// 2 * 11 + 1 = 23: types 1 to 22 are pairs for the 11 values, 23 to 27 index BUFF_EFFECTS. One
// more label in BUFFED_VALUES would move the effects up by two.
constexpr int FIRST_BUFF_EFFECT = 2 * static_cast<int>(std::size(BUFFED_VALUES)) + 1;
constexpr const char* BUFF_EFFECTS[] = {"吸血", "增加生命值", "增加一个状态或多个状态",
                                        "消除一个状态或多个状态", "调息"};

}  // namespace

TAVText* TAVText::instance() {
    static TAVText text;
    return &text;
}

TAVText::TAVText() : m_loader(TAVTextLoader::loadWithFile("test/strings.xml")) {}

const char* TAVText::getText(const std::string& key) {
    const TAVTextLoader* loader = instance()->m_loader;
    // The loader is null if the file could not be loaded; then every key gives null.
    return loader ? loader->getCString(key) : nullptr;
}

std::string TAVText::getItemClassText(const TAVItem* item) {
    if (!item) return "";
    const int itemClass = static_cast<int>(item->getItemClass());
    engine::log("[ZDebug] (%s at line:%d): %d (%s)", __func__, __LINE__, itemClass, __FILE__);
    return labelAt(ITEM_CLASSES, itemClass);
}

std::string TAVText::getSkillRangeText(int8_t range) {
    return labelAt(SKILL_RANGES, range);
}

std::string TAVText::getUseTypeText(int8_t useType) {
    return labelAt(SKILL_USES, useType);
}

std::string TAVText::getGuildBuildingNameByID(int id) {
    return labelAt(GUILD_BUILDINGS, id);
}

std::string TAVText::getHourMinTimeText(int minutes) {
    // A negative time leaves both parts at 0 or below, so it gives "", as 0 does.
    const int hours = minutes / 60;
    const int rest = minutes % 60;
    std::string text;
    if (hours > 0) text += std::to_string(hours) + "小时";
    if (rest > 0) text += std::to_string(rest) + "分钟";
    return text;
}

std::string TAVText::getBuffText(int16_t type, int value) {
    if (value == 0) return "";
    if (type == 0) return "无";
    // Negative types must leave here too, before they index BUFFED_VALUES; labelAt gives "" for
    // them.
    if (type < 0 || type >= FIRST_BUFF_EFFECT) return labelAt(BUFF_EFFECTS, type - FIRST_BUFF_EFFECT);

    // Widened first, as the lowest int has no positive counterpart in 32 bits.
    const int64_t amount = std::abs(int64_t{value});
    // Types 3 and 4 share index 1. Type 4 with -1550 gives "减少15%魔法攻击": the division drops the
    // remainder.
    const char* label = BUFFED_VALUES[(type - 1) / 2];
    const bool isShare = type % 2 == 0;
    return (value < 0 ? "减少" : "增加") +
           (isShare ? std::to_string(amount / 100) + "%" : std::to_string(amount)) + label;
}

std::vector<std::string> TAVText::findMacroInDesc(const std::string& text) {
    return QVStringUtil::findMatchPatterns("\\[.*?\\]", text);
}

std::string TAVText::replaceMacro(const std::string& text, const std::map<std::string, std::string>& values) {
    std::string result = text;
    // The list comes from the original text, so brackets inside an inserted value add no macros to
    // it.
    for (const std::string& macro : findMacroInDesc(text)) {
        const auto value = values.find(macro);
        result = QVStringUtil::replaceStr(result, macro, value == values.end() ? "" : value->second);
    }
    return result;
}
