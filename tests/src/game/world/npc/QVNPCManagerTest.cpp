/*
 * Loads NPCs into the one QVNPCManager, from files put together byte by byte and from the packed
 * world, and checks their data and the trees of events that make up their stories. The manager
 * outlives the tests and reads nothing while it holds NPCs, so the fixture clears it around each
 * test and load() clears it before it reads. Damaged bytes go straight to QVNPCReader, past the
 * manager.
 */
#include "game/world/npc/QVNPCManager.h"

#include <gtest/gtest.h>

#include "engine/resource/QVResourceReader.h"
#include "engine/util/QVDataBlock.h"
#include "game/world/CNPC.h"
#include "game/world/event/node/QVDialogEvent.h"
#include "game/world/event/node/QVJumpMapEvent.h"
#include "game/world/npc/QVNPCData.h"
#include "game/world/npc/QVNPCReader.h"
#include "platform/engine/base/Files.h"
#include "tests/PackedWorld.h"
#include "tests/support/NPCDefinition.h"
#include "tests/support/StoryEvent.h"
#include "tests/support/TemporaryFolder.h"

using Event = QVGameEvent;

namespace {

WireBytes npc(int id, const std::string& name, const WireBytes& story = {}) {
    return NPCDefinition{
        .id = id, .name = name, .story = story, .type = 3, .rangeX = 2, .rangeY = -1, .viewType = 3}
        .bytes();
}

class QVNPCManagerTest : public testing::Test {
protected:
    QVNPCManagerTest() {
        engine::Files::setPackageRoot(folder.path());
        npcs.clear();
    }
    // The manager, the reader's mode and the package root belong to the whole process; what a test
    // leaves in them would reach the next one.
    ~QVNPCManagerTest() override {
        npcs.clear();
        QVResourceReader::instance()->ToPlainFileMode();
        engine::Files::setPackageRoot(".");
    }
    bool load(const WireBytes& bytes) {
        npcs.clear();
        folder.write("npc.dat", bytes.string());
        return npcs.loadFromLocal("npc.dat");
    }

    static inline QVNPCManager& npcs = *QVNPCManager::instance();
    const TemporaryFolder folder;
};

}  // namespace

TEST_F(QVNPCManagerTest, KnowsWhoIsInTheFile) {
    const StoryEvent story{Event::Root, "", {{Event::Shop, "", {{Event::Dialog}}}, {Event::Dialog}}};
    // Three records under a count of 9. Rose and Ash share the id 5, and the first one read stays.
    ASSERT_TRUE(
        load(WireBytes().i32(9).add(npc(5, "Rose", story.bytes())).add(npc(6, "Oak")).add(npc(5, "Ash"))));
    const QVNPCData* rose = npcs.getNPCData(5);
    EXPECT_EQ(rose->toString(),
              " m_npcID=5 m_icon=20001 m_npcType=3 m_rangeX=2 m_rangeY=-1 m_triggerType=1 m_viewType=3"
              " m_reqMissionID1=651 m_reqMissionCondition1=6 m_reqMissionID2=2 m_reqMissionCondition2=8");
    EXPECT_EQ(rose->getName(), "Rose");
    EXPECT_EQ(rose->getWhisperMessageCount(), 1);
    EXPECT_EQ(rose->getEndTime(), 19);
    // The shop was written with a dialog behind it, which the reader drops; the dialog beside the
    // shop stays as the root's second child.
    EXPECT_EQ(rose->getGameEvent()->getSubEventCount(), 2);
    EXPECT_EQ(rose->getGameEvent()->getSubEvent(0)->getSubEventCount(), 0) << "nothing happens behind a shop";
    EXPECT_TRUE(rose->getGameEvent()->hasShopEvent());
    EXPECT_EQ(npcs.getNPCData(6)->getGameEvent(), nullptr);
    EXPECT_EQ(npcs.getNPCData(0), nullptr) << "a count beyond the bytes adds nobody";

    // The manager still holds its NPCs and doesn't read the empty file, so even the pointer from
    // before stays valid.
    folder.write("npc.dat", "");
    EXPECT_TRUE(npcs.loadFromLocal("npc.dat"));
    EXPECT_EQ(npcs.getNPCData(5), rose);
}

