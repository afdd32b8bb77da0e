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

    void addTeam(TAVTeam* team);  ///< Takes the place of one with its id.
    void setTeamByList(const std::vector<engine::Ref<TAVTeam>>& teams);  ///< Those that aren't listed stay.
    TAVTeam* getTeam(int32_t id);
    void removeTeam(int32_t id);
    /// Whoever shows a team hears of it.
    void changeMember(int32_t playerID, const std::function<void(TAVMember& member)>& change);
    void cleanup();
    int getTeamSize() const { return static_cast<int>(m_teams.size()); }

private:
    std::map<int32_t, engine::Ref<TAVTeam>> m_teams;
};
