/*
 * Fills the evolution page from one pet and sends the player's order to evolve it. setPet clears
 * the page, then doSelectNowPet looks up the evolution step, collects candidate pets for the four
 * material slots and builds a local pet that stands for the next form. A tap on a slot opens a
 * chooser, whose answer arrives in onPetSelected and replaces the chosen id of that slot.
 * onEvolution sends those ids and leaves the page as it is. refreshEvolutionView then starts the
 * animation from the state still held here and loads the pet again.
 */
#include "game/view/pet/PanelNewPetEvolution.h"

#include <algorithm>

#include "game/data/config/TAVGameCfg.h"
#include "game/data/pet/TAVPetImprove.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/net/requests/PetRequests.h"
#include "game/view/pet/PanelNewPetSlot.h"
#include "game/view/pet/PanelPetEvolutionAni.h"
#include "game/view/pet/PanelPetHead.h"
#include "game/view/pet/PetMenuView.h"
#include "game/view/pet/PetViewHelper.h"
#include "game/view/scene/SceneLayer.h"
#include "game/view/widget/Texts.h"
#include "game/world/CWorld.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::log;
using engine::Ref;

namespace {

constexpr int kMaterial = 1001;  // tells what a pet is chosen for

}  // namespace

// The index of a value label must match its place in the array that valuesOf builds in
// refreshPetEvolutionInfo: 0 quality, 1 R level, 2 highest level, 3 highest talent. Swapping two
// names here would put a right number under a wrong heading.
const LayoutBindings<PanelNewPetEvolution> PanelNewPetEvolution::s_bindings = {
    member("onNowPet", &PanelNewPetEvolution::m_nowPetButton),
    member("nowPetLayer", &PanelNewPetEvolution::m_nowPetLayer),
    member("evolutionPetLayer", &PanelNewPetEvolution::m_evolvedPetLayer),
    member("petEvolutionInfo", &PanelNewPetEvolution::m_info),
    member("nowPetStarLab", &PanelNewPetEvolution::m_nowValues, 0),
    member("nowPetRLevelLab", &PanelNewPetEvolution::m_nowValues, 1),
    member("nowPetMaxLevelLab", &PanelNewPetEvolution::m_nowValues, 2),
    member("nowPetMaxTalentLab", &PanelNewPetEvolution::m_nowValues, 3),
    member("evolvedPetStarLab", &PanelNewPetEvolution::m_evolvedValues, 0),
    member("evolvedPetRLevelLab", &PanelNewPetEvolution::m_evolvedValues, 1),
    member("evolvedPetMaxLevelLab", &PanelNewPetEvolution::m_evolvedValues, 2),
    member("evolvedPetMaxTalentLab", &PanelNewPetEvolution::m_evolvedValues, 3),
    members("pet%dLayer", 1, &PanelNewPetEvolution::m_materialLayers),
    members("pet%dName", 1, &PanelNewPetEvolution::m_materialNames),
    member("costMoney", &PanelNewPetEvolution::m_cost),
    member("text1", &PanelNewPetEvolution::m_text1),
    member("text2", &PanelNewPetEvolution::m_text2),
    member("textBg1", &PanelNewPetEvolution::m_textGround1),
    member("textBg2", &PanelNewPetEvolution::m_textGround2),
    handlers("onPet%dPressed", 1, 4, &PanelNewPetEvolution::getSamePet),
    handler("onEvolution", &PanelNewPetEvolution::onEvolution),
};

void PanelNewPetEvolution::onLoadCompleted() {
    constexpr engine::Color3 kWhite{255, 255, 255}, kBlack{0, 0, 0};
    constexpr float kOutline = 0.7f, kSmallHead = 0.8f;
    constexpr int kGrounds = -2, kTexts = -1;
    // The order numbers are negative to put these four behind the views that keep the default
    // order, with the texts at -1 still in front of their grounds at -2.
    if (m_textGround1 && m_textGround2 && m_text1 && m_text2) {
        m_textGround1->setZOrder(kGrounds);
        m_textGround2->setZOrder(kGrounds);
        m_text1->setZOrder(kTexts);
        m_text2->setZOrder(kTexts);
    }
    // Hands the view back even when it is null or has no place, so the slots and heads are tested
    // for null wherever they are used. The members that store them are weak; the place is what
    // holds the view.
    const auto add = [](engine::Node* place, auto* view) {
        if (place && view) place->addChild(view);
        return view;
    };
    m_nowSlot = add(m_nowPetLayer, PanelNewPetSlot::createView());
    m_evolvedSlot = add(m_evolvedPetLayer, PanelNewPetSlot::createView());
    for (PanelNewPetSlot* slot : {m_nowSlot.get(), m_evolvedSlot.get()})
        if (slot) slot->disableBackground();
    for (size_t i = 0; i < MATERIALS; i++) {
        m_heads[i] = add(m_materialLayers[i], PanelPetHead::createView());
        if (!m_heads[i]) continue;
        m_heads[i]->setAnchor({0, 0});
        m_heads[i]->setScale(kSmallHead);
    }
    // The slots and heads must exist by now, as resetView skips missing ones and would leave them
    // with the content of their layouts. The outline comes last, when their labels already hang
    // below this page.
    resetView();
    Texts::setAllChilerenLabelStroke(this, kWhite, kBlack, kOutline);
}

