#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/data/guild/TAVGuildBuilding.h"
#include "game/view/LayoutView.h"
#include "game/view/guild/PanelGuildBase.h"
#include "game/view/popup/PanelConfirmListener.h"

namespace engine {
class Button;
}
class PanelCellGuildBuildingTable;

/// The own guild: its data, its buildings, and buttons for its members. A player without a guild can found
/// one here.
class PanelMyGuild : public LayoutView<PanelMyGuild, PanelGuildBase>, public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "myGuild";
    static const LayoutBindings<PanelMyGuild> s_bindings;

    void refreshMyGuildView();  ///< Asks the server about the guild, if the player is in one.
    void refreshMyGuildView(
        const TAVGuild* guild,
        const std::vector<engine::Ref<TAVGuildBuilding>>& buildings);  ///< Shows the server's answer.
    void refreshGuildNotice(const std::string& notice) { showNotice(notice); }
    /// The player's title. A leader can't leave his guild.
    void setguildTitle(int title) { m_title = title; }

    void onLoadCompleted() override;
    void onEnter() override;
    void confrimOkPressed(PanelConfirm* dialog) override;  ///< The player wants to leave the guild.
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    void refreshInfoView(const TAVGuild& guild);
    void placeLeadersButtons();
    void showBuildings(const std::vector<engine::Ref<TAVGuildBuilding>>& buildings);

    void onEnterPressed();
    void onDonatePressed();
    void onQuitPressed();
    void onCreatePressed();
    void onAlterPressed();

    engine::Weak<engine::Layer> m_haveGuildLayer;
    engine::Weak<engine::Layer> m_noGuildLayer;
    engine::Weak<engine::Layer> m_tableLayer;
    engine::Weak<engine::Label> m_myPoints;
    engine::Weak<engine::Button> m_quit;
    engine::Weak<engine::Button> m_alter;
    engine::Weak<engine::Button> m_donate;
    engine::Weak<engine::Button> m_enter;
    engine::Weak<PanelCellGuildBuildingTable> m_table;
    int32_t m_guildID = 0;  // none
    int m_title = -1;       // the player's title in the server's last answer
};
