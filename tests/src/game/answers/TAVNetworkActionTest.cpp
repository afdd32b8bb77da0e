/*
 * Queues connection states as TAVNetworkAction objects and checks what the player gets to see: a
 * question after a disconnect, a loading panel while an answer is awaited. Actions take effect as
 * frames run, so the helpers advance the TestDriver before anything is checked.
 */
#include "game/answers/TAVNetworkAction.h"

#include "game/data/TAVActionManager.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "game/view/scene/TAVBaseScene.h"
#include "game/view/widget/PanelnetLoading.h"
#include "platform/engine/tree/FadeTransition.h"
#include "tests/support/Screen.h"
#include "tests/support/ViewTest.h"

using engine::Director;
using engine::TestDriver;

namespace {

using TAVNetworkActionTest = ViewTest;

engine::Scene* newScene() {
    return engine::autoreleased(new TAVBaseScene);
}

void report(TAVNetworkListener::NetStatus status) {
    TAVActionManager::instance()->addAction(new TAVNetworkAction(status));
    TestDriver::frame();
}

bool isPlayerWaiting() {
    return Screen::foremost<PanelnetLoading>() != nullptr;
}

size_t questionsAfter(engine::Scene* next) {
    Director::instance()->replaceScene(next);
    // The count is taken after these frames, which also give the fade between two scenes time to
    // run.
    TestDriver::frames(30);
    return Screen::all<TAVConfirmPopupView>().size();
}

}  // namespace

TEST_F(TAVNetworkActionTest, AsksInEverySceneUntilThereIsAnAnswer) {
    // The disconnect is queued once, yet each new scene must ask exactly one question, until the
    // button is pressed.
    TAVActionManager::instance()->addAction(new TAVNetworkAction(TAVNetworkListener::Disconnected));
    EXPECT_EQ(questionsAfter(newScene()), 1u);
    EXPECT_EQ(questionsAfter(engine::FadeTransition::create(0.3f, newScene())), 1u);
    EXPECT_TRUE(Screen::shows("网络已经断开，请尝试重新连接"));
    Screen::press("重新连接");
    EXPECT_EQ(questionsAfter(newScene()), 0u);
}

TEST_F(TAVNetworkActionTest, LetsThePlayerWaitForAnAnswerOrTheEndOfTheConnection) {
    Director::instance()->replaceScene(newScene());
    TestDriver::frames(2);
    // Disconnected has to come last, because its question offers the button that is pressed after
    // the loop.
    for (const auto end : {TAVNetworkListener::Received, TAVNetworkListener::Disconnected}) {
        report(TAVNetworkListener::Sent);
        report(TAVNetworkListener::Retry);
        EXPECT_TRUE(isPlayerWaiting()) << "it is tried again";
        report(end);
        EXPECT_FALSE(isPlayerWaiting());
    }
    Screen::press("重新连接");
    EXPECT_FALSE(isPlayerWaiting());
}
