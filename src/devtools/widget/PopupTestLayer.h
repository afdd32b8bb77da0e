/*
 * Declares a layer that is also the target for names found in its layout. The reader asks it for
 * members and control handlers while the popup is being built.
 */
#pragma once

#include "platform/engine/layout/MemberAssigner.h"
#include "platform/engine/layout/SelectorResolver.h"
#include "platform/engine/tree/Layer.h"

/// Takes all touches until its button closes it.
class PopupTestLayer : public engine::Layer, public engine::MemberAssigner, public engine::SelectorResolver {
public:
    static PopupTestLayer* create() { return engine::autoreleased(new PopupTestLayer); }
    // Needed for onTouchBegan() to be called at all.
    PopupTestLayer() { setTouchEnabled(true); }

    // Returning true claims the touch.
    bool onTouchBegan(engine::Touch* /*touch*/) override { return true; }

    bool assignMember(engine::Object* target, const char* name, engine::Node* node) override;
    engine::ControlHandler resolveControl(engine::Object* target, const char* name) override;
};
