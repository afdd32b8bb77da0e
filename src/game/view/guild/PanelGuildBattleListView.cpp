/*
 * Lists territories and shows the details of the selected one. Data comes in through
 * refreshGuildBattleListView, which fills the table, selects a row and then fills the labels; a
 * tap on a row goes through cellSelected to the same refreshView. The buttons act on the selected
 * territory by queueing actions in TAVActionManager, and a declaration of war first passes through
 * a confirmation popup that reports back to confrimOkPressed.
 */
#include "game/view/guild/PanelGuildBattleListView.h"

#include "engine/gui/QVCellDataGroup.h"
#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/guild/TAVGuildMember.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/guild/PanelCellGuildBattle.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "game/world/CWorld.h"
#include "platform/engine/text/Label.h"

namespace {

constexpr int kDeclareQuestion = 1;

// A player without data or without a guild counts as not leading, which hides the declare button
// on entry.
bool leadsAGuild(const TAVPlayer* player) {
    return player && player->m_myGuildData && player->m_myGuildData->title == TAVGuildMember::Leader;
}

std::string nameOr(const std::string& guild, const char* otherwise) {
    return guild.empty() ? otherwise : guild;
}

}  // namespace

const LayoutBindings<PanelGuildBattleListView> PanelGuildBattleListView::s_bindings = {
    member("listLayer", &PanelGuildBattleListView::m_listLayer),
    member("guildName", &PanelGuildBattleListView::m_guildName),
    member("lblInfo", &PanelGuildBattleListView::m_info),
    member("strongHoldName", &PanelGuildBattleListView::m_strongholdName),
    member("lblStoneVal", &PanelGuildBattleListView::m_stone),
    member("lblWoodVal", &PanelGuildBattleListView::m_wood),
    member("lblDiamondVal", &PanelGuildBattleListView::m_diamonds),
    member("attackName", &PanelGuildBattleListView::m_attacker),
    member("defenderName", &PanelGuildBattleListView::m_defender),
    member("btnDeclare", &PanelGuildBattleListView::m_declareButton),
    handler("onDeclarePressed", &PanelGuildBattleListView::onDeclarePressed),
    handler("onEnterPressed", &PanelGuildBattleListView::onEnterPressed),
};

// Defined here because the header only forward-declares the table class that a member refers to.
PanelGuildBattleListView::PanelGuildBattleListView() = default;
PanelGuildBattleListView::~PanelGuildBattleListView() = default;

void PanelGuildBattleListView::onLoadCompleted() {
    setVisible(false);  // until there is something to show
    m_table = addListTo<PanelCellGuildBattleTable>(m_listLayer, this);
}

void PanelGuildBattleListView::onEnter() {
    LayoutView::onEnter();
    setShown(m_declareButton, leadsAGuild(CWorld::instance()->getMyPlayerData()));
}

// ---- The list, and the selected territory

void PanelGuildBattleListView::refreshGuildBattleListView(
    const std::vector<engine::Ref<TAVTerritory>>& territories) {
    // An empty list hides the whole view, so the texts of an earlier selection, which refreshView
    // leaves in place, are not seen.
    setVisible(!territories.empty());
    if (!m_table) return;
    m_table->showRecords(territories, NullRecord::IsLeftOut);
    // Must come before refreshView, which reads the selection and does nothing without one.
    m_table->selectSomething();
    refreshView();
}

// The row is found by the group's index, so the data argument is not needed.
void PanelGuildBattleListView::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*data*/) {
    m_table->select(group->getSelectedIndex());
    refreshView();
}

TAVTerritory* PanelGuildBattleListView::getSelectedTerritory() const {
    const PanelCellGuildBattleData* row = m_table ? m_table->getSelectedData() : nullptr;
    return row ? row->getTerritory() : nullptr;
}

void PanelGuildBattleListView::refreshView() {
    const TAVTerritory* territory = getSelectedTerritory();
    if (!territory) return;
    // The holder's name appears twice, with different words for an empty one: here the territory
    // is called unoccupied, and in the defender line below there is "none".
    setText(m_guildName, nameOr(territory->defenderName, "未占领"));
    setText(m_strongholdName, territory->name);
    setText(m_info, territory->info);
    setText(m_stone, std::to_string(territory->rewardStone));
    setText(m_wood, std::to_string(territory->rewardWood));
    setText(m_diamonds, std::to_string(territory->rewardMoney1));
    setText(m_attacker, nameOr(territory->attackerName, "无"));
    setText(m_defender, nameOr(territory->defenderName, "无"));
}

// ---- To war

void PanelGuildBattleListView::onDeclarePressed() {
    TAVTerritory* territory = getSelectedTerritory();
    if (!territory) return;
    TAVConfirmPopupView* question = Popups::showConfirm(kDeclareQuestion, "确认宣战？", this);
    // The popup carries the territory, so the answer applies to the one that was asked about, even
    // if another row is selected by then.
    question->setSubject(territory);
}

void PanelGuildBattleListView::confrimOkPressed(PanelConfirm* dialog) {
    const auto* territory = dialog->subject<TAVTerritory>();
    // The tag tells this question from others that might report to the same listener.
    if (dialog->tag() != kDeclareQuestion || !territory) return;
    TAVActionManager::instance()->addAction(new TAVAction(TAVActionType::OccupyTerritory, territory->id));
}

void PanelGuildBattleListView::onEnterPressed() {
    const TAVTerritory* territory = getSelectedTerritory();
    if (!territory) return;
    // The close action is queued ahead of the enter action, so the two keep this order in the
    // queue.
    TAVActionManager::instance()->addAction(TAVActionType::CloseGuildBattle);
    TAVActionManager::instance()->addAction(new TAVAction(TAVActionType::EnterGuildBattle, territory->id));
}
