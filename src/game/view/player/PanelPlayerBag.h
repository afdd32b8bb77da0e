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
/// it anew; the selection stays at its place in the grid then, unless the last piece of a stack has gone.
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

    void setSelectIndex(int index);  ///< In the grid. Beyond its end the item stays as it was.
    void setSelectedItem(TAVPlayerItem* item) { m_selectedItem = item; }
    TAVPlayerItem* getSelectedItem() const { return m_selectedItem; }
    void setUsesUp(bool usesUp) { m_usesUp = usesUp; }  ///< What was just asked for takes the whole stack.

    void playPetEggAni();  ///< A pet has come; out of an egg, if one is selected.

    void onLoadCompleted() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    void addGrid();
    void addItemInfo();
    void selectNothing();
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
    int m_selectedIndex = 0;
    engine::Ref<TAVPlayerItem> m_selectedItem;
    bool m_usesUp = false;
};
