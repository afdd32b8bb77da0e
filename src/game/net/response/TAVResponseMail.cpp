/*
 * Handles the replies about mail. `parseDataBlock` reads the operation and, for Browse, the mails;
 * `execute` stops at a failure and otherwise hands the work to MailMgr, to the world scene or to a
 * toast.
 */
#include "game/net/response/TAVResponseMail.h"

#include "engine/util/QVDataBlock.h"
#include "game/scene/RunningScene.h"
#include "game/scene/TAVWorldScene.h"
#include "game/social/MailMgr.h"
#include "game/view/TAVViewHelper.h"

std::string TAVResponseMail::toString() {
    return "Mail " + TAVResponse::toString() + " m_op=" + std::to_string(m_op);
}

void TAVResponseMail::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    m_op = static_cast<int8_t>(in->readByte());
    if (m_op == Browse) mailList = in->readObjectList<TAVMail>();
}

void TAVResponseMail::execute() {
    if (toastFailure()) return;
    switch (m_op) {
        case Browse:
            MailMgr::instance()->receiveMail(mailList);
            break;
        // Both only redraw the mail view, and only while the world scene is running.
        case Read:
        case Delete:
            if (auto* scene = runningScene<TAVWorldScene>()) scene->refreshMailView();
            break;
        case Accept:
            MailMgr::instance()->attachmentGet();
            break;
        case Send:
        case SendToGM:
            TAVViewHelper::showToastText("邮件发送成功");
            break;
        // Reject ends here as well: its success changes nothing on the screen.
        default:
            break;
    }
}
