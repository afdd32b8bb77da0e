#pragma once

#include "platform/engine/tree/Scene.h"

/// The title of the game, where a player logs in and picks a character.
class TAVLoginScene : public engine::Scene {
public:
    void setShowNotice(bool show);  ///< The announcement opens as soon as it can.
    void showLoginView();           ///< For the game's own accounts.
};
