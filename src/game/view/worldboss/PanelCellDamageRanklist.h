#pragma once

#include "game/view/LayoutView.h"
#include "game/view/rank/RankRow.h"

class TAVWorldBossDamage;

/// A row of those who have hurt the world boss most. What the first three have done stands there in large
/// digits.
class PanelCellDamageRanklist : public LayoutView<PanelCellDamageRanklist, RankRow> {
public:
    static constexpr const char* LAYOUT = "cellRanklist";
    static constexpr engine::Size ROW_SIZE{460, 112};
    static const LayoutBindings<PanelCellDamageRanklist> s_bindings;

    void setLadderInfo(const TAVWorldBossDamage* entry);

    void onLoadCompleted() override { setShown(m_damage, false); }

private:
    void showLargeDamage(int32_t damage);

    engine::Weak<engine::Sprite> m_specialMark;
};
