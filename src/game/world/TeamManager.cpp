/*
 * Keeps the known teams in a map by ID and lets callers change a member wherever he appears in
 * them. Adding takes a reference, so a team lives at least as long as its entry.
 */
#include "game/world/TeamManager.h"

#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/player/OwnCharacter.h"
#include "game/data/social/TAVTeam.h"

// Both are defined here, where TAVTeam is complete.
TeamManager::TeamManager() = default;
TeamManager::~TeamManager() = default;

TeamManager* TeamManager::instance() {
    return OwnCharacter::part<TeamManager>();
}

void TeamManager::addTeam(TAVTeam* team) {
    if (team) m_teams[team->id] = team;
}

void TeamManager::setTeamByList(const std::vector<engine::Ref<TAVTeam>>& teams) {
    for (const engine::Ref<TAVTeam>& team : teams) addTeam(team);
}

TAVTeam* TeamManager::getTeam(int32_t id) {
    const auto found = m_teams.find(id);
    return found != m_teams.end() ? found->second.get() : nullptr;
}

void TeamManager::removeTeam(int32_t id) {
    m_teams.erase(id);
}

void TeamManager::changeMember(int32_t playerID, const std::function<void(TAVMember& member)>& change) {
    // The search doesn't stop at the first match, and each team with the player queues its own
    // action. The callback must not add or remove teams, since the map is being walked.
    for (const auto& [id, team] : m_teams) {
        TAVMember* member = team->getMember(playerID);
        if (!member) continue;
        change(*member);
        TAVActionManager::instance()->addAction(TAVActionType::TeamChanged);
    }
}

void TeamManager::cleanup() {
    m_teams.clear();
}
