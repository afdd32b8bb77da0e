#include "game/view/rank/PanelChallengeLadder.h"

#include "engine/gui/QVCellDataGroup.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/LadderRequests.h"
#include "game/view/list/TextWhenEmpty.h"
#include "game/view/rank/PanelCellChallengeLadderTable.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelChallengeLadder> PanelChallengeLadder::s_bindings = {
    member("challengeTime", &PanelChallengeLadder::m_challengesLeft),
    member("fameLabel", &PanelChallengeLadder::m_fame),
    member("tableLayer", &PanelChallengeLadder::m_tableLayer),
    member("challengeButton", &PanelChallengeLadder::m_challengeButton),
    handler("onChallengePressed", &PanelChallengeLadder::onChallengePressed),
};

void PanelChallengeLadder::onLoadCompleted() {
    m_list = addListTo<PanelCellChallengeLadderTable>(m_tableLayer, this);
}

void PanelChallengeLadder::refreshChallengeLadderView(const std::vector<engine::Ref<TAVLadder>>& opponents,
                                                      int used) {
    if (m_list) {
        m_list->updateChallengeLadderList(opponents);
        m_list->selectSomething();
        showTextWhenEmpty(*m_list, opponents.empty(), "你是天榜第一名！等着别人来挑战吧。");
    }
    setShown(m_challengeButton, !opponents.empty());
    const int all = TAVGameCfg::MAX_LADDER_CHALLENGE_COUNT;
    setText(m_challengesLeft, engine::formatted("%d/%d", all - used, all));
    if (const TAVPlayer* player = CWorld::instance()->getMyPlayerData())
        setText(m_fame, engine::formatted("我的声望:%d", player->getFame()));
}

void PanelChallengeLadder::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*data*/) {
    m_list->select(group->getSelectedIndex());
}

void PanelChallengeLadder::onChallengePressed() {
    const PanelCellChallengeLadderData* opponent = m_list ? m_list->getSelectedData() : nullptr;
    if (!opponent) return;
    const int rank = opponent->getLadder()->rank;
    engine::log("select rank =%d", rank);
    LadderRequests::sendChallengeLadder(rank);
}
