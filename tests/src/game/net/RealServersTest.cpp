/*
 * Starts the services in this process and lets the client's own classes read what they send. The
 * first test takes the world out of a raw reply and gives the records in it to TAVPlayer and
 * TAVMapPlayer. The second asks for an update, has its download disturbed, and compares the file
 * that arrives with the packed one.
 */
#include <gmock/gmock.h>

#include "engine/net/QVFileDownloader.h"
#include "engine/util/QVDataBlock.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/world/TAVMapPlayer.h"
#include "tests/PackedWorld.h"
#include "tests/services/Visitor.h"
#include "tests/support/TemporaryFolder.h"

// The servers write their bytes without the client's code. Here the client reads them.

using services::Services;
using services::Trouble;

namespace {

// Points into the record without copying it, so the string has to outlive whatever reads from the
// pointer. That is why the callers keep their records in named variables.
const uint8_t* bytesOf(const std::string& record) {
    return reinterpret_cast<const uint8_t*>(record.data());
}

}  // namespace

TEST(RealServers, SendCharactersThatTheClientReadsToTheLastByte) {
    const Services services({.world = packedWorld()});
    Visitor visitor(services, "小麦");
    // Never used by name, but this second visitor has to be there before the world is asked for,
    // or there would be no neighbour in it.
    const Visitor other(services, "栗子");
    Wire reply(visitor.ask("12"));
    // The world is the last section of the reply. With 3 sections the loop skips 2 and the next
    // call reads the third.
    for (int64_t news = reply.number(2); news > 1; news--) reply.section();
    Wire world = reply.section();
    world.take(6);

    const std::string own = world.text(4);
    QVDataBlock block(bytesOf(own), static_cast<uint32_t>(own.size()));
    TAVPlayer player(block);
    // Nothing may be left over: a field that one side has and the other lacks would show here even
    // if the values below happened to fit.
    EXPECT_EQ(block.available(), 0);
    EXPECT_EQ(player.m_name, "小麦");
    EXPECT_EQ(player.getRebornMap(), 1001);
    EXPECT_EQ(player.getExpMax(), 100);
    EXPECT_EQ(player.getNextMission(), 649);
    EXPECT_EQ(player.getBagGridCount(), 48);
    EXPECT_EQ(player.getBag()->getPlayerItemBySlotPos(20)->itemID, 4001);
    EXPECT_EQ(player.getRealEnergy(), 80);
    ASSERT_TRUE(player.getMainBattlePet());
    EXPECT_EQ(player.getMainBattlePet()->m_name, "花环羊");

    ASSERT_EQ(world.number(2), 1);
    const std::string others = world.text(4);
    TAVMapPlayer neighbour;
    neighbour.fromBytes(bytesOf(others), static_cast<uint32_t>(others.size()));
    EXPECT_EQ(neighbour.m_name, "栗子");
    ASSERT_TRUE(neighbour.getMainBattlePet());
    EXPECT_EQ(neighbour.getMainBattlePet()->m_name, "花环羊");
}

TEST(RealServers, BringAnUpdateAlthoughTheConnectionBreaks) {
    Services services({.world = packedWorld()});
    Wire check(bodyOf(getPage(services.webPort(), "/res/check?rv=0&cv=1&ch=0&cp=0")));
    check.take(8);
    const std::string address = check.text();
    check.text();
    ASSERT_EQ(check.number(2), 1);
    const std::string name = check.text();

    const TemporaryFolder folder;
    // Must be ordered before the download begins, and holds for this one file name.
    services.order(Trouble::cut(100'000), name);
    EXPECT_EQ(QVFileDownloader().download(address + "/" + name, folder.path(name), nullptr), 0);
    std::ifstream file(packedWorld() / "package" / name, std::ios::binary);
    // Compared with == inside EXPECT_TRUE, because EXPECT_EQ would print both binary files on a
    // mismatch.
    EXPECT_TRUE(folder.read(name) == std::string(std::istreambuf_iterator<char>(file), {}));
}
