#pragma once

#include "game/view/forge/ForgeGemView.h"
#include "game/view/forge/ForgeImproveView.h"
#include "game/view/forge/ForgeMakeView.h"
#include "game/view/popup/TAVBasePopupView.h"

/// The blacksmith's window. Each page appears when the player has completed a certain mission.
class TAVForgeView : public TAVBasePopupView {
public:
    static TAVForgeView* createView();
    TAVForgeView();

    void refreshItemList();  ///< Refreshes the lists of all pages.
    void refreshImprove();
    void refreshGem();
    void refreshMake();
    bool isMakingEquipment() const { return m_make && m_make->isSecondTabShown(); }

    void onClose() override;  ///< Back to the map.

private:
    void refreshEquipment();

    engine::Ref<ForgeImproveView> m_improve;
    engine::Ref<ForgeGemView> m_gem;
    engine::Ref<ForgeMakeView> m_make;
};
