/*
 * Evaluates a condition group in two levels: the conditions of each set are combined by the set
 * type, then the results of the sets by the group type. Each single condition goes through the
 * virtual isConditionSatisfy, which by default compares the subclass's getValue with the constant.
 */
#include "game/world/condition/QVChecker.h"

#include <algorithm>

bool QVChecker::isSatisfy(const QVConditionGroup* group) {
    // No group means no restriction. This differs from a group without sets, which is false.
    if (!group) return true;
    std::vector<bool> flags;
    // With All inside the sets and Any between them, the sets {true, false}, {true} and {} give
    // false, true and false, so the group is true.
    for (const auto& set : group->getConditionSets()) flags.push_back(isSetSatisfy(set, group->getSetType()));
    return getFlagResult(flags, group->getGroupType());
}

bool QVChecker::isSetSatisfy(const QVConditionGroup::ConditionSet& set, int8_t combineType) {
    std::vector<bool> flags;
    for (const auto& condition : set) flags.push_back(isConditionSatisfy(condition));
    return getFlagResult(flags, combineType);
}

bool QVChecker::getFlagResult(const std::vector<bool>& flags, int8_t combineType) {
    // Without this line, All would be true for an empty set, as no false is found in it.
    if (flags.empty()) return false;
    // Every combine type other than All works as Any.
    return combineType == QVConditionGroup::All ? std::ranges::find(flags, false) == flags.end()
                                                : std::ranges::find(flags, true) != flags.end();
}

bool QVChecker::isConditionSatisfy(const QVCondition* condition) {
    return condition && checkValue(getValue(condition->getType()), condition->getValue(), condition->getOp());
}

bool QVChecker::checkValue(int32_t actual, int32_t expected, uint8_t op) {
    switch (op) {
        case QVCondition::Equal:
            return actual == expected;
        case QVCondition::LessOrEqual:
            return actual <= expected;
        case QVCondition::GreaterOrEqual:
            return actual >= expected;
        case QVCondition::Less:
            return actual < expected;
        case QVCondition::Greater:
            return actual > expected;
        case QVCondition::NotEqual:
            return actual != expected;
        default:
            return false;
    }
}
