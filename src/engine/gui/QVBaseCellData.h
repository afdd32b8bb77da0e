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
    /// Puts the content into an empty cell. Called each time the row comes into view.
    virtual void fillTableViewCell(engine::TableCell* cell) = 0;
    virtual void onCellTouched(unsigned index) = 0;

    // When a row is selected, its `disable` is called, and `enable` of all other rows.
    virtual void enable() {}
    virtual void disable() {}

    virtual std::string toString() const { return ""; }

    QVCellDataGroup* getGroup() const { return m_group; }  ///< Null outside a list.

private:
    friend class QVCellDataGroup;

    engine::Weak<QVCellDataGroup> m_group;
};
