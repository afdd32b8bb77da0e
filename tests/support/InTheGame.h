#pragma once

#include <gtest/gtest.h>

#include <functional>
#include <string>

#include "game/view/scene/RunningScene.h"
#include "services/Services.h"
#include "tests/support/Screen.h"

class TAVPlayer;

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
/// InThePlayerWindow and InThePetWindow also open these windows. services/Player.h and services/parts/ have
/// the fields. Others join as a Visitor(servers(), "栗子") from tests/services/Visitor.h.
class InTheGame : public testing::Test {
protected:
    InTheGame();
    ~InTheGame() override;

    /// Logs in a newcomer, after `change` has changed it. A second call replaces the first character. The
    /// character has already signed in today: otherwise that window would open over the map.
    static void enter(const std::function<void(services::Player&)>& change = [](services::Player&) {});
    static void comeBack();  ///< Logs the same one in again.

    /// Lets frames go by until a scene of this class runs.
    template <class Scene>
    static void waitForScene(const std::string& name) {
        Screen::waitUntil([] { return runningScene<Scene>() != nullptr; }, name);
    }

    static TAVPlayer& player();

    /// All tests of the program share these servers. Each test begins without players.
    static services::Services& servers();

    static constexpr const char* kName = "小麦";
};
