#pragma once

#include <functional>

#include "platform/engine/base/TargetCall.h"
#include "platform/engine/input/Pressable.h"

namespace engine {

/// An item that can be pressed in a menu. Its subclasses differ in what they show.
class MenuItem : public Pressable {
public:
    using Handler = std::function<void(Object* item)>;

    /// The target isn't kept; once it is gone, nothing is called.
    void setHandler(Object* target, Handler handler);

protected:
    MenuItem();

    bool canAnswer() const override;
    void pressFired() override;

private:
    TargetCall<Object*> m_handler;
};

}  // namespace engine
