/*
 * Finishes the login: it takes the session and the reward flags from the reply, stores them in
 * CWorld, reports the player and starts the synchronisation. Parsing only fills the fields; the
 * shared state changes in execute, and only after a success.
 */
#include "game/answers/response/TAVResponseLoginGame.h"

#include <map>

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/login/TAVLoginGameInfo.h"
#include "game/data/login/TAVRegion.h"
#include "game/data/phone/JsonHelper.h"
#include "game/data/phone/TalkingdataMgr.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/TAVSyncManager.h"
#include "game/net/login/CLoginContext.h"
#include "game/view/login/SDKHelper.h"
#include "game/world/CWorld.h"

using engine::log;

// execute writes this text to the log, so the session number is replaced by a fixed mask.
std::string TAVResponseLoginGame::toString() {
    return RecordText("LoginGame " + TAVResponse::toString())
        .add("sesionID", "***")
        .add("loginReward", loginReward)
        .add("payReward", payReward);
}

void TAVResponseLoginGame::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in);
    if (hasFailed()) return;
    // This class reads the text itself, after the check, so a failed reply ends before it. The
    // text must be taken out first to reach the record behind it.
    rcText = in->readString();
    const engine::Ref<TAVLoginGameInfo> info = in->readObject<TAVLoginGameInfo>();
    if (!info) return;
    sesionID = info->sessionId;
    loginReward = info->isHasCheckInReward;
    payReward = info->isHasPayReward;
    serverTime = info->serverTime;
}

void TAVResponseLoginGame::execute() {
    log("TAVResponseLoginGame::execute");
    log("INFO: [%s]", toString().c_str());
    if (toastFailure()) return;
    // The session is stored before startSync, because the requests that follow carry it.
    CWorld::instance()->setSessionID(sesionID);
    CWorld::instance()->setHasCheckInReward(loginReward);
    reportPlayer();
    TAVSyncManager::instance()->startSync();
}

/// To the analytics, and to the platform that sells the game.
void TAVResponseLoginGame::reportPlayer() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // Without player data nothing is reported, but the login still goes on to startSync.
    if (!player) return;
    const int32_t level = player->get(TAVAttrID::Level);
    constexpr int kMale = 1, kFemale = 2;
    TalkingdataMgr* analytics = TalkingdataMgr::instance();
    analytics->init(player->m_extText3 + "_" + player->m_extText1, CLoginContext::instance()->getLoginZone(),
                    0);
    analytics->setLevel(level);
    // The game stores 0 for male and the analytics expects 1; any other value is sent as 2.
    analytics->setGender(player->get(TAVAttrID::Sex) == 0 ? kMale : kFemale);

    // A local build stops here, after the analytics but before the platform gets the player's
    // data.
    if (SDKHelper::isLocal()) return;
    log("submit extra data");
    const TAVRegion* region = CLoginContext::instance()->getSelectedRegion();
    if (!region) return;
    SDKHelper::submitExtraData(JsonHelper::createJsonByMap({
        {"playerID", std::to_string(player->m_id)},
        {"playerName", player->m_name},
        {"playerLevel", std::to_string(level)},
        {"regionID", region->code},
        {"regionName", region->name},
    }));
}
