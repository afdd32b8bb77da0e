#include "game/view/widget/PanelMoneyBar.h"

#include "engine/util/NotBuilt.h"

PanelMoneyBar* PanelMoneyBar::createView() {
    notBuilt("PanelMoneyBar::createView");
    return nullptr;
}
