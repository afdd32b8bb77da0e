/*
 * Passes the result of a mail request to MailMgr, which holds the mails and the views; this class
 * only picks the reaction for the op.
 */
#include "game/answers/response/TAVResponseMail.h"

#include "engine/util/QVDataBlock.h"
#include "game/net/msg/TAVMsgMail.h"
#include "game/view/widget/Toasts.h"
#include "game/world/social/MailMgr.h"

std::string TAVResponseMail::toString() {
    return "Mail " + TAVResponse::toString();
}

void TAVResponseMail::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    // The op is read even after a failure, because execute needs it to tell MailMgr that an
    // attachment was refused.
    m_op = in->readSignedByte();
    if (m_op == TAVMsgMail::BrowseMail) mailList = in->readObjectList<TAVMail>();
}

void TAVResponseMail::execute() {
    if (toastFailure()) {
        if (m_op == TAVMsgMail::AcceptMail) MailMgr::instance()->attachmentRefused();
        return;
    }
    switch (m_op) {
        case TAVMsgMail::BrowseMail:
            MailMgr::instance()->receiveMail(mailList);
            break;
        case TAVMsgMail::ReadMail:
        case TAVMsgMail::DeleteMail:
            MailMgr::instance()->refreshMailView();
            break;
        case TAVMsgMail::AcceptMail:
            MailMgr::instance()->attachmentGet();
            break;
        case TAVMsgMail::SendMail:
        case TAVMsgMail::SendGMMail:
            // The unsent mail is cleared only after a success, so a refused one is still there.
            MailMgr::instance()->unsent = {};
            Toasts::showToastText("邮件发送成功");
            break;
        default:
            break;
    }
}
