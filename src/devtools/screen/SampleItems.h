#pragma once

#include <vector>

#include "game/data/item/TAVPlayerItem.h"
#include "platform/engine/base/Ref.h"

/// One of each of the first items, whether or not the tables have them.
inline std::vector<engine::Ref<TAVPlayerItem>> sampleItems() {
    constexpr int kItems = 20;
    std::vector<engine::Ref<TAVPlayerItem>> items;
    for (int id = 1; id <= kItems; id++) {
        items.push_back(engine::adopt(new TAVPlayerItem));
        items.back()->itemID = id;
    }
    return items;
}
