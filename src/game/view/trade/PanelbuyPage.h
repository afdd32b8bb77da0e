#pragma once

#include <array>
#include <vector>

#include "game/data/item/TAVTradeGood.h"
#include "game/view/LayoutView.h"
#include "game/view/item/ItemIcon.h"

class PanelBuy;

/// Twelve goods as icons. After a tap on an icon, PanelBuy shows details of the good.
class PanelbuyPage : public LayoutView<PanelbuyPage>, public ItemIconPressedListener {
public:
    static constexpr const char* LAYOUT = "buyViewPage";
    static const LayoutBindings<PanelbuyPage> s_bindings;

    void setTradeGoodModelList(const std::vector<engine::Ref<TAVTradeGood>>& goods, int start);
    void setBuyPage(PanelBuy* page);

    void onItemIconPressed(engine::Node* icon, engine::Object* object) override;

private:
    static constexpr size_t GOODS = 12;

    std::array<engine::Weak<engine::Label>, GOODS> m_labels;
    std::array<engine::Weak<engine::Node>, GOODS> m_positions;
    std::vector<engine::Ref<TAVTradeGood>> m_goods;  // the icons don't keep them
    engine::Weak<ItemIcon> m_selectedIcon;
    engine::Weak<PanelBuy> m_buyPage;
};
