#include <gtest/gtest.h>

#include <future>
#include <thread>

#include "platform/engine/phone/JavaSide.h"
#include "platform/engine/phone/Jni.h"

using namespace engine;

namespace {

/// The game's end of the login: a native method like the exported one of the game library.
std::promise<std::string> g_login;

void onLoginSuccess(JNIEnv* env, jclass, jstring userId, jstring sessionId) {
    EXPECT_EQ(Jni::env(), env) << "a Java thread is attached already";
    g_login.set_value(Jni::toText(userId) + "/" + Jni::toText(sessionId));
}

}  // namespace

TEST(JniThread, AThreadIsAttachedForItsLife) {
    ASSERT_TRUE(JavaSide::start());
    const auto javaThreads = [] {
        StaticMethod count;
        Jni::find("java/lang/Thread", "activeCount", "()I", count);
        return Jni::callInt(count);
    };
    const int before = javaThreads();
    int meanwhile = 0;
    std::thread([&] { meanwhile = javaThreads(); }).join();
    EXPECT_EQ(meanwhile, before + 1);
    EXPECT_EQ(javaThreads(), before);
}

TEST(JniThread, AJavaThreadCallsTheGame) {
    ASSERT_TRUE(JavaSide::start());
    JNIEnv* env = Jni::env();
    const JNINativeMethod login = {const_cast<char*>("onLoginSuccess"),
                                   const_cast<char*>("(Ljava/lang/String;Ljava/lang/String;)V"),
                                   reinterpret_cast<void*>(&onLoginSuccess)};
    env->RegisterNatives(JavaRef(env->FindClass("com/tav/SDKHelper")), &login, 1);
    ASSERT_TRUE(JavaSide::setAnswer("callLogin", "😀 session"));
    StaticMethod callLogin;
    Jni::find("com/tav/SDKHelper", "callLogin", "()V", callLogin);
    Jni::callVoid(callLogin);
    EXPECT_EQ(g_login.get_future().get(), "😀/session");
}
