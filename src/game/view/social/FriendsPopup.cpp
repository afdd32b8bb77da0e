/*
 * Lists the player's friends and carries a tap through to an action. cellSelected opens a menu
 * with the tapped friend as its object, onMenuSelected reads him back and opens a letter or a
 * question, and confrimOkPressed takes him from the question's subject and queues the removal. The
 * friend travels with the popups, so this class stores no selection of its own.
 */
#include "game/view/social/FriendsPopup.h"

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/view/list/TextWhenEmpty.h"
#include "game/view/mail/TAVWriteMailPopupView.h"
#include "game/view/popup/MenuPopupView.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "game/view/social/PanelCellRelationView.h"
#include "game/world/social/MenuHelper.h"
#include "game/world/social/RelationMgr.h"

FriendsPopup::FriendsPopup(bool hasTab)
    : TAVBasePopupView(PopupType::Large, hasTab),
      m_friends(createList<PanelCellRelationTable>(*getContentLayer(), this)) {
    // The friends that RelationMgr already holds are shown at once. The text for an empty list is
    // left to refreshRelationList.
    m_friends->showRecords(RelationMgr::instance()->getRelationList(), NullRecord::EndsTheList);
}

FriendsPopup::~FriendsPopup() = default;

void FriendsPopup::refreshRelationList() {
    const std::vector<engine::Ref<TAVPlayerRelation>>& friends = RelationMgr::instance()->getRelationList();
    m_friends->refreshRecords(friends, NullRecord::EndsTheList);
    showTextWhenEmpty(*m_friends, friends.empty(), "还没有好友。在“周边”里点一个玩家，就能加为好友。");
}

void FriendsPopup::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    engine::log("cellSelected");
    const auto* row = dynamic_cast<PanelCellRelationData*>(data);
    // A row of another type gives no relation and is ignored, so SNSView can pass on the taps from
    // its mail list too.
    TAVPlayerRelation* relation = row ? row->getRelation() : nullptr;
    if (!relation) return;
    std::vector<std::string> entries;
    MenuHelper::getRelationMenuList(relation->m_isOnline, entries);
    MenuPopupView* menu = MenuPopupView::create();
    menu->initPopupTitle(relation->m_name);
    menu->initContent(entries);
    menu->setObject(relation);
    menu->listener = this;
    addChild(menu);
}

void FriendsPopup::onMenuSelected(MenuPopupView* menu, const std::string& text) {
    constexpr int kQuestion = 1;
    // The reference keeps the friend alive for the whole call, even after the menu has left its
    // parent.
    const engine::Ref<TAVPlayerRelation> relation = dynamic_cast<TAVPlayerRelation*>(menu->getObject());
    if (!relation) return;
    if (text == MenuHelper::WRITE_MAIL) {
        writeTo(relation);
        menu->removeFromParent();
    } else if (text == MenuHelper::REMOVE_FRIEND) {
        TAVConfirmPopupView* question =
            Popups::showConfirm(this, kQuestion, "确认删除好友" + relation->m_name + "?",
                                !Popups::kHasCloseButton, Popups::kTwoButtons, Popups::kRed, this);
        // confrimOkPressed reads this subject back, and does nothing without it.
        question->setSubject(relation);
        menu->removeFromParent();
    }
}

void FriendsPopup::writeTo(TAVPlayerRelation* receiver) {
    TAVWriteMailPopupView* letter = TAVWriteMailPopupView::create();
    letter->refreshReceiver(receiver);
    addChild(letter);
}

void FriendsPopup::confrimOkPressed(PanelConfirm* dialog) {
    const auto* relation = dialog->subject<TAVPlayerRelation>();
    if (!relation) return;
    engine::log("reomve relation playerId is %d", relation->m_playerId);
    // The action carries just the player's ID. The rows stay as they are until the list is
    // refreshed.
    TAVActionManager::instance()->addAction(
        new TAVAction(TAVActionType::RemoveRelation, relation->m_playerId));
}
