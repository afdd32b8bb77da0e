#pragma once

#include <cstdint>

#include "platform/engine/base/NodeCall.h"
#include "platform/engine/tree/Layer.h"

class TAVMission;

/// Tells of a mission, and takes or hands it in.
class TAVMissionInfoPopupView : public engine::Layer {
public:
    /// What the player wants; the data of the call for OK.
    struct Choice {
        int32_t missionID;
        int32_t status;
        int32_t op;  ///< A TAVMsgMission::Op; 0 when there is nothing to ask the server for.
    };

    static TAVMissionInfoPopupView* create();
    void setMission(TAVMission* mission, int32_t npcID, int32_t status);  ///< NPC 0: who gives it.
    void setMode(int mode);                                               ///< 3 accept, 4 complete.
    void setOnOkAction(const engine::NodeCall& action);                   ///< With the popup and a Choice.
    void setOnCloseAction(const engine::NodeCall& action);
    void sendAcceptMission();
    void sendCompleteMission();
};
