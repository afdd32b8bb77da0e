#pragma once

#include <functional>

#include "platform/engine/base/TargetCall.h"

namespace engine {

/// A handler to keep and call later. Its target isn't kept: once it is gone the call does nothing.
class Invocation : public Object {
public:
    static Invocation* create(Object* target, std::function<void(Object* sender)> function);
    void invoke(Object* sender) const;

private:
    TargetCall<Object*> m_call;
};

}  // namespace engine
