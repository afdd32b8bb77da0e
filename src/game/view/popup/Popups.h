#pragma once

#include <string>
#include <vector>

#include "game/view/popup/PopupType.h"
#include "platform/engine/text/Label.h"

class PanelConfirmListener;
class TAVBasePopupView;
class TAVConfirmPopupView;

/// Makes popups and shows them.
class Popups {
public:
    // Names for the arguments below: callers write `kWithDim`, or `!kWithDim`
    static constexpr bool kWithDim = true;
    static constexpr bool kHasCloseButton = true;
    static constexpr bool kTwoButtons = true;  ///< OK and Cancel; otherwise only OK.
    static constexpr bool kRed = true;  ///< The OK button is red, as a warning: its action can't be undone.

    /// Lets a popup spring open over the running scene, and darkens the scene.
    static void open(engine::Node* popup);
    /// The same over another parent. The parent gets dark only with `withDim`.
    static void addChildWithActionBackground(engine::Node* parent, engine::Node* popup, bool withDim);
    static void springOpen(engine::Node* popup, bool withDim);  ///< For a popup that already has a parent.

    // Create an empty popup, but don't show it yet. The caller fills it and opens it.
    static TAVBasePopupView* showFullView(const std::string& title, bool hasCloseButton, bool hasMoneyBar);
    static TAVBasePopupView* showPopupView(PopupType type, const std::string& title, bool hasCloseButton,
                                           bool hasMoneyBar);

    // Ask a question, and show it at once: over `parent`, or over the running scene in the forms that have no
    // `parent`. The short forms have a close button and two buttons. The listener hears the answer, and the
    // tag tells it which question it was. The listener may be null.
    static TAVConfirmPopupView* showConfirm(int tag, const std::string& text, PanelConfirmListener* listener);
    static TAVConfirmPopupView* showConfirm(engine::Node* parent, int tag, const std::string& text,
                                            PanelConfirmListener* listener);
    static TAVConfirmPopupView* showConfirm(int tag, const std::string& text, bool hasCloseButton,
                                            bool twoButtons, bool red, PanelConfirmListener* listener);
    static TAVConfirmPopupView* showConfirm(engine::Node* parent, int tag, const std::string& text,
                                            bool hasCloseButton, bool twoButtons, bool red,
                                            PanelConfirmListener* listener);
    /// Like `showConfirm`, but it doesn't spring open, and doesn't darken the parent.
    static TAVConfirmPopupView* showConfirm2(engine::Node* parent, PopupType type, int tag,
                                             const std::string& text, PanelConfirmListener* listener);

    // Create a popup with something to read, but don't show it yet. The caller opens it.
    static TAVBasePopupView* showPopupAlert(PopupType type, const std::string& title, const std::string& text,
                                            bool hasCloseButton);
    static TAVBasePopupView* showPopupAlert(PopupType type, const std::string& title, const std::string& text,
                                            engine::HAlign alignment, bool hasCloseButton);
    /// `rewards` has pairs of item and count. Only the first pair is shown.
    static TAVBasePopupView* showRewardListPopup(PopupType type, const std::string& title,
                                                 const std::vector<std::vector<int>>& rewards,
                                                 bool hasCloseButton);
};
