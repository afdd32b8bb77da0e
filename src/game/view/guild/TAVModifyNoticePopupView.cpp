/*
 * Builds a popup with a text box and an OK button, and sends the text to the server. The button
 * leads to okPressed, which answers an empty notice with a toast and leaves the popup open;
 * otherwise it sends the notice and closes the popup without waiting for an answer.
 */
#include "game/view/guild/TAVModifyNoticePopupView.h"

#include "engine/util/QVStringUtil.h"
#include "game/net/requests/GuildRequests.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/control/EditBox.h"

namespace {

constexpr float kFontSize = 18;

}  // namespace

TAVModifyNoticePopupView* TAVModifyNoticePopupView::create() {
    return engine::createWithInit<TAVModifyNoticePopupView>();
}

TAVModifyNoticePopupView::TAVModifyNoticePopupView() {
    setTitle("修改公告");
    addNoticeBox();
    addOkButton();
}

void TAVModifyNoticePopupView::addNoticeBox() {
    m_noticeBox = Texts::createEditBox("在此输入公告内容……", TAVTextSize::Normal, {390, 180});
    m_noticeBox->setFontSize(kFontSize);
    // The anchor is the middle of the left edge, so x = 0 is the box's left side, and with its
    // height of 180 the box reaches from 40 to 220.
    m_noticeBox->setAnchor({0, 0.5f});
    m_noticeBox->setPosition(0, 130);
    getContentLayer()->addChild(m_noticeBox);
}

void TAVModifyNoticePopupView::addOkButton() {
    engine::Button* button =
        Buttons::createButton("确定", TAVTextSize::Normal, {94, 40}, this,
                              [this](engine::Object*, engine::ControlEvent) { okPressed(); });
    button->setTitleFontSize(kFontSize);
    // 195 is half of the notice box's width of 390.
    button->setPosition(195, 15);
    getContentLayer()->addChild(button);
}

void TAVModifyNoticePopupView::okPressed() {
    const std::string notice = m_noticeBox->text();
    if (QVStringUtil::GetUTF8LogicStrLen(notice) == 0) return Toasts::showToastText("公告内容不能为空哦!");
    GuildRequests::sendModifyNotice(notice);
    onClose();
}
