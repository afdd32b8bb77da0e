/*
 * Shows a long list with cells for just the rows in view. reloadData measures the rows through the
 * source, sets the content size and calls contentMoved, which turns the visible window into a
 * range of rows, recycles cells outside it and asks the source for the missing ones. Layout
 * functions count from row 0; turned converts their places for the container. A touch remembers
 * its cell at the start and reports it at the end, unless a drag or a reload has cleared it.
 */
#include "platform/engine/control/TableView.h"

#include <algorithm>
#include <utility>

#include "platform/engine/input/Touch.h"

namespace engine {

TableView* TableView::create(TableSource* source, const Size& view, Node* container) {
    auto* created = new TableView;
    created->initWithView(view, container);
    created->setDataSource(source);
    return autoreleased(created);
}

void TableView::setDelegate(TableDelegate* delegate) {
    m_tableDelegate = delegate;
    ScrollView::setDelegate(delegate);
}

void TableView::reloadData() {
    if (!m_source) return;
    m_pressed = nullptr;
    // Emptying m_cells makes contentMoved ask the source again even for rows whose index stays in
    // view.
    for (const auto& [index, cell] : std::exchange(m_cells, {})) recycle(cell);
    measureRows();
    updateContentSize();
    contentMoved();
}

void TableView::measureRows() {
    const int count = m_source->numberOfCellsInTableView(this);
    m_sizes.clear();
    m_rowEnds.clear();
    float end = 0;
    for (int i = 0; i < count; ++i) {
        m_sizes.push_back(m_source->tableCellSizeForIndex(this, i));
        end += isHorizontal() ? m_sizes.back().width : m_sizes.back().height;
        m_rowEnds.push_back(end);
    }
}

// ---- The layout

int TableView::indexFromOffset(const Point& offset) {
    const float place = isHorizontal() ? offset.x : offset.y;
    // A row begins where the one before ends. With ends 50, 80 and 120, place 50 gives row 1, and
    // place 120 gives 3, one past the last row, so callers must limit the result.
    const auto row = std::upper_bound(m_rowEnds.begin(), m_rowEnds.end(), place);
    return static_cast<int>(row - m_rowEnds.begin());
}

Point TableView::offsetFromIndex(int index) {
    const float start = index > 0 ? m_rowEnds[index - 1] : 0;
    return isHorizontal() ? Point{start, 0} : Point{0, start};
}

void TableView::updateContentSize() {
    const float length = m_rowEnds.empty() ? 0 : m_rowEnds.back();
    // The view's size in units of the content: at scale 2, a view 300 wide shows 150 units.
    const Size window{viewSize().width / container()->scaleX(), viewSize().height / container()->scaleY()};
    setContentSize(isHorizontal() ? Size{length, window.height} : Size{window.width, length});
    setContentOffset({0, m_fillsTopDown ? minOffset().y : 0});
}

/// Turns the y of the layout into the y of the container, and back, for a thing of this height.
Point TableView::turned(const Point& place, float height) const {
    // With content 1000 high, a row of height 50 at 100 goes to 850; the same step takes 850 back
    // to 100.
    return m_fillsTopDown ? Point{place.x, contentSize().height - place.y - height} : place;
}

// ---- The rows in view

void TableView::contentMoved() {
    if (!m_source || m_sizes.empty()) return;
    const Transform toContent = container()->toParent().inverted();
    const auto indexAt = [&](float x, float y) {
        const int index = indexFromOffset(turned(toContent.apply(Point{x, y}), 0));
        // Beyond either end of the list the nearest row counts. The early return for an empty list
        // keeps the upper limit from being -1.
        return std::clamp(index, 0, rowCount() - 1);
    };
    const auto [width, height] = viewSize();
    const int first = indexAt(0, m_fillsTopDown ? height : 0);
    const int last = indexAt(width, m_fillsTopDown ? 0 : height);

    // First remove the rows that leave: the new rows use their cells again.
    std::vector<Ref<TableCell>> leaving;
    std::erase_if(m_cells, [&](const auto& row) {
        const bool leaves = row.first < first || row.first > last;
        // This reference keeps the cell alive between its removal from the map and recycle.
        if (leaves) leaving.push_back(row.second);
        return leaves;
    });
    for (TableCell* cell : leaving) recycle(cell);
    for (int i = first; i <= last && i < rowCount(); ++i) {
        if (!m_cells.contains(i)) showRow(i);
    }
}

/// A cell that is alone in its line gets the width of the whole line, so that it can be tapped everywhere.
void TableView::showRow(int index) {
    Size size = m_sizes[index];
    // Rows of a vertical list all start at x 0, so each is alone. This also asks for the index
    // after the last row, which an override of offsetFromIndex must be able to answer.
    const bool isAlone = offsetFromIndex(index).x == 0 && offsetFromIndex(index + 1).x == 0;
    if (isAlone) size.width = std::max(size.width, contentSize().width);
    const Ref<TableCell> cell = m_source->tableCellAtIndex(this, index);
    // The row stays out of m_cells, so the next contentMoved asks for it again.
    if (!cell) return;
    m_cells[index] = cell;
    cell->m_index = index;
    cell->setContentSize(size);
    cell->setPosition(turned(offsetFromIndex(index), size.height));
    container()->addChild(cell);
}

void TableView::recycle(TableCell* cell) {
    container()->removeChild(cell);
    cell->m_index = -1;
    m_spareCells.push_back(cell);
}

TableCell* TableView::dequeueCell() {
    if (m_spareCells.empty()) return nullptr;
    TableCell* cell = m_spareCells.back();
    // Without this, pop_back could drop the last reference before the caller gets the cell.
    cell->retain();
    m_spareCells.pop_back();
    return autoreleased(cell);
}

// ---- Taps

bool TableView::onTouchBegan(Touch* touch) {
    if (!ScrollView::onTouchBegan(touch)) return false;
    m_pressed = isDragging() ? nullptr : cellAt(touch->location());
    if (m_pressed) m_pressedAt = m_pressed->toWorldSpace({});
    return true;
}

void TableView::onTouchMoved(Touch* touch) {
    ScrollView::onTouchMoved(touch);
    if (isDragging()) m_pressed = nullptr;
}

void TableView::onTouchEnded(Touch* touch) {
    ScrollView::onTouchEnded(touch);
    // Clears the press before the delegate runs, while the local reference keeps the cell alive
    // even if the delegate reloads the table.
    const Ref<TableCell> cell = std::exchange(m_pressed, nullptr);
    if (cell && isTap(touch, cell) && m_tableDelegate) m_tableDelegate->tableCellTouched(this, cell);
}

bool TableView::isTap(const Touch* touch, const TableCell* cell) const {
    // The finger may rest while the list moves beneath it, so the cell's own place is compared
    // with the one from the start of the touch.
    const bool hasMoved = (cell->toWorldSpace({}) - m_pressedAt).length() > DragMotion::kTapRadius;
    return !hasLeftTapRadius(touch) && !hasMoved && cellAt(touch->location()) == cell;
}

TableCell* TableView::cellAt(const Point& world) const {
    for (const auto& [index, cell] : m_cells) {
        if (cell->isWithinReach(world)) return cell;
    }
    return nullptr;
}

}  // namespace engine
