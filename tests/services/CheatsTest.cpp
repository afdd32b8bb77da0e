/*
 * Sends typed commands, hex-encoded in request 100, to two sets of servers: the fixture's own,
 * which refuse, and m_obedient, built with cheats on, which carries them out or says in a note 132
 * what was wrong. The second test expects fixed refusals for purchases and rewards.
 */
#include <gmock/gmock.h>

#include "tests/PackedWorld.h"
#include "tests/services/VisitorTest.h"

using testing::ElementsAre;
using testing::StartsWith;

namespace {

/// A player who asks for what nobody else can have.
class Cheats : public VisitorTest {
protected:
    std::vector<std::string> cheat(const std::string& text) { return ask("100:" + hex(text)); }

    const services::Services m_obedient{{.world = packedWorld(), .cheats = true}};
};

}  // namespace

TEST_F(Cheats, AreObeyedOnlyWhereTheServersMay) {
    enter();
    EXPECT_THAT(cheat("item 4001"), ElementsAre("132 这里不能作弊。"));

    // From here on the developer's servers answer: the lambda hides the fixture's cheat(), which
    // would still ask the ones that refuse.
    Visitor developer(m_obedient, kName);
    const auto cheat = [&](const std::string& text) { return notes::of(developer.ask("100:" + hex(text))); };
    EXPECT_THAT(cheat("item 4001"), ElementsAre(StartsWith("102 ")));
    EXPECT_THAT(cheat("item 1"), ElementsAre("132 没有这种东西。"));
    EXPECT_THAT(cheat("map 1006 0 0"), ElementsAre(StartsWith("104 ")));
    EXPECT_THAT(cheat("map 999 1 1"), ElementsAre("132 没有这张地图。"));
    EXPECT_THAT(cheat("battle"), ElementsAre("132 没有这群怪物。"));
    for (const std::string nonsense : {"", "fly", "map:1"})
        EXPECT_THAT(cheat(nonsense), ElementsAre(StartsWith("132 可以用的有：")));
    // This puts the developer in a fight, so it has to come after the map command that should
    // work.
    EXPECT_THAT(cheat("battle 2"), ElementsAre(StartsWith("108")));
    for (const std::string inFight : {"map 1001 20 20", "battle 2"})
        EXPECT_THAT(cheat(inFight), ElementsAre("132 你还在战斗里呢。"));
}

TEST_F(Cheats, ConsolesHearThatNobodySellsBlessings) {
    enter();
    for (const std::string request : {"27:1:3", "27:2:3:1"})
        EXPECT_THAT(ask(request), ElementsAre("24 no 没有人卖祝福。"));
    EXPECT_THAT(ask("57:2"), ElementsAre("55 no 图鉴没有奖励。"));
    EXPECT_THAT(ask("47"), ElementsAre(StartsWith("45 yes")));
}
