/*
 * Turns one layout into any of the fight's action buttons: a picture with a name and a cooldown,
 * or a pet's face with its level and hit points. setBattleBtnType comes first, because it stores
 * the type and shows or hides the parts, and updateViewWithPetInfo returns at once for a type
 * other than PetFace. The update methods can then run again whenever the data changes. A press
 * hands the button itself to the listener, which can ask it for its type and pet ID. The widgets
 * are weak references, so a method that calls one directly checks it first.
 */
#include "game/view/battle/PanelBattleUIBtn.h"

#include <iterator>

#include "game/battle/CBattleModel.h"
#include "game/battle/TAVBattleUIData.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/style/CRes.h"
#include "game/view/pet/PetViewHelper.h"
#include "game/view/widget/Placement.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/text/DigitLabel.h"
#include "platform/engine/text/Label.h"

namespace {

#define BATTLE_PICTURES "game/gui/panelResources/battle/"
constexpr const char* kNothing = "无";
constexpr const char* kNoSkillIcon = BATTLE_PICTURES "skill_nil.png";
constexpr const char* kFallenIcon = BATTLE_PICTURES "icon_pet_dead.png";
constexpr const char* kLevelDigits = BATTLE_PICTURES "lab_lv_num.png";

/// The first name and picture of a button, in the order of BATTLE_BTN_TYPE.
constexpr struct {
    const char* name;
    // Null for PetFace, whose picture is put together from child sprites in showPetFace.
    const char* icon;
} kLooks[] = {
    {"普通攻击", BATTLE_PICTURES "icon_attack.png"},
    {kNothing, kNoSkillIcon},
    {"宠物", BATTLE_PICTURES "icon_pet.png"},
    {"捕捉", BATTLE_PICTURES "icon_catch.png"},
    {kNothing, nullptr},
};
#undef BATTLE_PICTURES

void setUsable(engine::Button* button, bool isUsable) {
    if (button) button->setEnabled(isUsable);
}

}  // namespace

const LayoutBindings<PanelBattleUIBtn> PanelBattleUIBtn::s_bindings = {
    member("labActName", &PanelBattleUIBtn::m_name),
    member("imgAct", &PanelBattleUIBtn::m_icon),
    member("imgPetFace", &PanelBattleUIBtn::m_petFace),
    member("imgPetLv", &PanelBattleUIBtn::m_petLevel),
    member("nodeCD", &PanelBattleUIBtn::m_coolDown),
    member("labCDNum", &PanelBattleUIBtn::m_roundsLeft),
    member("imgHPBar", &PanelBattleUIBtn::m_bar),
    member("imgHP", &PanelBattleUIBtn::m_hitPoints),
    member("btnBattle", &PanelBattleUIBtn::m_button),
    handler("onBtnPressed", &PanelBattleUIBtn::onBtnPressed),
};

void PanelBattleUIBtn::setBattleBtnType(BATTLE_BTN_TYPE type) {
    m_type = type;
    // The table has five rows, so 0 to 4 are known. With 5 or -1 the parts below are hidden and
    // the name stays as it was, but m_type has already taken the value.
    const bool isKnown = type >= 0 && type < std::ssize(kLooks);
    for (engine::Node* part : {m_coolDown.get(), m_bar.get()}) setShown(part, false);
    setShown(m_petLevel, false);
    setShown(m_petFace, isKnown && type == PetFace);
    setShown(m_icon, isKnown && type != PetFace);
    if (!isKnown) return;
    setBattleBtnActName(kLooks[type].name);
    if (kLooks[type].icon) setPicture(m_icon, kLooks[type].icon);
    // Null empties the face: old child sprites go, the button is disabled and the pet ID becomes
    // -1. This works only because m_type was set above.
    if (type == PetFace) updateViewWithPetInfo(nullptr);
}

void PanelBattleUIBtn::setBattleBtnIcon(engine::Texture* texture) {
    if (m_icon && texture) m_icon->setTexture(texture);
}

