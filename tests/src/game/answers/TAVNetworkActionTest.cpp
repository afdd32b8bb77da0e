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

void wait(int seconds) {
    TestDriver::frames(seconds, 1);
}

bool isPlayerWaiting() {
    return Screen::foremost<PanelnetLoading>() != nullptr;
}

size_t questionsAfter(engine::Scene* next) {
    Director::instance()->replaceScene(next);
    TestDriver::frames(30);
    return Screen::all<TAVConfirmPopupView>().size();
}

}  // namespace

TEST_F(TAVNetworkActionTest, AsksInEverySceneUntilThereIsAnAnswer) {
    TAVActionManager::instance()->addAction(new TAVNetworkAction(TAVNetworkListener::Disconnected));
    EXPECT_EQ(questionsAfter(newScene()), 1u);
    EXPECT_EQ(questionsAfter(engine::FadeTransition::create(0.3f, newScene())), 1u);
    EXPECT_TRUE(Screen::shows("网络已经断开，请尝试重新连接"));
    Screen::press("重新连接");
    EXPECT_EQ(questionsAfter(newScene()), 0u);
}

/// Whoever could press a button again would be asking for two of it.
TEST_F(TAVNetworkActionTest, LetsThePlayerWaitUntilTheAnswerHasCome) {
    Director::instance()->replaceScene(newScene());
    TestDriver::frames(2);
    report(TAVNetworkListener::Disconnected);
    Screen::press("重新连接");
    EXPECT_FALSE(isPlayerWaiting()) << "only a heartbeat was lost";

    report(TAVNetworkListener::Sent);
    wait(50);
    report(TAVNetworkListener::Retry);
    wait(50);
    EXPECT_TRUE(isPlayerWaiting()) << "it is tried again";
    report(TAVNetworkListener::Disconnected);
    EXPECT_FALSE(isPlayerWaiting()) << "there is a question";
    wait(100);
    Screen::press("重新连接");
    EXPECT_TRUE(isPlayerWaiting()) << "it is on its way again";
    report(TAVNetworkListener::Received);
    EXPECT_FALSE(isPlayerWaiting());
}
