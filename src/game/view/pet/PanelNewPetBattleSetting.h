#pragma once

#include <array>

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"
#include "game/view/pet/PetMenuListener.h"

namespace engine {
class Button;
}
class TAVPlayer;

/// Which pets fight, and where they stand around the player: ten places in two columns, as on the
/// battlefield. A free place lets the player choose one of the pets that rest.
class PanelNewPetBattleSetting : public LayoutView<PanelNewPetBattleSetting>, public PetMenuListener {
public:
    static constexpr const char* LAYOUT = "newPetBattleSetting";
    static const LayoutBindings<PanelNewPetBattleSetting> s_bindings;

    void setPetBattleState();        ///< Shows where each pet stands now.
    static void setMainPetBattle();  ///< The player's first pet fights beside him from now on.

    static std::vector<engine::Ref<TAVPet>> getUnBattlePetList(const TAVPlayer* player);

    void onPetSelected(PetMenuView* chooser, TAVPet* pet) override;
    void onEnter() override;

private:
    static constexpr size_t POSITIONS = 10;
    static constexpr size_t BUTTONS = POSITIONS - 1;  ///< One place is the player's own.

    void showPlayer();
    void setPlayerIcon(int job, int sex);
    void setPlayerAttDeByJob(int job);

    engine::Button* buttonOf(int32_t position) const;
    void clearPositions();
    void showPetAt(int32_t position, TAVPet* pet);
    void petSetButtonPressed(engine::Object* sender);

    engine::Weak<engine::Label> m_playerName;
    engine::Weak<engine::Label> m_playerLevel;
    engine::Weak<engine::Label> m_hp;
    engine::Weak<engine::Label> m_attack;
    engine::Weak<engine::Label> m_defence;
    engine::Weak<engine::Label> m_leadership;
    engine::Weak<engine::Label> m_fighting;
    engine::Weak<engine::Sprite> m_playerIcon;
    engine::Weak<engine::Layer> m_labelLayer;
    std::array<engine::Weak<engine::Button>, BUTTONS> m_buttons;
    std::array<engine::Weak<engine::Layer>, POSITIONS> m_positions;
    int32_t m_chosenPosition = 0;
    bool m_knowsPlayer = false;
};
