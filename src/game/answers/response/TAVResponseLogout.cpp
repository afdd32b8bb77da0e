/*
 * Ends the application through the director as soon as the logout reply is executed.
 */
#include "game/answers/response/TAVResponseLogout.h"

#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"

void TAVResponseLogout::execute() {
    engine::log("ResponseLogout::execute");
    engine::Director::instance()->end();
}
