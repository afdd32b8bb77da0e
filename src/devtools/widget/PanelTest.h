/*
 * Declares the test listed as "Panel". It is also a cell group listener, so selections in the
 * table arrive at cellSelected().
 */
#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/gui/QVCellDataGroupListener.h"

class PanelTest : public BaseTest, public QVCellDataGroupListener {
public:
    static const char* getName() { return "Panel"; }
    static PanelTest* create() { return new PanelTest; }

    PanelTest();

    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    void showTable();
};
