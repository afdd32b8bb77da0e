#pragma once

#include "game/view/LayoutView.h"
#include "game/view/list/ItemCellData.h"
#include "game/view/list/ListLayer.h"

/// A row of a list of bag items.
class PanelCellItem : public LayoutView<PanelCellItem> {
public:
    static constexpr const char* LAYOUT = "cellItemList";
    static constexpr engine::Size ROW_SIZE{320, 80};
    /// Where the player chooses a gem, the row with this item id takes the present one out.
    static constexpr int TAKE_GEM_OUT = -10000;
    static const LayoutBindings<PanelCellItem> s_bindings;

    void setPlayerItem(TAVPlayerItem* item);
    void setHighlighted(bool highlighted);

private:
    void showTakingGemOut();
    void showItem(const TAVPlayerItem* item);

    engine::Weak<engine::Sprite> m_itemBg;
    engine::Weak<engine::Sprite> m_itemIcon;
    engine::Weak<engine::Label> m_itemName;
    engine::Weak<engine::Label> m_itemInfo;
    engine::Weak<engine::Label> m_itemCount;
    engine::Weak<engine::Label> m_cancelText;
    engine::Weak<engine::Layer> m_itemLayer;
};

class PanelCellPlayerItemData : public ItemCellData<PanelCellItem> {
public:
    using ItemCellData::ItemCellData;

    // They do nothing: the ListLayer lights the selected row.
    void enable() override {}
    void disable() override {}

private:
    void fill(PanelCellItem* view) override { view->setPlayerItem(getPlayerItem()); }
};

class PanelCellPlayerItemTable : public ListLayer<PanelCellPlayerItemData> {
public:
    ~PanelCellPlayerItemTable() override { engine::log("~PanelCellPlayerItemTable !!!"); }
    void updatePlayerItemList(const std::vector<TAVPlayerItem*>& items) {
        showRecords(items, NullRecord::EndsTheList);
    }
};
