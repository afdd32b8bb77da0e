/*
 * Declares an action that carries everything a spoken line needs, from speaker to callbacks, until
 * it is executed. It adds only a constructor, and StoryViewAction does the rest.
 */
#pragma once

#include <cstdint>
#include <string>

#include "game/view/story/StoryViewAction.h"
#include "platform/engine/base/NodeCall.h"

/// Lets somebody speak: TAVGameEventHelper::showDialog.
class TAVShowDialogViewAction : public StoryViewAction {
public:
    TAVShowDialogViewAction(int32_t dialogType, int32_t icon, const std::string& name,
                            const std::string& message, const std::string& reply,
                            const engine::NodeCall& onSelect, const engine::NodeCall& onClose);
};
