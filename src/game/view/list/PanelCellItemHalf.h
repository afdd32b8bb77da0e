#pragma once

#include "game/view/LayoutView.h"
#include "game/view/list/ItemCellData.h"
#include "game/view/list/ListLayer.h"

/// A bag item in a list of two columns.
class PanelCellItemHalf : public LayoutView<PanelCellItemHalf> {
public:
    static constexpr const char* LAYOUT = "cellItemHalf";
    static constexpr engine::Size ROW_SIZE{219, 68};
    static const LayoutBindings<PanelCellItemHalf> s_bindings;

    void setPlayerItem(TAVPlayerItem* item, bool tips);  ///< With tips, a mark shows when it can be forged.
    static bool isShowTips(TAVPlayerItem* item);  ///< Whether the player has all that it takes to forge it.
    void setHighlighted(bool highlighted);

    void onLoadCompleted() override;

private:
    /// The list tells the window. Without this handler the button wouldn't show that it is touched.
    void onItemPressed() {}

    engine::Weak<engine::Button> m_button;
    engine::Weak<engine::Sprite> m_itemIcon;
    engine::Weak<engine::Sprite> m_tips;
    engine::Weak<engine::Label> m_itemName;
    engine::Weak<engine::Label> m_itemType;
};

class PanelCellItemHalfData : public ItemCellData<PanelCellItemHalf> {
public:
    explicit PanelCellItemHalfData(TAVPlayerItem* item, bool tips = false)
        : ItemCellData(item), m_tips(tips) {}

    void setTips(bool tips) { m_tips = tips; }

private:
    void fill(PanelCellItemHalf* view) override { view->setPlayerItem(getPlayerItem(), m_tips); }

    bool m_tips;
};

class PanelCellItemHalfTable : public ListLayer<PanelCellItemHalfData> {
public:
    PanelCellItemHalfTable() : ListLayer(2) {}

    void updateCellItemHalfList(const std::vector<TAVPlayerItem*>& items, bool tips) {
        showRecords(items, NullRecord::IsARow, tips);
    }
};
