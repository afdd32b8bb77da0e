/*
 * Checks the order in which TAVActionManager runs queued actions, tells the scene and destroys
 * them. Work records when it runs and when it is destroyed, and ListeningScene records when it is
 * told, all in g_events, so one comparison covers the whole sequence. A scene has to be running
 * first, since the running scene is what may listen.
 */
#include "game/data/TAVActionManager.h"

#include <gtest/gtest.h>

#include <functional>
#include <string>
#include <vector>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionListener.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

namespace {

std::vector<std::string> g_events;

class Work : public TAVAction {
public:
    Work(int type, std::function<void()> work = {}) : TAVAction(type), m_work(std::move(work)) {}
    // Logging the destructor shows that the manager deletes an action, and only after the listener
    // has seen it.
    ~Work() override { g_events.push_back("gone " + std::to_string(type)); }
    void execute() override {
        g_events.push_back("run " + std::to_string(type));
        if (m_work) m_work();
    }

private:
    std::function<void()> m_work;
};

class ListeningScene : public engine::Scene, public TAVActionListener {
public:
    void actionWillExecute(TAVAction*) override {}
    void actionDidExecute(TAVAction* action) override {
        g_events.push_back("told " + std::to_string(action->type));
    }
};

void runScene(engine::Scene* scene) {
    engine::Director::instance()->replaceScene(scene);
    // The director keeps its own reference, so the one from new is given up here; the frame then
    // makes the scene current.
    scene->release();
    engine::TestDriver::frame();
}

}  // namespace

TEST(TAVActionManager, RunsRepliesFirstAndWhatHandlersPostInTheSameFrame) {
    engine::TestDriver::start(480, 800, engine::Window::Kind::NoGl);
    runScene(new ListeningScene);
    g_events.clear();
    TAVActionManager* manager = TAVActionManager::instance();
    // Action 10 is posted before 2 but runs after it, because replies go first. Action 11 joins
    // the queue while 10 runs and is still handled by the same call.
    manager->addAction(new Work(10, [=] { manager->addAction(new Work(11)); }));
    manager->addNetworkAction(new Work(2));
    manager->executeAllActions();
    EXPECT_EQ(g_events, (std::vector<std::string>{"run 2", "told 2", "gone 2", "run 10", "told 10", "gone 10",
                                                  "run 11", "told 11", "gone 11"}));
}

TEST(TAVActionManager, DropsMessagesThatNobodyListensTo) {
    engine::TestDriver::start(480, 800, engine::Window::Kind::NoGl);
    runScene(new engine::Scene);
    TAVActionManager* manager = TAVActionManager::instance();
    // A bare message has no work of its own; without a listener it must still leave the queue.
    manager->addAction(44);
    manager->executeAllActions();
    EXPECT_FALSE(manager->hasAction());
}
