#pragma once

#include "game/view/LayoutView.h"
#include "platform/engine/draw/Sprite.h"

/// The head of a pet in a frame.
class PanelPetHead : public LayoutView<PanelPetHead> {
public:
    static constexpr const char* LAYOUT = "PetHeadView";
    static const LayoutBindings<PanelPetHead> s_bindings;

    /// An icon below 1 shows no head. The frame has the styles 1 to 5; every other number shows the frame of
    /// an unknown pet.
    void setPetIcon(int icon, int bgStyle);
    void setIconGray(bool isGray) { setPale(m_icon, isGray); }
    void setBgVisible(bool isVisible) { setShown(m_background, isVisible); }
    void refreshView();

private:
    engine::Weak<engine::Sprite> m_icon;
    engine::Weak<engine::Sprite> m_background;
    int m_iconID = 0;
    int m_bgStyle = 0;
};
