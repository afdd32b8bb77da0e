#pragma once

#include <cstdint>
#include <vector>

class QVDataBlock;

/// An item and a number of pieces, as in a list of rewards.
struct TAVItemCount {
    int32_t itemID = 0;
    int32_t count = 0;

    /// Reads a list with its count in front: at most 127 entries, and at most 127 pieces each.
    static std::vector<TAVItemCount> readList(QVDataBlock& in);
};
