#include "game/view/TAVViewHelper.h"

#include "engine/gui/QVGUI.h"
#include "game/view/PanelBase.h"

engine::Node* TAVViewHelper::createNodeFromPanel(const std::string& /*path*/, const std::string& name,
                                                 engine::NodeLoader* loader) {
    engine::Node* root = QVGUI::instance()->createNodeFromFile(name, loader);
    if (auto* panel = dynamic_cast<PanelBase*>(root)) panel->onLoadCompleted();
    return root;
}
