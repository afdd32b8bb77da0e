#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// What the player does with the items of the bag. Slots count from 0, the first slot of what the player
/// wears.
class TAVMsgBag : public TAVFieldMsg<TAVMsgBag, 8> {
public:
    enum Op { DumpItem = 1, Equip = 2, Unequip = 3, UseItem = 4, BindItem = 5, BuyBag = 6, Decompose = 7 };

    static Ptr createDumpItemMsg(int16_t slot, int32_t itemID, int8_t count) {
        return make(DumpItem, slot, itemID, count);
    }
    static Ptr createEquipMsg(int16_t slot, int32_t itemID) { return make(Equip, slot, itemID); }
    static Ptr createUnequipMsg(int16_t slot, int32_t itemID) { return make(Unequip, slot, itemID); }
    /// On a pet; with `petID` 0 on the player.
    static Ptr createUseItemMsg(int32_t itemID, int16_t slot, int32_t petID = 0) {
        return make(UseItem, slot, itemID, petID);
    }
    static Ptr createBindingItemMsg(int32_t itemID, int16_t slot) { return make(BindItem, slot, itemID); }
    static Ptr createBuyBag(int8_t count) { return make(BuyBag, count); }
    static Ptr createDecompose(const std::vector<int32_t>& ids) { return make(Decompose, ids); }
};
