/*
 * Reads points or a final result of a guild battle and copies them into the map's territory data.
 * A flag tells the readers of that data what is new. Without a map or battle data the push is
 * dropped.
 */
#include "game/answers/push/TAVControlGuildBattle.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlGuildBattle::toString() {
    return "GuildBattle " + TAVControl::toString();
}

void TAVControlGuildBattle::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    op = in->readByte();
    // Points brings 2 numbers and Result 4, which just fills the array. An unknown op reads none
    // and changes nothing in execute.
    const int count = op == Points ? 2 : op == Result ? 4 : 0;
    for (int i = 0; i < count; ++i) values[i] = in->readInt();
}

void TAVControlGuildBattle::execute() {
    log("TAVControlGuildBattle::execute");
    TAVMapInfo* map = CWorld::instance()->getTAVMapInfo();
    TAVGTerritory* battle = map ? map->guildBattleData.get() : nullptr;
    if (!battle) return;
    if (op == Points) {
        battle->points1 = values[0];
        battle->points2 = values[1];
        battle->pointsChanged = true;
    } else if (op == Result) {
        battle->result1 = values[0];
        battle->result2 = values[1];
        battle->result3 = values[2];
        battle->result4 = values[3];
        battle->resultReady = true;
    }
}
