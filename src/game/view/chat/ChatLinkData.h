#pragma once

#include <cstdint>
#include <string>

#include "platform/engine/base/Ref.h"

/// What the link of a name in the chat leads to.
class ChatLinkData : public engine::Object {
public:
    int linkType = 0;  ///< 0 for a player.
    int32_t playerId = 0;
    std::string playerName;

    engine::Ref<engine::Object> row;  ///< It answers the menu that this is about, however many lines follow.
};
