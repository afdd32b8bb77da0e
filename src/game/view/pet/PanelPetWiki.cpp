/*
 * Lists pet models in pages, filtered by `m_race`. A tab changes the race and calls `refreshView`,
 * which marks the tab, counts the progress, loads the models and builds the scroll layer anew.
 * `createPage` then gives each page its share of `m_models`.
 */
#include "game/view/pet/PanelPetWiki.h"

#include "game/view/pet/PanelPetWikiPage.h"
#include "game/world/pet/PetWikiMgr.h"
#include "libs/uiExtension/ScrollLayer.h"
#include "platform/engine/text/Label.h"

using engine::log;

const LayoutBindings<PanelPetWiki> PanelPetWiki::s_bindings = {
    members("tab%d", 0, &PanelPetWiki::m_tabs),
    member("wikiLayer", &PanelPetWiki::m_pagesLayer),
    member("progressText", &PanelPetWiki::m_progress),
    handler("onTabPressed", &PanelPetWiki::onTabPressed),
};

void PanelPetWiki::onLoadCompleted() {
    constexpr int kRaceOfTheFirst = 10;
    setTouchEnabled(true);
    // The first tab can't use its index as its race, because 0 means all races, so it gets 10.
    // Tabs 1 to 9 use their index.
    for (size_t i = 0; i < m_tabs.size(); i++)
        if (m_tabs[i]) m_tabs[i]->setTag(i == 0 ? kRaceOfTheFirst : static_cast<int>(i));
}

void PanelPetWiki::onEnter() {
    LayoutView::onEnter();
    // Later tabs lie above earlier ones where they overlap.
    for (size_t i = 0; i < m_tabs.size(); i++)
        if (m_tabs[i]) m_tabs[i]->parent()->setZOrder(static_cast<int>(i));
    // Coming back with models already loaded keeps the pages as they were.
    if (m_models.empty()) refreshView();
}

void PanelPetWiki::refreshView() {
    constexpr engine::Point kDots{240, 102};
    setTabSelected();
    refreshProgressText();
    if (!m_pagesLayer) return;
    // Must be loaded before the scroll layer is built, as `createPage` reads from it.
    m_models = PetWikiMgr::instance()->getPetModelByRace(m_race);
    // Rounds up: if a page held 6 entries, 13 models would need (13 + 5) / 6 = 3 pages.
    const size_t pages = (m_models.size() + PanelPetWikiPage::ENTRIES - 1) / PanelPetWikiPage::ENTRIES;
    m_pagesLayer->removeAllChildren();
    m_pagesLayer->addChild(initScrollLayer(pages));
    addReminder(this, pages, kDots);
}

void PanelPetWiki::setTabSelected() {
    log("race=%d", m_race);
    // No tab has tag 0, so none is lit while all races are shown.
    for (engine::Control* tab : m_tabs)
        if (tab) tab->setHighlighted(tab->tag() == m_race);
}

void PanelPetWiki::refreshProgressText() {
    PetWikiMgr* wiki = PetWikiMgr::instance();
    log("openedIDList=%d", wiki->getCurPetWikiCount());
    setText(m_progress, engine::formatted("%d/%d", wiki->getCurPetWikiCountByRace(m_race),
                                          wiki->getMaxPetWikiCountByRace(m_race)));
}

engine::Node* PanelPetWiki::createPage(size_t number) {
    PanelPetWikiPage* page = PanelPetWikiPage::createView();
    if (page) page->setPetModelList(this, m_models, number * PanelPetWikiPage::ENTRIES);
    return page;
}

/// A second press on the same race shows all again.
void PanelPetWiki::onTabPressed(engine::Object* sender) {
    const auto* tab = dynamic_cast<engine::Node*>(sender);
    if (!tab) return;
    m_race = tab->tag() == m_race ? ALL_RACES : tab->tag();
    refreshView();
}

bool PanelPetWiki::onTouchBegan(engine::Touch* /*touch*/) {
    setIsScrolling(false);
    return false;
}

void PanelPetWiki::scrollLayerScrollingStarted(ScrollLayer* layer) {
    PetPages::scrollLayerScrollingStarted(layer);
    log("PanelPetWiki::scrollLayerScrollingStarted");
}
