#pragma once

#include <vector>

#include "game/data/item/TAVPlayerItem.h"
#include "platform/engine/base/Ref.h"

/// Items for the developers' windows. They aren't in the tables of the game, so no player can get them.
class SampleItems {
public:
    static void define();                                        ///< For this run of the game.
    static std::vector<engine::Ref<TAVPlayerItem>> oneOfEach();  ///< One for each id from 1 to COUNT.

private:
    static constexpr int COUNT = 20;  ///< Their ids begin with 1.
};
