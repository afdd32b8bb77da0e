/*
 * Reads a code and a text when the session ends, cleans the world and then moves to the logout
 * screen with the text. The code isn't used in execute.
 */
#include "game/answers/push/TAVControlLogout.h"

#include "engine/util/QVDataBlock.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlLogout::toString() {
    return "Logout " + TAVControl::toString();
}

void TAVControlLogout::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    code = in->readShort();
    text = in->readString();
}

void TAVControlLogout::execute() {
    log("TAVControlLogout::execute");
    CWorld::instance()->cleanWorld(false);
    TAVSceneManager::gotoLogoutError(text);
}
