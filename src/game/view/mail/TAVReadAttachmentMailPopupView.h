#pragma once

#include "game/view/mail/PanelReadAttachmentMail.h"
#include "game/view/popup/PagePopup.h"

/// An open letter, with the goods that lie in it.
class TAVReadAttachmentMailPopupView
    : public PagePopup<TAVReadAttachmentMailPopupView, PanelReadAttachmentMail> {
public:
    TAVReadAttachmentMailPopupView() : PagePopup(PopupType::Large, "查看邮件") {}

    void setMail(TAVMail* mail) { getPage()->setMail(mail); }
};
