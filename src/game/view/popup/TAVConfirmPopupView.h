#pragma once

#include <string>

#include "game/view/popup/TAVBasePopupView.h"

class PanelConfirm;
class PanelConfirmListener;

/// Asks the player a question. The listener hears OK and Cancel, then the dialog closes. The close button and
/// the back key only close the dialog: the listener isn't told. Popups::showConfirm creates and shows a
/// dialog.
class TAVConfirmPopupView : public TAVBasePopupView {
public:
    static TAVConfirmPopupView* create();
    explicit TAVConfirmPopupView(PopupType type = PopupType::Small);

    /// Cancel and OK, or only OK. A red OK warns that the action can't be undone.
    void setButStyle(bool twoButtons, bool red);
    void setOkText(const std::string& text);
    void setCancelText(const std::string& text);
    void setInfo(const std::string& text);
    void setListener(PanelConfirmListener* listener);  ///< Doesn't keep the listener alive.
    void setTag(int tag) override;                     ///< Tells the listener which question it is.
    /// What the question is about, for example the selected item. The dialog keeps it, and the listener gets
    /// it with PanelConfirm::subject. By then, the player may have selected something else.
    void setSubject(engine::Object* subject);
    /// The player must answer. The dialog is in front of everything else, and the back key doesn't close it.
    void setMustBeAnswered();

    PanelConfirm* getContent() const { return m_content; }

protected:
    void onBackPressed() override;

private:
    engine::Weak<PanelConfirm> m_content;
    bool m_mustBeAnswered = false;
};
