#pragma once

#include "platform/engine/tree/Layer.h"

/// The territories that guilds fight for.
class GuildBattleView : public engine::Layer {
public:
    static GuildBattleView* create();  ///< Null when it can't be made.
};
