/*
 * Copies a guild's values into labels that the derived views have bound through labels(). The
 * notice takes an extra step, as it sits in a scroll view that must be resized to fit the text.
 */
#include "game/view/guild/PanelGuildBase.h"

#include <algorithm>

#include "game/data/guild/TAVGuild.h"

void PanelGuildBase::showGuild(const TAVGuild& guild) {
    setText(m_guildName, guild.name);
    setText(m_guildLevel, std::to_string(guild.level));
    setText(m_guildLively, std::to_string(guild.liveness));
    setText(m_woodCount, std::to_string(guild.wood));
    setText(m_stoneCount, std::to_string(guild.stone));
    setText(m_chairmanName, guild.masterName);
    setText(m_memberCount, std::to_string(guild.memberCount));
    // This label is bound to the layout name "money3Count", though the value is money1.
    setText(m_diamonds, std::to_string(guild.money1));
    showNotice(guild.notice);
}

void PanelGuildBase::showNotice(const std::string& notice) {
    setText(m_guildNotice, notice);
    if (!m_guildNotice || !m_noticeWindow) return;
    const engine::Size window = m_noticeWindow->viewSize();
    // Measured after the text is set, so it fits the new notice. A text 250 high in a window of
    // 100 gives 250; a text of 40 gives 100, which keeps a short notice at the top.
    const float height = std::max(window.height, m_guildNotice->contentSize().height);
    m_guildNotice->setPosition(0, height);
    m_noticeWindow->setContentSize({window.width, height});
    m_noticeWindow->setContentOffset(m_noticeWindow->minOffset());
}
