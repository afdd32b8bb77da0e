#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"
#include "game/view/pet/PetStars.h"

/// A row of the pets to choose from. It names the kind, not the pet.
class PanelPetMenuList : public LayoutView<PanelPetMenuList> {
public:
    static constexpr const char* LAYOUT = "cellPet";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelPetMenuList> s_bindings;

    TAVPet* getPet() const { return m_pet; }
    void setPet(TAVPet* pet) { m_pet = pet; }
    void refreshView();

    // Each part for itself
    void refreshNameLabel(const std::string& name) { setText(m_name, name); }
    void refreshLevelLabel(int level, int rLevel);  ///< Behind the name, which comes first.
    void refreshLeaderLabel(int leadership);
    void refreshStar(int quality) { m_stars.show(quality); }
    void refreshPetIcon(int icon);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_leader;
    engine::Weak<engine::Layer> m_iconLayer;
    engine::Weak<engine::Layer> m_stateLayer;
    PetStars m_stars;
    engine::Ref<TAVPet> m_pet;
};
