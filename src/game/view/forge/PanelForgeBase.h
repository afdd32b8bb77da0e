#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/view/LayoutView.h"

namespace engine {
class Button;
}
class PanelCellItemHalfTable;
class PanelForgeItemInfo;

/// What the blacksmith's pages share: things to choose from under two tabs, and below them the chosen one
/// with what can be done to it. Here the first tab lists what the player wears, the second one what lies in
/// the bag.
class PanelForgeBase : public PanelBase, public QVCellDataGroupListener {
public:
    void refreshItemList();  ///< Anew. Nothing is selected when the selected thing isn't there any more.
    void refreshItemInfo();  ///< Only the selected item.
    bool isSecondTabShown() const { return m_tab == 2; }

    void onLoadCompleted() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* cell) override;

protected:
    virtual void refreshListByItem(bool secondTab);
    void showItems(const std::vector<engine::Ref<TAVPlayerItem>>& items, bool tips);

    void onTabPressed(engine::Object* sender);

    int m_kind = 0;  ///< What is done here, for PanelForgeItemInfo. The constructor says it.
    engine::Weak<engine::Layer> m_infoLayer;
    engine::Weak<engine::Layer> m_itemLayer;
    engine::Weak<engine::Button> m_tab1;
    engine::Weak<engine::Button> m_tab2;

private:
    void highlightTab();
    void showTab();
    void select(int row);

    engine::Weak<PanelCellItemHalfTable> m_table;
    engine::Weak<PanelForgeItemInfo> m_info;
    int m_tab = 1;
};

/// One of the pages. They have their layout in common.
template <class Page>
class ForgePage : public LayoutView<Page, PanelForgeBase> {
public:
    static constexpr const char* LAYOUT = "forgeBaseView";
    static const LayoutBindings<Page> s_bindings;
};

template <class Page>
const LayoutBindings<Page> ForgePage<Page>::s_bindings = {
    member("infoLayer", &ForgePage::m_infoLayer),
    member("itemLayer", &ForgePage::m_itemLayer),
    member("tab1", &ForgePage::m_tab1),
    member("tab2", &ForgePage::m_tab2),
    handler("onTabPressed", &ForgePage::onTabPressed),
};
