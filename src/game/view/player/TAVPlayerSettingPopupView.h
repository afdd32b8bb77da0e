#pragma once

#include "game/data/player/TAVModel.h"
#include "game/view/pet/PanelAutoSkill.h"
#include "game/view/popup/TAVBasePopupView.h"

/// Lets the player choose the skills that automatic fights use. The server is told when the window closes.
/// Until then the player's own record doesn't change.
class TAVPlayerSettingPopupView : public TAVBasePopupView {
public:
    static TAVPlayerSettingPopupView* create();
    TAVPlayerSettingPopupView();

    void setModel(const TAVModel* model);  ///< Null changes nothing.
    void refreshView();

    void onClose() override;

private:
    engine::Ref<PanelAutoSkill> m_content;
    engine::Ref<TAVModel> m_draft;
};
