/*
 * Each function calls one static method of a Java helper class through JNI: `helperMethod` looks
 * it up by name and signature, and the caller turns the result into a C++ type. Nothing is kept
 * here between calls.
 */
#include "engine/phone/QVAndroidUtil.h"

#include "platform/engine/phone/Jni.h"

using engine::Jni;

namespace {

// `signature` is in JNI form and must match the Java method exactly: "()J" takes nothing and
// returns a long.
engine::StaticMethod helperMethod(const char* name, const char* signature) {
    return Jni::find("com.tav.TAVHelper", name, signature);
}

std::string textFrom(const char* getter) {
    return Jni::toText(Jni::callObject(helperMethod(getter, "()Ljava/lang/String;")));
}

}  // namespace

std::string QVAndroidUtil::getSDRootPath() {
    return textFrom("getSdCardRoot");
}

std::string QVAndroidUtil::getHandset() {
    return textFrom("getHandset");
}

std::string QVAndroidUtil::getIMEI() {
    return textFrom("getIMEI");
}

int64_t QVAndroidUtil::getFreeSpace() {
    return Jni::callLong(helperMethod("getFreeSpace", "()J"));
}

void QVAndroidUtil::openURL(const std::string& url) {
    Jni::callVoid(helperMethod("openURL", "(Ljava/lang/String;)V"), {url});
}

void QVAndroidUtil::exitApp() {
    Jni::callVoid(helperMethod("exitApp", "()V"));
}

void QVAndroidUtil::initPanelFilePathMap() {
    Jni::callVoid(helperMethod("initPanelFilePathMap", "()V"));
}

std::string QVAndroidUtil::getPanelFilePath(const std::string& name) {
    const auto method = helperMethod("getPanelFilePath", "(Ljava/lang/String;)Ljava/lang/String;");
    return Jni::toText(Jni::callObject(method, {name}));
}
