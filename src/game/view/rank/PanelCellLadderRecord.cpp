/*
 * Writes a fight on the ladder as one line, told from the player's side: first the time in
 * brackets, then who challenged whom and how it ended.
 */
#include "game/view/rank/PanelCellLadderRecord.h"

#include "engine/util/QVTimeUtil.h"
#include "game/data/battle/TAVBattleLog.h"
#include "game/data/player/TAVPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellLadderRecord> PanelCellLadderRecord::s_bindings = {
    member("button", &PanelCellLadderRecord::m_button),
    member("recordInfo", &PanelCellLadderRecord::m_text),
};

namespace {

std::string outcomeOf(const TAVBattleLog& battle) {
    enum Result { ChallengerLost = 1, ChallengerWon = 2 };
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // The player is recognised by name. Without player data the name is empty, so a fight with a
    // named challenger counts as someone else's challenge.
    const bool isMyChallenge = battle.actorName == (player ? player->m_name : "");
    switch (battle.result) {
        case ChallengerLost:
            return isMyChallenge ? "你挑战" + battle.targetName + "失败" : battle.actorName + "挑战你失败";
        case ChallengerWon:
            // Both texts give the player's own rank: actorRank if he was the challenger,
            // targetRank if he was challenged.
            return isMyChallenge
                       ? "你战胜了" + battle.targetName + ",排名升为" + std::to_string(battle.actorRank)
                       : battle.actorName + "战胜了你,排名降为" + std::to_string(battle.targetRank);
        // With another result, the row shows only the time.
        default:
            return "";
    }
}

}  // namespace

void PanelCellLadderRecord::setBattleLogInfo(const TAVBattleLog* battle) {
    constexpr int64_t kMillis = 1000;
    if (!battle) return setText(m_text, "");
    // The time is in seconds and is turned into milliseconds: 60 becomes 60000. kMillis has 64
    // bits, because the product for a present-day time doesn't fit in 32.
    setText(m_text, "[" + QVTimeUtil::getTimeStr(battle->time * kMillis, "%H:%M") + "]" + outcomeOf(*battle));
}

void PanelCellLadderRecord::setHighlighted(bool isHighlighted) {
    if (m_button) m_button->setHighlighted(isHighlighted);
}
