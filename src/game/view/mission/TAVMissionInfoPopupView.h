#pragma once

#include "game/view/mission/PanelMissionInfo.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "platform/engine/base/NodeCall.h"

class TAVMission;

/// Shows a mission to the player. The code that opens the popup sets what the OK button does. Every other way
/// to close the popup also ends the story that has opened it.
class TAVMissionInfoPopupView : public TAVBasePopupView, public PanelMissionInfoListener {
public:
    /// What the player agrees to with the OK button.
    struct Choice {
        int32_t missionID = 0;
        int32_t status = 0;  ///< The status that was given to `setMission`.
        int32_t op = 0;      ///< A TAVMsgMission::Op; 0 when no request is needed.
    };

    static TAVMissionInfoPopupView* create();  ///< Null without its layout.
    explicit TAVMissionInfoPopupView(PanelMissionInfo* content);

    /// NPC 0 stands for the NPC who gives the mission. The status is a TAVMissionManager::MissionStatus.
    void setMission(const TAVMission* mission, int32_t npcID, int32_t status);
    /// Replaces the buttons that `setMission` has chosen for the status.
    void setMode(MissionViewMode mode) { m_content->setMode(mode); }
    /// Called with the popup and a Choice.
    void setOnOkAction(const engine::NodeCall& action) { m_onOk = action; }

    // OK actions for missions that a team mate shares
    void sendAcceptMission();
    void sendCompleteMission();

    void onClose() override;
    void okPressed(PanelMissionInfo* view) override;
    void deletePressed(PanelMissionInfo* view) override;
    void seekPressed(PanelMissionInfo* view) override;

private:
    void removeViewFromParent();

    engine::Ref<PanelMissionInfo> m_content;
    engine::NodeCall m_onOk;
    Choice m_choice;
};
