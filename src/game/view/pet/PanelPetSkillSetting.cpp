#include "game/view/pet/PanelPetSkillSetting.h"

#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelPetSkillSetting> PanelPetSkillSetting::s_bindings = {
    member("skillIcon0", &PanelPetSkillSetting::m_icons, 0),
    member("skillIcon1", &PanelPetSkillSetting::m_icons, 1),
    member("skillIcon2", &PanelPetSkillSetting::m_icons, 2),
    member("skillIcon3", &PanelPetSkillSetting::m_icons, 3),
    member("skillIcon4", &PanelPetSkillSetting::m_icons, 4),
    member("skillName0", &PanelPetSkillSetting::m_names, 0),
    member("skillName1", &PanelPetSkillSetting::m_names, 1),
    member("skillName2", &PanelPetSkillSetting::m_names, 2),
    member("skillName3", &PanelPetSkillSetting::m_names, 3),
    member("skillName4", &PanelPetSkillSetting::m_names, 4),
    handler("onSkill0Pressed", &PanelPetSkillSetting::onSkillPressed, 0),
    handler("onSkill1Pressed", &PanelPetSkillSetting::onSkillPressed, 1),
    handler("onSkill2Pressed", &PanelPetSkillSetting::onSkillPressed, 2),
    handler("onSkill3Pressed", &PanelPetSkillSetting::onSkillPressed, 3),
    handler("onSkill4Pressed", &PanelPetSkillSetting::onSkillPressed, 4),
};
