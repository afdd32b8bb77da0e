/*
 * Passes a letter on to the page that shows it, inside a large popup.
 */
#pragma once

#include "game/view/mail/PanelReadMail.h"
#include "game/view/popup/PagePopup.h"

/// An open letter without goods.
class TAVReadMailPopupView : public PagePopup<TAVReadMailPopupView, PanelReadMail> {
public:
    TAVReadMailPopupView() : PagePopup(PopupType::Large, "查看邮件") {}

    void setMail(TAVMail* mail) { getPage()->setMail(mail); }
};
