#pragma once

#include "platform/engine/tree/Layer.h"

class GuildMemberView;

/// The pages of the guild window.
class GuildView : public engine::Layer {
public:
    GuildMemberView* getMemberView();  ///< Null while another page shows.
};
