#include "game/data/battle/TAVBattleSetting.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

void TAVBattleSetting::setSkillID(int index, int32_t skillId) {
    if (index >= 0 && index < SlotCount) skillIdList[index] = skillId;
}

std::string TAVBattleSetting::toString() {
    RecordText text;
    for (int32_t skill : skillIdList) text.add("skillId", skill);
    return text;
}

void TAVBattleSetting::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    fromBytes(in);
}

void TAVBattleSetting::fromBytes(QVDataBlock& in) {
    for (int32_t& skill : skillIdList) skill = in.readInt();
}
