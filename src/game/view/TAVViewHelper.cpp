#include "game/view/TAVViewHelper.h"

#include "engine/gui/QVGUI.h"
#include "engine/util/NotBuilt.h"
#include "game/view/PanelBase.h"

engine::Node* TAVViewHelper::createNodeFromPanel(const std::string& /*path*/, const std::string& name,
                                                 engine::NodeLoader* loader) {
    engine::Node* root = QVGUI::instance()->createNodeFromFile(name, loader);
    if (auto* panel = dynamic_cast<PanelBase*>(root)) panel->onLoadCompleted();
    return root;
}

void TAVViewHelper::showToastText(const char* /*text*/) {
    notBuilt("TAVViewHelper::showToastText");
}

TAVConfirmPopupView* TAVViewHelper::showConfirm(int /*tag*/, const std::string& /*text*/,
                                                bool /*hasCloseButton*/, bool /*twoButtons*/, bool /*red*/,
                                                PanelConfirmListener* /*listener*/) {
    notBuilt("TAVViewHelper::showConfirm");
    return nullptr;
}

engine::Node* TAVViewHelper::showPopupAlert(int /*type*/, const std::string& /*title*/,
                                            const std::string& /*text*/, bool /*hasCloseButton*/) {
    notBuilt("TAVViewHelper::showPopupAlert");
    return nullptr;
}

void TAVViewHelper::showLevelup(bool /*isPet*/, bool /*longDelay*/) {
    notBuilt("TAVViewHelper::showLevelup");
}
