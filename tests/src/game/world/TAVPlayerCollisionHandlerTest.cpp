/*
 * Checks how often standing on one cell with somebody leads to something. In the fight for a
 * territory the client asks the server to attack enemies, and the test counts these requests.
 * Elsewhere an NPC is touched, and the test reads the touches from the log. Both depend on who was
 * touched last and on the time that has passed.
 */
#include "game/world/TAVPlayerCollisionHandler.h"

#include "game/data/guild/TAVMyGuildData.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "tests/support/OnTheMap.h"
#include "tests/support/RequestsBy.h"

namespace {

constexpr int32_t kOwnGuild = 1, kEnemies = 2;
constexpr engine::Point kPlace{21, 30};

engine::Ref<TAVMyGuildData> memberOf(int32_t guild) {
    const auto data = engine::adopt(new TAVMyGuildData);
    data->id = guild;
    return data;
}

/// In the fight for a territory.
class AttacksOnPlayers : public OnTheMap {
protected:
    AttacksOnPlayers() {
        map->guildBattleData = engine::adopt(new TAVGTerritory);
        player->m_myGuildData = memberOf(kOwnGuild);
        QVPlayerSprite::setIconToDefault(player->m_icon, player->m_sex);
        arrive(int64_t{4} << 56 | kVillage, kPlace);
    }

    static void join(int32_t id, int32_t guild) {
        const auto other = engine::adopt(new TAVMapPlayer);
        other->m_id = id;
        // He is put on the player's own cell, so they touch without anybody walking.
        other->m_gx = static_cast<int32_t>(kPlace.x);
        other->m_gy = static_cast<int32_t>(kPlace.y);
        other->m_myGuildData = memberOf(guild);
        QVPlayerSprite::setIconToDefault(other->m_icon, other->m_sex);
        world->addMapPlayer(other);
    }

    /// How often the server is asked for a fight meanwhile.
    static int attacksIn(int seconds) {
        constexpr int kBattleStart = 17;
        // Counts 60 frames as a second, so attacksIn(2) runs 120 of them.
        return requestsBy(kBattleStart, [seconds] { frames(seconds * 60); });
    }
};

}  // namespace

TEST_F(AttacksOnPlayers, ComeOneAtATimeHoweverManyStandAround) {
    join(8, kOwnGuild);
    // A member of the own guild on the same cell is no target.
    EXPECT_EQ(attacksIn(1), 0);
    join(9, kEnemies);
    join(10, kEnemies);
    EXPECT_EQ(attacksIn(2), 1);
    EXPECT_EQ(attacksIn(2), 1) << "every three seconds";
    // The last request came about three seconds after the first and the next would be due after
    // six. The second that follows ends after five, so a request in it comes from this reset.
    world->getCollisionHandler()->forgetLastTouched();
    EXPECT_EQ(attacksIn(1), 1) << "or when somebody has been tapped";
}

TEST_F(OnTheMap, SparesThePlayerOnlyFromWhoTouchedHimLast) {
    QVPlayerSprite::setIconToDefault(player->m_icon, player->m_sex);
    arrive(kVillage, kPlace);
    const auto live = [](int32_t id, const std::string& name) {
        return settle({.id = id, .name = name, .waitsForTap = false}, static_cast<int>(kPlace.x),
                      static_cast<int>(kPlace.y));
    };
    const auto touchesIn = [](int count, float seconds) {
        const engine::LogCapture log;
        for (; count > 0; --count) {
            frames(1, seconds);
            // The NPCs are looked up anew in each frame, as the fox is not there yet in the first
            // round.
            for (const int32_t id : {2001, 2002})
                if (CNPC* beast = npc(id)) beast->update();
        }
        // The name starts after the 18 characters of the prefix and ends at the first comma.
        std::string names;
        for (const std::string& line : log.texts())
            if (line.starts_with("Collide with NPC! ")) names += line.substr(18, line.find(',') - 18) + " ";
        return names;
    };
    CNPC* bear = live(2001, "bear");
    // Three frames without any time passing give one touch, as the bear remains the one touched
    // last.
    EXPECT_EQ(touchesIn(3, 0), "bear ");

    CNPC* fox = live(2002, "fox");
    // Each touch makes the other one touchable again, so with two of them the names alternate
    // frame by frame.
    EXPECT_EQ(touchesIn(3, 0), "fox bear fox ") << "he stands between the two";

    fox->setVisibleStatus(CNPC::Hidden);
    bear->setVisibleStatus(CNPC::Asleep);
    world->getCollisionHandler()->setLastNPC(nullptr);  // as a fight leaves them
    // One frame is one second here. The bear sleeps through 39 and is awake within 51, while the
    // fox is hidden rather than asleep and does not return.
    EXPECT_EQ(touchesIn(39, 1), "");
    EXPECT_EQ(touchesIn(12, 1), "bear ") << "who is back begins again";
}
