#include "game/data/battle/TAVBattleRecord.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVBattleRecord::toString() {
    return RecordText().add("active", active).add("win", win).add("name", name).add("battleID", battleID);
}

void TAVBattleRecord::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    active = in.readSignedByte();
    win = in.readSignedByte();
    name = in.readUTF8wL();
    battleID = in.readInt();
}
