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

/// The bag: its slots in six tabs, and all about the item that is selected. Each answer of the server fills
/// it anew; what is selected stays so until its last piece is sold, used or put on.
class PanelPlayerBag : public LayoutView<PanelPlayerBag>,
                       public PanelConfirmListener,
                       public QVCellDataGroupListener {
public:
    static constexpr const char* LAYOUT = "playerBagView";
    static const LayoutBindings<PanelPlayerBag> s_bindings;

    void setMyBagView();  ///< As the bag is now.
    void refreshBagLayer(bool keepOffset);
    void refreshBagSize();
    void refreshItemInfoView();

    void setSelectIndex(int index);                   ///< In the grid.
    void setSelectedItem(const TAVPlayerItem* item);  ///< Wherever it lies; null selects nothing.
    TAVPlayerItem* getSelectedItem() const;           ///< Null when nothing is selected, or a free slot.

    /// The player gives away all that is left of the selected thing, or only a part. After all of it nothing
    /// is selected by itself, whatever comes into the bag, until he does something with another thing.
    void setUseUp(bool isUsedUp) { m_isUsedUp = isUsedUp; }

    void playPetEggAni();  ///< A pet has come; out of an egg, if one is selected.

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
