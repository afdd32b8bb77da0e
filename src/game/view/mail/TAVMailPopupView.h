#pragma once

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/mail/MailViewListener.h"
#include "game/view/popup/TAVBasePopupView.h"

class PanelCellMailListTable;
class TAVPlayerRelation;
class TAVWriteMailPopupView;

/// The mail box in a window of its own, where players can also write letters. Nothing in the game opens this
/// window: players use the mail page of SNSView.
class TAVMailPopupView : public TAVBasePopupView, public QVCellDataGroupListener, public MailViewListener {
public:
    static TAVMailPopupView* create();
    TAVMailPopupView();
    ~TAVMailPopupView() override;

    void refreshMailList();

    void showWritePlayerMailView(TAVPlayerRelation* receiver);  ///< Null when there is no receiver yet.
    void showSelectReceiverView();
    void refreshReceiver(TAVPlayerRelation* receiver) override;  ///< Sets the receiver of the open letter.

    void onEnter() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;  ///< Opens a letter.

private:
    engine::Weak<PanelCellMailListTable> m_mails;
    engine::Weak<TAVWriteMailPopupView> m_writeView;
};
