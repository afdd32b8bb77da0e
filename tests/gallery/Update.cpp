/*
 * Shows the stages of an update: checking, asking, downloading and unpacking. The first three
 * share the view from addView(), which starts with a text and the versions 357 and 360; unpacking
 * has a view of its own.
 */
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "game/view/update/PanelFullResUnzip.h"
#include "game/view/update/PanelResUpdate.h"
#include "tests/gallery/Gallery.h"

namespace {

PanelResUpdate* addView(engine::Scene* stage, const std::string& text) {
    PanelResUpdate* view = PanelResUpdate::createView();
    view->setName(text);
    view->setVersion(357, 360);
    stage->addChild(view);
    return view;
}

const GalleryPages kPages = {
    {"update-check",
     [](engine::Scene* stage) { addView(stage, "正在检查更新...")->setProgressLayerVisible(false); }},
    {"update-question",
     [](engine::Scene* stage) {
         addView(stage, "正在检查更新...")->setProgressLayerVisible(false);
         // The named constants are negated to say what the popup goes without: no close button and
         // no red. There is no callback either.
         Popups::showConfirm(0, "有新内容需要更新", !Popups::kHasCloseButton, Popups::kTwoButtons,
                             !Popups::kRed, nullptr);
     }},
    {"update-download",
     [](engine::Scene* stage) {
         PanelResUpdate* view = addView(stage, "下载: res_c_patch_357_358.zip");
         // The percentage matches the sizes below: 12.25 of 19.76 is 0.62.
         view->setProgress(62);
         view->setSizeAndSpeed(12.25f, 19.76f, 1480);
     }},
    {"update-unzip", [](engine::Scene* stage) { stage->addChild(PanelFullResUnzip::createView()); }},
};

}  // namespace
