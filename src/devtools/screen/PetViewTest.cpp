/*
 * Prepares a player with a bag and pets in the mock world, then offers the pet windows as menu
 * entries. Most windows open without further data, while the last one gets a pet of its own.
 */
#include "devtools/screen/PetViewTest.h"

#include <utility>

#include "devtools/mock/TAVMock.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVAttrID.h"
#include "game/view/pet/PanelNewPetInfo.h"
#include "game/view/pet/PanelPetFruit.h"
#include "game/view/pet/PanelPetInfoViewBig.h"
#include "game/view/pet/PanelPetSkillInfo.h"
#include "game/view/pet/PanelResetPetTalent.h"
#include "game/world/CWorld.h"

namespace {

// Builds the pet in layers: first from a text of keys and values, then the attributes, then a few
// fields directly. The fields come last, so m_name ends up as lalalala and not as the Pet1 of the
// text. The log shows the finished pet before the view receives it.
void showSamplePet(PanelNewPetInfo* view) {
    constexpr std::pair<int32_t, int32_t> kAttributes[] = {
        {TAVAttrID::BaseHpMax, 2000},   {TAVAttrID::BaseSpeed, 10},      {TAVAttrID::Talent, 3000},
        {TAVAttrID::BaseDefMagic, 20},  {TAVAttrID::BaseDefMelee, 30},   {TAVAttrID::BaseCritical, 40},
        {TAVAttrID::BaseHitRate, 50},   {TAVAttrID::BaseResilience, 60}, {TAVAttrID::BaseDodge, 70},
        {TAVAttrID::BaseAtkMelee, 100}, {TAVAttrID::BaseAtkMagic, 200}};
    const engine::Ref<TAVPet> pet = TAVMock::createTAVPet("id=1234,name=Pet1,sprite=10025,level=23");
    for (const auto& [attribute, value] : kAttributes) pet->set(attribute, value);
    pet->m_name = "lalalala";
    pet->m_modelId = 10153011;
    pet->m_rLevel = 2;
    engine::log("%s", pet->toString().c_str());
    view->setData(pet);
}

}  // namespace

PetViewTest::PetViewTest() {
    TAVMock::setupWorld();
    TAVMock::addSampleBag();
    // The player data is dereferenced here, so the world must already have been set up.
    TAVMock::addSamplePets(*CWorld::instance()->getMyPlayerData());
    createTestMenu({
        opens<PanelResetPetTalent>("resetPetTalent"),
        opens<PanelPetFruit>("petFruit"),
        opens<PanelPetInfoViewBig>("petInfoViewBig"),
        opens<PanelPetSkillInfo>("petSkillInfoView"),
        opens<PanelNewPetInfo>("newPetInfoView", showSamplePet),
    });
}
