/*
 * Puts the panel with the sliders into a large popup; title and saving on close are inherited.
 */
#include "game/view/setting/TAVSettingPopupView.h"

#include "game/view/setting/PanelSettingView.h"

TAVSettingPopupView* TAVSettingPopupView::create() {
    return engine::createWithInit<TAVSettingPopupView>();
}

TAVSettingPopupView::TAVSettingPopupView()
    : TAVSettingPopupViewNew(PopupType::Large, PanelSettingView::createView()) {}
