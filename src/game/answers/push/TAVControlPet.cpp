/*
 * Takes in a pushed pet message and carries it over to the game: parseDataBlock fills the fields
 * that m_op calls for, then execute passes them to the handler for that op. Two targets can
 * change, the own player's record (which pets he has and where they stand) and the models on the
 * map (which main pet is shown beside its owner). The owner's model is looked up by m_playerID,
 * while the record is that of the own player, and either lookup may give null. Handlers that
 * change the shown main pet take the old one off the map before the new one goes on.
 */
#include "game/answers/push/TAVControlPet.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/player/TAVPlayerView.h"
#include "game/view/scene/OpenViews.h"
#include "game/world/CModelMover.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

// A null model or one without a mover is passed over, so callers can hand in a lookup result
// unchecked.
void resetQueue(CModel* model) {
    if (model && model->getMover()) model->getMover()->resetModelQueue(true);
}

}  // namespace

std::string TAVControlPet::toString() {
    return RecordText("Pet " + TAVControl::toString())
        .add("m_op", m_op)
        .add("m_playerID", m_playerID)
        .add("petID", petID)
        .add("position", position);
}

void TAVControlPet::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_op = in->readByte();
    m_playerID = in->readInt();
    // The block is read in sequence, so each op must read just its own fields in this order. Add
    // and SetMain carry a whole pet; SetBattle (6) carries a position byte and then the id; Remove
    // and UnsetBattle take the default branch with the id alone.
    switch (m_op) {
        case Add:
        case SetMain:
            m_pet = in->readObject<TAVPet>();
            break;
        case SetBattle:
            position = in->readByte();
            petID = in->readInt();
            break;
        default:
            petID = in->readInt();
            break;
    }
}

void TAVControlPet::execute() {
    log("TAVControlPet::execute m_op = %d, m_playerID = %d", m_op, m_playerID);
    CModel* model = CWorld::instance()->getModel(m_playerID);
    TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    switch (m_op) {
        case Add:
            if (m_pet && player) player->addPet(m_pet);
            for (auto* window : openViews<TAVPlayerView>()) window->playPetEggAni();
            log("controlPet updateWorldUI");
            break;
        case Remove:
            processRemovePet(model);
            break;
        case SetMain:
            processSetMainPetBattle(model);
            break;
        case UnsetBattle:
            if (player) processUnSetBattle(*player, model);
            break;
        case SetBattle:
            if (player) processSetPetBattle(*player);
            break;
        default:
            break;
    }
}

// The two halves are independent. The map changes only if the removed pet is the model's main
// battle pet, and the record only if the owner is the own player, so a missing model is logged but
// doesn't stop the record from being updated.
void TAVControlPet::processRemovePet(CModel* model) {
    if (!model) log(" model == NULL !!!!");
    const TAVPet* main = model ? model->getMainBattlePet() : nullptr;
    if (main && main->m_id == petID) {
        model->setMainBattlePet(nullptr);
        CWorld::instance()->removePetFromAllModel(petID);
    }
    // Only after the lines above: `getMainBattlePet` still needs the record that is removed here.
    TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (player && player->m_id == m_playerID) {
        log("player is  cplayer");
        player->removePet(petID);
    }
    log("controlPet updateWorldUI");
}

// Swaps the main pet on the map without touching the player's record. With pet 7 in place and pet
// 9 in the message, 7 is taken off the models, 9 is set and added, and the queue is reset last so
// that it is built with 9.
void TAVControlPet::processSetMainPetBattle(CModel* model) {
    if (!m_pet || !model) return;
    if (const TAVPet* before = model->getMainBattlePet())
        CWorld::instance()->removePetFromAllModel(before->m_id);
    model->setMainBattlePet(m_pet);
    CWorld::instance()->addPetToAllModel(m_pet, model->getData());
    resetQueue(model);
}

void TAVControlPet::processUnSetBattle(TAVPlayer& player, CModel* model) {
    // Read before the pet is unset: the position is what unsetBattlePet needs, and it also tells
    // whether the map is affected at all.
    const int32_t before = player.getBattlePetPos(petID);
    player.unsetBattlePet(before);
    if (before != TAVPlayer::MainBattlePosition) return;
    CWorld::instance()->removePetFromAllModel(petID);
    if (model) model->setMainBattlePet(nullptr);
    resetQueue(model);
}

void TAVControlPet::processSetPetBattle(TAVPlayer& player) {
    const bool isMain = position == TAVPlayer::MainBattlePosition;
    // The old main pet must be fetched before setBattlePet puts another in its place, or its id
    // would be lost and it couldn't be taken off the map.
    const TAVPet* before = player.getMainBattlePet();
    if (isMain && before) CWorld::instance()->removePetFromAllModel(before->m_id);
    player.setBattlePet(position, petID);
    // Other positions exist only in the record, so the models and the queue stay as they are.
    if (!isMain) return;
    CWorld::instance()->addPetToAllModel(player.getPet(petID), &player);
    resetQueue(CWorld::instance()->getMyPlayer());
}
