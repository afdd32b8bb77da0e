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

/// What a pet becomes, and what that takes: silver, and other pets, which the player may choose. The server
/// decides; only its answer changes the page.
class PanelNewPetEvolution : public LayoutView<PanelNewPetEvolution>, public PetMenuListener {
public:
    static constexpr const char* LAYOUT = "petEvolution";
    static const LayoutBindings<PanelNewPetEvolution> s_bindings;

    void setPet(TAVPet* pet);  ///< Null empties the page.
    /// The server has evolved the pet of this page, and this is what it is now: it changes before the
    /// player's eyes.
    void refreshEvolutionView(int32_t petID);

    void onPetSelected(PetMenuView* chooser, TAVPet* pet) override;
    void onLoadCompleted() override;

private:
    /// A pet that is given up.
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
    PanelPetEvolutionAni* createEvolutionAni();  ///< Null when there is nothing to play.
    static engine::Ref<TAVPet> createPetByPetModelID(int32_t modelID, int16_t level);
    static void sortMaterialPet(std::vector<engine::Ref<TAVPet>>& pets);

    void getSamePet(size_t slot);  ///< Lets the player choose another one.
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
    /// Stars, R level, highest level, most talent: now, and then.
    std::array<engine::Weak<engine::Label>, 4> m_nowValues;
    std::array<engine::Weak<engine::Label>, 4> m_evolvedValues;
    std::array<engine::Weak<engine::Layer>, MATERIALS> m_materialLayers;
    std::array<engine::Weak<engine::Label>, MATERIALS> m_materialNames;

    engine::Weak<PanelNewPetSlot> m_nowSlot;
    engine::Weak<PanelNewPetSlot> m_evolvedSlot;
    std::array<engine::Weak<PanelPetHead>, MATERIALS> m_heads;

    engine::Ref<TAVPet> m_pet;
    engine::Ref<TAVPet> m_evolvedPet;  ///< What it would be; null for a last form.
    std::array<Material, MATERIALS> m_materials;
    size_t m_openSlot = MATERIALS;  ///< Whose pet is being chosen.
};
