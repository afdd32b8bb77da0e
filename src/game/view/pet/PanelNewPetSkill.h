#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"
#include "game/view/item/SkillPlaces.h"
#include "game/view/widget/PressGuard.h"

class PanelPetInfoViewBig;
class PanelpetSkillDetail;

/// A pet with its card and its eight skills. A tap on a skill shows its details in place of the card. The
/// player can drag the four active skills into another order. The server is told about it when the page
/// leaves the stage.
class PanelNewPetSkill : public LayoutView<PanelNewPetSkill>, public SkillIconPressedListener {
public:
    static constexpr const char* LAYOUT = "petSkillView";
    static const LayoutBindings<PanelNewPetSkill> s_bindings;

    void setPet(TAVPet* pet);          ///< Null changes nothing.
    void refreshPetSkillDetailView();  ///< The skill whose details are open has a new level.
    void detailCloses();               ///< The details of a skill close. Shows the card again.

    void onSkillIconPressed(engine::Object* skill) override;
    void onLoadCompleted() override;
    void onExit() override;

private:
    void show(SkillPlaces& places, const std::vector<TAVSkill*>& skills);
    bool canRise(const TAVSkill& skill) const;
    void refreshAutoSkillListData();
    PanelpetSkillDetail* detail() const;  ///< Null while the card shows.

    template <class Popup>
    void openPopup();  ///< About the pet.
    void onEvolutionPressed();

    SkillPlaces m_activeSkills;
    SkillPlaces m_passiveSkills;
    engine::Weak<engine::Layer> m_infoLayer;
    engine::Weak<engine::Button> m_talentButton;
    engine::Weak<engine::Button> m_fruitButton;
    engine::Weak<engine::Button> m_evolutionButton;
    engine::Weak<PanelPetInfoViewBig> m_card;
    engine::Ref<TAVPet> m_pet;
    std::vector<int32_t> m_autoSkillList;  ///< In the player's order. Each answer of the server replaces it.
    int32_t m_tappedSkill = 0;
    PressGuard m_evolutionGuard;
};
