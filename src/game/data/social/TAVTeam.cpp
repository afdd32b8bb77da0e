/*
 * Keeps a team's members and answers questions about them. Who leads is stored only as a flag in
 * the members, so the leader is found by a search and setLeader rewrites every flag. Reading a
 * team replaces the list and then marks the leader. The lookups expect that the list holds no
 * null.
 */
#include "game/data/social/TAVTeam.h"

#include <algorithm>

#include "engine/util/QVDataBlock.h"
#include "platform/engine/base/Log.h"

using engine::Ref;

namespace {

constexpr int kFullTeam = 5;

}  // namespace

bool TAVTeam::isFull() const {
    return getSize() == kFullTeam;
}

TAVMember* TAVTeam::getFirstMember() const {
    return members.empty() ? nullptr : members.front();
}

// The pointer is borrowed: the team's own reference may be the last one, so keep a Ref to use the
// member after his removal.
TAVMember* TAVTeam::getMember(int32_t playerId) const {
    const auto found = std::find_if(members.begin(), members.end(),
                                    [&](const Ref<TAVMember>& each) { return each->playerId == playerId; });
    return found == members.end() ? nullptr : *found;
}

TAVMember* TAVTeam::getLeader() const {
    const auto found = std::find_if(members.begin(), members.end(),
                                    [](const Ref<TAVMember>& each) { return each->isLeader(); });
    return found == members.end() ? nullptr : *found;
}

int32_t TAVTeam::getLeaderID() const {
    const TAVMember* leader = getLeader();
    return leader ? leader->playerId : -1;
}

// False, too, for a player who isn't in the team.
bool TAVTeam::isLeader(int32_t playerId) const {
    const TAVMember* member = getMember(playerId);
    return member && member->isLeader();
}

// Appends without clearing, so whatever the list already holds stays in front.
void TAVTeam::getMembers(std::vector<TAVMember*>& list) const {
    list.insert(list.end(), members.begin(), members.end());
}

void TAVTeam::getMembersWithoutModel(int32_t playerId, std::vector<TAVMember*>& list) const {
    std::copy_if(members.begin(), members.end(), std::back_inserter(list),
                 [&](const Ref<TAVMember>& each) { return each->playerId != playerId; });
}

// An id that matches no member leaves the team without a leader, and getLeaderID then gives -1.
void TAVTeam::setLeader(int32_t playerId) {
    for (const Ref<TAVMember>& member : members) {
        const bool leads = member->playerId == playerId;
        engine::log("DEBUG: model%d is leader flag=%d", member->playerId, leads);
        member->setLeader(leads);
    }
}

int TAVTeam::addMember(TAVMember* member) {
    // This must come before the lines below, which read the member's playerId.
    if (!member) return NobodyNew;
    // Tested before the duplicate check: adding one of five present members again gives Full, not
    // NobodyNew.
    if (isFull()) return Full;
    if (isMember(member->playerId)) return NobodyNew;
    members.push_back(member);
    return Added;
}

void TAVTeam::removeMember(int32_t playerId) {
    // For an unknown id getMember gives null, which matches no entry, so nothing is erased.
    // Removing the leader names no successor.
    const auto found = std::find(members.begin(), members.end(), getMember(playerId));
    if (found != members.end()) members.erase(found);
}

std::string TAVTeam::toString() {
    std::string text = engine::formatted("id=%d leader=%d memberSize=%d", id, getLeaderID(), getSize());
    for (const Ref<TAVMember>& member : members) text += "[" + member->toString() + "]";
    return text;
}

void TAVTeam::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    id = in.readInt();
    // The leader's id comes before the members, so it waits here until there is a list to mark.
    const int32_t leaderId = in.readInt();
    members = in.readObjectList<TAVMember>();
    engine::log("DEBUG: leaderID=%d", leaderId);
    setLeader(leaderId);
}
