/*
 * Catches the panel named in the layout, then fills it with a list of ten sample rows. The reader
 * calls assignMember() first; setupLayout() relies on the panel stored there.
 */
#include "devtools/widget/TableViewTestLayer.h"

#include <string_view>

#include "devtools/widget/TestCellData.h"
#include "engine/gui/QVGUI.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/ColorLayer.h"

bool TableViewTestLayer::assignMember(engine::Object* target, const char* name, engine::Node* node) {
    engine::log("Resolve button: %s", name);
    if (target != this || std::string_view(name) != "testPanel") return false;
    // A node of another type leaves this null; setupLayout() then creates no table.
    m_testPanel = dynamic_cast<engine::ColorLayer*>(node);
    if (!m_testPanel) engine::assertLog("src/test/gui/tableView/TableViewTestLayer: assignMember");
    return true;
}

engine::ControlHandler TableViewTestLayer::resolveControl(engine::Object* /*target*/, const char* name) {
    engine::log("Resolve button: %s", name);
    return {};
}

void TableViewTestLayer::setupLayout() {
    // Keeps a second call from doubling the rows.
    if (m_cellGroup.getDataCount() == 0) addCells();
    if (m_testPanel) QVGUI::instance()->createTableView(m_testPanel, &m_cellGroup);
}

void TableViewTestLayer::addCells() {
    constexpr int kCount = 10;
    constexpr const char* kPictures[] = {"test/gui/skill_123.png", "test/gui/skill_124.png",
                                         "test/gui/skill_202.png", "test/gui/skill_205.png"};
    for (int i = 0; i < kCount; i++) {
        // The four pictures repeat: i = 5 gives 5 % 4 = 1, so "item 5" has skill_124 and the value
        // 5000.
        const char* picture = kPictures[static_cast<size_t>(i) % std::size(kPictures)];
        m_cellGroup.addData(
            engine::adopt(new TestCellData(picture, engine::formatted("item %d", i), i * 1000)));
    }
}
