/*
 * Reads a fighter from the server's bytes and then keeps its hit points and statuses up to date
 * while effects arrive through addValue. Buffs and debuffs live in two slot lists that follow the
 * same rule: taken slots stand in front, oldest first, and free ones behind them. addStatus and
 * removeStatus both depend on that order and both keep it.
 */
#include "game/battle/TAVBattleModel.h"

#include <algorithm>
#include <limits>

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVModel.h"

namespace {

int32_t addWithin(int32_t value, int32_t change, int32_t maximum) {
    // The sum is made in 64 bits, so it can't overflow. A negative maximum counts as 0, because
    // clamp needs a lower bound that isn't above the upper one. With a maximum of 100, 80 + 50
    // gives 100 and 30 - 50 gives 0.
    return static_cast<int32_t>(std::clamp<int64_t>(int64_t{value} + change, 0, std::max(maximum, 0)));
}

std::vector<int8_t> readSlots(QVDataBlock& in) {
    const std::vector<uint8_t> slots = in.readByteArray(TAVGameCfg::MAX_BUFF_SIZE);
    // Bytes from 128 up become negative here, which is why the slot code treats all values up to 0
    // as free.
    return {slots.begin(), slots.end()};
}

}  // namespace

void TAVBattleModel::addValue(int32_t attrID, int32_t value) {
    switch (attrID) {
        case TAVAttrID::Hp:
            hp = addWithin(hp, value, hpMax);
            break;
        case TAVAttrID::HpMax:
            // hp stays as it is; the next change of hp applies the new maximum.
            hpMax = addWithin(hpMax, value, std::numeric_limits<int32_t>::max());
            break;
        case TAVAttrID::AddStatus:
            addStatus(value);
            break;
        case TAVAttrID::RemoveStatus:
            removeStatus(value);
            break;
        default:
            break;
    }
}

void TAVBattleModel::addStatus(int32_t type) {
    std::vector<int8_t>* slots = getSlotsFor(type);
    // The server's data replaces the lists and decides their length, so a list can be empty.
    if (!slots || slots->empty()) return;
    auto slot = std::ranges::find_if(*slots, [](int8_t held) { return held <= 0; });
    // shift_left drops the oldest status and returns the end of what it moved, which is the last
    // slot: {3, 5, 7} plus 9 becomes {5, 7, 9}.
    if (slot == slots->end()) slot = std::shift_left(slots->begin(), slots->end(), 1);
    *slot = static_cast<int8_t>(type);
}

void TAVBattleModel::removeStatus(int32_t type) {
    std::vector<int8_t>* slots = getSlotsFor(type);
    if (!slots) return;
    // Only the first match goes. A type that was added twice is still held once afterwards.
    const auto slot = std::ranges::find(*slots, type);
    if (slot == slots->end()) return;
    *slot = 0;
    // Closes the hole without changing the order: {3, 5, 3, 0} without one 3 becomes {5, 3, 0, 0}.
    std::fill(std::remove_if(slots->begin(), slots->end(), [](int8_t held) { return held <= 0; }),
              slots->end(), 0);
}

bool TAVBattleModel::hasBuffStatus(int32_t type) const {
    // Expects a real type: 0 would match a free slot.
    return std::ranges::count(debuffs, type) > 0 || std::ranges::count(buffs, type) > 0;
}

std::vector<int8_t>* TAVBattleModel::getSlotsFor(int32_t statusType) {
    if (TAVModel::isBuff(statusType)) return &buffs;
    if (TAVModel::isDebuff(statusType)) return &debuffs;
    return nullptr;
}

std::string TAVBattleModel::toString() {
    return RecordText()
        .add("pos", pos)
        .add("id", id)
        .add("name", name)
        .add("type", type)
        .add("hp", hp)
        .add("hpMax", hpMax)
        .add("mp", mp)
        .add("mpMax", mpMax)
        .add("spriteID", spriteID)
        .add("status", status)
        .add("canCatch", canCatch)
        .add("isCatch", isCatched())
        .add("isEscape", isEscaped())
        .add("icon", icon.toString());
}

void TAVBattleModel::fromBytes(const uint8_t* bytes, uint32_t length) {
    // The reads must stay in the order in which the fields were written, since each one starts
    // where the last one stopped.
    QVDataBlock in(bytes, length);
    pos = in.readSignedByte();
    id = in.readInt();
    name = in.readUTF8wL();
    type = in.readSignedByte();
    hp = in.readInt();
    hpMax = in.readInt();
    status = in.readSignedByte();
    for (std::string& text : texts) text = in.readUTF8wL();
    canCatch = in.readBool();
    spriteID = in.readInt();
    const int32_t iconLength = in.readInt();
    // The icon is read from the same block. With a length of 0 nothing follows, and the icon keeps
    // its former value.
    if (iconLength > 0) icon.fromBytes(in);
    buffs = readSlots(in);
    debuffs = readSlots(in);
    skillPerRound = in.readIntArray(TAVGameCfg::MAX_BATTLE_ROUND);
}
