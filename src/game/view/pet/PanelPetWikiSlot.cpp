/*
 * Shows one kind of pet as a head, a rim and a race sign, and opens its card on a tap. setPetModel
 * asks PetWikiMgr once whether the kind is opened and keeps the answer, which decides both what is
 * drawn here and what the card is told. The slot also needs its wiki, because a tap without one is
 * ignored.
 */
#include "game/view/pet/PanelPetWikiSlot.h"

#include "game/view/pet/PanelPetWikiInfo.h"
#include "game/view/pet/PetViewHelper.h"
#include "game/world/pet/PetWikiMgr.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/tree/Scene.h"

const LayoutBindings<PanelPetWikiSlot> PanelPetWikiSlot::s_bindings = {
    member("petBG", &PanelPetWikiSlot::m_rim),
    member("raceIcon", &PanelPetWikiSlot::m_raceIcon),
    member("petIcon", &PanelPetWikiSlot::m_icon),
    handler("onPetWikiSlotPressed", &PanelPetWikiSlot::onPetWikiSlotPressed),
};

void PanelPetWikiSlot::setPetModel(TAVPetModel* model) {
    m_model = model;
    m_isOpened = PetWikiMgr::instance()->isPetModelOpened(model);
    // The model is already stored, so a tap on an empty entry can still open the card.
    if (!m_isOpened) return;
    initIconView();
    initRimView();
    initRaceView();
}

void PanelPetWikiSlot::initIconView() {
    engine::Texture* head = m_model->icon > 0 ? PetViewHelper::getPetHead(m_model->icon) : nullptr;
    if (m_icon && head) m_icon->setTexture(head);
}

void PanelPetWikiSlot::initRimView() {
    if (m_model->quality <= 0) return;
    setPicture(m_rim,
               engine::formatted("game/gui/panelResources/petWiki/bg_pethead_%d.png", m_model->quality));
}

void PanelPetWikiSlot::initRaceView() {
    PetViewHelper::showSign(m_raceIcon, PetViewHelper::getRaceIconPath(m_model->race));
}

void PanelPetWikiSlot::onPetWikiSlotPressed() {
    // A tap that arrives while the wiki scrolls belongs to the scrolling and must not open a card.
    if (!m_wiki || m_wiki->getIsScrolling() || !m_model) return;
    engine::log("PanelPetWikiSlot onclick!");
    PanelPetWikiInfo* card = PanelPetWikiInfo::createView();
    if (!card) return;
    card->setData(m_model, m_isOpened, m_model->serialID);
    scene()->addChild(card);
}
