#pragma once

#include <string>
#include <vector>

#include "game/config/CUserProfile.h"
#include "game/data/pet/TAVPet.h"
#include "game/scene/TAVPetScene.h"
#include "game/tutorial/TutorialData.h"
#include "tests/support/InTheGame.h"

/// The window of the pets, opened from the map.
class InThePetWindow : public InTheGame {
protected:
    /// With the newcomer's sheep, and one more pet of each of these kinds.
    static void enterWith(const std::vector<int32_t>& kinds, int32_t diamonds = 0) {
        enter([&](services::Player& player) {
            player.diamonds = diamonds;
            for (const int32_t kind : kinds) {
                player.pets.push_back(player.pets.front());
                player.pets.back().model = kind;
                player.pets.back().name = "第" + std::to_string(kind);
            }
        });
        openWindow();
    }
    static void openWindow() {
        TAVSceneManager::gotoPet();
        Screen::waitUntil([] { return runningScene<TAVPetScene>() != nullptr; }, "the pets");
    }

    /// Opens the page of the first pet. While an answer is awaited, nothing can be pressed.
    static void tapFirstRow() {
        const auto opens = [] {
            engine::TestDriver::tap(kFirstRow.x, kFirstRow.y);
            return Screen::shows("放生");
        };
        Screen::waitUntil(opens, "the page of the first pet");
    }

    /// Presses where the finger of a tutorial points, step by step. `finish` waits for what takes longer than
    /// a window to open.
    static void followFinger(
        int tutorial, const std::function<void(const TutorialStep&)>& finish = [](const TutorialStep&) {}) {
        TutorialMgr* tutorials = TutorialMgr::instance();
        CUserProfile::instance()->resetTutorial();
        tutorials->loadTutorialDoneData();
        tutorials->doneTutorial(tutorial - 1);  // which leads into the window
        const engine::Ref<TutorialData> data = tutorials->startTutorial(tutorial);
        ASSERT_TRUE(data);
        for (const TutorialStep& step : data->getSteps()) {
            engine::TestDriver::tap(step.point.x, step.point.y);
            engine::TestDriver::frames(30);
            finish(step);
        }
        EXPECT_TRUE(tutorials->isTutorialDone(tutorial));
    }

    static TAVPlayer& player() { return *CWorld::instance()->getMyPlayerData(); }
    static int32_t pet(size_t number) {  ///< 0 is the sheep.
        std::vector<engine::Ref<TAVPet>> pets;
        player().getPetList(pets);
        return pets.at(number)->m_id;
    }

    static constexpr engine::Point kFirstRow{238, 651};
};
