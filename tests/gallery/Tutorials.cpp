/*
 * Shows the tutorial hint for a point low on the screen, one high up and one in the corner, each
 * with its text.
 */
#include "game/view/tutorial/PanelTutorials.h"
#include "tests/gallery/Gallery.h"

namespace {

GalleryPage page(const char* name, const engine::Point& point, const char* text) {
    // The point is copied, because the one passed in is gone when the page is shown; the text is a
    // literal and outlives it.
    return {name, [point, text](engine::Scene* stage) {
                PanelTutorials* view = PanelTutorials::createView();
                view->setCanClickPoint(point);
                view->setText(text);
                stage->addChild(view);
            }};
}

const GalleryPages kPages = {
    page("tutorial-below", {238, 74}, "点击进行寻路"),
    page("tutorial-above", {50, 693}, "我们可以去人物界面或铁匠界面进行锻造，点击打开人物界面"),
    page("tutorial-corner", {460, 775}, "离开"),
};

}  // namespace
