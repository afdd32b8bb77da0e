/*
 * Fills a row of the best players: the texts go through showPlayer, the portrait through
 * LadderPictures, and a null entry changes nothing.
 */
#include "game/view/rank/PanelCellRanklist.h"

#include "game/data/battle/TAVLadder.h"
#include "game/view/rank/LadderPictures.h"

const LayoutBindings<PanelCellRanklist> PanelCellRanklist::s_bindings(elements<PanelCellRanklist>());

void PanelCellRanklist::setLadderInfo(const TAVLadder* entry) {
    if (!entry) return;
    showPlayer(entry->rank, entry->name, entry->level, entry->job);
    LadderPictures::showPortrait(m_portrait, *entry);
}
