/*
 * Shows tables of various sizes and checks which rows have cells, where these lie and which row a
 * tap selects. The fixture is source and delegate at once: it answers from m_rows and m_cellSize,
 * so a test changes these and then calls reloadData() to make them count. It also counts the cells
 * it makes and fills, which shows whether cells are reused. A grid subclass replaces the
 * arrangement of the cells, and local sources and delegates cover uneven rows, an owner that is
 * gone and a window that closes itself during a tap.
 */
#include "platform/engine/control/TableView.h"

#include "tests/platform/engine/input/InputTest.h"

using namespace engine;

namespace {

/// A table of 400 x 300 in the lower left corner of the screen, its own source and delegate.
class TableViewTest : public InputTest, public Object, public TableSource, public TableDelegate {
protected:
    void show(TableView* table, int rows, const Size& cellSize) {
        // Has to come before reloadData(), which asks for both.
        m_rows = rows;
        m_cellSize = cellSize;
        m_table = table;
        table->setDirection(ScrollDirection::Vertical);
        table->setDelegate(this);
        table->reloadData();
        m_scene->addChild(table);
    }
    void showList(int rows, float height = 60) {
        show(TableView::create(this, {400, 300}), rows, {400, height});
    }

    int numberOfCellsInTableView(TableView*) override { return m_rows; }
    Size cellSizeForTable(TableView*) override { return m_cellSize; }
    TableCell* tableCellAtIndex(TableView* table, int index) override {
        ++m_filled[index];
        // A cell that has gone out of view is used again; a new one is made when there is none to
        // spare.
        TableCell* cell = table->dequeueCell();
        if (!cell) {
            cell = autoreleased(new TableCell);
            ++m_cellsMade;
        }
        // A reused cell still has the button of its former row.
        cell->removeAllChildren();
        if (m_buttonWidth > 0) {
            Control* button = control(cell, "button" + std::to_string(index), m_buttonWidth / 2, 30);
            button->setContentSize({m_buttonWidth, 50});
        }
        return cell;
    }
    void tableCellTouched(TableView*, TableCell* cell) override {
        hear("row" + std::to_string(cell->index()));
    }
    void scrollViewDidScroll(ScrollView* view) override { m_reports.push_back(view->contentOffset().y); }

    /// The rows that have cells, in order, with the cells' places.
    std::map<int, Point> cells() const {
        std::map<int, Point> places;
        for (Node* node : m_table->container()->children()) {
            // Takes for granted that the container holds nothing but cells; another kind of child
            // would give a null pointer here.
            places[dynamic_cast<TableCell*>(node)->index()] = node->position();
        }
        return places;
    }

    // Keeps the table while a test has it out of the scene.
    Ref<TableView> m_table;
    int m_rows = 0;
    Size m_cellSize;
    // Above 0, each cell gets a button this wide.
    float m_buttonWidth = 0;

    // How often each row was asked for.
    std::map<int, int> m_filled;
    int m_cellsMade = 0;
    std::vector<float> m_reports;
};

/// Cells centred in columns of equal width, as many as fit.
class Grid : public TableView {
public:
    Grid(TableSource* source, const Size& view) {
        initWithView(view, nullptr);
        setDataSource(source);
        updateContentSize();
    }

protected:
    int indexFromOffset(const Point& offset) override {
        const Size cell = dataSource()->cellSizeForTable(this);
        const float column = contentSize().width / static_cast<float>(m_columns);
        // Undoes offsetFromIndex(): with cells of 78 in columns of 80, x = 81 gives (81 - 1) / 80
        // = 1. Adding the row times the columns makes the index.
        return static_cast<int>((offset.x - (column - cell.width) / 2) / column) +
               static_cast<int>(offset.y / cell.height) * m_columns;
    }
    Point offsetFromIndex(int index) override {
        const Size cell = dataSource()->cellSizeForTable(this);
        const float column = contentSize().width / static_cast<float>(m_columns);
        // Rows are counted downwards from 0 here and the table turns them over: cell 0 of a grid
        // 156 high has offset 0 and is placed at 156 - 78 = 78.
        return {static_cast<float>(index % m_columns) * column + (column - cell.width) / 2,
                static_cast<float>(index / m_columns) * cell.height};
    }
    void updateContentSize() override {
        const Size cell = dataSource()->cellSizeForTable(this);
        // The constructor gets here before show() has set a cell size, and a width of 0 can't be
        // divided by.
        if (cell.width <= 0) return;
        m_columns = static_cast<int>(viewSize().width / cell.width);
        // Rounded up, so a part of a row gets a full one: 7 cells in 5 columns make (7 + 4) / 5 =
        // 2 rows.
        const int rows = (dataSource()->numberOfCellsInTableView(this) + m_columns - 1) / m_columns;
        setContentSize({viewSize().width, static_cast<float>(rows) * cell.height});
    }

private:
    int m_columns = 1;
};

}  // namespace

