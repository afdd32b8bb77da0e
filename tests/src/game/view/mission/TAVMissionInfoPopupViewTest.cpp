/*
 * Checks which buttons and texts the mission popup offers for the state of a mission, and what it
 * reports when one is pressed. open() builds a new popup from the mission table and the player's
 * record, and the callback writes the choice into a string that the tests compare. Missions have
 * to be in the record before open(), as the status is read there once.
 */
#include "game/view/mission/TAVMissionInfoPopupView.h"

#include <gmock/gmock.h>

#include "game/data/world/TAVPlayerMission.h"
#include "game/world/CPlayer.h"
#include "tests/support/Missions.h"
#include "tests/support/Press.h"
#include "tests/support/ShownTexts.h"
#include "tests/support/ViewTest.h"

using testing::AllOf;
using testing::Contains;
using testing::Not;

namespace {

class TAVMissionInfoPopupViewTest : public ViewTest {
protected:
    TAVMissionInfoPopupViewTest() {
        // One level short of what mission 2 asks for.
        record->m_level = 10;
        TAVMissionManager::instance()->setActivePlayer(player);
    }

    void open(int id) {
        const TAVMissionManager* manager = TAVMissionManager::instance();
        scene->removeAllChildren();
        popup = TAVMissionInfoPopupView::create();
        // The choice is kept as mission, status and operation: "1:1:1" after mission 1 is
        // accepted, "2:2:0" when a refusal is merely acknowledged.
        popup->setOnOkAction({scene, [this](engine::Node*, void* data) {
                                  const auto& choice = *static_cast<TAVMissionInfoPopupView::Choice*>(data);
                                  chosen = std::to_string(choice.missionID) + ":" +
                                           std::to_string(choice.status) + ":" + std::to_string(choice.op);
                              }});
        popup->setMission(manager->getMission(id), 0, manager->getPlayerMissionStatus(id));
        scene->addChild(popup);
    }
    std::vector<std::string> texts() const { return shownTexts(popup); }

    // 1 can be accepted, 2 needs a higher level, and 5 can be completed at once. 3 and 4 have a
    // target that leads to no place and differ only in their type, where 0 is the main story.
    const Missions missions{{
        {.id = 1},
        {.id = 2, .level = 11},
        {.id = 3, .targets = {{.type = 4}}},
        {.id = 4, .type = 0, .targets = {{.type = 4}}},
        {.id = 5, .completeType = 1},
    }};
    engine::Ref<TAVPlayer> record = engine::adopt(new TAVPlayer);
    engine::Ref<CPlayer> player = engine::adopt(new CPlayer(record));
    // Doesn't keep the popup alive: it becomes null when the scene lets go of it, which is how the
    // last test sees the popup close.
    engine::Weak<TAVMissionInfoPopupView> popup;
    std::string chosen;
};

}  // namespace

TEST_F(TAVMissionInfoPopupViewTest, OffersWhatCanBeDone) {
    open(1);
    EXPECT_THAT(texts(), AllOf(Contains("mission 1"), Contains("story\n\n"), Not(Contains("放弃"))));
    EXPECT_TRUE(pressWhatSays("接受"));
    EXPECT_EQ(chosen, "1:1:1");

    open(2);
    EXPECT_THAT(texts(), AllOf(Contains("too early\n\n"), Contains("需要等级 11")));
    EXPECT_TRUE(pressWhatSays("知道了"));
    EXPECT_EQ(chosen, "2:2:0");

    open(5);
    // Mission 5 has no level set, and a requirement of 0 isn't worth a line.
    EXPECT_THAT(texts(), Not(Contains("需要等级 0")));
    EXPECT_TRUE(pressWhatSays("完成"));
    EXPECT_EQ(chosen, "5:5:2");
}

TEST_F(TAVMissionInfoPopupViewTest, StaysWhenAMissionLeadsNowhere) {
    for (const int id : {3, 4}) {
        auto accepted = engine::adopt(new TAVPlayerMission);
        accepted->setMissionID(id);
        record->addMission(accepted);
    }
    open(4);
    // An accepted mission can be given up, as 3 shows below, but not one of the main story.
    EXPECT_THAT(texts(), AllOf(Contains("前往"), Not(Contains("放弃")))) << "the main story goes on";
    open(3);
    EXPECT_THAT(texts(), Contains("放弃"));
    EXPECT_TRUE(pressWhatSays("前往"));
    // Had the press closed the popup, it would be gone after this frame.
    engine::TestDriver::frame();
    ASSERT_TRUE(popup);
    EXPECT_TRUE(popup->isOnStage());
    EXPECT_THAT(shownTexts(scene), Contains("任务没有目标, 不能寻路"));

    popup->onClose();
    engine::TestDriver::frame();
    EXPECT_FALSE(popup);
}
