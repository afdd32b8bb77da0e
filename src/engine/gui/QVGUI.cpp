#include "engine/gui/QVGUI.h"

#include "engine/gui/QVCellDataGroup.h"
#include "libs/uiExtension/MultiColumnTableView.h"
#include "platform/engine/layout/LayoutReader.h"
#include "platform/engine/layout/LoaderRegistry.h"

using engine::TableView;

namespace {

const std::string kFolder = "game/gui/";

void show(TableView* view, engine::Node* parent, QVCellDataGroup* group, const engine::Point& position) {
    view->setDirection(engine::ScrollDirection::Vertical);
    view->setFillTopDown(true);
    view->setDelegate(group);
    view->setPosition(position);
    view->reloadData();
    parent->addChild(view);
}

}  // namespace

QVGUI* QVGUI::instance() {
    static QVGUI gui;
    return &gui;
}

engine::Node* QVGUI::createNodeFromFile(const std::string& name, engine::NodeLoader* loader) {
    engine::LoaderRegistry* registry = engine::LoaderRegistry::create();
    if (loader) registry->add(name, loader);
    engine::LayoutReader* reader = engine::LayoutReader::create(registry);
    reader->setRootFolder(kFolder);
    return reader->read(kFolder + name);
}

TableView* QVGUI::createTableView(engine::Node* parent, QVCellDataGroup* group, engine::Point position) {
    TableView* view = TableView::create(group, parent->contentSize());
    show(view, parent, group, position);
    return view;
}

MultiColumnTableView* QVGUI::createMultiColumnTableView(engine::Node* parent, QVCellDataGroup* group,
                                                        int columns) {
    MultiColumnTableView* view = MultiColumnTableView::create(group, parent->contentSize());
    view->setColCount(columns);
    show(view, parent, group, {});
    return view;
}
