#pragma once

#include <cstdint>
#include <vector>

#include "game/scene/TAVBaseScene.h"
#include "platform/engine/base/Ref.h"

class GuildView;
class TAVGuild;
class TAVGuildBuilding;
class TAVGuildInfo;
class TAVGuildMember;

/// The guilds.
class TAVGuildScene : public TAVBaseScene {
public:
    bool getisRefreshMemberList();  ///< The next page of members begins the list anew.
    void setisRefreshMemberList(bool refresh);
    int8_t getObserverTittle();  ///< Of the member whose card is open.
    GuildView* getGuildView();
    void refreshMyGuildView(TAVGuild* guild, const std::vector<engine::Ref<TAVGuildBuilding>>& buildings);
    void refreshMyGuildView();
    void refreshCheckGuildInfoView(TAVGuild* guild);
    void refreshGuildListview(const std::vector<engine::Ref<TAVGuildInfo>>& guilds, int total);
    void refreshGuildApplyListview(const std::vector<engine::Ref<TAVGuildMember>>& applicants, int total);
};
