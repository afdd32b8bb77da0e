/*
 * Fills a row from a letter, and fills the list with such rows. The picture depends on whether the
 * letter is unread, and a second icon appears only when something is attached.
 */
#include "game/view/mail/PanelCellMail.h"

#include "engine/util/QVTimeUtil.h"
#include "game/data/social/TAVMail.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellMail> PanelCellMail::s_bindings = {
    member("mailIcon", &PanelCellMail::m_mailIcon),
    member("attachmentIcon", &PanelCellMail::m_attachmentIcon),
    member("sendTimeLabel", &PanelCellMail::m_sendTimeLabel),
    member("senderLabel", &PanelCellMail::m_senderLabel),
    member("summaryLabel", &PanelCellMail::m_summaryLabel),
};

void PanelCellMail::onLoadCompleted() {
    // The row gets the whole text of the letter, so this box of 300 by 30 has to confine it within
    // the row's 390 by 70.
    if (m_summaryLabel) m_summaryLabel->setBox(300, 30);
}

void PanelCellMail::setCellMailData(const TAVMail& mail) {
    const bool isUnread = mail.m_status == TAVMail::Unread;
    setText(m_senderLabel, mail.m_senderName);
    setText(m_summaryLabel, mail.m_msg);
    setText(m_sendTimeLabel, QVTimeUtil::getTimeStr(mail.m_createTime, "%m月%d日"));
    setShown(m_attachmentIcon, mail.hasAttachment());
    setPicture(m_mailIcon, isUnread ? "game/gui/panelResources/icon/icon_newmail.png"
                                    : "game/gui/panelResources/icon/icon_mailr.png");
}

void PanelCellMailListTable::addMailList(const std::vector<engine::Ref<TAVMail>>& mails) {
    // The first null entry ends the list, here and in updateMailList().
    addRecords(mails, NullRecord::EndsTheList);
}

void PanelCellMailListTable::updateMailList(const std::vector<engine::Ref<TAVMail>>& mails) {
    constexpr size_t kFull = 30;
    refreshRecords(mails, NullRecord::EndsTheList);
    // Counts the entries passed in, not the rows made: 29 show no message, 30 do, and again at
    // each update.
    if (mails.size() >= kFull) Toasts::showToastText("邮箱已满!");
}
