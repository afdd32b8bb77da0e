#pragma once

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/mail/MailViewListener.h"
#include "game/view/popup/TAVBasePopupView.h"

class PanelCellMailListTable;
class TAVPlayerRelation;
class TAVWriteMailPopupView;

/// The mail box in a window of its own, where letters are also written. Players have it as a page of SNSView:
/// nothing in the game opens this one.
class TAVMailPopupView : public TAVBasePopupView, public QVCellDataGroupListener, public MailViewListener {
public:
    static TAVMailPopupView* create();
    TAVMailPopupView();
    ~TAVMailPopupView() override;

    void refreshMailList();

    void showWritePlayerMailView(TAVPlayerRelation* receiver);  ///< Null: to nobody yet.
    void showSelectReceiverView();
    void refreshReceiver(TAVPlayerRelation* receiver) override;  ///< Of the letter that is being written.

    void onEnter() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;  ///< Opens a letter.

private:
    engine::Weak<PanelCellMailListTable> m_mails;
    engine::Weak<TAVWriteMailPopupView> m_writeView;
};
