#include "game/data/guild/TAVGuild.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVGuild::toString() {
    return RecordText()
        .add("id", id)
        .add("name", name)
        .add("level", level)
        .add("stone", stone)
        .add("wood", wood)
        .add("money1", money1)
        .add("liveness", liveness)
        .add("notice", notice)
        .add("memberCount", memberCount)
        .add("masterName", masterName);
}

void TAVGuild::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    id = in.readInt();
    name = in.readUTF8wL();
    level = in.readSignedByte();
    stone = in.readInt();
    wood = in.readInt();
    money1 = in.readInt();
    liveness = in.readInt();
    notice = in.readUTF8wL();
    memberCount = in.readShort();
    masterName = in.readUTF8wL();
}
