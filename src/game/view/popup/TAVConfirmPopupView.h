#pragma once

#include <string>

#include "game/view/popup/TAVBasePopupView.h"

class PanelConfirm;
class PanelConfirmListener;

/// Asks the player a question. The listener hears OK and Cancel, after which the dialog closes; closed by its
/// close button or the back key, it tells nobody.
/// Popups::showConfirm makes and shows one.
class TAVConfirmPopupView : public TAVBasePopupView {
public:
    static TAVConfirmPopupView* create();
    explicit TAVConfirmPopupView(PopupType type = PopupType::Small);

    /// Cancel and OK, or OK alone; red warns of what can't be undone.
    void setButStyle(bool twoButtons, bool red);
    void setOkText(const std::string& text);
    void setCancelText(const std::string& text);
    void setInfo(const std::string& text);
    void setListener(PanelConfirmListener* listener);  ///< Not kept: one that is gone isn't told.
    void setTag(int tag) override;                     ///< By which the listener knows the question.
    /// What it is about. The question keeps it for the listener, who finds it in the dialog that he hears
    /// from: by then, another one may be selected.
    void setSubject(engine::Object* subject);
    /// Nothing goes on without an answer: it lies over all else, and the back key doesn't close it.
    void setMustBeAnswered();

    PanelConfirm* getContent() const { return m_content; }

protected:
    void onBackPressed() override;

private:
    engine::Weak<PanelConfirm> m_content;
    bool m_mustBeAnswered = false;
};
