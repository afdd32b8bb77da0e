/*
 * Shows a letter with buttons to delete and to answer it. Both act on the letter kept by the base
 * and then close the popup around the view; an answer opens as a new popup in the running scene.
 */
#include "game/view/mail/PanelReadMail.h"

#include "game/data/social/TAVPlayerRelation.h"
#include "game/net/requests/MailRequests.h"
#include "game/view/mail/TAVWriteMailPopupView.h"
#include "game/view/widget/Buttons.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

const LayoutBindings<PanelReadMail> PanelReadMail::s_bindings = {
    member("mailContent", &PanelReadMail::m_mailContent),
    member("sendTime", &PanelReadMail::m_sendTime),
    member("senderName", &PanelReadMail::m_senderName),
    member("butReply", &PanelReadMail::m_reply),
    member("btnDel", &PanelReadMail::m_delete),
    handler("onDeletePressed", &PanelReadMail::onDeletePressed),
    handler("onReplyPressed", &PanelReadMail::onReplyPressed),
};

void PanelReadMail::onLoadCompleted() {
    // Deleting asks for no confirmation, so a press made too early would cost the letter.
    Buttons::ignoreHastyPress(m_delete);
}

void PanelReadMail::updateView() {
    constexpr engine::Point kAlone{195, 45}, kBesideReply{100, 45};
    PanelLetter::updateView();
    if (!getMail()) return;
    const bool isSystemMail = getMail()->isSystemMail();
    setShown(m_reply, !isSystemMail);
    // Set at every update, as the view may get another letter: delete stands at 195 when reply is
    // hidden, else at 100.
    if (m_delete) m_delete->setPosition(isSystemMail ? kAlone : kBesideReply);
}

void PanelReadMail::onDeletePressed() {
    if (getMail()) MailRequests::sendDeleteMail(getMail()->m_id);
    TAVBasePopupView::removeAround(this);
}

void PanelReadMail::onReplyPressed() {
    if (!getMail()) return;
    // Only the name is filled in, so the answer is addressed by name, without the sender's id.
    const auto sender = engine::adopt(new TAVPlayerRelation);
    sender->m_name = getMail()->m_senderName;
    TAVWriteMailPopupView* answer = TAVWriteMailPopupView::create();
    answer->refreshReceiver(sender);
    engine::Director::instance()->runningScene()->addChild(answer);
    // The letter is needed until the answer has its receiver, so this popup goes last.
    TAVBasePopupView::removeAround(this);
}
