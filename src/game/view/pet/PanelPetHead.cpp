/*
 * Draws a pet's head and frame from two stored numbers, so that refreshView() can repeat the
 * drawing without new arguments.
 */
#include "game/view/pet/PanelPetHead.h"

#include "game/view/pet/PetViewHelper.h"

const LayoutBindings<PanelPetHead> PanelPetHead::s_bindings = {
    member("petIcon", &PanelPetHead::m_icon),
    member("petIconBg", &PanelPetHead::m_background),
};

void PanelPetHead::setPetIcon(int icon, int bgStyle) {
    m_iconID = icon;
    m_bgStyle = bgStyle;
    refreshView();
}

void PanelPetHead::refreshView() {
    setPicture(m_background, PetViewHelper::getPetHeadBgFile(m_bgStyle));
    setShown(m_icon, m_iconID >= 1);
    // A hidden icon keeps its old texture until the next valid number.
    if (m_icon && m_iconID >= 1) m_icon->setTexture(PetViewHelper::getPetHead(m_iconID));
}
