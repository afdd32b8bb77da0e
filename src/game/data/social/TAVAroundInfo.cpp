/*
 * Reads an entry of the list of nearby players and turns it into text, which leaves out the icon.
 */
#include "game/data/social/TAVAroundInfo.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "platform/engine/base/Log.h"

std::string TAVAroundInfo::toString() {
    return RecordText()
        .add("playerId", playerId)
        .add("name", name)
        .add("level", level)
        .add("job", job)
        .add("ladderRank", ladderRank)
        .add("status", status)
        .add("extra", extra);
}

void TAVAroundInfo::fromBytes(const uint8_t* bytes, uint32_t length) {
    engine::log("TAVAroundInfo::fromByte: size=%u", length);
    QVDataBlock in(bytes, length);
    playerId = in.readInt();
    name = in.readUTF8wL();
    level = in.readShort();
    job = in.readSignedByte();
    ladderRank = in.readShort();
    status = in.readSignedByte();
    extra = in.readByte();
    // The icon reads itself from the same block, from where the fields above have stopped, so it
    // must stay last.
    icon.fromBytes(in);
}
