#include "game/view/TAVViewHelper.h"

#include "engine/gui/QVGUI.h"
#include "game/view/PanelBase.h"
#include "game/view/scene/TAVBaseScene.h"
#include "platform/engine/layout/LayoutReader.h"
#include "platform/engine/layout/LoaderRegistry.h"

engine::Node* TAVViewHelper::createNodeFromPanel(const std::string& name, engine::NodeLoader* loader) {
    engine::Node* root = QVGUI::instance()->createNodeFromFile(name, loader);
    if (auto* panel = dynamic_cast<PanelBase*>(root)) panel->onLoadCompleted();
    return root;
}

engine::Node* TAVViewHelper::getSimplePanelNode(const std::string& file, engine::Object* owner) {
    return engine::LayoutReader::create(engine::LoaderRegistry::create())->read(file, owner);
}

void TAVViewHelper::backToPreviousScene() {
    if (TAVBaseScene* scene = TAVBaseScene::getCurrentBaseScene()) scene->backToPreviousScene();
}
