/*
 * Each function here only reports its own name through notBuilt, and create then returns null, so
 * callers get no window from it.
 */
#include "game/view/social/TAVWriteMailPopupView.h"

#include "engine/util/NotBuilt.h"

TAVWriteMailPopupView* TAVWriteMailPopupView::create() {
    notBuilt("TAVWriteMailPopupView::create");
    return nullptr;
}

void TAVWriteMailPopupView::refreshReceiver(TAVPlayerRelation* /*receiver*/) {
    notBuilt("TAVWriteMailPopupView::refreshReceiver");
}

void TAVWriteMailPopupView::setIsGmMail(bool /*isGmMail*/) {
    notBuilt("TAVWriteMailPopupView::setIsGmMail");
}
