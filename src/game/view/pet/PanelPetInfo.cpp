/*
 * Shows a pet's card with texts, signs, stars, two bars and the figure. setDate() stores the pet
 * and refreshView() redraws the card from it. Texts and signs also have a form for no pet, while
 * the figure and the bars need one. The figure itself is made in onLoadCompleted(), so a pet set
 * before that has no figure to appear in.
 */
#include "game/view/pet/PanelPetInfo.h"

#include "game/data/player/TAVAttrID.h"
#include "game/view/pet/PetViewHelper.h"
#include "game/view/widget/ValueBar.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/GradientLayer.h"

const LayoutBindings<PanelPetInfo> PanelPetInfo::s_bindings = {
    member("nameText", &PanelPetInfo::m_name),
    member("levelText", &PanelPetInfo::m_level),
    member("hpText", &PanelPetInfo::m_hp),
    member("expText", &PanelPetInfo::m_exp),
    member("tirednessText", &PanelPetInfo::m_tiredness),
    member("talentText", &PanelPetInfo::m_talent),
    member("hpBar", &PanelPetInfo::m_hpBar),
    member("expBar", &PanelPetInfo::m_expBar),
    member("battleInfoIcon", &PanelPetInfo::m_battleInfoIcon),
    member("bornIcon", &PanelPetInfo::m_bornIcon),
    member("raceIcon", &PanelPetInfo::m_raceIcon),
    member("typeIcon", &PanelPetInfo::m_typeIcon),
    member("godIcon", &PanelPetInfo::m_godIcon),
    member("rLevelIcon", &PanelPetInfo::m_rLevelIcon),
    member("layerSpriteIcon", &PanelPetInfo::m_layerSpriteIcon),
    PetStars::member("starIcon1", 1, &PanelPetInfo::m_stars),
    PetStars::member("starIcon2", 2, &PanelPetInfo::m_stars),
    PetStars::member("starIcon3", 3, &PanelPetInfo::m_stars),
    PetStars::member("starIcon4", 4, &PanelPetInfo::m_stars),
    PetStars::member("starIcon5", 5, &PanelPetInfo::m_stars),
};

void PanelPetInfo::setDate(TAVPet* pet) {
    m_pet = pet;
    refreshView();
}

void PanelPetInfo::refreshView() {
    refreshTexts();
    refreshSigns();
    // Texts and signs are cleared by now. The figure and the bars keep what they last showed,
    // because the calls below read the pet.
    if (!m_pet) return;
    PetViewHelper::showFigure(m_figure, m_pet);
    refreshHp();
    refreshExp();
}

void PanelPetInfo::refreshTexts() {
    setText(m_name, m_pet ? m_pet->m_name : "");
    setText(m_level, m_pet ? engine::formatted("LV%d", m_pet->m_level) : "");
    setText(m_tiredness, m_pet ? "0/0" : "");  // pets don't tire any more
    setText(m_talent, m_pet ? std::to_string(m_pet->getTalent()) : "");
}

void PanelPetInfo::refreshSigns() {
    PetViewHelper::showSign(m_raceIcon, m_pet ? PetViewHelper::getRaceIconPath(m_pet->getRace()) : "");
    PetViewHelper::showSign(m_bornIcon, m_pet ? PetViewHelper::getBornIconPath(m_pet->m_birthPlace) : "");
    PetViewHelper::showAttackType(m_typeIcon, m_pet);
    PetViewHelper::showBattleMark(m_battleInfoIcon, m_pet);
    // An rLevel of 0 is treated like no pet. get() gives both branches the type of a plain
    // pointer.
    PetViewHelper::showRLevel(m_rLevelIcon, m_pet && m_pet->m_rLevel > 0 ? m_pet.get() : nullptr);
    // Hidden at each refresh, whatever the pet is.
    setShown(m_godIcon, false);
    // The quality is the number given to the stars, and 0 stands for no pet.
    m_stars.show(m_pet ? m_pet->m_quality : 0);
}

// Reads m_pet without a check, as refreshExp() does, so both may be called only after the test in
// refreshView(). The bar and its text get the same pair of value and maximum.
void PanelPetInfo::refreshHp() {
    ValueBar::show(m_hpBar, m_hp, m_pet->get(TAVAttrID::Hp), m_pet->get(TAVAttrID::HpMax));
}

void PanelPetInfo::refreshExp() {
    ValueBar::show(m_expBar, m_exp, m_pet->get(TAVAttrID::Exp), m_pet->get(TAVAttrID::ExpMax));
}

void PanelPetInfo::onLoadCompleted() {
    constexpr engine::Color3 kRed{255, 0, 0};
    if (m_tiredness) m_tiredness->setColor(kRed);
    // The figure is created once and kept, and refreshView() only changes which pet it shows.
    m_figure = PetViewHelper::addFigure(m_layerSpriteIcon);
}