// ---- What it shows

void PanelNewPetEvolution::setPet(TAVPet* pet) {
    // resetView drops m_pet, which may be the very pet passed in and the last reference to it.
    // This one keeps it alive until doSelectNowPet stores it again.
    const Ref<TAVPet> kept = pet;
    resetView();
    if (pet) doSelectNowPet(pet);
}

// A pet without an evolution step also ends up with this state, since doSelectNowPet leaves early:
// unknown cost, hidden values and material slots with no candidates and the chosen id 0.
void PanelNewPetEvolution::resetView() {
    m_pet = nullptr;
    m_evolvedPet = nullptr;
    m_materials = {};
    if (m_nowSlot) m_nowSlot->setSlotDate(nullptr);
    if (m_evolvedSlot) m_evolvedSlot->setSlotDate(nullptr);
    setText(m_cost, "????");
    setShown(m_info, false);
    for (PanelPetHead* head : m_heads) {
        if (!head) continue;
        head->setPetIcon(0, 0);
        head->setIconGray(false);
    }
    for (engine::Label* name : m_materialNames) setText(name, "暂无 ");
}

void PanelNewPetEvolution::doSelectNowPet(TAVPet* pet) {
    // Must be set before findMaterial runs, because findCandidates compares with m_pet to leave
    // this pet out of its own materials.
    m_pet = pet;
    if (m_nowSlot) m_nowSlot->setSlotDate(pet);
    const Ref<TAVPetImprove> step = TAVGameDB::instance()->getPetImprove(pet->m_modelId);
    // m_evolvedPet stays null here, and that is what makes onEvolution and createEvolutionAni do
    // nothing for such a pet.
    if (!step) return;
    log("moneyText = %d", step->reqMoney3);
    setText(m_cost, std::to_string(step->reqMoney3));
    // Each number is used as the id of a pet model, not as a group: findMaterial looks the model
    // up and takes the group from it. An entry's place in the array is its slot.
    const int32_t kinds[] = {step->reqPetGroup1, step->reqPetGroup2, step->reqPetGroup3, step->reqPetGroup4};
    for (size_t i = 0; i < MATERIALS; i++) findMaterial(i, kinds[i]);
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    log("allPetList=%d ", player ? player->getPetCount() : 0);

    // The next form is shown at the pet's present level, so the two columns differ only by what
    // the models bring.
    m_evolvedPet = createPetByPetModelID(step->newPet1, pet->m_level);
    refreshPetEvolutionInfo(pet, m_evolvedPet);
    if (m_evolvedSlot) m_evolvedSlot->setSlotDate(m_evolvedPet);
}

void PanelNewPetEvolution::findMaterial(size_t slot, int32_t kind) {
    const TAVPetModel* model = CGameData::instance()->getPetModel(kind);
    // A step can need fewer than four pets. A slot without a model keeps its empty state, so a tap
    // on it opens nothing and onEvolution sends 0 for it.
    if (!model || model->id == 0) return;
    Material& material = m_materials[slot];
    material.candidates = findCandidates(model->groupId);
    // The first candidate is chosen in advance, so the player can evolve without opening a
    // chooser. The sorting decides which pet that is.
    if (!material.candidates.empty()) material.chosenID = material.candidates.front()->m_id;
    setText(m_materialNames[slot], model->name);
    if (!m_heads[slot]) return;
    m_heads[slot]->setPetIcon(model->icon, model->quality);
    // The name and icon come from the model and show what is needed even if the player owns no
    // such pet; the gray icon tells that it is missing.
    m_heads[slot]->setIconGray(material.candidates.empty());
}

std::vector<Ref<TAVPet>> PanelNewPetEvolution::findCandidates(int32_t group) const {
    std::vector<Ref<TAVPet>> pets;
    if (const TAVPlayer* player = CWorld::instance()->getMyPlayerData()) player->getPetList(pets);
    // The pet to evolve may itself belong to the wanted group, so it is excluded by its id.
    std::erase_if(pets,
                  [&](const TAVPet* pet) { return pet->m_id == m_pet->m_id || !pet->isImproveGroup(group); });
    sortMaterialPet(pets);
    return pets;
}

void PanelNewPetEvolution::sortMaterialPet(std::vector<Ref<TAVPet>>& pets) {
    // Stable, so pets that compare as equal keep the order of the player's list and the chosen one
    // in front doesn't change between two visits.
    std::ranges::stable_sort(pets, TAVPet::sortPetByLevelAndRLevel);
}

