#pragma once

#include <functional>

#include "platform/engine/base/TargetCall.h"
#include "platform/engine/input/Pressable.h"

namespace engine {

/// Something to press in a menu. Its kinds differ in what they show.
class MenuItem : public Pressable {
public:
    using Handler = std::function<void(Object* item)>;

    void setHandler(Object* target, Handler handler);  ///< The target isn't kept, and silent once it is gone.

protected:
    MenuItem();

    bool canAnswer() const override;
    void pressFired() override;

private:
    TargetCall<Object*> m_handler;
};

}  // namespace engine
