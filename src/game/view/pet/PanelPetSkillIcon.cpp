/*
 * Draws a skill's icon with an optional selection mark. Without a skill the icon is hidden, but
 * the mark still follows the stored flag.
 */
#include "game/view/pet/PanelPetSkillIcon.h"

#include "game/data/style/CRes.h"
#include "platform/engine/draw/Sprite.h"

const LayoutBindings<PanelPetSkillIcon> PanelPetSkillIcon::s_bindings = {
    member("selectedImg", &PanelPetSkillIcon::m_selectedImage),
    member("skillIcon", &PanelPetSkillIcon::m_icon),
};

void PanelPetSkillIcon::refreshView() {
    setShown(m_icon, m_skill);
    if (m_skill) setSkillIcon(m_skill->icon);
    setSelectedImageVisible(m_isSelected);
}

void PanelPetSkillIcon::setSkillIcon(int icon) {
    if (m_icon) m_icon->setTexture(CRes::getSkillIconTexture(icon));
}

void PanelPetSkillIcon::setSelectedImageVisible(bool isVisible) {
    // Stored as well as shown, so that a later `refreshView` repeats this state and doesn't bring
    // back the former one.
    m_isSelected = isVisible;
    setShown(m_selectedImage, isVisible);
}
