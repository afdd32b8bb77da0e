#pragma once

#include <array>

#include "game/data/pet/TAVPet.h"
#include "game/view/PanelBase.h"
#include "game/view/item/ItemIconPressedListener.h"
#include "game/view/widget/PressGuard.h"

class ItemIcon;
class PanelNewPetSlot;

/// The base of the pages that give a pet an item from the bag. The player taps an item, and then the button
/// that uses it. Items that aren't in the bag are pale.
class PetItemPage : public PanelBase, public ItemIconPressedListener {
public:
    virtual void setPet(TAVPet* pet);  ///< Null changes nothing.
    void resetView();                  ///< Shows the current bag and pet.

    void onItemIconPressed(engine::Node* icon, engine::Object* item) override;
    void onLoadCompleted() override;

protected:
    virtual int32_t getItemID(size_t position) const = 0;  ///< 0 for a place that stays empty.
    virtual void showPetInfo() = 0;  ///< Shows the values that the items raise. Only called with a pet.

    /// Uses the selected item. When the bag has none, the player sees the text `noneLeft`.
    void useItem(const std::string& noneLeft);

    std::array<engine::Weak<engine::Layer>, 9> m_positions;
    engine::Weak<engine::Layer> m_petLayer;
    engine::Ref<TAVPet> m_pet;

private:
    ItemIcon* iconAt(size_t position);
    void showItem(size_t position);
    void selectItem(int32_t itemID);
    void reSetItemPos();
    bool hasPet() const;  ///< Without a pet, a toast tells the player.

    std::array<engine::Weak<ItemIcon>, 9> m_icons;
    engine::Weak<PanelNewPetSlot> m_petSlot;
    PressGuard m_guard;
    int32_t m_selectedID = 0;
    int16_t m_selectedSlot = -1;
};
