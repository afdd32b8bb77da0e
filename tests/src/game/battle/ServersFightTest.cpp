/*
 * Lets the server's code play a whole fight and follows it with the client's models, which learn
 * of it through the encoded controls alone. The opening control fills a map of fighters by place,
 * and the animations of each round are then applied to them. After each step the hit points and
 * statuses are compared with those of the server's fight, so a difference between the two sides
 * shows up in the round where it arises. The map is carried from round to round and has to be
 * filled before any round is followed.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <map>
#include <random>

#include "engine/util/QVDataBlock.h"
#include "game/answers/push/TAVControlBattleAnim.h"
#include "game/answers/push/TAVControlBattleStart.h"
#include "game/battle/QVAnimAffect.h"
#include "game/battle/QVAnimPlan.h"
#include "services/Newcomer.h"
#include "services/fights/FightRecords.h"
#include "services/fights/Muster.h"
#include "tests/PackedWorld.h"

namespace {

/// The fighters as a client has them, who only hears of the fight.
class ServersFight : public testing::Test {
protected:
    template <class Control>
    static Control read(services::Reply& reply) {
        // Only the first control of the reply is read. The bytes stay in a named string, so the
        // memory that the block points to lives until parsing is done.
        const std::string bytes = reply.takeControls().front().bytes();
        QVDataBlock in(reinterpret_cast<const uint8_t*>(bytes.data()), static_cast<uint32_t>(bytes.size()));
        Control control;
        control.parseDataBlock(&in);
        return control;
    }

    void begin(const services::Fight& fight, int32_t player) {
        services::Reply reply;
        services::showFight(fight, player, reply);
        const auto control = read<TAVControlBattleStart>(reply);
        // The map holds references, so the models outlive the control, which is gone when this
        // function ends.
        for (const auto& model : control.getBattleData()->getModels()) m_fighters[model->pos] = model;
        EXPECT_EQ(control.getBattleData()->getReservePets().size(), 1u);
    }

    void follow(const services::Fight& fight, const std::vector<services::Turn>& turns) {
        services::Reply reply;
        services::showRound(fight, turns, reply);
        for (const auto& anim : read<TAVControlBattleAnim>(reply).animList) {
            // An affect can come on its own or inside a plan. Both are applied in the order of the
            // list, as the limits on hit points and status slots make the result depend on it.
            // Anything else is passed over.
            if (auto* affect = dynamic_cast<QVAnimAffect*>(anim.get())) apply(*affect);
            auto* plan = dynamic_cast<QVAnimPlan*>(anim.get());
            if (!plan) continue;
            // Grouping adds up neighbouring changes before they are applied, so the comparison
            // also shows whether the merging altered the outcome.
            plan->groupSameAffect();
            for (const QVAnimAffect& affect : plan->getAnimAffects()) apply(affect);
        }
    }

    void compare(const services::Fight& fight) {
        for (const auto& [place, fighter] : fight.field) {
            SCOPED_TRACE(fighter.name + " in round " + std::to_string(fight.round));
            // A place that was not in the opening control makes at() throw, which fails the test
            // instead of silently comparing an empty model.
            TAVBattleModel& model = *m_fighters.at(place);
            EXPECT_EQ(model.id, fighter.id);
            EXPECT_EQ(model.hp, fighter.hitPoints);
            EXPECT_EQ(model.hpMax, fighter.strength.hitPoints);
            // Statuses are checked both ways: one that the server has must be there, and one that
            // has run out on the server must be gone.
            for (int status = 1; status <= 8; status++)
                EXPECT_EQ(model.hasBuffStatus(status),
                          std::ranges::find(fighter.spells, status, &services::Spell::status) !=
                              fighter.spells.end())
                    << status;
        }
    }

private:
    void apply(const QVAnimAffect& affect) {
        // The target is the fighter's place, the same key under which the opening control stored
        // it.
        m_fighters.at(affect.getTarget())->addValue(affect.getAttrID(), affect.getChangeValue());
    }

    std::map<int, engine::Ref<TAVBattleModel>> m_fighters;
};

}  // namespace

TEST_F(ServersFight, LooksTheSameToTheClientAfterEveryRound) {
    constexpr int kMushrooms = 1;  // they make dizzy
    constexpr int32_t kFireball = 101;
    services::World world("resources", packedWorld(), "");
    services::Player player = services::settle(world, "小麦", [](services::Player& player) {
        player.job = 3;
        player.strength.magicAttack = 10;
    });
    services::Fight fight = services::muster({&player}, world.groups.at(kMushrooms), world);
    begin(fight, player.id);
    compare(fight);

    std::mt19937 random{1};
    const services::Dice dice = [&](int sides) {
        // Gives 0 to sides - 1, and sides must not be 0. With the fixed seed and a plain
        // remainder, the throws are the same under every standard library, which
        // uniform_int_distribution does not promise.
        return static_cast<int>(random() % static_cast<unsigned>(sides));
    };
    // The same commands serve all rounds, so the player casts the one skill again and again.
    const services::Commands commands{
        {services::kPlaceOfPlayer, {.deed = services::Deed::Skill, .id = kFireball}}};
    // Stops at the first round that differs, since later rounds would build on models that are
    // already wrong.
    while (fight.result() == services::Fight::GoesOn && !HasFailure()) {
        follow(fight, services::playRound(fight, commands, dice));
        compare(fight);
    }
    // A fight that ended sooner would have compared too little to mean much.
    EXPECT_GT(fight.round, 3);
}
