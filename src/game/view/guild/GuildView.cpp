/*
 * Gives out no member page, so callers must handle null.
 */
#include "game/view/guild/GuildView.h"

#include "engine/util/NotBuilt.h"

GuildMemberView* GuildView::getMemberView() {
    notBuilt("GuildView::getMemberView");
    return nullptr;
}
