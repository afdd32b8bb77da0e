/*
 * Builds two text boxes and a button, and carries an account's name and password between them, the
 * user profile and the server. Entering the stage fills the boxes from the profile. Pressing the
 * button saves what they hold, sends the login and closes the view.
 */
#include "game/view/login/TAVSimpleLoginView.h"

#include "game/data/config/CUserProfile.h"
#include "game/net/requests/LoginRequests.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/control/EditBox.h"

using engine::EditBox;
using engine::Size;

namespace {

constexpr float kRowHeight = 50;

}  // namespace

TAVSimpleLoginView::TAVSimpleLoginView() : TAVBasePopupView(PopupType::Small) {
    setTitle("帐号登录");
    setTouchEnabled(true);
    const Size size = getContentLayer()->contentSize();
    // Cutting off the fraction keeps the boxes at whole positions: a height of 225.5 puts the name
    // at 175 and the password at 115.
    const float top = std::trunc(size.height - 50);
    m_name = addBox("请输入帐号名字 ", top);
    m_password = addBox("请输入密码 ", top - 60);
    m_password->setPassword(true);

    engine::Button* button =
        Buttons::createButton("登录 ", TAVTextSize::Large, {150, kRowHeight}, this,
                              [this](engine::Object*, engine::ControlEvent) { onLoginPressed(); });
    button->setPosition({std::trunc(size.width * 0.5f), 35});
    getContentLayer()->addChild(button);
}

EditBox* TAVSimpleLoginView::addBox(const std::string& placeholder, float y) {
    const Size size = getContentLayer()->contentSize();
    EditBox* box = Texts::createEditBox(placeholder, TAVTextSize::Large, {size.width - 40, kRowHeight});
    box->setPosition({std::trunc(size.width * 0.5f), y});
    getContentLayer()->addChild(box);
    return box;
}

void TAVSimpleLoginView::setName(const std::string& text) {
    if (m_name) m_name->setText(text);
}

void TAVSimpleLoginView::setPassword(const std::string& text) {
    if (m_password) m_password->setText(text);
}

void TAVSimpleLoginView::onEnter() {
    TAVBasePopupView::onEnter();
    // Each entry replaces what the boxes held with the saved account.
    std::string name, password;
    CUserProfile::instance()->getUsernamePassword(name, password);
    setName(name);
    setPassword(password);
}

void TAVSimpleLoginView::onLoginPressed() {
    const std::string name = m_name ? m_name->text() : "";
    const std::string password = m_password ? m_password->text() : "";
    // Saved before the server answers, so a refused name and password are filled in again next
    // time. A box that is gone counts as empty text.
    CUserProfile::instance()->saveUsernamePassword(name, password);
    LoginRequests::sendLoginRegion(name, password);
    onClose();
}
