#pragma once

#include <string>
#include <vector>

#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/pet/TAVPetScene.h"
#include "game/view/scene/TAVSceneManager.h"
#include "services/Player.h"
#include "tests/support/FollowFinger.h"
#include "tests/support/InTheGame.h"

/// The window of the pets, opened from the map.
class InThePetWindow : public InTheGame {
protected:
    /// Enters with a newcomer's sheep, and one more pet of each of these kinds.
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
        waitForScene<TAVPetScene>("the pets");
    }

    /// Opens the page of the first pet. It tries again and again, as the window takes no touch while it waits
    /// for an answer.
    static void tapFirstRow() {
        const auto opens = [] {
            engine::TestDriver::tap(kFirstRow.x, kFirstRow.y);
            return Screen::shows("放生");
        };
        Screen::waitUntil(opens, "the page of the first pet");
    }

    static int32_t pet(size_t number) {  ///< 0 is the sheep.
        std::vector<engine::Ref<TAVPet>> pets;
        player().getPetList(pets);
        return pets.at(number)->m_id;
    }

    static constexpr engine::Point kFirstRow{238, 651};
};
