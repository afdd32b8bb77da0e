/*
 * Connects the elements of the row's layout to its members, then fills them from a ladder entry.
 * The texts are set here, while the pictures of the pets and the player are left to
 * LadderPictures.
 */
#include "game/view/rank/PanelCellChallengeLadder.h"

#include "game/data/battle/TAVLadder.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

// Each name has to be spelled just as in the layout. The index is the place in m_pets, so petOne,
// with index 0, shows the first pet of the entry's petList.
const LayoutBindings<PanelCellChallengeLadder> PanelCellChallengeLadder::s_bindings = {
    member("LvLabel", &PanelCellChallengeLadder::m_level),
    member("playerRankLabel", &PanelCellChallengeLadder::m_rank),
    member("playerlNameLabel", &PanelCellChallengeLadder::m_name),
    member("button", &PanelCellChallengeLadder::m_button),
    member("petOne", &PanelCellChallengeLadder::m_pets, 0),
    member("petTwo", &PanelCellChallengeLadder::m_pets, 1),
    member("petThree", &PanelCellChallengeLadder::m_pets, 2),
    member("petFour", &PanelCellChallengeLadder::m_pets, 3),
    member("petFive", &PanelCellChallengeLadder::m_pets, 4),
    member("playerCareerIcon", &PanelCellChallengeLadder::m_portrait),
};

void PanelCellChallengeLadder::setLadderInfo(const TAVLadder* entry) {
    // A null entry leaves the row unchanged; it doesn't clear it.
    if (!entry) return;
    setText(m_rank, std::to_string(entry->rank));
    setText(m_name, entry->name);
    // Level 35 is shown as "Lv:35".
    setText(m_level, engine::formatted("Lv:%d", entry->level));
    LadderPictures::showPets(m_pets, entry->petList);
    LadderPictures::showPortrait(m_portrait, *entry);
}

void PanelCellChallengeLadder::setHighlighted(bool isHighlighted) {
    if (m_button) m_button->setHighlighted(isHighlighted);
}
