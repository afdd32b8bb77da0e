/*
 * Keeps one question about a lost connection open until it is answered. ask() raises a flag, and
 * askAgain() opens the dialog whenever the flag is up and no dialog is on stage. Each answer
 * lowers the flag first, then resumes the network or leaves for the title.
 */
#include "game/view/login/TAVNetworkActionListener.h"

#include "game/data/player/OwnCharacter.h"
#include "game/net/TAVNetwork.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/base/Ref.h"

TAVNetworkActionListener* TAVNetworkActionListener::instance() {
    return OwnCharacter::part<TAVNetworkActionListener>();
}

void TAVNetworkActionListener::ask() {
    m_isAsking = true;
    askAgain();
}

void TAVNetworkActionListener::askAgain() {
    if (!m_isAsking || (m_dialog && m_dialog->isOnStage())) return;
    m_dialog = Popups::showConfirm(0, "网络已经断开，请尝试重新连接", !Popups::kHasCloseButton,
                                   Popups::kTwoButtons, !Popups::kRed, this);
    // The flag stays up without a dialog, so the next askAgain() tries once more.
    if (!m_dialog) return;
    m_dialog->setMustBeAnswered();
    m_dialog->setOkText("重新连接");
    m_dialog->setCancelText("退出");
}

void TAVNetworkActionListener::confrimOkPressed(PanelConfirm*) {
    m_isAsking = false;
    engine::log("TAVNetworkActionListener: DISCONNECTED, resume thread");
    TAVNetwork::instance()->resume();
}

void TAVNetworkActionListener::confrimCancelPressed(PanelConfirm*) {
    // If the flag stayed up, askAgain() would open the question over the title too.
    m_isAsking = false;
    CWorld::instance()->cleanWorld(false);
    TAVSceneManager::gotoLogin();
}
