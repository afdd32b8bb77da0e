#pragma once

#include <cstdint>
#include <string>

#include "platform/engine/base/Ref.h"

/// The player whose name was pressed in the chat.
class ChatLinkData : public engine::Object {
public:
    int linkType = 0;  ///< 0 for a player.
    int32_t playerId = 0;
    std::string playerName;

    /// The line with the name. It handles the menu, so it must stay, even when newer lines push it out.
    engine::Ref<engine::Object> row;
};
