#pragma once

#include <vector>

#include "game/data/item/TAVTradeGood.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// Whose goods a list shows.
enum class TradeType {
    Browsed = 1,  ///< Those of other players, with their price.
    Own = 2,      ///< The player's own, with what he gets for them.
};

/// A good in a list of two columns.
class PanelCellTradeGood : public LayoutView<PanelCellTradeGood> {
public:
    static constexpr const char* LAYOUT = "cellTradeGood";
    static constexpr engine::Size ROW_SIZE{220, 70};
    static const LayoutBindings<PanelCellTradeGood> s_bindings;

    void setTradeGood(const TAVTradeGood* good, TradeType type);
    void setHighlighted(bool highlighted);
    bool isHighlighted() const;

private:
    engine::Weak<engine::Label> m_nameLabel;
    engine::Weak<engine::Label> m_priceLabel;
    engine::Weak<engine::Label> m_timeLabel;
    engine::Weak<engine::Label> m_typeLabel;
    engine::Weak<engine::Label> m_statusLabel;
    engine::Weak<engine::Label> m_itemCount;
    engine::Weak<engine::Sprite> m_tagSprite;
    engine::Weak<engine::Sprite> m_itemBg;
    engine::Weak<engine::Sprite> m_itemIcon;
    engine::Weak<engine::Button> m_bgButton;
};

class PanelCellTradeGoodData : public ViewCellData<PanelCellTradeGood> {
public:
    PanelCellTradeGoodData(TAVTradeGood* good, TradeType type) : m_good(good), m_tradeType(type) {}

    TAVTradeGood* getTradeGood() const { return m_good; }
    int32_t getID() const { return m_good->m_id; }
    void setTradeGood(TAVTradeGood* good) { m_good = good; }
    TradeType gettradeType() const { return m_tradeType; }
    void settradeType(TradeType type) { m_tradeType = type; }

private:
    void fill(PanelCellTradeGood* view) override { view->setTradeGood(m_good, m_tradeType); }

    engine::Ref<TAVTradeGood> m_good;
    TradeType m_tradeType;
};

class PanelCellTradeGoodTable : public ListLayer<PanelCellTradeGoodData> {
public:
    PanelCellTradeGoodTable() : ListLayer(2) {}

    void updateSellTradeGoodList(const std::vector<engine::Ref<TAVTradeGood>>& goods, TradeType type);
    /// Adds a good at the end of the list. For several goods, only the last call needs `reload`.
    void appendTradeGoodData(TAVTradeGood* good, TradeType type, bool reload);
    void clearAllData() { m_cellGroup.clearAllData(); }

    void stopScrolling();  ///< At once, even when a finger has thrown the list.
};
