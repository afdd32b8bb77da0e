#pragma once

#include <string>

#include "game/view/LayoutView.h"
#include "game/view/popup/PanelConfirmListener.h"

namespace engine {
class Button;
}

/// The question of a TAVConfirmPopupView, with its buttons. It has the same tag as the dialog. The tag tells
/// a listener which question was answered.
class PanelConfirm : public LayoutView<PanelConfirm> {
public:
    static constexpr const char* LAYOUT = "confirm";
    static const LayoutBindings<PanelConfirm> s_bindings;

    void setButStyle(bool twoButtons, bool red);
    void setOkText(const std::string& text);
    void setCancelText(const std::string& text);
    void setInfo(const std::string& text);
    void setListener(PanelConfirmListener* listener) { m_listener = listener; }
    void layOutForLongText(const engine::Size& area);

    template <class Subject>
    Subject* subject() const {  ///< What the question is about; null when it has no such subject.
        return dynamic_cast<Subject*>(userObject());
    }

    void onLoadCompleted() override;

private:
    using Answer = void (PanelConfirmListener::*)(PanelConfirm* dialog);

    void onOkPressed() { answer(&PanelConfirmListener::confrimOkPressed); }
    void onCancelPressed() { answer(&PanelConfirmListener::confrimCancelPressed); }
    void answer(Answer answer);  ///< Tells the listener and closes the dialog.

    engine::Weak<engine::Button> m_center;
    engine::Weak<engine::Button> m_left;
    engine::Weak<engine::Button> m_right;
    engine::Weak<engine::Button> m_rightRed;
    engine::Weak<engine::Button> m_centerRed;
    engine::Weak<engine::Label> m_infoLabel;
    engine::Weak<engine::Layer> m_infoArea;
    engine::Weak<PanelConfirmListener> m_listener;
};
