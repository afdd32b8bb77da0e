/*
 * Shows the ladder's top list with the player's own rank and the reset date, and opens a view of
 * the pets when a row is touched. The pets come from the ladder entry that the row already holds,
 * so a touch needs no request to the server.
 */
#include "game/view/rank/PanelRanklistBase.h"

#include "engine/util/QVTimeUtil.h"
#include "game/view/rank/PanelCellRanklist.h"
#include "game/view/rank/PanelRankBattlePet.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

const LayoutBindings<PanelRanklistBase> PanelRanklistBase::s_bindings = {
    member("tableLayer", &PanelRanklistBase::m_tableLayer),
    member("rankLabel", &PanelRanklistBase::m_ownRank),
    member("resetLabel", &PanelRanklistBase::m_resetDate),
};

void PanelRanklistBase::onLoadCompleted() {
    m_list = addListTo<PanelCellRanklistTable>(m_tableLayer, this);
}

void PanelRanklistBase::refreshRankListView(const std::vector<engine::Ref<TAVLadder>>& entries, int ownRank,
                                            int resetTime) {
    if (m_list) m_list->showRecords(entries, NullRecord::IsLeftOut);
    setRankInfo(ownRank, resetTime);
}

void PanelRanklistBase::setRankInfo(int ownRank, int resetTime) {
    constexpr int64_t kMillis = 1000;
    setText(m_ownRank, engine::formatted("我的排名:%d", ownRank));
    // The constant has 64 bits, which makes the product 64 bits wide too: 1700000000 seconds
    // become 1700000000000 milliseconds, too much for a 32-bit int.
    setText(m_resetDate, "重置时间:" + QVTimeUtil::getTimeStr(resetTime * kMillis, "%m月%d日"));
}

void PanelRanklistBase::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    const auto* row = dynamic_cast<PanelCellRanklistData*>(data);
    // The pet view is created only for a row of this list. A null or foreign cell, or a failed
    // creation, ends the method below.
    PanelRankBattlePet* pets = row ? PanelRankBattlePet::createView() : nullptr;
    if (!pets) return;
    pets->setPlayerBattlePet(row->getLadder()->petList);
    // Added to the running scene and not to this page, so that it can cover the whole window.
    engine::Director::instance()->runningScene()->addChild(pets);
}
