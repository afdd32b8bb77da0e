/*
 * Fills one icon of the card with the figures of a player or of a pet. Each public setter turns on
 * a layer of its own, hands the name and level to setNameAndLevel, and writes the rest into fields
 * that only its kind uses. The fields get their nodes through s_bindings, so a setter has
 * something to write to only once the layout is loaded.
 */
#include "game/view/world/PanelPlayerInfoIcon.h"

#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/ModelInfoText.h"
#include "game/view/pet/PetViewHelper.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

// The keys are names in the layout. The five stars share m_stars and differ by their place in it:
// "star3" goes in as number 3.
const LayoutBindings<PanelPlayerInfoIcon> PanelPlayerInfoIcon::s_bindings = {
    member("attackValue", &PanelPlayerInfoIcon::m_attack),
    member("headIcon", &PanelPlayerInfoIcon::m_head),
    member("hpValue", &PanelPlayerInfoIcon::m_hp),
    member("lvText", &PanelPlayerInfoIcon::m_level),
    member("nameText", &PanelPlayerInfoIcon::m_name),
    member("petLayer", &PanelPlayerInfoIcon::m_petLayer),
    member("playerLayer", &PanelPlayerInfoIcon::m_playerLayer),
    member("rSprite", &PanelPlayerInfoIcon::m_rLevel),
    member("speedValue", &PanelPlayerInfoIcon::m_speed),
    member("leader", &PanelPlayerInfoIcon::m_leadership),
    PetStars::member("star1", 1, &PanelPlayerInfoIcon::m_stars),
    PetStars::member("star2", 2, &PanelPlayerInfoIcon::m_stars),
    PetStars::member("star3", 3, &PanelPlayerInfoIcon::m_stars),
    PetStars::member("star4", 4, &PanelPlayerInfoIcon::m_stars),
    PetStars::member("star5", 5, &PanelPlayerInfoIcon::m_stars),
    member("attackTitle", &PanelPlayerInfoIcon::m_attackTitle),
};

void PanelPlayerInfoIcon::setPlayerInfoIcon(const std::string& name, int job, int sex, int level, int hp,
                                            int speed, int attack, int attackType) {
    // The pet layer stays as it was. In the same way setPetInfoIcon leaves this layer alone.
    setShown(m_playerLayer, true);
    setNameAndLevel(name, level);
    setPicture(m_head, ModelInfoText::getPlayerIconPath(job, sex));
    setText(m_hp, std::to_string(hp));
    setText(m_speed, std::to_string(speed));
    setText(m_attack, std::to_string(attack));
    setText(m_attackTitle, ModelInfoText::getAttackTypeText(attackType) + "：");
}

void PanelPlayerInfoIcon::setPetInfoIcon(const TAVPetModel* model, int level) {
    if (!model) return;
    setShown(m_petLayer, true);
    setNameAndLevel(model->name, level);
    engine::Texture* head = PetViewHelper::getPetHead(model->icon);
    // Without a picture for this pet the old one stays.
    if (m_head && head) m_head->setTexture(head);
    setText(m_leadership, std::to_string(model->reqLp));
    setPicture(m_rLevel, PetViewHelper::getPetRLevelPath(model->rLevel));
    m_stars.show(model->quality);
}

void PanelPlayerInfoIcon::setNameAndLevel(const std::string& name, int level) {
    setText(m_name, name);
    // Level 7 reads LV7, for players and pets alike.
    setText(m_level, engine::formatted("LV%d", level));
}
