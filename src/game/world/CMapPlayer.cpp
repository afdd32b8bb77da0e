/*
 * Holds the player's record a second time with its own type, beside the one in CModel, and passes
 * changes on to it. Without a record, changes are dropped.
 */
#include "game/world/CMapPlayer.h"

#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/pet/TAVPet.h"
#include "game/world/figure/QVPlayerSprite.h"

void CMapPlayer::setMapPlayerData(TAVMapPlayer* player) {
    m_player = player;
    setData(player);
}

int CMapPlayer::isSidePlayerInGuildBattle() const {
    const TAVMyGuildData* own = getFightingGuild();
    // A player without a guild takes no side. If the own guild is 7, a player of guild 7 is on
    // OwnSide and one of guild 9 on OtherSide.
    if (!own || !m_player || !m_player->m_myGuildData) return NoFight;
    return own->id == m_player->m_myGuildData->id ? OwnSide : OtherSide;
}

void CMapPlayer::handleAlter(const TAVAlter* alter) {
    if (m_player) m_player->handleAlter(alter);
}

void CMapPlayer::handleAlterList(const std::vector<engine::Ref<TAVAlter>>& alters) {
    if (m_player) m_player->handleAlterList(alters);
}

void CMapPlayer::setMainBattlePet(TAVPet* pet) {
    if (m_player) m_player->setMainBattlePet(pet);
}

void CMapPlayer::refreshGuildName() {
    m_nameLabel.setGuild(m_player ? m_player->m_myGuildData.get() : nullptr);
}

engine::Node* CMapPlayer::makeInfoNode() {
    engine::Node* node = m_nameLabel.makeInfoNode(getName(), m_sprite ? NameLabel::PLAYER_HEIGHT : 0);
    if (isSidePlayerInGuildBattle() == OtherSide) m_nameLabel.showEnemy();
    refreshGuildName();
    return node;
}
