#include "game/view/story/PanelBlackDialog.h"

#include "engine/util/NotBuilt.h"

PanelBlackDialog* PanelBlackDialog::createView() {
    notBuilt("PanelBlackDialog::createView");
    return nullptr;
}

void PanelBlackDialog::setMessage(const std::string& /*text*/) {
    notBuilt("PanelBlackDialog::setMessage");
}

void PanelBlackDialog::setOnTouchAction(const engine::NodeCall& /*action*/) {
    notBuilt("PanelBlackDialog::setOnTouchAction");
}