TEST_F(QVNPCManagerTest, SurvivesDamagedFiles) {
    EXPECT_FALSE(npcs.loadFromLocal("absent.dat"));
    const StoryEvent story{Event::Root, "", {{Event::MultiChoice, "a", {{Event::Dialog, "b", {}, 7}}}}};
    const std::string whole = WireBytes().i32(1).add(npc(5, "Rose", story.bytes())).string();
    const auto read = [](const std::string& bytes) {
        QVDataBlock in(reinterpret_cast<const uint8_t*>(bytes.data()), static_cast<uint32_t>(bytes.size()));
        QVNPCReader(in).readNPCList();
    };
    // Each byte in turn becomes 0x7F, which as the top byte makes a signed number huge, or 0xFF,
    // which makes it negative there, so counts and lengths go wrong both ways. The file also ends
    // at each length from 0 to one byte short. No result is checked: the reader only has to come
    // to an end.
    for (size_t at = 0; at < whole.size(); ++at) {
        for (const char byte : {'\x7F', '\xFF'}) read(std::string(whole).replace(at, 1, 1, byte));
        read(whole.substr(0, at));
    }
    // The story breaks off after two bytes: Rose is still read, only without a story.
    ASSERT_TRUE(load(WireBytes().i32(1).add(npc(5, "Rose", WireBytes().i16(15)))));
    EXPECT_EQ(npcs.getNPCData(5)->getGameEvent(), nullptr);

    constexpr int kDeepest = 200;
    WireBytes endless;
    // Each group announces one child, the next group, so this is a chain 100,000 deep. A recursive
    // walk down all of it could use up the stack; the tree that is kept has 200 groups.
    for (int i = 0; i < 100'000; ++i) endless.i16(Event::Group).i8(0).text("").i16(1);
    ASSERT_TRUE(load(WireBytes().i32(1).add(npc(5, "Rose", endless))));
    EXPECT_EQ(npcs.getNPCData(5)->getGameEvent()->getEventsOfType(Event::Group).size(), kDeepest);
}

TEST_F(QVNPCManagerTest, KnowsEverybodyInTheWorld) {
    QVResourceReader::instance()->ToBigFileMode(packedWorld() / "res");
    ASSERT_TRUE(npcs.loadFromLocal("map/event/npc.dat"));
    const QVNPCData* way = npcs.getNPCData(151);
    ASSERT_TRUE(way);
    EXPECT_EQ(way->getNpcType(), CNPC::Transport);
    const auto jumps = way->getGameEvent()->getEventsOfType(Event::JumpMap);
    ASSERT_EQ(jumps.size(), 1u);
    const auto* jump = dynamic_cast<QVJumpMapEvent*>(jumps[0]);
    EXPECT_EQ(jump->getMapID(), 1006);
    EXPECT_EQ(jump->getGX(), 21);
    EXPECT_EQ(jump->getGY(), 49);

    const QVDialogEvent* answer = nullptr;
    for (QVGameEvent* event : npcs.getNPCData(105)->getGameEvent()->getEventsOfType(Event::Dialog)) {
        const auto* dialog = dynamic_cast<QVDialogEvent*>(event);
        if (dialog->getMessage() == "大海很远的。") answer = dialog;
    }
    ASSERT_TRUE(answer);
    EXPECT_EQ(answer->getDialogType(), QVDialogEvent::RightPortrait);
    EXPECT_FALSE(answer->useNPCName());
    EXPECT_EQ(answer->getReplyMsg(), "请继续 ");
}

/// When an NPC comes back after a fight and the player still stands there, his story begins again. Without a
/// choice, he would attack.
TEST_F(QVNPCManagerTest, LetsPlayersChooseWhetherToFightWhomTheyTap) {
    constexpr int kFirst = 101, kLast = 399;  // of the open world
    QVResourceReader::instance()->ToBigFileMode(packedWorld() / "res");
    ASSERT_TRUE(npcs.loadFromLocal("map/event/npc.dat"));
    // Climbs from the fight through its parents. Root, MultiChoice, Battle stops at the choice and
    // gives true; Root, Battle runs past the root to null and gives false.
    const auto isChosen = [](const Event* event) {
        while (event && event->getType() != Event::MultiChoice) event = event->getParent();
        return event != nullptr;
    };
    for (int id = kFirst; id <= kLast; ++id) {
        const QVNPCData* data = npcs.getNPCData(id);
        // Ids without an NPC are passed over, and so are NPCs whose story starts in another way
        // than by a tap.
        if (!data || data->getTriggerType() != QVNPCData::WhenTapped) continue;
        for (const Event* fight : data->getGameEvent()->getEventsOfType(Event::Battle))
            EXPECT_TRUE(isChosen(fight)) << data->getName();
    }
}
