/*
 * Shows a pet's skills in two groups of four places, next to an area that holds either the pet's
 * card or the details of one skill. setPet fills the places and the card; a tap hides the card and
 * adds a detail view, and detailCloses reverses that. Dragging active skills rebuilds
 * m_autoSkillList, which onExit sends to the server. Three buttons open popups that improve the
 * pet.
 */
#include "game/view/pet/PanelNewPetSkill.h"

#include "game/data/item/TAVBag.h"
#include "game/data/pet/TAVPetImprove.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/net/requests/SkillRequests.h"
#include "game/view/pet/PanelPetInfoViewBig.h"
#include "game/view/pet/PanelpetSkillDetail.h"
#include "game/view/pet/PetSkills.h"
#include "game/view/pet/TAVPetEvolutionPopupView.h"
#include "game/view/pet/TAVPetFruitPopupView.h"
#include "game/view/pet/TAVPetTalentPopupView.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::log;

namespace {

// Marks the children of m_infoLayer. detail() finds the open detail view by its tag alone, so no
// other child there may use the same number.
enum Tag { Detail = 202, Card = 203 };

}  // namespace

// The layout numbers the places from 0 to 7, but each group counts from 0 again: skillPosition5 is
// place 1 of the passive skills.
const LayoutBindings<PanelNewPetSkill> PanelNewPetSkill::s_bindings = {
    member("infoLayer", &PanelNewPetSkill::m_infoLayer),
    SkillPlaces::member("skillPosition0", 0, &PanelNewPetSkill::m_activeSkills),
    SkillPlaces::member("skillPosition1", 1, &PanelNewPetSkill::m_activeSkills),
    SkillPlaces::member("skillPosition2", 2, &PanelNewPetSkill::m_activeSkills),
    SkillPlaces::member("skillPosition3", 3, &PanelNewPetSkill::m_activeSkills),
    SkillPlaces::member("skillPosition4", 0, &PanelNewPetSkill::m_passiveSkills),
    SkillPlaces::member("skillPosition5", 1, &PanelNewPetSkill::m_passiveSkills),
    SkillPlaces::member("skillPosition6", 2, &PanelNewPetSkill::m_passiveSkills),
    SkillPlaces::member("skillPosition7", 3, &PanelNewPetSkill::m_passiveSkills),
    member("butTalent", &PanelNewPetSkill::m_talentButton),
    member("butFruit", &PanelNewPetSkill::m_fruitButton),
    member("btnEvolution", &PanelNewPetSkill::m_evolutionButton),
    handler("onTalentPressed", &PanelNewPetSkill::openPopup<TAVPetTalentPopupView>),
    handler("onFruitPressed", &PanelNewPetSkill::openPopup<TAVPetFruitPopupView>),
    handler("onEvolutionPressed", &PanelNewPetSkill::onEvolutionPressed),
};

void PanelNewPetSkill::setPet(TAVPet* pet) {
    if (!pet) return;
    m_pet = pet;
    // Taken over before the skills are shown, since it decides the order of the active ones. The
    // passive skills have no order of their own to pass.
    m_autoSkillList = pet->m_autoSkillList;
    // An id of 0 stands for a model that wasn't found. The places then keep what they showed
    // before.
    if (const TAVPetModel* kind = pet->getPetModel(); kind->id != 0) {
        show(m_activeSkills, PetSkills::inOrder(*pet, kind->getModelActiveSkillIDList(), m_autoSkillList));
        show(m_passiveSkills, PetSkills::inOrder(*pet, kind->getModelPassiveSkillIDList()));
    }
    // The card is created with the first pet and reused for later ones.
    if (!m_card && m_infoLayer) {
        m_card = PanelPetInfoViewBig::createView();
        if (m_card) m_card->setTag(Card);
        m_infoLayer->addChild(m_card);
    }
    if (m_card) m_card->setPet(pet);
}

// Needs m_pet. After the icons are filled, the skill whose details are open is selected again, so
// a refresh doesn't lose the mark; 0 selects none.
void PanelNewPetSkill::show(SkillPlaces& places, const std::vector<TAVSkill*>& skills) {
    PetSkills::show(skills, *m_pet, places, this);
    for (size_t i = 0; i < SkillPlaces::COUNT; i++)
        if (places.skill(i) && canRise(*places.skill(i))) places.icon(i)->setUpgradestate();
    places.select(detail() ? detail()->getSkillID() : 0);
}

bool PanelNewPetSkill::canRise(const TAVSkill& skill) const {
    // A skill at its highest level has no entry for the next one and so never gets the mark. For a
    // skill at level 3, the entry for level 4 is looked up.
    const TAVSkill* next = CGameData::instance()->getSkill(skill.id, skill.level + 1);
    return m_pet->getModelSkill(skill.id) && next &&
           TAVBag::instance()->getItemTotalCount(next->reqItemID) >= skill.reqItemCount;
}

