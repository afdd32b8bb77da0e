/*
 * Puts the player's remembered action through changes in the battle and logs what becomes of it.
 * The history is a singleton shared by the cases, so what one case sets can show up in the next.
 * The main path takes each row of a table through setHistory and modifyHistory to a log line with
 * the expected and the actual target. That result is logged and not checked, so a wrong target
 * shows only in the log.
 */
#include <UnitTest++/UnitTest++.h>

#include "devtools/mock/TAVMockBattle.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleHistory.h"
#include "game/battle/TAVBattleUtil.h"
#include "platform/engine/base/Log.h"

using engine::log;

// What the battle remembers of the player's last action.
SUITE(BattleHistory) {
    namespace {

    constexpr TAVBattleActorType kPlayer = TAVBattleActorType::Player;
    constexpr int8_t kTargetOfAction = -1;

    /// A target with its new state, and the expected new target. Monsters stand on 2 and 5.
    struct Aim {
        int8_t target;
        int hitPoints;
        int status;
        int expectedTarget;
    };
    // The rows run in order on one battle. Row 1 takes the monster on 2 down to 0 hit points; rows
    // 2 and 3 give it 100 again, so only its status is left to rule it out, and 5 is expected.
    constexpr Aim kAims[] = {
        {3, 0, 0, 2},
        {2, 0, 0, 5},
        {2, 100, TAVBattleModel::Escaped, 5},
        {2, 100, TAVBattleModel::Caught, 5},
    };

    void modifyAttacks() {
        TAVMockBattle::create1Player1PetBattle();
        log("%s", TAVBattle::instance()->toString().c_str());
        TAVBattleHistory* history = TAVBattleHistory::instance();
        // Fetched once and read in each row, so the log follows the history only as long as the
        // history updates this same object.
        const TAVBattleUIData* remembered = history->getHistoryData(kPlayer);
        for (int row = 0; row < static_cast<int>(std::size(kAims)); row++) {
            const Aim& aim = kAims[row];
            TAVBattleUIData* attack = TAVBattleUtil::createAttackData(true);
            attack->target = aim.target;
            TAVMockBattle::changeModelHP(aim.target, aim.hitPoints);
            TAVMockBattle::changeModelStatus(aim.target, aim.status);
            history->setHistory(kPlayer, *attack, kTargetOfAction);
            log("Test %d", row);
            log("Before Modify: %s", remembered->toString().c_str());
            history->modifyHistory(kPlayer);
            log("Test %d", row);
            log("After Modify: %s", remembered->toString().c_str());
            log("Expect=%d result=%d", aim.expectedTarget, remembered->target);
        }
    }

    }  // namespace

    TEST(Hello) {
        log("Hello BattleHistory");
    }

    TEST(BattleHistory) {
        log("BattleHistory: %s", TAVBattleHistory::instance()->toString().c_str());
    }

    TEST(SetBattleHistory) {
        TAVBattleHistory* history = TAVBattleHistory::instance();
        log("BattleHistory (Before): %s", history->toString().c_str());
        history->setHistory(kPlayer, *TAVBattleUtil::createDefendData(true), kTargetOfAction);
        log("BattleHistory (After): %s", history->toString().c_str());
    }

    TEST(ModifyAttackAction) {
        modifyAttacks();
    }

    TEST(ModifySkillAction) {
        modifyAttacks();
    }
}
