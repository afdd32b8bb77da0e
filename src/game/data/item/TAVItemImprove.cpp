/*
 * Pairs the column names of the improvement table with the members that hold their values, so a
 * new column needs both a member and an entry here.
 */
#include "game/data/item/TAVItemImprove.h"

std::span<const TableColumn<TAVItemImprove>> TAVItemImprove::columns() {
    // Static, because the returned span only points at the array.
    static constexpr TableColumn<TAVItemImprove> list[] = {
        {"id", &TAVItemImprove::id},
        {"power1", &TAVItemImprove::power1},
        {"powerValue1", &TAVItemImprove::powerValue1},
        {"power2", &TAVItemImprove::power2},
        {"powerValue2", &TAVItemImprove::powerValue2},
        {"power3", &TAVItemImprove::power3},
        {"powerValue3", &TAVItemImprove::powerValue3},
        {"maxImproveLevel", &TAVItemImprove::maxImproveLevel},
        {"priceRatio", &TAVItemImprove::priceRatio},
        {"successRate", &TAVItemImprove::successRate},
    };
    return list;
}
