/*
 * Creates autoreleased touch listeners that swallow as asked, with their handlers still unset.
 */
#include "platform/engine/input/TouchListener.h"

namespace engine {

TouchListener* TouchListener::create(bool swallow) {
    auto* listener = new TouchListener;
    listener->setSwallows(swallow);
    return autoreleased(listener);
}

}  // namespace engine
