#include "game/data/item/ItemInfoText.h"

#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/data/item/TAVPower.h"
#include "platform/engine/base/Log.h"

namespace {

std::string powerText(int type, int value) {
    return "+" + engine::formatted(TAVPower::getPowerValue(type).c_str(), value) +
           TAVPower::getPowerLable(type);
}

}  // namespace

std::string ItemInfoText::getGemText(const TAVPlayerItem* item, int socket) {
    if (!item) return "NULL item";
    const TAVItem* gem = item->getGemObj(socket);
    if (!gem) return "(未镶嵌)";
    std::string text = "（";
    if (gem->value1 > 0) text += powerText(gem->value1, gem->value2) + ",";
    if (gem->value3 > 0) text += powerText(gem->value3, gem->value4);
    return text + "）";
}
