/*
 * Makes popup menus that report to this object, and logs each choice. With Repeat::WithEachChoice,
 * a choice also opens one more menu.
 */
#include "devtools/scene/TouchPriorityTestMenuListener.h"

#include "game/view/popup/MenuPopupView.h"
#include "platform/engine/base/Log.h"

void TouchPriorityTestMenuListener::addMenu() {
    constexpr float kStep = 12;
    addMenu({"Apple", "Banana", "Citrus", "Durian", "Kiwi", "Fig", "Tomato"}, 1)
        ->setPosition(m_offset, m_offset);
    // The offset starts at -30, so the menus lie at -30, -18, -6, 6 and so on, on both axes.
    m_offset += kStep;
}

void TouchPriorityTestMenuListener::addTwoColumnMenu() {
    addMenu({"a1", "b2", "a3", "b4", "a5", "b6", "a7", "b8", "a9", "b10"}, 2);
}

MenuPopupView* TouchPriorityTestMenuListener::addMenu(const std::vector<std::string>& options, int columns) {
    MenuPopupView* menu = MenuPopupView::create();
    menu->initContent(options, columns);
    menu->listener = this;
    // Once the stage is gone, the menu is made but not shown.
    if (m_stage) m_stage->addChild(menu);
    return menu;
}

void TouchPriorityTestMenuListener::onMenuSelected(MenuPopupView* /*menu*/, const std::string& text) {
    if (m_repeat == Repeat::WithEachChoice) addMenu();
    engine::log("%s pressed", text.c_str());
}
