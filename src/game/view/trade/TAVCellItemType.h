#pragma once

#include <cstdint>
#include <string>

/// A kind of things to choose from.
struct TAVCellItemType {
    std::string name;
    std::string icon;
    int32_t category = 0;  ///< As TAVBag::getItemListNoBindInBag counts them.
};
