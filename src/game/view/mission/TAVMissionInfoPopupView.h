#pragma once

#include <functional>

#include "platform/engine/tree/Layer.h"

class TAVMission;

/// Tells of a mission, and takes or hands it in.
class TAVMissionInfoPopupView : public engine::Layer {
public:
    static TAVMissionInfoPopupView* create();
    void setMission(TAVMission* mission, int missionID, int status);
    void setMode(int mode);  ///< 3 accept, 4 complete.
    void setOnOkAction(std::function<void()> action);
    void sendAcceptMission();
    void sendCompleteMission();
};
