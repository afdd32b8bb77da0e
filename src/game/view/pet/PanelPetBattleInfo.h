/*
 * Declares the card of a battle pet, which can be filled as a whole by setPet() or part by part
 * through the setters, which leave the stored pet alone.
 */
#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"
#include "game/view/pet/PetStars.h"

/// A pet that fights, with a button that lets it rest.
class PanelPetBattleInfo : public LayoutView<PanelPetBattleInfo> {
public:
    static constexpr const char* LAYOUT = "petBattleInfo";
    static const LayoutBindings<PanelPetBattleInfo> s_bindings;

    void setPet(TAVPet* pet);

    // Each function sets one part
    void setName(const std::string& name) { setText(m_name, name); }
    void setQuality(int quality) { m_stars.show(quality); }
    void setPetIcon(int icon);
    void setTypeIcon(int atkType);
    void setPetReLevelIcon(int rLevel);

private:
    void closePressed();

    engine::Weak<engine::Label> m_leaderValue;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Sprite> m_rLevelIcon;
    engine::Weak<engine::Sprite> m_typeIcon;
    engine::Weak<engine::Layer> m_iconLayer;
    PetStars m_stars;
    // Held by a Ref, unlike the nodes above, because closePressed() needs the pet's ID long after
    // setPet() has returned.
    engine::Ref<TAVPet> m_pet;
};
