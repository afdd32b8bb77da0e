/*
 * Holds the rows of a list and answers the table view's questions about them. The group keeps its
 * rows alive, while each row only points back weakly. Taps go to the row first and then to the
 * listener; scrolling goes straight to the listener. Callbacks may close the list, so the code
 * after them relies on local copies and weak pointers.
 */
#include "engine/gui/QVCellDataGroup.h"

#include <algorithm>

#include "engine/gui/QVCellDataGroupListener.h"
#include "platform/engine/base/Log.h"

using engine::Ref;
using engine::TableCell;

void QVCellDataGroup::addData(QVBaseCellData* data) {
    if (std::find(m_data.begin(), m_data.end(), data) != m_data.end()) return;
    m_data.push_back(data);
    data->m_group = this;
}

void QVCellDataGroup::removeData(QVBaseCellData* data) {
    // Before the erase, which may drop the last reference to the row.
    data->m_group = nullptr;
    std::erase(m_data, data);
}

void QVCellDataGroup::clearAllData() {
    for (const Ref<QVBaseCellData>& data : m_data) data->m_group = nullptr;
    m_data.clear();
}

QVBaseCellData* QVCellDataGroup::getDataByIndex(int index) const {
    return index >= 0 && index < getDataCount() ? m_data[static_cast<size_t>(index)].get() : nullptr;
}

// A negative index finds no row, so all rows are enabled. Selecting the same index again calls
// nothing.
void QVCellDataGroup::setSelectedIndex(int index) {
    if (index >= getDataCount()) {
        engine::log("[Error] QVCellDataGroup::setSelectedIndex, index out of bound");
        return;
    }
    if (index == m_selectedIndex) return;
    m_selectedIndex = index;
    QVBaseCellData* selected = getDataByIndex(index);
    if (selected) selected->disable();
    // `enable` must not add or remove rows, as that would break this loop.
    for (const Ref<QVBaseCellData>& data : m_data) {
        if (data != selected) data->enable();
    }
}

void QVCellDataGroup::setListener(QVCellDataGroupListener* listener) {
    m_listener = listener;
}

engine::Size QVCellDataGroup::tableCellSizeForIndex(engine::TableView*, int index) {
    QVBaseCellData* data = getDataByIndex(index);
    return data ? data->getCellSize() : sDefaultCellSize;
}

TableCell* QVCellDataGroup::tableCellAtIndex(engine::TableView* view, int index) {
    TableCell* cell = view->dequeueCell();
    if (!cell) cell = engine::autoreleased(new TableCell);
    // A reused cell still carries the content of another row.
    cell->removeAllChildren();
    if (QVBaseCellData* data = getDataByIndex(index)) data->fillTableViewCell(cell);
    return cell;
}

void QVCellDataGroup::tableCellTouched(engine::TableView*, TableCell* cell) {
    // This reference keeps the row alive even if its own `onCellTouched` removes it from the list.
    const Ref<QVBaseCellData> data = getDataByIndex(cell->index());
    if (!data) return;
    data->onCellTouched(static_cast<unsigned>(cell->index()));
    // The row may have closed the list. The listener may do so too: nothing is touched after it.
    if (data->getGroup() == this && m_listener) m_listener->cellSelected(this, data);
}

void QVCellDataGroup::scrollViewDidScroll(engine::ScrollView* view) {
    const engine::Weak<QVCellDataGroupListener> listener = m_listener;  // it may close the list
    // Both are read before the first callback, after which the view may be gone.
    const engine::Point offset = view->contentOffset(), maxOffset = view->maxOffset();
    if (listener) listener->scrollViewDidScroll(view, maxOffset, offset);
    if (listener && offset == maxOffset) listener->scrollEnd(offset);
}
