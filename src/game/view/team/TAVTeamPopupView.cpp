#include "game/view/team/TAVTeamPopupView.h"

#include "engine/util/NotBuilt.h"

TAVTeamPopupView* TAVTeamPopupView::create() {
    notBuilt("TAVTeamPopupView::create");
    return nullptr;
}
