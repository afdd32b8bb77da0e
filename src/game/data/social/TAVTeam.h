#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/data/TAVIData.h"
#include "game/data/social/TAVMember.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

/// Up to five players who walk and fight together behind their leader.
class TAVTeam : public TAVIData, public engine::Object {
public:
    enum AddResult { Added = 0, Full = -2, NobodyNew = -3 };

    int getSize() const { return static_cast<int>(members.size()); }
    bool isFull() const;

    // Null, false or -1 when there is no such member.
    TAVMember* getFirstMember() const;
    TAVMember* getMember(int32_t playerId) const;
    TAVMember* getLeader() const;
    int32_t getLeaderID() const;
    bool isMember(int32_t playerId) const { return getMember(playerId) != nullptr; }
    bool isLeader(int32_t playerId) const;

    /// Adds the members to the list: all of them, or all but one.
    void getMembers(std::vector<TAVMember*>& list) const;
    void getMembersWithoutModel(int32_t playerId, std::vector<TAVMember*>& list) const;

    void setLeader(int32_t playerId);  ///< Then nobody else is the leader.
    int addMember(TAVMember* member);  ///< An AddResult.
    void removeMember(int32_t playerId);

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t id = 0;
    std::vector<engine::Ref<TAVMember>> members;
};
