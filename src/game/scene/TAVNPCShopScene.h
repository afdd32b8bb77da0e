#pragma once

#include <vector>

#include "game/scene/TAVBaseScene.h"
#include "platform/engine/base/Ref.h"

class TAVShopItem;

/// The shop of an NPC.
class TAVNPCShopScene : public TAVBaseScene {
public:
    void updateShopList(const std::vector<engine::Ref<TAVShopItem>>& offers);
};
