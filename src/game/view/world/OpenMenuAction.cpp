/*
 * Announces a newly opened menu in the world scene: a frame, an icon and a caption pop up, then
 * the icon flies to the place of its button. execute starts the animation and returns at once; the
 * rest happens in showWorldViewOpenAni, which the icon's sequence calls at its end. That callback
 * refreshes the buttons and starts tutorials. The table kFlights supplies the picture and the goal
 * for each menu number.
 */
#include "game/view/world/OpenMenuAction.h"

#include <array>

#include "engine/util/VisibleRect.h"
#include "game/data/TAVActionType.h"
#include "game/view/pet/PanelNewPetBattleSetting.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/tutorial/TutorialData.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/view/world/OpenMenuID.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/mission/TAVMissionManager.h"
#include "platform/engine/action/Call.h"
#include "platform/engine/action/Delay.h"
#include "platform/engine/action/FadeActions.h"
#include "platform/engine/action/InstantActions.h"
#include "platform/engine/action/MoveActions.h"
#include "platform/engine/action/ScaleActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/action/Together.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

using engine::Delay;
using engine::Point;
using engine::ScaleTo;
using engine::Sequence;

namespace {

// While this mission is accepted, opening the pet menu also calls setMainPetBattle.
constexpr int32_t kFirstPetMission = 103;

// Where the icons fly to
constexpr Point kPetButton{120, 50}, kNearbyButton{40, 50}, kFace{50, 693}, kMenuButton{437, 50};
constexpr Point kScheduleButton = kMenuButton, kBlessingButton{120, 50};  // in the sliding menu

struct Flight {
    const char* icon;
    Point goal;
};

// The row number is the menu number, so the rows must keep the order of OpenMenuID. A new menu
// needs a row in the right place: with too few rows the code still compiles, but the last ones
// have a null icon.
constexpr std::array<Flight, OpenMenuID::Count> kFlights = {{
    {"game/gui/panelResources/world/icon_pet1.png", kPetButton},
    {"game/gui/panelResources/world/icon_around1.png", kNearbyButton},
    {"game/gui/panelResources/world/icon_player1.png", kFace},
    {"game/gui/panelResources/world/icon_misson1.png", kScheduleButton},
    {"game/gui/panelResources/world/icon_bless1.png", kBlessingButton},
    {"game/gui/panelResources/world/icon_blacksimith1.png", kFace},
    {"game/gui/panelResources/world/icon_market1.png", kMenuButton},
    {"game/gui/panelResources/world/icon_honorranks1.png", kMenuButton},
    {"game/gui/panelResources/world/icon_shop1.png", kMenuButton},
    {"game/gui/panelResources/world/icon_association1.png", kMenuButton},
    {"", kMenuButton},  // opens together with the shop, without an animation
}};

// Durations in seconds. The frame and the caption are gone after 0.3 + 0.3 + 0.3 = 0.9 seconds.
// The icon flies instead of fading out, so it takes 0.3 + 0.3 + 0.6 = 1.2 seconds, and the
// callback comes after that.
constexpr float kPopUp = 0.3f, kStay = 0.3f, kFade = 0.3f, kFly = 0.6f;

// Places a part 100 above the centre of the screen, with x as its distance from the middle. It
// starts at double size, and the first step of its sequence shrinks it to normal size.
void add(engine::Node* parent, engine::Node* part, float x) {
    constexpr float kAtFirst = 2;
    part->setPosition(VisibleRect::center() + Point{x, 100});
    part->setScale(kAtFirst);
    parent->addChild(part);
}

void popUpAndFade(engine::Node* part) {
    part->runAction(Sequence::create({ScaleTo::create(kPopUp, 1), Delay::create(kStay),
                                      engine::FadeOut::create(kFade), engine::RemoveSelf::create()}));
}

}  // namespace

OpenMenuAction::OpenMenuAction(int menu, const std::string& caption, bool slidesIn)
    : TAVAction(TAVActionType::OpenMenu), m_menu(menu), m_caption(caption), m_slidesIn(slidesIn) {}

// Relies on the numbering in OpenMenuID: the menus before Schedule are those of the first floor.
bool OpenMenuAction::isFirstFloorMenu() const {
    return m_menu < OpenMenuID::Schedule;
}

void OpenMenuAction::execute() {
    auto* scene = runningScene<TAVWorldScene>();
    // Only the upper limit is checked here. showOpenMenuAni checks both limits itself before it
    // reads the table.
    if (!scene || m_menu >= OpenMenuID::Count) return;
    scene->setMenuDiaplay(m_slidesIn);
    showOpenMenuAni(scene, m_caption, m_menu, showWorldViewOpenAni);
    // Runs right after the animation has started and doesn't wait for its end.
    if (m_menu == OpenMenuID::Pet && TAVMissionManager::instance()->isMissionAccepted(kFirstPetMission))
        PanelNewPetBattleSetting::setMainPetBattle();
}

// When it returns early, because of a bad menu number or a missing picture, finish is not called.
void OpenMenuAction::showOpenMenuAni(engine::Node* parent, const std::string& caption, int menu,
                                     const std::function<void()>& finish) {
    constexpr float kFontSize = 20, kIconX = -60, kCaptionX = -20;
    constexpr uint8_t kPale = 100;
    if (!parent || menu < 0 || menu >= OpenMenuID::Count) return;
    const Flight& flight = kFlights[static_cast<size_t>(menu)];
    auto* frame = engine::Sprite::create("game/gui/panelResources/frame/toast_kf_1.png");
    auto* icon = engine::Sprite::create(flight.icon);
    // Both pictures are checked before anything is added, so the animation appears either as a
    // whole or not at all.
    if (!frame || !icon) return;

    add(parent, frame, 0);
    popUpAndFade(frame);

    add(parent, icon, kIconX);
    // The icon carries the callback because its sequence lasts longest. Moving and fading run
    // together, and finish comes last, after the icon has been removed.
    icon->runAction(Sequence::create({ScaleTo::create(kPopUp, 1), Delay::create(kStay),
                                      engine::Together::create({engine::MoveTo::create(kFly, flight.goal),
                                                                engine::FadeTo::create(kFly, kPale)}),
                                      engine::RemoveSelf::create(), engine::Call::create(nullptr, finish)}));

    auto* label = engine::Label::create(caption, engine::kGameFont, kFontSize);
    // Anchored at its left edge, so the caption begins at x = -20, to the right of the icon's
    // centre at -60, and a longer text grows only to the right.
    label->setAnchor({0, 0.5f});
    add(parent, label, kCaptionX);
    popUpAndFade(label);
}

// Looks up the scene again instead of keeping the pointer from execute, because more than a second
// has passed and another scene may be running by now.
void OpenMenuAction::showWorldViewOpenAni() {
    auto* scene = runningScene<TAVWorldScene>();
    if (!scene) return;
    engine::log("showWorldViewOpenAni:");
    engine::log("showWorldViewOpenAni: refreshAllButtonStatus");
    scene->refreshAllButtonStatus();
    engine::log("showWorldViewOpenAni: startTutorial");
    // Each of these tutorials is offered to TutorialMgr after every opened menu, whichever menu it
    // was.
    for (const int tutorial : {TutorialData::PetImprove1, TutorialData::MakeItem1, TutorialData::UsePetEgg1,
                               TutorialData::UsePrayTicket1})
        TutorialMgr::instance()->startOnMap(tutorial);
}
