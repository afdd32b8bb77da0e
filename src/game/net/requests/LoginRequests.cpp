/*
 * Sends the requests that take a player from the regions into the game and out again. The steps
 * before the game name HTTP as their way; from sendLoginGame on, send uses its default. Creating
 * or deleting a character and entering the game take the session ID and UID from CLoginContext, so
 * the login must have filled these in before.
 */
#include "game/net/requests/LoginRequests.h"

#include "game/data/config/TAVConfig.h"
#include "game/data/phone/AndroidSDKHelper.h"
#include "game/data/player/OwnCharacter.h"
#include "game/net/login/CLoginContext.h"
#include "game/net/msg/TAVMsgBrowseNotice.h"
#include "game/net/msg/TAVMsgCreatePlayer.h"
#include "game/net/msg/TAVMsgDeletePlayer.h"
#include "game/net/msg/TAVMsgGetRegionInfo.h"
#include "game/net/msg/TAVMsgLoginGame.h"
#include "game/net/msg/TAVMsgLoginRegion.h"
#include "game/net/msg/TAVMsgLogout.h"
#include "game/net/msg/TAVMsgSync.h"
#include "game/net/msg/TAVMsgWorldUpdate.h"
#include "game/net/requests/Send.h"

void LoginRequests::sendGetRegionInfo() {
    TAVNetwork::instance()->initHTTP(TAVConfig::REGION_URL);  // It may still point to a chosen region.
    send(TAVMsgGetRegionInfo(), TAVNetwork::Http);
}

void LoginRequests::sendLoginRegion(const std::string& userID, const std::string& sessionID) {
    // Only the last two values come from the caller; those on the client, the channel and the
    // device come from AndroidSDKHelper and TAVConfig.
    send(TAVMsgLoginRegion(AndroidSDKHelper::getClientVersionCode(), TAVConfig::RES_VERSION,
                           TAVConfig::CHANNEL_ID, TAVConfig::CP_ID, AndroidSDKHelper::getClientVersionName(),
                           TAVConfig::HANDSET, TAVConfig::IMEI, userID, sessionID),
         TAVNetwork::Http);
}

void LoginRequests::sendCreatePlayer(const std::string& name, int32_t sex, int32_t job) {
    const CLoginContext* login = CLoginContext::instance();
    send(TAVMsgCreatePlayer(login->getLoginSessionID(), login->getLoginUID(), TAVConfig::CP_ID, name, sex,
                            job),
         TAVNetwork::Http);
}

void LoginRequests::sendDeletePlayer(int32_t playerID) {
    CLoginContext* login = CLoginContext::instance();
    send(TAVMsgDeletePlayer(login->getLoginSessionID(), login->getLoginUID(), playerID), TAVNetwork::Http);
    // Notes which character the request was about. This happens without looking at any answer, so
    // the note alone doesn't mean that the character is gone.
    login->setDeletePlayer(playerID);
}

void LoginRequests::sendLoginGame(int32_t playerID) {
    const CLoginContext* login = CLoginContext::instance();
    // The player ID comes first here, whereas creating and deleting start with the session ID.
    send(TAVMsgLoginGame(playerID, login->getLoginSessionID(), login->getLoginUID()));
}

void LoginRequests::sendSync() {
    // The time stamp is fetched anew for each heartbeat.
    send(TAVMsgSync(OwnCharacter::lastTimeStamp()));
}

void LoginRequests::sendWorldUpdate() {
    send(TAVMsgWorldUpdate());
}

void LoginRequests::sendBrowseNotice() {
    send(TAVMsgBrowseNotice());
}

void LoginRequests::sendLogout() {
    send(TAVMsgLogout());
}
