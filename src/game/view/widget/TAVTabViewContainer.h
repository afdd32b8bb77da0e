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

/// Pages behind a row of tabs, one of them on show. A popup with tabs has one and gives it its places:
///
///     TAVTabViewContainer* tabs = TAVTabViewContainer::create();
///     tabs->setTabArea(tabArea);
///     tabs->setContentLayer(contentLayer);
///     tabs->addTabPage("技能", skillList);
///     tabs->setTabListener(this);
///
/// Unless told otherwise, the first frame shows the first page.
class TAVTabViewContainer : public engine::Layer {
public:
    static TAVTabViewContainer* create();
    bool init() override;

    /// Where the tabs go; it keeps this container. Without one they stand in the container itself.
    void setTabArea(engine::Layer* area);
    void setContentLayer(engine::Layer* layer);  ///< Where the page goes, cut to the layer's size.

    // Pages and their tabs, which count from 0. A tab's title is the name of its page; a second page of that
    // name isn't taken. Null for what isn't there.
    void addTabPage(const std::string& name, engine::Node* page);
    void removeTabPage(const std::string& name);
    bool hasTabPage(const std::string& name) const { return getTabPage(name); }
    engine::Node* getTabPage(const std::string& name) const;
    engine::Node* getTabPageByIndex(int index) const;
    engine::Button* getTabButton(const std::string& name) const;
    engine::Button* getTabButtonByIndex(int index) const;

    /// The page enters the stage, the one before leaves it, and the listener hears nothing. What a page has
    /// scheduled, and its actions, sleep while another one is on show.
    void showTabByIndex(int index);
    int getCurrentIndex() const { return m_currentIndex; }  ///< -1: none.

    /// A mark at the tab's right end, in place of the last one.
    void addButtonTips(int index, engine::Node* tip);

    void setTabListener(TAVTabViewListener* listener);
    TAVTabViewListener* getTabListener() const { return m_listener; }

    /// Of each: they share the width of their area.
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
    std::vector<engine::Ref<engine::Node>> m_tips;  // by tab; there may be gaps
    int m_currentIndex = -1;
    engine::Size m_tabButtonSize{110, 43};
    bool m_needUpdateTabButtonPosition = true;

    engine::Weak<engine::Layer> m_tabArea;
    engine::Ref<QVClipLayer> m_clipLayer;
    engine::Weak<TAVTabViewListener> m_listener;
};
