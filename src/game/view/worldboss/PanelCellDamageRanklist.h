#pragma once

#include "game/data/battle/TAVWorldBossDamage.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/rank/RankRow.h"

/// A row of the list of players who have hurt the world boss most. The damage of the first three is written
/// in large digits.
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

class PanelCellDamageRanklistData : public ViewCellData<PanelCellDamageRanklist> {
public:
    explicit PanelCellDamageRanklistData(TAVWorldBossDamage* entry) : m_entry(entry) {}

    std::string toString() const override { return m_entry->toString(); }

private:
    void fill(PanelCellDamageRanklist* view) override { view->setLadderInfo(m_entry); }

    engine::Ref<TAVWorldBossDamage> m_entry;
};

class PanelCellDamageRanklistTable : public ListLayer<PanelCellDamageRanklistData> {};
