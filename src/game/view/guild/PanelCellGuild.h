/*
 * Defines the list of all guilds, from the table down to the row. The table takes the guild
 * records, the cell data holds a reference to one guild, and fill copies its values into a row
 * view.
 */
#pragma once

#include <cstdint>

#include "game/data/guild/TAVGuildInfo.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the list of all guilds. Its button asks the server about the guild.
class PanelCellGuild : public LayoutView<PanelCellGuild> {
public:
    static constexpr const char* LAYOUT = "cellGuild";
    // GuildListView also uses the height to work out its scroll offset.
    static constexpr engine::Size ROW_SIZE{480, 76};
    static const LayoutBindings<PanelCellGuild> s_bindings;

    void setGuild(const TAVGuildInfo& guild);

private:
    void onCheckPressed();

    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_rankAndName;
    int32_t m_guildID = 0;
};

class PanelCellGuildData : public ViewCellData<PanelCellGuild> {
public:
    explicit PanelCellGuildData(TAVGuildInfo* guild) : m_guild(guild) {}

private:
    // Needs a guild that isn't null; the table leaves null records out.
    void fill(PanelCellGuild* view) override { view->setGuild(*m_guild); }

    engine::Ref<TAVGuildInfo> m_guild;
};

class PanelCellGuildTable : public ListLayer<PanelCellGuildData> {
public:
    void updateCellGuildList(const std::vector<engine::Ref<TAVGuildInfo>>& guilds) {
        showRecords(guilds, NullRecord::IsLeftOut);
    }
};
