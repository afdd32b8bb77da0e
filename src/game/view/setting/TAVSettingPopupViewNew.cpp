/*
 * Wraps a settings panel in a popup. Both kinds of settings pass through the protected
 * constructor, which takes the size and the panel.
 */
#include "game/view/setting/TAVSettingPopupViewNew.h"

#include "game/data/config/CUserProfile.h"
#include "game/view/setting/PanelSettingViewNew.h"

TAVSettingPopupViewNew* TAVSettingPopupViewNew::create() {
    return engine::createWithInit<TAVSettingPopupViewNew>();
}

TAVSettingPopupViewNew::TAVSettingPopupViewNew()
    : TAVSettingPopupViewNew(PopupType::Middle, PanelSettingViewNew::createView()) {}

TAVSettingPopupViewNew::TAVSettingPopupViewNew(PopupType type, engine::Node* settings)
    : TAVBasePopupView(type) {
    setTitle("设置");
    getContentLayer()->addChild(settings);
}

void TAVSettingPopupViewNew::onClose() {
    CUserProfile::instance()->writeToFile();
    // Comes last, because leaving the parent may destroy this popup.
    removeFromParent();
}
