#include "game/view/guild/TAVGuildBattleResultPopupView.h"

#include "engine/util/NotBuilt.h"

TAVGuildBattleResultPopupView* TAVGuildBattleResultPopupView::create() {
    notBuilt("TAVGuildBattleResultPopupView::create");
    return nullptr;
}

void TAVGuildBattleResultPopupView::refreshView(int /*result1*/, int /*result2*/, int /*result3*/,
                                                int /*result4*/) {
    notBuilt("TAVGuildBattleResultPopupView::refreshView");
}
