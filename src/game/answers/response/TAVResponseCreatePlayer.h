#pragma once

#include "game/answers/TAVResponse.h"
#include "game/data/player/TAVPlayer.h"
#include "platform/engine/base/Ref.h"

/// A new character, or the reason why there is none.
class TAVResponseCreatePlayer : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    engine::Ref<TAVPlayer> player;
};
