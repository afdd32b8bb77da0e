/*
 * Hands the outcome of a region login to the rest of the login through two shared objects. The
 * data goes into CLoginContext, and an action in TAVActionManager tells whether the login is done
 * or has failed.
 */
#include "game/answers/response/TAVResponseRegionLogin.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/net/login/CLoginContext.h"

std::string TAVResponseRegionLogin::toString() {
    std::string text =
        TAVResponse::toString() + (loginInfo ? " LoginInfo:" + loginInfo->toString() : " No loginInfo");
    text += "\nServerInfo:\n";
    for (const auto& server : serverList) text += server->toString() + "\n";
    text += "m_playerList:\n";
    for (const auto& player : m_playerList) text += player->toString() + "\n";
    return text;
}

void TAVResponseRegionLogin::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in);
    // A failed reply is read no further: loginInfo stays null, which toString allows for, and both
    // lists stay empty.
    if (hasFailed()) return;
    loginInfo = in->readObject<TAVLoginInfo>();
    serverList = in->readObjectList<TAVServerInfo>();
    m_playerList = in->readObjectList<TAVPlayer>();
}

void TAVResponseRegionLogin::execute() {
    engine::log("Execute: TAVResponseRegionLogin");
    if (toastFailure()) {
        TAVActionManager::instance()->addAction(TAVActionType::RegionLoginFailed);
        return;
    }
    CLoginContext* context = CLoginContext::instance();
    // The context is filled before RegionLoginDone is added, so that the handler of the action
    // finds the new data there. A failure leaves the context as it was.
    context->setLoginInfo(loginInfo);
    context->setPlayerList(m_playerList);
    context->setServerList(serverList);
    TAVActionManager::instance()->addAction(TAVActionType::RegionLoginDone);
}
