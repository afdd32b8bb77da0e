#include "game/world/CMapPlayer.h"

#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/figure/QVPlayerSprite.h"
#include "game/world/CWorld.h"

namespace {

constexpr float kNameHeight = 120;
constexpr engine::Color3 kRed{255, 0, 0};

}  // namespace

void CMapPlayer::setMapPlayerData(TAVMapPlayer* player) {
    m_player = player;
    setData(player);
}

int CMapPlayer::isSidePlayerInGuildBattle() const {
    const CWorld* world = CWorld::instance();
    const TAVMapInfo* map = world->getTAVMapInfo();
    if (!map || !map->guildBattleData || !TAVMapInfo::isTerritoryMap(world->getMapID())) return NoFight;
    const TAVPlayer* own = world->getMyPlayerData();
    if (!own || !own->m_myGuildData || !m_player || !m_player->m_myGuildData) return NoFight;
    return own->m_myGuildData->id == m_player->m_myGuildData->id ? OwnSide : OtherSide;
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
    engine::Node* node = m_nameLabel.makeInfoNode(getName(), m_sprite ? kNameHeight : 0);
    if (isSidePlayerInGuildBattle() == OtherSide) m_nameLabel.setColor(kRed);
    refreshGuildName();
    return node;
}
