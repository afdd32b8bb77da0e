#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"
#include "game/data/login/TAVLoginInfo.h"
#include "game/data/login/TAVServerInfo.h"
#include "game/data/player/TAVPlayer.h"
#include "platform/engine/base/Ref.h"

/// The account is known in the region: its session, the game servers and its characters.
class TAVResponseRegionLogin : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    engine::Ref<TAVLoginInfo> loginInfo;
    std::vector<engine::Ref<TAVServerInfo>> serverList;
    std::vector<engine::Ref<TAVPlayer>> m_playerList;
};