// ---- The rows in view

TEST_F(TableViewTest, AFewRowsRestAtTheTop) {
    showList(3, 60);
    // Three rows are 180 high in a view of 300, so the content is lifted by 120 to meet the upper
    // edge.
    EXPECT_EQ(m_table->contentOffset(), (Point{0, 120}));
    EXPECT_EQ(cells(), (std::map<int, Point>{{0, {0, 120}}, {1, {0, 60}}, {2, {0, 0}}}));
    m_reports.clear();
    TestDriver::frames(10);
    m_table->reloadData();
    EXPECT_TRUE(m_reports.empty());
}

TEST_F(TableViewTest, ASubclassArrangesCellsAndKeepsItsOffset) {
    const Ref<Grid> grid = adopt(new Grid(this, {400, 300}));
    show(grid, 7, {78, 78});
    EXPECT_EQ(grid->contentSize(), (Size{400, 156}));
    const std::map<int, Point> places = cells();
    EXPECT_EQ(places.size(), 7u);
    EXPECT_EQ(places.at(0), (Point{1, 78}));
    EXPECT_EQ(places.at(6), (Point{81, 0}));
    // The grid sets its size and nothing else, so neither showing nor reloading moves it; the one
    // report below comes from setContentOffset().
    EXPECT_EQ(m_reports, std::vector<float>{});

    grid->setContentOffset({0, 50});
    m_rows = 100;
    grid->reloadData();
    EXPECT_EQ(m_reports, std::vector<float>{50});
}

TEST_F(TableViewTest, OnlyTheRowsInViewHaveCellsAndEachIsFilledWhenItComesIn) {
    showList(60);
    const float top = m_table->contentOffset().y;
    EXPECT_EQ(top, 300 - 60 * 60);
    // Steps smaller than a row, so no row is skipped on the way from top to bottom.
    for (float offset = top; offset <= 0; offset += 7) {
        m_table->setContentOffset({0, offset});
        const std::map<int, Point> shown = cells();
        // The rows at the upper and lower edge of the view. Scrolled by 7, these are 7 / 60 = 0
        // and 306 / 60 = 5.
        const int first = static_cast<int>((offset - top) / 60),
                  last = static_cast<int>((offset - top + 299) / 60);
        for (int row = first; row <= last; ++row) {
            ASSERT_TRUE(shown.contains(row)) << "at " << offset;
            // Row 0 lies highest: of 60 rows it starts at 59 * 60.
            EXPECT_EQ(shown.at(row).y, static_cast<float>(59 - row) * 60);
        }
        EXPECT_LE(shown.size(), 7u);
    }
    // Seven in view and one to spare; the other rows are shown in reused cells.
    EXPECT_LE(m_cellsMade, 8);
    EXPECT_EQ(m_filled.size(), 60u);
    for (const auto& [row, times] : m_filled) EXPECT_EQ(times, 1) << row;
}

