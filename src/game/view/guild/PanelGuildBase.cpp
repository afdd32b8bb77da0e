#include "game/view/guild/PanelGuildBase.h"

#include "game/data/guild/TAVGuild.h"

void PanelGuildBase::showGuild(const TAVGuild& guild) {
    setText(m_guildName, guild.name);
    setText(m_guildLevel, std::to_string(guild.level));
    setText(m_guildLively, std::to_string(guild.liveness));
    setText(m_woodCount, std::to_string(guild.wood));
    setText(m_stoneCount, std::to_string(guild.stone));
    setText(m_chairmanName, guild.masterName);
    setText(m_memberCount, std::to_string(guild.memberCount));
    setText(m_diamonds, std::to_string(guild.money1));
    showNotice(guild.notice);
}
