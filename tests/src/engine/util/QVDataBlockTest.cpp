/*
 * Checks the reading of big-endian data, above all when it is cut short or states wrong lengths. A
 * read that doesn't fit gives zero, an empty text or no object, and the reader stays usable
 * afterwards. Block supplies the bytes, and Pair is the record that the object readers create and
 * fill.
 */
#include "engine/util/QVDataBlock.h"

#include <gtest/gtest.h>

#include "engine/util/QVDataUtil.h"
#include "platform/engine/base/Object.h"

namespace {

class Block : public QVDataBlock {
public:
    // The vector made here is gone when this constructor returns, so the tests rely on the base
    // not needing it any longer.
    Block(std::initializer_list<uint8_t> bytes) : Block(std::vector<uint8_t>(bytes)) {}
    explicit Block(const std::vector<uint8_t>& bytes) : QVDataBlock(&bytes) {}
};

/// A record of two bytes.
class Pair : public engine::Object {
public:
    void fromBytes(const uint8_t* bytes, uint32_t length) {
        QVDataBlock in(bytes, length);
        key = in.readByte();
        value = in.readByte();
    }
    int key = -1;
    int value = -1;
};

}  // namespace

TEST(QVDataBlock, ReadsBigEndianWithSigns) {
    Block in{0xFF, 0xFE, 0x80, 0xFF, 0x7F, 0, 0, 1, 2, 0xFF, 0xFF, 0xFF, 0xFF, 0xFF, 0xFF, 0xFF, 0xFD};
    EXPECT_EQ(in.readShort(), -2);
    EXPECT_EQ(in.readByte(), 0x80);
    EXPECT_FALSE(in.readBool()) << "0xFF is negative";
    EXPECT_TRUE(in.readBool());
    EXPECT_EQ(in.readInt(), 258);
    EXPECT_EQ(in.readLong(), -3);
    EXPECT_FALSE(in.canReadNext());
}

TEST(QVDataBlock, TruncatedDataGivesEmptyFieldsAndMovesNothing) {
    Block in{0, 5, 7};
    // An int needs four bytes and finds three, so the cursor stays at the start, where the short
    // then reads 0 and 5.
    EXPECT_EQ(in.readInt(), 0);
    EXPECT_EQ(in.readShort(), 5);
    EXPECT_EQ(in.available(), 1);

    Block tooLong{0, 9, 'a', 'b', 1};
    EXPECT_EQ(tooLong.readUTF8wL(), "") << "nine bytes are claimed, three are there";
    EXPECT_EQ(tooLong.readByte(), 0) << "what follows a broken text must not be read as something else";

    QVDataBlock empty(nullptr, 12);
    EXPECT_EQ(empty.readLong(), 0);
}

TEST(QVDataBlock, ReadsNothingOutsideTheData) {
    Block in{1, 2, 3};
    // A refused shift still moves the cursor: 7 steps into three bytes leave -4 available, and 6
    // steps back lead to index 1, which holds the 2.
    EXPECT_FALSE(in.shiftData(7));
    EXPECT_EQ(in.available(), -4);
    EXPECT_EQ(in.readByte(), 0);
    EXPECT_EQ(in.toString(), "");
    EXPECT_TRUE(in.shiftData(-6)) << "the way back is as long";
    EXPECT_EQ(in.readByte(), 2);
    EXPECT_FALSE(in.shiftData(-3)) << "before the start";

    EXPECT_TRUE(in.revertIndex(2));
    EXPECT_EQ(in.available(), 3);
    EXPECT_EQ(in.readShort(), 0) << "one byte is left at the cursor";
    EXPECT_EQ(in.readByte(), 3);
    EXPECT_TRUE(in.incrementIndex(2));
    EXPECT_FALSE(in.incrementIndex(1));
    EXPECT_FALSE(in.canReadNext());
}

TEST(QVDataBlock, FillsAListThatBreaksOffWithZeros) {
    std::vector<int16_t> list;
    Block{0, 3, 0, 7, 1}.readShortList(list);
    EXPECT_EQ(list, (std::vector<int16_t>{7, 0, 0}));
}

TEST(QVDataBlock, ListsKeepTheirPlaceAroundAbsentAndBrokenObjects) {
    std::vector<engine::Ref<Pair>> pairs;
    Block in{0, 3, 0, 0, 0, 2, 1, 10, 0, 0, 0, 0, 0, 0, 0, 3, 2, 20, 99, 0x55};
    // Four bytes of length precede each object: 2, 0 and 3 here. The empty one is left out, and
    // the third is passed over by its stated length, not by what fromBytes has read.
    in.readObjectList(pairs);
    ASSERT_EQ(pairs.size(), 2u) << "the second of the three has no bytes";
    EXPECT_EQ(pairs[1]->value, 20);
    EXPECT_EQ(pairs[1]->referenceCount(), 1);
    EXPECT_EQ(in.readByte(), 0x55) << "the third has a byte that its class doesn't read";

    Block refused{0, 0, 0, 2, 9};
    EXPECT_FALSE(refused.readObject<Pair>());
    EXPECT_EQ(refused.readByte(), 9) << "reading goes on right behind the refused length";

    std::map<int, engine::Ref<Pair>> byKey;
    Block twice{0, 2, 0, 0, 0, 2, 7, 1, 0, 0, 0, 2, 7, 2};
    twice.readObjectHashMap(byKey, [](const Pair& pair) { return pair.key; });
    ASSERT_EQ(byKey.size(), 1u);
    // Both records have the key 7, and the later one wins.
    EXPECT_EQ(byKey[7]->value, 2);
}

TEST(QVDataUtil, WritesWhatItReads) {
    uint8_t buffer[7];
    // The innermost call runs first, and each returns the place behind what it wrote: 4 + 2 + 1 =
    // 7 bytes.
    EXPECT_EQ(QVDataUtil::writeByte(5, QVDataUtil::writeShort(-2, QVDataUtil::writeInt(-70000, buffer))),
              buffer + 7);
    EXPECT_EQ(QVDataUtil::readInt(buffer, 0), -70000);
    EXPECT_EQ(QVDataUtil::readShort(buffer, 4), -2);
    EXPECT_EQ(buffer[6], 5);
}
