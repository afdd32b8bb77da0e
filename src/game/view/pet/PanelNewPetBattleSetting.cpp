/*
 * Shows which pets fight at which place, and lets the player put a resting pet into a free one.
 * setPetBattleState rebuilds all places from the player's data: it empties them, then adds a card
 * for each pet that has a position. A press on a button stores the position in m_chosenPosition
 * and opens a menu of resting pets, and onPetSelected sends the chosen pet with that position.
 * Sending changes nothing on the screen; the places follow the player's data at the next
 * setPetBattleState.
 */
#include "game/view/pet/PanelNewPetBattleSetting.h"

#include <algorithm>

#include "game/data/player/ModelInfoText.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/PetRequests.h"
#include "game/view/pet/PanelPetBattleInfo.h"
#include "game/view/pet/PetMenuView.h"
#include "game/view/pet/PetViewHelper.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Scene.h"

using engine::formatted;
using engine::log;

const LayoutBindings<PanelNewPetBattleSetting> PanelNewPetBattleSetting::s_bindings = {
    member("playerNameLabel", &PanelNewPetBattleSetting::m_playerName),
    member("playerLevelLabel", &PanelNewPetBattleSetting::m_playerLevel),
    member("HPValue", &PanelNewPetBattleSetting::m_hp),
    member("attackValue", &PanelNewPetBattleSetting::m_attack),
    member("defenseValue", &PanelNewPetBattleSetting::m_defence),
    member("leaderPointValue", &PanelNewPetBattleSetting::m_leadership),
    member("maxFightValue", &PanelNewPetBattleSetting::m_fighting),
    member("playerCareerIcon", &PanelNewPetBattleSetting::m_playerIcon),
    member("labelLayer", &PanelNewPetBattleSetting::m_labelLayer),
    members("petSetButton%d", 0, &PanelNewPetBattleSetting::m_buttons),
    members("petPosition%d", 0, &PanelNewPetBattleSetting::m_positions),
    handlers("petSetButton%dPressed", 0, 8, &PanelNewPetBattleSetting::petSetButtonPressed),
};

// ---- The places

void PanelNewPetBattleSetting::setPetBattleState() {
    // Used only for the text at the end. This method doesn't limit the number of fighters.
    constexpr int kMostFighters = 5;
    // clearPositions and showPetAt use the places without a check, so if even one is absent,
    // nothing is touched.
    if (std::ranges::any_of(m_positions, [](engine::Layer* position) { return !position; })) return;
    // Comes before the check for the player, so that without player data the places end up empty
    // instead of outdated.
    clearPositions();
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;

    std::vector<engine::Ref<TAVPet>> pets;
    player->getPetList(pets);
    int32_t leadership = 0, fighting = 0;
    for (TAVPet* pet : pets) {
        const int32_t position = player->getBattlePetPos(pet->m_id);
        log("pos =%d,petId=%d", position, pet->m_id);
        // A negative position marks a pet that doesn't fight. It must not go on to showPetAt,
        // where the cast to size_t would turn it into a huge index.
        if (position < 0) continue;
        showPetAt(position, pet);
        leadership += pet->getRequiredLP();
        fighting++;
    }
    // Two fighters that need 10 and 15 points, for a player who has 40, give "25/40" here and
    // "2/5" below.
    setText(m_leadership, formatted("%d/%d", leadership, player->getLP()));
    setText(m_fighting, formatted("%d/%d", fighting, kMostFighters));
}

void PanelNewPetBattleSetting::clearPositions() {
    // Removes everything inside a place, so nothing but the cards should be added there.
    for (engine::Layer* position : m_positions) position->removeAllChildren();
    // showPetAt only disables buttons. Without this step, the button of a place that has become
    // free would stay disabled.
    for (engine::Button* button : m_buttons)
        if (button) button->setEnabled(true);
}

void PanelNewPetBattleSetting::showPetAt(int32_t position, TAVPet* pet) {
    // Done before the card is created, so a taken place can't be pressed even if its card fails to
    // load.
    if (engine::Button* button = buttonOf(position)) button->setEnabled(false);
    PanelPetBattleInfo* card = PanelPetBattleInfo::createView();
    if (!card) return;
    card->setPet(pet);
    m_positions.at(static_cast<size_t>(position))->addChild(card);
}

