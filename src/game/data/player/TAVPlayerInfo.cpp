/*
 * Reads another player's details from a block of bytes and turns them into text, which leaves out
 * petList.
 */
#include "game/data/player/TAVPlayerInfo.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVPlayerInfo::toString() {
    return RecordText()
        .add("name", name)
        .add("flag", flag)
        .add("job", job)
        .add("sex", sex)
        .add("level", level)
        .add("hpValue", hpValue)
        .add("atkType", atkType)
        .add("attackValue", attackValue)
        .add("speedValue", speedValue);
}

void TAVPlayerInfo::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    name = in.readUTF8wL();
    flag = in.readByte();
    job = in.readSignedByte();
    sex = in.readSignedByte();
    level = in.readShort();
    hpValue = in.readInt();
    atkType = in.readSignedByte();
    attackValue = in.readInt();
    speedValue = in.readInt();
    // Without this, a second read into the same object would add to the old pets.
    petList.clear();
    // A count byte comes first, then an int and a short for each pet; a count of 0 leaves the list
    // empty.
    for (int left = in.readByte(); left > 0; --left) {
        const int32_t model = in.readInt();
        petList.push_back({model, in.readShort()});
    }
}
