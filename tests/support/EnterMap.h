#pragma once

#include <vector>

#include "engine/graphics/QVCamera.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/data/world/TAVMapPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "game/world/npc/QVNPCManager.h"

/// Puts this player onto a map as the own one, without a server: for views, pictures and measurements. Tests
/// that need a server use InTheGame.
inline void enterMap(int64_t mapID, const engine::Point& cell, const engine::Ref<TAVPlayer>& player,
                     const std::vector<engine::Ref<TAVTeam>>& teams = {}) {
    player->m_gx = static_cast<int32_t>(cell.x);
    player->m_gy = static_cast<int32_t>(cell.y);
    QVPlayerSprite::setIconToDefault(player->m_icon, player->m_sex);
    QVCamera::instance()->setViewport(0, 0, 480, 800);
    CWorld* world = CWorld::instance();
    world->cleanWorld(false);
    world->refreshWorld(mapID, player, cell, engine::adopt(new TAVMapInfo), {}, teams);
}

inline void enterVillage(const engine::Ref<TAVPlayer>& player,
                         const std::vector<engine::Ref<TAVTeam>>& teams = {}) {
    enterMap(1001, {21, 30}, player, teams);
}

/// Clears the map and everybody on it, for the next test in the same program.
inline void leaveMap() {
    CWorld* world = CWorld::instance();
    world->cleanWorld(false);
    world->setMapID(0);
    world->setTAVMapInfo(nullptr);
    QVNPCManager::instance()->clear();
}
