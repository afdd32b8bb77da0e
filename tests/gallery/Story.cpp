/*
 * Shows the popup of story pages for four missions, once as it opens and once after an entry was
 * pressed, with three seconds for it to play.
 */
#include "game/view/mission/TAVMissionAniPopupView.h"
#include "game/view/popup/Popups.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/Press.h"

namespace {

void openPages(engine::Scene* /*stage*/) {
    TAVMissionAniPopupView* pages = TAVMissionAniPopupView::create();
    pages->updatePlayerList({215, 216, 214, 218});
    Popups::open(pages);
}

const GalleryPages kPages = {
    {"story-pages", openPages},
    {"story-pages-playing",
     [](engine::Scene* stage) {
         openPages(stage);
         pressWhatSays("穗安爷爷");
     },
     3},
};

}  // namespace
