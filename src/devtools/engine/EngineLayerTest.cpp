/*
 * Shows a coloured layer, or a ScrollLayer with three pages: a picture and two of the game's
 * popups. The helpers at the top make the pages, and testScrollLayer() puts them together, sizes
 * the whole and turns to the popup in the middle.
 */
#include "devtools/engine/EngineLayerTest.h"

#include "game/view/mission/TAVMissionInfoPopupView.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "libs/uiExtension/ScrollLayer.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/tree/ColorLayer.h"

using engine::ColorLayer;

namespace {

/// Makes a popup that can be a page: it lets swipes through.
template <class Popup>
Popup* createPopupPage() {
    Popup* popup = Popup::create();
    // A popup that could not be created is passed on as null, without a touch of its frame.
    if (popup) popup->getFrame()->setTouchSwallows(false);
    return popup;
}

// The red layer is the page itself. If the picture can't be loaded, the page is still there, just
// without it.
engine::Layer* createPicturePage() {
    ColorLayer* page = ColorLayer::create({100, 0, 0, 255}, 300, 300);
    if (engine::Sprite* picture = engine::Sprite::create("test/bg_battle3.png")) {
        picture->setPosition(240, 400);
        picture->setScale(0.9F);
        page->addChild(picture);
    }
    return page;
}

}  // namespace

EngineLayerTest::EngineLayerTest() {
    createDisplayLayer();
    createTestMenu({
        {"ColorLayer", [this] { testColorLayer(); }},
        {"ScrollLayer", [this] { testScrollLayer(); }},
    });
}

void EngineLayerTest::testColorLayer() {
    ColorLayer* layer = ColorLayer::create({220, 110, 100, 255}, 480, 480);
    layer->setPosition(30, 30);
    addChildToDisplay(layer);
}

void EngineLayerTest::testScrollLayer() {
    // The order of the addPage() calls decides this number: the picture is page 0, so the confirm
    // popup is page 1.
    constexpr unsigned kConfirmPage = 1;
    ScrollLayer* pages = ScrollLayer::create();
    pages->addPage(createPicturePage());
    pages->addPage(createPopupPage<TAVConfirmPopupView>());
    pages->addPage(createPopupPage<TAVMissionInfoPopupView>());
    pages->setTouchEnabled(true);
    pages->setContentSize({480, 800});
    // Comes after the pages and the content size have been set, and before a page is chosen.
    pages->updatePages();
    addChild(pages);
    pages->moveToPage(kConfirmPage);
}
