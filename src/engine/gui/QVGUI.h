#pragma once

#include <string>

#include "platform/engine/base/Geometry.h"

namespace engine {
class Layer;
class Node;
class NodeLoader;
class TableView;
}  // namespace engine
class MultiColumnTableView;
class QVCellDataGroup;

/// Makes nodes from layout files and lists from cell data, and animates short messages.
class QVGUI {
public:
    static QVGUI* instance();

    /// The root of "game/gui/NAME.paneli", autoreleased; null when it can't be read. The loader makes the
    /// elements of the class `name`.
    engine::Node* createNodeFromFile(const std::string& name = "", engine::NodeLoader* loader = nullptr);

    /// A list that fills its parent: set the parent's size first.
    engine::TableView* createTableView(engine::Node* parent, QVCellDataGroup* group,
                                       engine::Point position = {});
    /// A grid with as many columns as fit.
    MultiColumnTableView* createMultiColumnTableView(engine::Node* parent, QVCellDataGroup* group,
                                                     int columns);

    // Short messages: they rise, stay for a moment and remove themselves. The last argument is spare.
    static void addNewToastEffect(engine::Node* node, float rise, float spare);
    static void addToastEffect(engine::Node* node, float rise, float spare);

    // These do nothing: the tree decides which node gets a touch first.
    static void setTouchPriority(engine::Node* /*node*/, int /*priority*/) {}
    static void setLayerToPopup(engine::Layer* /*layer*/) {}
    static void setLayerToNormal(engine::Layer* /*layer*/) {}

private:
    QVGUI() = default;
};
