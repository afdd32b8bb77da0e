#pragma once

#include <functional>

#include "platform/engine/action/IntervalAction.h"
#include "platform/engine/base/Ref.h"

namespace engine {

/// Calls a function when its turn in a sequence comes. The action keeps its target. When the action is
/// deleted, the target still lives until the end of that frame.
class Call : public ActionOf<Call> {
public:
    static Call* create(Object* target, std::function<void()> function);
    ~Call() override;
    IntervalAction* reverse() const override { return clone(); }
    void execute() const;  ///< Calls the function now, on any thread.
    void update(float) override { execute(); }

private:
    Ref<Object> m_target;
    std::function<void()> m_function;
};

}  // namespace engine
