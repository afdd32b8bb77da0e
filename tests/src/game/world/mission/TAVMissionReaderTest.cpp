/*
 * Checks that missions and monster names are read correctly from their binary form, and that
 * damaged data can't bring the reader down. MissionRecord and WireBytes build the bytes,
 * QVDataBlock walks through them, and the results are compared as text or by lookup. The counts at
 * the head of a list get special attention, since they may promise more than the bytes hold.
 */
#include "game/world/mission/TAVMissionReader.h"

#include <gtest/gtest.h>

#include "engine/util/QVDataBlock.h"
#include "game/world/mission/MissionMonsterManager.h"
#include "game/world/mission/TAVMission.h"
#include "tests/support/MissionRecord.h"

namespace {

std::string itemsOf(const TAVMission& mission, int jobIndex) {
    std::string text;
    // Gives the rewards in the order the mission hands them out, as "item*count", for one job's
    // index.
    for (const TAVItemCount& item : mission.getMissionRewardSet()->getRewardItems(jobIndex))
        text += std::to_string(item.itemID) + "*" + std::to_string(item.count) + " ";
    return text;
}

}  // namespace

TEST(TAVMissionReader, ReadsWhatAMissionIs) {
    // The values sit at the edges: 200 would turn into -56 if read as a signed byte, there are
    // more start NPCs and fixed items than a mission keeps, and some items lack an ID or a count.
    const WireBytes wire = MissionRecord{.id = 5,
                                         .type = 0,
                                         .level = 12,
                                         .completeType = 200,
                                         .repeats = true,
                                         .startNPCs = {7, 8, 9},
                                         .targets = {{.type = 2, .id = 3, .count = 4, .map = 1006, .npc = 6}},
                                         .needs = {{1, 3, 10}, {0, 1, 1}},
                                         .items = {{1, 200}, {0, 2}, {3, 0}, {4, 1}, {5, 1}, {6, 1}},
                                         .jobItems = {{11, 1}, {12, 0}},
                                         .helper = 2}
                               .bytes();
    QVDataBlock in(wire.data(), wire.size());
    const engine::Ref<TAVMission> mission = TAVMissionReader(in).readMission();
    // The reader must use up exactly the bytes of one mission, or the next one in a list would
    // start at the wrong place.
    EXPECT_FALSE(in.canReadNext());
    // Of three start NPCs the first is kept and of six fixed items the first four, while the two
    // job items are filled up with 0:0 to four.
    EXPECT_EQ(mission->toString(),
              " m_missionID=5 m_missionType=0 m_desc=story m_completeType=200 m_reqLevel=12 m_nextMissionID=6"
              " m_startNPC=7 m_startMap=1001 m_completeNPC=0 m_completeMap=1006 m_msgNotStart=too early"
              " m_msgStart=accepted m_msgNotComplete=open m_msgComplete=done m_msgCompleteHint=hint"
              "\nTarget:  m_type=2 m_targetID=3 m_targetCount=4 m_targetNPC=6 m_targetMap=1006\n"
              "\nReward: m_exp=100 m_money2=20 m_money3=3 fix=[ 1:200 0:2 3:0 4:1] job=[ 11:1 12:0 0:0 0:0]"
              "\nCondition:" +
                  mission->getConditionGroup()->toString());
    EXPECT_EQ(mission->getConditionGroup()->getConditionSets().back().size(), 1u) << "type 0 is no condition";
    EXPECT_TRUE(mission->getCanRepeat());
    EXPECT_TRUE(mission->getCanShare());
    EXPECT_EQ(mission->getHelperReturn(), 2);
    EXPECT_FALSE(mission->canAcceptAtNPC(8)) << "the first NPC counts";
    EXPECT_TRUE(mission->canCompleteAtNPC(8)) << "without an NPC it's everybody";
    // The item of job 0 comes first, then the fixed ones. 0:2 has no item and 3:0 no count, so
    // both are skipped, as is 12:0 for job 1.
    EXPECT_EQ(itemsOf(*mission, 0), "11*1 1*200 4*1 ");
    EXPECT_EQ(itemsOf(*mission, 1), "1*200 4*1 ");
}

TEST(TAVMissionReader, SurvivesDamagedFiles) {
    const MissionRecord mission{.id = 5, .startNPCs = {7}, .targets = {{}}, .items = {{1, 1}}};
    const std::string whole = WireBytes().i32(2).add(mission.bytes()).add(mission.bytes()).string();
    const auto read = [](const std::string& bytes) {
        QVDataBlock in(reinterpret_cast<const uint8_t*>(bytes.data()), static_cast<uint32_t>(bytes.size()));
        return TAVMissionReader(in).readMissionList().size();
    };
    // Damages each byte in turn with two values and also cuts the data off at each length. The
    // results aren't compared: it is enough that reading comes to an end without a crash.
    for (size_t at = 0; at < whole.size(); ++at) {
        for (const char byte : {'\x7F', '\xFF'}) read(std::string(whole).replace(at, 1, 1, byte));
        read(whole.substr(0, at));
    }
    // The first byte belongs to the count, which now asks for far more than two missions. The two
    // that are really there must still be read.
    EXPECT_EQ(read(std::string(whole).replace(0, 1, 1, '\x7F')), 2u)
        << "a count beyond the bytes adds nothing";
}

TEST(MissionMonsterManager, KnowsWhomMissionsSpeakOf) {
    // The count is the largest possible, but three entries follow, and then a single byte too
    // short for another. NPC 3 appears twice to show which name wins. The lookup of 0 shows that
    // the leftover byte didn't become an entry.
    const WireBytes wire =
        WireBytes().i32(INT32_MAX).i32(3).text("Fox").i32(4).text("Owl").i32(3).text("Hare").i8(0);
    QVDataBlock in(wire.data(), wire.size());
    MissionMonsterManager monsters;
    monsters.readFromBlock(in);
    EXPECT_EQ(monsters.getMonsterName(3), "Hare") << "the later one";
    EXPECT_EQ(monsters.getMonsterName(4), "Owl");
    EXPECT_EQ(monsters.getMonsterName(0), "NULL") << "a count beyond the bytes adds nobody";
}
