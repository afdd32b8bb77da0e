#pragma once

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/mail/MailViewListener.h"
#include "game/view/popup/TAVBasePopupView.h"

/// Lets the player choose who gets a letter: a friend, or customer service.
class TAVSelectReceiverPopupView : public TAVBasePopupView, public QVCellDataGroupListener {
public:
    static TAVSelectReceiverPopupView* create();
    TAVSelectReceiverPopupView();

    /// Doesn't keep the listener alive.
    void setListener(MailViewListener* listener) { m_listener = listener; }

    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    engine::Weak<MailViewListener> m_listener;
};
