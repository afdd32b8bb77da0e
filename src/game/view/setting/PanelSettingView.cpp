/*
 * Shows two sliders, of which only the one for the music has an effect. Its value runs up to 100,
 * while the music manager and the profile are given a share of 1, so onMusicVolumeChanged divides
 * before passing it on.
 */
#include "game/view/setting/PanelSettingView.h"

#include "game/data/config/CUserProfile.h"
#include "game/world/sound/TAVMusicMgr.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/control/Slider.h"
#include "platform/engine/text/Label.h"

using engine::Slider;

namespace {

// Both the sliders' maximum and the divisor that turns a percentage into a share.
constexpr float kFull = 100;

Slider* addSlider(engine::Node* view, const engine::Point& place, float value) {
    Slider* slider = Slider::create("game/gui/panelResources/common/bar_volumeblank.png",
                                    "game/gui/panelResources/common/bar_volume.png",
                                    "game/gui/panelResources/common/misc_slider.png");
    if (!slider) return nullptr;
    // The anchor is the middle of the right edge, so place tells where the slider ends and it
    // extends to the left.
    slider->setAnchor({1, 0.5f});
    slider->setPosition(place);
    slider->setMaximum(kFull);
    slider->setValue(value);
    view->addChild(slider);
    return slider;
}

}  // namespace

const LayoutBindings<PanelSettingView> PanelSettingView::s_bindings = {
    member("accountLabel", &PanelSettingView::m_account),
    member("clientVisionLabel", &PanelSettingView::m_clientVersion),
    member("resVisionLabel", &PanelSettingView::m_resVersion),
    member("nameDisplayButton", &PanelSettingView::m_nameDisplay),
    member("playerDisplayButton", &PanelSettingView::m_playerDisplay),
    handler("onPlayerDisplayPressed", &PanelSettingView::doNothing),
    handler("onNameDisplayPressed", &PanelSettingView::doNothing),
    handler("onSavePressed", &PanelSettingView::doNothing),
    handler("onResetPressed", &PanelSettingView::doNothing),
    handler("onResetMapPressed", &PanelSettingView::doNothing),
};

PanelSettingView::PanelSettingView() {
    // Must run before onLoadCompleted, which reads musicVolumePercent for the slider's first
    // position.
    TAVMusicMgr::instance()->initMusicVol();
}

void PanelSettingView::onLoadCompleted() {
    constexpr float kOfNothing = 75;
    const auto saved = static_cast<float>(TAVMusicMgr::instance()->musicVolumePercent);
    // The handler is added after addSlider has set the saved value, so that first setting does not
    // come back as a change by the player.
    if (Slider* music = addSlider(this, {370, 380}, saved)) {
        music->addHandler(
            this, [this](engine::Object* slider, engine::ControlEvent) { onMusicVolumeChanged(slider); },
            engine::ControlEvent::ValueChanged);
    }
    // This slider has no handler: it starts at 75, and moving it changes neither sound nor
    // profile.
    addSlider(this, {370, 330}, kOfNothing);
}

void PanelSettingView::onMusicVolumeChanged(engine::Object* slider) {
    // The cast is unchecked and relies on the handler being added to a Slider only. A value of 45
    // is passed on as 0.45.
    const float percent = static_cast<Slider*>(slider)->value();
    engine::log("music volume %d, %f", static_cast<int>(percent), percent / kFull);
    TAVMusicMgr::instance()->updateVolumes(percent / kFull);
    CUserProfile::instance()->saveBgMusic(percent / kFull);
}
