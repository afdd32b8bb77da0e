/*
 * Reads the ids of newly learned formulas and appends them to the own player's list. Without
 * player data nothing is stored.
 */
#include "game/answers/push/TAVControlItemFormula.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/player/TAVPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlItemFormula::toString() {
    return RecordText("ItemFormula " + TAVControl::toString()).add("op", op);
}

void TAVControlItemFormula::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    op = in->readByte();
    // Any other op leaves the list empty, so the insert in execute adds nothing.
    if (op == Learn) in->readIntList(formulaList);
}

void TAVControlItemFormula::execute() {
    log("TAVControlItemFormula::execute");
    TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (player)
        player->m_formulaList.insert(player->m_formulaList.end(), formulaList.begin(), formulaList.end());
}
