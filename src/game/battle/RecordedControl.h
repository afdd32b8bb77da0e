#pragma once

#include "game/net/TAVControl.h"

class BattleAniPlay;

/// One of the controls that a recorded battle is made of.
class RecordedControl : public TAVControl {
public:
    virtual void playIn(BattleAniPlay& replay) const = 0;  ///< Hands over what it has read.
};
