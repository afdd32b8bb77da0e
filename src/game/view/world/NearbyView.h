#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Layer.h"

class TAVAroundInfo;

/// Who is nearby.
class NearbyView : public engine::Layer {
public:
    static NearbyView* create();
    void setNearbyPlayerList(const std::vector<engine::Ref<TAVAroundInfo>>& players);
};
