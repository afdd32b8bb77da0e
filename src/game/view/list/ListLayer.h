#pragma once

#include <algorithm>
#include <functional>
#include <limits>
#include <type_traits>
#include <utility>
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

/// A layer that shows records as a list, or side by side in a grid. Its window gives it the records, and
/// hears what is touched:
///
///     class PanelCellTeamTable : public ListLayer<PanelCellTeamData> {};
///
///     m_teams = addListTo<PanelCellTeamTable>(m_tableLayer, this);
///     m_teams->showRecords(teams, NullRecord::IsLeftOut);
///
///     void PanelTeamNew::cellSelected(QVCellDataGroup* group, QVBaseCellData*) {
///         m_teams->select(group->getSelectedIndex());
///     }
///
/// A row, its data (see ViewCellData) and its list are one subject, so they stand in one header:
/// `guild/PanelCellGuild.h` is a short one to begin with. Only rows that can be selected need `getID` and
/// `setHighlighted`, as in `team/PanelCellTeam.h`.
///
/// The list remembers which record is selected, so the window doesn't have to.
template <class CellData>
class ListLayer : public engine::Layer {
public:
    /// Of several columns, only as many show as fit.
    explicit ListLayer(int columns = 1) : m_columns(columns) {}

    // `createList` calls these two. Without it, call them when the layer has its size
    void initTable() {
        m_table = m_columns == 1
                      ? QVGUI::instance()->createTableView(this, &m_cellGroup)
                      : QVGUI::instance()->createMultiColumnTableView(this, &m_cellGroup, m_columns);
    }
    void setListener(QVCellDataGroupListener* listener) { m_cellGroup.setListener(listener); }  ///< Not kept.

    // ---- The rows, one for each record: a pointer, a Ref or a value. `arguments` are for the constructor of
    // the rows' data, behind the record.

    /// Replaces the rows, and scrolls to the first one.
    template <class Record, class... Arguments>
    void showRecords(const std::vector<Record>& records, NullRecord null, const Arguments&... arguments) {
        replaceRows(records, null, arguments...);
        reloadFromTheTop();
    }
    /// Replaces the rows, and doesn't scroll: for a list that changes while the player uses it.
    template <class Record, class... Arguments>
    void refreshRecords(const std::vector<Record>& records, NullRecord null, const Arguments&... arguments) {
        const float way = wayFromTheTop();
        replaceRows(records, null, arguments...);
        reloadFrom(way);
    }
    /// Adds rows below those that are there, and doesn't scroll.
    template <class Record, class... Arguments>
    void addRecords(const std::vector<Record>& records, NullRecord null, const Arguments&... arguments) {
        const float way = wayFromTheTop();
        appendRows(records, null, arguments...);
        reloadFrom(way);
    }
    virtual void reloadData() { reloadFrom(wayFromTheTop()); }  ///< The records have changed.

    /// How far the end of the list is above the lower edge of the layer, in points. At 0 the last row is in
    /// sight; at -100 the player has scrolled up by 100.
    float getOffset() const { return m_table ? m_table->contentOffset().y : 0; }
    void setOffset(float offset) {  ///< As far as the list goes.
        if (!m_table) return;
        const float top = m_table->minOffset().y;  // above 0 when all rows fit
        m_table->setContentOffset({0, std::clamp(offset, top, std::max(top, 0.f))});
    }

    CellData* getDataByIndex(int index) const {  ///< Null outside the list.
        return dynamic_cast<CellData*>(m_cellGroup.getDataByIndex(index));
    }
    /// The row of the record with this id, or NOWHERE. The data needs a `getID`.
    template <class ID>
    int rowOf(const ID& id) const {
        for (int i = 0; const CellData* row = getDataByIndex(i); ++i)
            if (row->getID() == id) return i;
        return NOWHERE;
    }
    static constexpr int NOWHERE = -1;

    // ---- The selected record. Its row is lit. When new records come, it stays selected if it is among them.
    // The data needs a `getID` and a `setHighlighted`.

    /// Selects the record in this row, and answers its data. Outside the list it selects nothing, and answers
    /// null.
    CellData* select(int index) {
        static_assert(HAS_IDS<CellData>, "other records would select something else");
        setHighlighted(m_selected, false);
        m_selected = index;
        lightInEachFrame([this] { setHighlighted(m_selected, true); });
        return getSelectedData();
    }
    void selectNothing() { select(NOWHERE); }
    /// Selects the first one if none is selected: for a window that always shows one.
    CellData* selectSomething() { return getSelectedData() ? getSelectedData() : select(0); }
    CellData* getSelectedData() const { return getDataByIndex(m_selected); }  ///< Null when none is.

