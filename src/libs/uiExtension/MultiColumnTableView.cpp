/*
 * Lays out equal cells in a grid and translates between a cell's index and its place.
 * updateContentSize fixes the number of columns and the content width; offsetFromIndex and
 * indexFromOffset both derive the column width from these, so they agree only after it has run.
 */
#include "libs/uiExtension/MultiColumnTableView.h"

#include <algorithm>
#include <cmath>

using engine::Point;
using engine::Size;

MultiColumnTableView* MultiColumnTableView::create(engine::TableSource* source, const Size& view,
                                                   engine::Node* container) {
    auto* table = engine::autoreleased(new MultiColumnTableView);
    if (!table->initWithView(view, container)) return nullptr;
    // The source must be in place before the size is computed, which asks it for the cell size and
    // the number of cells.
    table->setDataSource(source);
    table->updateContentSize();
    return table;
}

void MultiColumnTableView::setColCount(int columns) {
    // At least 1, because the number of columns is a divisor throughout.
    m_columns = std::max(columns, 1);
    if (direction() == engine::ScrollDirection::Both) updateContentSize();
}

void MultiColumnTableView::updateContentSize() {
    const Size cell = cellSize();
    // The view's size in the container's own units: at a scale of 0.5, a view 300 wide shows 600.
    const Size visible{viewSize().width / container()->scaleX(), viewSize().height / container()->scaleY()};
    if (direction() == engine::ScrollDirection::Vertical) {
        m_columns = std::max(static_cast<int>(visible.width / cell.width), 1);
    }
    const auto columns = static_cast<float>(m_columns);
    // Rounded up, so a last row that is partly filled gets its full height: 10 cells in 4 columns
    // need 3 rows.
    const float rows = std::ceil(static_cast<float>(dataSource()->numberOfCellsInTableView(this)) / columns);
    setContentSize({std::max(columns * cell.width, visible.width), rows * cell.height});
}

Point MultiColumnTableView::offsetFromIndex(int index) {
    const Size cell = cellSize();
    const float width = columnWidth();
    // Each cell is centred in its column. With a content width of 640 and cells 150 wide there are
    // 4 columns of 160, so index 6 is in column 2 of row 1, at x = 2 * 160 + 5 = 325.
    return {static_cast<float>(index % m_columns) * width + (width - cell.width) / 2,
            static_cast<float>(index / m_columns) * cell.height};
}

int MultiColumnTableView::indexFromOffset(const Point& offset) {
    const Size cell = cellSize();
    const float width = columnWidth();
    // Undoes the centring first: x = 325 gives (325 - 5) / 160 = 2, and row 1 adds 4, which is
    // index 6 again.
    const int column = static_cast<int>((offset.x - (width - cell.width) / 2) / width);
    return column + static_cast<int>(offset.y / cell.height) * m_columns;
}
