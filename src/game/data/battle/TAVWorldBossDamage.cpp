#include "game/data/battle/TAVWorldBossDamage.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVWorldBossDamage::toString() {
    return RecordText()
        .add("rank", rank)
        .add("playerID", playerID)
        .add("name", name)
        .add("level", level)
        .add("job", job)
        .add("sex", sex)
        .add("damage", damage);
}

void TAVWorldBossDamage::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    rank = in.readShort();
    playerID = in.readInt();
    name = in.readUTF8wL();
    level = in.readSignedByte();
    job = in.readSignedByte();
    sex = in.readSignedByte();
    damage = in.readInt();
}
