/*
 * Shows the damage ranking and the own player's damage below a shared layout. Loading the layout
 * creates the list inside tableLayer, and each refresh then replaces the records and the damage
 * text. The reward button opens a window of its own.
 */
#include "game/view/worldboss/PanelDamagRankListBaseView.h"

#include "game/view/worldboss/PanelCellDamageRanklist.h"
#include "game/view/worldboss/TAVRankRewardPopView.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

// The names must match those in the layout, or the members and the button's handler aren't
// connected.
const LayoutBindings<PanelDamagRankListBaseView> PanelDamagRankListBaseView::s_bindings = {
    member("tableLayer", &PanelDamagRankListBaseView::m_tableLayer),
    member("rankLabel", &PanelDamagRankListBaseView::m_myDamage),
    member("resetLabel", &PanelDamagRankListBaseView::m_resetDate),
    member("btnCheckReward", &PanelDamagRankListBaseView::m_checkReward),
    handler("onCheckRewardPressed", &PanelDamagRankListBaseView::onCheckRewardPressed),
};

namespace {

constexpr const char* kMyDamage = "我的伤害:";

}  // namespace

void PanelDamagRankListBaseView::onLoadCompleted() {
    m_list = addListTo<PanelCellDamageRanklistTable>(m_tableLayer, this);
    // Until the first refresh, only the caption stands here.
    setText(m_myDamage, kMyDamage);
    setShown(m_resetDate, false);  // only the ladder has a reset
    setShown(m_checkReward, true);
}

void PanelDamagRankListBaseView::refreshDamageRankListView(
    const std::vector<engine::Ref<TAVWorldBossDamage>>& entries, int myDamage) {
    if (m_list) m_list->showRecords(entries, NullRecord::IsLeftOut);
    // The whole text is set anew, so the caption is needed again: 1500 gives "我的伤害:1500".
    setText(m_myDamage, kMyDamage + std::to_string(myDamage));
}

void PanelDamagRankListBaseView::onCheckRewardPressed() {
    // The window is added to the running scene, not to this page, and each press makes a new one.
    engine::Director::instance()->runningScene()->addChild(engine::autoreleased(new TAVRankRewardPopView));
}
