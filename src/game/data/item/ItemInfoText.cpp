#include "game/data/item/ItemInfoText.h"

#include <utility>

#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/data/item/TAVPower.h"
#include "platform/engine/base/Log.h"

namespace {

std::string powerText(int type, int value) {
    return "+" + engine::formatted(TAVPower::getPowerValue(type).c_str(), value) +
           TAVPower::getPowerLable(type);
}

/// `note` adds to the line of a kind of bonus.
template <class Note>
std::string powerLines(const TAVPlayerItem* item, Note note) {
    if (!item) return "";
    const TAVItem* row = item->getItem();
    const std::pair<int, int> powers[] = {
        {row->value1, row->value2}, {row->value3, row->value4}, {row->value5, row->value6}};
    std::string lines;
    for (const auto& [type, value] : powers) {
        const std::string line = engine::formatted(TAVPower::getPowerInfoText(type).c_str(), value,
                                                   row->getImprovedPowerValue(item->improveLevel, type));
        if (!line.empty()) lines += line + note(*row, type) + "\n";
    }
    return lines;
}

}  // namespace

std::string ItemInfoText::getPowerText(const TAVPlayerItem* item) {
    return powerLines(item, [](const TAVItem&, int) { return ""; });
}

std::string ItemInfoText::getPowerTextWithNextLevel(const TAVPlayerItem* item) {
    return powerLines(item, [item](const TAVItem& row, int type) -> std::string {
        const int next = item->improveLevel + 1;
        if (next > row.getMaxImprovedLV()) return "";
        return engine::formatted(" -> (+%d)", row.getImprovedPowerValue(next, type));
    });
}

std::string ItemInfoText::getGemText(const TAVPlayerItem* item, int socket) {
    if (!item) return "NULL item";
    const TAVItem* gem = item->getGemObj(socket);
    if (!gem) return "(未镶嵌)";
    std::string text = "（";
    if (gem->value1 > 0) text += powerText(gem->value1, gem->value2) + ",";
    if (gem->value3 > 0) text += powerText(gem->value3, gem->value4);
    return text + "）";
}

std::string ItemInfoText::getAllGemsText(const TAVPlayerItem* item) {
    std::string text = "宝石：";
    for (int socket = 0; socket < TAVPlayerItem::GEM_SLOTS; ++socket) text += getGemText(item, socket);
    return text;
}
