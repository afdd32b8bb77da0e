#pragma once

#include <array>
#include <cstdint>
#include <string>

class QVDataBlock;

/// What a character looks like: which pictures dress its sprite, and what it rides. A plain value, copied
/// freely.
class QVIcon {
public:
    /// Slots 1 to 10 hold the pictures of the body and of what is worn on it.
    enum Slot : int32_t {
        Weapon1 = 11,
        Weapon2 = 12,
        Mount = 13,  ///< 0 or less: on foot.
        Sex = 14,    ///< 1 female.
        Npc = 15,    ///< Above 0 the character is drawn as this NPC instead.
    };

    QVIcon() = default;
    explicit QVIcon(QVDataBlock* in) { fromBytes(*in); }
    void init() { m_slots = {}; }

    void fromBytes(QVDataBlock& in);
    /// Reads a length first. It is 0 when the look hasn't changed: then every slot keeps its value.
    void fromBytesWithLen(QVDataBlock& in);

    void set(int32_t slot, int32_t value);  ///< Slots 1 to 15; nothing happens for others.
    int32_t get(int32_t slot) const;
    bool operator==(const QVIcon&) const = default;
    std::string toString() const;

private:
    std::array<int32_t, 16> m_slots{};  // The first is never used.
};
