#pragma once

#include <functional>
#include <utility>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"

namespace engine {

/// A function to call later, on behalf of a target that isn't kept: once the target is gone the call does
/// nothing. During the call it is held, so it may let go of itself. Without a target the function always
/// runs.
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
        const Function function = m_function;  // the call may replace this very one
        function(arguments...);
    }

private:
    Weak<Object> m_target;
    bool m_hasTarget = false;
    Function m_function;
};

}  // namespace engine
