#pragma once

#include "devtools/navigator/BaseTest.h"
#include "platform/engine/control/Control.h"

namespace engine {
class Invocation;
}

/// The base of scenes that wait for a press of the button of TestTitleLayer.
class TitleTest : public BaseTest {
public:
    virtual void onShowClicked(engine::Object* sender, engine::ControlEvent event) = 0;

protected:
    TitleTest();
    ~TitleTest() override;

private:
    engine::Ref<engine::Invocation> m_callback;
};
