#include "game/world/ShowPlayerNameMgr.h"

#include "game/data/config/CUserProfile.h"

ShowPlayerNameMgr* ShowPlayerNameMgr::ingstance() {
    static auto* manager = new ShowPlayerNameMgr;  // never destroyed: maps that go at the very end ask it
    return manager;
}

void ShowPlayerNameMgr::initPlayerNameState() {
    m_state = CUserProfile::instance()->getPlayerNameState();
}
