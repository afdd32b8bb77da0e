/*
 * Fills a world without a server with the own player and five others, and lets a menu add or
 * remove others. The test keeps no players itself: both actions look them up in CWorld at the
 * moment of the press. The menu texts come back as tags in subTestSelected(), so the texts in both
 * places must match.
 */
#include "devtools/map/CWorldTest.h"

#include <cstdlib>
#include <iterator>

#include "devtools/map/OfflineWorldScene.h"
#include "devtools/mock/TAVMock.h"
#include "engine/graphics/QVCamera.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/world/TAVMapPlayer.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::Ref;

namespace {

// Starts far above the ids 0 to 4 that setupWorld() gives out, and goes on counting when the test
// is opened again.
int32_t nextPlayerID = 11000;

// A template, because the own player and the others are different records that are filled in the
// same way.
template <class Record>
Ref<Record> createPlayer(int32_t id, const std::string& name, int gx, int gy) {
    const Ref<Record> player = engine::adopt(new Record);
    TAVMock::fillIconWithWeapon(player->m_icon, TAVMock::Female);
    player->m_id = id;
    player->m_name = name;
    player->set(TAVAttrID::GridX, gx);
    player->set(TAVAttrID::GridY, gy);
    return player;
}

Ref<TAVMapPlayer> createMapPlayer(int32_t id, int gx, int gy) {
    return createPlayer<TAVMapPlayer>(id, engine::formatted("MapPlayer %i", id), gx, gy);
}

void setupWorld() {
    constexpr int kMap = 1006, kGx = 19, kGy = 19;
    constexpr int kOthers = 5, kFirstCellOfOthers = 34;
    std::vector<Ref<TAVMapPlayer>> others;
    // The five stand on a diagonal, from cell (34, 34) to cell (38, 38).
    for (int i = 0; i < kOthers; i++)
        others.push_back(createMapPlayer(i, kFirstCellOfOthers + i, kFirstCellOfOthers + i));
    CWorld::instance()->refreshWorld(kMap, createPlayer<TAVPlayer>(123456789, "Player", kGx, kGy), {kGx, kGy},
                                     nullptr, others, {});
}

// Picks one of four kinds and then one of ten numbers in it: 130001 and 4 give 130005.
int32_t randomWeapon() {
    constexpr int32_t kFirstOfKind[] = {110001, 130001, 150001, 160001};
    constexpr int kNumbers = 10;
    return kFirstOfKind[static_cast<size_t>(lrand48()) % std::size(kFirstOfKind)] +
           static_cast<int32_t>(lrand48() % kNumbers);
}

}  // namespace

CWorldTest::CWorldTest() {
    // The scene has to come before setupWorld(), because its constructor empties CWorld and would
    // remove the new players.
    addChild(engine::autoreleased(new OfflineWorldScene));
    setupWorld();
    QVCamera::instance()->setZoom(1.2F);
    createTestMenu(std::vector<std::string>{"[+]MapPlayer", "[-]MapPlayer"});
    setMenuPosition(230, 120);  // above the world's own buttons
}

void CWorldTest::onEnter() {
    BaseTest::onEnter();
    CWorld* world = CWorld::instance();
    engine::log("%s", world->infoMapPlayers().c_str());
    engine::log("%s", world->infoNPC().c_str());
    engine::log("%s", world->infoMyPlayer().c_str());
}

void CWorldTest::subTestSelected(const std::string& tag) {
    if (tag == "[+]MapPlayer") testAddMapPlayer();
    if (tag == "[-]MapPlayer") testRemoveFirstMapPlayer();
}

void CWorldTest::testAddMapPlayer() {
    CPlayer* own = CWorld::instance()->getMyPlayer();
    if (!own) return;
    // World pixels are turned back into cells before the step of one on both axes: from cell (19,
    // 19) the new player lands on (20, 20).
    const Ref<TAVMapPlayer> player =
        createMapPlayer(nextPlayerID++, CModel::pixelXToGridX(own->getWorldX()) + 1,
                        CModel::pixelYToGridY(own->getWorldY()) + 1);
    player->m_icon.set(QVIcon::Weapon1, randomWeapon());
    CWorld::instance()->addMapPlayer(player);
}

void CWorldTest::testRemoveFirstMapPlayer() {
    constexpr bool kRelease = true;
    CWorld* world = CWorld::instance();
    // The list can be empty after enough presses, and front() needs at least one element.
    const std::vector<CModel*> players = world->getMapPlayerList();
    if (!players.empty()) world->removePlayer(players.front()->getModelID(), kRelease);
}
