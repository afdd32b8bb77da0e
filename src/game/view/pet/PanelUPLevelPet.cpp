/*
 * Collects up to six pets as material and sends them off to be fed to the pet of this page. A tap
 * on a place opens a PetMenuView, and onPetSelected stores the chosen id under the number that the
 * menu carries as its tag. The level button then checks the pet's level and the choice, and asks
 * first when the material is valuable. With or without the question, the way ends in
 * sendUpLevelAction.
 */
#include "game/view/pet/PanelUPLevelPet.h"

#include <algorithm>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/pet/PetMenuView.h"
#include "game/view/pet/PetViewHelper.h"
#include "game/view/popup/Popups.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelUPLevelPet> PanelUPLevelPet::s_bindings = {
    members("pet%dIcon", 1, &PanelUPLevelPet::m_icons),
    members("pet%dName", 1, &PanelUPLevelPet::m_names),
    handlers("onPet%dPressed", 1, 6, &PanelUPLevelPet::showPetMenuView),
    member("layerSpriteIcon", &PanelUPLevelPet::m_layerSpriteIcon),
    handler("onUpLevelPressed", &PanelUPLevelPet::onUpLevelPressed),
};

void PanelUPLevelPet::setData(TAVPet* pet) {
    if (!pet) return;
    m_pet = pet;
    PetViewHelper::showFigure(m_figure, pet);
}

void PanelUPLevelPet::onLoadCompleted() {
    // setData shows the pet in this figure, which doesn't exist before the layout has loaded.
    m_figure = PetViewHelper::addFigure(m_layerSpriteIcon);
}

// ---- Choosing

void PanelUPLevelPet::showPetMenuView(int position) {
    const std::vector<engine::Ref<TAVPet>> candidates = getReqPetList();
    if (candidates.empty()) return Toasts::showToastText("已经没有可以选择的宠物！ ");
    PetViewHelper::addPetMenuView(TAVBasePopupView::around(this), candidates, position, this);
}

std::vector<engine::Ref<TAVPet>> PanelUPLevelPet::getReqPetList() const {
    std::vector<engine::Ref<TAVPet>> pets;
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (player) player->getPetList(pets);
    // Leaves out the pet to be fed and all pets already chosen, so no pet can fill two places.
    // With eight pets, one of them the pet of this page and two chosen, five remain.
    std::erase_if(pets, [this](const TAVPet* pet) {
        return !pet || (m_pet && pet->m_id == m_pet->m_id) || std::ranges::count(m_chosenIDs, pet->m_id) > 0;
    });
    return pets;
}

void PanelUPLevelPet::onPetSelected(PetMenuView* chooser, TAVPet* pet) {
    if (!chooser || !pet) return;
    const auto position = static_cast<size_t>(chooser->tag());
    // at() throws when the tag is out of range, also for a negative tag, which the cast turns into
    // a huge number. The plain indexing below therefore runs only with a valid position.
    m_chosenIDs.at(position) = pet->m_id;
    if (m_icons[position]) m_icons[position]->setTexture(PetViewHelper::getPetHead(pet->m_spriteID));
    setText(m_names[position], pet->m_name);
}

// ---- Feeding

void PanelUPLevelPet::onUpLevelPressed() {
    constexpr int kQuestion = 0;
    engine::log("onUpLevelPressed");
    if (!m_pet) return;
    if (m_pet->get(TAVAttrID::Level) >= TAVGameCfg::MAX_PLAYER_LEVEL)
        return Toasts::showToastText(m_pet->m_name + "已经满级咯~");
    if (!isSelectedPet()) return Toasts::showToastText("要先选择宠物哦~");
    if (isNeedConfirm()) {
        Popups::showConfirm(kQuestion, "材料宠物将会消失，继续吗？ ", this);
    } else {
        sendUpLevelAction();
    }
}

bool PanelUPLevelPet::isSelectedPet() const {
    return std::ranges::any_of(m_chosenIDs, [](int32_t id) { return id != 0; });
}

bool PanelUPLevelPet::isNeedConfirm() const {
    constexpr int8_t kGood = 3;
    // Quality 3 passes without a question and quality 4 needs one. An id for which no pet is found
    // doesn't count.
    return std::ranges::any_of(m_chosenIDs, [](int32_t id) {
        const TAVPet* pet = CWorld::instance()->getMyPet(id);
        return pet && pet->m_quality > kGood;
    });
}

void PanelUPLevelPet::sendUpLevelAction() {
    if (!m_pet) return;
    auto* action = new TAVAction(TAVActionType::FeedPet, m_pet->m_id);
    // The six ids go to indexes 1 to 6, with 0 for places that were left empty. Index 0 stays as
    // the constructor left it.
    std::ranges::copy(m_chosenIDs, action->intParams.begin() + 1);
    TAVActionManager::instance()->addAction(action);
}
