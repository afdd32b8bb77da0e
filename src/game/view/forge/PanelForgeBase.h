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

/// The base of the blacksmith's pages. It has two tabs with a list of items, and below the list the selected
/// item, with the buttons to change it. Unless a page decides otherwise, the first tab lists the equipment
/// that the player wears, and the second tab the equipment in his bag.
class PanelForgeBase : public PanelBase, public QVCellDataGroupListener {
public:
    void refreshItemList();  ///< Fills the list again. When the selected item is gone, nothing is selected.
    void refreshItemInfo();  ///< Refreshes only the selected item.
    bool isSecondTabShown() const { return m_tab == 2; }

    void onLoadCompleted() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* cell) override;

protected:
    virtual void refreshListByItem(bool secondTab);
    void showItems(const std::vector<engine::Ref<TAVPlayerItem>>& items, bool tips);

    void onTabPressed(engine::Object* sender);

    int m_kind = 0;  ///< A PanelForgeItemInfo::Kind, which the page's constructor sets.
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

/// The base that each page derives from. All pages have the same layout.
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
