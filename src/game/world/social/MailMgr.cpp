/*
 * Keeps the letters of the last answer, and a queue of the letters whose attachments are being
 * taken. A request leaves through browseMail; its answer comes in through receiveMail, which
 * replaces the list before it redraws the open window. Answers about attachments carry no id here,
 * so each one uses up the front of the queue: every request needs one call of attachmentGet or
 * attachmentRefused, in the order of sending.
 */
#include "game/world/social/MailMgr.h"

#include <algorithm>

#include "game/data/TAVActionManager.h"
#include "game/data/player/OwnCharacter.h"
#include "game/data/social/TAVMail.h"
#include "game/net/requests/MailRequests.h"
#include "platform/engine/base/Log.h"

MailMgr* MailMgr::instance() {
    return OwnCharacter::part<MailMgr>();
}

void MailMgr::browseMail() {
    constexpr int kPage = 30;
    browseMail(kPage, 0);
}

void MailMgr::browseMail(int count, int32_t lastMailID) {
    enum Way { FirstPage = 1, NextPage = 2 };
    constexpr int32_t kAnySender = 0;
    // browseMail(30, 0) asks for the first page, browseMail(30, 512) for the letters after number
    // 512.
    MailRequests::sendBrowseMail(lastMailID == 0 ? FirstPage : NextPage, count, lastMailID, kAnySender);
}

void MailMgr::receiveMail(const std::vector<engine::Ref<TAVMail>>& mails) {
    setMailList(mails);
    refreshMailView();
}

void MailMgr::refreshMailView() {
    if (s_refreshMailView) s_refreshMailView();
}

void MailMgr::setMailList(const std::vector<engine::Ref<TAVMail>>& mails) {
    m_mails = mails;
}

// The pointer is borrowed from the list: a new list or removeMail may release the letter behind
// it.
TAVMail* MailMgr::getMail(int32_t mailID) const {
    const auto found = std::ranges::find(m_mails, mailID, [](const auto& mail) { return mail->m_id; });
    return found == m_mails.end() ? nullptr : found->get();
}

void MailMgr::removeMail(int32_t mailID) {
    const auto found = std::ranges::find(m_mails, mailID, [](const auto& mail) { return mail->m_id; });
    if (found != m_mails.end()) m_mails.erase(found);
}

void MailMgr::getMailAttachmentWithDelete(int32_t mailID) {
    m_wantedAttachments.push_back(mailID);
    MailRequests::sendAcceptMail(mailID);
}

void MailMgr::attachmentGet() {
    TAVActionManager::instance()->showToast("领取成功!");
    if (m_wantedAttachments.empty()) return;
    // With 7 and 9 waiting, this asks the server to delete 7 and leaves 9 for the next answer. The
    // list here still holds letter 7 until removeMail or a new list.
    MailRequests::sendDeleteMail(m_wantedAttachments.front());
    m_wantedAttachments.pop_front();
}

void MailMgr::attachmentRefused() {
    if (!m_wantedAttachments.empty()) m_wantedAttachments.pop_front();
}

// The queue of attachments stays, since answers to requests already sent must still find their
// ids.
void MailMgr::clear() {
    m_mails.clear();
}

void MailMgr::infoMailListTest() const {
    if (m_mails.empty()) engine::log("m_mailList is empty");
    for (const auto& mail : m_mails) engine::log("%s", mail->toString().c_str());
}

void MailMgr::outputMailID() const {
    const std::string line(28, '=');
    engine::log("%s", line.c_str());
    for (const auto& mail : m_mails) engine::log("mail %d", mail->m_id);
    engine::log("%s", line.c_str());
}
