#include "game/view/rank/PanelCellRanklist.h"

#include "game/data/battle/TAVLadder.h"
#include "game/view/rank/LadderPictures.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellRanklist> PanelCellRanklist::s_bindings = {
    member("LvLabel", &PanelCellRanklist::m_level),
    member("careerLabel", &PanelCellRanklist::m_career),
    member("playerRankLabel", &PanelCellRanklist::m_rank),
    member("playerlNameLabel", &PanelCellRanklist::m_name),
    member("lblDamage", &PanelCellRanklist::m_damage),
    member("playerCareerIcon", &PanelCellRanklist::m_portrait),
};

void PanelCellRanklist::setLadderInfo(const TAVLadder* entry) {
    if (!entry) return;
    showPlayer(entry->rank, entry->name, entry->level, entry->job);
    LadderPictures::showPortrait(m_portrait, *entry);
}
