#pragma once

#include <cstdint>
#include <string>

/// A kind of items that the player can choose.
struct TAVCellItemType {
    std::string name;
    std::string icon;
    int32_t category = 0;  ///< The `kind` for TAVBag::getItemListNoBindInBag.
};