TEST_F(TableViewTest, AReloadMovesTheListOnceStraightToRow0) {
    showList(60);
    // The far end from row 0, so the reload has a long way to go and would show a stop in between.
    m_table->setContentOffset({});
    m_reports.clear();
    m_rows = 100;
    m_cellSize.height = 50;
    m_table->reloadData();
    EXPECT_EQ(m_reports, std::vector<float>{300 - 100 * 50});
    EXPECT_TRUE(cells().contains(0));

    // Reloading must work off the stage too, with no rows as well as with a few.
    m_table->removeFromParent();
    for (const int rows : {0, 4}) {
        m_rows = rows;
        m_table->reloadData();
        EXPECT_EQ(static_cast<int>(cells().size()), rows);
    }
}

TEST_F(TableViewTest, RowsOfDifferentHeightsLieCloseTogether) {
    struct Source : Object, TableSource {
        int numberOfCellsInTableView(TableView*) override { return 30; }
        // No common size, so the heights have to come from the method below, which gives row n a
        // height of 20 + n.
        Size cellSizeForTable(TableView*) override { return {}; }
        Size tableCellSizeForIndex(TableView*, int index) override { return {400, 20.f + index}; }
        TableCell* tableCellAtIndex(TableView*, int) override { return autoreleased(new TableCell); }
    } source;
    TableView* table = TableView::create(&source, {400, 300});
    table->reloadData();
    m_table = table;
    // The view now covers 200 to 500 of the content, and the rows shown must reach over both
    // edges.
    table->setContentOffset({0, -200});
    const std::map<int, Point> shown = cells();
    float top = shown.begin()->second.y + 20 + static_cast<float>(shown.begin()->first);
    EXPECT_GE(top, 500);
    for (const auto& [row, place] : shown) {
        // The upper edge of a row is the lower edge of the one before it, with neither gap nor
        // overlap.
        EXPECT_EQ(place.y + 20 + static_cast<float>(row), top) << row;
        top = place.y;
    }
    EXPECT_LE(top, 200);
}

TEST_F(TableViewTest, StaysAsItIsWhenItsOwnerIsGone) {
    struct Owner : Object, TableSource, TableDelegate {
        int numberOfCellsInTableView(TableView*) override { return 60; }
        Size cellSizeForTable(TableView*) override { return {400, 60}; }
        TableCell* tableCellAtIndex(TableView*, int) override { return autoreleased(new TableCell); }
        void tableCellTouched(TableView*, TableCell*) override {}
    };
    {
        const Ref<Owner> owner = adopt(new Owner);
        // The table doesn't keep its source or delegate alive, so the end of the block destroys
        // the owner.
        m_table = TableView::create(owner.get(), {400, 300});
        m_table->setDelegate(owner.get());
        m_table->reloadData();
        m_scene->addChild(m_table);
    }
    const std::map<int, Point> shown = cells();
    TestDriver::tap(200, 150);
    // Would call for other rows, but there is nobody left to ask, so the old cells stay.
    m_table->setContentOffset({});
    m_table->reloadData();
    EXPECT_EQ(cells(), shown);
}

// ---- Taps

TEST_F(TableViewTest, OneTapPressesTheButtonAndTheRowUnderIt) {
    m_buttonWidth = 400;
    // Claims touches behind the table; its silence shows that the table took the tap.
    listen(m_scene, "map", Claims);
    Layer* frame = Layer::create();
    frame->setTouchEnabled(true);
    m_scene->addChild(frame);
    showList(60);
    m_table->removeFromParent(false);
    struct Popup : Layer {
        Popup() { setTouchEnabled(true); }
        // Claims whatever reaches it, so the table inside must be asked before the popup around
        // it.
        bool onTouchBegan(Touch*) override { return true; }
    };
    const Ref<Popup> popup = adopt(new Popup);
    popup->addChild(m_table);
    m_scene->addChild(popup);
    TestDriver::tap(200, 150);
    // The tap is (300 - 150) / 60 = 2.5 rows below the top, so in row 2. The button comes first,
    // then the row.
    EXPECT_EQ(heard(), "button2 row2");
}