    void lightEveryOtherRow() {  ///< From the first one on.
        lightInEachFrame([this] {
            for (int i = 0; i < m_cellGroup.getDataCount(); ++i) setHighlighted(i, i % 2 == 0);
        });
    }

    void update(float /*seconds*/) override { m_light(); }

protected:
    void reloadFromTheTop() { reloadFrom(0); }
    /// How far the player has scrolled.
    float wayFromTheTop() const { return m_table ? m_table->contentOffset().y - m_table->minOffset().y : 0; }
    void scrollTo(float wayFromTheTop) {  ///< As far as the list goes.
        if (m_table) setOffset(m_table->minOffset().y + wayFromTheTop);
    }
    void scrollToTheEnd() { scrollTo(std::numeric_limits<float>::infinity()); }

    int columns() const { return m_columns; }
    engine::TableView* table() const { return m_table; }  ///< Null before `initTable`.

    QVCellDataGroup m_cellGroup;

private:
    template <class Row>
    static constexpr bool HAS_IDS = requires(const Row& row) {
        row.getID();
    };

    template <class Record, class... Arguments>
    void replaceRows(const std::vector<Record>& records, NullRecord null, const Arguments&... arguments) {
        const engine::Ref<CellData> selected = getSelectedData();
        m_cellGroup.clearAllData();
        appendRows(records, null, arguments...);
        if constexpr (HAS_IDS<CellData>) m_selected = selected ? rowOf(selected->getID()) : NOWHERE;
    }

    template <class Record, class... Arguments>
    void appendRows(const std::vector<Record>& records, NullRecord null, const Arguments&... arguments) {
        for (const Record& record : records) {
            if (null != NullRecord::IsARow && isNull(record)) {
                if (null == NullRecord::EndsTheList) break;
                continue;
            }
            m_cellGroup.addData(engine::adopt(new CellData(record, arguments...)));
        }
    }
    template <class Record>
    static bool isNull(const Record& record) {
        if constexpr (std::is_convertible_v<Record, const void*>) return !record;
        return false;
    }

    void reloadFrom(float way) {
        if (!m_table) return;
        m_table->reloadData();
        scrollTo(way);
    }

    /// A row's view is made anew when it comes into sight, and fingers change it.
    void lightInEachFrame(std::function<void()> light) {
        m_light = std::move(light);  // not every list has rows that can be lit
        scheduleUpdate();
    }
    void setHighlighted(int index, bool isHighlighted) {
        if (CellData* row = getDataByIndex(index)) row->setHighlighted(isHighlighted);
    }

    int m_columns;
    int m_selected = NOWHERE;
    std::function<void()> m_light;
    engine::Weak<engine::TableView> m_table;
};

/// A list for this area of the view that it will be added to, ready to be filled. The listener hears what is
/// touched; it isn't kept. `arguments` is what the list's constructor takes.
template <class List, class... Arguments>
List* createList(const engine::Rect& area, QVCellDataGroupListener* listener = nullptr,
                 const Arguments&... arguments) {
    auto* list = engine::autoreleased(new List(arguments...));
    list->setContentSize(area.size);
    list->setPosition(area.origin);
    list->initTable();
    list->setListener(listener);
    return list;
}
/// As large as this place, but not in it yet: for a page of tabs.
template <class List, class... Arguments>
List* createList(const engine::Layer& place, QVCellDataGroupListener* listener = nullptr,
                 const Arguments&... arguments) {
    return createList<List>(engine::Rect({}, place.contentSize()), listener, arguments...);
}

/// A list in this area of the view.
template <class List>
List* addListTo(engine::Node& view, const engine::Rect& area, QVCellDataGroupListener* listener = nullptr) {
    auto* list = createList<List>(area, listener);
    view.addChild(list);
    return list;
}
/// A list that fills this place of a layout. Null without a place.
template <class List, class... Arguments>
List* addListTo(engine::Layer* place, QVCellDataGroupListener* listener = nullptr,
                const Arguments&... arguments) {
    if (!place) return nullptr;
    auto* list = createList<List>(*place, listener, arguments...);
    place->addChild(list);
    return list;
}
