/*
 * Declares the activity scene, which also serves as the listener of its own table.
 */
#pragma once

#include "devtools/screen/ScreenTest.h"
#include "engine/gui/QVCellDataGroupListener.h"

/// The activities of the day.
class ScheduleTest : public ScreenTest, public QVCellDataGroupListener {
public:
    static const char* getName() { return "Schedule"; }
    static ScheduleTest* create() { return new ScheduleTest; }

    ScheduleTest();

    // Selecting a row has no effect here.
    void cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* /*data*/) override {}
};
