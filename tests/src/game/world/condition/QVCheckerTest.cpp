/*
 * Checks how numbers are compared by an operator and how the results are combined into sets and
 * groups. The checker under test asks AtLevelTen for each number, so each outcome follows from
 * comparing 10 with the number in the condition.
 */
#include "game/world/condition/QVChecker.h"

#include <gtest/gtest.h>

namespace {

/// Somebody at level 10, whose every other number is 0.
class AtLevelTen : public QVChecker {
public:
    int32_t getValue(int32_t type) override { return type == kLevel ? 10 : 0; }

    static constexpr int32_t kLevel = 1;
};

QVConditionGroup::ConditionSet set(const std::vector<std::pair<const char*, int>>& levels) {
    QVConditionGroup::ConditionSet conditions;
    for (const auto& [op, level] : levels) {
        conditions.push_back(
            engine::adopt(new QVCondition(AtLevelTen::kLevel, QVCondition::stringToOp(op), level)));
    }
    return conditions;
}

}  // namespace

TEST(QVChecker, ComparesAsTheOperatorSays) {
    struct Case {
        const char* op;
        bool isLess, isEqual, isGreater;  // whether it holds for a smaller, the same and a greater number
    };
    // The operator "==" is unknown to stringToOp, so its row expects false throughout, even for
    // equal numbers. The raw operator 7 below fares the same.
    const Case cases[] = {{"=", false, true, false},  {"<=", true, true, false}, {">=", false, true, true},
                          {"<", true, false, false},  {">", false, false, true}, {"!=", true, false, true},
                          {"==", false, false, false}};
    for (const Case& each : cases) {
        const uint8_t op = QVCondition::stringToOp(each.op);
        EXPECT_EQ(QVChecker::checkValue(9, 10, op), each.isLess) << each.op;
        EXPECT_EQ(QVChecker::checkValue(10, 10, op), each.isEqual) << each.op;
        EXPECT_EQ(QVChecker::checkValue(11, 10, op), each.isGreater) << each.op;
    }
    EXPECT_FALSE(QVChecker::checkValue(10, 10, 7));
}

TEST(QVChecker, CombinesConditionsAndSets) {
    using Group = QVConditionGroup;
    AtLevelTen player;
    // The group type says how the sets are combined, and the set type how the conditions within
    // one set are.
    const auto holds = [&](int8_t groupType, int8_t setType, const std::vector<Group::ConditionSet>& sets) {
        const auto group = engine::adopt(new Group(groupType, setType));
        for (const auto& conditions : sets) group->addConditionSet(conditions);
        return player.isSatisfy(group);
    };
    // At level 10 the first set fails as a whole, as 10 > 10 is false, but passes when one
    // condition is enough, as 10 >= 10 holds. The second passes whole: 10 >= 10 and 10 < 11.
    const auto wrong = set({{">=", 10}, {">", 10}}), right = set({{">=", 10}, {"<", 11}});
    EXPECT_TRUE(player.isSatisfy(nullptr));
    EXPECT_FALSE(holds(Group::Any, Group::All, {}));
    EXPECT_FALSE(holds(Group::Any, Group::All, {wrong}));
    EXPECT_TRUE(holds(Group::Any, Group::All, {wrong, right}));
    EXPECT_TRUE(holds(Group::Any, Group::Any, {wrong}));
    // Added sets come behind those the group has from the start. Those are still empty and count
    // as not satisfied, so a group that needs every set fails.
    EXPECT_FALSE(holds(Group::All, Group::All, {right})) << "the first sets are empty";

    const auto filled = engine::adopt(new Group(Group::All, Group::All));
    // Of the places -1 to 4 only three take the condition, as the text below shows; the others are
    // ignored. With the first sets filled, the group that needs every set now passes.
    for (int i = -1; i < 5; ++i) filled->setCondition(right[0], i);
    EXPECT_TRUE(player.isSatisfy(filled));
    EXPECT_EQ(filled->toString(), "[?(1) >= 10] AND [?(1) >= 10] AND [?(1) >= 10]");
}
