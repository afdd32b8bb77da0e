#include "game/data/battle/TAVBattleLog.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVBattleLog::toString() {
    return RecordText()
        .add("id", id)
        .add("actor", actor)
        .add("actorName", actorName)
        .add("actorRank", actorRank)
        .add("target", target)
        .add("targetName", targetName)
        .add("targetRank", targetRank)
        .add("result", result)
        .add("time", time);
}

void TAVBattleLog::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    id = in.readInt();
    actor = in.readInt();
    actorName = in.readUTF8wL();
    actorRank = in.readInt();
    target = in.readInt();
    targetName = in.readUTF8wL();
    targetRank = in.readInt();
    result = in.readSignedByte();
    time = in.readInt();
}
