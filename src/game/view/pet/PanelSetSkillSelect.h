#pragma once

#include "game/data/battle/TAVSkill.h"
#include "game/view/pet/LearnedSkillList.h"

/// Lets the player choose one of the learned skills of a creature for its automatic fights.
class PanelSetSkillSelect : public LearnedSkillListView<PanelSetSkillSelect> {
public:
    /// The purpose of the choice. The number is also the kind of skills that the list shows.
    enum Mode : int32_t { ActiveSkill = TAVSkill::Active, AutomaticSkill = TAVSkill::Automatic };

    virtual TAVModel* getModel() const { return m_model; }
    virtual void setModel(TAVModel* model) { m_model = model; }
    void setTarget(int32_t mode, int32_t slotIndex);
    /// `updateView` of this view runs after a choice.
    void setNeedRefreshView(PanelBase* view) { m_needRefreshView = view; }
    void refreshView();

    void onLoadCompleted() override;

protected:
    void onIconPressed(int index) override;
    void onSetPressed() override;
    void onUnsetPressed() override;

private:
    void refreshSelectedSkillImage();
    void setSkillID(int32_t skillID);  ///< And closes the popup.

    engine::Ref<TAVModel> m_model;
    int32_t m_mode = 0;
    int32_t m_slotIndex = 0;
    engine::Weak<PanelBase> m_needRefreshView;
};
