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

    void addData(QVBaseCellData* data);  ///< At the end; one that is there already stays where it is.
    void removeData(QVBaseCellData* data);
    void clearAllData();
    QVBaseCellData* getDataByIndex(int index) const;  ///< Null outside the list.
    int getDataCount() const { return static_cast<int>(m_data.size()); }

    /// Tells every row how to look. -1 selects none. A tap changes nothing here: the row's own
    /// `onCellTouched` does.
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