TEST_F(TableViewTest, ANarrowRowAnswersOverTheWholeWidthOfTheList) {
    show(TableView::create(this, {400, 300}), 3, {320, 60});
    // Beside the cell, which ends at 320, but still in the list.
    TestDriver::tap(380, 150);
    EXPECT_EQ(heard(), "row2");
}

TEST_F(TableViewTest, WhatIsNoTapSelectsNoRow) {
    // Four rows fill 60 to 300 of the screen, so row 2 lies at 120 to 180 and row 3 below it. The
    // third case moves by just 6, which is no drag, but it ends in another row than it began in.
    const struct {
        const char* what;
        Point from;
        Point to;
        const char* expected;
    } cases[] = {
        {"a wobble", {100, 130}, {115, 135}, "button2 row2"},
        {"a drag from a row's button", {100, 130}, {100, 170}, ""},
        {"over to the next row", {100, 121}, {100, 115}, ""},
        {"past the last row", {100, 30}, {100, 30}, ""},
    };
    m_buttonWidth = 400;
    showList(4);
    for (const auto& [what, from, to, expected] : cases) {
        TestDriver::touchDown(from.x, from.y);
        TestDriver::frame();
        for (int i = 1; i <= 4; ++i) {
            const Point at = from + (to - from) * (static_cast<float>(i) / 4);
            TestDriver::touchMove(at.x, at.y);
            TestDriver::frame();
        }
        TestDriver::touchUp(to.x, to.y);
        TestDriver::frame();
        EXPECT_EQ(heard(), expected) << what;
        // Gives a dragged list time to return before the next case relies on the rows' places.
        TestDriver::frames(200);
    }
    TestDriver::touchDown(100, 130);
    TestDriver::frame();
    m_table->reloadData();
    TestDriver::touchUp(100, 130);
    TestDriver::frame();
    EXPECT_EQ(heard(), "") << "the rows were rebuilt under the finger";

    m_table->removeFromParent();
    m_buttonWidth = 0;
    // The Ref from adopt() lasts until show() is done, and by then m_table holds the grid.
    show(adopt(new Grid(this, {400, 300})), 7, {78, 78});
    TestDriver::tap(40, 40);
    EXPECT_EQ(heard(), "row5");
    // In the second row, (240 - 1) / 80 = 2 gives place 7, one past the last cell.
    TestDriver::tap(240, 40);
    EXPECT_EQ(heard(), "") << "an empty place of the grid";
}

TEST_F(TableViewTest, ARowsTapMayRemoveTheWindowItIsIn) {
    struct Window : Layer, TableDelegate {
        ~Window() override { *isGone = true; }
        void tableCellTouched(TableView*, TableCell* cell) override {
            // Takes the popup, and with it this window and its table, out of the scene while the
            // table is still handling the touch.
            parent()->removeFromParent();
            parent()->setTag(cell->index());  // everything is still there
            // Reads its own members after the removal, which needs the window to be alive until
            // the call returns.
            chosen = cell->index() + *isGone;
        }
        int chosen = -1;
        bool* isGone = nullptr;
    };
    // Outlives the window, whose destructor writes to it.
    bool isGone = false;
    m_rows = 4;
    m_cellSize = {400, 60};
    {
        const Ref<Window> window = adopt(new Window);
        window->isGone = &isGone;
        TableView* table = TableView::create(this, {400, 300});
        table->setDelegate(window.get());
        table->reloadData();
        window->addChild(table);
        Layer* popup = Layer::create();
        popup->addChild(window);
        m_scene->addChild(popup);
    }
    // Both in one frame, so the whole tap is handled at once.
    TestDriver::touchDown(100, 130);
    TestDriver::touchUp(100, 130);
    TestDriver::frame();
    // Staying alive through the call must not become a leak: after the frame the window is gone.
    EXPECT_TRUE(isGone);
}
