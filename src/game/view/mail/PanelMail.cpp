/*
 * Looks for the mailbox popup around this view and opens a letter there without a receiver;
 * elsewhere nothing happens.
 */
#include "game/view/mail/PanelMail.h"

#include "game/view/mail/TAVMailPopupView.h"

const LayoutBindings<PanelMail> PanelMail::s_bindings = {
    handler("onWritePressed", &PanelMail::onWritePressed),
};

void PanelMail::onWritePressed() {
    if (auto* mailbox = dynamic_cast<TAVMailPopupView*>(TAVBasePopupView::around(this)))
        mailbox->showWritePlayerMailView(nullptr);
}
