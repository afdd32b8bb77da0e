#pragma once

#include <string>

#include "game/view/popup/PanelBasePopup.h"

/// The base of every popup: a frame that holds the popup's own views, closed by its button or the back key.
///
///     TAVBasePopupView* popup =
///         Popups::showPopupView(PopupType::Large, "挑战", Popups::kHasCloseButton, !HAS_MONEY_BAR);
///     popup->getContentLayer()->addChild(PanelChallengeLadder::createView());
///     Popups::open(popup);
class TAVBasePopupView : public engine::Layer {
public:
    using PopupType = ::PopupType;

    static constexpr bool HAS_TAB = true;
    static constexpr bool HAS_MONEY_BAR = true;

    static TAVBasePopupView* create();  ///< Small.
    static TAVBasePopupView* createView(PopupType type, bool hasTab, bool hasMoneyBar);
    explicit TAVBasePopupView(PopupType type = PopupType::Small, bool hasTab = !HAS_TAB,
                              bool hasMoneyBar = !HAS_MONEY_BAR);

    void setTitle(const std::string& text) { m_frame->setTitle(text); }
    void setHasCloseButton(bool hasCloseButton) { m_frame->setHasCloseButton(hasCloseButton); }
    PanelBasePopup* getFrame() const { return m_frame; }  ///< Never null.
    engine::Layer* getContentLayer() const { return m_frame->getContentLayer(); }

    /// The popup that a view lies in; null outside one.
    static TAVBasePopupView* around(const engine::Node* view);
    /// Does the same as the close button. The view may be deleted by that.
    static void closeAround(const engine::Node* view);
    static void removeAround(const engine::Node* view);  ///< Removes the popup without calling `onClose`.

    virtual void onClose();  ///< Called for the close button and the back key. Removes the popup.

    void onEnter() override;
    void onKeyReleased(int code) override;

protected:
    virtual void onBackPressed();

private:
    engine::Ref<PanelBasePopup> m_frame;
};
