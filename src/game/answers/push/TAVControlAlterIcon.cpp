/*
 * Writes one icon slot of a character on the map and redraws the sprite if that changed anything.
 * An unknown model, or one whose data is no TAVBasePlayer, is left alone.
 */
#include "game/answers/push/TAVControlAlterIcon.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/player/TAVBasePlayer.h"
#include "game/world/CModel.h"
#include "game/world/CWorld.h"

std::string TAVControlAlterIcon::toString() {
    return RecordText("AlterIcon " + TAVControl::toString())
        .add("modelID", modelID)
        .add("slot", slot)
        .add("value", value);
}

void TAVControlAlterIcon::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    modelID = in->readInt();
    slot = in->readByte();
    value = in->readInt();
}

void TAVControlAlterIcon::execute() {
    CModel* model = CWorld::instance()->getModel(modelID);
    auto* player = model ? dynamic_cast<TAVBasePlayer*>(model->getData()) : nullptr;
    if (!player) return;
    // Read before set(), or the comparison would always find equal values. A slot that goes from 5
    // to 5 costs no sprite refresh; from 5 to 6 it does.
    const int32_t before = player->m_icon.get(slot);
    player->m_icon.set(slot, value);
    if (before != value) model->refreshSpriteByIcon(player->m_icon);
}
