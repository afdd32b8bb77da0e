/*
 * Wraps the writing page in a popup and hands it the receiver and the kind of mail.
 */
#pragma once

#include "game/view/mail/PanelWriteMail.h"
#include "game/view/popup/PagePopup.h"

/// Where the player writes a letter.
class TAVWriteMailPopupView : public PagePopup<TAVWriteMailPopupView, PanelWriteMail> {
public:
    TAVWriteMailPopupView() : PagePopup(PopupType::Large, "写信") {}

    void refreshReceiver(TAVPlayerRelation* receiver) {
        getPage()->setRelation(receiver);
        getPage()->refreshReceiver();
    }
    void setIsGmMail(bool isGmMail) { getPage()->setIsGmMail(isGmMail); }

    void onClose() override {
        // Has to come before the closing, or the page's onExit would keep the text as a draft.
        getPage()->forgetText();
        PagePopup::onClose();
    }
};
