/*
 * Fills one row with a pet's stars, name, level, leadership and head. These come from the pet's
 * kind, except for the level, which is the pet's own. `setPet` only stores the pet, and
 * `refreshView` then draws it through the small refresh methods.
 */
#include "game/view/pet/PanelPetMenuList.h"

#include "game/data/pet/TAVPetModel.h"
#include "game/view/pet/PetViewHelper.h"
#include "platform/engine/text/Label.h"

using engine::log;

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

void PanelPetMenuList::onLoadCompleted() {
    // Replaces the layout's own texts with blank values until a pet is set. The name comes first
    // here too, because the level is placed by it.
    refreshNameLabel("");
    refreshLevelLabel(0, 0);
    refreshLeaderLabel(0);
    refreshStar(0);
}

void PanelPetMenuList::refreshView() {
    if (!m_pet) return;
    log("pet=%s", m_pet->toString().c_str());
    const TAVPetModel* kind = m_pet->getPetModel();
    // A kind with id 0 counts as no kind, and the row keeps what it showed before.
    if (kind->id == 0) return;
    log("refreshStar");
    refreshStar(kind->quality);
    log("refreshNameLabel");
    refreshNameLabel(kind->name);
    log("refreshLevelLabel");
    refreshLevelLabel(m_pet->m_level, kind->rLevel);
    log("refreshLeaderLabel");
    refreshLeaderLabel(kind->reqLp);
    log("refreshPetIcon");
    refreshPetIcon(kind->icon);
    log("refresh over");
}

void PanelPetMenuList::refreshLevelLabel(int level, int rLevel) {
    // Level 12 with an `rLevel` of 3 gives "LV12(R3)". The two leading spaces keep it apart from
    // the name.
    setText(m_level, engine::formatted("  LV%d(R%d)", level, rLevel));
    // Done after the text is set and repeated on each call, since a new name can have another
    // width.
    PetViewHelper::putBehind(m_level, m_name, 0);
}

void PanelPetMenuList::refreshLeaderLabel(int leadership) {
    setText(m_leader, engine::formatted("领导力：%d", leadership));
}

void PanelPetMenuList::refreshPetIcon(int icon) {
    constexpr float kSmall = 0.6f;
    PetViewHelper::showHead(m_iconLayer, icon, kSmall);
}
