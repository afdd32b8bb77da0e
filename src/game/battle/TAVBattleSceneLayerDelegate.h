#pragma once

#include <cstdint>

/// Decides what happens on the stage of a battle.
class TAVBattleSceneLayerDelegate {
public:
    virtual ~TAVBattleSceneLayerDelegate() = default;
    virtual bool canUpdateAnimation() = 0;            ///< Whether the round may go on in this frame.
    virtual void targetChanged(int8_t position) = 0;  ///< The player has tapped this position.
};
