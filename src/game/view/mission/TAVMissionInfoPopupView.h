#pragma once

#include "game/view/mission/PanelMissionInfo.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "platform/engine/base/NodeCall.h"

class TAVMission;

/// Tells the player of a mission. What its OK button does is up to whoever opens it. Every other way out of
/// it also ends the story that has opened it.
class TAVMissionInfoPopupView : public TAVBasePopupView, public PanelMissionInfoListener {
public:
    /// What the OK button stands for.
    struct Choice {
        int32_t missionID = 0;
        int32_t status = 0;  ///< As it was given.
        int32_t op = 0;      ///< A TAVMsgMission::Op; 0 when there is nothing to ask of the server.
    };

    static TAVMissionInfoPopupView* create();  ///< Null without its layout.
    explicit TAVMissionInfoPopupView(PanelMissionInfo* content);

    /// NPC 0 stands for whoever gives it. The status is a TAVMissionManager::MissionStatus.
    void setMission(const TAVMission* mission, int32_t npcID, int32_t status);
    /// In place of the buttons that fit the status.
    void setMode(MissionViewMode mode) { m_content->setMode(mode); }
    void setOnOkAction(const engine::NodeCall& action) { m_onOk = action; }  ///< With the popup and a Choice.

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
