/*
 * Shows a pet's skills from several sides: the pet page reached by taps, panels and lists that
 * stand alone, and the windows where skills are picked. The first three pages go through openPage,
 * which builds a player with one pet and taps its row; two of them tap once more to open a skill.
 * The remaining pages make their view directly, and only one of them enters the village first.
 */
#include "game/view/pet/PanelPetSelectSkillList.h"
#include "game/view/pet/PanelPetSkillInfo.h"
#include "game/view/pet/PanelPetSkillList.h"
#include "game/view/pet/TAVPetSettingPopupView.h"
#include "game/view/pet/TAVPetSkillSettingPopupView.h"
#include "game/view/pet/TAVPetView.h"
#include "game/view/pet/TAVSetSkillSelectPopupView.h"
#include "game/view/popup/Popups.h"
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
    // One pet only, because the tap below aims at a fixed point; a second pet could put another
    // row there.
    player->addPet(petOfKind(kind, level));
    // The missions are marked before the village is entered, so the world and the pet page find
    // them done from the start.
    for (const int mission : {120, 228, 230}) player->setMissionComplete(mission, true);
    enterVillage(player);
    stage->addChild(TAVPetView::createView());
    // The new view gets a frame before it is touched, since the tap goes by screen position and
    // not by node.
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
    {"petskills-of-info-page",
     [](engine::Scene* stage) {
         enterVillage(engine::adopt(new TAVPlayer));
         float y = 800;
         for (const int32_t kind : {40210001, 10110011}) {
             TAVPet* pet = petOfKind(kind, 15);
             pet->m_autoSkillList = {1604, 0, 0, 0};
             for (const auto half : {TAVSkill::Active, TAVSkill::Passive}) {
                 auto* panel = PanelPetSkillInfo::createView();
                 panel->setData(pet, half);
                 // The subtraction happens before the call, so the four panels stand at 601, 402,
                 // 203 and 4: active then passive for the first kind, then the same for the
                 // second.
                 panel->setPosition(10, y -= 199);
                 stage->addChild(panel);
             }
         }
     }},
    {"petskills-setting",
     [](engine::Scene* stage) {
         TAVPet* pet = petOfKind(40210001, 30);
         // Skills in the first and third places leave a gap, so the window has to show a zero
         // place ahead of a filled one.
         pet->m_autoSkillList = {1604, 0, 1601, 0};
         TAVPetSettingPopupView* popup = TAVPetSettingPopupView::create();
         popup->setPet(pet);
         // The refresh comes after setPet so that it draws this pet.
         popup->refreshView();
         stage->addChild(popup);
     }},
    {"petskills-choice",
     [](engine::Scene* stage) {
         TAVSetSkillSelectPopupView* popup = TAVSetSkillSelectPopupView::create();
         popup->setData(petOfKind(40210001, 30), PanelSetSkillSelect::ActiveSkill, 0);
         stage->addChild(popup);
     }},
    {"petskills-list",
     [](engine::Scene* stage) {
         TAVBasePopupView* popup = Popups::showPopupView(PopupType::Large, "宠物", Popups::kHasCloseButton,
                                                         !TAVBasePopupView::HAS_MONEY_BAR);
         PanelPetSkillList* list = PanelPetSkillList::createView();
         list->setPet(petOfKind(40210001, 30));
         list->refreshView();
         // The list goes into the content layer and not onto the popup itself, so it is placed
         // within the area the frame leaves for content.
         popup->getContentLayer()->addChild(list);
         stage->addChild(popup);
     }},
    {"petskills-five-places",
     [](engine::Scene* stage) { stage->addChild(TAVPetSkillSettingPopupView::create()); }},
    {"petskills-two-of-four",
     [](engine::Scene* stage) {
         PanelPetSelectSkillList* list = PanelPetSelectSkillList::createView();
         CGameData* rows = CGameData::instance();
         list->setSkillMap(
             {{0, rows->getSkill(1601, 1)}, {1, rows->getSkill(1602, 1)}, {2, rows->getSkill(1603, 1)}});
         // Keys and positions agree in this map, so index 1 means skill 1602 either way. The
         // refresh waits until both the map and the choice are set.
         list->setSelectedIndex(1, true);
         list->refreshView();
         list->setPosition(45, 340);
         stage->addChild(list);
     }},
};

}  // namespace
