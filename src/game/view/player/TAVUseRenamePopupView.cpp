/*
 * Asks for a new name and sends it with the target that setTarget stored. The constructor builds
 * the box and the button, and OKPressed checks the name before the request goes out. A rejected
 * name leaves the popup open for another try.
 */
#include "game/view/player/TAVUseRenamePopupView.h"

#include "engine/util/QVStringUtil.h"
#include "game/net/requests/PlayerRequests.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/control/EditBox.h"

namespace {

constexpr float kTextSize = 18;

}  // namespace

TAVUseRenamePopupView* TAVUseRenamePopupView::create() {
    return engine::createWithInit<TAVUseRenamePopupView>();
}

TAVUseRenamePopupView::TAVUseRenamePopupView() {
    setTitle("改名符");
    addNameBox();
    addOKButton();
}

void TAVUseRenamePopupView::addNameBox() {
    constexpr engine::Size kSize{200, 45};
    constexpr float kHeight = 130;
    m_nameBox = Texts::createEditBox("请输入新的名称...", TAVTextSize::Small, kSize);
    m_nameBox->setFontSize(kTextSize);
    m_nameBox->setPosition(getContentLayer()->contentSize().width / 2, kHeight);
    getContentLayer()->addChild(m_nameBox);
}

void TAVUseRenamePopupView::addOKButton() {
    constexpr engine::Size kSize{94, 40};
    constexpr float kHeight = 35;
    engine::Button* button =
        Buttons::createButton("确定", TAVTextSize::Normal, kSize, this,
                              [this](engine::Object*, engine::ControlEvent) { OKPressed(); });
    button->setTitleFontSize(kTextSize);
    button->setPosition(getContentLayer()->contentSize().width / 2, kHeight);
    getContentLayer()->addChild(button);
}

// Must be called before OK is pressed, as both values go into the request unchanged.
void TAVUseRenamePopupView::setTarget(int8_t kind, int32_t id) {
    m_kind = kind;
    m_targetID = id;
}

void TAVUseRenamePopupView::OKPressed() {
    // One ends a field of the request, the other is lost on the way.
    constexpr const char* kNotSent = ":&";
    const std::string name = m_nameBox->text();
    if (QVStringUtil::GetUTF8LogicStrLen(name) == 0) return Toasts::showToastText("名称不能为空哦!");
    // Finds either character anywhere, so "a:b" and "a&b" are both rejected. A search by bytes is
    // enough, because in UTF-8 these two never occur inside a longer character.
    if (name.find_first_of(kNotSent) != std::string::npos)
        return Toasts::showToastText("名称里不能有“:”和“&”哦!");
    PlayerRequests::sendRename(m_kind, m_targetID, name);
    // Comes last, because removal may release the popup; no member may be used after it.
    removeFromParent();
}
