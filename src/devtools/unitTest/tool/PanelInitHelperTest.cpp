/*
 * Feeds PanelInitHelper a made-up panel: first five pairs of member name and type, then a class
 * name with two handler names. The printed text is the result to look at; nothing is checked.
 */
#include "game/view/PanelInitHelper.h"

#include <UnitTest++/UnitTest++.h>

SUITE(PanelInitHelper) {
    TEST(TestPrintPanelMemberVar) {
        PanelInitHelper::instance()->printPanelMemberVar({{"icon1", "Sprite"},
                                                          {"icon2", "Sprite"},
                                                          {"name", "Label"},
                                                          {"info", "Label"},
                                                          {"bg", "Layer"}});
    }

    TEST(TestPrintPanelSelector) {
        PanelInitHelper::instance()->printPanelSelector("PanelView", {"onInitPressed", "onExitPressed"});
    }
}
