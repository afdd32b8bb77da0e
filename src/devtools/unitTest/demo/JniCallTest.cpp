#include <UnitTest++/UnitTest++.h>

#include "engine/util/QVLogger.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/phone/Jni.h"

using engine::Jni;
using engine::log;
using engine::StaticMethod;

// Calls into Java, with static methods that only exist for this test.
SUITE(JniCall) {
    StaticMethod findMethod(const char* name, const char* signature) {
        StaticMethod method = Jni::find("com.tav.TAVTest", name, signature);
        if (!method) log("Cannot find the Android method %s", name);
        return method;
    }

    void logAnswer(const char* name, const char* before, const char* after) {
        if (const StaticMethod method = findMethod(name, "()Ljava/lang/String;"))
            log("%s%s%s", before, Jni::toText(Jni::callObject(method)).c_str(), after);
    }

    TEST(HelloString) {
        QVLogger::error("%s", "Hello This is Android Platform");
    }

    TEST(VoidMethod) {
        log("Access Void Method");
        if (const StaticMethod method = findMethod("testLog", "()V")) Jni::callVoid(method);
    }

    TEST(GetString) {
        log("GetString");
        logAnswer("testGetString", "callback: ", "");
    }

    TEST(GetEnvSdcard) {
        log("GetEnvSdcard");
        logAnswer("getSdCardRoot", "sdcard root=[", "]");
    }
}
