/*
 * Takes in a request from another player, stores it if it can be answered, and shows a toast about
 * it. The text from questionOf serves two purposes: it is the second half of the toast, after the
 * sender's name, and its presence decides whether the request is kept.
 */
#include "game/answers/push/TAVControlReqData.h"

#include "engine/util/QVDataBlock.h"
#include "game/view/widget/Toasts.h"
#include "game/world/ReqDataMgr.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

/// The text of the request; "" for a request that the player can't answer.
std::string questionOf(int8_t type) {
    switch (type) {
        case TAVReqData::PK:
            return "向你发出PK请求!";
        case TAVReqData::InviteToTeam:
            return "邀请你加入队伍!";
        case TAVReqData::JoinTeam:
            return "申请加入队伍!";
        default:
            return "";
    }
}

}  // namespace

std::string TAVControlReqData::toString() {
    return "ReqData " + TAVControl::toString() + (m_reqData ? m_reqData->toString() : " null");
}

void TAVControlReqData::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_reqData = in->readObject<TAVReqData>();
}

void TAVControlReqData::execute() {
    log("TAVControlReqData::execute");
    if (!m_reqData) return;
    const std::string question = questionOf(m_reqData->m_type);
    // A type without a case in questionOf is neither stored nor checked for a menu tip.
    if (!question.empty()) {
        // Stored first, so that the check of the menu tips already finds the new request.
        ReqDataMgr::instance()->addReqData(m_reqData);
        WorldMenuTipsMgr::instance()->checkMenuTips(WorldMenuTipsMgr::Nearby);
    }
    Toasts::showToastText(m_reqData->m_actorName + question);
}
