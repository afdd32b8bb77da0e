#pragma once

#include <string>

#include "game/view/LayoutView.h"

class TAVPayInfo;

/// Diamonds for money, in the list of all offers.
class PanelCellRecharge : public LayoutView<PanelCellRecharge> {
public:
    static constexpr const char* LAYOUT = "cellRecharge";
    static constexpr engine::Size ROW_SIZE{220, 90};
    static const LayoutBindings<PanelCellRecharge> s_bindings;

    void setPayInfo(const TAVPayInfo* offer);
    static std::string getPictureFile(const TAVPayInfo& offer);  ///< Of the diamonds; it may be missing.

private:
    void onBuyDiamondPressed() {}  // the list tells its owner; with this the button shows that it is touched

    engine::Weak<engine::Label> m_countLabel;
    engine::Weak<engine::Label> m_priceLabel;
    engine::Weak<engine::Sprite> m_diamondIcon;
    engine::Weak<engine::Sprite> m_tagIcon;
};
