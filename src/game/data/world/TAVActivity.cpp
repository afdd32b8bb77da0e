#include "game/data/world/TAVActivity.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVActivity::toString() {
    return RecordText()
        .add("id", id)
        .add("name", name)
        .add("info", info)
        .add("date", date)
        .add("mapId", mapId)
        .add("npcId", npcId)
        .add("level", level)
        .add("type", type);
}

void TAVActivity::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    id = in.readInt();
    name = in.readUTF8wL();
    info = in.readUTF8wL();
    date = in.readUTF8wL();
    mapId = in.readInt();
    npcId = in.readInt();
    level = in.readShort();
    type = in.readSignedByte();
}
