#include "game/view/recharge/PanelRechargeSuccess.h"

#include "game/view/popup/TAVBasePopupView.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelRechargeSuccess> PanelRechargeSuccess::s_bindings = {
    member("CountLabel", &PanelRechargeSuccess::m_countLabel),
    member("textLabel", &PanelRechargeSuccess::m_textLabel),
    handler("onSurePressed", &PanelRechargeSuccess::onSurePressed),
};

void PanelRechargeSuccess::onLoadCompleted() {
    constexpr engine::Color3 kBlack{0, 0, 0};
    constexpr float kOutlineWidth = 0.8f;
    for (engine::Label* label : {m_countLabel.get(), m_textLabel.get()})
        TAVViewHelper::setLabelTTFStroke(label, kBlack, kOutlineWidth);
}

void PanelRechargeSuccess::setDiamondCountStr(const std::string& text) {
    setText(m_countLabel, text);
}

void PanelRechargeSuccess::onSurePressed() {
    TAVBasePopupView::closeAround(this);
}
