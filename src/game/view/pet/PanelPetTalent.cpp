/*
 * Shows a pet's values, the bonuses from its talent and a bar for the talent itself. `setPet`
 * hands the pet to the base page, enables the buttons and marks the first one. `showPetInfo` leads
 * to `refreshPetTalentInfo`, which fills the rows and ends with `showTalent`. The base page can
 * ask `getItemID` which pill belongs to a position.
 */
#include "game/view/pet/PanelPetTalent.h"

#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/AttackType.h"
#include "game/data/player/TAVAttrID.h"
#include "game/view/widget/Pictures.h"
#include "game/view/widget/TAVBar.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/text/Label.h"

// The numbers after `m_values` and `m_bonuses` are rows. They must keep the order of `attributes`
// in `refreshPetTalentInfo`, or a value lands under the wrong name.
const LayoutBindings<PanelPetTalent> PanelPetTalent::s_bindings = {
    member("itemPosition1", &PanelPetTalent::m_positions, 0),
    member("itemPosition2", &PanelPetTalent::m_positions, 1),
    member("itemPosition3", &PanelPetTalent::m_positions, 2),
    members("selectBtn%d", 1, &PanelPetTalent::m_selectButtons),
    member("currHP", &PanelPetTalent::m_values, 0),
    member("currSpeed", &PanelPetTalent::m_values, 1),
    member("currAttack", &PanelPetTalent::m_values, 2),
    member("currMeleeDef", &PanelPetTalent::m_values, 3),
    member("currMagicDef", &PanelPetTalent::m_values, 4),
    member("addHP", &PanelPetTalent::m_bonuses, 0),
    member("addSpeed", &PanelPetTalent::m_bonuses, 1),
    member("addAttack", &PanelPetTalent::m_bonuses, 2),
    member("addMeleeDef", &PanelPetTalent::m_bonuses, 3),
    member("addMagicDef", &PanelPetTalent::m_bonuses, 4),
    member("addLabelLayer", &PanelPetTalent::m_bonusLayer),
    member("petLayer", &PanelPetTalent::m_petLayer),
    member("talentInfo", &PanelPetTalent::m_talentLayer),
    member("talentPercentLab", &PanelPetTalent::m_talent),
    handler("onResetTalent", &PanelPetTalent::onResetTalent),
    handlers("selectBtn%dPressed", 1, 3, &PanelPetTalent::selectButtonPressed),
};

void PanelPetTalent::setPet(TAVPet* pet) {
    if (!pet) return;
    PetItemPage::setPet(pet);
    for (engine::Control* button : m_selectButtons)
        if (button) button->setEnabled(true);
    // Puts the mark back on the first button for each new pet. If the layout lacks that button,
    // the sender is null and no button is marked.
    selectButtonPressed(m_selectButtons[0]);
}

void PanelPetTalent::refreshPetTalentInfo() {
    if (!m_pet) return;
    constexpr size_t kAttack = 2;
    const int32_t attackType = m_pet->getAtkType();
    const bool isMagic = attackType == MagicAttack;
    // Each pair is a value and its talent bonus. Row 2 shows magic or melee attack, whichever the
    // pet uses.
    const std::pair<int32_t, int32_t> attributes[] = {
        {TAVAttrID::HpMax, TAVAttrID::TalentHpMax},
        {TAVAttrID::Speed, TAVAttrID::TalentSpeed},
        isMagic ? std::pair(TAVAttrID::AtkMagic, TAVAttrID::TalentAtkMagic)
                : std::pair(TAVAttrID::AtkMelee, TAVAttrID::TalentAtkMelee),
        {TAVAttrID::DefMelee, TAVAttrID::TalentDefMelee},
        {TAVAttrID::DefMagic, TAVAttrID::TalentDefMagic},
    };
    for (size_t i = 0; i < m_values.size(); ++i) {
        // With any other attack type the pair would be melee by default, so the row is skipped and
        // keeps its earlier text.
        if (i == kAttack && !isMagic && attackType != MeleeAttack) continue;
        const auto& [value, bonus] = attributes[i];
        setText(m_values[i], std::to_string(m_pet->get(value)));
        setText(m_bonuses[i], std::to_string(m_pet->get(bonus)));
    }
    showTalent();
}

// Needs a pet; its caller has already checked for one.
void PanelPetTalent::showTalent() {
    constexpr int kBarTag = 50;
    constexpr engine::Point kBarPosition{67, 180};
    const int32_t talent = m_pet->getTalent();
    const int32_t maximum = TAVGameCfg::getPetMaxTalent(m_pet->m_quality);
    setText(m_talent, engine::formatted("%d/%d", talent, maximum));
    if (!m_talentLayer) return;
    // A new bar is made on each refresh. Taking away the old one by its tag keeps bars from piling
    // up.
    m_talentLayer->removeChildByTag(kBarTag);
    auto* bar = engine::autoreleased(new TAVBar(TAVBar::MP));
    bar->setPosition(kBarPosition);
    Pictures::setBarValue(bar, talent, maximum);
    m_talentLayer->addChild(bar, 0, kBarTag);
}

void PanelPetTalent::onLoadCompleted() {
    constexpr engine::Color3 kWhite{255, 255, 255}, kYellow{255, 255, 0}, kBlack{0, 0, 0};
    constexpr float kOutline = 0.5f;
    Texts::setAllChilerenLabelStroke(this, kWhite, kBlack, kOutline);
    // Must come after the pass over the whole panel, which would otherwise turn the yellow bonuses
    // white.
    Texts::setAllChilerenLabelStroke(m_bonusLayer, kYellow, kBlack, kOutline);
    // There is no pet to use a pill on yet; `setPet` enables the buttons.
    for (engine::Control* button : m_selectButtons)
        if (button) button->setEnabled(false);
    PetItemPage::onLoadCompleted();
}

int32_t PanelPetTalent::getItemID(size_t position) const {
    constexpr int32_t kFirstPill = 64740001;
    // The pills have consecutive ids: position 0 gives 64740001 and position 2 gives 64740003.
    // From position 3 on the result is 0, for no item.
    return position < m_selectButtons.size() ? kFirstPill + static_cast<int32_t>(position) : 0;
}

void PanelPetTalent::onResetTalent() {
    useItem("你没有这种资质丹哦!");
}

/// Only the mark moves. The pill is the one whose icon was touched last.
void PanelPetTalent::selectButtonPressed(engine::Object* sender) {
    // Compares addresses, so a sender that isn't one of the buttons clears the mark from each of
    // them.
    for (engine::Control* button : m_selectButtons)
        if (button) button->setHighlighted(button == sender);
}
