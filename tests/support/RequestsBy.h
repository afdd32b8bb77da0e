#pragma once

#include <algorithm>

#include "platform/engine/base/Log.h"
#include "platform/engine/testing/LogCapture.h"

/// How often `act` asks the game server for something of this kind, the first number of a request. There is
/// no server.
template <class Act>
int requestsBy(int kind, const Act& act) {
    const engine::LogCapture log;
    act();
    return static_cast<int>(std::ranges::count(
        log.texts(),
        engine::formatted("TAVNetwork::sendMsg: no game server yet, request %d is dropped", kind)));
}
