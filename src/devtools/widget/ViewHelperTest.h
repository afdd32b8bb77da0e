/*
 * Declares a scene whose constructor builds a menu, with a private method for each entry but the
 * toast, which needs none.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"
#include "game/view/widget/TAVButtonType.h"

namespace engine {
/* A forward declaration is enough, since the class is used here only through a pointer. */
class Button;
}

class ViewHelperTest : public BaseTest {
public:
    static const char* getName() { return "GUI.ViewHelper"; }
    static ViewHelperTest* create() { return new ViewHelperTest; }

    ViewHelperTest();

private:
    void testAddPageScrollView();
    void testIconTextButton();
    void testGetButtonImages();
    void testButtonType();
    void testIconButton();
    void testAddNodesToParent();
    void testGrayButton();
    void testBar();
    void testGrayImage();

    engine::Button* createButton(TAVButtonType type);
};
