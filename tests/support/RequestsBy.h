#pragma once

#include <algorithm>

#include "game/net/TAVNetwork.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/testing/LogCapture.h"

/// How many requests of this kind `act` makes. The kind is the first number of a request. None is sent: the
/// client is offline from this call on.
template <class Act>
int requestsBy(int kind, const Act& act) {
    TAVNetwork::instance()->goOffline();
    const engine::LogCapture log;
    act();
    return static_cast<int>(std::ranges::count(
        log.texts(), engine::formatted("TAVNetwork::sendMsg: offline, request %d is dropped", kind)));
}
