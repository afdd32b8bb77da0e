/*
 * Turns the opponents into rows and leaves out null ones, so that each record has an entry for
 * getID to read.
 */
#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/rank/PanelCellChallengeLadderData.h"

/// Whom the player can challenge.
class PanelCellChallengeLadderTable : public ListLayer<PanelCellChallengeLadderData> {
public:
    void updateChallengeLadderList(const std::vector<engine::Ref<TAVLadder>>& opponents) {
        showRecords(opponents, NullRecord::IsLeftOut);
    }
};
