#pragma once

#include <array>

#include "game/data/pet/TAVPetModel.h"
#include "game/data/tables/TableRows.h"
#include "game/view/LayoutView.h"
#include "game/view/pet/PetPages.h"

/// The encyclopaedia of pets, all of it or one race at a time. A tap on an entry opens its card.
class PanelPetWiki : public LayoutView<PanelPetWiki>, public PetPages {
public:
    static constexpr const char* LAYOUT = "newPetWikiView";
    static const LayoutBindings<PanelPetWiki> s_bindings;

    void refreshView();  ///< Starts again on the first page.

    void onLoadCompleted() override;
    void onEnter() override;
    bool onTouchBegan(engine::Touch* touch) override;
    void scrollLayerScrollingStarted(ScrollLayer* layer) override;

private:
    static constexpr int ALL_RACES = 0;

    void setTabSelected();
    void refreshProgressText();
    engine::Node* createPage(size_t number) override;
    void onTabPressed(engine::Object* sender);

    std::array<engine::Weak<engine::Control>, 10> m_tabs;  ///< The tag of each tab is its race.
    engine::Weak<engine::Layer> m_pagesLayer;
    engine::Weak<engine::Label> m_progress;
    int m_race = ALL_RACES;
    TableRows<TAVPetModel> m_models;  ///< The pets of the chosen race.
};
