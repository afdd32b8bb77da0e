#pragma once

#include "game/data/player/TAVModel.h"
#include "game/view/LayoutView.h"

/// The four skills that a pet or a player uses in turn when it fights on its own. A tap on one opens the
/// choice for its place.
class PanelAutoSkill : public LayoutView<PanelAutoSkill> {
public:
    static constexpr const char* LAYOUT = "setAutoSkillLayer";
    static const LayoutBindings<PanelAutoSkill> s_bindings;

    virtual TAVModel* getModel() const { return m_model; }
    virtual void setModel(TAVModel* model) { m_model = model; }  ///< Whose list the player changes here.
    /// Its `updateView` runs after each change; it may be this one.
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
