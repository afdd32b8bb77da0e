/*
 * Drives SDKHelper through a real Java side and checks both directions: the calls that go out and
 * the reports that come back. The answers of the platform are set by method name before the call
 * under test. A report isn't acted on where it arrives: it waits in TAVActionManager until the
 * test, in the part of the main thread, takes it out and executes it. The plain getters need no
 * queue and return the answer directly.
 */
#include <gmock/gmock.h>

#include <memory>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/view/login/SDKHelper.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/phone/JavaSide.h"
#include "platform/engine/testing/LogCapture.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/support/Patience.h"

using engine::JavaSide;
using testing::ElementsAre;

namespace {

/// The platform reports on Java threads of its own, into the real game library.
class SDKHelperTest : public testing::Test {
protected:
    // Answers, recorded calls and queued actions are shared by the whole process. Without clearing
    // them here, nextReport() could hand out a report that belongs to the test before.
    void SetUp() override {
        engine::TestDriver::start(480, 800, engine::Window::Kind::NoGl);
        ASSERT_TRUE(JavaSide::start());
        ASSERT_TRUE(JavaSide::setGameLibrary(engine::Files::programFolder() + "libtav.so"));
        JavaSide::resetAnswers();
        JavaSide::forgetCalls();
        TAVActionManager::instance()->clear();
    }

    // Polls, because the report comes from another thread at a moment the test can't know. The
    // caller owns the action. If none comes, the test is marked as failed but still gets an action
    // of type -1, so that it can use the result without checking for null.
    static std::unique_ptr<TAVAction> nextReport() {
        TAVAction* report = nullptr;
        if (comesTrue([&] { return (report = TAVActionManager::instance()->getFirstAction()); }))
            return std::unique_ptr<TAVAction>(report);
        ADD_FAILURE() << "the platform doesn't report";
        return std::make_unique<TAVAction>(-1);
    }
};

}  // namespace

TEST_F(SDKHelperTest, ALoginCountsOnceTheMainThreadHasHeardOfIt) {
    // The emoji lies beyond U+FFFF: Java holds it as two UTF-16 units, and JNI's modified UTF-8
    // writes those in six bytes instead of the usual four. The name must come out as ordinary
    // UTF-8 all the same.
    for (const char* user : {"first", "林😀"}) {
        // User and session come in one answer, parted by a space: "first session" becomes strUID
        // "first" and strSID "session".
        JavaSide::setAnswer("callLogin", std::string(user) + " session");
        const engine::LogCapture log;
        SDKHelper::doLogin();
        const auto report = nextReport();
        EXPECT_EQ(report->type, TAVActionType::PlatformLogin);
        // In the second round this also shows that a new login takes back the success of the last
        // one, which had left the flag true.
        EXPECT_FALSE(SDKHelper::SDKLoginOk);
        report->execute();
        EXPECT_TRUE(SDKHelper::SDKLoginOk);
        EXPECT_EQ(SDKHelper::strUID, user);
        EXPECT_EQ(SDKHelper::strSID, "session");
        EXPECT_TRUE(log.has("uid is " + SDKHelper::strUID));
        // The uid may be logged, the session must not be.
        EXPECT_FALSE(log.has("session"));
    }
}

TEST_F(SDKHelperTest, ReportsPaymentLogoutAndAgeToTheMainThread) {
    SDKHelper::doPay(R"({"player":"林😀"})");
    EXPECT_THAT(JavaSide::calls(), ElementsAre(R"(SDKHelper.callPay({"player":"林😀"}))"));
    EXPECT_EQ(nextReport()->type, TAVActionType::PaySucceeded);

    JavaSide::logOut();
    EXPECT_EQ(nextReport()->type, TAVActionType::PlatformLogout);

    // This question comes first; unless it is answered with true, the query doesn't go out, as the
    // next test shows.
    JavaSide::setAnswer("needAntiAddiction", "true");
    JavaSide::setAnswer("callAntiAddictionQuery", "17");
    SDKHelper::doAntiAddictionQuery("u1");
    const auto report = nextReport();
    EXPECT_EQ(report->type, TAVActionType::AntiAddiction);
    const engine::LogCapture log;
    report->execute();
    EXPECT_TRUE(log.has("addiction code : 17"));
}

TEST_F(SDKHelperTest, AsksAboutAgeOnlyWhereThePlatformDoes) {
    SDKHelper::doAntiAddictionQuery("u1");
    SDKHelper::doRealNameRegister("u1");
    // SetUp() has reset the answers, so both requests end after the question: no query and no
    // registration follows.
    EXPECT_THAT(JavaSide::calls(),
                ElementsAre("SDKHelper.needAntiAddiction()", "SDKHelper.needAntiAddiction()"));
}

TEST_F(SDKHelperTest, PassesOnWhatThePlatformKnows) {
    const struct {
        const char* answer;
        int (*number)();
    } numbers[] = {
        {"getChannelID", SDKHelper::getChannelID},
        {"getClientVersionCode", SDKHelper::getClientVersionCode},
        {"getResVersionCode", SDKHelper::getResVersionCode},
        {"getServerType", SDKHelper::getServerType},
        {"getResolutionPolicy", SDKHelper::getResolutionPolicy},
    };
    // A negative number shows that the sign survives. "seven" can't be parsed, and the getter must
    // then give 0 instead of letting the Java exception through.
    for (const auto& [answer, number] : numbers) {
        JavaSide::setAnswer(answer, "-7");
        EXPECT_EQ(number(), -7) << answer;
        JavaSide::setAnswer(answer, "seven");
        EXPECT_EQ(number(), 0) << answer << " throws";
    }
    const struct {
        const char* answer;
        std::string (*text)();
    } texts[] = {
        {"getCPID", SDKHelper::getCPID},
        {"getClientVersionName", SDKHelper::getClientVersionName},
        {"getHandset", SDKHelper::getHandset},
        {"getIMEI", SDKHelper::getIMEI},
    };
    for (const auto& [answer, text] : texts) {
        JavaSide::setAnswer(answer, "手机");
        EXPECT_EQ(text(), "手机") << answer;
    }
    const struct {
        const char* answer;
        bool (*flag)();
    } flags[] = {
        {"needAntiAddiction", SDKHelper::needAntiAddictQuery},
        {"hasSDKExitDialog", SDKHelper::hasSDKExitDialog},
        {"isLocal", SDKHelper::isLocal},
    };
    // Both answers are tried, as a getter with a fixed result would pass with one of them.
    for (const auto& [answer, flag] : flags) {
        JavaSide::setAnswer(answer, "true");
        EXPECT_TRUE(flag()) << answer;
        JavaSide::setAnswer(answer, "false");
        EXPECT_FALSE(flag()) << answer;
    }
}
