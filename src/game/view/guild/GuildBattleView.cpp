/*
 * Shows the guild war window with a single tab, the list of territories. Entering posts the action
 * that asks for them, and refreshGuildBattleListView hands the answer to the list. Without the
 * list there is no tab, and the answer is dropped.
 */
#include "game/view/guild/GuildBattleView.h"

#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/view/guild/PanelGuildBattleListView.h"
#include "game/view/widget/TAVTabViewContainer.h"

GuildBattleView* GuildBattleView::create() {
    return engine::createWithInit<GuildBattleView>();
}

GuildBattleView::GuildBattleView()
    : TAVBasePopupView(PopupType::Large, HAS_TAB), m_list(PanelGuildBattleListView::createView()) {
    setTitle("公会战");
    if (m_list) getFrame()->getTabContainer()->addTabPage("据点列表", m_list);
}

// Defined here because the header only declares PanelGuildBattleListView.
GuildBattleView::~GuildBattleView() = default;

void GuildBattleView::refreshGuildBattleListView(const std::vector<engine::Ref<TAVTerritory>>& territories) {
    if (m_list) m_list->refreshGuildBattleListView(territories);
}

void GuildBattleView::onEnter() {
    TAVBasePopupView::onEnter();
    TAVActionManager::instance()->addAction(TAVActionType::ListGuildBattles);
}

void GuildBattleView::onClose() {
    TAVActionManager::instance()->addAction(TAVActionType::CloseGuildBattle);
}
