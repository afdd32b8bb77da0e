#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Layer.h"

class TAVGuildMember;

/// The members of a guild.
class GuildMemberView : public engine::Layer {
public:
    void refreshGuildListView(const std::vector<engine::Ref<TAVGuildMember>>& members, int total,
                              bool reload);
};
