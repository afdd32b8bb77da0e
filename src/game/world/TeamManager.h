#pragma once

#include <cstdint>
#include <functional>
#include <map>
#include <vector>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

class TAVMember;
class TAVTeam;

/// The teams of the players on the map, by their ids.
class TeamManager : public engine::Object {
public:
    static TeamManager* instance();
    TeamManager();
    ~TeamManager() override;

    void addTeam(TAVTeam* team);  ///< Replaces a team with the same id.
    /// Teams that aren't in the list stay.
    void setTeamByList(const std::vector<engine::Ref<TAVTeam>>& teams);
    TAVTeam* getTeam(int32_t id);
    void removeTeam(int32_t id);
    /// Also tells the views that show a team.
    void changeMember(int32_t playerID, const std::function<void(TAVMember& member)>& change);
    void cleanup();
    int getTeamSize() const { return static_cast<int>(m_teams.size()); }

private:
    std::map<int32_t, engine::Ref<TAVTeam>> m_teams;
};
