/*
 * Times a list in two ways: filling a single row, and scrolling through 60 rows with a frame after
 * each step. createRow builds the same nodes for the table, which asks Rows for its cells, and for
 * a plain scroll view that holds all rows at once, so the two scroll runs can be set side by side.
 * TestDriver has to start before the first node is made, and a scrolled list hangs in the running
 * scene.
 */
#include "platform/engine/control/TableView.h"

#include "benchmarks/support/Compared.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/base/ReleasePool.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/draw/TextureCache.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using namespace engine;

namespace {

constexpr char kFont[] = "WenQuanYi Micro Hei Mono";
constexpr int kRows = 60;
constexpr Size kRowSize{460, 76};
constexpr Size kWindow{460, 655};

Texture* plainTexture() {
    const Ref<Image> image = adopt(new Image(12, 12));
    std::fill_n(image->pixels(), 12 * 12 * 4, uint8_t{160});
    return TextureCache::instance()->add(image, "TableViewBench");
}

Label* addLabel(Node* row, const std::string& text, float size, float x, float y) {
    Label* label = Label::create(text, kFont, size);
    // With this anchor x is the left edge and y the middle of the text, so texts of different
    // length start in one column.
    label->setAnchor({0, 0.5f});
    label->setPosition(x, y);
    row->addChild(label);
    return label;
}

/// What a row of the guild's list holds: a frame, an icon, three texts and a button.
Node* createRow(int index) {
    Node* row = Node::create();
    NineSliceSprite* frame = NineSliceSprite::create(plainTexture());
    frame->setPreferredSize({450, 70});
    frame->setPosition(230, 38);
    row->addChild(frame);
    Sprite* icon = Sprite::create(plainTexture());
    icon->setPosition(40, 38);
    row->addChild(icon);
    addLabel(row, formatted("第%d名: 天下无双", index + 1), 22, 80, 50)->setOutline({72, 32, 17}, 1);
    addLabel(row, formatted("Lv:%d", 100 - index), 18, 80, 22);
    addLabel(row, "成员", 18, 200, 22);
    Button* look = Button::create(Label::create("查看", kFont, 20), NineSliceSprite::create(plainTexture()));
    look->setPreferredSize({90, 44});
    look->setPosition(390, 38);
    row->addChild(look);
    return row;
}

class Rows : public Object, public TableSource {
public:
    int numberOfCellsInTableView(TableView*) override { return kRows; }
    Size cellSizeForTable(TableView*) override { return kRowSize; }
    TableCell* tableCellAtIndex(TableView* table, int index) override {
        TableCell* cell = table->dequeueCell();
        if (!cell) cell = autoreleased(new TableCell);
        // A cell from the queue still carries the row it showed before; without this the new row
        // would lie on top of the old one.
        cell->removeAllChildren();
        cell->addChild(createRow(index));
        return cell;
    }
};

Scene* startScene() {
    TestDriver::start();
    Scene* scene = Scene::create();
    Director::instance()->runFirstScene(scene);
    return scene;
}

/// One frame for each 40 points, from the first row to the last and back.
void scrollEndToEnd(benchmark::State& state, ScrollView* list) {
    const float top = list->minOffset().y;
    float step = 40;
    list->setContentOffset({0, top});
    for (auto _ : state) {
        const float next = list->contentOffset().y + step;
        // The turn comes before the offset would leave its range. Content of 60 * 76 = 4560 in a
        // window of 655 starts at 655 - 4560 = -3905; after 97 steps it stands at -25, the next
        // would be 15, so the list goes back to -65.
        if (next > 0 || next < top) step = -step;
        list->setContentOffset({0, list->contentOffset().y + step});
        TestDriver::frame();
    }
}

/// Goal: under 1 ms.
void FillListRow(benchmark::State& state) {
    TestDriver::start();
    Rows rows;
    TableView* table = TableView::create(&rows, kWindow);
    table->reloadData();
    // Declared after rows, so this hold on the table ends before the source it was given is gone.
    const Ref<TableView> kept = table;
    int row = 0;
    for (auto _ : state) {
        const AutoreleaseScope scope;
        benchmark::DoNotOptimize(rows.tableCellAtIndex(table, row));
        row = (row + 1) % kRows;
    }
}

/// A frame of a list in fast motion, with the texts of its new rows. Goal: far below 16 ms.
void ScrollTable(benchmark::State& state) {
    Scene* scene = startScene();
    Rows rows;
    TableView* table = TableView::create(&rows, kWindow);
    table->reloadData();
    scene->addChild(table);
    scrollEndToEnd(state, table);
    // The source lives on this function's stack while the scene stays with the director, so the
    // table has to leave the scene before the function ends.
    table->removeFromParent();
}

/// The same without a table: every row exists from the start.
void ScrollAllRowsAtOnce(benchmark::State& state) {
    Scene* scene = startScene();
    ScrollView* list = ScrollView::create(kWindow);
    list->setContentSize({kRowSize.width, kRows * kRowSize.height});
    for (int i = 0; i < kRows; ++i) {
        Node* row = createRow(i);
        // y grows upwards, so the first row gets the highest place: row 0 at 59 * 76 = 4484, row
        // 59 at 0.
        row->setPosition(0, static_cast<float>(kRows - 1 - i) * kRowSize.height);
        list->addChild(row);
    }
    scene->addChild(list);
    scrollEndToEnd(state, list);
}

}  // namespace

BENCHMARK(FillListRow)->Apply(compared);
BENCHMARK(ScrollTable)->Apply(compared);
BENCHMARK(ScrollAllRowsAtOnce)->Apply(compared);
