#pragma once

#include "devtools/navigator/BaseTest.h"

/// The message console, in a scene that logs all actions and carries them out. On entering it logs in by
/// itself, with a developers' account.
class MsgConsoleTest : public BaseTest {
public:
    static const char* getName() { return "MsgConsole"; }
    static MsgConsoleTest* create() { return new MsgConsoleTest; }

    void onEnter() override;
    void onExit() override;
    void actionWillExecute(TAVAction* action) override;
    void actionDidExecute(TAVAction* action) override;

private:
    enum State { STATE_IDLE = 0, STATE_GET_REGION = 3, STATE_CONNECT_SOCKET = 4, STATE_REGION_LOGIN = 5 };

    // The quick login. Each step waits for an action. After a failure it doesn't try again
    void startQuickLogin();
    void handleQuickLogin(const TAVAction& action);
    void handleGetRegion(const TAVAction& action);
    void handleRegionLogin(const TAVAction& action);
    void handleConnectSocket(const TAVAction& action);
    void endQuickLogin();

    static void handleBattleAnim(TAVAction* action);

    bool m_isQuickLogin = false;
    State m_state = STATE_IDLE;
};
