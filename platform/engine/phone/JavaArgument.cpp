#include "platform/engine/phone/JavaArgument.h"

#include "platform/engine/phone/Jni.h"

namespace engine {

JavaArgument::JavaArgument(const std::string& text) : m_text(Jni::toJava(text)) {
    m_value.l = m_text;
}

}  // namespace engine
