#pragma once

#include <cstdint>

#include "game/world/condition/QVConditionGroup.h"

/// Checks whether conditions are true. A subclass supplies the values that the conditions compare.
class QVChecker {
public:
    virtual ~QVChecker() = default;

    bool isSatisfy(const QVConditionGroup* group);  ///< True for null.
    virtual bool isConditionSatisfy(const QVCondition* condition);
    virtual int32_t getValue(int32_t type) = 0;

    static bool checkValue(int32_t actual, int32_t expected, uint8_t op);

private:
    bool isSetSatisfy(const QVConditionGroup::ConditionSet& set, int8_t combineType);
    static bool getFlagResult(const std::vector<bool>& flags, int8_t combineType);
};
