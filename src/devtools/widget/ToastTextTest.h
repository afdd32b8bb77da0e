/*
 * Declares the toast scene, which adds only its answer to the button to what TitleTest sets up.
 */
#pragma once

#include "devtools/widget/TitleTest.h"

class ToastTextTest : public TitleTest {
public:
    static const char* getName() { return "GUI.Toast Text"; }
    static ToastTextTest* create() { return new ToastTextTest; }

    void onShowClicked(engine::Object* sender, engine::ControlEvent event) override;
};
