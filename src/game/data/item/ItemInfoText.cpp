/*
 * Builds the texts that describe an item's bonuses and gems. The bonus texts share one loop,
 * powerLines, which asks a callback for the line of each bonus; the callbacks differ in how they
 * show improvement. Gem texts are put together from the value pairs of the gem in each socket.
 */
#include "game/data/item/ItemInfoText.h"

#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/data/item/TAVPower.h"
#include "platform/engine/base/Log.h"

namespace {

std::string powerText(int type, int value) {
    return "+" + engine::withNumbers(TAVPower::getPowerValue(type), {value}) + TAVPower::getPowerLable(type);
}

/// `textOf` gets each kind of bonus with its amount.
template <class Text>
std::string powerLines(const TAVItem& item, Text textOf) {
    std::string lines;
    for (const auto& [type, value] : item.getBonuses()) {
        const std::string line = textOf(type, value);
        // A bonus without a text leaves no blank line.
        if (!line.empty()) lines += line + "\n";
    }
    return lines;
}

// Fills the format with two numbers: the basic value, then what the item's present improvement
// level adds.
std::string improvedLine(const TAVPlayerItem& item, int type, int value) {
    return engine::withNumbers(TAVPower::getPowerInfoText(type),
                               {value, item.getItem()->getImprovedPowerValue(item.improveLevel, type)});
}

}  // namespace

std::string ItemInfoText::getPowerText(const TAVItem& item, PowerFormat format) {
    return powerLines(item,
                      [format](int type, int value) { return engine::withNumbers(format(type), {value}); });
}

std::string ItemInfoText::getPowerText(const TAVPlayerItem* item) {
    if (!item) return "";
    return powerLines(*item->getItem(),
                      [item](int type, int value) { return improvedLine(*item, type, value); });
}

std::string ItemInfoText::getPowerTextWithNextLevel(const TAVPlayerItem* item) {
    if (!item) return "";
    const TAVItem& row = *item->getItem();
    const int next = item->improveLevel + 1;
    return powerLines(row, [&](int type, int value) {
        const std::string line = improvedLine(*item, type, value);
        // At the highest level there is no next one, so the line stays as it is. Below it, an item
        // at level 4 gets the value of level 5 after the arrow.
        if (line.empty() || next > row.getMaxImprovedLV()) return line;
        return line + engine::formatted(" -> (+%d)", row.getImprovedPowerValue(next, type));
    });
}

std::string ItemInfoText::getGemText(const TAVPlayerItem* item, int socket) {
    if (!item) return "NULL item";
    const TAVItem* gem = item->getGemObj(socket);
    if (!gem) return "(未镶嵌)";
    std::string text = "（";
    // A gem holds up to two bonuses, value1 and value3 being the types and value2 and value4 the
    // amounts. A type of 0 or less means no bonus.
    if (gem->value1 > 0) text += powerText(gem->value1, gem->value2) + ",";
    if (gem->value3 > 0) text += powerText(gem->value3, gem->value4);
    return text + "）";
}

std::string ItemInfoText::getAllGemsText(const TAVPlayerItem* item) {
    std::string text = "宝石：";
    for (int socket = 0; socket < TAVPlayerItem::GEM_SLOTS; ++socket) text += getGemText(item, socket);
    return text;
}
