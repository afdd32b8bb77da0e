/*
 * Holds one damage record for the list and writes it into a row when the list asks for it.
 */
#pragma once

#include "game/data/battle/TAVWorldBossDamage.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/worldboss/PanelCellDamageRanklist.h"

/// Somebody who has hurt the world boss.
class PanelCellDamageRanklistData : public ViewCellData<PanelCellDamageRanklist> {
public:
    // The entry must not be null, since toString uses it unchecked.
    explicit PanelCellDamageRanklistData(TAVWorldBossDamage* entry) : m_entry(entry) {}

    std::string toString() const override { return m_entry->toString(); }

private:
    void fill(PanelCellDamageRanklist* view) override { view->setLadderInfo(m_entry); }

    engine::Ref<TAVWorldBossDamage> m_entry;
};
