#include "game/data/battle/TAVLadder.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVLadder::toString() {
    return RecordText()
        .add("rank", rank)
        .add("name", name)
        .add("level", level)
        .add("job", job)
        .add("sex", sex)
        .add("iconType", iconType)
        .add("iconPetId", iconPetId);
}

void TAVLadder::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    rank = in.readShort();
    name = in.readUTF8wL();
    level = in.readSignedByte();
    job = in.readByte();
    sex = in.readSignedByte();
    iconType = in.readSignedByte();
    iconPetId = in.readInt();
    petList.clear();
    in.readIntList(petList);
}
