#pragma once

#include <vector>

#include "platform/engine/tree/Layer.h"

/// The prayer, and what it brings.
class PrayAniView : public engine::Layer {
public:
    static PrayAniView* create();

    std::vector<std::vector<int>> items;  ///< Won: pairs of item and count.
};
