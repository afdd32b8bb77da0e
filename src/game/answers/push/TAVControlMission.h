/*
 * Holds one change to the player's missions, with the op telling which fields count. The fields
 * can be filled from a block or through the setters, and execute then applies them.
 */
#pragma once

#include "game/data/world/TAVPlayerMission.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

class TAVMissionInfoPopupView;
// Such an enum has int as its underlying type, so this declaration is enough to pass it by value
// below.
enum class MissionViewMode;

/// What has changed about the player's missions.
class TAVControlMission : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    // The parser treats ShareComplete as the highest op that carries an id, so a new op above it
    // needs a change there.
    enum Op : int16_t {
        Add = 1,
        Remove = 2,
        AddTarget = 4,
        SetTarget = 5,
        SetNext = 6,
        Reset = 7,
        ShareAccept = 8,
        ShareComplete = 9,
    };

    int16_t getOp() const { return m_op; }
    void setOp(int16_t op) { m_op = op; }
    int32_t getMissionID() const { return m_missionID; }
    void setMissionID(int32_t id) { m_missionID = id; }
    int16_t getTarget() const { return m_target; }
    void setTarget(int16_t target) { m_target = target; }
    int16_t getValue() const { return m_value; }
    void setValue(int16_t value) { m_value = value; }
    TAVPlayerMission* getMission() const { return m_mission; }
    void setMission(TAVPlayerMission* mission) { m_mission = mission; }

    int16_t m_op = 0;
    // Read only for Add, where m_missionID stays 0.
    engine::Ref<TAVPlayerMission> m_mission;
    int32_t m_missionID = 0;
    // Index of the target within the mission.
    int16_t m_target = 0;
    int16_t m_value = 0;

private:
    void handleAdd();
    void handleSetTarget();
    void handleShareAccept();
    void handleShareComplete();
    void share(MissionViewMode mode, void (TAVMissionInfoPopupView::*answer)()) const;
};
