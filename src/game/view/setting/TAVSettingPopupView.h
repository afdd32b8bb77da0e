#pragma once

#include "game/view/setting/TAVSettingPopupViewNew.h"

/// The settings that only developers see: with sliders. Players have TAVSettingPopupViewNew.
class TAVSettingPopupView : public TAVSettingPopupViewNew {
public:
    static TAVSettingPopupView* create();
    TAVSettingPopupView();
};
