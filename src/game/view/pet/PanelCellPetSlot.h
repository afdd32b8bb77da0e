#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/pet/PetSlotPurchase.h"
#include "game/view/pet/PetStars.h"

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

    static bool isShowTips(const TAVPet* pet);  ///< True when one of the pet's skills can be raised.

    // Each sets one part of the row
    void refreshNameText(const TAVPet* pet);
    void refreshBattleInfoIcon(const TAVPet* pet);
    void refreshSpriteIcon(TAVPet* pet);
    void refreshLevelText(const TAVPet* pet);
    void refreshJobIcon(const TAVPet* pet);
    void refreshStarIcon(const TAVPet* pet);
    void refreshRLevelIcon(const TAVPet* pet);

    void onLoadCompleted() override { setShown(m_skillTips, false); }

private:
    /// The list opens the pet. Without this the press would reach the button below, which sells places.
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

class PanelCellPetSlotData : public ViewCellData<PanelCellPetSlot> {
public:
    explicit PanelCellPetSlotData(TAVPet* pet) : m_pet(pet) {}

    TAVPet* getpet() const { return m_pet; }  ///< Null for an empty place.
    void setpet(TAVPet* pet) { m_pet = pet; }

    std::string toString() const override {
        return "PanelCellPetSlotData: Pet=" + (m_pet ? m_pet->toString() : "NULL");
    }

    void setHighlighted(bool isHighlighted) {
        if (getCellNode()) getCellNode()->setUnlockButtonHighlighted(isHighlighted);
    }

private:
    void fill(PanelCellPetSlot* view) override { view->setPet(m_pet); }

    engine::Ref<TAVPet> m_pet;
};

/// Every other row is lighter.
class PanelCellPetSlotTable : public ListLayer<PanelCellPetSlotData> {
public:
    PanelCellPetSlotTable() { lightEveryOtherRow(); }

    void updateCellPetSlotList(const std::vector<engine::Ref<TAVPet>>& pets) {
        showRecords(pets, NullRecord::IsARow);
    }
};
