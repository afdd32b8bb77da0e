/*
 * Packs all parts of a dialog into the function that StoryViewAction::execute calls with the world
 * view as parent.
 */
#include "game/view/story/TAVShowDialogViewAction.h"

#include "game/data/TAVActionType.h"
#include "game/view/story/TAVGameEventHelper.h"

TAVShowDialogViewAction::TAVShowDialogViewAction(int32_t dialogType, int32_t icon, const std::string& name,
                                                 const std::string& message, const std::string& reply,
                                                 const engine::NodeCall& onSelect,
                                                 const engine::NodeCall& onClose)
    : StoryViewAction(TAVActionType::ShowDialog, [=](engine::Node* parent) {
          return TAVGameEventHelper::showDialog(parent, dialogType, icon, name, message, reply, onSelect,
                                                onClose);
      }) {}
