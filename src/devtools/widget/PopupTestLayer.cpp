/*
 * Answers the layout reader's questions about names: it logs each one and connects a single
 * button, which closes the popup.
 */
#include "devtools/widget/PopupTestLayer.h"

#include <string_view>

#include "platform/engine/base/Log.h"

bool PopupTestLayer::assignMember(engine::Object* /*target*/, const char* name, engine::Node* /*node*/) {
    engine::log("PopupTestLayer: member %s", name);
    // False for each name: this layer keeps no member.
    return false;
}

engine::ControlHandler PopupTestLayer::resolveControl(engine::Object* target, const char* name) {
    engine::log("PopupTestLayer: control %s", name);
    // The string_view compares the characters; comparing the bare pointers would not.
    if (target != this || std::string_view(name) != "popupButtonPressed") return {};
    return [this](engine::Object*, engine::ControlEvent) { removeFromParent(); };
}
