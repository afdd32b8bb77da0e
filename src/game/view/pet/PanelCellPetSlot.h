#pragma once

#include "game/view/LayoutView.h"
#include "game/view/pet/PetSlotPurchase.h"
#include "game/view/pet/PetStars.h"

class TAVPet;

/// A row of the list of the own pets: a pet, or an empty place for one.
class PanelCellPetSlot : public LayoutView<PanelCellPetSlot>, public PetSlotPurchase {
public:
    static constexpr const char* LAYOUT = "cellPetSlot";
    static constexpr engine::Size ROW_SIZE{460, 103};
    static const LayoutBindings<PanelCellPetSlot> s_bindings;

    void setPet(TAVPet* pet);  ///< Null for an empty place.
    void setLockedSlot() { setShown(m_unlock, false); }
    void setUnlockButtonHighlighted(bool isHighlighted);
    void setLockButtonHighlighted(bool isHighlighted);

    static bool isShowTips(const TAVPet* pet);  ///< One of its skills can rise.

    // Each part for itself
    void refreshNameText(const TAVPet* pet);
    void refreshBattleInfoIcon(const TAVPet* pet);
    void refreshSpriteIcon(TAVPet* pet);
    void refreshLevelText(const TAVPet* pet);
    void refreshJobIcon(const TAVPet* pet);
    void refreshStarIcon(const TAVPet* pet);
    void refreshRLevelIcon(const TAVPet* pet);

    void onLoadCompleted() override { setShown(m_skillTips, false); }

private:
    /// The list opens the pet. Without this the press would reach the button beneath, which sells places.
    void onPetPressed() {}
    void onLockPressed() { askToBuySlot(!CAN_CANCEL); }

    engine::Weak<engine::Layer> m_unlock;
    engine::Weak<engine::Control> m_unlockButton;
    engine::Weak<engine::Control> m_lockButton;
    engine::Weak<engine::Layer> m_layerSpriteIcon;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_payLabel;
    engine::Weak<engine::Sprite> m_battleInfoIcon;
    engine::Weak<engine::Sprite> m_rLevelIcon;
    engine::Weak<engine::Sprite> m_jobIcon;
    engine::Weak<engine::Sprite> m_skillTips;
    PetStars m_stars;
};