void PanelBattleUIBtn::updateViewWithData(const TAVBattleUIData* data) {
    // A null icon stands for both missing data and a missing texture, and both end with the empty
    // skill picture.
    engine::Texture* icon = data ? CRes::getIconTexture(data->iconType, data->iconValue) : nullptr;
    if (icon) {
        setBattleBtnIcon(icon);
    } else {
        setPicture(m_icon, kNoSkillIcon);
    }
    const int roundsLeft = data ? data->roundsLeft : 0;
    setBattleBtnActName(data ? data->name : kNothing);
    setText(m_roundsLeft, std::to_string(roundsLeft));
    setShown(m_coolDown, roundsLeft != 0);
    // With 2 rounds left the cooldown shows "2" and the button is disabled; with 0 the cooldown is
    // hidden and the button works. Without data it is disabled although the count is 0.
    setUsable(m_button, data && roundsLeft == 0);
}

// ---- A pet's face

void PanelBattleUIBtn::updateViewWithPetInfo(const CBattleModel* participant) {
    if (m_type != PetFace) return;
    // Everything is cleared before the checks, so each early return below leaves a disabled button
    // without a pet.
    if (m_petFace) m_petFace->removeAllChildren();
    setUsable(m_button, false);
    setShown(m_petLevel, false);
    setShown(m_bar, false);
    m_selectPetID = -1;
    if (!participant) return setBattleBtnActName(kNothing);
    const TAVPet* pet = CWorld::instance()->getMyPet(participant->getID());
    const TAVPetModel* model = pet ? pet->getPetModel() : nullptr;
    if (!model) return;
    // Set for a fallen pet, too; there only the disabled button prevents the choice.
    m_selectPetID = participant->getID();
    setBattleBtnActName(participant->getName());
    showPetFace(*participant, model->icon, pet->m_level);
}

void PanelBattleUIBtn::showPetFace(const CBattleModel& participant, int icon, int level) {
    constexpr engine::Point kFallenPlace{31, 32}, kLevelPlace{25, 36};
    constexpr float kMargin = 8, kLower = 2;
    constexpr int kDigitWidth = 13, kDigitHeight = 20;
    if (!m_petFace) return;
    if (participant.isDisplayDead()) {
        if (auto* fallen = engine::Sprite::create(kFallenIcon)) {
            fallen->setPosition(kFallenPlace);
            m_petFace->addChild(fallen);
        }
        // The button, the bar and the level stay off, as updateViewWithPetInfo has left them.
        return;
    }
    setUsable(m_button, true);
    setShown(m_bar, true);
    if (m_hitPoints) m_hitPoints->setScaleX(participant.getBarScale(participant.getDisplayHP()));
    const engine::Size size = m_petFace->contentSize();
    if (engine::Texture* picture = PetViewHelper::getPetHead(icon)) {
        auto* head = engine::Sprite::create(picture);
        head->setPosition(size.width / 2, size.height / 2 - kLower);
        // A face of 60 by 60 gives the head a room of 52 by 52, centred at (30, 28).
        Placement::suitTheSize(head, {size.width - kMargin, size.height - kMargin});
        m_petFace->addChild(head);
    }
    setShown(m_petLevel, true);
    auto* digits =
        engine::DigitLabel::create(std::to_string(level), kLevelDigits, kDigitWidth, kDigitHeight, '0');
    if (!digits) return;
    digits->setPosition(kLevelPlace);
    m_petFace->addChild(digits);
}

// ---- Touches

engine::Point PanelBattleUIBtn::getHightLightPos() const {
    if (!m_icon) return toWorldSpace({0, 0});
    const engine::Size size = m_icon->contentSize();
    return m_icon->toWorldSpace({size.width / 2, size.height / 2});
}

void PanelBattleUIBtn::onBtnPressed() {
    if (m_listener) m_listener->onBattleBtnSelected(this);
}
