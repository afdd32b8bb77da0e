/*
 * Loads the title layer from a layout and connects it to the code. The loader makes the layer,
 * which is then asked by name for its members and its button handler. A press goes through
 * onStartClicked to the static callback, which is shared by the layers of this class.
 */
#include "devtools/scene/TestTitleLayer.h"

#include <string_view>

#include "devtools/TestHelper.h"
#include "platform/engine/action/Invocation.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/layout/LayerLoader.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/ColorLayer.h"

namespace {

// Makes the node as a TestTitleLayer, which the cast in createView relies on.
class TitleLoader : public engine::LayerLoader {
    engine::Node* createNode(engine::Node* /*parent*/, engine::LayoutReader* /*reader*/) override {
        return engine::autoreleased(new TestTitleLayer);
    }
};

// Stores the node if its type fits. Otherwise the field becomes null and the mismatch is reported.
// The result is true in both cases, because the name itself was known.
template <class Kind>
bool bind(engine::Weak<Kind>& field, engine::Node* node, const char* name) {
    engine::log("Resolve member variable: %s", name);
    field = dynamic_cast<Kind*>(node);
    if (!field) engine::assertLog("TestTitleLayer: \"%s\" is of another kind in the layout", name);
    return true;
}

}  // namespace

engine::Ref<engine::Invocation> TestTitleLayer::sTestCallback;

TestTitleLayer* TestTitleLayer::createView() {
    return dynamic_cast<TestTitleLayer*>(
        TestHelper::readLayout("test/gui/Published-iOS/TestTitleLayer.paneli", "TestTitleLayer",
                               engine::autoreleased(new TitleLoader), nullptr));
}

bool TestTitleLayer::assignMember(engine::Object* target, const char* name, engine::Node* node) {
    if (target != this) return false;
    if (std::string_view(name) == "title") return bind(m_title, node, name);
    if (std::string_view(name) == "testPanel") return bind(m_testPanel, node, name);
    return false;
}

engine::ControlHandler TestTitleLayer::resolveControl(engine::Object* target, const char* name) {
    engine::log("Resolve button: %s", name);
    // An empty handler means that the name or the target isn't known here.
    if (target != this || std::string_view(name) != "testButtonPressed") return {};
    return [this](engine::Object* sender, engine::ControlEvent) { onStartClicked(sender); };
}

void TestTitleLayer::onStartClicked(engine::Object* sender) {
    // Looked up at each press, so a callback set after loading works too.
    if (sTestCallback) sTestCallback->invoke(sender);
}
