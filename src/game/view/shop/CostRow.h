#pragma once

#include <cstdint>
#include <string>

namespace engine {
class Label;
class Node;
class Sprite;
}  // namespace engine
class TAVShopItem;

/// Shows a price in a row: an icon and an amount for each kind of money. The layout has an icon and a label
/// for each kind, which are hidden at first. This class shows the ones that it needs, and moves them side by
/// side, from the place of the first icon on.
///
///     CostRow row(m_money1Icon);
///     if (!row.add(CostRow::Diamonds, m_money1Icon, m_cost1, offer->m_money1, count)) return;
///     if (!row.add(CostRow::Silver, m_money3Icon, m_cost3, offer->m_money3, count)) return;
///     row.addText(m_costPoint, "积分 30");
class CostRow {
public:
    enum Money { Diamonds = 1, Gold = 2, Silver = 3 };

    explicit CostRow(const engine::Node* firstIcon);

    /// Shows the icon and the amount, unless the price is 0. False when the picture of the money is missing:
    /// then the caller adds nothing more.
    [[nodiscard]] bool add(Money money, engine::Sprite* icon, engine::Label* label, int32_t price,
                           int64_t count);
    void addText(engine::Label* label, const std::string& text);

    static std::string getMoneyFile(int money);
    /// "消耗:圆木X8 软皮X4": the items that the player pays for `count` pieces.
    static std::string getThingsText(const TAVShopItem& offer, int64_t count);

private:
    void place(engine::Node* node);

    float m_x = 0;
};
