#pragma once

#include "devtools/navigator/BaseTest.h"
#include "platform/engine/base/NodeCall.h"

/// The four kinds of dialogs in which stories are told. A reply leads to the next dialog.
class EventHelperTest : public BaseTest {
public:
    static const char* getName() { return "event.EventHelper"; }
    static EventHelperTest* create() { return new EventHelperTest; }

    EventHelperTest();

private:
    void showDialog();  ///< Each call shows the next type.
    void showBasic();
    void showMugshot();
    void showBlack();

    // Called by the dialogs
    void dialogSelected();
    void dialogClosed();
    void nextDialog();

    engine::NodeCall call(void (EventHelperTest::*callback)());
};
