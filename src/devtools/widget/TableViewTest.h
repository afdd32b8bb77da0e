/*
 * Declares the test listed as "GUI.TableView", which reads its layout on construction.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class TableViewTest : public BaseTest {
public:
    static const char* getName() { return "GUI.TableView"; }
    static TableViewTest* create() { return new TableViewTest; }

    TableViewTest();
};
