/*
 * Reads the reward of a battle and prints its single numbers; the item list and the pets'
 * experience are left out of the log line.
 */
#include "game/data/battle/TAVBattleReward.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVBattleReward::toString() {
    return RecordText()
        .add("playerExp", playerExp)
        .add("money2", money2)
        .add("money3", money3)
        .add("fame", fame)
        .add("devote", devote);
}

void TAVBattleReward::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    playerExp = in.readInt();
    money2 = in.readInt();
    money3 = in.readInt();
    itemList = TAVItemCount::readList(in);
    fame = in.readInt();
    // No count precedes these values, so PetCount alone decides where devote begins.
    petExp = in.readIntArray(PetCount);
    devote = in.readInt();
}
