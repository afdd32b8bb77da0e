#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/social/PanelCellRelationData.h"

/// The player's friends, one below the other.
class PanelCellRelationTable : public ListLayer<PanelCellRelationData> {
public:
    void updateRelationList(const std::vector<engine::Ref<TAVPlayerRelation>>& friends) {
        refreshRecords(friends, NullRecord::EndsTheList);
    }
};
