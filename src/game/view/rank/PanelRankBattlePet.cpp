/*
 * Shows up to five pets over the current scene and removes itself when the touch ends. The
 * constructor registers the touch listener, so the view can be closed even before
 * `setPlayerBattlePet` has filled it.
 */
#include "game/view/rank/PanelRankBattlePet.h"

#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/TouchListener.h"

using engine::Touch;

const LayoutBindings<PanelRankBattlePet> PanelRankBattlePet::s_bindings = {
    member("petOne", &PanelRankBattlePet::m_pets, 0),   member("petTwo", &PanelRankBattlePet::m_pets, 1),
    member("petThree", &PanelRankBattlePet::m_pets, 2), member("petFour", &PanelRankBattlePet::m_pets, 3),
    member("petFive", &PanelRankBattlePet::m_pets, 4),
};

PanelRankBattlePet::PanelRankBattlePet() {
    constexpr bool kSwallows = true;
    auto* finger = engine::TouchListener::create(kSwallows);
    // Returning true claims the touch. Without it `onEnded` wouldn't be called and the view would
    // stay open. As the listener also swallows touches, they don't reach what lies below.
    finger->onBegan = [](Touch*) { return true; };
    finger->onMoved = [](Touch*) { engine::log("onTouchMoved"); };
    finger->onEnded = [this](Touch*) {
        engine::log("onTouchEnded");
        removeFromParent();
    };
    engine::Dispatcher::instance()->add(finger, this);
}

void PanelRankBattlePet::setPlayerBattlePet(const std::vector<int32_t>& pets) {
    for (const int32_t pet : pets) engine::log("petid:=%d", pet);
    LadderPictures::showPets(m_pets, pets);
}
