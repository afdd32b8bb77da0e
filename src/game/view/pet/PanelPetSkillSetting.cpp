/*
 * Connects the icons, names and presses of places 0 to 4 to the layout; a press does nothing.
 */
#include "game/view/pet/PanelPetSkillSetting.h"

#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelPetSkillSetting> PanelPetSkillSetting::s_bindings = {
    members("skillIcon%d", 0, &PanelPetSkillSetting::m_icons),
    members("skillName%d", 0, &PanelPetSkillSetting::m_names),
    handlers("onSkill%dPressed", 0, 4, &PanelPetSkillSetting::onSkillPressed),
};
