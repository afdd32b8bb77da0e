/*
 * Declares an icon with two faces over one layout. A caller fills it as a player or as a pet, and
 * each way has a layer and fields of its own beside the shared ones.
 */
#pragma once

#include <string>

#include "game/view/LayoutView.h"
#include "game/view/pet/PetStars.h"

class TAVPetModel;

/// A player or one of his pets, on the player's card (PanelPlayerInfo).
class PanelPlayerInfoIcon : public LayoutView<PanelPlayerInfoIcon> {
public:
    static constexpr const char* LAYOUT = "playerInfoIcon";
    static const LayoutBindings<PanelPlayerInfoIcon> s_bindings;

    void setPlayerInfoIcon(const std::string& name, int job, int sex, int level, int hp, int speed,
                           int attack, int attackType);
    void setPetInfoIcon(const TAVPetModel* model, int level);

private:
    void setNameAndLevel(const std::string& name, int level);

    // Shared by both kinds, whichever layer is on.
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Sprite> m_head;

    // From here to m_attack, written only by setPlayerInfoIcon.
    engine::Weak<engine::Layer> m_playerLayer;
    engine::Weak<engine::Label> m_hp;
    engine::Weak<engine::Label> m_speed;
    engine::Weak<engine::Label> m_attackTitle;
    engine::Weak<engine::Label> m_attack;

    // From here on, written only by setPetInfoIcon.
    engine::Weak<engine::Layer> m_petLayer;
    engine::Weak<engine::Label> m_leadership;
    engine::Weak<engine::Sprite> m_rLevel;
    PetStars m_stars;
};
