/*
 * Writes the four texts that a ranking row shows for a player, each with its fixed prefix except
 * the rank.
 */
#include "game/view/rank/RankRow.h"

#include "game/data/player/ModelInfoText.h"

void RankRow::showPlayer(int rank, const std::string& name, int level, int job) {
    setText(m_career, "职业:" + ModelInfoText::getJobText(job));
    setText(m_rank, std::to_string(rank));
    setText(m_name, "角色名:" + name);
    setText(m_level, "Lv:" + std::to_string(level));
}
