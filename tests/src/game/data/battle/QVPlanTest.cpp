/*
 * Compares battle plans with the exact bytes they send and reads one back. createPlanWithAction()
 * turns a menu choice into a plan, looking up an item's slot in the shared TAVBag; the bag is
 * therefore emptied before and after.
 */
#include <gmock/gmock.h>

#include "engine/util/QVDataBlock.h"
#include "game/battle/TAVBattleUtil.h"
#include "game/data/battle/QVPlanUseItem.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVPlayerItem.h"

TEST(QVPlanTest, WritesEveryChoiceOfTheMenuAsItsBytes) {
    TAVBag::instance()->resetStorage();
    const auto potion = engine::adopt(new TAVPlayerItem);
    potion->itemID = 50030;
    potion->itemCount = 1;
    potion->slotPos = 24;
    TAVBag::instance()->setItem(potion);
    // The potion gives 02, target 0A, slot 0018 and item 0000C36E. An item that isn't in the bag
    // has slot -1, sent as FFFF. The unknown action 99 becomes an attack.
    const struct {
        int action;
        int32_t arg;
        int8_t target;
        const char* bytes;
    } choices[] = {
        {TAVBattleUtil::Attack, 0, 12, "000C"},
        {TAVBattleUtil::UseSkill, 2101, 15, "010F00000835"},
        {TAVBattleUtil::UseItem, 50030, 10, "020A00180000C36E"},
        {TAVBattleUtil::CatchPet, 50598, 3, "0503FFFF0000C5A6"},  // not in the bag
        {TAVBattleUtil::Defend, 0, 1, "03"},
        {TAVBattleUtil::Escape, 0, 1, "04"},
        {TAVBattleUtil::SwitchPet, 1234, 1, "07000004D2"},
        {99, 0, 1, "0001"},
    };
    for (const auto& choice : choices) {
        EXPECT_EQ(
            TAVBattleUtil::createPlanWithAction(choice.action, choice.arg, 11, choice.target)->toByteHex(),
            choice.bytes);
    }
    EXPECT_EQ(TAVBattleUtil::createPlan(0, 1, 2, 3), nullptr);
    TAVBag::instance()->resetStorage();
}

TEST(QVPlanTest, ReadsItselfBack) {
    QVPlanUseItem plan(10, -1, 50030);
    const std::vector<uint8_t> bytes = plan.toBytes();
    QVDataBlock in(&bytes);
    // The actor isn't among the bytes, so it is -1 after reading.
    EXPECT_EQ(QVPlanUseItem(in).toString(),
              "UseItem m_type=2 m_actor=-1 m_target=10 m_bagPos=-1 m_itemID=50030");
}
