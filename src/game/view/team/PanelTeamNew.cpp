/*
 * Lists the teams it is given and queues a request to join the selected one. onLoadCompleted
 * builds the list, refreshTeamView fills it, and a touch moves the selection.
 */
#include "game/view/team/PanelTeamNew.h"

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/view/team/PanelCellTeam.h"
#include "game/view/widget/Toasts.h"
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
    if (teams.empty()) Toasts::showToastText("当前地图上没有队伍哦!");
    if (m_list) m_list->showRecords(teams, NullRecord::IsLeftOut);
    // Selects the stored index again in the new records. With 2 stored, the third row is selected,
    // whichever team is there now.
    setSelectIndex(m_selectedIndex);
}

void PanelTeamNew::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*data*/) {
    setSelectIndex(group->getSelectedIndex());
}

// Changes the stored index and the list's selection together, so that the two stay in step.
void PanelTeamNew::setSelectIndex(int index) {
    m_selectedIndex = index;
    if (m_list) m_list->select(index);
}

void PanelTeamNew::onApplyTeamPressed() {
    const PanelCellTeamData* row = m_list ? m_list->getSelectedData() : nullptr;
    // Without a list or a selected row there is no team to ask.
    if (!row) return;
    TAVActionManager::instance()->addAction(new TAVAction(TAVActionType::JoinTeam, row->getTeam()->id));
}