/// The player's own place has no button. So for each later position, the index of its button is one lower.
engine::Button* PanelNewPetBattleSetting::buttonOf(int32_t position) const {
    constexpr int32_t kOwnPlace = 5;
    // Position 4 gives index 4, and position 6 gives index 5. An index outside the array makes
    // at() throw.
    return m_buttons.at(static_cast<size_t>(position <= kOwnPlace ? position : position - 1));
}

// ---- Choosing a pet for a place

void PanelNewPetBattleSetting::petSetButtonPressed(engine::Object* sender) {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    const auto* button = dynamic_cast<engine::Node*>(sender);
    if (!player || !button) return;
    // The tag has to hold the position and not the index of the button, because this value is sent
    // as the position. The two differ behind the player's own place.
    m_chosenPosition = button->tag();
    const std::vector<engine::Ref<TAVPet>> resting = getUnBattlePetList(player);
    log("m_unBattlePetList=%zu", resting.size());
    if (resting.empty()) {
        Toasts::showToastText("没有可以选择的宠物！");
    } else {
        // Passing this view makes it the one that hears of the choice, in onPetSelected.
        PetViewHelper::addPetMenuView(scene(), resting, m_chosenPosition, this);
    }
    setPetBattleState();  // a message from the server may have changed it
}

std::vector<engine::Ref<TAVPet>> PanelNewPetBattleSetting::getUnBattlePetList(const TAVPlayer* player) {
    std::vector<engine::Ref<TAVPet>> pets;
    player->getPetList(pets);
    // Erases from a local list, so the player's own pets stay as they are.
    std::erase_if(pets, [player](const TAVPet* pet) { return player->isBattlePet(pet->m_id); });
    return pets;
}

void PanelNewPetBattleSetting::onPetSelected(PetMenuView* chooser, TAVPet* pet) {
    if (!chooser || !pet) return;
    log("send position=%d", m_chosenPosition);
    // Uses the position of the last press, so petSetButtonPressed has to run before this.
    PetRequests::sendSetBattlePet(static_cast<int8_t>(m_chosenPosition), pet->m_id);
}

void PanelNewPetBattleSetting::setMainPetBattle() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    std::vector<engine::Ref<TAVPet>> pets;
    player->getPetList(pets);
    // Takes the first pet of the list, even if it already fights somewhere. Without pets, nothing
    // is sent.
    if (!pets.empty()) PetRequests::sendSetBattlePet(TAVPlayer::MainBattlePosition, pets.front()->m_id);
}

// ---- The player among them

void PanelNewPetBattleSetting::onEnter() {
    LayoutView::onEnter();
    // showPlayer sets the flag only once player data exists, so an entry without data tries again
    // next time. After a success, later entries refresh the places but not the player's name,
    // level and values.
    if (!m_knowsPlayer) showPlayer();
    setPetBattleState();
}

void PanelNewPetBattleSetting::showPlayer() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    m_knowsPlayer = true;
    setPlayerIcon(player->getJob(), player->getSex());
    setText(m_playerName, player->m_name);
    setText(m_playerLevel, formatted("  Lv%d", player->m_level));
    // Needs the text of the name to be set already. The gap is 0 because the level text starts
    // with two spaces.
    PetViewHelper::putBehind(m_playerLevel, m_playerName, 0);
    setText(m_hp, std::to_string(player->get(TAVAttrID::HpMax)));
    setPlayerAttDeByJob(player->getJob());
}

void PanelNewPetBattleSetting::setPlayerIcon(int job, int sex) {
    const std::string path = ModelInfoText::getPlayerIconPath(job, sex);
    // An empty path leaves the picture that is already there.
    if (!path.empty()) setPicture(m_playerIcon, path);
}

void PanelNewPetBattleSetting::setPlayerAttDeByJob(int job) {
    constexpr int kWizard = 3;
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    // Job 3 shows the magic attack and defence, every other job the melee values.
    const bool usesMagic = job == kWizard;
    setText(m_attack, std::to_string(player->get(usesMagic ? TAVAttrID::AtkMagic : TAVAttrID::AtkMelee)));
    setText(m_defence, std::to_string(player->get(usesMagic ? TAVAttrID::DefMagic : TAVAttrID::DefMelee)));
}
