/*
 * Shows a question with the buttons that fit its style and reports the answer. Both press handlers
 * go through `answer`, which takes the listener's method as a member pointer, calls it, and then
 * removes the surrounding dialog. Without a listener, a press just closes the dialog.
 */
#include "game/view/popup/PanelConfirm.h"

#include "game/data/style/CStyle.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/text/Label.h"

using engine::Button;

const LayoutBindings<PanelConfirm> PanelConfirm::s_bindings = {
    member("center", &PanelConfirm::m_center),
    member("left", &PanelConfirm::m_left),
    member("right", &PanelConfirm::m_right),
    member("right_red", &PanelConfirm::m_rightRed),
    member("center_red", &PanelConfirm::m_centerRed),
    member("infoLabel", &PanelConfirm::m_infoLabel),
    member("infoArea", &PanelConfirm::m_infoArea),
    handler("okPressed", &PanelConfirm::onOkPressed),
    handler("cancelPressed", &PanelConfirm::onCancelPressed),
};

// At most one OK button is visible: `setButStyle(true, true)` shows left and the red right one,
// `setButStyle(false, false)` only the centre.
void PanelConfirm::setButStyle(bool twoButtons, bool red) {
    setShown(m_left, twoButtons);
    setShown(m_right, twoButtons && !red);
    setShown(m_rightRed, twoButtons && red);
    setShown(m_center, !twoButtons && !red);
    setShown(m_centerRed, !twoButtons && red);
}

void PanelConfirm::setOkText(const std::string& text) {
    // Sets the text on every OK variant, so it holds whichever style is chosen before or after.
    for (Button* button : {m_center.get(), m_centerRed.get(), m_right.get(), m_rightRed.get()}) {
        if (button) button->setTitle(text);
    }
}

void PanelConfirm::setCancelText(const std::string& text) {
    if (m_left) m_left->setTitle(text);
}

void PanelConfirm::setInfo(const std::string& text) {
    engine::log("PanelConfirm, setInfo: %s", text.c_str());
    setText(m_infoLabel, text);
}

void PanelConfirm::layOutForLongText(const engine::Size& area) {
    if (!m_infoLabel) return;
    m_infoLabel->setBox(350, 250);
    // The position now means the top left corner: in an area 300 high, the text box reaches from
    // 290 down to 40.
    m_infoLabel->setAnchor({0, 1});
    m_infoLabel->setPosition(20, area.height - 10);
    m_infoLabel->setAlign(engine::HAlign::Left, engine::VAlign::Top);
}

void PanelConfirm::onLoadCompleted() {
    if (m_infoLabel) m_infoLabel->setColor(CStyle::INK);
}

void PanelConfirm::answer(Answer answer) {
    // The listener may close the dialog itself, or open the next one.
    const engine::Ref<TAVBasePopupView> dialog = TAVBasePopupView::around(this);
    // The listener's call can destroy this panel, so use no member after it. The local reference
    // keeps the dialog alive until it is removed.
    if (m_listener) (m_listener->*answer)(this);
    if (dialog) dialog->removeFromParent();
}
