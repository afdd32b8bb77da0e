/*
 * Packs a question and its answers into the function that StoryViewAction::execute calls with the
 * world view.
 */
#include "game/view/story/TAVShowMCViewAction.h"

#include "game/data/TAVActionType.h"
#include "game/view/story/TAVGameEventHelper.h"
#include "platform/engine/base/Log.h"

TAVShowMCViewAction::TAVShowMCViewAction(const std::string& name, const std::string& prompt,
                                         const TAVChoiceMenuParam& options, const engine::NodeCall& onSelect,
                                         const engine::NodeCall& onClose)
    : StoryViewAction(TAVActionType::ShowDialog, [=](engine::Node* parent) {
          const bool isShown =
              TAVGameEventHelper::showMCDialog(parent, name, prompt, options, onSelect, onClose);
          engine::log("TAVShowMCViewAction::execute");
          return isShown;
      }) {}
