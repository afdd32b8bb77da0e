#pragma once

#include "game/view/LayoutView.h"

/// One item that the player has got, together with experience and money. ItemGetPopup shows it.
class PanelItemGetPop : public LayoutView<PanelItemGetPop> {
public:
    static constexpr const char* LAYOUT = "itemGetPop";
    static const LayoutBindings<PanelItemGetPop> s_bindings;

    void show(int itemId, int count, int experience, int money);

    // Report each name of the layout, for the draft in the log
    bool assignMember(engine::Object* target, const char* name, engine::Node* node) override;
    engine::ControlHandler resolveControl(engine::Object* target, const char* name) override;
    void onLoadCompleted() override;

private:
    void onOkPressed();

    engine::Weak<engine::Label> m_lblExp;
    engine::Weak<engine::Label> m_lblMoney;
    engine::Weak<engine::Label> m_lblItemName;
    engine::Weak<engine::Node> m_itemIcon;
};
