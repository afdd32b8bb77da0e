#pragma once

#include <string>
#include <vector>

#include "engine/gui/LayoutBindings.h"
#include "game/view/PanelBase.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/text/Label.h"

class TAVGuild;

/// Shows the data of a guild. The page of the own guild and the card of another guild derive from this class.
class PanelGuildBase : public PanelBase {
protected:
    void showGuild(const TAVGuild& guild);
    void showNotice(const std::string& notice);  ///< Scrolls to the first line of a long notice.

    /// The bindings of this class's members, for the derived views.
    template <class View>
    static std::vector<LayoutBinding<View>> labels() {
        return {
            member("chairmanName", &PanelGuildBase::m_chairmanName),
            member("guildLevel", &PanelGuildBase::m_guildLevel),
            member("guildLively", &PanelGuildBase::m_guildLively),
            member("guildName", &PanelGuildBase::m_guildName),
            member("guildNotice", &PanelGuildBase::m_guildNotice),
            member("noticeWindow", &PanelGuildBase::m_noticeWindow),
            member("guildState", &PanelGuildBase::m_guildState),
            member("memberCount", &PanelGuildBase::m_memberCount),
            member("money3Count", &PanelGuildBase::m_diamonds),
            member("reminderText", &PanelGuildBase::m_reminderText),
            member("stoneCount", &PanelGuildBase::m_stoneCount),
            member("woodCount", &PanelGuildBase::m_woodCount),
        };
    }

private:
    engine::Weak<engine::Label> m_chairmanName;
    engine::Weak<engine::Label> m_guildLevel;
    engine::Weak<engine::Label> m_guildLively;
    engine::Weak<engine::Label> m_guildName;
    engine::Weak<engine::Label> m_guildNotice;
    engine::Weak<engine::ScrollView> m_noticeWindow;
    engine::Weak<engine::Label> m_memberCount;
    engine::Weak<engine::Label> m_diamonds;
    engine::Weak<engine::Label> m_stoneCount;
    engine::Weak<engine::Label> m_woodCount;
    // The texts of these come from the layout
    engine::Weak<engine::Label> m_guildState;
    engine::Weak<engine::Label> m_reminderText;
};
