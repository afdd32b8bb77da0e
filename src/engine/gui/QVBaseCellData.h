#pragma once

#include <string>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/control/TableCell.h"

class QVCellDataGroup;

/// A row of a list, or a cell of a grid: what it shows, and what a tap does.
class QVBaseCellData : public engine::Object {
public:
    virtual engine::Size getCellSize() = 0;
    /// Each time it comes into view: the cell is empty.
    virtual void fillTableViewCell(engine::TableCell* cell) = 0;
    virtual void onCellTouched(unsigned index) = 0;

    // Another row is the selected one; this one is.
    virtual void enable() {}
    virtual void disable() {}

    virtual std::string toString() const { return ""; }

    QVCellDataGroup* getGroup() const { return m_group; }  ///< Null outside a list.

private:
    friend class QVCellDataGroup;

    engine::Weak<QVCellDataGroup> m_group;
};
