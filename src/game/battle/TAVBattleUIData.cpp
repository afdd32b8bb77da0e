/*
 * Makes, copies and prints the entries of the battle menu.
 */
#include "game/battle/TAVBattleUIData.h"

#include <utility>

#include "game/data/RecordText.h"

TAVBattleUIData* TAVBattleUIData::create(int actionType, int32_t actionArg, int8_t target) {
    // The new object is autoreleased, so whoever wants to keep it must hold a reference.
    auto* data = engine::autoreleased(new TAVBattleUIData);
    data->actionType = actionType;
    data->actionArg = actionArg;
    data->target = target;
    return data;
}

void TAVBattleUIData::setWithData(const TAVBattleUIData& other) {
    // The whole object is copied and roundsLeft is put back afterwards, so a field added later is
    // copied without a change here.
    const int ownRoundsLeft = roundsLeft;
    *this = other;
    roundsLeft = ownRoundsLeft;
}

std::string TAVBattleUIData::toString() const {
    return RecordText()
        .add("actionType", actionType)
        .add("actionArg", actionArg)
        .add("target", target)
        .add("targetRange", targetRange)
        .add("isOffensive", isOffensive)
        .add("name", name)
        .add("desc", desc)
        .add("attrInfo", attrInfo)
        .add("attackType", attackType)
        .add("iconType", iconType)
        .add("iconValue", iconValue)
        .add("count", count);
}
