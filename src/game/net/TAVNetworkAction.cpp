/*
 * Turns a request's status into what the player sees: the loading bar, a short message, or the
 * question that follows a lost connection.
 */
#include "game/net/TAVNetworkAction.h"

#include "game/TAVActionType.h"
#include "game/net/TAVNetworkActionListener.h"
#include "game/view/TAVLoadingBar.h"
#include "game/view/TAVViewHelper.h"

TAVNetworkAction::TAVNetworkAction(NetStatus status)
    : TAVAction(TAVActionType::NetworkStatus), m_status(status) {}

void TAVNetworkAction::execute() {
    switch (m_status) {
        case Sent:
            if (m_showLoading) TAVLoadingBar::show();
            break;
        case Received:
            if (m_showLoading) TAVLoadingBar::hide();
            break;
        case Retry:
            TAVViewHelper::showToastText("网络不稳定，尝试重新连接...");
            break;
        case Disconnected:
            // Hidden whatever `m_showLoading` says, since the player now has to answer a question
            // and no reply will come to hide the bar.
            TAVLoadingBar::hide();
            TAVNetworkActionListener::instance()->ask();
            break;
        case ReceivingAbort:
            break;
        case NoAnswer:
            TAVViewHelper::showToastText("连接服务器超时");
            break;
    }
}
