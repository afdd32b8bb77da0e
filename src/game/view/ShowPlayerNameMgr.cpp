/*
 * The one manager takes its state from the user profile whenever initPlayerNameState is called.
 */
#include "game/view/ShowPlayerNameMgr.h"

#include "game/config/CUserProfile.h"

ShowPlayerNameMgr* ShowPlayerNameMgr::ingstance() {
    static ShowPlayerNameMgr manager;
    return &manager;
}

void ShowPlayerNameMgr::initPlayerNameState() {
    m_state = CUserProfile::instance()->getPlayerNameState();
}
