#pragma once

#include <array>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/view/LayoutView.h"
#include "game/view/popup/PanelConfirmListener.h"

namespace engine {
class Button;
}
class PanelCellItemIconTable;
class PanelPlayerItemInfo;

/// The bag: its items in six tabs, and details of the selected item. Each answer of the server fills the list
/// again. An item stays selected until its last piece is sold, used or put on.
class PanelPlayerBag : public LayoutView<PanelPlayerBag>,
                       public PanelConfirmListener,
                       public QVCellDataGroupListener {
public:
    static constexpr const char* LAYOUT = "playerBagView";
    static const LayoutBindings<PanelPlayerBag> s_bindings;

    void setMyBagView();  ///< Shows the current bag.
    void refreshBagLayer(bool keepOffset);
    void refreshBagSize();
    void refreshItemInfoView();

    void setSelectIndex(int index);                   ///< In the grid.
    void setSelectedItem(const TAVPlayerItem* item);  ///< Finds the item in the grid. Null selects nothing.
    TAVPlayerItem* getSelectedItem() const;           ///< Null when nothing or a free slot is selected.

    /// True when the player sells, uses or puts on the last pieces of the selected item. Then the bag doesn't
    /// select another item by itself. This ends when he gives away only a part of a stack.
    void setUseUp(bool isUsedUp) { m_isUsedUp = isUsedUp; }

    void playPetEggAni();  ///< Shows how the selected egg hatches. Does nothing when no egg is selected.

    void onLoadCompleted() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    void addGrid();
    void addItemInfo();
    void selectFirst();
    void highlightTab();

    void onTabPressed(engine::Object* sender);
    void onBuyBagPressed();

    std::array<engine::Weak<engine::Button>, 6> m_tabs;
    engine::Weak<engine::Label> m_bagSize;
    engine::Weak<engine::Layer> m_bagLayer;
    engine::Weak<engine::Layer> m_itemInfoLayer;
    engine::Weak<PanelCellItemIconTable> m_grid;
    engine::Weak<PanelPlayerItemInfo> m_itemInfo;

    size_t m_selectedTab = 0;
    bool m_isUsedUp = false;
};
