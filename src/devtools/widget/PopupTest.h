/*
 * Declares the test listed as "GUI.Popup", which builds on TitleTest and only replaces what a
 * click on its show control does.
 */
#pragma once

#include "devtools/widget/TitleTest.h"

class PopupTest : public TitleTest {
public:
    static const char* getName() { return "GUI.Popup"; }
    static PopupTest* create() { return new PopupTest; }

    void onShowClicked(engine::Object* sender, engine::ControlEvent event) override;
};
