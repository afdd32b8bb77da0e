/*
 * Declares an action that keeps a question with several answers until it is executed; the base
 * class decides whether it can be shown.
 */
#pragma once

#include <string>

#include "game/view/story/IconString.h"
#include "game/view/story/StoryViewAction.h"
#include "platform/engine/base/NodeCall.h"

/// Lets the player choose: TAVGameEventHelper::showMCDialog.
class TAVShowMCViewAction : public StoryViewAction {
public:
    TAVShowMCViewAction(const std::string& name, const std::string& prompt, const TAVChoiceMenuParam& options,
                        const engine::NodeCall& onSelect, const engine::NodeCall& onClose);
};
