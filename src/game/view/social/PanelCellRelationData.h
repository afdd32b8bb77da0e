/*
 * Ties one friend to a list row: the cell keeps a reference to the relation, and fill hands it to
 * the view. The relation must not be null, because fill and toString use it unchecked.
 */
#pragma once

#include "game/data/social/TAVPlayerRelation.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/social/PanelCellRelationView.h"

/// A friend in a list.
class PanelCellRelationData : public ViewCellData<PanelCellRelationView> {
public:
    explicit PanelCellRelationData(TAVPlayerRelation* relation) : m_relation(relation) {}

    TAVPlayerRelation* getRelation() const { return m_relation; }

    std::string toString() const override { return m_relation->toString(); }

private:
    void fill(PanelCellRelationView* view) override { view->setCellRelationData(*m_relation); }

    engine::Ref<TAVPlayerRelation> m_relation;
};
