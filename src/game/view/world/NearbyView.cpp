#include "game/view/world/NearbyView.h"

#include "engine/util/NotBuilt.h"

NearbyView* NearbyView::create() {
    notBuilt("NearbyView::create");
    return nullptr;
}

void NearbyView::setNearbyPlayerList(const std::vector<engine::Ref<TAVAroundInfo>>& /*players*/) {
    notBuilt("NearbyView::setNearbyPlayerList");
}
