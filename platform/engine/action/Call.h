#pragma once

#include <functional>

#include "platform/engine/action/IntervalAction.h"
#include "platform/engine/base/Ref.h"

namespace engine {

/// Calls a function at its moment of a sequence. It keeps the target, until the end of the frame in which it
/// goes itself.
class Call : public ActionOf<Call> {
public:
    static Call* create(Object* target, std::function<void()> function);
    ~Call() override;
    IntervalAction* reverse() const override { return clone(); }
    void execute() const;  ///< Calls by hand, on any thread.
    void update(float) override { execute(); }

private:
    Ref<Object> m_target;
    std::function<void()> m_function;
};

}  // namespace engine
