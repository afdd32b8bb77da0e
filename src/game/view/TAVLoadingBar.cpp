#include "game/view/TAVLoadingBar.h"

#include "engine/util/NotBuilt.h"

void TAVLoadingBar::show() {
    notBuilt("TAVLoadingBar::show");
}

void TAVLoadingBar::hide() {
    notBuilt("TAVLoadingBar::hide");
}
