#pragma once

#include "platform/engine/base/Geometry.h"

namespace engine {
class ScrollView;
}
class QVBaseCellData;
class QVCellDataGroup;

/// Whoever owns a list, and wants to know what a finger does to it.
class QVCellDataGroupListener {
public:
    virtual ~QVCellDataGroupListener() = default;
    virtual void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) = 0;
    /// Each time the list moves and rests on its last row.
    virtual void scrollEnd(const engine::Point& /*offset*/) {}
    virtual void scrollViewDidScroll(engine::ScrollView* /*view*/, const engine::Point& /*maxOffset*/,
                                     const engine::Point& /*offset*/) {}
};
