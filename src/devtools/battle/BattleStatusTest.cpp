/*
 * Fills five positions with fighters that have three statuses each, and lets a touch switch their
 * info. The touch that hides the info also gives the fighter on position 0 three random statuses.
 */
#include "devtools/battle/BattleStatusTest.h"

#include <algorithm>
#include <array>
#include <cstdlib>

#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleStatusLayer.h"
#include "platform/engine/base/Log.h"

namespace {

void setStatuses(TAVBattleModel& fighter, const std::array<int8_t, 3>& types) {
    // The copy covers only the first three buffs, so the rest must be cleared or old statuses
    // would remain.
    std::ranges::fill(fighter.buffs, int8_t{0});
    std::ranges::copy(types, fighter.buffs.begin());
}

int8_t anyStatus() {
    constexpr int kTypes = 16;
    // The remainder 0 to 15 plus 1 gives 1 to 16, never the 0 that setStatuses uses for an empty
    // place.
    return static_cast<int8_t>(lrand48() % kTypes + 1);
}

}  // namespace

void BattleStatusTestLayer::setupControls() {
    constexpr int32_t kMagicPoints = 200;
    constexpr int8_t kPlaces[] = {0, 3, 6, 11, 13};
    int8_t i = 0;
    for (const int8_t pos : kPlaces) {
        addPlayer(pos);
        CBattleModel* fighter = TAVBattle::instance()->getModel(pos);
        TAVBattleModel* record = fighter->getData();
        record->name = engine::formatted("Player %i", i);
        record->mp = kMagicPoints;
        record->mpMax = kMagicPoints;
        fighter->setupDisplayValue();
        fighter->setDisplayHP(0);
        const auto statusOf = [](int number) { return static_cast<int8_t>(number); };
        // i counts fighters, not positions: the first gets 1, 2 and 5, the fifth 5, 6 and 13.
        setStatuses(*record, {statusOf(i + 1), statusOf(i + 2), statusOf(2 * i + 5)});
        i++;
    }
}

bool BattleStatusTestLayer::onTouchBegan(engine::Touch* /*touch*/) {
    const bool isShown = TAVBattleStatusLayer::instance()->isShowing();
    setInfoVisible(!isShown);
    CBattleModel* first = TAVBattle::instance()->getModel(0);
    // isShown still holds the state before the touch, so true means the info has just been
    // switched off.
    if (isShown && first) setStatuses(*first->getData(), {anyStatus(), anyStatus(), anyStatus()});
    return true;
}
