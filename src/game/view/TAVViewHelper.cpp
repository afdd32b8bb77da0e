#include "game/view/TAVViewHelper.h"

#include "engine/util/NotBuilt.h"

void TAVViewHelper::showToastText(const char* /*text*/) {
    notBuilt("TAVViewHelper::showToastText");
}
