#pragma once

#include "game/view/pet/PanelPetSetting.h"
#include "game/view/popup/TAVBasePopupView.h"

/// Lets the player choose the skills that a pet uses on its own. The server is told when the window closes.
/// Until then the pet doesn't change.
class TAVPetSettingPopupView : public TAVBasePopupView {
public:
    static TAVPetSettingPopupView* create();
    TAVPetSettingPopupView();

    void setPet(const TAVPet* pet);  ///< Null changes nothing.
    void refreshView();

    void onClose() override;

private:
    engine::Ref<PanelPetSetting> m_content;
    engine::Ref<TAVPet> m_draft;
};
