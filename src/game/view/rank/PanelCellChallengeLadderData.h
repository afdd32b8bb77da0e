#pragma once

#include "game/data/battle/TAVLadder.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/rank/PanelCellChallengeLadder.h"

/// An opponent in the list of those whom the player can challenge.
class PanelCellChallengeLadderData : public ViewCellData<PanelCellChallengeLadder> {
public:
    explicit PanelCellChallengeLadderData(TAVLadder* entry) : m_entry(entry) {}

    TAVLadder* getLadder() const { return m_entry; }
    const std::string& getID() const { return m_entry->name; }  ///< He may have another rank by now.

private:
    void fill(PanelCellChallengeLadder* view) override { view->setLadderInfo(m_entry); }

    engine::Ref<TAVLadder> m_entry;
};
