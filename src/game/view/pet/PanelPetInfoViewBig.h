#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"
#include "game/view/pet/PetStars.h"
#include "game/view/pet/UseItemViewCloseListener.h"
#include "game/view/popup/PanelConfirmListener.h"

class PetUseItemPopupView;
class QVSpriteImageView;

/// All values of a pet, without its skills. The player can feed the pet here, and release it.
class PanelPetInfoViewBig : public LayoutView<PanelPetInfoViewBig>,
                            public PanelConfirmListener,
                            public UseItemViewCloseListener {
public:
    static constexpr const char* LAYOUT = "petInfoViewBig";
    static const LayoutBindings<PanelPetInfoViewBig> s_bindings;

    void setPet(TAVPet* pet);  ///< Null changes nothing.
    void gotoPetListVeiw();    ///< Closes the page that holds this view.

    static bool isHavePetExpDrug();  ///< True when the bag has an experience potion.
    void refreshUseItemList();       ///< Updates the list of potions, if it is open.
    void closeWindowPressed() override;

    void confrimOkPressed(PanelConfirm* dialog) override;  ///< Releases the pet.
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}
    void onLoadCompleted() override;

private:
    void showValues();
    void showExperience();
    std::string releaseQuestion() const;

    void onSellPressed();
    void onAddExpPressed();

    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_leader;
    engine::Weak<engine::Label> m_talent;
    engine::Weak<engine::Label> m_maxHp;
    engine::Weak<engine::Label> m_speed;
    engine::Weak<engine::Label> m_attackKind;
    engine::Weak<engine::Label> m_attack;
    engine::Weak<engine::Label> m_meleeDefence;
    engine::Weak<engine::Label> m_magicDefence;
    engine::Weak<engine::Label> m_critical;
    engine::Weak<engine::Label> m_hitRate;
    engine::Weak<engine::Label> m_dodge;
    engine::Weak<engine::Label> m_resilience;
    engine::Weak<engine::Label> m_experience;
    engine::Weak<engine::Sprite> m_experienceBar;
    engine::Weak<engine::Sprite> m_battleInfoIcon;
    engine::Weak<engine::Sprite> m_rLevelIcon;
    engine::Weak<engine::Sprite> m_raceIcon;
    engine::Weak<engine::Sprite> m_jobIcon;
    engine::Weak<engine::Layer> m_layerSpriteIcon;
    engine::Weak<QVSpriteImageView> m_figure;
    engine::Weak<PetUseItemPopupView> m_potions;
    PetStars m_stars;
    engine::Ref<TAVPet> m_pet;
};
