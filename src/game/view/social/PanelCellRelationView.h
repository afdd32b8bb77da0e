/*
 * Holds the three parts of the friends list: the row view, the cell data that fills it, and the
 * table that stacks the cells. The data keeps the relation, and the view only receives it while
 * being filled.
 */
#pragma once

#include "game/data/social/TAVPlayerRelation.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the list of the player's friends.
class PanelCellRelationView : public LayoutView<PanelCellRelationView> {
public:
    static constexpr const char* LAYOUT = "cellRelation";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellRelationView> s_bindings;

    void setCellRelationData(const TAVPlayerRelation& relation);

private:
    // The row does not own its widgets. The names that fill these members are in s_bindings.
    engine::Weak<engine::Sprite> m_flagIcon;
    engine::Weak<engine::Label> m_levelLabel;
    engine::Weak<engine::Label> m_nameLabel;
};

class PanelCellRelationData : public ViewCellData<PanelCellRelationView> {
public:
    // The relation must not be null, since fill and toString dereference it.
    explicit PanelCellRelationData(TAVPlayerRelation* relation) : m_relation(relation) {}

    TAVPlayerRelation* getRelation() const { return m_relation; }

    std::string toString() const override { return m_relation->toString(); }

private:
    void fill(PanelCellRelationView* view) override { view->setCellRelationData(*m_relation); }

    engine::Ref<TAVPlayerRelation> m_relation;
};

class PanelCellRelationTable : public ListLayer<PanelCellRelationData> {};
