#include "platform/engine/phone/Jni.h"

#include <gmock/gmock.h>

#include <clocale>
#include <cstdlib>

#include "platform/engine/phone/JavaSide.h"
#include "platform/engine/testing/LogCapture.h"

using namespace engine;
using testing::ElementsAre;

namespace {

constexpr const char* kTakesText = "(Ljava/lang/String;)V";
constexpr const char* kGivesText = "()Ljava/lang/String;";

class JniTest : public testing::Test {
protected:
    static void SetUpTestSuite() {
        setenv("LC_ALL", "C.UTF-8", 1);  // any language but the program's own "C"
        ASSERT_TRUE(JavaSide::start());
    }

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

TEST_F(JniTest, TheVmDoesNotBringTheUsersWayToWriteNumbers) {
    EXPECT_STREQ(std::setlocale(LC_NUMERIC, nullptr), "C");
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
