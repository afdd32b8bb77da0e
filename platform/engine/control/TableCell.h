#pragma once

#include "platform/engine/tree/Node.h"

namespace engine {

/// The place of one row or grid cell in a table; the source puts the content into it. Made with `new`.
class TableCell : public Node {
public:
    int index() const { return m_index; }  ///< -1 while it isn't in the table.

private:
    friend class TableView;

    int m_index = -1;
};

}  // namespace engine
