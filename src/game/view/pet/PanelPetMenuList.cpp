#include "game/view/pet/PanelPetMenuList.h"

#include "game/data/pet/TAVPetModel.h"
#include "game/view/pet/PetViewHelper.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelPetMenuList> PanelPetMenuList::s_bindings = {
    member("labelName", &PanelPetMenuList::m_name),
    member("levelLabel", &PanelPetMenuList::m_level),
    member("leaderLabel", &PanelPetMenuList::m_leader),
    member("spriteIconLayer", &PanelPetMenuList::m_iconLayer),
    member("spriteStateLayer", &PanelPetMenuList::m_stateLayer),
    PetStars::member("spriteStar0", 1, &PanelPetMenuList::m_stars),
    PetStars::member("spriteStar1", 2, &PanelPetMenuList::m_stars),
    PetStars::member("spriteStar2", 3, &PanelPetMenuList::m_stars),
    PetStars::member("spriteStar3", 4, &PanelPetMenuList::m_stars),
    PetStars::member("spriteStar4", 5, &PanelPetMenuList::m_stars),
};

void PanelPetMenuList::refreshView() {
    const TAVPetModel* kind = m_pet ? m_pet->getPetModel() : nullptr;
    if (!kind || kind->id == 0) return;
    refreshStar(kind->quality);
    refreshNameLabel(kind->name);
    refreshLevelLabel(m_pet->m_level, kind->rLevel);
    refreshLeaderLabel(kind->reqLp);
    refreshPetIcon(kind->icon);
}

void PanelPetMenuList::refreshLevelLabel(int level, int rLevel) {
    setText(m_level, engine::formatted("  LV%d(R%d)", level, rLevel));
    PetViewHelper::putBehind(m_level, m_name, 0);
}

void PanelPetMenuList::refreshLeaderLabel(int leadership) {
    setText(m_leader, engine::formatted("领导力：%d", leadership));
}

void PanelPetMenuList::refreshPetIcon(int icon) {
    constexpr float kSmall = 0.6f;
    PetViewHelper::showHead(m_iconLayer, icon, kSmall);
}
