#pragma once

#include "game/data/battle/QVTargetPlan.h"

/// A command that spends an item of the bag.
class QVItemPlan : public QVTargetPlan {
public:
    int16_t getBagPos() const { return m_bagPos; }  ///< -1 when the bag has no such item.
    void setBagPos(int16_t slot) { m_bagPos = slot; }
    int32_t getItemID() const { return m_itemID; }
    void setItemID(int32_t id) { m_itemID = id; }

protected:
    QVItemPlan(Type type, int8_t target, int16_t bagPos, int32_t itemID)
        : QVTargetPlan(type, target), m_bagPos(bagPos), m_itemID(itemID) {}
    std::vector<Field> getFields() override {
        return {{"m_target", &m_target}, {"m_bagPos", &m_bagPos}, {"m_itemID", &m_itemID}};
    }

private:
    int16_t m_bagPos;
    int32_t m_itemID;
};
