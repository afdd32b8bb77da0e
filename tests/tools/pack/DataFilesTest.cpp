/*
 * Turns small text sources into the game's binary data files and compares them byte by byte with a
 * readable listing. Each test writes its sources into a temporary folder, lets the packer read
 * them into the resource map, and looks up the result there by its path. The conditions of stories
 * are also tried out directly on two made-up players.
 */
#include <gtest/gtest.h>

#include <sstream>

#include "tests/support/TemporaryFolder.h"
#include "tests/tools/pack/PictureHeader.h"
#include "tools/pack/Maps.h"
#include "tools/pack/Missions.h"
#include "tools/pack/Npcs.h"

using namespace pack;

namespace {

/// Bytes as a format lists its fields: numbers in hexadecimal, as wide as the field, and texts in '...',
/// which have their length in front.
std::string bytes(const std::string& fields) {
    std::string bytes;
    std::istringstream words(fields);
    // Words end at white space, so a text in quotes can't contain a space, while line breaks and
    // indentation in a listing don't count.
    for (std::string word; words >> word;) {
        if (word.front() == '\'') {
            // Drops both quotes. 'Ann' becomes 00 03 and its three letters, and '' becomes 00 00.
            const std::string text = word.substr(1, word.size() - 2);
            bytes += {static_cast<char>(text.size() >> 8), static_cast<char>(text.size())};
            bytes += text;
        } else {
            // Takes two digits for each byte, so 2712 becomes 27 12. A number needs an even count
            // of digits.
            for (size_t i = 0; i < word.size(); i += 2)
                bytes += static_cast<char>(std::stoi(word.substr(i, 2), nullptr, 16));
        }
    }
    return bytes;
}

class DataFilesTest : public testing::Test {
protected:
    // The test framework makes a new fixture for each test, so no sources, references or resources
    // are carried over from one to the next.
    const TemporaryFolder m_sources;
    References m_references;
    Resources m_resources;
};

}  // namespace

