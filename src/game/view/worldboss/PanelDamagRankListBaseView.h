#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/LayoutView.h"

namespace engine {
class Button;
}
class PanelCellDamageRanklistTable;
class TAVWorldBossDamage;

/// The page with the players who have done the most damage to the world boss, and with the own player's
/// damage.
class PanelDamagRankListBaseView : public LayoutView<PanelDamagRankListBaseView>,
                                   public QVCellDataGroupListener {
public:
    static constexpr const char* LAYOUT = "ranklist";
    static const LayoutBindings<PanelDamagRankListBaseView> s_bindings;

    void refreshDamageRankListView(const std::vector<engine::Ref<TAVWorldBossDamage>>& entries, int myDamage);

    void onLoadCompleted() override;
    void cellSelected(QVCellDataGroup*, QVBaseCellData*) override {}

private:
    void onCheckRewardPressed();

    engine::Weak<engine::Layer> m_tableLayer;
    engine::Weak<engine::Label> m_myDamage;
    engine::Weak<engine::Label> m_resetDate;
    engine::Weak<engine::Button> m_checkReward;

    engine::Weak<PanelCellDamageRanklistTable> m_list;
};
