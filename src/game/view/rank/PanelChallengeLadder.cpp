/*
 * Shows the opponents in a list, remembers the rank of the selected one and sends that rank to the
 * server when the player presses the challenge button. A refresh and a touch on a row both go
 * through `select`, which keeps `m_selectedRank` in step with the list.
 */
#include "game/view/rank/PanelChallengeLadder.h"

#include "engine/gui/QVCellDataGroup.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/LadderRequests.h"
#include "game/view/rank/PanelCellChallengeLadder.h"
#include "game/world/CWorld.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelChallengeLadder> PanelChallengeLadder::s_bindings = {
    member("challengeTime", &PanelChallengeLadder::m_challengesLeft),
    member("fameLabel", &PanelChallengeLadder::m_fame),
    member("tableLayer", &PanelChallengeLadder::m_tableLayer),
    handler("onChallengePressed", &PanelChallengeLadder::onChallengePressed),
};

void PanelChallengeLadder::onLoadCompleted() {
    m_list = addListTo<PanelCellChallengeLadderTable>(m_tableLayer, this);
}

void PanelChallengeLadder::refreshChallengeLadderView(const std::vector<engine::Ref<TAVLadder>>& opponents,
                                                      int used) {
    if (m_list) m_list->showRecords(opponents, NullRecord::IsLeftOut);
    // The rows must be in the list before this call, because the rank is read from the row that
    // the list selects.
    select(0);
    const int all = TAVGameCfg::MAX_LADDER_CHALLENGE_COUNT;
    // Shows what is left, not what is used: with a maximum of 10 and 3 used, the label reads
    // "7/10".
    setText(m_challengesLeft, engine::formatted("%d/%d", all - used, all));
    if (const TAVPlayer* player = CWorld::instance()->getMyPlayerData())
        setText(m_fame, engine::formatted("我的声望:%d", player->getFame()));
}

void PanelChallengeLadder::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*data*/) {
    select(group->getSelectedIndex());
}

void PanelChallengeLadder::select(int row) {
    const PanelCellChallengeLadderData* opponent = m_list ? m_list->select(row) : nullptr;
    // If the list has no row to return, the earlier rank stays selected.
    if (opponent) m_selectedRank = opponent->getLadder()->rank;
}

void PanelChallengeLadder::onChallengePressed() {
    if (m_selectedRank == 0) return;
    engine::log("select rank =%d", m_selectedRank);
    LadderRequests::sendChallengeLadder(m_selectedRank);
}
