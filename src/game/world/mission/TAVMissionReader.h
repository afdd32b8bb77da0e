#pragma once

#include <string>
#include <vector>

#include "platform/engine/base/Ref.h"

class QVConditionGroup;
class QVDataBlock;
class TAVMission;
class TAVMissionRewardSet;
class TAVMissionTarget;

/// Reads the file of all missions. A count in it that promises more than there is ends with the data.
class TAVMissionReader {
public:
    using MissionList = std::vector<engine::Ref<TAVMission>>;

    static MissionList readFromBigfile(const std::string& path);
    static MissionList readFromRes(const std::string& path);  ///< A plain file, for self-checks.

    explicit TAVMissionReader(QVDataBlock& in) : m_in(in) {}
    MissionList readMissionList();
    engine::Ref<TAVMission> readMission();

private:
    std::vector<engine::Ref<TAVMissionTarget>> readMissionTargets();
    engine::Ref<TAVMissionRewardSet> readMissionReward();
    int32_t readFirstNPC();

    QVDataBlock& m_in;
};