// The result serves for display and is not a pet of the player. Its m_id is not filled in here, so
// requests take only m_modelId from it.
Ref<TAVPet> PanelNewPetEvolution::createPetByPetModelID(int32_t modelID, int16_t level) {
    const TAVPetModel* model = CGameData::instance()->getPetModel(modelID);
    const Ref<TAVPet> pet = engine::adopt(new TAVPet);
    pet->m_modelId = model->id;
    pet->m_name = model->name;
    pet->m_spriteID = model->icon;
    pet->m_quality = model->quality;
    pet->m_atkType = model->atkType;
    pet->m_race = model->race;
    pet->m_birthPlace = model->birthPlace;
    pet->m_rLevel = model->rLevel;
    pet->m_level = level;
    return pet;
}

// Compares the finished texts, not the numbers. For quality 3 and R level 2 before, quality 3 and
// R level 3 after, "3星" equals "3星" and stays white, while "R2" differs from "R3" and turns
// yellow. The highest talent depends on quality alone, so it stays white too; the highest level
// depends on both.
void PanelNewPetEvolution::refreshPetEvolutionInfo(const TAVPet* now, const TAVPet* evolved) {
    constexpr engine::Color3 kSame{255, 255, 255}, kOther{255, 255, 0};
    const auto valuesOf = [](const TAVPet* pet) {
        return std::array{std::to_string(pet->m_quality) + "星", "R" + std::to_string(pet->m_rLevel),
                          std::to_string(TAVGameCfg::getPetMaxLevel(pet->m_rLevel, pet->m_quality)),
                          std::to_string(TAVGameCfg::getPetMaxTalent(pet->m_quality))};
    };
    const auto before = valuesOf(now), after = valuesOf(evolved);
    for (size_t i = 0; i < before.size(); i++) {
        setText(m_nowValues[i], before[i]);
        setText(m_evolvedValues[i], after[i]);
        if (m_evolvedValues[i]) m_evolvedValues[i]->setColor(before[i] == after[i] ? kSame : kOther);
    }
    setShown(m_info, true);
}

// ---- What the player does

void PanelNewPetEvolution::getSamePet(size_t slot) {
    if (m_materials[slot].candidates.empty()) return;
    // Has to be remembered, because onPetSelected is told the pet but not the slot.
    m_openSlot = slot;
    PetViewHelper::addPetMenuView(engine::Director::instance()->runningScene(), m_materials[slot].candidates,
                                  kMaterial, this);
}

void PanelNewPetEvolution::onPetSelected(PetMenuView* chooser, TAVPet* pet) {
    // The tag separates this page's question from other choosers that may report to the same
    // listener.
    if (!chooser || chooser->tag() != kMaterial || !pet) return;
    // m_openSlot starts at MATERIALS, which is one past the last slot and means that none is open;
    // the test keeps that value from indexing the array.
    if (m_openSlot < MATERIALS) m_materials[m_openSlot].chosenID = pet->m_id;
}

void PanelNewPetEvolution::onEvolution() {
    if (!m_pet || !m_evolvedPet) return;
    log("petId=%d. petmodelId=%d", m_pet->m_id, m_evolvedPet->m_modelId);
    // One id for each slot, in slot order, with 0 where nothing was chosen. With pets 71 and 85 in
    // the first two slots and no need for more, the list is 71, 85, 0, 0.
    std::vector<int32_t> materials;
    for (const Material& material : m_materials) {
        log("improveid=%d", material.chosenID);
        materials.push_back(material.chosenID);
    }
    PetRequests::sendImprove(m_pet->m_id, m_evolvedPet->m_modelId, materials);
}

// ---- What the server answers

void PanelNewPetEvolution::refreshEvolutionView(int32_t petID) {
    // Comes before setPet, which replaces both m_pet and m_evolvedPet, the pets the animation is
    // filled from. The figure is handed over after setPet, when the slot already shows the evolved
    // pet. If no animation could be made, the page is still refreshed.
    PanelPetEvolutionAni* animation = createEvolutionAni();
    setPet(CWorld::instance()->getMyPet(petID));
    if (!animation) return;
    if (m_pet && m_nowSlot) animation->setspriteIcon(m_nowSlot->getFigure());
    animation->movePetAni();
}

PanelPetEvolutionAni* PanelNewPetEvolution::createEvolutionAni() {
    engine::Scene* scene = engine::Director::instance()->runningScene();
    if (!scene || !m_pet || !m_evolvedPet) return nullptr;
    PanelPetEvolutionAni* animation = PanelPetEvolutionAni::createView();
    if (!animation) return nullptr;
    // Added to the scene and not to this page, so it plays in the foreground layer, independent of
    // the page's own children.
    scene->addChild(animation, SceneLayer::Foreground);
    animation->setpet(m_pet);
    animation->setPetEvolutionInfo(m_evolvedPet->m_spriteID, m_evolvedPet->m_rLevel, m_evolvedPet->m_name);
    return animation;
}
