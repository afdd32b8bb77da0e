#pragma once

#include "game/view/popup/TAVBasePopupView.h"

/// A PanelPetSkillSetting in a window.
class TAVPetSkillSettingPopupView : public TAVBasePopupView {
public:
    static TAVPetSkillSettingPopupView* create();
    TAVPetSkillSettingPopupView();
};
