/*
 * Carries out the actions that concern pets while this scene receives them, and passes news about
 * pets on to the open views. Views don't send these requests themselves: they queue an action with
 * a type and some numbers, and actionDidExecute looks the type up in kActions. An entry then opens
 * a popup or sends a request. In the other direction, the refresh functions call each open
 * PetListener, or the window's own view.
 */
#include "game/view/pet/TAVPetScene.h"

#include <algorithm>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionType.h"
#include "game/net/requests/BagRequests.h"
#include "game/net/requests/PetRequests.h"
#include "game/net/requests/SkillRequests.h"
#include "game/view/pet/PanelNewPetInfo.h"
#include "game/view/pet/TAVImprovePetPopupView.h"
#include "game/view/pet/TAVRecoverPetPopupView.h"
#include "game/view/pet/TAVResetPetPopupView.h"
#include "game/view/pet/TAVResetPetTalentPopupView.h"
#include "game/view/pet/TAVUPLevelPetPopupView.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/tutorial/TutorialData.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"

using engine::log;

namespace {

using Parameters = decltype(TAVAction::intParams);

// Pairs an action type with its code. A plain function pointer is enough because the lambdas
// capture nothing: all they know of the action is its parameters.
struct PetAction {
    int type;
    void (*run)(const Parameters& of);  ///< The first parameter is the pet's id.
};

/// A popup about the pet, over the window.
template <class Popup>
void open(const Parameters& of) {
    // Works for each popup class that has a static create and a setData that takes the pet.
    Popup* popup = Popup::create();
    popup->setData(CWorld::instance()->getMyPet(of[0]));
    engine::Director::instance()->runningScene()->addChild(popup);
}

// Each type should be listed once, because the search stops at the first match. The order of the
// parameters is agreed with the code that queues the action, so a change on one side needs the
// same change on the other.
constexpr PetAction kActions[] = {
    {TAVActionType::ShowPet,
     [](const Parameters& of) { runningScene<TAVPetScene>()->addPetPopupView(of[0]); }},
    {TAVActionType::ShowPetImprove, open<TAVImprovePetPopupView>},
    {TAVActionType::ShowPetReset, open<TAVResetPetPopupView>},
    {TAVActionType::ShowPetLevelUp, open<TAVUPLevelPetPopupView>},
    {TAVActionType::ShowPetRecover, open<TAVRecoverPetPopupView>},
    {TAVActionType::ShowPetTalentReset, open<TAVResetPetTalentPopupView>},
    {TAVActionType::ResetPetTalentOnce,
     [](const Parameters& of) {
         log("ActionDoPetResetTalent1 !!!!");
         PetRequests::sendResetTalentPet(of[0], 1);
     }},
    {TAVActionType::ResetPetTalentElevenTimes,
     [](const Parameters& of) {
         log("ActionDoPetResetTalent11 !!!!");
         // Shares its request with the single reset above. Only the count differs.
         PetRequests::sendResetTalentPet(of[0], 11);
     }},
    {TAVActionType::ImprovePet,
     [](const Parameters& of) {
         log("ActionDoPetImprove !!!! petID=%d, itemID=%d, slot=%d", of[0], of[1], of[2]);
         // Parameters are wider than a slot number in the request, hence the cast.
         BagRequests::sendUsePetItem(of[0], of[1], static_cast<int16_t>(of[2]));
     }},
    {TAVActionType::RecoverPet,
     [](const Parameters& of) {
         log("ActionDoPetRecover !!!! petID=%d, itemID=%d, slot=%d", of[0], of[1], of[2]);
         // Sends the same request as ImprovePet. The item decides what happens to the pet, and the
         // two entries differ only in their log line.
         BagRequests::sendUsePetItem(of[0], of[1], static_cast<int16_t>(of[2]));
     }},
    {TAVActionType::ResetPetLevel,
     [](const Parameters& of) {
         log("ActionDoPetReset !!!! petID=%d", of[0]);
         PetRequests::sendResetLevelPet(of[0]);
     }},
    {TAVActionType::FeedPet,
     [](const Parameters& of) {
         log("ActionDoPetUpLevel !!!! petID=%d", of[0]);
         // The end of the range is exclusive, so this passes on six parameters, numbers 1 to 6.
         PetRequests::sendEat(of[0], {of.begin() + 1, of.begin() + 7});
     }},
    {TAVActionType::ComposePet,
     [](const Parameters& of) {
         log("ActionDoPetCompose !!!! petID1=%d, petID2=%d", of[0], of[1]);
         PetRequests::sendComposePet(of[0], of[1], of[2], of[3]);
     }},
    {TAVActionType::SetBattlePet,
     [](const Parameters& of) {
         log("ActionDoPetSetBattle !!!! petID=%d, pos=%d", of[0], of[1]);
         // The action holds the pet first and the position second, while the request takes them
         // the other way round.
         PetRequests::sendSetBattlePet(static_cast<int8_t>(of[1]), of[0]);
     }},
    {TAVActionType::RestPet,
     [](const Parameters& of) {
         log("ActionDoPetUnsetBattle !!!! petID=%d", of[0]);
         PetRequests::sendUnsetBattlePet(of[0]);
     }},
    {TAVActionType::EvolvePet,
     [](const Parameters& of) {
         constexpr int32_t kOnlyForm = 0;
         log("ActionDoPetEvolution !!!! nowPetID=%d, reqP1=%d, reqP2=%d, reqP3=%d, reqP4=%d", of[0], of[1],
             of[2], of[3], of[4]);
         // Evolution goes through sendImprove, whereas the ImprovePet action above uses an item.
         // The range covers parameters 1 to 4, the four required pets of the log line.
         PetRequests::sendImprove(of[0], kOnlyForm, {of.begin() + 1, of.begin() + 5});
     }},
    {TAVActionType::ReleasePet, [](const Parameters& of) { PetRequests::setPetRemove(of[0]); }},
    {TAVActionType::BuyPetSlot, [](const Parameters&) { PetRequests::sendAddPetCount(); }},
    {TAVActionType::LearnPetSkill,
     [](const Parameters& of) { SkillRequests::sendPetLearnSkill(of[0], of[1]); }},
};

}  // namespace

