#include "engine/util/QVTimeUtil.h"
#include "game/mission/TAVMissionManager.h"
#include "game/view/TAVViewHelper.h"
#include "game/view/dungeon/TAVDungeonProgressPopupView.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/NPCDefinition.h"
#include "tests/support/OnMap.h"

namespace {

constexpr int64_t kTown = 1009;
constexpr int kMine = 5;

engine::Ref<TAVPlayer> enter(int64_t map, int16_t level, int8_t vipLevel) {
    TAVMissionManager::instance()->init();
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = 1;
    player->m_level = level;
    player->m_vipLevel = vipLevel;
    player->m_energy = 37;
    player->m_energyBaseTime = QVTimeUtil::currentTimeMillis();
    enterMap(map, {10, 10}, player);
    return player;
}

void open(engine::Scene* stage, engine::Node* popup) {
    TAVViewHelper::addChildWithActionBackground(stage, popup, true);
}

const GalleryPages kPages = {
    {"dungeon-progress",
     [](engine::Scene* stage) {
         enter(kTown, 20, 0);
         CWorld::instance()->getTAVMapInfo()->dungeon = {.id = kMine, .level = 2};
         define({.id = 10501, .name = "推车的鼹鼠"});
         define({.id = 10502, .name = "提灯的老矿工"});
         define({.id = 10503, .name = "敲石头的人"});
         open(stage, TAVDungeonProgressPopupView::create(kMine));
     }},
};

}  // namespace
