#pragma once

#include <cstdint>
#include <string>

#include "game/data/guild/TAVGuildBuilding.h"
#include "game/data/guild/TAVGuildBuildingModel.h"
#include "game/view/LayoutView.h"
#include "game/view/popup/PanelConfirmListener.h"

/// Shows what a building of the own guild does, and what its next level needs. During an upgrade, it also
/// shows the time that is left.
class PanelGuildBuildingInfo : public LayoutView<PanelGuildBuildingInfo>, public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "guildBuildingInfo";
    static const LayoutBindings<PanelGuildBuildingInfo> s_bindings;

    void setGuildBuildingView(TAVGuildBuilding* building);  ///< Null changes nothing.

    static std::string getTimeStr(int64_t millis);  ///< "1天1小时1分钟1秒". Parts that are 0 are left out.

    void onExit() override;
    void confrimOkPressed(PanelConfirm* dialog) override;  ///< Asks the server for the next level.
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    static std::string requirementsOf(const TAVGuildBuildingModel& level);

    void setStartTimeUI();
    void updateRamainTimeUI();

    void onUpgradePressed();
    void onBackPressed();

    engine::Weak<engine::Label> m_completionTime;
    engine::Weak<engine::Label> m_info;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_infoTitle;
    engine::Weak<engine::Label> m_requirement;
    engine::Weak<engine::Label> m_timeLabel;
    engine::Weak<engine::Label> m_upgradeReq;
    engine::Ref<TAVGuildBuilding> m_building;
    engine::Ref<TAVGuildBuildingModel> m_nextLevel;  // null at the highest level
    int64_t m_remaining = 0;                         // milliseconds until the upgrade is done
    bool m_hasFinished = false;  // the upgrade is done, but the guild window still shows the old level
};
