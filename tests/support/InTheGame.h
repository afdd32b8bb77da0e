#pragma once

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
#include "game/view/scene/RunningScene.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/view/widget/Toasts.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CWorld.h"
#include "services/Clock.h"
#include "services/Services.h"
#include "tests/PackedWorld.h"
#include "tests/support/OpenWorld.h"
#include "tests/support/Screen.h"

/// A character in the game, for tests of everything behind the login. The world is the packed one, the
/// servers are real, and the scene of the world runs:
///
///     using PetWindow = InTheGame;
///
///     TEST_F(PetWindow, ListsAllPets) {
///         enter([](services::Player& player) {
///             player.level = 30;         // with the strength of this level
///             player.nextMission = 655;  // all before it are done
///             player.map = 1006;         // without a cell: where everybody arrives
///             player.items.push_back({.slot = 24, .id = 50598, .count = 20});
///         });
///         ...
///
/// services/Player.h has all fields. Others join as a Visitor(servers(), "栗子") from
/// tests/services/Visitor.h.
class InTheGame : public testing::Test {
protected:
    InTheGame() {
        engine::TestDriver::start();
        Toasts::startAfresh();
        TAVSetup::setupEngine();
        TAVSetup::setupListeners();
        openPackedWorld();
        TAVGameCfg::init();
        servers().startAfresh();
        TAVConfig::REGION_URL = servers().regionUrl();
    }

    ~InTheGame() override {
        leave();
        closePackedWorld();
    }

    /// A newcomer, or what is made of it, logs in. A second one takes the place of the first. Today's sign-in
    /// is made already: it would open over the map.
    static void enter(const std::function<void(services::Player&)>& change = [](services::Player&) {}) {
        servers().settle(kName, [&change](services::Player& player) {
            player.signIns = {services::today()};
            change(player);
        });
        comeBack();
    }
    /// Logs the same one in again.
    static void comeBack() {
        leave();
        engine::Director::instance()->runFirstScene(engine::adopt(new Gate));
        waitForScene<TAVWorldScene>("the world");
        engine::TestDriver::frame();
        TutorialMgr::instance()->setHintEnabled(false);  // it comes by the clock, however slow the machine
    }

    /// Lets frames go by until a scene of this class runs.
    template <class Scene>
    static void waitForScene(const std::string& name) {
        Screen::waitUntil([] { return runningScene<Scene>() != nullptr; }, name);
    }

    static TAVPlayer& player() { return *CWorld::instance()->getMyPlayerData(); }

    /// One for all tests of the program. Each test finds them as if nobody had ever been there.
    static services::Services& servers() {
        static services::Services servers({.world = packedWorld()});
        return servers;
    }

    static constexpr const char* kName = "小麦";

private:
    /// Takes the steps of the title, without showing them.
    class Gate : public TAVBaseScene {
    public:
        void onEnter() override {
            TAVBaseScene::onEnter();
            LoginRequests::sendGetRegionInfo();
        }

        void actionDidExecute(TAVAction* action) override {
            CLoginContext* login = CLoginContext::instance();
            switch (action->type) {
                case TAVActionType::RegionsReceived:
                    login->setSelectedRegionWithCode(login->getRegionList().front()->code);
                    LoginRequests::sendLoginRegion(kName, "password");
                    break;
                case TAVActionType::RegionLoginDone:
                    login->setSelectedPlayer(login->getPlayerAtIndex(0)->m_id);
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
    };

    static void leave() {
        engine::Director::instance()->reset();
        CWorld::instance()->cleanWorld(false);
        CLoginContext::instance()->clear();
        CLoginContext::instance()->setPlayerList({});
    }
};
