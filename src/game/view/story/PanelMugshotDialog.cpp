#include "game/view/story/PanelMugshotDialog.h"

#include "engine/util/NotBuilt.h"

PanelMugshotDialog* PanelMugshotDialog::createView() {
    notBuilt("PanelMugshotDialog::createView");
    return nullptr;
}

void PanelMugshotDialog::setSprite(const std::string& /*name*/, const std::string& /*message*/,
                                   int32_t /*spriteIconID*/) {
    notBuilt("PanelMugshotDialog::setSprite");
}

void PanelMugshotDialog::setMugshot(const std::string& /*name*/, const std::string& /*message*/,
                                    int32_t /*portraitID*/, Side /*side*/) {
    notBuilt("PanelMugshotDialog::setMugshot");
}

void PanelMugshotDialog::setOnTouchAction(const engine::NodeCall& /*action*/) {
    notBuilt("PanelMugshotDialog::setOnTouchAction");
}
