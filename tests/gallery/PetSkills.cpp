#include "game/view/pet/TAVPetView.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"
#include "tests/support/PetOfKind.h"

namespace {

using engine::TestDriver;

/// The page of the only pet, opened by a tap on its row.
void openPage(engine::Scene* stage, int32_t kind, int16_t level) {
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = 1;
    player->m_maxPetCount = 10;
    player->addPet(petOfKind(kind, level));
    for (const int mission : {120, 228, 230}) player->setMissionComplete(mission, true);
    enterVillage(player);
    stage->addChild(TAVPetView::createView());
    TestDriver::frame();
    TestDriver::tap(238, 651);
}

const GalleryPages kPages = {
    {"petskills-page", [](engine::Scene* stage) { openPage(stage, 10110011, 16); }},
    {"petskills-active",
     [](engine::Scene* stage) {
         openPage(stage, 10110011, 10);
         TestDriver::tap(128, 268);
     }},
    {"petskills-passive",
     [](engine::Scene* stage) {
         openPage(stage, 10110011, 10);
         TestDriver::tap(128, 178);
     }},
};

}  // namespace
