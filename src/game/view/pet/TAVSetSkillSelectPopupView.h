#pragma once

#include "game/view/pet/PanelSetSkillSelect.h"
#include "game/view/popup/TAVBasePopupView.h"

/// The choice of a skill, in a window.
class TAVSetSkillSelectPopupView : public TAVBasePopupView {
public:
    static TAVSetSkillSelectPopupView* create();
    TAVSetSkillSelectPopupView();

    void setData(TAVModel* model, int32_t mode, int32_t slotIndex);  ///< See PanelSetSkillSelect::Mode.
    void setNeedRefreshView(PanelBase* view);  ///< `updateView` of this view runs after a choice.

private:
    engine::Ref<PanelSetSkillSelect> m_content;
};
