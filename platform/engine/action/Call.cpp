#include "platform/engine/action/Call.h"

namespace engine {

Call* Call::create(Object* target, std::function<void()> function) {
    Call* call = make(0);
    call->m_target = target;
    call->m_function = std::move(function);
    return call;
}

void Call::execute() const {
    if (m_function) m_function();
}

}  // namespace engine
