#include "platform/engine/action/Invocation.h"

#include "platform/engine/base/Ref.h"

namespace engine {

Invocation* Invocation::create(Object* target, std::function<void(Object* sender)> function) {
    auto* invocation = new Invocation;
    invocation->m_target = target;
    invocation->m_function = std::move(function);
    return autoreleased(invocation);
}

void Invocation::invoke(Object* sender) const {
    const Ref<Object> target = m_target.get();
    if (target && m_function) m_function(sender);
}

}  // namespace engine
