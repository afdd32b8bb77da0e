/*
 * Shows the level-up effect for the player or a pet, then refreshes the player panel. The value
 * read from the block appears only in the text form.
 */
#include "game/answers/push/TAVControlLevelUpInfo.h"

#include "engine/util/QVDataBlock.h"
#include "game/answers/push/PlayerPanel.h"
#include "game/data/RecordText.h"
#include "game/view/widget/Effects.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlLevelUpInfo::toString() {
    return RecordText("LevelUpInfo " + TAVControl::toString()).add("kind", kind).add("value", value);
}

void TAVControlLevelUpInfo::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    kind = in->readByte();
    value = in->readInt();
}

void TAVControlLevelUpInfo::execute() {
    log("TAVControlLevelUpInfo::execute");
    // Kind 2 gives true for both arguments below, and any other kind gives false.
    const bool isPet = kind == Pet;
    Effects::showLevelup(isPet, isPet);  // a pet's banner comes after the player's
    updatePlayerPanel();
}
