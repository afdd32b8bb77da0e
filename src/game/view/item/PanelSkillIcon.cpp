/*
 * Draws a skill's icon with its lock, upgrade mark and selection, and reports taps to a listener.
 * The skill, the state and the selection are set separately, so a new skill keeps the state of the
 * one before until its owner sets another. A tap tells the listener first and then marks the icon.
 */
#include "game/view/item/PanelSkillIcon.h"

#include "game/data/battle/TAVSkill.h"
#include "game/data/style/CRes.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelSkillIcon> PanelSkillIcon::s_bindings = {
    member("skillIcon", &PanelSkillIcon::m_skillIcon),
    member("lockIcon", &PanelSkillIcon::m_lockIcon),
    member("upgradeIcon", &PanelSkillIcon::m_upgradeIcon),
    member("selectedIcon", &PanelSkillIcon::m_selectedIcon),
    member("upgradeLabel", &PanelSkillIcon::m_upgradeLabel),
    member("skillButton", &PanelSkillIcon::m_stateControl),
    handler("onSkillPressed", &PanelSkillIcon::onSkillPressed),
};

void PanelSkillIcon::setSkillIconView(TAVSkill* skill) {
    // An empty place has a picture of its own, under the icon number 0.
    constexpr int kEmptyPlace = 0;
    m_skill = skill;
    const std::string icon = CRes::getSkillIconFile(skill ? skill->icon : kEmptyPlace);
    // Without a file the picture is hidden, so that the former skill's icon doesn't stay.
    const bool isThere = engine::Files::exists(icon);
    setShown(m_skillIcon, isThere);
    if (isThere) setPicture(m_skillIcon, icon);
}

void PanelSkillIcon::setNormalState() {
    setState(State::Normal);
}

void PanelSkillIcon::setUpgradestate() {
    setState(State::Upgradable);
}

void PanelSkillIcon::setLockedState(short level) {
    setState(State::Locked);
    // A level of 20 reads "20级开启".
    setText(m_upgradeLabel, engine::formatted("%d级开启", level));
}

void PanelSkillIcon::setState(State state) {
    m_state = state;
    setShown(m_lockIcon, state == State::Locked);
    setShown(m_upgradeLabel, state == State::Locked);
    setShown(m_upgradeIcon, state == State::Upgradable);
}

// Changes only what is visible: a locked skill keeps its state and its lock, and canMove stays
// false.
void PanelSkillIcon::hideUpgradeHints() {
    setShown(m_upgradeLabel, false);
    setShown(m_upgradeIcon, false);
}

void PanelSkillIcon::setSkillSelectedState(bool selected) {
    setShown(m_selectedIcon, selected);
}

void PanelSkillIcon::setIconGray(bool gray) {
    setPale(m_skillIcon, gray);
}

void PanelSkillIcon::onLoadCompleted() {
    constexpr engine::Color3 kWhite{255, 255, 255}, kBlack{0, 0, 0};
    Texts::setLabelTTFStroke(m_upgradeLabel, kWhite, kBlack, 0.8f);
    setSkillSelectedState(false);
    setNormalState();
}

void PanelSkillIcon::onSkillPressed() {
    // The listener may remove this icon from its parent, and the icon is still used after the
    // call.
    const engine::Ref<PanelSkillIcon> keepsThis = this;
    if (listener) listener->onSkillIconPressed(m_skill);
    // Comes after the listener, which may clear the selection of all icons. An empty place is
    // reported but never selected.
    if (m_skill) setSkillSelectedState(true);
}
