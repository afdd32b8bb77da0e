/*
 * Lets the player type a letter of up to 140 characters and sends it to a player or to customer
 * service. The text outlives the page in the unsent draft of MailMgr, which holds one text and its
 * receiver's name: sending and leaving the page write it, refreshReceiver reads it back for the
 * same name, and forgetText clears it. setRelation has to come before refreshReceiver, and without
 * a receiver nothing is sent or kept.
 */
#include "game/view/mail/PanelWriteMail.h"

#include "engine/util/QVStringUtil.h"
#include "game/net/requests/MailRequests.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "game/world/social/MailMgr.h"

namespace {

constexpr int kLongestLetter = 140;  // characters

}  // namespace

const LayoutBindings<PanelWriteMail> PanelWriteMail::s_bindings = {
    member("receiverButton", &PanelWriteMail::m_receiverButton),
    member("remindCount", &PanelWriteMail::m_remindCount),
    handler("onSelectFriendPressed", &PanelWriteMail::onSelectFriendPressed),
    handler("onSendPressed", &PanelWriteMail::onSendPressed),
};

void PanelWriteMail::onLoadCompleted() {
    constexpr engine::Size kSize{390, 400};
    constexpr engine::Point kTopLeft{0, 1}, kPlace{0, 500};
    m_text = Texts::createEditBox("在此输入邮件内容", TAVTextSize::Normal, kSize);
    m_text->setAnchor(kTopLeft);
    m_text->setPosition(kPlace);
    m_text->setMaxLength(kLongestLetter);
    m_text->setDelegate(this);
    addChild(m_text);
    setText(m_remindCount, std::to_string(kLongestLetter));
}

void PanelWriteMail::editBoxTextChanged(engine::EditBox* /*box*/, const std::string& text) {
    // With a logical length of 10, the label shows 140 - 10 = 130.
    setText(m_remindCount, std::to_string(kLongestLetter - QVStringUtil::GetUTF8LogicStrLen(text)));
}

void PanelWriteMail::forgetText() {
    MailMgr::Unsent& unsent = MailMgr::instance()->unsent;
    // A draft for somebody else stays.
    if (m_receiver && unsent.receiver == m_receiver->m_name) unsent = {};
    // An empty box also keeps onExit from saving the text again.
    if (m_text) m_text->setText("");
}

void PanelWriteMail::onExit() {
    const bool isInterrupted = m_receiver && m_text && !m_text->text().empty();
    const bool isLoggedIn = CWorld::instance()->getMyPlayerData();
    // Without the player's data, the old draft stays as it is.
    if (isInterrupted && isLoggedIn) MailMgr::instance()->unsent = {m_receiver->m_name, m_text->text()};
    LayoutView::onExit();
}

void PanelWriteMail::refreshReceiver() {
    if (!m_receiver) return;
    Buttons::setControlButtonTitle(m_receiverButton, m_receiver->m_name);
    const MailMgr::Unsent& unsent = MailMgr::instance()->unsent;
    // What the player has already typed wins over the draft.
    if (!m_text || !m_text->text().empty() || unsent.receiver != m_receiver->m_name) return;
    m_text->setText(unsent.text);
    editBoxTextChanged(m_text, unsent.text);
}

void PanelWriteMail::onSendPressed() {
    constexpr int32_t kAnyMatter = 0;
    if (!m_receiver || !m_text) return;
    const std::string text = m_text->text();
    if (text.empty()) return Toasts::showToastText("邮件内容不能为空!");
    // Stored before the request goes out, so that refreshReceiver can bring the text back.
    MailMgr::instance()->unsent = {m_receiver->m_name, text};
    // Customer service gets no receiver name, yet the check above still wants a receiver.
    if (m_isGmMail)
        MailRequests::sendGMMail(kAnyMatter, text);
    else
        MailRequests::sendMail(m_receiver->m_name, "title", text);
    TAVBasePopupView::removeAround(this);
}
