#pragma once

#include <string>
#include <vector>

#include "engine/gui/QVClipLayer.h"
#include "game/view/widget/TAVTabViewListener.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/control/Control.h"

namespace engine {
class Button;
}

/// A row of tabs, with a page for each tab. One page is visible. A popup with tabs has such a container, and
/// sets the layers for the tabs and the page:
///
///     TAVTabViewContainer* tabs = TAVTabViewContainer::create();
///     tabs->setTabArea(tabArea);
///     tabs->setContentLayer(contentLayer);
///     tabs->addTabPage("技能", skillList);
///     tabs->setTabListener(this);
///
/// If no page has been chosen, the first frame shows the first page.
class TAVTabViewContainer : public engine::Layer {
public:
    static TAVTabViewContainer* create();
    bool init() override;

    /// The layer for the tabs. The container is added to it. Without this layer, the tabs are in the
    /// container itself.
    void setTabArea(engine::Layer* area);
    void setContentLayer(engine::Layer* layer);  ///< The layer for the page. It cuts off what is larger.

    // Pages and their tabs, counted from 0. The name of a page is the title of its tab. A second page with
    // the same name isn't added. An unknown name or index gives null.
    void addTabPage(const std::string& name, engine::Node* page);
    void removeTabPage(const std::string& name);
    bool hasTabPage(const std::string& name) const { return getTabPage(name); }
    engine::Node* getTabPage(const std::string& name) const;
    engine::Node* getTabPageByIndex(int index) const;
    engine::Button* getTabButton(const std::string& name) const;
    engine::Button* getTabButtonByIndex(int index) const;

    /// Shows this page instead of the last one, without telling the listener. A hidden page is off the stage:
    /// its actions and scheduled calls wait until it is visible again.
    void showTabByIndex(int index);
    int getCurrentIndex() const { return m_currentIndex; }  ///< -1: none.

    /// Puts a mark at the right end of a tab. It replaces the tab's old mark.
    void addButtonTips(int index, engine::Node* tip);

    void setTabListener(TAVTabViewListener* listener);
    TAVTabViewListener* getTabListener() const { return m_listener; }

    /// The size of each tab. All tabs have the same width, and fill their area.
    const engine::Size& getTabButtonSize() const { return m_tabButtonSize; }
    void setContentSize(const engine::Size& size) override;
    void draw() override;

private:
    struct Tab {
        std::string name;
        engine::Ref<engine::Node> page;
        engine::Ref<engine::Button> button;
    };

    engine::Layer* tabArea();
    const Tab* findTab(const std::string& name) const;
    const Tab* tabAt(int index) const;
    engine::Ref<engine::Button> createTabButton(const std::string& name);
    void onTabButtonPressed(engine::Object* sender);
    void takePageOff();
    void updateTabButtonPosition();

    std::vector<Tab> m_tabs;
    std::vector<engine::Ref<engine::Node>> m_tips;  // by the tab's index; null for a tab without a mark
    int m_currentIndex = -1;
    engine::Size m_tabButtonSize{110, 43};
    bool m_needUpdateTabButtonPosition = true;

    engine::Weak<engine::Layer> m_tabArea;
    engine::Ref<QVClipLayer> m_clipLayer;
    engine::Weak<TAVTabViewListener> m_listener;
};
