#pragma once

#include "game/data/social/TAVMail.h"
#include "game/view/PanelBase.h"

/// What the views of an open letter have in common: who has written it, when, and what.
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
