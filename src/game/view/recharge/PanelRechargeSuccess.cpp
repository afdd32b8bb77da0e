/*
 * Shows a ready-made text about received diamonds and closes the popup around it when the button
 * is pressed. The labels are outlined once, after loading; setDiamondCountStr only swaps the text.
 */
#include "game/view/recharge/PanelRechargeSuccess.h"

#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/recharge/Outline.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelRechargeSuccess> PanelRechargeSuccess::s_bindings = {
    member("CountLabel", &PanelRechargeSuccess::m_countLabel),
    member("textLabel", &PanelRechargeSuccess::m_textLabel),
    handler("onSurePressed", &PanelRechargeSuccess::onSurePressed),
};

void PanelRechargeSuccess::onLoadCompleted() {
    outline({m_countLabel, m_textLabel});
}

// The text is shown as it comes, so the caller words and formats it.
void PanelRechargeSuccess::setDiamondCountStr(const std::string& text) {
    setText(m_countLabel, text);
}

void PanelRechargeSuccess::onSurePressed() {
    TAVBasePopupView::closeAround(this);
}
