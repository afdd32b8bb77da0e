#include "game/data/social/TAVMember.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVMember::toString() {
    return RecordText()
        .add("playerId", playerId)
        .add("name", name)
        .add("level", level)
        .add("job", job)
        .add("sex", sex)
        .add("leader", leader);
}

void TAVMember::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    playerId = in.readInt();
    name = in.readUTF8wL();
    level = in.readShort();
    job = in.readByte();
    sex = in.readByte();
    leader = in.readBool();
}
