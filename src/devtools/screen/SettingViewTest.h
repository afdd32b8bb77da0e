/*
 * Declares the menu scene for the settings popup and a sample toast.
 */
#pragma once

#include "devtools/screen/ScreenTest.h"

/// The settings.
class SettingViewTest : public ScreenTest {
public:
    static const char* getName() { return "SettingViewTest"; }
    static SettingViewTest* create() { return new SettingViewTest; }

    SettingViewTest();
};
