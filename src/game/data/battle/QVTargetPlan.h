/*
 * Adds a target to a command and sends it right behind the type.
 */
#pragma once

#include "game/data/battle/QVPlan.h"

/// A command that aims at a position.
class QVTargetPlan : public QVPlan {
public:
    int8_t getTarget() const { return m_target; }
    void setTarget(int8_t position) { m_target = position; }

protected:
    QVTargetPlan(Type type, int8_t target) : QVPlan(type), m_target(target) {}
    std::vector<Field> getFields() override { return {{"m_target", &m_target}}; }

    // Protected because subclasses with more fields list its address in their own getFields.
    int8_t m_target;
};
