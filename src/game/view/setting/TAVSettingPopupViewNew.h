#pragma once

#include "game/view/popup/TAVBasePopupView.h"

/// The settings that players see. The profile is written to its file when the popup closes.
class TAVSettingPopupViewNew : public TAVBasePopupView {
public:
    static TAVSettingPopupViewNew* create();
    TAVSettingPopupViewNew();

    void onClose() override;

protected:
    TAVSettingPopupViewNew(PopupType type, engine::Node* settings);
};
