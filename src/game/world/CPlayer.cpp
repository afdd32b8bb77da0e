/*
 * Connects the player's model to his record, m_player, and answers questions about his items,
 * skills and label from it. setPlayerData swaps the record for both this class and CModel; the
 * other methods read it at each call and cope with null. The item lists all come from one walk
 * over a range of bag slots, and differ only in where it starts and ends.
 */
#include "game/world/CPlayer.h"

#include "game/data/battle/TAVModelSkill.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/item/TAVBag.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVAttrID.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"

using engine::log;

namespace {

// In seconds, as update takes the frame time off it.
constexpr float kRestAfterBattle = 2;
constexpr int16_t kLastWornSlot = 15;

}  // namespace

void CPlayer::setPlayerData(TAVPlayer* player) {
    log("setPlayerData: player.rc=%d m_data.rc=%d", player ? player->referenceCount() : 0,
        m_data ? m_data->referenceCount() : 0);
    if (player && player->m_myGuildData) log("setPlayerData: guildID=%d", player->m_myGuildData->id);
    // Both references must change together: this class reads m_player, while CModel works with the
    // record given to setData.
    m_player = player;
    setData(player);
    if (player && m_sprite) m_sprite->updateByIcon(player->m_icon);
}

void CPlayer::setTargetModel(CModel* model) {
    // Null is a valid target and clears the old one without a log line.
    m_target = model;
    if (model)
        log("Target NPC:%s, ID:%lld", model->getName().c_str(),
            static_cast<long long>(model->getFullModelID()));
}

void CPlayer::setNoBattleStatus() {
    m_rest = kRestAfterBattle;
}

void CPlayer::update() {
    // This can end slightly below zero, which is why isNoBattleStatus tests for more than 0.
    if (m_rest > 0) m_rest -= engine::Director::instance()->frameTime();
    CModel::update();
}

void CPlayer::setMainBattlePet(TAVPet* pet) {
    set(TAVAttrID::MainBattlePet, pet ? pet->m_id : 0);
}

// ---- The name over it

std::string CPlayer::getLabelText() const {
    if (!m_player) return "null";
    // In debug mode a player Ann with ID 7 is shown as "Ann 7".
    return TAVConfig::isDebug ? m_player->m_name + " " + std::to_string(m_player->m_id) : m_player->m_name;
}

void CPlayer::refreshGuildName() {
    m_nameLabel.setGuild(m_player ? m_player->m_myGuildData.get() : nullptr);
}

engine::Node* CPlayer::makeInfoNode() {
    engine::Node* node = m_nameLabel.makeInfoNode(getLabelText(), m_sprite ? NameLabel::PLAYER_HEIGHT : 0);
    // The label was built from name and height only, so the guild has to be given to it
    // afterwards.
    refreshGuildName();
    return node;
}

// ---- Passed on to the record

void CPlayer::setName(const std::string& name) {
    if (m_player) m_player->m_name = name;
}

void CPlayer::handleAlter(const TAVAlter* alter) {
    if (m_player) m_player->handleAlter(alter);
}

void CPlayer::handleAlterList(const std::vector<engine::Ref<TAVAlter>>& alters) {
    if (!m_player) return log("handleAlterList: playerData is null");
    m_player->handleAlterList(alters);
}

std::vector<engine::Ref<TAVModelSkill>> CPlayer::getPlayerSkillList() const {
    return m_player ? m_player->toSkillList() : std::vector<engine::Ref<TAVModelSkill>>{};
}

int32_t CPlayer::getSkillLevelByID(int32_t id) const {
    const TAVModelSkill* skill = m_player ? m_player->getModelSkill(id) : nullptr;
    // -1 covers both a missing record and a skill he doesn't have.
    return skill ? skill->m_skillLevel : -1;
}

TAVPlayerItem* CPlayer::getPlayerItemBySlot(int16_t slot) const {
    const TAVBag* bag = getBag();
    return bag ? bag->getPlayerItemBySlotPos(slot) : nullptr;
}

TAVPlayerItem* CPlayer::getEquippedItemByType(int8_t type) const {
    // A type can have several slots. The first filled one, in the order of the array, is the
    // answer.
    for (const int16_t slot : TAVBag::getEquipSlotArr(type)) {
        if (TAVPlayerItem* item = getPlayerItemBySlot(slot)) return item;
    }
    return nullptr;
}

std::vector<TAVPlayerItem*> CPlayer::getBagPlayerItemList(int16_t from, int16_t to) const {
    std::vector<TAVPlayerItem*> items;
    // The counter is an int on purpose: an int16_t could never pass a `to` of 32767, and the loop
    // would not end. When `from` is greater than `to`, the list is empty.
    for (int slot = from; slot <= to; ++slot) {
        if (TAVPlayerItem* item = getPlayerItemBySlot(static_cast<int16_t>(slot))) items.push_back(item);
    }
    return items;
}

std::vector<TAVPlayerItem*> CPlayer::getBagEquipItemList() const {
    // Slots 0 to 15 make sixteen lookups. Without a bag each gives null, so the list is empty and
    // no check is needed here.
    return getBagPlayerItemList(0, kLastWornSlot);
}

std::vector<TAVPlayerItem*> CPlayer::getBagItemList() const {
    const TAVBag* bag = getBag();
    // The bag is needed for its end slot, so its absence is handled before the walk.
    return bag ? getBagPlayerItemList(TAVBag::FIRST_BAG_SLOT, bag->getBagEnd())
               : std::vector<TAVPlayerItem*>{};
}

std::vector<TAVPlayerItem*> CPlayer::getBagAndEquipItemList() const {
    const TAVBag* bag = getBag();
    // One unbroken walk from slot 0, so it also takes in any slot between the worn ones and
    // FIRST_BAG_SLOT.
    return bag ? getBagPlayerItemList(0, bag->getBagEnd()) : std::vector<TAVPlayerItem*>{};
}
