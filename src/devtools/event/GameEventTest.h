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
    void subTestSelected(const std::string& tag) override;  ///< Upper and lower case matter here.

    // For experiments by hand. The test itself doesn't use them
    static std::string getShopType(int type);
    static std::unique_ptr<QVEventSystemListener> createEventSystemListener();
    static void testMockEventInfo();
    static void testSelectDialog() {}

private:
    void testNPCEvent();
    void testEventFlow(QVGameEvent* root);  ///< Replaces the current story.

    const engine::Ref<engine::Layer> m_stage;  // for the popups

    // The event system doesn't own the other three objects.
    engine::Ref<CPlayer> m_player;
    CModelChecker m_checker;
    engine::Ref<TestGUIEventSystemListener> m_listener;
    engine::Ref<QVEventSystem> m_eventSystem;
};
