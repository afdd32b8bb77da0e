/*
 * Shows the pet screens: formation, evolution, encyclopaedia and gallery. Most of the pages start
 * from enterWithPets, which enters the village as a player with seven pets and fills the list of
 * known kinds in PetWikiMgr; the cards and the evolution film take their models straight from
 * CGameData and need no player. openWindow and the chooser page then reach their view by pressing
 * labels, so the window has to be on the stage first.
 */
#include "game/data/player/TAVPlayer.h"
#include "game/view/pet/PanelPetBattleGrid.h"
#include "game/view/pet/PanelPetEvolutionAni.h"
#include "game/view/pet/PanelPetGallery.h"
#include "game/view/pet/PanelPetWikiInfo.h"
#include "game/view/pet/TAVPetEvolutionPopupView.h"
#include "game/view/pet/TAVPetView.h"
#include "game/view/pet/TAVPetWikiPopupView.h"
#include "game/world/pet/PetWikiMgr.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"
#include "tests/support/PetOfKind.h"
#include "tests/support/Press.h"

namespace {

constexpr int32_t kSheep = 40210001, kMoonHare = 10110011;

/// Somebody in the village who has pets and knows a few kinds more.
engine::Ref<TAVPlayer> enterWithPets() {
    // Kind, then level. The kinds named below for battle and those opened by the evolution pages
    // have to be in this list.
    constexpr std::pair<int32_t, int16_t> kPets[] = {{kSheep, 31}, {14, 120}, {kMoonHare, 45}, {6, 1},
                                                     {1, 12},      {2, 3},    {18, 70}};
    engine::Ref<TAVPlayer> player = engine::adopt(new TAVPlayer);
    player->m_id = 1;
    player->m_name = "南瓜小子";
    player->m_level = 32;
    player->m_job = 1;
    player->m_maxPetCount = 10;
    for (const auto& [kind, level] : kPets) player->addPet(petOfKind(kind, level));
    // The pets are chosen for battle after the loop has added them; setBattlePet takes the place
    // first and the pet second, so 18 stands at place 7.
    player->setMainBattlePet(kSheep);
    player->setBattlePet(0, 14);
    player->setBattlePet(7, 18);
    player->setMissionComplete(203, true);
    enterVillage(player, {});
    // Replaces the whole list: the seven kinds owned above plus 10 and 3, which are known but not
    // owned.
    PetWikiMgr::instance()->openedIDList = {kSheep, 14, kMoonHare, 6, 1, 2, 18, 10, 3};
    return player;
}

void openWindow(engine::Scene* stage, const char* tab) {
    enterWithPets();
    stage->addChild(TAVPetView::createView());
    pressWhatSays(tab);
}

void openEvolution(engine::Scene* stage, int32_t pet) {
    // Kept in a variable because the pet is fetched from this player below.
    const engine::Ref<TAVPlayer> player = enterWithPets();
    auto* popup = TAVPetEvolutionPopupView::create();
    popup->setPet(player->getPet(pet));
    stage->addChild(popup);
}

void showCard(engine::Scene* stage, int32_t kind, bool isKnown) {
    auto* card = PanelPetWikiInfo::createView();
    // The model is read right away for its serialID, so the kind must exist in the game's tables.
    TAVPetModel* model = CGameData::instance()->getPetModel(kind);
    card->setData(model, isKnown, model->serialID);
    stage->addChild(card);
}

const GalleryPages kPages = {
    {"pets-formation", [](engine::Scene* stage) { openWindow(stage, "布阵"); }},
    {"pets-chooser",
     [](engine::Scene* stage) {
         openWindow(stage, "布阵");
         // The free place is part of the formation tab, so that tab has to be opened first.
         pressWhatSays("空位");
     }},
    {"pets-formation-cells",
     [](engine::Scene* stage) {
         enterWithPets();
         // Place 0 gets a pet and is the main one, place 1 stays empty and is not.
         for (int32_t place = 0; place < 2; place++) {
             auto* cell = PanelPetBattleGrid::createView();
             if (place == 0) cell->setTAVPet(petOfKind(kSheep, 31));
             cell->setMainPet(place == 0);
             cell->setPos(place);
             // Comes after the setters, so the cell is redrawn with the pet, the main mark and the
             // place together.
             cell->refreshView();
             // The cells are stacked downwards, at y 500 and 380.
             cell->setPosition(20, 500 - 120 * static_cast<float>(place));
             stage->addChild(cell);
         }
     }},
    {"pets-evolution", [](engine::Scene* stage) { openEvolution(stage, kMoonHare); }},
    {"pets-evolution-last-form", [](engine::Scene* stage) { openEvolution(stage, 14); }},
    {"pets-encyclopaedia", [](engine::Scene* stage) { openWindow(stage, "图鉴"); }},
    {"pets-encyclopaedia-popup",
     [](engine::Scene* stage) {
         enterWithPets();
         stage->addChild(TAVPetWikiPopupView::createView());
     }},
    {"pets-encyclopaedia-card", [](engine::Scene* stage) { showCard(stage, kSheep, true); }},
    {"pets-encyclopaedia-card-unknown", [](engine::Scene* stage) { showCard(stage, 5, false); }},
    {"pets-gallery",
     [](engine::Scene* stage) {
         enterWithPets();
         auto* gallery = PanelPetGallery::createView();
         gallery->setPosition(10, 40);
         stage->addChild(gallery);
     }},
};

/// A film of the change, a picture for each part of it.
void showEvolution(engine::Scene* stage) {
    const TAVPetModel* next = CGameData::instance()->getPetModel(11);
    auto* change = PanelPetEvolutionAni::createView();
    stage->addChild(change);
    change->setpet(petOfKind(kSheep, 31));
    // The new form comes from model 11 and the old one from the sheep set above; both are given
    // before movePetAni starts the change.
    change->setPetEvolutionInfo(next->icon, next->rLevel, next->name);
    change->movePetAni();
}

const GalleryPages kFilm = {
    {"pets-evolving-1", showEvolution, 1.1f}, {"pets-evolving-2", showEvolution, 1.6f},
    {"pets-evolving-3", showEvolution, 2.1f}, {"pets-evolving-4", showEvolution, 2.8f},
    {"pets-evolving-5", showEvolution, 5.8f},
};

}  // namespace
