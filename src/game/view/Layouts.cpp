/*
 * Reads layout files into node trees, with or without a view class behind them.
 */
#include "game/view/Layouts.h"

#include "engine/gui/QVGUI.h"
#include "game/view/PanelBase.h"
#include "platform/engine/layout/LayoutReader.h"
#include "platform/engine/layout/LoaderRegistry.h"

engine::Node* Layouts::createNodeFromPanel(const std::string& name, engine::NodeLoader* loader) {
    engine::Node* root = QVGUI::instance()->createNodeFromFile(name, loader);
    // The cast gives null for a failed read and for a root that is no PanelBase, so neither gets
    // the call.
    if (auto* panel = dynamic_cast<PanelBase*>(root)) panel->onLoadCompleted();
    return root;
}

engine::Node* Layouts::getSimplePanelNode(const std::string& file, engine::Object* owner) {
    return engine::LayoutReader::create(engine::LoaderRegistry::create())->read(file, owner);
}
