/*
 * Creates a list of four rows that fills itself on entering the scene.
 */
#include "devtools/widget/PanelSimpleDemoTable.h"

#include "devtools/widget/PanelSimpleDemoData.h"
#include "engine/gui/QVGUI.h"

PanelSimpleDemoTable* PanelSimpleDemoTable::create(float width, float height) {
    // Alpha 0 makes the fill invisible.
    return create({0, 0, 0, 0}, width, height);
}

PanelSimpleDemoTable* PanelSimpleDemoTable::create(const engine::Color4& color, float width, float height) {
    // Autoreleased: the caller has to add it to a parent to keep it.
    auto* table = engine::autoreleased(new PanelSimpleDemoTable);
    table->setFill(color);
    table->setContentSize({width, height});
    return table;
}

void PanelSimpleDemoTable::onEnter() {
    constexpr int kRows = 4;
    ColorLayer::onEnter();
    // A node can enter more than once; without this check a second time would add rows 0 to 3
    // again.
    if (m_cellGroup.getDataCount() > 0) return;
    for (int i = 0; i < kRows; i++) m_cellGroup.addData(engine::adopt(new PanelSimpleDemoData(i)));
    QVGUI::instance()->createTableView(this, &m_cellGroup);
}
