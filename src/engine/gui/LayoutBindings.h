#pragma once

#include <array>
#include <functional>
#include <initializer_list>
#include <string>
#include <type_traits>
#include <utility>
#include <vector>

#include "platform/engine/base/Weak.h"
#include "platform/engine/control/Control.h"
#include "platform/engine/tree/Node.h"

/// Ties one name of a layout file to a view: an element to a field, or what a button does to an operation.
///
/// A view lists what its layout binds, once, in its .cpp:
///
///     const LayoutBindings<PanelConfirm> PanelConfirm::s_bindings = {
///         member("infoLabel", &PanelConfirm::m_infoLabel),
///         handler("cancelPressed", &PanelConfirm::onCancelPressed),
///     };
template <class View>
struct LayoutBinding {
    std::string name;
    /// Of a member: false when the element is of another kind than the field; the field is null then.
    std::function<bool(View& view, engine::Node* node)> assign;
    /// Of a handler.
    std::function<void(View& view, engine::Object* sender, engine::ControlEvent event)> call;
};

namespace layoutBinding {

template <class Owner, class Kind>
struct Member {
    const char* name;
    engine::Weak<Kind> Owner::*field;

    template <class View>
    operator LayoutBinding<View>() const {
        return {name,
                [field = field](View& view, engine::Node* node) {
                    auto* element = dynamic_cast<Kind*>(node);
                    view.*field = element;
                    return element != nullptr;
                },
                {}};
    }
};

template <class Owner, class Kind, size_t COUNT>
struct OneOfSeveral {
    const char* name;
    std::array<engine::Weak<Kind>, COUNT> Owner::*fields;
    size_t index;

    template <class View>
    operator LayoutBinding<View>() const {
        return {name,
                [fields = fields, index = index](View& view, engine::Node* node) {
                    auto* element = dynamic_cast<Kind*>(node);
                    (view.*fields).at(index) = element;
                    return element != nullptr;
                },
                {}};
    }
};

template <class Owner, class... Arguments>
struct Handler {
    const char* name;
    void (Owner::*operation)(Arguments...);

    template <class View>
    operator LayoutBinding<View>() const {
        return {name,
                {},
                [operation = operation](View& view, engine::Object* sender, engine::ControlEvent event) {
                    if constexpr (sizeof...(Arguments) == 0) {
                        (view.*operation)();
                    } else if constexpr (sizeof...(Arguments) == 1) {
                        (view.*operation)(sender);
                    } else {
                        (view.*operation)(sender, event);
                    }
                }};
    }
};

struct Function {
    const char* name;
    void (*function)();

    template <class View>
    operator LayoutBinding<View>() const {
        return {
            name, {}, [function = function](View&, engine::Object*, engine::ControlEvent) { function(); }};
    }
};

template <class Owner, class Value>
struct HandlerOfSeveral {
    const char* name;
    void (Owner::*operation)(Value);
    Value value;

    template <class View>
    operator LayoutBinding<View>() const {
        return {name,
                {},
                [operation = operation, value = value](View& view, engine::Object*, engine::ControlEvent) {
                    (view.*operation)(value);
                }};
    }
};

}  // namespace layoutBinding

/// An element of the layout, known to the view by a field that turns null when the element goes.
template <class Owner, class Kind>
layoutBinding::Member<Owner, Kind> member(const char* name, engine::Weak<Kind> Owner::*field) {
    return {name, field};
}

/// One of several elements that the view keeps side by side: the index counts from 0.
template <class Owner, class Kind, size_t COUNT>
layoutBinding::OneOfSeveral<Owner, Kind, COUNT> member(const char* name,
                                                       std::array<engine::Weak<Kind>, COUNT> Owner::*fields,
                                                       size_t index) {
    return {name, fields, index};
}

/// What a button does: an operation without arguments, or with the sender, or with the sender and the event.
template <class Owner, class... Arguments>
layoutBinding::Handler<Owner, Arguments...> handler(const char* name,
                                                    void (Owner::*operation)(Arguments...)) {
    return {name, operation};
}

/// What a button does that needs nothing of its view, such as to open another one.
inline layoutBinding::Function handler(const char* name, void (*function)()) {
    return {name, function};
}

/// What one of several buttons does that are alike: the operation gets this value from it.
template <class Owner, class Value>
layoutBinding::HandlerOfSeveral<Owner, Value> handler(const char* name, void (Owner::*operation)(Value),
                                                      std::type_identity_t<Value> value) {
    return {name, operation, value};
}

/// Every view that has bindings, so that its layout can be checked against them.
class LayoutCheck {
public:
    /// What is wrong with a view and its layout file; nothing when both agree.
    using Check = std::function<std::vector<std::string>()>;

    static std::vector<Check>& all() {
        static std::vector<Check> checks;
        return checks;
    }
};

template <class View>
class LayoutBindings {
public:
    LayoutBindings(std::initializer_list<LayoutBinding<View>> bindings)
        : LayoutBindings(std::vector<LayoutBinding<View>>(bindings)) {}
    explicit LayoutBindings(std::vector<LayoutBinding<View>> bindings) : m_bindings(std::move(bindings)) {
        LayoutCheck::all().push_back([] { return View::checkLayout(); });
    }
    /// With those that the view has in common with others.
    LayoutBindings(const std::vector<LayoutBinding<View>>& common,
                   std::initializer_list<LayoutBinding<View>> own)
        : LayoutBindings(own) {
        m_bindings.insert(m_bindings.end(), common.begin(), common.end());
    }

    const LayoutBinding<View>* find(const char* name) const {
        for (const LayoutBinding<View>& binding : m_bindings) {
            if (binding.name == name) return &binding;
        }
        return nullptr;
    }
    const std::vector<LayoutBinding<View>>& all() const { return m_bindings; }

private:
    std::vector<LayoutBinding<View>> m_bindings;
};
