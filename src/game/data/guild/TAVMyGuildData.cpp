#include "game/data/guild/TAVMyGuildData.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVMyGuildData::toString() {
    return RecordText().add("id", id).add("name", name).add("title", title);
}

void TAVMyGuildData::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    id = in.readInt();
    name = in.readUTF8wL();
    title = in.readSignedByte();
}
