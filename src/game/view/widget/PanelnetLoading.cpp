#include "game/view/widget/PanelnetLoading.h"

#include "engine/util/NotBuilt.h"

PanelnetLoading* PanelnetLoading::createView() {
    notBuilt("PanelnetLoading::createView");
    return nullptr;
}
