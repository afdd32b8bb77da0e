#pragma once

#include <array>
#include <cstdint>
#include <map>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

class QVDataBlock;
class TAVItem;

/// An item that a player owns: a stack in a slot of the bag, or something worn, with its gems.
class TAVPlayerItem : public TAVIData, public engine::Object {
public:
    static constexpr int GEM_SLOTS = 6;

    TAVPlayerItem() = default;
    TAVPlayerItem(const TAVItem* item, int count, int slot = -1);
    explicit TAVPlayerItem(QVDataBlock& in) { fromBytes(in); }
    engine::Ref<TAVPlayerItem> clone() const;

    void fromBytes(const uint8_t* bytes, uint32_t length) override;
    void fromBytes(QVDataBlock& in);
    /// "id=50030,count=5" and the like, from the developers' test data.
    void fromHashData(const std::map<std::string, std::string>& values);
    std::string toString() override;

    TAVItem* getItem() const { return getItemByID(itemID); }
    static TAVItem* getItemByID(int32_t id);
    bool getBindingStatus() const;  ///< Bound, or of a kind that is always bound.
    bool isStackable() const;
    bool isEquipped() const;
    bool isExpire() const { return false; }

    /// The server's change of one property: 1 binding, 2 improvement level, 3 to 8 the gems.
    void set(int attribute, int value);

    // Gems, in sockets 0 to 5
    int getGemSlotNum() const { return GEM_SLOTS; }
    int32_t getGemID(int socket) const;  ///< The gem's item id; 0 or -1 for an empty socket.
    int32_t getGemID1() const { return getGemID(0); }
    int32_t getGemID2() const { return getGemID(1); }
    int32_t getGemID3() const { return getGemID(2); }
    int32_t getGemID4() const { return getGemID(3); }
    int32_t getGemID5() const { return getGemID(4); }
    int32_t getGemID6() const { return getGemID(5); }
    TAVItem* getGemObj(int socket) const;  ///< Null for an empty socket.
    TAVItem* getGem1() const { return getGemObj(0); }
    TAVItem* getGem2() const { return getGemObj(1); }
    TAVItem* getGem3() const { return getGemObj(2); }
    TAVItem* getGem4() const { return getGemObj(3); }
    TAVItem* getGem5() const { return getGemObj(4); }
    TAVItem* getGem6() const { return getGemObj(5); }
    void setGem(int socket, int32_t id);
    /// The types of a gem's first two bonuses. If the gem has no such bonus, the number stays unchanged. For
    /// an empty socket both become 0.
    void getGemPowerInfo(int socket, int& first, int& second) const;
    int getGemPowerValue(int powerType) const;

    /// The item's whole share in a bonus: its own amount, its improvement and its gems.
    int getPowerValue(int powerType) const;

    // Questions that have the same answer for every item
    int getItemValue(int /*attribute*/) const { return 0; }
    int getTotalImprovePowerValue() const { return 0; }
    int getRepairCost() const { return 0; }

    // For sorting. They return false when an item or its row is missing
    static bool sortPlayerItemByItemID(const TAVPlayerItem* a, const TAVPlayerItem* b);  ///< Higher first.
    static bool sortPlayerItemByItemReqLevelLowToHigh(const TAVPlayerItem* a, const TAVPlayerItem* b);
    static bool sortPlayerItemByItemReqLevelHighToLow(const TAVPlayerItem* a, const TAVPlayerItem* b);

    int32_t itemID = 0;
    int16_t slotPos = -1;  ///< In the bag; -1 when it lies nowhere.
    int16_t itemCount = 0;
    int64_t expireTime = 0;  ///< Milliseconds since 1970; 0 never.
    int8_t improveLevel = 0;
    bool binding = false;
    int32_t formulaID = 0;  ///< Only for items that the forge shows before they are made.

private:
    static bool isSocket(int socket) { return socket >= 0 && socket < GEM_SLOTS; }

    std::array<int32_t, GEM_SLOTS> m_gemIDs{-1, -1, -1, -1, -1, -1};
};
