#pragma once

#include "game/view/player/PanelPlayerSkillPopup.h"
#include "game/view/popup/TAVBasePopupView.h"

/// A skill of the player, in a window.
class TAVPlayerSkillPopupView : public TAVBasePopupView {
public:
    static TAVPlayerSkillPopupView* create();
    TAVPlayerSkillPopupView();

    void setData(TAVSkill* skill, int32_t learnedLevel, bool canLearn);  ///< Level 0: it isn't learned.

private:
    engine::Ref<PanelPlayerSkillPopup> m_content;
};
