#pragma once

#include "platform/engine/control/TableView.h"

/// A list whose rows hold several cells of one size: as many as fit side by side, spread over the width.
///
/// `reloadData` keeps the offset. To show the first row again, set the offset afterwards.
class MultiColumnTableView : public engine::TableView {
public:
    static MultiColumnTableView* create(engine::TableSource* source, const engine::Size& view,
                                        engine::Node* container = nullptr);

    void setColCount(int columns);  ///< A vertical view replaces this by the number that fits.

protected:
    int indexFromOffset(const engine::Point& offset) override;
    engine::Point offsetFromIndex(int index) override;
    void updateContentSize() override;

private:
    engine::Size cellSize() { return dataSource()->cellSizeForTable(this); }
    float columnWidth() const { return contentSize().width / static_cast<float>(m_columns); }

    int m_columns = 1;
};
