#pragma once

#include <vector>

#include "engine/graphics/QVCamera.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/data/world/TAVMapPlayer.h"
#include "game/figure/QVPlayerSprite.h"
#include "game/world/CWorld.h"

/// Puts somebody into the village as the own player, without a server: for pictures and measurements of what
/// lies around the map. In a test, take InTheGame.
inline void enterVillage(const engine::Ref<TAVPlayer>& player,
                         const std::vector<engine::Ref<TAVTeam>>& teams = {}) {
    constexpr int kVillage = 1001, kX = 21, kY = 30;
    player->m_gx = kX;
    player->m_gy = kY;
    QVPlayerSprite::setIconToDefault(player->m_icon, player->m_sex);
    QVCamera::instance()->setViewport(0, 0, 480, 800);
    CWorld* world = CWorld::instance();
    world->cleanWorld(false);
    world->refreshWorld(kVillage, player, {kX, kY}, engine::adopt(new TAVMapInfo), {}, teams);
}
