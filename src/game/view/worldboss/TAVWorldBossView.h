#pragma once

#include <vector>

#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/TAVTabViewListener.h"

class PanelDamagRankListBaseView;
class TAVWorldBossDamage;

/// The window of the boss that all players fight together. It asks for the ranking when it opens.
class TAVWorldBossView : public TAVBasePopupView, public TAVTabViewListener {
public:
    static TAVWorldBossView* createView();
    TAVWorldBossView();

    void refreshDamageRankListView(const std::vector<engine::Ref<TAVWorldBossDamage>>& entries, int myDamage);

    void onEnter() override;
    void onTabPressed(int /*index*/) override {}
    void onClose() override;  ///< Back to the map.

private:
    engine::Ref<PanelDamagRankListBaseView> m_ranking;
};
