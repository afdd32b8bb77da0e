#include "game/view/guild/GuildBattleView.h"

#include "engine/util/NotBuilt.h"

GuildBattleView* GuildBattleView::create() {
    notBuilt("GuildBattleView::create");
    return nullptr;
}
