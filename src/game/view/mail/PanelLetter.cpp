/*
 * Keeps a letter and writes it into labels that the derived views bind.
 */
#include "game/view/mail/PanelLetter.h"

#include "engine/util/QVTimeUtil.h"
#include "platform/engine/base/Log.h"

void PanelLetter::setMail(TAVMail* mail) {
    m_mail = mail;
    updateView();
}

void PanelLetter::updateView() {
    // Without a letter the labels keep their earlier texts.
    if (!m_mail) return;
    setText(m_sendTime, QVTimeUtil::getTimeStr(m_mail->m_createTime, "%m月%d日 %H:%M"));
    setText(m_senderName, engine::formatted("%s (ID%d)", m_mail->m_senderName.c_str(), m_mail->m_senderId));
    setText(m_mailContent, m_mail->m_msg);
}
