#include "game/view/item/PanelItemIconNew.h"

#include "engine/util/NotBuilt.h"

PanelItemIconNew* PanelItemIconNew::createView() {
    notBuilt("PanelItemIconNew::createView");
    return nullptr;
}

void PanelItemIconNew::setIconView(int /*itemId*/, int /*count*/, bool /*showCount*/) {
    notBuilt("PanelItemIconNew::setIconView");
}
