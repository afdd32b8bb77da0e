#pragma once

#include "devtools/navigator/BaseTest.h"

class TouchPriorityTestMenuListener;

/// Shows which view gets a touch when lists, popups and tabs lie one above the other.
class TouchPriorityTest : public BaseTest {
public:
    static const char* getName() { return "GUI.Touch Priority"; }
    static TouchPriorityTest* create() { return new TouchPriorityTest; }

    TouchPriorityTest();
    ~TouchPriorityTest() override;

private:
    SubTest onEmptyStage(const std::string& entry, const std::function<void()>& show);

    void showMenus();
    void showTwoColumnMenu();
    void showTouchLayerInTab();
    void showPanel();

    const engine::Ref<engine::Layer> m_stage;
    engine::Ref<TouchPriorityTestMenuListener> m_menuListener;  // menus don't own it
};
