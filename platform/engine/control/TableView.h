#pragma once

#include <map>
#include <vector>

#include "platform/engine/control/ScrollView.h"
#include "platform/engine/control/TableCell.h"

namespace engine {

class TableView;

/// What a table shows. Rows count from 0.
class TableSource {
public:
    virtual ~TableSource() = default;
    virtual int numberOfCellsInTableView(TableView* view) = 0;
    virtual Size cellSizeForTable(TableView* view) = 0;  ///< Of all cells of a grid.
    virtual Size tableCellSizeForIndex(TableView* view, int /*index*/) { return cellSizeForTable(view); }
    /// The filled cell: one from `dequeueCell`, emptied first, or a new one. Asked each time the row comes
    /// into view, so it must be quick.
    virtual TableCell* tableCellAtIndex(TableView* view, int index) = 0;
};

class TableDelegate : public ScrollDelegate {
public:
    /// A tap: the finger came down and was lifted on this cell, and nothing moved in between.
    virtual void tableCellTouched(TableView* view, TableCell* cell) = 0;
};

/// A list that has cells only for the rows in view.
///
/// Rows lie one below the other, in a horizontal table side by side. Another arrangement overrides the three
/// layout calls.
class TableView : public ScrollView {
public:
    /// Shows nothing before the first `reloadData`. The source isn't kept: once it is gone, the list stays
    /// as it is.
    static TableView* create(TableSource* source, const Size& view, Node* container = nullptr);

    void setDataSource(TableSource* source) { m_source = source; }
    TableSource* dataSource() const { return m_source; }
    void setDelegate(TableDelegate* delegate);                       ///< Not kept.
    void setFillTopDown(bool topDown) { m_fillsTopDown = topDown; }  ///< Row 0 at the top, as at first.

    /// Asks the source for everything again and rebuilds the rows in view at once. The list then stands at
    /// row 0, unless a subclass arranges the cells: that keeps its offset. A tap in progress selects nothing.
    void reloadData();

    /// A cell that has left the view, with the content it had; null when there is none.
    TableCell* dequeueCell();

    bool onTouchBegan(Touch* touch, Event* event) override;
    void onTouchMoved(Touch* touch, Event* event) override;
    void onTouchEnded(Touch* touch, Event* event) override;

protected:
    // The layout. Places are points of the content with y counted from the top, where row 0 lies.
    virtual int indexFromOffset(const Point& offset);  ///< May lie outside the rows.
    virtual Point offsetFromIndex(int index);          ///< The cell's corner nearest to the origin.
    virtual void updateContentSize();

    void contentMoved() override;

private:
    bool isHorizontal() const { return direction() == ScrollDirection::Horizontal; }
    int rowCount() const { return static_cast<int>(m_sizes.size()); }
    void measureRows();
    Point turned(const Point& place, float height) const;

    void showRow(int index);
    void recycle(TableCell* cell);

    TableCell* cellAt(const Point& world) const;
    bool isTap(const Touch* touch, const TableCell* cell) const;

    Weak<TableSource> m_source;
    Weak<TableDelegate> m_tableDelegate;
    bool m_fillsTopDown = true;

    // As the source gave them at the last reload.
    std::vector<Size> m_sizes;
    std::vector<float> m_rowEnds;  // along the list

    std::map<int, Ref<TableCell>> m_cells;  // in view, by row
    std::vector<Ref<TableCell>> m_spareCells;
    Ref<TableCell> m_pressed;  // by the touch in progress, or by the last one
    Point m_pressedAt;
};

}  // namespace engine
