#pragma once

#include "game/data/guild/TAVMyGuildData.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

/// Somebody on the map has joined a guild, or left it.
class ControlSetGuild : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int32_t modelID = 0;
    engine::Ref<TAVMyGuildData> guild;  ///< Null when he has none now.
};
