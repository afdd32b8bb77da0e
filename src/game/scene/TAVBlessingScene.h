#pragma once

#include "game/scene/TAVBaseScene.h"

/// Donation and prayer.
class TAVBlessingScene : public TAVBaseScene {
public:
    void refreshBlessView(int page);  ///< 0 donation, 1 prayer.
};
