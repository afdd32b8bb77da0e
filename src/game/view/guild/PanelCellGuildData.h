/*
 * Holds a guild for the list and fills its row from it.
 */
#pragma once

#include "game/data/guild/TAVGuildInfo.h"
#include "game/view/guild/PanelCellGuild.h"
#include "game/view/list/ViewCellData.h"

/// A guild in the list of all.
class PanelCellGuildData : public ViewCellData<PanelCellGuild> {
public:
    explicit PanelCellGuildData(TAVGuildInfo* guild) : m_guild(guild) {}

private:
    // Dereferences the guild, so it must not be null.
    void fill(PanelCellGuild* view) override { view->setGuild(*m_guild); }

    engine::Ref<TAVGuildInfo> m_guild;
};
