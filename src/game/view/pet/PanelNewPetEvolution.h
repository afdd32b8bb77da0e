#pragma once

#include <array>
#include <string>
#include <vector>

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"
#include "game/view/pet/PetMenuListener.h"

namespace engine {
class NineSliceSprite;
}
class PanelNewPetSlot;
class PanelPetEvolutionAni;
class PanelPetHead;

/// The next form of a pet, and its price: silver, and other pets, which the player can choose. Only the
/// server's answer changes the page.
class PanelNewPetEvolution : public LayoutView<PanelNewPetEvolution>, public PetMenuListener {
public:
    static constexpr const char* LAYOUT = "petEvolution";
    static const LayoutBindings<PanelNewPetEvolution> s_bindings;

    void setPet(TAVPet* pet);  ///< Null empties the page.
    /// The server has evolved the pet of this page, which now has this id. Plays the animation and shows the
    /// new pet.
    void refreshEvolutionView(int32_t petID);

    void onPetSelected(PetMenuView* chooser, TAVPet* pet) override;
    void onLoadCompleted() override;

private:
    /// A pet that the evolution uses up.
    struct Material {
        std::vector<engine::Ref<TAVPet>> candidates;  ///< The weakest first.
        int32_t chosenID = 0;
    };
    static constexpr size_t MATERIALS = 4;

    void resetView();
    void doSelectNowPet(TAVPet* pet);
    void findMaterial(size_t slot, int32_t kind);
    std::vector<engine::Ref<TAVPet>> findCandidates(int32_t group) const;
    void refreshPetEvolutionInfo(const TAVPet* now, const TAVPet* evolved);
    PanelPetEvolutionAni* createEvolutionAni();  ///< Null without a pet or its next form.
    static engine::Ref<TAVPet> createPetByPetModelID(int32_t modelID, int16_t level);
    static void sortMaterialPet(std::vector<engine::Ref<TAVPet>>& pets);

    void getSamePet(size_t slot);  ///< Lets the player choose another pet for this slot.
    void onEvolution();

    engine::Weak<engine::Control> m_nowPetButton;
    engine::Weak<engine::Layer> m_nowPetLayer;
    engine::Weak<engine::Layer> m_evolvedPetLayer;
    engine::Weak<engine::Layer> m_info;
    engine::Weak<engine::Label> m_cost;
    engine::Weak<engine::Label> m_text1;
    engine::Weak<engine::Label> m_text2;
    engine::Weak<engine::NineSliceSprite> m_textGround1;
    engine::Weak<engine::NineSliceSprite> m_textGround2;
    /// Stars, R level, highest level and highest talent, before and after the evolution.
    std::array<engine::Weak<engine::Label>, 4> m_nowValues;
    std::array<engine::Weak<engine::Label>, 4> m_evolvedValues;
    std::array<engine::Weak<engine::Layer>, MATERIALS> m_materialLayers;
    std::array<engine::Weak<engine::Label>, MATERIALS> m_materialNames;

    engine::Weak<PanelNewPetSlot> m_nowSlot;
    engine::Weak<PanelNewPetSlot> m_evolvedSlot;
    std::array<engine::Weak<PanelPetHead>, MATERIALS> m_heads;

    engine::Ref<TAVPet> m_pet;
    engine::Ref<TAVPet> m_evolvedPet;  ///< The next form of the pet; null when it has none.
    std::array<Material, MATERIALS> m_materials;
    size_t m_openSlot = MATERIALS;  ///< The player is choosing a pet for this slot.
};
