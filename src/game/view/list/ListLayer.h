#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroup.h"
#include "engine/gui/QVGUI.h"
#include "libs/uiExtension/MultiColumnTableView.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

/// A layer that shows records as a list, or side by side in a grid. Each kind of list derives from it and
/// adds the operation that takes the records:
///
///     auto* requests = engine::autoreleased(new PanelCellRequestListTable);
///     requests->setContentSize(area);  // the list fills it
///     requests->initTable();
///     requests->setListener(this);
///     requests->updateReqList(all);
///     addChild(requests);
///
/// `CellData` holds the record of a row, see ViewCellData.
template <class CellData>
class ListLayer : public engine::Layer {
public:
    void initTable() {
        m_table = m_columns == 1
                      ? QVGUI::instance()->createTableView(this, &m_cellGroup)
                      : QVGUI::instance()->createMultiColumnTableView(this, &m_cellGroup, m_columns);
    }
    void setListener(QVCellDataGroupListener* listener) { m_cellGroup.setListener(listener); }  ///< Not kept.

    CellData* getDataByIndex(int index) const {  ///< Null outside the list.
        return dynamic_cast<CellData*>(m_cellGroup.getDataByIndex(index));
    }
    virtual void reloadData() {
        if (m_table) m_table->reloadData();
    }

protected:
    /// Of more than one column as many show as fit.
    explicit ListLayer(int columns = 1) : m_columns(columns) {}

    /// One row for each record, up to the first that is missing.
    template <class Record>
    void showRecords(const std::vector<Record*>& records) {
        m_cellGroup.clearAllData();
        for (Record* record : records) {
            if (!record) break;
            m_cellGroup.addData(engine::adopt(new CellData(record)));
        }
        reloadData();
    }

    void reloadFromTheTop() {
        if (!m_table) return;
        m_table->reloadData();
        m_table->setContentOffset({0, m_table->minOffset().y});
    }

    int columns() const { return m_columns; }

    QVCellDataGroup m_cellGroup;

private:
    int m_columns;
    engine::Weak<engine::TableView> m_table;
};
