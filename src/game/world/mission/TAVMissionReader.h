#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "platform/engine/base/Ref.h"

class QVDataBlock;
class TAVMission;
class TAVMissionRewardSet;
class TAVMissionTarget;

/// Reads the file of all missions. When a count in the file is too large, the list ends with the data.
class TAVMissionReader {
public:
    using MissionList = std::vector<engine::Ref<TAVMission>>;

    static MissionList readFromBigfile(const std::string& path);
    static MissionList readFromRes(const std::string& path);  ///< A plain file, for self-checks.
    static MissionList readMissionListFromData(const uint8_t* bytes, uint32_t length);

    explicit TAVMissionReader(QVDataBlock& in) : m_in(in) {}
    MissionList readMissionList();
    engine::Ref<TAVMission> readMission();

private:
    std::vector<engine::Ref<TAVMissionTarget>> readMissionTargets();
    engine::Ref<TAVMissionRewardSet> readMissionReward();
    std::vector<int32_t> readItemData();  ///< Pairs of item and count.
    int32_t readFirstNPC();

    QVDataBlock& m_in;
};
