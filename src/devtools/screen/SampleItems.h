#pragma once

#include <vector>

#include "game/data/item/TAVPlayerItem.h"
#include "platform/engine/base/Ref.h"

/// The things that developers' windows show. The tables of the game don't have them: nobody sells, finds or
/// owns any.
class SampleItems {
public:
    static void define();                                        ///< For this run of the game.
    static std::vector<engine::Ref<TAVPlayerItem>> oneOfEach();  ///< Of those that fill a list.

private:
    static constexpr int COUNT = 20;  ///< Their ids begin with 1.
};
