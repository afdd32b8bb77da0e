/*
 * Creates autoreleased key listeners, with onReleased still unset.
 */
#include "platform/engine/input/KeyListener.h"

namespace engine {

KeyListener* KeyListener::create() {
    return autoreleased(new KeyListener);
}

}  // namespace engine
