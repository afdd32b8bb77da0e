/*
 * Collects the names and element classes that a layout view reports while it is read, and prints
 * them as C++ lines to paste into the view. Members and selectors are stored apart, as they need
 * different declarations and bindings. The class name must be set before printing, since the
 * binding lines are built with it.
 */
#include "game/view/PanelInitHelper.h"

#include <cstdio>

#include "platform/engine/control/Button.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/DigitLabel.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/ColorLayer.h"
#include "platform/engine/tree/GradientLayer.h"

namespace {

template <class Kind>
bool is(const engine::Node* node) {
    return dynamic_cast<const Kind*>(node) != nullptr;
}

/// Checks for a derived class before its base.
const char* classOf(const engine::Node* node) {
    // The first match wins: with Label asked first, a DigitLabel would be drafted as a plain
    // Label.
    if (is<engine::DigitLabel>(node)) return "DigitLabel";
    if (is<engine::Label>(node)) return "Label";
    if (is<engine::NineSliceSprite>(node)) return "NineSliceSprite";
    if (is<engine::Sprite>(node)) return "Sprite";
    if (is<engine::ScrollView>(node)) return "ScrollView";
    if (is<engine::Button>(node)) return "Button";
    if (is<engine::GradientLayer>(node)) return "GradientLayer";
    if (is<engine::ColorLayer>(node)) return "ColorLayer";
    if (is<engine::Layer>(node)) return "Layer";
    return "Node";
}

}  // namespace

PanelInitHelper* PanelInitHelper::instance() {
    static PanelInitHelper helper;
    return &helper;
}

void PanelInitHelper::addMemberVar(const engine::Node* node, const std::string& name) {
    // A null node has no class to name and is left out. A repeated name takes the class of its
    // latest node.
    if (node) m_members[name] = classOf(node);
}

void PanelInitHelper::addSelector(const std::string& name) {
    // Selectors keep the order of their reports, while the map sorts members by name.
    m_selectors.push_back(name);
}

void PanelInitHelper::clear() {
    // The class name goes too, so it must be set again before the next print.
    m_className.clear();
    m_members.clear();
    m_selectors.clear();
}

// For a Label named "title" in PanelConfirm, the first loop prints a Weak field m_title and the
// second a binding to &PanelConfirm::m_title. The class name is m_className even when the caller
// passes members of its own.
void PanelInitHelper::printPanelMemberVar(const Members& members) const {
    for (const auto& [name, kind] : members) {
        std::printf("    engine::Weak<engine::%s> m_%s;\n", kind.c_str(), name.c_str());
    }
    std::puts("");
    for (const auto& [name, kind] : members) {
        std::printf("    member(\"%s\", &%s::m_%s),\n", name.c_str(), m_className.c_str(), name.c_str());
    }
    std::puts("");
}

void PanelInitHelper::printPanelSelector(const std::string& className,
                                         const std::vector<std::string>& selectors) const {
    const char* view = className.c_str();
    // Each pass prints one block for one place: declarations, empty bodies, then bindings.
    for (const std::string& name : selectors) std::printf("    void %s();\n", name.c_str());
    std::puts("");
    for (const std::string& name : selectors) std::printf("void %s::%s() {}\n\n", view, name.c_str());
    for (const std::string& name : selectors) {
        std::printf("    handler(\"%s\", &%s::%s),\n", name.c_str(), view, name.c_str());
    }
    std::puts("");
}
