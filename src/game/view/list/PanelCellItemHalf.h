#pragma once

#include "game/view/LayoutView.h"
#include "game/view/list/ItemCellData.h"
#include "game/view/list/ListLayer.h"

/// An item in a list of two columns.
class PanelCellItemHalf : public LayoutView<PanelCellItemHalf> {
public:
    static constexpr const char* LAYOUT = "cellItemHalf";
    static constexpr engine::Size ROW_SIZE{219, 68};
    static const LayoutBindings<PanelCellItemHalf> s_bindings;

    void setPlayerItem(TAVPlayerItem* item, bool tips);  ///< With tips, a mark shows what can be forged.
    static bool isShowTips(TAVPlayerItem* item);         ///< The player has all that forging it takes.
    /// As the selected one. The view is made anew when it comes into sight, so whoever owns the list says it
    /// again and again.
    void setHighlighted(bool highlighted);

    void onLoadCompleted() override;

private:
    void onItemPressed() {}  // the list tells its owner; with this the button shows that it is touched

    engine::Weak<engine::Button> m_button;
    engine::Weak<engine::Sprite> m_itemIcon;
    engine::Weak<engine::Sprite> m_tips;
    engine::Weak<engine::Label> m_itemName;
    engine::Weak<engine::Label> m_itemType;
};

/// An item in a list of two columns.
class PanelCellItemHalfData : public ItemCellData<PanelCellItemHalf> {
public:
    /// With tips, a mark shows what can be forged.
    explicit PanelCellItemHalfData(TAVPlayerItem* item, bool tips = false)
        : ItemCellData(item), m_tips(tips) {}

    void setTips(bool tips) { m_tips = tips; }

private:
    void fill(PanelCellItemHalf* view) override { view->setPlayerItem(getPlayerItem(), m_tips); }

    bool m_tips;
};

/// Items in two columns.
class PanelCellItemHalfTable : public ListLayer<PanelCellItemHalfData> {
public:
    PanelCellItemHalfTable() : ListLayer(2) {}

    /// From the first one on. With tips, a mark shows what can be forged.
    void updateCellItemHalfList(const std::vector<TAVPlayerItem*>& items, bool tips) {
        showRecords(items, NullRecord::IsARow, tips);
    }
};
