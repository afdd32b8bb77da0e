/*
 * Fills rows of the item table and answers what an item is, where it can be used and what it gives
 * its wearer. Most answers come from the type number, either directly or through its class in
 * CLASSES. Bonuses are read from the value fields, while improvement figures come from a second
 * row that improveRow() finds by improveID. Nothing is cached, so a changed field shows in the
 * next answer.
 */
#include "game/data/item/TAVItem.h"

#include <algorithm>

#include "game/data/item/TAVItemImprove.h"
#include "game/data/tables/CGameData.h"
#include "platform/engine/base/Log.h"

namespace {

constexpr int SPECIAL_CHEST = 2;  // value1 of a chest

// Both ends of a range belong to it. The ranges don't overlap, so their order is free. A type in a
// gap, such as 22, gets the class Other and so can't be worn.
constexpr struct {
    int firstType;
    int lastType;
    TAVItemClass itemClass;
} CLASSES[] = {
    {1, 10, TAVItemClass::Armour},      {11, 14, TAVItemClass::Weapon},
    {15, 15, TAVItemClass::Armour},     {16, 19, TAVItemClass::Consumable},
    {20, 20, TAVItemClass::Material},   {21, 21, TAVItemClass::Consumable},
    {30, 30, TAVItemClass::Formula},    {31, 36, TAVItemClass::Consumable},
    {50, 50, TAVItemClass::Consumable}, {51, 51, TAVItemClass::Quest},
    {52, 52, TAVItemClass::Consumable}, {53, 53, TAVItemClass::Gem},
    {54, 54, TAVItemClass::Chest},      {55, 57, TAVItemClass::Consumable},
    {58, 58, TAVItemClass::Armour},
};

}  // namespace

std::span<const TableColumn<TAVItem>> TAVItem::columns() {
    // Static, because the returned span only points to this list and outlives the call.
    static constexpr TableColumn<TAVItem> list[] = {
        {"itemID", &TAVItem::itemID},
        {"name", &TAVItem::name},
        {"info", &TAVItem::info},
        {"type", &TAVItem::type},
        {"bagIcon", &TAVItem::bagIcon},
        {"quality", &TAVItem::quality},
        {"sellMoney2", &TAVItem::sellMoney2},
        {"sellMoney3", &TAVItem::sellMoney3},
        {"maxStackCount", &TAVItem::maxStackCount},
        {"bindingType", &TAVItem::bindingType},
        {"reqLevel", &TAVItem::reqLevel},
        {"reqSex", &TAVItem::reqSex},
        {"reqJob", &TAVItem::reqJob},
        {"maleIcon", &TAVItem::maleIcon},
        {"femaleIcon", &TAVItem::femaleIcon},
        {"expireMinutes", &TAVItem::expireMinutes},
        {"expireDate", &TAVItem::expireDate},
        {"reqMaterialMoney1", &TAVItem::reqMaterialMoney1},
        {"value1", &TAVItem::value1},
        {"value2", &TAVItem::value2},
        {"value3", &TAVItem::value3},
        {"value4", &TAVItem::value4},
        {"value5", &TAVItem::value5},
        {"value6", &TAVItem::value6},
        {"itemSet", &TAVItem::itemSet},
        {"decomposeID", &TAVItem::decomposeID},
        {"improveID", &TAVItem::improveID},
        {"id", &TAVItem::itemID},  // the last one counts, so "id" replaces "itemID"
    };
    return list;
}

void TAVItem::setWithMap(TAVItem* row, std::map<std::string, std::string>& texts) {
    if (!row) return;
    TableRow::setWithMap(row, texts);
    // Checked after the base call, so that a name set there is kept.
    if (row->name.empty()) row->name = "XXX";
}

TAVItemClass TAVItem::getItemClass(int type) {
    for (const auto& range : CLASSES) {
        if (type >= range.firstType && type <= range.lastType) return range.itemClass;
    }
    return TAVItemClass::Other;
}

