#pragma once

#include <memory>

#include "devtools/navigator/BaseTest.h"
#include "game/world/condition/CModelChecker.h"

class CPlayer;
class QVEventSystem;
class QVEventSystemListener;
class QVGameEvent;
class TestGUIEventSystemListener;

/// Runs whole stories without a server, each event as a plain popup.
class GameEventTest : public BaseTest {
public:
    static const char* getName() { return "event.Game Event"; }
    static GameEventTest* create() { return new GameEventTest; }

    GameEventTest();
    ~GameEventTest() override;
    void subTestSelected(const std::string& tag) override;  ///< Here its case counts.

    // For whoever tries out something by hand; no part of the test uses them
    static std::string getShopType(int type);
    static std::unique_ptr<QVEventSystemListener> createEventSystemListener();
    static void testMockEventInfo();
    static void testSelectDialog() {}

private:
    void testNPCEvent();
    void testEventFlow(QVGameEvent* root);  ///< In place of the story that runs.

    const engine::Ref<engine::Layer> m_stage;  // for the popups

    // The event system only borrows the others.
    engine::Ref<CPlayer> m_player;
    CModelChecker m_checker;
    engine::Ref<TestGUIEventSystemListener> m_listener;
    engine::Ref<QVEventSystem> m_eventSystem;
};