void TAVPetScene::onEnter() {
    WindowScene::onEnter();
    for (const int tutorial : {TutorialData::PetImprove2, TutorialData::UsePetEgg4})
        TutorialMgr::instance()->startTutorial(this, tutorial);
}

void TAVPetScene::actionDidExecute(TAVAction* action) {
    // Compares the type member of each entry with the action's type. An action that has no entry
    // here is ignored.
    const auto* found = std::ranges::find(kActions, action->type, &PetAction::type);
    if (found != std::end(kActions)) found->run(action->intParams);
}

void TAVPetScene::addPetPopupView(int32_t petID) {
    PanelNewPetInfo* page = PanelNewPetInfo::createView();
    // The page is added to the window's view and not to the scene, so without a view there is no
    // place for it.
    if (!page || !getView()) return;
    page->setTag(PanelNewPetInfo::TAG);
    getView()->addChild(page);
    page->setData(CWorld::instance()->getMyPet(petID));
}

void TAVPetScene::refreshPetList() {
    // Reaches popups such as PetPopupView and TAVPetFruitPopupView without naming them. A new view
    // joins in by deriving from PetListener.
    for (auto* view : openViews<PetListener>()) view->onPetsChanged();
}

void TAVPetScene::refreshEvolution(int32_t petID) {
    // Separate from refreshPetList because the listeners need the id of the pet.
    // TAVPetEvolutionPopupView overrides this callback and uses the id to refresh its page.
    for (auto* view : openViews<PetListener>()) view->onPetEvolved(petID);
}

void TAVPetScene::refreshPetBattleSetting() {
    // This goes to the window's view alone, so open popups don't hear of a new battle setting from
    // here.
    if (getView()) getView()->refreshBattleSetting();
}

void TAVPetScene::refreshPetWiKi() {
    if (getView()) getView()->refreshPetWiKi();
}
