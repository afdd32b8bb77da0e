#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"
#include "game/data/guild/TAVGuild.h"
#include "game/data/guild/TAVGuildBuilding.h"
#include "game/data/guild/TAVGuildInfo.h"
#include "game/data/guild/TAVGuildMember.h"
#include "game/data/guild/TAVTerritory.h"
#include "platform/engine/base/Ref.h"

class TAVGuildScene;
class TAVGuildView;

/// A guild, a list of guilds, members or territories, or the result of an action in the guild.
class TAVResponseGuild : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t op = 0;  ///< A TAVMsgGuild::Op.
    engine::Ref<TAVGuild> guild;
    std::vector<engine::Ref<TAVGuildBuilding>> buildingList;
    std::vector<engine::Ref<TAVGuildInfo>> guildInfoList;
    std::vector<engine::Ref<TAVGuildMember>> memberList;
    std::vector<engine::Ref<TAVGuildMember>> applyList;
    std::vector<engine::Ref<TAVTerritory>> territoryList;
    int32_t totalCount = 0;  ///< Length of the whole list. The reply has one page of it.

private:
    void executeAnywhere();
    void executeInWindow(TAVGuildView& window);
    void executeInGuildScene(TAVGuildScene& scene);
};
