/*
 * Executes hand-made TAVResponseBag objects in a running game and checks which of their texts
 * reach the screen. What is shown depends on the running scene and on the number of uses that
 * UseItemHelper still waits for.
 */
#include "game/answers/response/TAVResponseBag.h"

#include "game/net/msg/TAVMsgBag.h"
#include "game/view/item/UseItemHelper.h"
#include "game/view/pet/TAVPetScene.h"
#include "game/view/player/TAVPlayerScene.h"
#include "game/view/popup/ItemGetPopup.h"
#include "game/view/scene/TAVSceneManager.h"
#include "services/Player.h"
#include "tests/support/InTheGame.h"

namespace {

constexpr int32_t kApple = 4001, kChest = 540001;
constexpr int16_t kRefused = -1;

class BagAnswers : public InTheGame {
protected:
    BagAnswers() { enter(); }

    static void answer(TAVMsgBag::Op op, int32_t item, const std::string& text, int16_t rc = 0) {
        TAVResponseBag answer;
        answer.rc = rc;
        answer.m_op = static_cast<int8_t>(op);
        answer.itemID = item;
        answer.rcText = text;
        answer.execute();
        engine::TestDriver::frame();
    }
};

}  // namespace

TEST_F(BagAnswers, TellOnlyTheLastOfSeveralUses) {
    TAVSceneManager::gotoPlayer();
    waitForScene<TAVPlayerScene>("the window");
    // Three uses are awaited, so 一 and 二 stay silent and 三, the last, is told. Equip is held back
    // just like UseItem.
    UseItemHelper::instance()->pendingUseCount = 3;
    answer(TAVMsgBag::UseItem, kApple, "一");
    answer(TAVMsgBag::Equip, kApple, "二");
    EXPECT_FALSE(Screen::shows("一") || Screen::shows("二"));

    runningScene<TAVPlayerScene>()->isUsingPetEgg = true;
    answer(TAVMsgBag::UseItem, kApple, "蛋");
    EXPECT_FALSE(Screen::shows("蛋"));
    // A refused egg must lower the flag too. If it stayed up, 三 would be taken for the answer to
    // an egg and not be shown.
    runningScene<TAVPlayerScene>()->isUsingPetEgg = true;
    answer(TAVMsgBag::UseItem, kApple, "", kRefused);

    answer(TAVMsgBag::UseItem, kApple, "三");
    EXPECT_TRUE(Screen::shows("三"));
    answer(TAVMsgBag::BuyBag, 0, "四");
    EXPECT_FALSE(Screen::shows("四"));
}

TEST_F(BagAnswers, ShowWhatWasInAChestThatAPetHasOpened) {
    TAVSceneManager::gotoPet();
    waitForScene<TAVPetScene>("the pets");
    answer(TAVMsgBag::UseItem, kChest, "烤苹果X3");
    ASSERT_TRUE(Screen::foremost<ItemGetPopup>());
    EXPECT_EQ(Screen::foremost<ItemGetPopup>()->getInfo(), "烤苹果X3");
    const std::vector<std::string> texts = shownTexts(engine::Director::instance()->runningScene());
    // Whole texts are compared, so a longer text that merely contains this one would not count.
    EXPECT_EQ(std::ranges::count(texts, "烤苹果X3"), 2) << "in the popup, and once beside it";
}
