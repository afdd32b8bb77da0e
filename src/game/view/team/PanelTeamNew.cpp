#include "game/view/team/PanelTeamNew.h"

#include "game/TAVAction.h"
#include "game/TAVActionManager.h"
#include "game/TAVActionType.h"
#include "game/view/list/ListLayer.h"
#include "game/view/team/PanelCellTeamData.h"
#include "platform/engine/draw/Sprite.h"

const LayoutBindings<PanelTeamNew> PanelTeamNew::s_bindings = {
    member("tableLayer", &PanelTeamNew::m_tableLayer),
    member("arrowImg", &PanelTeamNew::m_arrow),
    handler("onInvitePressed", &PanelTeamNew::onApplyTeamPressed),
};

void PanelTeamNew::onLoadCompleted() {
    constexpr engine::Size kArea{390, 465};
    if (!m_tableLayer) return;
    m_list = engine::autoreleased(new ListLayer<PanelCellTeamData>);
    m_list->setContentSize(kArea);
    m_list->initTable();
    m_list->setListener(this);
    m_tableLayer->addChild(m_list);
}

void PanelTeamNew::onEnter() {
    LayoutView::onEnter();
    engine::log("onEnter");
    scheduleUpdate();
}

void PanelTeamNew::onExit() {
    engine::log("onExit");
    unscheduleUpdate();
    LayoutView::onExit();
}

void PanelTeamNew::refreshTeamView(const std::vector<engine::Ref<TAVTeam>>& teams) {
    setShown(m_arrow, !teams.empty());
    if (teams.empty()) TAVViewHelper::showToastText("当前地图上没有队伍哦!");
    if (m_list) m_list->showRecords(teams, NullRecord::IsLeftOut);
}

void PanelTeamNew::update(float /*seconds*/) {
    if (m_list) m_list->setHighlighted(m_selected, true);
}

void PanelTeamNew::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*data*/) {
    setSelectIndex(group->getSelectedIndex());
}

void PanelTeamNew::setSelectIndex(int index) {
    if (m_list) m_list->setHighlighted(m_selected, false);
    m_selected = index;
}

void PanelTeamNew::onApplyTeamPressed() {
    const PanelCellTeamData* row = m_list ? m_list->getDataByIndex(m_selected) : nullptr;
    if (!row) return;
    TAVActionManager::instance()->addAction(new TAVAction(TAVActionType::JoinTeam, row->getTeam()->id));
}
