/*
 * Fills a scrolling list with guild records, replacing nothing itself but handing the whole vector
 * to showRecords, with null records left out.
 */
#pragma once

#include "game/view/guild/PanelCellGuildData.h"
#include "game/view/list/ListLayer.h"

/// The list of all guilds.
class PanelCellGuildTable : public ListLayer<PanelCellGuildData> {
public:
    void updateCellGuildList(const std::vector<engine::Ref<TAVGuildInfo>>& guilds) {
        showRecords(guilds, NullRecord::IsLeftOut);
    }
};
