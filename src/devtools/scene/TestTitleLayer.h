#pragma once

#include "platform/engine/base/Weak.h"
#include "platform/engine/layout/MemberAssigner.h"
#include "platform/engine/layout/SelectorResolver.h"
#include "platform/engine/tree/Layer.h"

namespace engine {
class ColorLayer;
class Invocation;
class Label;
}  // namespace engine

/// A title and a button. The scene that shows it decides what the button does.
class TestTitleLayer : public engine::Layer, public engine::MemberAssigner, public engine::SelectorResolver {
public:
    static engine::Ref<engine::Invocation> sTestCallback;  ///< Called by the button; none at first.

    static TestTitleLayer* createView();  ///< Null when the layout is missing.

    bool assignMember(engine::Object* target, const char* name, engine::Node* node) override;
    engine::ControlHandler resolveControl(engine::Object* target, const char* name) override;

    void onStartClicked(engine::Object* sender);

private:
    engine::Weak<engine::Label> m_title;
    engine::Weak<engine::ColorLayer> m_testPanel;
};
