/*
 * Runs the update in the calling thread. The end is logged after a stop or a failure, too, as
 * `handlePatchList` simply returns early.
 */
#include "game/net/update/ResUpdateRunnable.h"

#include "game/net/update/TAVResLoader.h"
#include "platform/engine/base/Log.h"

void ResUpdateRunnable::run(const std::stop_token& stop) const {
    engine::log("ResUpdateRunnable: runable start");
    TAVResLoader::instance()->handlePatchList(stop);
    engine::log("ResUpdateRunnable: runable end");
}
