#include "platform/engine/phone/Jni.h"

#include <gmock/gmock.h>

#include <future>
#include <thread>

#include "platform/engine/phone/JavaSide.h"
#include "platform/engine/testing/LogCapture.h"

using namespace engine;
using testing::ElementsAre;

namespace {

constexpr const char* kTakesText = "(Ljava/lang/String;)V";
constexpr const char* kGivesText = "()Ljava/lang/String;";

/// The game's end of the login: a native method like the exported one of the game library.
std::promise<std::string> g_login;

void onLoginSuccess(JNIEnv* env, jclass, jstring userId, jstring sessionId) {
    EXPECT_EQ(Jni::env(), env) << "a Java thread is attached already";
    g_login.set_value(Jni::toText(userId) + "/" + Jni::toText(sessionId));
}

class JniTest : public testing::Test {
protected:
    static void SetUpTestSuite() { ASSERT_TRUE(JavaSide::start()); }

    void SetUp() override {
        JavaSide::resetAnswers();
        JavaSide::forgetCalls();
    }

    StaticMethod m_method;
};

}  // namespace

TEST_F(JniTest, AMissingClassOrMethodLeavesJavaUsable) {
    EXPECT_FALSE(Jni::find("com/tav/Nobody", "testLog", "()V", m_method));
    EXPECT_FALSE(Jni::find("com/tav/TAVTest", "nothing", "()V", m_method));
    EXPECT_FALSE(Jni::find("com/tav/TAVTest", "testGetString", "()V", m_method));
    Jni::callVoid(m_method);
    EXPECT_EQ(Jni::callInt(m_method), 0);
    EXPECT_EQ(Jni::toText(Jni::callObject(m_method)), "");

    ASSERT_TRUE(Jni::find("com.tav.TAVTest", "testGetString", kGivesText, m_method));
    EXPECT_EQ(Jni::toText(Jni::callObject(m_method)), "Hello from Java");
}

TEST_F(JniTest, WithoutAVmNothingIsFound) {
    JavaVM* vm = Jni::vm();
    Jni::setVm(nullptr);
    EXPECT_FALSE(Jni::find("com/tav/TAVTest", "testLog", "()V", m_method));
    EXPECT_EQ(Jni::callLong(m_method), 0);
    EXPECT_THAT(JavaSide::calls(), ElementsAre());
    Jni::setVm(vm);
}

TEST_F(JniTest, TextsKeepEveryCharacterOnTheRoadThroughJava) {
    const std::string text = "a😀z 钻石";
    ASSERT_TRUE(JavaSide::setAnswer("getHandset", text));
    Jni::find("com.tav.TAVHelper", "getHandset", kGivesText, m_method);
    EXPECT_EQ(Jni::toText(Jni::callObject(m_method)), text);

    Jni::find("com/tav/SDKHelper", "submitUserInfo", kTakesText, m_method);
    Jni::callVoid(m_method, {text});
    EXPECT_THAT(JavaSide::calls(),
                ElementsAre("TAVHelper.getHandset()", "SDKHelper.submitUserInfo(" + text + ")"));
}

TEST_F(JniTest, AJavaExceptionIsLoggedAndTheAnswerIsZero) {
    ASSERT_TRUE(JavaSide::setAnswer("getServerType", "three"));
    Jni::find("com/tav/SDKHelper", "getServerType", "()I", m_method);
    const LogCapture log;
    EXPECT_EQ(Jni::callInt(m_method), 0);
    EXPECT_TRUE(log.has("com/tav/SDKHelper.getServerType threw java.lang.NumberFormatException"));

    ASSERT_TRUE(JavaSide::setAnswer("getServerType", "3"));
    EXPECT_EQ(Jni::callInt(m_method), 3);
    EXPECT_FALSE(JavaSide::setAnswer("getServerTyp", "3"));
}

TEST_F(JniTest, AThreadIsAttachedForItsLife) {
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

TEST_F(JniTest, AJavaThreadCallsTheGame) {
    JNIEnv* env = Jni::env();
    const JNINativeMethod login = {const_cast<char*>("onLoginSuccess"),
                                   const_cast<char*>("(Ljava/lang/String;Ljava/lang/String;)V"),
                                   reinterpret_cast<void*>(&onLoginSuccess)};
    env->RegisterNatives(JavaRef(env->FindClass("com/tav/SDKHelper")), &login, 1);
    ASSERT_TRUE(JavaSide::setAnswer("callLogin", "😀 session"));
    Jni::find("com/tav/SDKHelper", "callLogin", "()V", m_method);
    Jni::callVoid(m_method);
    EXPECT_EQ(g_login.get_future().get(), "😀/session");
}
