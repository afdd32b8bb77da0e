/*
 * Offers five cases, each of which puts lists, tabs or panels on one shared stage. onEmptyStage
 * wraps each case: it clears the stage, drops the listener of the case before and then shows the
 * new views, so that the cases don't mix. The mock world is set up before the menu, so the views
 * find it when they are made.
 */
#include "devtools/scene/TouchPriorityTest.h"

#include "devtools/mock/TAVMock.h"
#include "devtools/scene/TestTouchLayer.h"
#include "devtools/scene/TouchPriorityTestMenuListener.h"
#include "devtools/widget/RandomColors.h"
#include "game/view/pet/PanelPetAttrBase.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/view/widget/Touches.h"
#include "game/view/world/NearbyView.h"
#include "platform/engine/control/Button.h"

using Repeat = TouchPriorityTestMenuListener::Repeat;

TouchPriorityTest::TouchPriorityTest() : m_stage(RandomColors::createGradient()) {
    addChild(m_stage);
    TAVMock::setupWorld();
    createTestMenu({
        onEmptyStage("tableView", [this] { m_stage->addChild(NearbyView::create()); }),
        onEmptyStage("multiTableView", [this] { showMenus(); }),
        onEmptyStage("multiColumnTableView", [this] { showTwoColumnMenu(); }),
        onEmptyStage("touchLayer", [this] { showTouchLayerInTab(); }),
        onEmptyStage("PanelBase", [this] { showPanel(); }),
    });
}

// Defined here, where the full type of the listener is known; the header only declares it.
TouchPriorityTest::~TouchPriorityTest() = default;

BaseTest::SubTest TouchPriorityTest::onEmptyStage(const std::string& entry,
                                                  const std::function<void()>& show) {
    // The lambda keeps its own copy of show, since it runs when the entry is chosen, long after
    // this call.
    return {entry, [this, show] {
                // The menus leave the stage before their listener is dropped, because they don't
                // own it.
                m_stage->removeAllChildren();
                m_menuListener = nullptr;
                show();
            }};
}

void TouchPriorityTest::showMenus() {
    // Kept in the member, as the menus alone wouldn't keep the listener alive.
    m_menuListener = engine::adopt(new TouchPriorityTestMenuListener(m_stage, Repeat::WithEachChoice));
    m_menuListener->addMenu();
}

void TouchPriorityTest::showTwoColumnMenu() {
    m_menuListener = engine::adopt(new TouchPriorityTestMenuListener(m_stage, Repeat::Never));
    m_menuListener->addTwoColumnMenu();
}

void TouchPriorityTest::showTouchLayerInTab() {
    constexpr int kPriority = -2;
    TestTouchLayer* page = TestTouchLayer::create();
    engine::Button* button = engine::Button::create("Test Button_A", "Arial", 20);
    button->setPosition(100, 100);
    page->addChild(button);
    // Comes after addChild, so that the button is among the children that get the priority.
    Touches::setChildrenTouchPriority(page, kPriority);

    TAVBasePopupView* popup = TAVBasePopupView::create();
    popup->getFrame()->setHasTabButton(true);
    popup->getFrame()->getTabContainer()->addTabPage("First", page);
    m_stage->addChild(popup);
}

void TouchPriorityTest::showPanel() {
    TAVBasePopupView* popup = TAVBasePopupView::createView(PopupType::Large, TAVBasePopupView::HAS_TAB,
                                                           TAVBasePopupView::HAS_MONEY_BAR);
    popup->getContentLayer()->addChild(PanelPetAttrBase::createView());
    m_stage->addChild(popup);
}
