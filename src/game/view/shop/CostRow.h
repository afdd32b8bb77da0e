#pragma once

#include <cstdint>
#include <string>

namespace engine {
class Label;
class Node;
class Sprite;
}  // namespace engine
class TAVShopItem;

/// What something costs, side by side: an icon and an amount for each kind of money. The layout has a place
/// for each, all hidden at first; here those that are needed are moved together, from the place of the first
/// icon on.
///
///     CostRow row(m_money1Icon);
///     if (!row.add(CostRow::Diamonds, m_money1Icon, m_cost1, offer->m_money1, count)) return;
///     if (!row.add(CostRow::Silver, m_money3Icon, m_cost3, offer->m_money3, count)) return;
///     row.addText(m_costPoint, "积分 30");
class CostRow {
public:
    enum Money { Diamonds = 1, Gold = 2, Silver = 3 };

    explicit CostRow(const engine::Node* firstIcon);

    /// Shows both, unless nothing is to be paid. False when the money has no picture: the row ends there.
    [[nodiscard]] bool add(Money money, engine::Sprite* icon, engine::Label* label, int32_t price,
                           int64_t count);
    void addText(engine::Label* label, const std::string& text);

    static std::string getMoneyFile(int money);
    /// "消耗:圆木X8 软皮X4": what so many pieces take out of the bag.
    static std::string getThingsText(const TAVShopItem& offer, int64_t count);

private:
    void place(engine::Node* node);

    float m_x = 0;
};
