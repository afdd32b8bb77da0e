#include "platform/engine/action/Call.h"

#include "platform/engine/base/MainThread.h"

namespace engine {

Call* Call::create(Object* target, std::function<void()> function) {
    Call* call = make(0);
    call->m_target = target;
    call->m_function = std::move(function);
    return call;
}

Call::~Call() {
    // A target that nobody else holds may be the view that is stopping this very action.
    if (m_target && isMainThread()) m_target->keepThisFrame();
}

void Call::execute() const {
    if (m_function) m_function();
}

}  // namespace engine
