/*
 * Turns a binary block of mission records into TAVMission objects. The static functions take the
 * bytes from the resource reader, a plain file or a caller's buffer, and hand them as a
 * QVDataBlock to a short-lived reader. That reader walks the block from front to back. Its methods
 * share one cursor, so each has to consume exactly the fields of its own record: the order of the
 * calls is the file format.
 */
#include "game/world/mission/TAVMissionReader.h"

#include <algorithm>
#include <memory>

#include "engine/resource/QVResourceReader.h"
#include "engine/util/QVDataBlock.h"
#include "game/world/mission/TAVMission.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/base/Log.h"

using engine::adopt;
using engine::Ref;

TAVMissionReader::MissionList TAVMissionReader::readFromBigfile(const std::string& path) {
    const auto in = QVResourceReader::instance()->readBlock(path);
    // A block that wasn't found and one with nothing to read are treated alike: a log line and an
    // empty list. The reader only borrows the block, which `in` keeps until the list is complete.
    if (in && in->canReadNext()) return TAVMissionReader(*in).readMissionList();
    engine::log("TAVMissionReader::readFromBigfile: not content from %s", path.c_str());
    return {};
}

TAVMissionReader::MissionList TAVMissionReader::readFromRes(const std::string& path) {
    size_t length = 0;
    // The array belongs to this function; unique_ptr releases it with delete[] on both ways out.
    const std::unique_ptr<unsigned char[]> bytes(engine::Files::read(path, "rb", length));
    if (length > 0) return readMissionListFromData(bytes.get(), static_cast<uint32_t>(length));
    engine::log("TAVMissionReader::readFromRes: not content from %s", path.c_str());
    return {};
}

TAVMissionReader::MissionList TAVMissionReader::readMissionListFromData(const uint8_t* bytes,
                                                                        uint32_t length) {
    QVDataBlock in(bytes, length);
    return TAVMissionReader(in).readMissionList();
}

TAVMissionReader::MissionList TAVMissionReader::readMissionList() {
    MissionList missions;
    // A count of zero or below gives an empty list without reading a record.
    for (int32_t left = m_in.readInt(); left > 0 && m_in.canReadNext(); --left)
        missions.push_back(readMission());
    return missions;
}

Ref<TAVMission> TAVMissionReader::readMission() {
    auto mission = adopt(new TAVMission);
    // One read per statement fixes the order of the reads. As arguments of a single call they
    // could run in any order, and the fields would get each other's bytes.
    mission->setID(m_in.readShort());
    mission->setName(m_in.readUTF8wL());
    mission->setDesc(m_in.readUTF8wL());
    mission->setCanShare(m_in.readBool());
    mission->setCanRepeat(m_in.readBool());
    mission->setCompleteType(m_in.readByte());
    mission->setMissionType(m_in.readSignedByte());
    mission->setNextMission(m_in.readShort());
    mission->setStartMap(m_in.readShort());
    mission->setCompleteMap(m_in.readShort());
    mission->setHelperReceive(m_in.readShort());
    mission->setHelperReturn(m_in.readShort());
    mission->setMissionTargets(readMissionTargets());
    mission->setMissionRewardSet(readMissionReward());
    mission->setMsgComplete(m_in.readUTF8wL());
    mission->setMsgNotComplete(m_in.readUTF8wL());
    mission->setMsgCompleteHint(m_in.readUTF8wL());
    mission->setMsgNotStart(m_in.readUTF8wL());
    mission->setMsgStart(m_in.readUTF8wL());
    // Two whole NPC lists follow each other here, first the one for the start, then the one for
    // the completion. Each call uses up one list.
    mission->setStartNPC(readFirstNPC());
    mission->setCompleteNPC(readFirstNPC());
    mission->setConditionGroup(QVConditionGroup::readConditionGroup(m_in));
    mission->setReqLevel(m_in.readShort());
    return mission;
}

std::vector<Ref<TAVMissionTarget>> TAVMissionReader::readMissionTargets() {
    std::vector<Ref<TAVMissionTarget>> targets;
    // This count is a short, while the count of missions is an int.
    for (int left = m_in.readShort(); left > 0 && m_in.canReadNext(); --left) {
        auto target = adopt(new TAVMissionTarget);
        target->setType(m_in.readShort());
        target->setTargetID(m_in.readInt());
        target->setTargetCount(m_in.readInt());
        target->setTargetMap(m_in.readShort());
        target->setTargetNPC(m_in.readShort());
        targets.push_back(target);
    }
    return targets;
}

Ref<TAVMissionRewardSet> TAVMissionReader::readMissionReward() {
    auto reward = adopt(new TAVMissionRewardSet);
    reward->setExp(m_in.readInt());
    reward->setMoney2(m_in.readInt());
    reward->setMoney3(m_in.readInt());
    // The vector is flat, so its size counts values: three items give 6, which setFixReward halves
    // again. With five items in the data all five are read, which keeps the cursor right, but the
    // reward set drops the fifth because it has only MAX_ITEMS slots.
    const std::vector<int32_t> forAll = readItemData();
    reward->setFixReward(forAll.data(), static_cast<int>(forAll.size()));
    const std::vector<int32_t> forJobs = readItemData();
    reward->setJobReward(forJobs.data(), static_cast<int>(forJobs.size()));
    return reward;
}

std::vector<int32_t> TAVMissionReader::readItemData() {
    std::vector<int32_t> pairs;
    for (int left = m_in.readShort(); left > 0 && m_in.canReadNext(); --left) {
        pairs.push_back(m_in.readInt());
        // The id takes an int in the data, the count just a byte. Both are pushed in the same
        // pass, so the vector's length stays even, as the reward set expects.
        pairs.push_back(m_in.readByte());
    }
    return pairs;
}

/// Reads a list of NPCs. Only the first one is used.
int32_t TAVMissionReader::readFirstNPC() {
    const int32_t count = m_in.readInt();
    // The cap keeps a damaged count from asking for a huge array: a count of 1000000 with 40
    // available asks for 40. The whole list is read although one entry is kept, because the next
    // field begins behind it.
    const std::vector<int32_t> npcs = m_in.readIntArray(std::min(count, m_in.available()));
    return npcs.empty() ? 0 : npcs.front();
}
