#pragma once

#include <array>

#include "game/data/pet/TAVPet.h"
#include "game/view/PanelBase.h"
#include "game/view/item/ItemIconPressedListener.h"
#include "game/view/widget/PressGuard.h"

class ItemIcon;
class PanelNewPetSlot;

/// The base of the pages on which a pet gets something out of the bag: the player taps one of several items,
/// then a button that uses it. What the bag lacks is pale.
class PetItemPage : public PanelBase, public ItemIconPressedListener {
public:
    virtual void setPet(TAVPet* pet);  ///< Null changes nothing.
    void resetView();                  ///< With the bag and the pet as they are now.

    void onItemIconPressed(engine::Node* icon, engine::Object* item) override;
    void onLoadCompleted() override;

protected:
    virtual int32_t getItemID(size_t position) const = 0;  ///< 0 for a place that stays empty.
    virtual void showPetInfo() = 0;                        ///< What the items raise; there is a pet.

    void useItem(const std::string& noneLeft);  ///< The last word is for the player whose bag has none.

    std::array<engine::Weak<engine::Layer>, 9> m_positions;
    engine::Weak<engine::Layer> m_petLayer;
    engine::Ref<TAVPet> m_pet;

private:
    ItemIcon* iconAt(size_t position);
    void showItem(size_t position);
    void selectItem(int32_t itemID);
    void reSetItemPos();
    bool hasPet() const;  ///< The player is told when there is none.

    std::array<engine::Weak<ItemIcon>, 9> m_icons;
    engine::Weak<PanelNewPetSlot> m_petSlot;
    PressGuard m_guard;
    int32_t m_selectedID = 0;
    int16_t m_selectedSlot = -1;
};
