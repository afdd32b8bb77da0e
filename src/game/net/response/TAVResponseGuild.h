/*
 * Gathers the guild replies in one class, with `op` telling them apart. The data members hold a
 * single guild or a list, so which of them mean something depends on the operation.
 */
#pragma once

#include <vector>

#include "game/data/TAVGuild.h"
#include "game/data/TAVGuildBuilding.h"
#include "game/data/TAVGuildInfo.h"
#include "game/data/TAVGuildMember.h"
#include "game/data/TAVTerritory.h"
#include "game/net/TAVResponse.h"
#include "platform/engine/base/Ref.h"

// A declaration is enough here, since the scene is only taken by reference.
class TAVGuildScene;

/// The guilds: one, many, their members, and what has been done there.
class TAVResponseGuild : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    // Each number is written out, so a name added in between doesn't shift the others.
    enum Op : int8_t {
        Create = 1,
        Dissolve = 2,
        Donate = 3,
        ModifyNotice = 4,
        MyGuild = 5,
        OtherGuild = 6,
        GuildList = 7,
        MemberList = 8,
        ApplyList = 9,
        Apply = 10,
        AcceptApply = 11,
        RejectApply = 12,
        Leave = 13,
        Kick = 14,
        ChangeTitle = 15,
        UpgradeBuilding = 16,
        BattleList = 17,
        Occupy = 18,
    };

    // Starts as 0, which is none of the values of Op.
    int8_t op = 0;
    engine::Ref<TAVGuild> guild;
    std::vector<engine::Ref<TAVGuildBuilding>> buildingList;
    std::vector<engine::Ref<TAVGuildInfo>> guildInfoList;
    std::vector<engine::Ref<TAVGuildMember>> memberList;
    std::vector<engine::Ref<TAVGuildMember>> applyList;
    std::vector<engine::Ref<TAVTerritory>> territoryList;
    int32_t totalCount = 0;  ///< Of the list that this is a page of.

private:
    void executeAnywhere();
    // Takes a reference, so it can only be called once a guild scene has been found;
    // `executeAnywhere` needs none.
    void executeInGuildScene(TAVGuildScene& scene);
};
