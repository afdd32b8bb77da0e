#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"
#include "game/view/pet/PanelPetGallery.h"
#include "game/view/pet/PetSlotPurchase.h"

class QVSpriteImageView;

/// A place in the gallery of the player's pets, or the offer of one more place. A short tap on a pet opens
/// its page.
class PanelPetSlot : public LayoutView<PanelPetSlot>, public PetSlotPurchase {
public:
    static constexpr const char* LAYOUT = "petSlotView";
    static constexpr bool LOCKED = true;  ///< The player hasn't bought this place yet.
    static const LayoutBindings<PanelPetSlot> s_bindings;

    /// Without a gallery, presses do nothing.
    void setGallery(PanelPetGallery* gallery) { m_gallery = gallery; }
    void setSlotDate(TAVPet* pet, bool isLocked);  ///< Null for an empty place.
    void refreshView();

    void onLoadCompleted() override;
    bool onTouchBegan(engine::Touch* touch) override;

private:
    void onPetPressed();
    void onLockPressed();
    bool takeTap();

    engine::Weak<engine::Layer> m_unlock;
    engine::Weak<engine::Layer> m_lock;
    engine::Weak<engine::Control> m_background;
    engine::Weak<engine::Layer> m_layerSpriteIcon;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Sprite> m_battleInfoIcon;
    engine::Weak<engine::Sprite> m_typeIcon;
    engine::Weak<engine::Sprite> m_rLevelIcon;
    engine::Weak<engine::Node> m_stars;
    engine::Weak<QVSpriteImageView> m_figure;
    engine::Weak<PanelPetGallery> m_gallery;
    engine::Ref<TAVPet> m_pet;
    bool m_isLocked = false;
    int64_t m_touchedAt = 0;  ///< In milliseconds; 0 after the tap has been handled.
};
