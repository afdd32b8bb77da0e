/*
 * Feeds a QVNPCIconManager with icon files that the test writes itself, then with the packed one
 * of the game. A file is a count followed by records as look() builds them. Once loadFromLocal()
 * has succeeded, it answers true without reading again, while loadFromBigfile() still reads.
 */
#include "game/world/npc/QVNPCIconManager.h"

#include <gtest/gtest.h>

#include "engine/resource/QVResourceReader.h"
#include "platform/engine/base/Files.h"
#include "tests/PackedWorld.h"
#include "tests/support/TemporaryFolder.h"
#include "tests/support/WireBytes.h"

namespace {

WireBytes look(int id, const std::string& label) {
    WireBytes wire;
    wire.i32(id).i8(1).text(label);
    // Slot 2 of id 3 holds 20003, so a value read from the wrong place shows in toString().
    for (int slot = 1; slot <= 12; ++slot) wire.i32(slot * 10'000 + id);
    return wire;
}

}  // namespace

TEST(QVNPCIconManager, KnowsHowNPCsAreDressed) {
    const TemporaryFolder folder;
    engine::Files::setPackageRoot(folder.path());
    QVNPCIconManager icons;
    folder.write("empty.dat", WireBytes().i32(0).string());
    EXPECT_FALSE(icons.loadFromLocal("empty.dat"));

    // The count promises 9 records but three follow, and the id 3 comes twice: the first of them,
    // with its label, is kept.
    folder.write("icon.dat",
                 WireBytes().i32(9).add(look(3, "smith")).add(look(4, "")).add(look(3, "")).string());
    EXPECT_TRUE(icons.loadFromLocal("icon.dat"));
    EXPECT_TRUE(icons.loadFromLocal("empty.dat")) << "read once";
    EXPECT_FALSE(icons.loadFromBigfile("empty.dat"));
    const QVNPCIcon* smith = icons.getNPCIcon(3);
    ASSERT_TRUE(smith);
    EXPECT_EQ(smith->label, "smith");
    EXPECT_EQ(
        smith->toString(),
        "0=0 1=10003 2=20003 3=30003 4=40003 5=50003 6=60003 7=70003 8=80003 9=90003 10=100003 11=110003 "
        "12=120003 13=0 14=1 15=0 ");
    EXPECT_EQ(icons.getNPCIcon(0), nullptr) << "a count beyond the bytes adds nobody";
    // The package root holds for the whole process, so it has to leave the temporary folder again.
    engine::Files::setPackageRoot(".");

    QVResourceReader::instance()->ToBigFileMode(packedWorld() / "res");
    EXPECT_TRUE(icons.loadFromBigfile("map/event/icon.dat"));
    EXPECT_EQ(icons.getNPCIcon(2)->label, "外婆");
    EXPECT_EQ(icons.getNPCIcon(2)->get(QVIcon::Sex), 1);
    QVResourceReader::instance()->ToPlainFileMode();
}
