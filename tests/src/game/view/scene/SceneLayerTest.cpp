/*
 * Checks that the question about a lost connection stays visible and can be pressed whatever else
 * is open. Tables of places and covers are combined, and each cover is opened once before the
 * question and once after it. Places and covers are plain function pointers, so a new case needs
 * only a new table row.
 */
#include "game/view/scene/SceneLayer.h"

#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/view/TAVLoadingBar.h"
#include "game/view/battle/TAVBattleScene.h"
#include "game/view/login/TAVNetworkActionListener.h"
#include "game/view/pet/TAVPetScene.h"
#include "game/view/popup/ItemGetPopup.h"
#include "game/view/popup/Popups.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/world/CNPC.h"
#include "game/world/CWorld.h"
#include "services/Player.h"
#include "tests/support/InTheGame.h"

namespace {

constexpr int32_t kForest = 1006;

/// Something that opens in front of a scene.
struct Cover {
    const char* name;
    void (*open)();
};

constexpr Cover kCovers[] = {
    {"chat", [] { TAVActionManager::instance()->addAction(TAVActionType::OpenChat); }},
    {"tutorial", [] { TutorialMgr::instance()->startTutorial(TutorialData::Test); }},
    {"things won", [] { ItemGetPopup::createView()->showOverScene(); }},
    {"spinner", [] { TAVLoadingBar::show(); }},
    {"popup", [] { Popups::showConfirm(1, "?", nullptr); }},
};

struct Place {
    const char* name;
    void (*enter)();
};

void fight() {
    constexpr int32_t kMushroom = 261, kItsGroup = 61;
    // The battle needs the index of a monster in the world, so the current map must have a
    // mushroom: front() has no answer for an empty list.
    CWorld::instance()->toMonsterBattle(kItsGroup,
                                        CWorld::instance()->getNPCList(kMushroom).front()->getNPCIndex());
    Screen::waitUntil([] { return runningScene<TAVBattleScene>() != nullptr; }, "the fight");
}

void lookAtPets() {
    TAVSceneManager::gotoPet();
    Screen::waitUntil([] { return runningScene<TAVPetScene>() != nullptr; }, "the pets");
}

// The map needs no step of its own, because enter() already leaves the player there.
constexpr Place kPlaces[] = {{"map", [] {}}, {"pets", lookAtPets}, {"fight", fight}};

class LostLine : public InTheGame {
protected:
    static void loseIt() {
        TAVNetworkActionListener::instance()->ask();
        // The question gets one frame to appear before anybody looks for it.
        engine::TestDriver::frame();
    }
    static bool isAsked() { return Screen::shows("重新连接"); }
};

}  // namespace

TEST_F(LostLine, IsAskedAboutOverAllElse) {
    for (const Place& place : kPlaces) {
        enter([](services::Player& player) {
            player.level = 20;
            player.map = kForest;
        });
        place.enter();
        // Nothing here closes the covers, so they may pile up over the ten rounds at one place.
        for (const Cover& cover : kCovers) {
            for (const bool isCoveredBefore : {true, false}) {
                SCOPED_TRACE(engine::formatted("%s, %s, %d", place.name, cover.name, isCoveredBefore));
                if (isCoveredBefore) cover.open();
                loseIt();
                ASSERT_TRUE(isAsked());
                if (!isCoveredBefore) cover.open();
                // The press must reach the question even if the cover was opened after it.
                Screen::press("重新连接");
                EXPECT_FALSE(isAsked());
            }
        }
    }
}
