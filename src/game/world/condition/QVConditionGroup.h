#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/world/condition/QVCondition.h"
#include "platform/engine/base/Ref.h"

class QVDataBlock;

/// Sets of conditions. They must be true before a branch of a story opens, or before a mission is offered.
///
/// An empty set is never true, and a new group has MAX_NUM_OF_GROUP empty sets. With `Any` as the group type
/// they don't matter. With `All`, the group can only be true when every set has been filled.
class QVConditionGroup : public engine::Object {
public:
    enum Combine : int8_t { Any = 1, All = 2 };
    using ConditionSet = std::vector<engine::Ref<QVCondition>>;

    static constexpr size_t MAX_NUM_OF_GROUP = 3;  ///< The empty sets of a new group.

    /// True when all conditions of any one set are true.
    QVConditionGroup() : QVConditionGroup(Any, All) {}
    QVConditionGroup(int8_t groupType, int8_t setType) : m_groupType(groupType), m_setType(setType) {}
    /// Reads the format that all files use: the number of sets, then for each set the number of its
    /// conditions and the conditions. Null when there are no sets.
    static engine::Ref<QVConditionGroup> readConditionGroup(QVDataBlock& in);

    void setCondition(QVCondition* condition, int setIndex);  ///< Adds it to a set that exists.
    void addConditionSet(const ConditionSet& set) { m_sets.push_back(set); }
    const std::vector<ConditionSet>& getConditionSets() const { return m_sets; }

    int8_t getGroupType() const { return m_groupType; }  ///< How the sets combine.
    void setGroupType(int8_t type) { m_groupType = type; }
    int8_t getSetType() const { return m_setType; }  ///< How the conditions of one set combine.
    void setSetType(int8_t type) { m_setType = type; }

    std::string toString() const;
    static std::string conditionListToString(const ConditionSet& set);

private:
    int8_t m_groupType;
    int8_t m_setType;
    std::vector<ConditionSet> m_sets = std::vector<ConditionSet>(MAX_NUM_OF_GROUP);
};
