#pragma once

#include <cstdint>
#include <string>
#include <vector>

/// An answer that the player can choose.
struct IconString {
    int32_t icon = 0;  ///< CRes::getDialogIconTexture has the picture.
    std::string text;
};

using TAVChoiceMenuParam = std::vector<IconString>;  ///< All answers of a choice, in order.
