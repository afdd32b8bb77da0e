/*
 * Applies a mail push to the mail manager: new mails are announced and fetched, while the other
 * ops change or remove a single mail. One number serves all ops, so its meaning depends on the op,
 * and toString labels it accordingly.
 */
#include "game/answers/push/TAVControlMail.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/social/TAVMail.h"
#include "game/view/widget/Toasts.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "game/world/social/MailMgr.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlMail::toString() {
    return RecordText("Mail " + TAVControl::toString())
        .add("op", op)
        .add(op == NewMails ? "newCount" : "mailID", value);
}

void TAVControlMail::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    op = in->readByte();
    value = in->readInt();
}

void TAVControlMail::execute() {
    log("INFO: [%s]", toString().c_str());
    MailMgr* mails = MailMgr::instance();
    // Looked up just for the ops that edit a mail. The result can be null when the manager doesn't
    // have it, hence the checks below.
    const engine::Ref<TAVMail> mail = op == Read || op == AttachmentTaken ? mails->getMail(value) : nullptr;
    switch (op) {
        case NewMails:
            // A count of zero shows no toast and leaves the stored count as it was.
            if (value == 0) break;
            Toasts::showToastText(engine::formatted("你有%d封新邮件", value));
            TAVActionManager::instance()->addAction(new TAVAction(TAVActionType::MailReceived, value));
            // Stored before the menu tips are checked, so that the check runs against the new
            // count.
            mails->newMailCount = value;
            WorldMenuTipsMgr::instance()->checkMenuTips(WorldMenuTipsMgr::Mail);
            mails->browseMail();
            break;
        case Removed:
            mails->removeMail(value);
            break;
        case Read:
            if (mail) mail->m_status = TAVMail::Read;
            --mails->newMailCount;
            WorldMenuTipsMgr::instance()->checkMenuTips(WorldMenuTipsMgr::Mail);
            break;
        case AttachmentTaken:
            // Drops the attachment but keeps the mail itself.
            if (mail) mail->attachment = nullptr;
            break;
        default:
            break;
    }
}
