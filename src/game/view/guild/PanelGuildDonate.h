#pragma once

#include "game/view/LayoutView.h"
#include "platform/engine/control/EditBox.h"

/// Lets the player give diamonds, stone and wood to the guild, and shows the guild points that he gets for
/// them.
class PanelGuildDonate : public LayoutView<PanelGuildDonate>, public engine::EditBoxDelegate {
public:
    static constexpr const char* LAYOUT = "GuildDonate";
    static const LayoutBindings<PanelGuildDonate> s_bindings;

    void onLoadCompleted() override;
    void editBoxEditingDidEnd(engine::EditBox* box) override;

private:
    engine::EditBox* addBox(float y);
    void showWhatThePlayerHas();

    void onOKPressed();

    engine::Weak<engine::Label> m_donatePoints;
    engine::Weak<engine::Label> m_myPoints;
    engine::Weak<engine::Label> m_ownMoney;
    engine::Weak<engine::Label> m_ownStone;
    engine::Weak<engine::Label> m_ownWood;
    engine::Weak<engine::Layer> m_labelLayer;
    engine::Weak<engine::EditBox> m_moneyBox;
    engine::Weak<engine::EditBox> m_stoneBox;
    engine::Weak<engine::EditBox> m_woodBox;
    int m_money = 0;
    int m_stone = 0;
    int m_wood = 0;
};
