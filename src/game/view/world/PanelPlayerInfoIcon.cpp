#include "game/view/world/PanelPlayerInfoIcon.h"

#include "engine/resource/QVResourceReader.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/ModelInfoText.h"
#include "game/view/pet/PetViewHelper.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

LayoutBinding<PanelPlayerInfoIcon> PanelPlayerInfoIcon::star(int number) {
    const auto assign = [number](PanelPlayerInfoIcon& view, engine::Node* node) {
        auto* sprite = dynamic_cast<engine::Sprite*>(node);
        view.m_stars[static_cast<size_t>(number - 1)] = sprite;
        return sprite != nullptr;
    };
    return {engine::formatted("star%d", number), assign, {}};
}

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
    star(1),
    star(2),
    star(3),
    star(4),
    star(5),
    member("attackTitle", &PanelPlayerInfoIcon::m_attackTitle),
};

void PanelPlayerInfoIcon::setPlayerInfoIcon(const std::string& name, int job, int sex, int level, int hp,
                                            int speed, int attack, int attackType) {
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
    engine::Texture* head =
        QVResourceReader::instance()->readTexture(PetViewHelper::getPetHeadIconFile(model->icon));
    if (m_head && head) m_head->setTexture(head);
    setText(m_leadership, std::to_string(model->reqLp));
    setPicture(m_rLevel, PetViewHelper::getPetRLevelPath(model->rLevel));
    int number = 0;
    for (engine::Sprite* star : m_stars) setShown(star, ++number <= model->quality);
}

void PanelPlayerInfoIcon::setNameAndLevel(const std::string& name, int level) {
    setText(m_name, name);
    setText(m_level, engine::formatted("LV%d", level));
}
