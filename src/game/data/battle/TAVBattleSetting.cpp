/*
 * Reads and prints the skill slots, four ints in a row, and guards changes to them.
 */
#include "game/data/battle/TAVBattleSetting.h"

void TAVBattleSetting::setSkillID(int index, int32_t skillId) {
    if (index >= 0 && index < SlotCount) skillIdList[index] = skillId;
}

void TAVBattleSetting::fields(FieldVisitor& visit) {
    for (int32_t& skill : skillIdList) visit("skillId", skill);
}
