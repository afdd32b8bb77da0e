#include "game/data/player/TAVLevelUpInfo.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVLevelUpInfo::toString() {
    return RecordText()
        .add("level", level)
        .add("str", str)
        .add("con", con)
        .add("agi", agi)
        .add("wil", wil)
        .add("ilt", ilt);
}

void TAVLevelUpInfo::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    level = in.readInt();
    str = in.readInt();
    con = in.readInt();
    agi = in.readInt();
    wil = in.readInt();
    ilt = in.readInt();
    skillList.clear();
    in.readIntList(skillList);
}
