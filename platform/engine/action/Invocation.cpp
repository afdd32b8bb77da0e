/*
 * Keeps a function together with its target so that it can be called later, with a sender chosen
 * then.
 */
#include "platform/engine/action/Invocation.h"

namespace engine {

Invocation* Invocation::create(Object* target, std::function<void(Object* sender)> function) {
    auto* invocation = new Invocation;
    if (target) invocation->m_call = {target, std::move(function)};
    return autoreleased(invocation);
}

void Invocation::invoke(Object* sender) const {
    m_call(sender);
}

}  // namespace engine
