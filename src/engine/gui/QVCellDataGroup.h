#pragma once

#include <vector>

#include "engine/gui/QVBaseCellData.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/control/TableView.h"

class QVCellDataGroupListener;

/// The rows of a list, in order, and which of them is selected. QVGUI makes the view that shows them; after a
/// change, the owner reloads that view.
class QVCellDataGroup : public engine::Object, public engine::TableSource, public engine::TableDelegate {
public:
    static constexpr engine::Size sDefaultCellSize{100, 50};  ///< Of a row without data.

    QVCellDataGroup() = default;
    QVCellDataGroup(const QVCellDataGroup&) = delete;  // a row has one group
    QVCellDataGroup& operator=(const QVCellDataGroup&) = delete;

    /// At the end. A row that is already in the list stays in its place.
    void addData(QVBaseCellData* data);
    void removeData(QVBaseCellData* data);
    void clearAllData();
    QVBaseCellData* getDataByIndex(int index) const;  ///< Null outside the list.
    int getDataCount() const { return static_cast<int>(m_data.size()); }

    /// Calls `enable` or `disable` of every row. -1 selects none. A tap doesn't select a row by itself: its
    /// `onCellTouched` has to call this.
    void setSelectedIndex(int index);
    int getSelectedIndex() const { return m_selectedIndex; }

    void setListener(QVCellDataGroupListener* listener);  ///< The owner; it isn't kept.

    // For the view
    int numberOfCellsInTableView(engine::TableView*) override { return getDataCount(); }
    engine::Size cellSizeForTable(engine::TableView* view) override { return tableCellSizeForIndex(view, 0); }
    engine::Size tableCellSizeForIndex(engine::TableView* view, int index) override;
    engine::TableCell* tableCellAtIndex(engine::TableView* view, int index) override;
    void tableCellTouched(engine::TableView* view, engine::TableCell* cell) override;
    void scrollViewDidScroll(engine::ScrollView* view) override;

private:
    std::vector<engine::Ref<QVBaseCellData>> m_data;
    int m_selectedIndex = -1;
    engine::Weak<QVCellDataGroupListener> m_listener;
};
