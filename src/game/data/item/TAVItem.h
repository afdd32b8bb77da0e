#pragma once

#include <array>
#include <cstdint>
#include <map>
#include <span>
#include <string>

#include "game/data/tables/TableRow.h"

class TAVItemImprove;

enum class TAVItemClass : int8_t {
    Weapon = 1,
    Armour = 2,  ///< Accessories and costumes too.
    Formula = 3,
    Material = 4,
    Gem = 5,
    Chest = 6,
    Consumable = 7,
    Quest = 8,
    Other = 9,
};

/// One row of the item table: what all items of a kind have in common. What a player owns is a
/// TAVPlayerItem, which names its row by the id.
class TAVItem : public TableRow<TAVItem> {
public:
    /// Only the types that the code knows by name. `getItemClass` knows the class of every type.
    enum ItemType : int8_t {
        Mount = 15,  ///< The saddle of a mount, which is worn.
        PetSkillBook = 18,
        PetPotion = 19,  ///< Experience for a pet.
        Material = 20,
        Formula = 30,
        Purse = 34,
        Candle = 35,
        PetEgg = 36,
        BattleItem = 52,  ///< Catches pets, too.
        Gem = 53,
        Chest = 54,
        Mask = 58,  ///< Is worn, and makes the player look like somebody else.
    };

    struct Bonus {
        int32_t type;  ///< A TAVPowerType.
        int32_t amount;
    };

    TAVItem() = default;
    explicit TAVItem(int32_t id) : isMissing(true), itemID(id) {}  ///< For a row that the table lacks.

    static std::span<const TableColumn<TAVItem>> columns();
    /// An item without a name is called "XXX".
    static void setWithMap(TAVItem* row, std::map<std::string, std::string>& texts);

    // What it is
    static TAVItemClass getItemClass(int type);
    TAVItemClass getItemClass() const { return getItemClass(type); }
    int32_t getKey() const { return itemID; }
    bool enableEquip() const;  ///< A weapon or armour.
    bool isMaterial() const;
    bool isGem() const;
    bool isChest() const;
    bool isSpecialChest() const;
    bool isPetEgg() const;   ///< value1 is the model of the pet inside.
    bool isForPets() const;  ///< It is used on a pet.
    bool isPetSkillBook() const;
    bool isItemFormula() const;
    bool isCatchPetItem() const;
    bool isOther() const;  ///< Can't be worn, and is no material, gem or chest.
    /// The look when it is worn.
    int32_t getIcon(int sex) const { return sex == 1 ? femaleIcon : maleIcon; }
    int32_t getChestKey() const { return value2; }  ///< The item that opens this chest.

    // What can be done with it
    bool isBattleUsable() const;
    bool isBagUsable() const;
    bool isWorldUsable() const;
    bool isBagBatchUse() const { return false; }
    bool enableSell() const { return sellMoney2 > 0 || sellMoney3 > 0; }
    bool isExpiring() const { return expireMinutes > 0 || expireDate > 0; }
    bool isStackable() const { return !isExpiring() && maxStackCount > 1; }
    bool isBindable() const { return bindingType == 0 || bindingType == 1; }
    bool isAutoBindable() const { return bindingType == 1 || isExpiring(); }
    int8_t getBindingType() const { return isAutoBindable() ? int8_t{1} : bindingType; }
    void setBindingType(int8_t type) { bindingType = type; }

    // The bonuses for the player who wears it
    std::array<Bonus, 3> getBonuses() const {  ///< Type 0: no bonus.
        return {{{value1, value2}, {value3, value4}, {value5, value6}}};
    }
    int getItemBuffValue(int powerType) const;
    /// The bonus of an improvement to this level.
    int getImprovedPowerValue(int level, int powerType) const;
    int getItemImproveValue(int level, int powerType) const {
        return getImprovedPowerValue(level, powerType);
    }

    // Improving and taking apart
    bool canImprove() const;
    int getMaxImprovedLV() const;
    int getImprovedSuccess() const;
    int getImprovedPriceRatio() const;
    int getImproveCost(int level) const { return level * getImprovedPriceRatio(); }
    int getImproveRate(int /*level*/) const { return 100; }
    int getImproveReqMoney2(int /*level*/) const { return 0; }
    int getImproveReqMoney3(int /*level*/) const { return 0; }
    bool isEnableDecompose() const;
    int getDustItemCount() const { return reqLevel < 10 ? 1 : reqLevel / 10; }
    int getDecomposeMoney3() const { return reqLevel * 100; }

    // Questions that have the same answer for every item
    bool isPower(int /*powerType*/) const { return false; }
    bool isPetFruitItem() const { return false; }
    bool isRecoverPetHPMPItem() const { return false; }
    bool isPetTirednessItem() const { return false; }
    bool isTwoHand() const { return false; }
    bool isOneHand() const { return false; }
    bool isOffHand() const { return false; }
    bool isOwnDurability() const { return true; }
    int get(int /*attribute*/) const { return 0; }
    int getAtkType() const { return 1; }
    int getBindPowerValue(int /*powerType*/) const { return 0; }

    bool isMissing = false;  ///< The table has no such item.
    int32_t itemID = -1;
    std::string name;
    std::string info;
    int8_t type = 0;  ///< An ItemType, or another number.
    int16_t bagIcon = 0;
    int8_t quality = 0;
    int32_t sellMoney2 = 0;
    int32_t sellMoney3 = 0;
    int16_t maxStackCount = 0;
    int8_t bindingType = 0;  ///< 1: bound to the player who gets it. 0: he can bind it.
    int16_t reqLevel = 0;
    int8_t reqSex = 0;
    int8_t reqJob = 0;
    int32_t maleIcon = 0;
    int32_t femaleIcon = 0;
    int16_t expireMinutes = 0;  ///< How long a player keeps it; 0 for ever.
    int64_t expireDate = 0;     ///< When all of them expire, in milliseconds since 1970; 0 never.
    int32_t reqMaterialMoney1 = 0;
    int32_t value1 = 0;  ///< The type of the first bonus; in a chest, 2 marks a special one.
    int32_t value2 = 0;  ///< The key item of a chest.
    int32_t value3 = 0;
    int32_t value4 = 0;
    int32_t value5 = 0;
    int32_t value6 = 0;
    int32_t itemSet = 0;  ///< These three name rows of other tables; 0 names none.
    int32_t decomposeID = 0;
    int32_t improveID = 0;

private:
    const TAVItemImprove* improveRow() const;
};
