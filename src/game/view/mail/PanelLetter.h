#pragma once

#include "game/data/social/TAVMail.h"
#include "game/view/PanelBase.h"

/// The base of the views for an open letter. It shows the sender, the time and the text.
class PanelLetter : public PanelBase {
public:
    void setMail(TAVMail* mail);
    void updateView() override;

protected:
    TAVMail* getMail() const { return m_mail; }  ///< Null while there is none.

    engine::Weak<engine::Label> m_mailContent;
    engine::Weak<engine::Label> m_sendTime;
    engine::Weak<engine::Label> m_senderName;

private:
    engine::Ref<TAVMail> m_mail;
};