void PanelNewPetSkill::refreshPetSkillDetailView() {
    // Fetches the skill from the pet by the id of the last tap, so the details show the pet's
    // present object and not the one that was tapped.
    TAVSkill* skill = m_pet ? m_pet->getSkill(m_tappedSkill) : nullptr;
    if (skill && detail()) detail()->refreshViewBySkill(skill, m_pet);
}

// Searches each time instead of keeping a pointer, because every tap replaces the view.
PanelpetSkillDetail* PanelNewPetSkill::detail() const {
    return m_infoLayer ? dynamic_cast<PanelpetSkillDetail*>(m_infoLayer->childByTag(Detail)) : nullptr;
}

void PanelNewPetSkill::onSkillIconPressed(engine::Object* sender) {
    // The sender is the skill itself, not the icon that was pressed.
    auto* skill = dynamic_cast<TAVSkill*>(sender);
    if (!skill) return log("skill is null");
    // Both groups are told, so a mark from an earlier tap in the other group goes away.
    m_activeSkills.select(skill->id);
    m_passiveSkills.select(skill->id);
    m_tappedSkill = skill->id;
    PanelpetSkillDetail* view = PanelpetSkillDetail::createView();
    if (!view || !m_infoLayer) return;
    // The old details must go before the new ones get the same tag, or detail() could find the
    // wrong view.
    m_infoLayer->removeChildByTag(Detail);
    view->setTag(Detail);
    m_infoLayer->addChild(view);
    setShown(m_card, false);
    view->refreshViewBySkill(skill, m_pet);
}

void PanelNewPetSkill::detailCloses() {
    constexpr int32_t kNone = 0;
    m_activeSkills.select(kNone);
    m_passiveSkills.select(kNone);
    for (engine::Node* view : m_infoLayer->children()) view->setVisible(true);
}

void PanelNewPetSkill::onLoadCompleted() {
    constexpr int kOpensEvolution = 120, kOpensTalent = 228, kOpensFruits = 230;  // missions
    // Only the active skills can be dragged. Every drop rebuilds the list at once, but nothing is
    // sent until the page leaves the stage.
    m_activeSkills.letDrag(this, {.onPutDown = [this] { refreshAutoSkillListData(); }});
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    // Each improvement stays hidden until the player has completed its mission. Without player
    // data the buttons remain as the layout has them.
    setShown(m_talentButton, player->isMissionComplete(kOpensTalent));
    setShown(m_fruitButton, player->isMissionComplete(kOpensFruits));
    setShown(m_evolutionButton, player->isMissionComplete(kOpensEvolution));
}

/// All skills that the pet's level has unlocked, in the order on the page.
void PanelNewPetSkill::refreshAutoSkillListData() {
    const TAVPetModel* kind = m_pet->getPetModel();
    if (kind->id == 0) return;
    // A skill on the page may still be locked, and such a place is left out. For a pet of level 20
    // and places that require levels 1, 10, 30 and 15, the list gets the skills of places 0, 1 and
    // 3.
    m_autoSkillList = m_activeSkills.order([this, kind](size_t place) {
        return m_pet->m_level >= kind->getSkillReqLevel(m_activeSkills.skill(place)->id);
    });
}

void PanelNewPetSkill::onExit() {
    LayoutView::onExit();
    // Comes before the list is sent, so that an order changed by ending a drag would still be
    // included.
    m_activeSkills.settle();
    // The page can also leave the stage because the player has logged out. There is no player data
    // then, and nothing is sent.
    const bool isLoggedIn = CWorld::instance()->getMyPlayerData();
    if (m_pet && isLoggedIn) SkillRequests::sendSetPetAutoSkill(m_pet->m_id, m_autoSkillList);
}

// ---- Improving the pet

template <class Popup>
void PanelNewPetSkill::openPopup() {
    // Works for any type with a static create and a setPet. The popup joins the running scene, so
    // it doesn't depend on this page's layers.
    Popup* popup = Popup::create();
    engine::Director::instance()->runningScene()->addChild(popup);
    popup->setPet(m_pet);
}

void PanelNewPetSkill::onEvolutionPressed() {
    // The guard is asked first, so a press counts for it even when there is no pet.
    if (!m_evolutionGuard.takePress() || !m_pet) return;
    // A pet without an evolution step gets a message, since the popup would have no next form to
    // show.
    if (!TAVGameDB::instance()->getPetImprove(m_pet->m_modelId))
        return Toasts::showToastText("当前宠物无需进化了哦!");
    openPopup<TAVPetEvolutionPopupView>();
}
