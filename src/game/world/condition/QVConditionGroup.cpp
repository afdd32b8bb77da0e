/*
 * Reads condition groups from a data block and writes them as text. The byte order of the format
 * is fixed by the sequence of reads here, so each field has to be consumed even when its condition
 * is dropped.
 */
#include "game/world/condition/QVConditionGroup.h"

#include "engine/util/QVDataBlock.h"

using engine::adopt;
using engine::Ref;

namespace {

QVConditionGroup::ConditionSet readConditionSet(QVDataBlock& in) {
    QVConditionGroup::ConditionSet set;
    for (int left = in.readSignedByte(); left > 0 && in.canReadNext(); --left) {
        const int16_t type = in.readShort();
        const uint8_t op = in.readByte();
        const int32_t value = in.readInt();
        // Type 0 is an empty entry. It is skipped only after its operator and value have been
        // read, so that the next entry starts at the right place.
        if (type != 0) set.push_back(adopt(new QVCondition(type, op, value)));
    }
    return set;
}

}  // namespace

Ref<QVConditionGroup> QVConditionGroup::readConditionGroup(QVDataBlock& in) {
    const int8_t count = in.readSignedByte();
    // QVChecker takes null as satisfied, so data without sets restricts nothing.
    if (count == 0) return nullptr;
    auto group = adopt(new QVConditionGroup);
    for (int left = count; left > 0 && in.canReadNext(); --left) {
        const ConditionSet set = readConditionSet(in);
        // Sets that were read go behind the empty ones of a new group: the first has index
        // MAX_NUM_OF_GROUP.
        if (!set.empty()) group->addConditionSet(set);
    }
    return group;
}

void QVConditionGroup::setCondition(QVCondition* condition, int setIndex) {
    if (!condition || setIndex < 0 || static_cast<size_t>(setIndex) >= m_sets.size()) return;
    m_sets[static_cast<size_t>(setIndex)].push_back(condition);
}

std::string QVConditionGroup::toString() const {
    const char* separator = m_groupType == All ? " AND " : " OR ";
    std::string text;
    for (const ConditionSet& set : m_sets) {
        // Empty sets are left out, or the text would have separators with nothing between them.
        if (set.empty()) continue;
        if (!text.empty()) text += separator;
        text += conditionListToString(set);
    }
    return text;
}

std::string QVConditionGroup::conditionListToString(const ConditionSet& set) {
    std::string text;
    for (const Ref<QVCondition>& condition : set) text += "[" + condition->toString() + "]";
    return text;
}
