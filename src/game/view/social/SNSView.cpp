/*
 * Shows letters and friends in two tabs, with this window as the listener of both lists. Entering
 * it requests both from the server, and the answers arrive through refreshMailList, addMailList
 * and the inherited refreshRelationList.
 */
#include "game/view/social/SNSView.h"

#include "game/net/requests/FriendRequests.h"
#include "game/net/requests/MailRequests.h"
#include "game/view/mail/PanelCellMail.h"
#include "game/view/mail/TAVReadAttachmentMailPopupView.h"
#include "game/view/mail/TAVReadMailPopupView.h"
#include "game/view/social/PanelCellRelationView.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/world/social/MailMgr.h"

SNSView* SNSView::create() {
    return engine::createWithInit<SNSView>();
}

SNSView::SNSView()
    : FriendsPopup(HAS_TAB), m_mails(createList<PanelCellMailListTable>(*getContentLayer(), this)) {
    setTitle("社交");
    TAVTabViewContainer* tabs = getFrame()->getTabContainer();
    tabs->addTabPage("邮件", m_mails);
    tabs->addTabPage("好友", getFriends());
}

SNSView::~SNSView() = default;

void SNSView::onEnter() {
    FriendsPopup::onEnter();
    // The stored letters are cleared before the request, so that those of an earlier visit do not
    // mix with the answer.
    MailMgr::instance()->clear();
    MailMgr::instance()->browseMail();
    FriendRequests::sendBrowseRelation();
}

void SNSView::refreshMailList() {
    m_mails->updateMailList(MailMgr::instance()->getMailList());
}

void SNSView::addMailList(const std::vector<engine::Ref<TAVMail>>& mails) {
    m_mails->addMailList(mails);
}

void SNSView::cellSelected(QVCellDataGroup* group, QVBaseCellData* data) {
    // The base class acts on friend rows and ignores others, and the cast below picks out the mail
    // rows, so one tap opens at most one thing.
    FriendsPopup::cellSelected(group, data);
    const auto* row = dynamic_cast<PanelCellMailListData*>(data);
    if (row && row->getMail()) open(row->getMail());
}

void SNSView::open(TAVMail* mail) {
    if (mail->m_status == TAVMail::Unread) MailRequests::sendReadMail(mail->m_id);
    // The lambda is generic because the two letter windows are different types that both take the
    // mail through setMail.
    const auto show = [&](auto* letter) {
        letter->setMail(mail);
        addChild(letter);
    };
    if (mail->attachment)
        show(TAVReadAttachmentMailPopupView::create());
    else
        show(TAVReadMailPopupView::create());
}
