/*
 * Carries out the player's answer to a lost connection: OK wakes the network before the world and
 * the event manager hear of it, and cancel cleans the world before the login scene opens.
 */
#include "game/net/TAVNetworkActionListener.h"

#include "game/event/TAVGameEventManager.h"
#include "game/net/TAVNetwork.h"
#include "game/scene/TAVSceneManager.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/base/Ref.h"

TAVNetworkActionListener* TAVNetworkActionListener::instance() {
    static const auto listener = engine::adopt(new TAVNetworkActionListener);
    return listener;
}

void TAVNetworkActionListener::confrimOkPressed(PanelConfirm*) {
    engine::log("TAVNetworkActionListener: DISCONNECTED, resume thread");
    TAVNetwork::instance()->resume();
    // What had reached the server isn't asked again.
    CWorld::instance()->battleNotStarted();
    TAVGameEventManager::instance()->connectionResumed();
}

// The connectors aren't resumed here; the next `initSocket` resumes the socket.
void TAVNetworkActionListener::confrimCancelPressed(PanelConfirm*) {
    CWorld::instance()->cleanWorld(false);
    TAVSceneManager::gotoLogin();
}
