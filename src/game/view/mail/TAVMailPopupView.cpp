/*
 * Shows the list of letters in a popup and opens further popups on top of it for reading, writing
 * and choosing a receiver. The receiver's way is a round trip: the choice popup gets this view as
 * its listener, calls refreshReceiver with the chosen player, and the view hands him on to the
 * open letter. The list stays empty until refreshMailList is called, as the constructor doesn't
 * fill it.
 */
#include "game/view/mail/TAVMailPopupView.h"

#include "game/net/requests/MailRequests.h"
#include "game/view/mail/PanelCellMail.h"
#include "game/view/mail/PanelMail.h"
#include "game/view/mail/TAVReadMailPopupView.h"
#include "game/view/mail/TAVSelectReceiverPopupView.h"
#include "game/view/mail/TAVWriteMailPopupView.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/world/social/MailMgr.h"

TAVMailPopupView* TAVMailPopupView::create() {
    return engine::createWithInit<TAVMailPopupView>();
}

TAVMailPopupView::TAVMailPopupView() : TAVBasePopupView(PopupType::Large, HAS_TAB) {
    const engine::Rect kList{0, 0, 390, 490};
    constexpr float kBelowTheList = -560;
    setTitle("邮件");
    m_mails = addListTo<PanelCellMailListTable>(*getContentLayer(), kList, this);
    PanelMail* writeButton = PanelMail::createView();
    // The list is already in place, so without the button the popup still shows letters.
    if (!writeButton) return;
    TAVTabViewContainer* tabs = getFrame()->getTabContainer();
    // Leaves equal margins beside an area as wide as the list: tabs 480 wide give (480 - 390) / 2
    // = 45.
    writeButton->setPosition((tabs->contentSize().width - kList.size.width) / 2, kBelowTheList);
    tabs->addChild(writeButton);
}

TAVMailPopupView::~TAVMailPopupView() = default;

void TAVMailPopupView::refreshMailList() {
    if (m_mails) m_mails->updateMailList(MailMgr::instance()->getMailList());
}

void TAVMailPopupView::showWritePlayerMailView(TAVPlayerRelation* receiver) {
    m_writeView = TAVWriteMailPopupView::create();
    m_writeView->refreshReceiver(receiver);
    addChild(m_writeView);
}

void TAVMailPopupView::showSelectReceiverView() {
    TAVSelectReceiverPopupView* choice = TAVSelectReceiverPopupView::create();
    choice->setListener(this);
    addChild(choice);
}

void TAVMailPopupView::refreshReceiver(TAVPlayerRelation* receiver) {
    // A receiver can be chosen while no letter is open.
    if (!m_writeView) return engine::log("m_writeView is null");
    m_writeView->refreshReceiver(receiver);
}

void TAVMailPopupView::onEnter() {
    TAVBasePopupView::onEnter();
    engine::log("TAVMailPopupView::onEnter");
}

void TAVMailPopupView::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    engine::log("cellSelected");
    const auto* row = dynamic_cast<PanelCellMailListData*>(data);
    if (!row || !row->getMail()) return;
    // A letter that has been read before costs no request.
    if (row->getMail()->m_status == TAVMail::Unread) MailRequests::sendReadMail(row->getMail()->m_id);
    TAVReadMailPopupView* letter = TAVReadMailPopupView::create();
    letter->setMail(row->getMail());
    addChild(letter);
}
