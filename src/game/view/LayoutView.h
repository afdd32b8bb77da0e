#pragma once

#include <set>
#include <string>
#include <vector>

#include "engine/gui/LayoutBindings.h"
#include "game/view/Layouts.h"
#include "game/view/PanelBase.h"
#include "game/view/PanelInitHelper.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/layout/LayerLoader.h"
#include "platform/engine/text/Label.h"

/// The base of every view that has its own layout file. `View` names the file, here
/// "game/gui/confirm.paneli", and lists its bindings:
///
///     class PanelConfirm : public LayoutView<PanelConfirm> {
///     public:
///         static constexpr const char* LAYOUT = "confirm";
///         static const LayoutBindings<PanelConfirm> s_bindings;
///
/// Views that share fields have a common base class: name it as `Base`.
template <class View, class Base = PanelBase>
class LayoutView : public Base {
public:
    /// Ready to be shown, autoreleased; null when the layout is missing or has another class at its root.
    static View* createView() {
        PanelInitHelper::instance()->clear();  // the helper works for one view at a time
        return dynamic_cast<View*>(
            Layouts::createNodeFromPanel(View::LAYOUT, engine::autoreleased(new Loader)));
    }

    bool assignMember(engine::Object* target, const char* name, engine::Node* node) override {
        if (target != this) return false;
        const LayoutBinding<View>* binding = View::s_bindings.find(name);
        if (!binding || !binding->assign) {
            PanelInitHelper::instance()->addMemberVar(node, name);
            return false;
        }
        if (binding->assign(view(), node)) {
            noteFound(name);
        } else {
            engine::assertLog("%s function:%s line:%d", View::LAYOUT, name, __LINE__);
        }
        return true;
    }

    engine::ControlHandler resolveControl(engine::Object* target, const char* name) override {
        if (target != this) return {};
        const LayoutBinding<View>* binding = View::s_bindings.find(name);
        if (!binding || !binding->call) {
            PanelInitHelper::instance()->addSelector(name);
            return {};
        }
        noteFound(name);
        return [this, binding](engine::Object* sender, engine::ControlEvent event) {
            binding->call(view(), sender, event);
        };
    }

    /// Lists the names that the view binds, but that the layout doesn't have, or has as another kind of
    /// element.
    static std::vector<std::string> checkLayout() {
        std::set<std::string> found;
        s_found = &found;
        const bool isRead = createView() != nullptr;
        s_found = nullptr;

        const std::string file = engine::formatted("%s.paneli", View::LAYOUT);
        if (!isRead) return {file + " can't be read"};
        std::vector<std::string> faults;
        for (const LayoutBinding<View>& binding : View::s_bindings.all()) {
            if (!found.contains(binding.name)) faults.push_back(file + " has no fitting " + binding.name);
        }
        return faults;
    }

private:
    class Loader : public engine::LayerLoader {
        engine::Node* createNode(engine::Node*, engine::LayoutReader*) override {
            return engine::createWithInit<View>();
        }
    };

    View& view() { return static_cast<View&>(*this); }

    static void noteFound(const char* name) {
        if (s_found) s_found->insert(name);
    }

    static inline std::set<std::string>* s_found = nullptr;  // only while the layout is checked
};
