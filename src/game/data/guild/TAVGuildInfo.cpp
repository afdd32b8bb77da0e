#include "game/data/guild/TAVGuildInfo.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVGuildInfo::toString() {
    return RecordText().add("id", id).add("name", name).add("level", level).add("rank", rank);
}

void TAVGuildInfo::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    id = in.readInt();
    name = in.readUTF8wL();
    level = in.readSignedByte();
    rank = in.readInt();
}
