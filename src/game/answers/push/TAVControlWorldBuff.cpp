/*
 * Gives the own player a pushed world buff or takes one away by its id.
 */
#include "game/answers/push/TAVControlWorldBuff.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/player/TAVPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlWorldBuff::toString() {
    return RecordText("WorldBuff " + TAVControl::toString())
        .add("op", op)
        .add("worldBuffID", worldBuffID)
        .add("count", count);
}

void TAVControlWorldBuff::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    op = in->readByte();
    // The payload depends on op: Add holds the whole buff, Remove an id, and Count an id followed
    // by a number, which must be read in that order.
    if (op == Add) worldBuff = in->readObject<TAVWorldBuff>();
    if (op == Remove || op == Count) worldBuffID = in->readInt();
    if (op == Count) count = in->readInt();
}

void TAVControlWorldBuff::execute() {
    log("TAVControlWorldBuff::execute");
    TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    // A buff that couldn't be read is null and isn't added.
    if (op == Add && worldBuff) player->addWorldBuff(worldBuff);
    if (op == Remove) player->removeWorldBuff(worldBuffID);
}
