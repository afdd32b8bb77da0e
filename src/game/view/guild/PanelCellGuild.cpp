/*
 * Fills a row with a guild's rank, name and level. The row copies the id, which is all its button
 * needs to ask the server about the guild.
 */
#include "game/view/guild/PanelCellGuild.h"

#include "game/data/guild/TAVGuildInfo.h"
#include "game/net/requests/GuildRequests.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellGuild> PanelCellGuild::s_bindings = {
    member("levelLabel", &PanelCellGuild::m_level),
    member("rankAndNameLabel", &PanelCellGuild::m_rankAndName),
    handler("onCheckPressed", &PanelCellGuild::onCheckPressed),
};

void PanelCellGuild::setGuild(const TAVGuildInfo& guild) {
    m_guildID = guild.id;
    // Rank 3 and the name Wolf give "第3名: Wolf".
    setText(m_rankAndName, "第" + std::to_string(guild.rank) + "名: " + guild.name);
    setText(m_level, "Lv:" + std::to_string(guild.level));
}

void PanelCellGuild::onCheckPressed() {
    GuildRequests::sendGetOtherGuildInfo(m_guildID);
}