// With the ranges in CLASSES, this holds for types 1 to 15 and for 58.
bool TAVItem::enableEquip() const {
    const TAVItemClass itemClass = getItemClass();
    return itemClass == TAVItemClass::Weapon || itemClass == TAVItemClass::Armour;
}

bool TAVItem::isMaterial() const {
    return type == Material;
}

bool TAVItem::isGem() const {
    return type == Gem;
}

bool TAVItem::isChest() const {
    return type == Chest;
}

bool TAVItem::isSpecialChest() const {
    return isChest() && value1 == SPECIAL_CHEST;
}

bool TAVItem::isPetEgg() const {
    return type == PetEgg;
}

bool TAVItem::isForPets() const {
    constexpr int8_t kFirstForPets = 16;
    // Types 16 to 19, which are the first range of consumables in CLASSES.
    return type >= kFirstForPets && type <= PetPotion;
}

bool TAVItem::isPetSkillBook() const {
    return type == PetSkillBook;
}

bool TAVItem::isItemFormula() const {
    return type == Formula;
}

bool TAVItem::isCatchPetItem() const {
    return type == BattleItem;
}

bool TAVItem::isOther() const {
    // Consumables, formulas and quest items end up here, as does a type that no range covers.
    return !enableEquip() && !isMaterial() && !isGem() && !isChest();
}

bool TAVItem::isBattleUsable() const {
    return type == BattleItem;
}

bool TAVItem::isBagUsable() const {
    return (type >= 30 && type <= 36) || type == Chest || type == 56 || type == 59;
}

bool TAVItem::isWorldUsable() const {
    engine::log("type=%d", type);
    // Battle items have the class Consumable as well, so type 52 must be excluded separately.
    return isChest() || isItemFormula() || (getItemClass() == TAVItemClass::Consumable && !isBattleUsable());
}

int TAVItem::getItemBuffValue(int powerType) const {
    int sum = 0;
    for (const auto& [type, amount] : getBonuses()) {
        // Several bonuses of one type add up: with the pairs (3, 10), (5, 4) and (3, 2), power 3
        // gives 12. Without the test for a positive type, asking for power 0 would add up the
        // amounts of unused pairs.
        if (type > 0 && type == powerType) sum += amount;
    }
    return sum;
}

int TAVItem::getImprovedPowerValue(int level, int powerType) const {
    const TAVItemImprove* improve = improveRow();
    if (!improve || level <= 0) return 0;
    // Levels above the row's maximum add nothing: level 12 with a maximum of 10 and 5 per level
    // gives 50.
    const int levels = std::min<int>(level, improve->maxImproveLevel);
    int sum = 0;
    for (const auto& [type, amount] : {std::pair<int, int>{improve->power1, improve->powerValue1},
                                       {improve->power2, improve->powerValue2},
                                       {improve->power3, improve->powerValue3}}) {
        if (type > 0 && type == powerType) sum += levels * amount;
    }
    return sum;
}

bool TAVItem::canImprove() const {
    // Tests the id alone and doesn't look up the row, so the getters below still check for null.
    return improveID >= 1 && enableEquip();
}

int TAVItem::getMaxImprovedLV() const {
    const TAVItemImprove* improve = improveRow();
    return improve ? improve->maxImproveLevel : 0;
}

int TAVItem::getImprovedSuccess() const {
    const TAVItemImprove* improve = improveRow();
    return improve ? improve->successRate : 0;
}

int TAVItem::getImprovedPriceRatio() const {
    const TAVItemImprove* improve = improveRow();
    return improve ? improve->priceRatio : 0;
}

bool TAVItem::isEnableDecompose() const {
    // Both conditions count: a gem of quality 3 can't be taken apart, nor can a weapon of quality
    // 2.
    return quality >= 3 && enableEquip();
}

// Null when improveID is 0 or negative; callers must check, and they answer 0 then.
const TAVItemImprove* TAVItem::improveRow() const {
    return improveID > 0 ? CGameData::instance()->getItemImprove(improveID) : nullptr;
}
