/*
 * Shows the card of one pet model, with less on it while the entry is still closed. `setData`
 * stores the model and the flag and then draws; a press removes the card. Name, stars, race and
 * leadership appear in both states, but the figure, speech and description depend on `m_isOpened`.
 */
#include "game/view/pet/PanelPetWikiInfo.h"

#include "game/view/pet/PetViewHelper.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/ColorLayer.h"

const LayoutBindings<PanelPetWikiInfo> PanelPetWikiInfo::s_bindings = {
    member("desc", &PanelPetWikiInfo::m_description),
    member("dialog", &PanelPetWikiInfo::m_dialog),
    member("name", &PanelPetWikiInfo::m_name),
    member("numAndLP", &PanelPetWikiInfo::m_leadership),
    member("petSprite", &PanelPetWikiInfo::m_spriteLayer),
    member("race", &PanelPetWikiInfo::m_race),
    member("bgNode", &PanelPetWikiInfo::m_background),
    PetStars::member("spriteStar1", 1, &PanelPetWikiInfo::m_stars),
    PetStars::member("spriteStar2", 2, &PanelPetWikiInfo::m_stars),
    PetStars::member("spriteStar3", 3, &PanelPetWikiInfo::m_stars),
    PetStars::member("spriteStar4", 4, &PanelPetWikiInfo::m_stars),
    PetStars::member("spriteStar5", 5, &PanelPetWikiInfo::m_stars),
    handler("onPressed", &PanelPetWikiInfo::onPressed),
};

void PanelPetWikiInfo::onLoadCompleted() {
    const engine::Color4 kBlack{0, 0, 0, 255};
    setTouchEnabled(true);
    // Made once, before any data arrives; `refreshSprite` reuses it for each model.
    m_figure = PetViewHelper::addFigure(m_spriteLayer);
    if (m_background) m_background->addChild(engine::ColorLayer::create(kBlack));
}

void PanelPetWikiInfo::setData(TAVPetModel* model, bool isOpened, int petNum) {
    // The three values are stored before the redraw, which reads the model and the flag together.
    setPetModel(model);
    setIsOpenned(isOpened);
    setPetNum(petNum);
    refreshView();
}

void PanelPetWikiInfo::refreshView() {
    // Without a model the card keeps what it showed before.
    if (!m_model) return;
    m_stars.show(m_model->quality);
    setText(m_name, m_model->name);
    PetViewHelper::showSign(m_race, PetViewHelper::getRaceIconPath(m_model->race));
    refreshSprite(m_model->icon);
    setText(m_leadership, engine::formatted("领导力：%d", m_model->reqLp));
    setText(m_dialog, m_isOpened ? m_model->dialog : "想要开启我这个图鉴，就想办法先驯服我吧。");
    setText(m_description, m_isOpened ? m_model->info : "?????");
}

void PanelPetWikiInfo::refreshSprite(int icon) {
    constexpr float kLarge = 1.5f;
    if (!m_figure) return;
    m_figure->setScale(kLarge);
    m_figure->setWithIconID(icon);
    // The figure is loaded even for a closed entry, but stays hidden.
    m_figure->setVisible(m_isOpened);
}

void PanelPetWikiInfo::onPressed() {
    engine::log("PanelPetWikiInfo onPressed !!!");
    // Keep this last: the parent may hold the last reference, so the card may be gone afterwards.
    removeFromParent();
}
