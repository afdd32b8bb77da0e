#pragma once

#include <functional>
#include <map>
#include <string>

#include "platform/engine/base/Log.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/layout/LayerLoader.h"
#include "platform/engine/layout/MemberAssigner.h"
#include "platform/engine/layout/SelectorResolver.h"
#include "platform/engine/tree/Layer.h"

/// A view with its own layout file. It finds the nodes of the layout by their names.
class SampleView : public engine::Layer, public engine::MemberAssigner, public engine::SelectorResolver {
public:
    bool assignMember(engine::Object* target, const char* name, engine::Node* node) override;
    engine::ControlHandler resolveControl(engine::Object* target, const char* name) override;

    /// A scene with the view in it; an empty one for null.
    static engine::Scene* sceneOf(SampleView* view);

protected:
    /// A View with the nodes of its layout file; null when that is missing or refused.
    template <class View>
    static View* read(const std::string& layout) {
        class Loader : public engine::LayerLoader {
            engine::Node* createNode(engine::Node*, engine::LayoutReader*) override {
                return engine::createWithInit<View>();
            }
        };
        return dynamic_cast<View*>(read(layout, engine::autoreleased(new Loader)));
    }
    static std::string pathOf(const std::string& picture);

    /// For the constructor: what a button of the layout does.
    void onPress(const std::string& name, std::function<void()> handler) { m_handlers[name] = handler; }

    /// The node that has this name in the layout. When there is none of this kind, it returns a new one that
    /// isn't shown.
    template <class Kind>
    Kind* member(const std::string& name) {
        if (auto* node = dynamic_cast<Kind*>(m_members[name].get())) return node;
        engine::log("[Error]SampleView::member, not in the layout: %s", name.c_str());
        return engine::createWithInit<Kind>();
    }

    static void fadeTo(SampleView* view);

private:
    static engine::Node* read(const std::string& layout, engine::NodeLoader* loader);

    std::map<std::string, engine::Weak<engine::Node>> m_members;
    std::map<std::string, std::function<void()>> m_handlers;
};
