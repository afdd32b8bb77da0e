#pragma once

#include <algorithm>
#include <functional>
#include <vector>

#include "engine/gui/QVCellDataGroup.h"
#include "engine/gui/QVGUI.h"
#include "libs/uiExtension/MultiColumnTableView.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

/// What a list makes of a null among its records.
enum class NullRecord {
    EndsTheList,
    IsLeftOut,
    IsARow,  ///< An empty slot: the row's data takes the null.
};

/// A layer that shows records as a list, or side by side in a grid:
///
///     auto* requests = addListTo<ListLayer<PanelCellRequestListData>>(*this, kArea, this);
///     requests->showRecords(all, NullRecord::IsLeftOut);
///
/// `CellData` holds the record of a row, see ViewCellData. A list that several windows show has a class of
/// its own, with an operation that takes its records.
template <class CellData>
class ListLayer : public engine::Layer {
public:
    /// Of more than one column as many show as fit.
    explicit ListLayer(int columns = 1) : m_columns(columns) {}

    void initTable() {
        m_table = m_columns == 1
                      ? QVGUI::instance()->createTableView(this, &m_cellGroup)
                      : QVGUI::instance()->createMultiColumnTableView(this, &m_cellGroup, m_columns);
    }
    void setListener(QVCellDataGroupListener* listener) { m_cellGroup.setListener(listener); }  ///< Not kept.

    CellData* getDataByIndex(int index) const {  ///< Null outside the list.
        return dynamic_cast<CellData*>(m_cellGroup.getDataByIndex(index));
    }
    /// Highlights this row in place of the one before, whatever comes and goes. Outside the list: none.
    void select(int index) {
        setHighlighted(m_selected, false);
        m_selected = index;
        m_highlightSelected = [this] { setHighlighted(m_selected, true); };  // not every list has such rows
        scheduleUpdate();
    }
    CellData* getSelectedData() const { return getDataByIndex(m_selected); }  ///< Null when none is.

    // Where the list stands, as ScrollView counts: (0, 0) shows its end.
    engine::Point contentOffset() const { return m_table ? m_table->contentOffset() : engine::Point{}; }
    void setContentOffset(const engine::Point& offset) {
        if (m_table) m_table->setContentOffset(offset);
    }

    virtual void reloadData() {
        if (m_table) m_table->reloadData();
    }

    /// One row for each record, of a vector of pointers or of Refs.
    template <class Record>
    void showRecords(const std::vector<Record>& records, NullRecord null) {
        m_cellGroup.clearAllData();
        addRecords(records, null);
    }
    /// The same, but what the player has scrolled to stays in sight: for a list that changes as he uses it.
    template <class Record>
    void refreshRecords(const std::vector<Record>& records, NullRecord null) {
        const float way = m_table ? m_table->contentOffset().y - m_table->minOffset().y : 0;  // from the top
        showRecords(records, null);
        if (!m_table) return;
        const float top = m_table->minOffset().y;
        m_table->setContentOffset({0, std::clamp(top + way, top, std::max(top, 0.f))});
    }
    template <class Record>
    void addRecords(const std::vector<Record>& records, NullRecord null) {  ///< Below those that are there.
        for (const Record& record : records) {
            if (!record && null == NullRecord::EndsTheList) break;
            if (!record && null == NullRecord::IsLeftOut) continue;
            m_cellGroup.addData(engine::adopt(new CellData(record)));
        }
        reloadData();
    }

    /// A row's view is made anew when it comes into sight, and fingers change it.
    void update(float /*seconds*/) override { m_highlightSelected(); }

protected:
    void setHighlighted(int index, bool isHighlighted) {  ///< Of a row in sight, until its view goes.
        CellData* row = getDataByIndex(index);
        if (row && row->getCellNode()) row->getCellNode()->setHighlighted(isHighlighted);
    }
    void reloadFromTheTop() {
        if (!m_table) return;
        m_table->reloadData();
        m_table->setContentOffset({0, m_table->minOffset().y});
    }
    void scrollToTheEnd() {
        if (!m_table) return;
        const float top = m_table->minOffset().y;  // where a short list stays
        m_table->setContentOffset({0, std::max(0.f, top)});
    }

    int columns() const { return m_columns; }
    engine::TableView* table() const { return m_table; }  ///< Null before `initTable`.

    QVCellDataGroup m_cellGroup;

private:
    static constexpr int NOTHING = -1;

    int m_columns;
    int m_selected = NOTHING;
    std::function<void()> m_highlightSelected;
    engine::Weak<engine::TableView> m_table;
};

/// A list of this size in a layer, which tells the listener what is touched.
template <class List>
List* addListTo(engine::Layer& layer, const engine::Size& size, QVCellDataGroupListener* listener) {
    auto* list = engine::autoreleased(new List);
    list->setContentSize(size);
    list->initTable();
    list->setListener(listener);
    layer.addChild(list);
    return list;
}
/// The same over the whole of its place in a layout. Null without a place.
template <class List>
List* addListTo(engine::Layer* place, QVCellDataGroupListener* listener) {
    return place ? addListTo<List>(*place, place->contentSize(), listener) : nullptr;
}
