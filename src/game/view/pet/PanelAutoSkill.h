#pragma once

#include "game/data/player/TAVModel.h"
#include "game/view/LayoutView.h"

/// The four skills that a pet or a player uses in turn in automatic fights. A tap on a skill lets the player
/// choose another one for its place.
class PanelAutoSkill : public LayoutView<PanelAutoSkill> {
public:
    static constexpr const char* LAYOUT = "setAutoSkillLayer";
    static const LayoutBindings<PanelAutoSkill> s_bindings;

    virtual TAVModel* getModel() const { return m_model; }
    /// The player changes the skill list of this pet or player.
    virtual void setModel(TAVModel* model) { m_model = model; }
    /// After each change, `updateView` of this view runs. It can be this PanelAutoSkill itself.
    void setNeedRefreshView(PanelBase* view) { m_needRefreshView = view; }
    void refreshView();

    void updateView() override { refreshView(); }

private:
    void selectedSkillAction(int index);

    std::array<engine::Weak<engine::Sprite>, 4> m_icons;
    std::array<engine::Weak<engine::Label>, 4> m_names;
    engine::Ref<TAVModel> m_model;
    engine::Weak<PanelBase> m_needRefreshView;
};
