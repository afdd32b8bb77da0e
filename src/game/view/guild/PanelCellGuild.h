#pragma once

#include <cstdint>

#include "game/view/LayoutView.h"

class TAVGuildInfo;

/// A row of the list of all guilds. Its button asks for all about the guild.
class PanelCellGuild : public LayoutView<PanelCellGuild> {
public:
    static constexpr const char* LAYOUT = "cellGuild";
    static constexpr engine::Size ROW_SIZE{480, 76};
    static const LayoutBindings<PanelCellGuild> s_bindings;

    void setGuild(const TAVGuildInfo& guild);

private:
    void onCheckPressed();

    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_rankAndName;
    int32_t m_guildID = 0;
};
