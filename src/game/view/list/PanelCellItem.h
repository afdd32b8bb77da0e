#pragma once

#include "game/view/LayoutView.h"
#include "game/view/list/ItemCellData.h"
#include "game/view/list/ListLayer.h"

/// A row of a list of bag items.
class PanelCellItem : public LayoutView<PanelCellItem> {
public:
    static constexpr const char* LAYOUT = "cellItemList";
    static constexpr engine::Size ROW_SIZE{320, 80};
    /// The item id of the row that takes a gem out, where gems are chosen.
    static constexpr int TAKE_GEM_OUT = -10000;
    static const LayoutBindings<PanelCellItem> s_bindings;

    void setPlayerItem(TAVPlayerItem* item);
    /// As the selected row. The view is made anew when it comes into sight, so whoever owns the list says it
    /// again and again.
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

/// A bag item in a list.
class PanelCellPlayerItemData : public ItemCellData<PanelCellItem> {
public:
    using ItemCellData::ItemCellData;

    // The list's owner shows which row is selected.
    void enable() override {}
    void disable() override {}

private:
    void fill(PanelCellItem* view) override { view->setPlayerItem(getPlayerItem()); }
};

/// Bag items to choose from.
class PanelCellPlayerItemTable : public ListLayer<PanelCellPlayerItemData> {
public:
    ~PanelCellPlayerItemTable() override { engine::log("~PanelCellPlayerItemTable !!!"); }
    void updatePlayerItemList(const std::vector<TAVPlayerItem*>& items) {
        showRecords(items, NullRecord::EndsTheList);
    }
};
