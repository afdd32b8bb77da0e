#pragma once

#include <array>
#include <functional>
#include <string>
#include <type_traits>
#include <vector>

#include "platform/engine/base/Weak.h"
#include "platform/engine/control/Control.h"
#include "platform/engine/tree/Node.h"

/// Connects one name of a layout file with a view: an element with a field, or a button with a function.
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
    /// Only for `member`: sets the field. When the element has another type than the field, it sets null and
    /// returns false.
    std::function<bool(View& view, engine::Node* node)> assign;
    /// Only for `handler`: calls the function.
    std::function<void(View& view, engine::Object* sender, engine::ControlEvent event)> call;
};

namespace layoutBinding {

template <class Owner, class Kind>
struct Member {
    std::string name;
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
    std::string name;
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
    std::string name;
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
    std::string name;
    void (*function)();

    template <class View>
    operator LayoutBinding<View>() const {
        return {
            name, {}, [function = function](View&, engine::Object*, engine::ControlEvent) { function(); }};
    }
};

template <class Owner, class Value>
struct HandlerOfSeveral {
    std::string name;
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

/// Puts an element of the layout into a field of the view. The field turns null when the element goes.
template <class Owner, class Kind>
layoutBinding::Member<Owner, Kind> member(const char* name, engine::Weak<Kind> Owner::*field) {
    return {name, field};
}

/// Puts an element into an array of the view, at this index.
template <class Owner, class Kind, size_t COUNT>
layoutBinding::OneOfSeveral<Owner, Kind, COUNT> member(const char* name,
                                                       std::array<engine::Weak<Kind>, COUNT> Owner::*fields,
                                                       size_t index) {
    return {name, fields, index};
}

/// The pattern "icon%d" and 2 give "icon2".
inline std::string numberedName(std::string pattern, size_t number) {
    return pattern.replace(pattern.find("%d"), 2, std::to_string(number));
}

/// Fills a whole array of the view: "icon%d" and 1 stand for "icon1", "icon2" and so on.
template <class Owner, class Kind, size_t COUNT>
auto members(const char* pattern, size_t first, std::array<engine::Weak<Kind>, COUNT> Owner::*fields) {
    std::vector<layoutBinding::OneOfSeveral<Owner, Kind, COUNT>> all;
    for (size_t i = 0; i < COUNT; i++) all.push_back({numberedName(pattern, first + i), fields, i});
    return all;
}

/// A function of the view that a button calls. It takes nothing, the sender, or the sender and the event.
template <class Owner, class... Arguments>
layoutBinding::Handler<Owner, Arguments...> handler(const char* name,
                                                    void (Owner::*operation)(Arguments...)) {
    return {name, operation};
}

/// A function that a button calls and that doesn't need the view, such as one that opens another view.
inline layoutBinding::Function handler(const char* name, void (*function)()) {
    return {name, function};
}

/// For several buttons that call the same function: it gets the value of the button that was pressed.
template <class Owner, class Value>
layoutBinding::HandlerOfSeveral<Owner, Value> handler(const char* name, void (Owner::*operation)(Value),
                                                      std::type_identity_t<Value> value) {
    return {name, operation, value};
}

/// The same for buttons with numbered names: "onIcon%dPressed", 1 and 12 stand for "onIcon1Pressed" to
/// "onIcon12Pressed". The function gets 0 for the first one, 1 for the next, and so on.
template <class Owner, class Value>
auto handlers(const char* pattern, size_t first, size_t last, void (Owner::*operation)(Value)) {
    std::vector<layoutBinding::HandlerOfSeveral<Owner, Value>> all;
    for (size_t i = first; i <= last; i++)
        all.push_back({numberedName(pattern, i), operation, static_cast<Value>(i - first)});
    return all;
}

/// The same for a function that takes the sender.
template <class Owner>
auto handlers(const char* pattern, size_t first, size_t last, void (Owner::*operation)(engine::Object*)) {
    std::vector<layoutBinding::Handler<Owner, engine::Object*>> all;
    for (size_t i = first; i <= last; i++) all.push_back({numberedName(pattern, i), operation});
    return all;
}

/// Every view that has bindings, so that its layout can be checked against them.
class LayoutCheck {
public:
    /// Returns the differences between a view and its layout file.
    using Check = std::function<std::vector<std::string>()>;

    static std::vector<Check>& all() {
        static std::vector<Check> checks;
        return checks;
    }
};

template <class View>
class LayoutBindings {
public:
    /// Takes single bindings, and lists of them, such as those that several views share.
    template <class... Bindings>
    LayoutBindings(const Bindings&... bindings) {
        (add(bindings), ...);
        LayoutCheck::all().push_back([] { return View::checkLayout(); });
    }

    const LayoutBinding<View>* find(const char* name) const {
        for (const LayoutBinding<View>& binding : m_bindings) {
            if (binding.name == name) return &binding;
        }
        return nullptr;
    }
    const std::vector<LayoutBinding<View>>& all() const { return m_bindings; }

private:
    void add(const LayoutBinding<View>& binding) { m_bindings.push_back(binding); }
    template <class Binding>
    void add(const std::vector<Binding>& bindings) {
        for (const Binding& binding : bindings) add(binding);
    }

    std::vector<LayoutBinding<View>> m_bindings;
};
