#pragma once

#include "platform/engine/base/Geometry.h"

namespace engine {
class ScrollView;
}
class QVBaseCellData;
class QVCellDataGroup;

/// For the owner of a list: it is told of taps and scrolling.
class QVCellDataGroupListener {
public:
    virtual ~QVCellDataGroupListener() = default;
    virtual void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) = 0;
    /// Called each time the list moves to its end, where the last row shows.
    virtual void scrollEnd(const engine::Point& /*offset*/) {}
    virtual void scrollViewDidScroll(engine::ScrollView* /*view*/, const engine::Point& /*maxOffset*/,
                                     const engine::Point& /*offset*/) {}
};
