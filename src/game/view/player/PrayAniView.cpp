/*
 * Gives null for each call of create, so callers must check.
 */
#include "game/view/player/PrayAniView.h"

#include "engine/util/NotBuilt.h"

PrayAniView* PrayAniView::create() {
    notBuilt("PrayAniView::create");
    return nullptr;
}
