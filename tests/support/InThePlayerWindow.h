#pragma once

#include <vector>

#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/view/player/TAVPlayerScene.h"
#include "game/view/scene/TAVSceneManager.h"
#include "services/Player.h"
#include "tests/support/InTheGame.h"

/// The player's own window, opened from the map. It opens on the bag.
class InThePlayerWindow : public InTheGame {
protected:
    /// Enters with only these items in the bag. The player is so far in the story that he can open all pages.
    static void enterWith(
        const std::vector<services::Item>& items,
        const std::function<void(services::Player&)>& change = [](services::Player&) {}) {
        enter([&](services::Player& player) {
            player.nextMission = 655;
            player.level = 30;
            std::erase_if(player.items, [](const services::Item& item) { return item.slot >= 20; });
            player.items.insert(player.items.end(), items.begin(), items.end());
            change(player);
        });
        openWindow();
    }
    static void openWindow() {
        TAVSceneManager::gotoPlayer();
        waitForScene<TAVPlayerScene>("the window");
        engine::TestDriver::frame();
    }

    static int inBag(int32_t itemID) { return TAVBag::instance()->getItemCountFromBag(itemID); }
    static std::string nameOf(int32_t itemID) { return CGameData::instance()->getItem(itemID)->name; }
};
