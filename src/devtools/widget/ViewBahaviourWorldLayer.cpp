/*
 * Fills a gradient layer with four buttons that log their press, three of which also open a view
 * as a child of the layer. The constructor hands each button its action through one helper.
 * Touches that reach the layer itself are logged too, so the log shows whether an open view lets
 * them through.
 */
#include "devtools/widget/ViewBahaviourWorldLayer.h"

#include "devtools/widget/RandomColors.h"
#include "game/view/login/TAVRegionListPopupView.h"
#include "game/view/popup/Popups.h"
#include "game/view/story/PanelBasicDialog.h"
#include "game/view/widget/Buttons.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Button.h"

ViewBahaviourWorldLayer::ViewBahaviourWorldLayer() {
    setStart(RandomColors::color());
    setEnd(RandomColors::color());
    // The buttons are 60 wide and stand 100 apart, which leaves gaps of 40 between them.
    addButton("FullView", 50, [this] { showFullView(); });
    addButton("PopupView", 150, [this] { showPopupView(); });
    addButton("BaseView", 250, [this] { showBaseView(); });
    addButton("ScrollView", 350, [] {});
}

void ViewBahaviourWorldLayer::addButton(const std::string& name, float x,
                                        const std::function<void()>& action) {
    constexpr engine::Size kSize{60, 60};
    constexpr float kY = 100;
    // Captures copies, since name and action are references to arguments that are gone by the time
    // the button is pressed.
    const auto press = [name, action](engine::Object*, engine::ControlEvent) {
        engine::log("%s is pressed", name.c_str());
        action();
    };
    engine::Button* button = Buttons::createButton(name, TAVTextSize::Normal, kSize, this, press);
    button->setPosition(x, kY);
    addChild(button);
}

void ViewBahaviourWorldLayer::showFullView() {
    addChild(
        Popups::showFullView("Full View Title", Popups::kHasCloseButton, TAVBasePopupView::HAS_MONEY_BAR));
}

void ViewBahaviourWorldLayer::showPopupView() {
    auto* view = engine::autoreleased(new TAVRegionListPopupView);
    view->setTouchEnabled(true);
    addChild(view);
}

void ViewBahaviourWorldLayer::showBaseView() {
    PanelBasicDialog* dialog = PanelBasicDialog::createView();
    // Without a dialog, the press leaves nothing but its log line.
    if (!dialog) return;
    dialog->setNPCName("NPC name");
    dialog->setMessage("NPC Message");
    dialog->setReplyMessage("Replay Message");
    dialog->setOnOptionAction({this, [](engine::Node*, void*) { engine::log("On Reply!"); }});
    dialog->setTouchEnabled(true);
    addChild(dialog);
}

// Accepts each touch wherever it lands, since the layer stands for the whole world.
bool ViewBahaviourWorldLayer::onTouchBegan(engine::Touch* /*touch*/) {
    engine::log("World Level touch began");
    return true;
}

void ViewBahaviourWorldLayer::onTouchEnded(engine::Touch* /*touch*/) {
    engine::log("World Level touch end");
}
