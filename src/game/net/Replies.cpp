/*
 * Hands news from the network to the game as queued actions: a status, or the controls decoded
 * from a reply.
 */
#include "game/net/Replies.h"

#include "game/data/TAVActionManager.h"
#include "game/net/TAVControlDecoder.h"
#include "game/net/TAVNetworkAction.h"
#include "game/net/TAVNetworkControlAction.h"
#include "game/net/response/TAVResponseSync.h"

void Replies::requestFares(NetStatus status, bool showLoading) {
    auto* action = new TAVNetworkAction(status);
    action->setShowLoading(showLoading);
    TAVActionManager::instance()->addAction(action);
}

bool Replies::replied(const uint8_t* payload, int length) {
    TAVControlDecoder::ControlList controls;
    // A null payload leaves the list empty, but an action is still queued.
    if (payload) TAVControlDecoder::decode(payload, length, controls);
    // Syncs update their time right here, before the action is even queued.
    for (const engine::Ref<TAVControl>& control : controls) {
        if (const auto* sync = dynamic_cast<TAVResponseSync*>(control.get())) sync->updateTS();
    }
    // This must be read before the move below, which takes the contents of the list.
    const bool saysSomething = !controls.empty();
    auto* action = new TAVNetworkControlAction;
    action->setControlArray(std::move(controls));
    TAVActionManager::instance()->addNetworkAction(action);
    return saysSomething;
}
