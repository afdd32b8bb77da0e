#include "game/view/team/PanelTeamNew.h"

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/view/list/TextWhenEmpty.h"
#include "game/view/team/PanelCellTeamTable.h"
#include "platform/engine/draw/Sprite.h"

const LayoutBindings<PanelTeamNew> PanelTeamNew::s_bindings = {
    member("tableLayer", &PanelTeamNew::m_tableLayer),
    member("arrowImg", &PanelTeamNew::m_arrow),
    handler("onInvitePressed", &PanelTeamNew::onApplyTeamPressed),
};

void PanelTeamNew::onLoadCompleted() {
    const engine::Rect kArea{0, 0, 390, 465};
    if (!m_tableLayer) return;
    m_list = addListTo<PanelCellTeamTable>(*m_tableLayer, kArea, this);
}

void PanelTeamNew::onEnter() {
    LayoutView::onEnter();
    engine::log("onEnter");
}

void PanelTeamNew::onExit() {
    engine::log("onExit");
    LayoutView::onExit();
}

void PanelTeamNew::refreshTeamView(const std::vector<engine::Ref<TAVTeam>>& teams) {
    setShown(m_arrow, !teams.empty());
    if (!m_list) return;
    const bool wasEmpty = !m_list->getDataByIndex(0);
    m_list->refreshRecords(teams, NullRecord::IsLeftOut);
    if (wasEmpty) m_list->select(0);
    showTextWhenEmpty(*m_list, teams.empty(), "这里还没有队伍。在“玩家”里点一个人，邀请他入队吧。");
}

void PanelTeamNew::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*data*/) {
    m_list->select(group->getSelectedIndex());
}

void PanelTeamNew::onApplyTeamPressed() {
    const PanelCellTeamData* row = m_list ? m_list->getSelectedData() : nullptr;
    if (!row) return;
    TAVActionManager::instance()->addAction(new TAVAction(TAVActionType::JoinTeam, row->getTeam()->id));
}
