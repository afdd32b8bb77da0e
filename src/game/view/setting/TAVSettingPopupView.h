#pragma once

#include "game/view/setting/TAVSettingPopupViewNew.h"

/// The settings with sliders, for developers.
class TAVSettingPopupView : public TAVSettingPopupViewNew {
public:
    static TAVSettingPopupView* create();
    TAVSettingPopupView();
};
