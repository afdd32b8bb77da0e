#pragma once

#include "game/data/player/TAVModel.h"
#include "game/view/pet/PanelAutoSkill.h"
#include "game/view/popup/TAVBasePopupView.h"

/// Lets the player choose the skills that automatic fights use. The server hears of them when the window
/// closes; until then the player stays as it is.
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
