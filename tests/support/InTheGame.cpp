/*
 * Brings a character into the world through the real login, but without the title's views. The
 * constructor prepares the engine, the packed world and the servers; enter settles a character
 * there, and comeBack starts the Gate scene. Each answer reaches Gate as an action that triggers
 * the next request, until the scene of the world takes over.
 */
#include "tests/support/InTheGame.h"

#include "game/TAVSetup.h"
#include "game/data/TAVAction.h"
#include "game/data/TAVActionType.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/login/TAVRegion.h"
#include "game/data/login/TAVServerInfo.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/TAVNetwork.h"
#include "game/net/login/CLoginContext.h"
#include "game/net/requests/LoginRequests.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/view/widget/Toasts.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CWorld.h"
#include "services/Clock.h"
#include "services/Player.h"
#include "services/parts/GiftsTaken.h"
#include "tests/support/OpenWorld.h"

namespace {

/// Takes the steps of the title, without showing them.
class Gate : public TAVBaseScene {
public:
    explicit Gate(const char* name) : m_name(name) {}

    void onEnter() override {
        TAVBaseScene::onEnter();
        LoginRequests::sendGetRegionInfo();
    }

    // The steps depend on each other: the regions come first, then the login to one of them, then
    // the login to the game. Gate takes the first region and the first character, so both lists
    // must have an entry.
    void actionDidExecute(TAVAction* action) override {
        CLoginContext* login = CLoginContext::instance();
        switch (action->type) {
            case TAVActionType::RegionsReceived:
                login->setSelectedRegionWithCode(login->getRegionList().front()->code);
                LoginRequests::sendLoginRegion(m_name, "password");
                break;
            case TAVActionType::RegionLoginDone:
                login->setSelectedPlayer(login->getPlayerAtIndex(0)->m_id);
                // The socket needs its address before the login to the game is sent.
                TAVNetwork::instance()->initSocket(login->getDefaultServer()->socketURL);
                LoginRequests::sendLoginGame(login->getSelectedPlayerID());
                break;
            case TAVActionType::WorldUpdated:
                TAVSceneManager::gotoWorld();
                break;
            default:
                break;
        }
    }

private:
    // Not copied, so the text must outlive the scene; kName does, as a literal.
    const char* m_name;
};

// Runs before each login as well as at the end, so that a second login finds no scene, map or
// player list of the first.
void leave() {
    engine::Director::instance()->reset();
    CWorld::instance()->cleanWorld(false);
    CLoginContext::instance()->clear();
    CLoginContext::instance()->setPlayerList({});
}

}  // namespace

InTheGame::InTheGame() {
    engine::TestDriver::start();
    Toasts::startAfresh();
    TAVSetup::setupEngine();
    TAVSetup::setupListeners();
    openPackedWorld();
    TAVGameCfg::init();
    // The servers outlive each test, so the players of the one before must go first.
    servers().startAfresh();
    TAVConfig::REGION_URL = servers().regionUrl();
}

InTheGame::~InTheGame() {
    leave();
    closePackedWorld();
}

void InTheGame::enter(const std::function<void(services::Player&)>& change) {
    servers().settle(kName, [&change](services::Player& player) {
        // Set before the test's own change, which can therefore still replace it.
        player.part<services::GiftsTaken>().signIns = {services::today()};
        change(player);
    });
    comeBack();
}

// Leaves the character on the servers as it is, so what the test did before is still there after
// this login.
void InTheGame::comeBack() {
    leave();
    engine::Director::instance()->runFirstScene(engine::adopt(new Gate(kName)));
    waitForScene<TAVWorldScene>("the world");
    TutorialMgr::instance()->setHintEnabled(false);  // it comes by the clock, however slow the machine
    // The world's scene can run while requests are still open; a test that began then would see
    // their answers arrive in between.
    Screen::waitUntil([] { return TAVNetwork::instance()->isIdle(); }, "the first answers");
    engine::TestDriver::frame();
}

// Valid only while a character is in the world, so after enter.
TAVPlayer& InTheGame::player() {
    return *CWorld::instance()->getMyPlayerData();
}

services::Services& InTheGame::servers() {
    // Made at the first call and kept until the program ends.
    static services::Services servers({.world = packedWorld()});
    return servers;
}
