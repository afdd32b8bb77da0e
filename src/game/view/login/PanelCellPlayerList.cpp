/*
 * Writes a character's name, level and job into a row of the character list.
 */
#include "game/view/login/PanelCellPlayerList.h"

#include "game/data/player/ModelInfoText.h"
#include "game/data/player/TAVPlayer.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellPlayerList> PanelCellPlayerList::s_bindings = {
    member("job", &PanelCellPlayerList::m_job),
    member("level", &PanelCellPlayerList::m_level),
    member("name", &PanelCellPlayerList::m_name),
};

void PanelCellPlayerList::setPlayerInfo(const TAVPlayer* player) {
    // Without a character the labels keep their texts.
    if (!player) return;
    if (m_name) m_name->setString(player->m_name);
    // Level 12 gives "Lv:12". Each label is checked by itself, so one that is absent doesn't stop
    // the others.
    if (m_level) m_level->setString("Lv:" + std::to_string(player->m_level));
    if (m_job) m_job->setString(ModelInfoText::getJobText(player->m_job));
}
