#include "devtools/widget/TitleTest.h"

#include "devtools/scene/TestTitleLayer.h"
#include "platform/engine/action/Invocation.h"

TitleTest::TitleTest()
    : m_callback(engine::Invocation::create(this, [this](engine::Object* sender) {
          onShowClicked(sender, engine::ControlEvent::TouchUpInside);
      })) {
    TestTitleLayer::sTestCallback = m_callback;
    if (TestTitleLayer* title = TestTitleLayer::createView()) addChild(title);
}

TitleTest::~TitleTest() {
    // The next scene is made before this one is destroyed, and may have set its own callback.
    if (TestTitleLayer::sTestCallback == m_callback) TestTitleLayer::sTestCallback = nullptr;
}
