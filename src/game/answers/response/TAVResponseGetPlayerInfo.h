#pragma once

#include "game/answers/TAVResponse.h"
#include "game/data/player/TAVPlayerInfo.h"
#include "platform/engine/base/Ref.h"

/// The card of another player.
class TAVResponseGetPlayerInfo : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    engine::Ref<TAVPlayerInfo> playerInfo;  ///< Null when the server knows no such player.
};
