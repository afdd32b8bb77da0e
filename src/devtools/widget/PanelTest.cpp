/*
 * Shows a list on the display layer and logs which row is selected. The test is itself the
 * listener of the table it creates.
 */
#include "devtools/widget/PanelTest.h"

#include "devtools/widget/PanelSimpleDemoTable.h"
#include "platform/engine/base/Log.h"

PanelTest::PanelTest() {
    createDisplayLayer();
    createTestMenu({{"panelTable", [this] { showTable(); }}});
}

void PanelTest::showTable() {
    PanelSimpleDemoTable* table = PanelSimpleDemoTable::create(480, 300);
    // Set before the table is added, because the table builds its rows in onEnter().
    table->setListener(this);
    table->setPosition(0, 0);
    addChildToDisplay(table);
}

void PanelTest::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    if (!data) return engine::log("cellData is null");
    engine::log("selected cell: %s", data->toString().c_str());
}
