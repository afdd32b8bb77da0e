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
    // What callers say, or deny with a "!"
    static constexpr bool kWithDim = true;
    static constexpr bool kHasCloseButton = true;
    static constexpr bool kTwoButtons = true;  ///< Yes and no; otherwise there is nothing to choose.
    static constexpr bool kRed = true;  ///< The button that agrees warns: what it does can't be undone.

    /// Lets a popup spring open over the running scene, and darkens that.
    static void open(engine::Node* popup);
    /// The same over another parent, and without darkening it if so wished.
    static void addChildWithActionBackground(engine::Node* parent, engine::Node* popup, bool withDim);
    static void springOpen(engine::Node* popup, bool withDim);  ///< One that is there already.

    // These show nothing yet: they make empty frames, for the caller to fill and to open.
    static TAVBasePopupView* showFullView(const std::string& title, bool hasCloseButton, bool hasMoneyBar);
    static TAVBasePopupView* showPopupView(PopupType type, const std::string& title, bool hasCloseButton,
                                           bool hasMoneyBar);

    // Questions, on the screen when these return: over the running scene where no parent is given, with a
    // close button and two buttons where nothing else is said. The listener hears the answer and knows the
    // question by its tag; it may be null.
    static TAVConfirmPopupView* showConfirm(int tag, const std::string& text, PanelConfirmListener* listener);
    static TAVConfirmPopupView* showConfirm(engine::Node* parent, int tag, const std::string& text,
                                            PanelConfirmListener* listener);
    static TAVConfirmPopupView* showConfirm(int tag, const std::string& text, bool hasCloseButton,
                                            bool twoButtons, bool red, PanelConfirmListener* listener);
    static TAVConfirmPopupView* showConfirm(engine::Node* parent, int tag, const std::string& text,
                                            bool hasCloseButton, bool twoButtons, bool red,
                                            PanelConfirmListener* listener);
    /// At once, and without a dim layer.
    static TAVConfirmPopupView* showConfirm2(engine::Node* parent, PopupType type, int tag,
                                             const std::string& text, PanelConfirmListener* listener);

    // Something to read. These show nothing yet, either: the caller opens them.
    static TAVBasePopupView* showPopupAlert(PopupType type, const std::string& title, const std::string& text,
                                            bool hasCloseButton);
    static TAVBasePopupView* showPopupAlert(PopupType type, const std::string& title, const std::string& text,
                                            engine::HAlign alignment, bool hasCloseButton);
    /// Pairs of item and count, of which the first one shows.
    static TAVBasePopupView* showRewardListPopup(PopupType type, const std::string& title,
                                                 const std::vector<std::vector<int>>& rewards,
                                                 bool hasCloseButton);
};
