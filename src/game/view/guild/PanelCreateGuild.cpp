/*
 * Takes a name for a new guild, checks its length and sends it to the server. The edit box is made
 * in code after the layout has loaded, and okPressed reads it back. A refused name leaves the
 * popup open, so the player can correct it.
 */
#include "game/view/guild/PanelCreateGuild.h"

#include "engine/util/QVStringUtil.h"
#include "game/net/requests/GuildRequests.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/control/EditBox.h"

const LayoutBindings<PanelCreateGuild> PanelCreateGuild::s_bindings = {
    member("labelLayer", &PanelCreateGuild::m_labelLayer),
    handler("okPressed", &PanelCreateGuild::okPressed),
};

void PanelCreateGuild::onLoadCompleted() {
    constexpr engine::Color3 kWhite{255, 255, 255}, kBlack{0, 0, 0};
    constexpr float kOutline = 0.6f, kFontSize = 18;
    Texts::setAllChilerenLabelStroke(m_labelLayer, kWhite, kBlack, kOutline);
    m_nameBox = Texts::createEditBox("限2~6个字符", TAVTextSize::Normal, {160, 30});
    m_nameBox->setFontSize(kFontSize);
    m_nameBox->setAnchor({0, 0.5f});
    m_nameBox->setPosition(150, 156);
    addChild(m_nameBox);
}

void PanelCreateGuild::okPressed() {
    constexpr int kMaxCharacters = 8;
    // A missing box counts as an empty name and ends in the first message below.
    const std::string name = m_nameBox ? m_nameBox->text() : "";
    // Counts characters instead of bytes: a common Chinese character takes 3 bytes in UTF-8, so 8
    // of them give a size() of 24.
    const int length = QVStringUtil::GetUTF8LogicStrLen(name);
    if (length == 0) return Toasts::showToastText("公会名称不能为空!");
    if (length > kMaxCharacters) return Toasts::showToastText("公会名称不能大于8个字符!");
    GuildRequests::sendCreateGuild(name);
    TAVBasePopupView::closeAround(this);
}
