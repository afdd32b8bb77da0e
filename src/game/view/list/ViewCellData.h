#pragma once

#include "engine/gui/QVBaseCellData.h"
#include "engine/gui/QVCellDataGroup.h"
#include "platform/engine/base/Ref.h"

/// The data of a row that is shown by `View`, a view with a layout of its own. Derive from it, with the
/// record of the row:
///
///     class PanelCellTeamData : public ViewCellData<PanelCellTeam> {
///     public:
///         explicit PanelCellTeamData(TAVTeam* team) : m_team(team) {}
///
///     private:
///         void fill(PanelCellTeam* view) override { view->setTeam(*m_team); }
///
///         engine::Ref<TAVTeam> m_team;
///     };
///
/// The row gets a new view each time it comes into sight: what shall last is kept in the data, not in the
/// view.
template <class View>
class ViewCellData : public QVBaseCellData {
public:
    View* getCellNode() const { return m_cellNode; }  ///< Null until the row has been in sight.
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

    /// Called by the ListLayer for the rows that it lights.
    void setHighlighted(bool isHighlighted) {
        if (m_cellNode) m_cellNode->setHighlighted(isHighlighted);
    }

private:
    virtual View* createCellNode() { return View::createView(); }
    virtual void fill(View* view) = 0;

    engine::Ref<View> m_cellNode;
};
