/*
 * Wraps the page about a guild in a middle-sized popup with a fixed title, and hands the guild on
 * to that page.
 */
#pragma once

#include "game/view/guild/PanelCheckGuildInfo.h"
#include "game/view/popup/PagePopup.h"

/// All about another guild.
class TAVCheckGuildInfoPopupView : public PagePopup<TAVCheckGuildInfoPopupView, PanelCheckGuildInfo> {
public:
    TAVCheckGuildInfoPopupView() : PagePopup(PopupType::Middle, "查看公会") {}

    void setGuild(const TAVGuild* guild) { getPage()->setGuild(guild); }
};
