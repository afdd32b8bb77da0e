#include "game/view/player/TAVPlayerForgePopupView.h"

#include "engine/util/NotBuilt.h"

void TAVPlayerForgePopupView::refreshViewByPlayerItem(TAVPlayerItem* /*item*/) {
    notBuilt("TAVPlayerForgePopupView::refreshViewByPlayerItem");
}
