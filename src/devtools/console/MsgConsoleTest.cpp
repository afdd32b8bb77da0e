/*
 * Shows the message console and runs a login as a small state machine driven by the scene's
 * actions. startQuickLogin asks for the regions. From then on actionDidExecute hands each action
 * to the handler of the current state, which ignores it, moves m_state on or ends the login. Apart
 * from the login, a battle round action sets the round of the shared battle.
 */
#include "devtools/console/MsgConsoleTest.h"

#include "devtools/console/PanelMsgConsole.h"
#include "devtools/console/TestAccounts.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVUpdateBattleAnimAction.h"
#include "game/data/TAVAction.h"
#include "game/data/TAVActionType.h"
#include "game/data/login/TAVServerInfo.h"
#include "game/net/TAVNetwork.h"
#include "game/net/login/CLoginContext.h"
#include "game/net/requests/LoginRequests.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"

using engine::log;

void MsgConsoleTest::onEnter() {
    BaseTest::onEnter();
    engine::Director::instance()->setStatisticsVisible(false);
    if (PanelMsgConsole* console = PanelMsgConsole::createView()) addChild(console);
    scheduleUpdate();
    startQuickLogin();
}

void MsgConsoleTest::onExit() {
    engine::Director::instance()->setStatisticsVisible(true);
    BaseTest::onExit();
}

void MsgConsoleTest::actionWillExecute(TAVAction* action) {
    TAVBaseScene::actionWillExecute(action);
    log("actionWillExecute: %s", action->toString().c_str());
}

void MsgConsoleTest::actionDidExecute(TAVAction* action) {
    log("actionDidExecute: %s", action->toString().c_str());
    // This runs once the action has executed, so the step handlers read CLoginContext as the
    // action left it.
    if (m_isQuickLogin) handleQuickLogin(*action);
    if (action->type == TAVActionType::BattleRound) handleBattleAnim(action);
}

void MsgConsoleTest::startQuickLogin() {
    m_isQuickLogin = true;
    m_state = STATE_GET_REGION;
    log("Start Getting Region");
    LoginRequests::sendGetRegionInfo();
}

void MsgConsoleTest::handleQuickLogin(const TAVAction& action) {
    // The steps run from STATE_GET_REGION to STATE_REGION_LOGIN to STATE_CONNECT_SOCKET, which is
    // 3, 5, 4. Don't compare the numbers to find out how far the login is.
    switch (m_state) {
        case STATE_GET_REGION:
            return handleGetRegion(action);
        case STATE_REGION_LOGIN:
            return handleRegionLogin(action);
        case STATE_CONNECT_SOCKET:
            return handleConnectSocket(action);
        case STATE_IDLE:
            return;
    }
}

void MsgConsoleTest::handleGetRegion(const TAVAction& action) {
    log("handle STATE_GET_REGION: action=%s", action.toString().c_str());
    // Unrelated actions, and a region list without a default region, leave the state alone, so a
    // later list can still move the login on.
    if (action.type != TAVActionType::RegionsReceived || !CLoginContext::instance()->getDefaultRegion())
        return;
    if (!TestAccounts::logIn("quick")) return endQuickLogin();
    log("Try to do the region login!!!");
    m_state = STATE_REGION_LOGIN;
}

void MsgConsoleTest::handleRegionLogin(const TAVAction& action) {
    log("handle STATE_REGION_LOGIN: action=%s", action.toString().c_str());
    if (action.type == TAVActionType::RegionLoginFailed) {
        log("Fail to Login");
        return endQuickLogin();
    }
    // Other actions may come in between, so the step goes on waiting until the login has either
    // failed or succeeded.
    if (action.type != TAVActionType::RegionLoginDone) return;
    const CLoginContext* login = CLoginContext::instance();
    log("Context:\n%s", login->toString().c_str());
    const TAVServerInfo* server = login->getDefaultServer();
    if (!server) return endQuickLogin();
    TAVNetwork::instance()->initSocket(server->socketURL);
    m_state = STATE_CONNECT_SOCKET;
}

/// No action reports the connection itself, so the next action ends the login, whatever it is.
void MsgConsoleTest::handleConnectSocket(const TAVAction& action) {
    log("handle STATE_CONNECT_SOCKET: action=%s", action.toString().c_str());
    constexpr int kConnected = 3, kFailed = 4;
    // The two values choose the log line and nothing else.
    if (action.type == kConnected) log("Socket connected!!");
    if (action.type == kFailed) log("Fail to connect");
    endQuickLogin();
}

void MsgConsoleTest::endQuickLogin() {
    // Clearing the flag stops actionDidExecute from passing on further actions.
    m_isQuickLogin = false;
    m_state = STATE_IDLE;
}

void MsgConsoleTest::handleBattleAnim(TAVAction* action) {
    if (!action) return log("handleBattleAnim: action is NULL");
    const auto* update = dynamic_cast<TAVUpdateBattleAnimAction*>(action);
    if (!update) return log("handleBattleAnim: fail to cast updateAction");
    // The round is narrowed to int8_t, which holds values up to 127.
    TAVBattle::instance()->setRound(static_cast<int8_t>(update->getRound()));
}
