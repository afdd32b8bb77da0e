/*
 * Checks a list's group of rows from both ends: selection set by index, and taps and drags that
 * reach it through the table views QVGUI builds. A tap calls the row's onCellTouched, which
 * selects its index in the group, and then the listener's cellSelected. Rows and listener write to
 * one event log, so that a test can compare the order of calls. With closes set, the listener
 * removes the views and deletes the group in the middle of such a call.
 */
#include "engine/gui/QVCellDataGroup.h"

#include <gmock/gmock.h>

#include "engine/gui/QVCellDataGroupListener.h"
#include "engine/gui/QVGUI.h"
#include "libs/uiExtension/MultiColumnTableView.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::adopt;
using engine::Ref;
using engine::TestDriver;
using testing::ElementsAre;

namespace {

class Row : public QVBaseCellData {
public:
    Row(std::string name, std::vector<std::string>& events) : m_name(std::move(name)), m_events(events) {}

    engine::Size getCellSize() override { return {78, 78}; }
    void fillTableViewCell(engine::TableCell* cell) override {
        // Each fill adds a node, so a cell that came with old children would pile them up.
        EXPECT_TRUE(cell->children().isEmpty());
        cell->addChild(engine::Node::create());
    }
    void onCellTouched(unsigned index) override { getGroup()->setSelectedIndex(static_cast<int>(index)); }
    // The selected row is the disabled one: the log has a plus for it and a minus for a row that
    // isn't selected.
    void enable() override { m_events.push_back("-" + m_name); }
    void disable() override { m_events.push_back("+" + m_name); }

private:
    std::string m_name;
    std::vector<std::string>& m_events;
};

class QVCellDataGroupTest : public testing::Test, public engine::Object, public QVCellDataGroupListener {
protected:
    QVCellDataGroupTest() {
        TestDriver::start();
        parent->setContentSize({400, 200});
        scene->addChild(parent);
        engine::Director::instance()->runFirstScene(scene);
        group->setListener(this);
    }

    void addRows(int count) {
        for (int i = 0; i < count; ++i) group->addData(adopt(new Row(std::to_string(i), events)));
    }

    void cellSelected(QVCellDataGroup*, QVBaseCellData*) override {
        events.push_back("selected");
        if (closes) close();
    }
    void scrollViewDidScroll(engine::ScrollView*, const engine::Point&, const engine::Point&) override {
        if (closes) close();
    }

    // May run again when the group is gone, should one drag scroll more than once; an empty parent
    // and an empty pointer stay as they are.
    void close() {
        parent->removeAllChildren();
        group.reset();
    }

    // Stands before the group so that it is destroyed after it: each Row keeps a reference to this
    // vector.
    std::vector<std::string> events;
    bool closes = false;
    Ref<engine::Node> parent = engine::Node::create();
    Ref<engine::Scene> scene = engine::Scene::create();
    std::unique_ptr<QVCellDataGroup> group = std::make_unique<QVCellDataGroup>();
};

}  // namespace

TEST_F(QVCellDataGroupTest, ShowsOneRowAsSelected) {
    // An index without a row leaves no trace in the log, neither here nor with the 3 below.
    group->setSelectedIndex(0);
    addRows(3);
    group->addData(group->getDataByIndex(1));
    EXPECT_EQ(group->getDataCount(), 3);
    EXPECT_EQ(group->getDataByIndex(-1), nullptr);
    group->setSelectedIndex(1);
    group->setSelectedIndex(1);
    group->setSelectedIndex(3);
    EXPECT_THAT(events, ElementsAre("+1", "-0", "-2"));
    events.clear();
    group->setSelectedIndex(-1);
    EXPECT_THAT(events, ElementsAre("-0", "-1", "-2"));
}

TEST_F(QVCellDataGroupTest, LetsAListBeClosedByItsOwnRow) {
    addRows(2);
    QVGUI::instance()->createTableView(parent, group.get());
    TestDriver::frame();
    closes = true;
    // Rows are 78 high and fill the parent from its top at 200, so 160 lies in row 0, between 122
    // and 200.
    TestDriver::tap(30, 160);
    EXPECT_THAT(events, ElementsAre("+0", "-1", "selected"));
    EXPECT_FALSE(group);
}

TEST_F(QVCellDataGroupTest, LetsAListBeClosedAsItMoves) {
    addRows(9);
    QVGUI::instance()->createTableView(parent, group.get());
    TestDriver::frame();
    closes = true;
    TestDriver::touchDown(30, 40);
    TestDriver::touchMove(30, 160);
    TestDriver::touchUp(30, 160);
    TestDriver::frame();
    EXPECT_FALSE(group);
}

TEST_F(QVCellDataGroupTest, FillsAGridWithWholeColumns) {
    addRows(7);
    MultiColumnTableView* grid = QVGUI::instance()->createMultiColumnTableView(parent, group.get(), 2);
    EXPECT_EQ(grid->contentSize(), engine::Size(400, 156)) << "five columns, two rows";
    TestDriver::frame();
    TestDriver::tap(40, 117);  // the first row ends 78 points above the bottom, where the content begins
    TestDriver::tap(360, 117);
    EXPECT_EQ(group->getSelectedIndex(), 4);
    // Column 4 of the second row would be index 1 * 5 + 4 = 9, but the last one is 6.
    TestDriver::tap(360, 30);
    EXPECT_EQ(group->getSelectedIndex(), 4) << "the last place of the second row is empty";
    TestDriver::tap(120, 30);
    EXPECT_EQ(group->getSelectedIndex(), 6);
}
