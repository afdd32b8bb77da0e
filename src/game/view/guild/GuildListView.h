#pragma once

#include "game/view/guild/GuildPage.h"
#include "game/view/guild/PanelCellGuild.h"

/// All guilds, the first in rank on top.
class GuildListView : public GuildPage<PanelCellGuildTable> {
public:
    GuildListView();

    void refreshGuildListView(const std::vector<engine::Ref<TAVGuildInfo>>& page);

    void onEnter() override;

private:
    std::vector<engine::Ref<TAVGuildInfo>> m_guilds;
};
