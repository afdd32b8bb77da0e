/*
 * Shows another guild's card and sends a request to join it. Of the guild, setGuild stores just
 * the id for that request; the rest goes straight to the labels through showGuild.
 */
#include "game/view/guild/PanelCheckGuildInfo.h"

#include "game/data/guild/TAVGuild.h"
#include "game/net/requests/GuildRequests.h"
#include "game/view/popup/TAVBasePopupView.h"

const LayoutBindings<PanelCheckGuildInfo> PanelCheckGuildInfo::s_bindings = {
    labels<PanelCheckGuildInfo>(),
    handler("onBackPressed", &PanelCheckGuildInfo::onBackPressed),
    handler("onApplyPressed", &PanelCheckGuildInfo::onApplyPressed),
};

void PanelCheckGuildInfo::setGuild(const TAVGuild* guild) {
    if (!guild) return;
    m_guildID = guild->id;
    showGuild(*guild);
}

void PanelCheckGuildInfo::onBackPressed() {
    TAVBasePopupView::closeAround(this);
}

// The id is read before the popup closes. It is 0 until setGuild has been given a guild.
void PanelCheckGuildInfo::onApplyPressed() {
    GuildRequests::sendApplyToGuild(m_guildID);
    onBackPressed();
}
