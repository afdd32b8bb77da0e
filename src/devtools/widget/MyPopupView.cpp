/*
 * Logs the size of the popup's content layer and adds one label to it.
 */
#include "devtools/widget/MyPopupView.h"

#include "platform/engine/base/Log.h"
#include "platform/engine/text/Label.h"

MyPopupView::MyPopupView() {
    const engine::Size size = getContentLayer()->contentSize();
    engine::log("contentSize=%fx%f", size.width, size.height);
    engine::Label* label = engine::Label::create("测试Popup!!", "Arial", 30);
    label->setAlign(engine::HAlign::Centre, engine::VAlign::Centre);
    // Half the width and y 0: in content 400 wide the label goes to (200, 0).
    label->setPosition(size.width / 2, 0);
    getContentLayer()->addChild(label);
}
