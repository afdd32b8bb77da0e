/*
 * Builds a menu that changes two settings, the number of tabs and the money bar, and opens a full
 * view from them. Each menu item runs a lambda on this layer; the setters store the new value and
 * renew the text that shows it. A view takes the settings when it is created, so a later change
 * shows only in the next one.
 */
#include "devtools/widget/FullViewTestLayer.h"

#include <algorithm>

#include "devtools/widget/RandomColors.h"
#include "engine/util/QVConfigManager.h"
#include "engine/util/VisibleRect.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Menu.h"
#include "platform/engine/control/MenuItemText.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/ColorLayer.h"

using engine::formatted;

FullViewTestLayer::FullViewTestLayer() {
    const QVConfigManager* settings = QVConfigManager::instance();
    m_tabCountLabel = engine::Label::create("Tab Count: 0", settings->getFontName(),
                                            static_cast<float>(settings->getFontSize()));
    m_tabCountLabel->setPosition(VisibleRect::width() / 2, 50);
    addChild(m_tabCountLabel);

    engine::Menu* menu = engine::Menu::create();
    addItem(menu, "[+] Tab", [this] { setTabCount(m_tabCount + 1); });
    addItem(menu, "[-] Tab", [this] { setTabCount(m_tabCount - 1); });
    // Kept in a member because switchMoneyBar() rewrites the text of this item.
    m_moneyBarItem = addItem(menu, "Money Bar: No", [this] { switchMoneyBar(); });
    addItem(menu, "Show Full View", [this] { showFullView(); });
    menu->alignVertically();
    addChild(menu);
}

engine::MenuItemText* FullViewTestLayer::addItem(engine::Menu* menu, const std::string& text,
                                                 const std::function<void()>& action) {
    // The inner lambda holds its own copy of action, since the item is used long after this call
    // has returned.
    auto* item = engine::MenuItemText::create(text, this, [action](engine::Object*) { action(); });
    menu->addChild(item);
    return item;
}

void FullViewTestLayer::setTabCount(int count) {
    // Clamps to 0..3, so "[-] Tab" at 0 stays at 0 and "[+] Tab" at 3 stays at 3, and the menu
    // needs no checks.
    m_tabCount = std::clamp(count, 0, m_maxTabCount);
    m_tabCountLabel->setString(formatted("Tab Count: %i", m_tabCount));
}

void FullViewTestLayer::switchMoneyBar() {
    m_hasMoneyBar = !m_hasMoneyBar;
    m_moneyBarItem->setString(m_hasMoneyBar ? "Money Bar:Yes" : "Money Bar:No");
}

void FullViewTestLayer::showFullView() {
    TAVBasePopupView* view = Popups::showFullView("Full View Title", Popups::kHasCloseButton, m_hasMoneyBar);
    view->getFrame()->setHasTabButton(true);
    // With a count of 2 this adds "Tab 0" and "Tab 1"; with 0 it adds no page.
    for (int i = 0; i < m_tabCount; i++)
        view->getFrame()->getTabContainer()->addTabPage(formatted("Tab %i", i), RandomColors::createLayer());
    addChild(view);
}
