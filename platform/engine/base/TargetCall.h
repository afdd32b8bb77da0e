#pragma once

#include <functional>
#include <utility>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"

namespace engine {

/// A function to call later, for a target object. The target isn't kept: once it is gone, the call does
/// nothing. During the call the target is kept, so the function may remove it. Without a target the function
/// always runs.
template <class... Arguments>
class TargetCall {
public:
    using Function = std::function<void(Arguments...)>;

    TargetCall() = default;
    TargetCall(Object* target, Function function)
        : m_target(target), m_hasTarget(target != nullptr), m_function(std::move(function)) {}

    explicit operator bool() const { return m_function && (!m_hasTarget || m_target); }

    void operator()(Arguments... arguments) const {
        if (!*this) return;
        const Ref<Object> held = m_target.get();
        const Function function = m_function;  // the function may replace this TargetCall
        function(arguments...);
    }

private:
    Weak<Object> m_target;
    bool m_hasTarget = false;
    Function m_function;
};

}  // namespace engine
