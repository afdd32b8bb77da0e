#pragma once

#include <cstdint>

#include "game/view/LayoutView.h"
#include "game/view/guild/PanelGuildBase.h"

/// Another guild's card. The player can ask to join.
class PanelCheckGuildInfo : public LayoutView<PanelCheckGuildInfo, PanelGuildBase> {
public:
    static constexpr const char* LAYOUT = "checkGuildInfo";
    static const LayoutBindings<PanelCheckGuildInfo> s_bindings;

    void setGuild(const TAVGuild* guild);  ///< Null changes nothing.

private:
    void onBackPressed();
    void onApplyPressed();

    int32_t m_guildID = 0;
};
