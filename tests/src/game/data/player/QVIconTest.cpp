/*
 * Checks reading an icon's slots from a block with its length in front, and the range of slots
 * that can be set.
 */
#include "game/data/player/QVIcon.h"

#include <gtest/gtest.h>

#include "engine/util/QVDataBlock.h"
#include "tests/support/WireBytes.h"

namespace {

WireBytes slotsFrom1To14() {
    WireBytes bytes;
    for (int value = 1; value <= 14; ++value) bytes.i32(value);
    return bytes;
}

}  // namespace

TEST(QVIcon, ReadsItsSlotsInTheOrderOfTheServer) {
    QVIcon icon;
    // Weapon2, slot 12, isn't among the 14 values sent, so it must keep its 99.
    icon.set(QVIcon::Weapon2, 99);
    // 77 lies inside the declared length but belongs to no slot; it has to be skipped so that the
    // 5 is read next.
    const WireBytes bytes = WireBytes().object(slotsFrom1To14().i32(77)).i8(5);
    QVDataBlock in(bytes.data(), bytes.size());
    icon.fromBytesWithLen(in);
    EXPECT_EQ(icon.toString(),
              "0=0 1=1 2=2 3=3 4=4 5=9 6=5 7=6 8=10 9=7 10=8 11=11 12=99 13=12 14=13 15=14 ");
    EXPECT_EQ(in.readByte(), 5) << "what follows the declared length";
}

TEST(QVIcon, KeepsItsSlotsWhenNoneAreSent) {
    // A length of 0 or less uses up just the length field.
    for (const int length : {0, -1}) {
        QVIcon icon;
        icon.set(1, 7);
        const WireBytes bytes = WireBytes().i32(length).i8(5);
        QVDataBlock in(bytes.data(), bytes.size());
        icon.fromBytesWithLen(in);
        EXPECT_EQ(icon.get(1), 7);
        EXPECT_EQ(in.readByte(), 5);
    }
}

TEST(QVIcon, HasSlots1To15) {
    QVIcon icon;
    const std::string empty = icon.toString();
    // Setting a slot outside 1 to 15 does nothing, and reading it gives 0.
    for (const int slot : {-1, 0, 16, 300}) {
        icon.set(slot, 5);
        EXPECT_EQ(icon.get(slot), 0);
    }
    EXPECT_EQ(icon.toString(), empty);
    icon.set(QVIcon::Npc, 5);
    EXPECT_EQ(icon.get(15), 5);
}
