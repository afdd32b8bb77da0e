/*
 * Handles two kinds of notice: the next online reward, which goes to the notification manager and
 * an open popup, and a guild application, which updates the menu tips and shows a toast. Other
 * types are read and logged without further effect.
 */
#include "game/answers/push/TAVControlNotify.h"

#include "engine/util/QVDataBlock.h"
#include "game/view/widget/Toasts.h"
#include "game/view/world/OnlineRewardPopView.h"
#include "game/world/TAVNotificationMgr.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlNotify::toString() {
    return "Notify " + TAVControl::toString() +
           engine::formatted(" notifyType = %d count =%d value =%d", notifyType, count, value);
}

void TAVControlNotify::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    notifyType = in->readByte();
    count = in->readInt();
    // Only this type has a second number; for the others the value stays 0.
    if (notifyType == OnlineReward) value = in->readInt();
}

void TAVControlNotify::execute() {
    log("TAVControlNotify::execute");
    log("INFO: [%s]", toString().c_str());
    if (notifyType == OnlineReward) {
        TAVNotificationMgr::instance()->setNewOnlienReward(count, value);
        OnlineRewardPopView::refreshIfOpen();
    } else if (notifyType == GuildApply) {
        // The flag is raised before the guild tip is checked, so the check already sees it.
        WorldMenuTipsMgr::instance()->reqGuildApplyList = true;
        WorldMenuTipsMgr::instance()->checkMenuTips(WorldMenuTipsMgr::Guild);
        Toasts::showToastText("收到加入公会申请!");
    }
}
