#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/LayoutView.h"

class PanelCellChallengeLadderTable;
class TAVLadder;

/// The page on which the player chooses whom to challenge for a better rank.
class PanelChallengeLadder : public LayoutView<PanelChallengeLadder>, public QVCellDataGroupListener {
public:
    static constexpr const char* LAYOUT = "challengeLadder";
    static const LayoutBindings<PanelChallengeLadder> s_bindings;

    /// Selects the first opponent. `used` is the number of challenges that the player has already used.
    void refreshChallengeLadderView(const std::vector<engine::Ref<TAVLadder>>& opponents, int used);

    void onLoadCompleted() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    void select(int row);
    void onChallengePressed();

    engine::Weak<engine::Label> m_challengesLeft;
    engine::Weak<engine::Label> m_fame;
    engine::Weak<engine::Layer> m_tableLayer;

    engine::Weak<PanelCellChallengeLadderTable> m_list;
    int m_selectedRank = -1;  // nobody: a challenge then gets an error from the server
};
