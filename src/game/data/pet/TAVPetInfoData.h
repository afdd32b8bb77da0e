#pragma once

#include <cstdint>

/// A pet on another player's card.
struct TAVPetInfoData {
    int32_t petModelId;
    int16_t level;
};
