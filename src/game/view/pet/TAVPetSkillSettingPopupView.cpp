/*
 * Puts a PanelPetSkillSetting into the content layer of a middle-sized popup, and keeps no pointer
 * through which it could be refreshed later.
 */
#include "game/view/pet/TAVPetSkillSettingPopupView.h"

#include "game/view/pet/PanelPetSkillSetting.h"

TAVPetSkillSettingPopupView* TAVPetSkillSettingPopupView::create() {
    return engine::createWithInit<TAVPetSkillSettingPopupView>();
}

TAVPetSkillSettingPopupView::TAVPetSkillSettingPopupView() : TAVBasePopupView(PopupType::Middle) {
    setTitle("配置技能 ");
    getContentLayer()->addChild(PanelPetSkillSetting::createView());
}
