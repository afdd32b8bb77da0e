#pragma once

#include <string>

#include "platform/engine/base/Geometry.h"

namespace engine {
class Node;
class NodeLoader;
class TableView;
}  // namespace engine
class MultiColumnTableView;
class QVCellDataGroup;

/// Makes nodes from layout files, and lists from cell data.
class QVGUI {
public:
    static QVGUI* instance();

    /// The root of "game/gui/NAME.paneli", autoreleased; null when it can't be read. The loader makes the
    /// elements of the class `name`.
    engine::Node* createNodeFromFile(const std::string& name = "", engine::NodeLoader* loader = nullptr);

    /// A list that fills its parent, so that one needs its size first. The group must outlive it.
    engine::TableView* createTableView(engine::Node* parent, QVCellDataGroup* group,
                                       engine::Point position = {});
    /// A grid with as many columns as fit.
    MultiColumnTableView* createMultiColumnTableView(engine::Node* parent, QVCellDataGroup* group,
                                                     int columns);

private:
    QVGUI() = default;
};