TEST_F(DataFilesTest, WriteNpcsWithTheirStories) {
    m_sources.write("a.txt", R"(
npc 7 Ann
  look 10002
  wanders 2x1
  greets Hi
  whispers Psst
  shown while mission 3 new, done
  story
    first
      when level >= 5 and mission 3 completed or job != 2
        say Bravo
      otherwise
        choose Well?
          option Fight!
            needs level < 9
            fight 1010
              won
                player says Ha!
              lost
                end
          mission 3

npc 8 Bob
  story
    say Hm
    say Eh?
      reply Oh
  look 3

npc 9 Cap
  look 10002
  is a guard
  story
    go on
)");
    addNpcs(m_sources.path(), m_references, m_resources);
    // Events are nested by the count that ends each of them, and the indentation here only shows
    // it. The look comes before the story in the record, even for Bob, whose source has it last.
    // The condition of the first branch is two sets: one of two conditions, level >= 5 and mission
    // 3, and one with the job.
    EXPECT_EQ(m_resources["map/event/npc.dat"], bytes(R"(
        00000003
        0007 01 2712 02 01 01 03 'Ann' 'Hi' 'Psst' '' 05 0003 00 0000 00 00 01
        0001 00 '' 0001
          0003 00 '' 0002
            000B 02 02 0001 03 00000005 0050 01 00000003 01 0005 06 00000002 '' 0001
              0002 00 '' 'Bravo' '' '' 00 0000
            000B 00 '' 0001
              0004 00 '' 'Well?' '' 0002
                000B 01 01 0001 04 00000009 'Fight!' 0001
                  0005 00 '' 000003F2 01 0002
                    000B 00 '' 0001
                      0002 00 '' 'Ha!' '1' '/p/' 02 0000
                    000B 00 '' 0001
                      0009 00 '' 0000
                0008 00 '' 0003 0000
        0008 01 0003 00 00 01 01 'Bob' '' '' '' 00 0000 00 0000 00 00 01
        0001 00 '' 0002
          0002 00 '' 'Hm' '13' 'Bob' 01 0000
          0002 00 '' 'Eh?' '' 'Oh' 06 0000
        0009 02 2712 00 00 01 01 'Cap' '' '' '' 00 0000 00 0000 00 00 01
        0001 00 '' 0001
          0006 00 '' 00000000 00 00 01 0000)"));
}

TEST_F(DataFilesTest, WriteMissions) {
    m_sources.write("a.txt", R"(
mission 9 Milk
  main
  level 4
  next 10
  starts at 7 on 1001
  ends at 8 on 1002
  story S
  too early E
  accepted A
  open O
  done D
  hint H
  collect 3 of 70000 at 6 on 1003
  exp 1
  money2 2
  money3 3
  gives 5 of 70001
  gives 1 of 70002 to wizards
  repeats
  shared
  needs no acceptance
  needs level = 4
)");
    addMissions(m_sources.path(), m_references, m_resources);
    // The record has its own order, whatever the order of the source: the texts come as done,
    // open, hint, too early and accepted. The gift for wizards fills the third of four pairs of
    // item and count, 70002 being 00011172, and the other three pairs stay 0. The level 4 is the
    // last field.
    EXPECT_EQ(m_resources["map/event/mission.dat"], bytes(R"(
        00000001
        0009 'Milk' 'S' 01 01 01 00 000A 03E9 03EA 0000 0000
        0001 0001 00011170 00000003 03EB 0006
        00000001 00000002 00000003
        0001 00011171 05
        0004 00000000 00 00000000 00 00011172 01 00000000 00
        'D' 'O' 'H' 'E' 'A'
        00000001 00000007 00000001 00000008
        01 01 0001 01 00000004
        0004)"));
}

TEST(ConditionsTest, HoldWhenAllOfOneSetDo) {
    // A plain local type will do, as the conditions need no more of a player than these two fields
    // and two questions.
    struct Player {
        int level;
        int job;
        bool hasCompleted(int mission) const { return mission == 3; }
        bool hasAccepted(int mission) const { return mission == 4; }
    };
    // "and" binds tighter than "or". The hunter fails the second case because mission 4 is
    // accepted but not completed, and his job is 4. The last case fails for both, as a completed
    // mission 3 doesn't count as accepted.
    const struct {
        const char* conditions;
        bool forBeginner;
        bool forHunter;
    } cases[] = {
        {"level >= 5 and mission 3 completed or job = 1", true, true},
        {"level > 5 and mission 4 completed or job != 4", true, false},
        {"level < 2 and mission 4 accepted", true, false},
        {"level <= 9 and mission 3 accepted", false, false},
    };
    for (const auto& [text, forBeginner, forHunter] : cases) {
        SCOPED_TRACE(text);
        SourceLine line("a.txt", 1, text);
        References references;
        const Conditions conditions = readConditions(line, references);
        EXPECT_EQ(conditions.areMetBy(Player{.level = 1, .job = 1}), forBeginner);
        EXPECT_EQ(conditions.areMetBy(Player{.level = 9, .job = 4}), forHunter);
    }
    // Without any conditions, everybody passes.
    EXPECT_TRUE(Conditions().areMetBy(Player{.level = 1, .job = 1}));
}

TEST_F(DataFilesTest, WriteMaps) {
    m_sources.write("map/png/grass.png", pictureHeader(64, 32));  // two tiles
    m_sources.write("map/png/water.png", pictureHeader(256, 192));
    m_sources.write("map/png/oak.png", pictureHeader(96, 128));
    m_sources.write("things.txt", "oak 1x1 stands\n");
    m_sources.write("maps/a.txt", R"(
map 1001 Home
area 2 Land
level 7
music 11
battle 3
ground . grass
ground ~ water edged blocked
thing T oak on .
npc 1 7 on .
entry @ on .
|.@.|
|T1~|
)");
    m_sources.write("maps/cave.txt", "map 10101 Cave\nmusic 1\nground . grass\nentry @ on .\n|@|\n");
    addMaps(m_sources.path(), m_sources.path(), {}, m_references, m_resources);
    EXPECT_TRUE(m_resources.contains("map/map/10101.m"));
    // Four sections follow, each with its size in four bytes in front. In the blocked cells, 28
    // has bits 3 and 5 set, counted from the lowest: in a map 3 cells wide these are the oak and
    // the water in the second row, while the NPC between them leaves its cell free. The oak's
    // picture of 96 x 128 is centred on its cell and ends at the cell's bottom, so it starts at 16
    // - 48 = -32 and 64 - 128 = -64, written as FFE0 and FFC0.
    EXPECT_EQ(m_resources["map/map/1001.m"], bytes(R"(
        00000017  000003E9 'Home' 20 20 03 02 00000000 03 0B 00 00 00
        00000026  03 'grass.png' '' 'water.png' '' 'oak.png' ''
        00000009  02 00 01 02 00 01 06 08 00
        00000026  05
                  01 20 20 03 02 28
                  02 00 00 03 02 00 01 00 00 01 0C
                  03 0000
                  04 0001 02 FFE0 FFC0 0060 0080 02 00
                  03 0000
        00000008  01 00000007 01 01 00)"));
    // The entry at 1,0 and the level 7 give 0001 0000 0007.
    EXPECT_EQ(m_resources["map/event/mapArea.dat"],
              bytes("00000001 000003E9 'Home' 0002 'Land' 0001 0000 0007 01"))
        << "the cave has no area";
}
