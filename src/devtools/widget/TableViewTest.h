#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class TableViewTest : public BaseTest {
public:
    static const char* getName() { return "GUI.TableView"; }
    static TableViewTest* create() {
        notBuilt("TableViewTest");
        return nullptr;
    }
};
