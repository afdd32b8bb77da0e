#pragma once

#include "engine/gui/QVBaseCellData.h"
#include "engine/gui/QVCellDataGroup.h"
#include "platform/engine/base/Ref.h"

/// The data of a list row that is shown by a view with a layout of its own, `View`. Derive from it with the
/// record of the row:
///
///     class PanelCellRequestListData : public ViewCellData<PanelCellRequestList> {
///     public:
///         explicit PanelCellRequestListData(TAVReqData* request) : m_request(request) {}
///
///     private:
///         void fill(PanelCellRequestList* view) override { view->setData(m_request); }
///
/// The view is made anew each time the row comes into sight: what shall last belongs into the data.
template <class View>
class ViewCellData : public QVBaseCellData {
public:
    View* getCellNode() const { return m_cellNode; }  ///< The latest; null before the row was first in sight.
    void setCellNode(View* node) { m_cellNode = node; }

    engine::Size getCellSize() override { return View::ROW_SIZE; }

    void fillTableViewCell(engine::TableCell* cell) override {
        m_cellNode = createCellNode();
        if (!m_cellNode) return;
        fill(m_cellNode);
        cell->addChild(m_cellNode);
    }

    void onCellTouched(unsigned index) override { getGroup()->setSelectedIndex(static_cast<int>(index)); }

    void enable() override {
        if (m_cellNode) m_cellNode->enable();
    }
    void disable() override {
        if (m_cellNode) m_cellNode->disable();
    }

    /// As a row that its ListLayer lights.
    void setHighlighted(bool isHighlighted) {
        if (m_cellNode) m_cellNode->setHighlighted(isHighlighted);
    }

private:
    virtual View* createCellNode() { return View::createView(); }
    virtual void fill(View* view) = 0;

    engine::Ref<View> m_cellNode;
};
