/*
 * Sets up gallery pages for the windows that change a pet: fruits, talents, potions, levels and
 * resets. Every page calls fedPet, which puts a player with three pets in the village, stocks the
 * shared bag and returns the first pet. The show template serves windows that need nothing but
 * that pet; the others make or handle their view by hand around the same call.
 */
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/view/pet/PanelNewPetInfo.h"
#include "game/view/pet/PetPopupView.h"
#include "game/view/pet/PetUseItemPopupView.h"
#include "game/view/pet/TAVImprovePetPopupView.h"
#include "game/view/pet/TAVPetFruitPopupView.h"
#include "game/view/pet/TAVPetTalentPopupView.h"
#include "game/view/pet/TAVRecoverPetPopupView.h"
#include "game/view/pet/TAVResetPetPopupView.h"
#include "game/view/pet/TAVResetPetTalentPopupView.h"
#include "game/view/pet/TAVUPLevelPetPopupView.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"
#include "tests/support/PetOfKind.h"
#include "tests/support/Press.h"

namespace {

/// The owner of a dragon that has eaten some fruits, with more of them in the bag.
TAVPet* fedPet() {
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = 1;
    TAVPet* pet = petOfKind(14, 60);
    // The HP value is read from the pet's own limit, so it counts as full whatever that limit is,
    // while the other two are fixed numbers.
    pet->m_fruitHpMax = pet->getMaxValueByAttrID(TAVAttrID::FruitHpMax);
    pet->m_fruitSpeed = 40;
    pet->m_fruitCritical = 200;
    player->addPet(pet);
    for (const int32_t kind : {20, 40210001}) player->addPet(petOfKind(kind, 30));
    enterVillage(player, {});
    // The bag is one shared instance, so whatever it already holds is dropped first and only the
    // items listed below are in it.
    TAVBag::instance()->clear();
    for (const int32_t item :
         {64640201, 64640202, 64640204, 64640207, 64740001, 64740003, 50020, 50021, 50006, 50008, 50038})
        TAVBag::instance()->addItem(CGameData::instance()->getItem(item), 7);
    return pet;
}

template <class Popup>
void show(engine::Scene* stage) {
    Popup* popup = Popup::create();
    // Chosen while compiling: a popup whose setData takes a null pointer gets the pet through it,
    // even if it also has setPet. The call in the test is never run. A popup with neither method
    // does not compile.
    if constexpr (requires { popup->setData(nullptr); }) {
        popup->setData(fedPet());
    } else {
        popup->setPet(fedPet());
    }
    stage->addChild(popup);
}

const GalleryPages kPages = {
    {"pets-fruits", show<TAVPetFruitPopupView>},
    {"pets-talent", show<TAVPetTalentPopupView>},
    {"pets-potions",
     [](engine::Scene* stage) {
         fedPet();  // the popup reads the bag when it is made
         stage->addChild(PetUseItemPopupView::create());
     }},
    {"pets-improve", show<TAVImprovePetPopupView>},
    {"pets-recover", show<TAVRecoverPetPopupView>},
    {"pets-level-up",
     [](engine::Scene* stage) {
         show<TAVUPLevelPetPopupView>(stage);
         engine::TestDriver::frame();
         engine::TestDriver::tap(110, 388);  // the first place
         // fedPet gives the player a pet of kind 20, so its name can be pressed here; dropping
         // that kind from fedPet would leave this step without its pet.
         pressWhatSays(CGameData::instance()->getPetModel(20)->name);
     }},
    {"pets-reset", show<TAVResetPetPopupView>},
    {"pets-reset-talent", show<TAVResetPetTalentPopupView>},
    {"pets-attributes", show<PetPopupView>},
    {"pets-info-page",
     [](engine::Scene* stage) {
         auto* page = PanelNewPetInfo::createView();
         page->setData(fedPet());
         stage->addChild(page);
     }},
};

}  // namespace
