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
    virtual Size cellSizeForTable(TableView* view) = 0;  ///< The size of every cell, when all are equal.
    virtual Size tableCellSizeForIndex(TableView* view, int /*index*/) { return cellSizeForTable(view); }
    /// Returns a cell with the content of this row. Take one from `dequeueCell` and remove its old content,
    /// or make a new one. Called each time the row comes into view, so it must be quick.
    virtual TableCell* tableCellAtIndex(TableView* view, int index) = 0;
};

class TableDelegate : public ScrollDelegate {
public:
    /// Called after a tap: the finger went down and up on this cell, and neither finger nor cell moved in
    /// between.
    virtual void tableCellTouched(TableView* view, TableCell* cell) = 0;
};

/// A list that has cells only for the rows in view.
///
/// Rows lie one below the other, or side by side in a horizontal table. A subclass with another arrangement
/// overrides the three layout functions.
class TableView : public ScrollView {
public:
    /// Shows nothing before the first `reloadData`. The source isn't kept: once it is gone, the list stays
    /// as it is.
    static TableView* create(TableSource* source, const Size& view, Node* container = nullptr);

    void setDataSource(TableSource* source) { m_source = source; }
    TableSource* dataSource() const { return m_source; }
    void setDelegate(TableDelegate* delegate);                       ///< Not kept.
    void setFillTopDown(bool topDown) { m_fillsTopDown = topDown; }  ///< Row 0 at the top, as at first.

    /// Asks the source for everything again and rebuilds the rows in view at once. The list then shows row 0
    /// first; a subclass that overrides `updateContentSize` keeps the offset. A tap that has begun before
    /// selects nothing.
    void reloadData();

    /// A cell that has left the view, with its old content; null when there is none.
    TableCell* dequeueCell();

    bool onTouchBegan(Touch* touch) override;
    void onTouchMoved(Touch* touch) override;
    void onTouchEnded(Touch* touch) override;

protected:
    // The layout. Places are points of the content. y counts from the end where row 0 lies.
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
