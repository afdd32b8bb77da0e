/*
 * Builds nodes from layout files, puts table views into a parent and plays the two message
 * animations. Both kinds of list take the same path: create the view with the parent's current
 * size, then let show() set it up, load it and attach it. The object behind instance() has no
 * fields, so calls don't affect each other through it. The animations hand their actions to the
 * node and return at once; the node removes itself when its sequence ends.
 */
#include "engine/gui/QVGUI.h"

#include "engine/gui/QVCellDataGroup.h"
#include "libs/uiExtension/MultiColumnTableView.h"
#include "platform/engine/action/Delay.h"
#include "platform/engine/action/EaseActions.h"
#include "platform/engine/action/FadeActions.h"
#include "platform/engine/action/InstantActions.h"
#include "platform/engine/action/MoveActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/layout/LayoutReader.h"
#include "platform/engine/layout/LoaderRegistry.h"

using engine::EaseIn;
using engine::FadeOut;
using engine::MoveBy;
using engine::RemoveSelf;
using engine::Sequence;
using engine::TableView;

namespace {

const std::string kFolder = "game/gui/";

// The group serves twice: create() has already been given it, and here it becomes the delegate
// too. Direction, fill order and delegate are set before reloadData(), so the first load already
// uses them.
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
    // Registered under the same name as the file, without the folder.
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
    // Set before show(), because show() loads the data and the load has to find the column count.
    view->setColCount(columns);
    show(view, parent, group, {});
    return view;
}

/// The four actions run at the same time. The fades would clash, but they don't reach a layer's children,
/// which are all that shows of a toast.
void QVGUI::addNewToastEffect(engine::Node* node, float rise, float /*spare*/) {
    constexpr float kMoving = 0.3f, kRateOfRising = 0.5f, kStaying = 1.2f;
    constexpr engine::Point kLastStep{0, 20};
    constexpr uint8_t kSolid = 255;
    if (!node) return;
    node->runAction(EaseIn::create(MoveBy::create(kMoving, {0, rise}), kRateOfRising));
    node->runAction(engine::FadeIn::create(kMoving));
    // Removal comes after 1.2 s of staying and a last step of 20 points in 0.3 s, so the node is
    // gone after 1.5 s.
    node->runAction(Sequence::create({engine::FadeTo::create(kStaying, kSolid),
                                      MoveBy::create(kMoving, kLastStep), RemoveSelf::create()}));
    node->runAction(FadeOut::create(kMoving));
}

void QVGUI::addToastEffect(engine::Node* node, float rise, float /*spare*/) {
    constexpr float kMoving = 0.5f, kStaying = 1, kRateOfRising = 0.5f;
    if (!node) return;
    node->runAction(EaseIn::create(MoveBy::create(kMoving, {0, rise}), kRateOfRising));
    // The rise ends after 0.5 s, while the delay still runs. The fade fills the time from 1 s to
    // 1.5 s, and only then is the node removed.
    node->runAction(
        Sequence::create({engine::Delay::create(kStaying), FadeOut::create(kMoving), RemoveSelf::create()}));
}
