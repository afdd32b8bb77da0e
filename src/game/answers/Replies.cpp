/*
 * Turns network events into actions for `TAVActionManager`: status changes go to its ordinary
 * queue, replies to its network queue.
 */
#include "game/answers/Replies.h"

#include "game/answers/TAVControlDecoder.h"
#include "game/answers/TAVNetworkAction.h"
#include "game/answers/TAVNetworkControlAction.h"
#include "game/answers/response/TAVResponseSync.h"
#include "game/data/TAVActionManager.h"

void Replies::requestStatusChanged(NetStatus status, bool showLoading) {
    auto* action = new TAVNetworkAction(status);
    action->setShowLoading(showLoading);
    TAVActionManager::instance()->addAction(action);
}

bool Replies::replied(const uint8_t* payload, int length) {
    TAVControlDecoder::ControlList controls;
    if (payload) TAVControlDecoder::decode(payload, length, controls);
    for (const engine::Ref<TAVControl>& control : controls) {
        // Done at once, without waiting for the action to run.
        if (const auto* sync = dynamic_cast<TAVResponseSync*>(control.get())) sync->updateTS();
    }
    // Must be read before the list is moved away.
    const bool saysSomething = !controls.empty();
    // Queued even when the list is empty.
    auto* action = new TAVNetworkControlAction;
    action->setControlArray(std::move(controls));
    TAVActionManager::instance()->addNetworkAction(action);
    return saysSomething;
}
