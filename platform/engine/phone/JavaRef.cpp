#include "platform/engine/phone/JavaRef.h"

#include "platform/engine/phone/Jni.h"

namespace engine {

JavaRef::~JavaRef() {
    if (m_object) Jni::env()->DeleteLocalRef(m_object);
}

}  // namespace engine
