/*
 * Turns each state of a request into something the player sees: the loading bar, a toast, or a
 * question after a lost connection. The state is fixed in the constructor, and execute() does one
 * thing for it.
 */
#include "game/answers/TAVNetworkAction.h"

#include "game/data/TAVActionType.h"
#include "game/view/TAVLoadingBar.h"
#include "game/view/login/TAVNetworkActionListener.h"
#include "game/view/widget/Toasts.h"

TAVNetworkAction::TAVNetworkAction(TAVNetworkListener::NetStatus status)
    : TAVAction(TAVActionType::NetworkStatus), m_status(status) {}

void TAVNetworkAction::execute() {
    switch (m_status) {
        case TAVNetworkListener::Sent:
            if (m_showLoading) TAVLoadingBar::show();
            break;
        case TAVNetworkListener::Received:
            if (m_showLoading) TAVLoadingBar::hide();
            break;
        case TAVNetworkListener::Retry:
            Toasts::showToastText("网络不稳定，尝试重新连接...");
            break;
        case TAVNetworkListener::Disconnected:
            // Hidden without asking m_showLoading, unlike after Received, so that no bar is left
            // on the screen when ask() puts its question to the player.
            TAVLoadingBar::hide();
            TAVNetworkActionListener::instance()->ask();
            break;
        case TAVNetworkListener::ReceivingAbort:
            break;
        case TAVNetworkListener::NoAnswer:
            Toasts::showToastText("连接服务器超时");
            break;
    }
}
