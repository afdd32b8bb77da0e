/*
 * Checks the texts in which calls to the analytics classes are recorded: class, method and
 * arguments, in the order of the calls.
 */
#include "platform/analytics/AnalyticsCalls.h"

#include <gmock/gmock.h>

#include "platform/analytics/TDCCAccount.h"
#include "platform/analytics/TDCCTalkingDataGA.h"
#include "platform/analytics/TDCCVirtualCurrency.h"

TEST(AnalyticsCalls, KeepOrderTextsAndWholeNumbers) {
    // The record is shared by the whole program, so calls from earlier tests have to go first.
    engine::forgetAnalyticsCalls();
    TDCCAccount::setAccount("77")->setLevel(12);
    // Large and small numbers have to come out in full, with neither an exponent nor decimals.
    TDCCVirtualCurrency::onChargeRequest("123", "PAY_4", 1234567, "CNY", 60, "shop");
    const std::map<std::string, std::string> parameters = {{"a", "1"}, {"宠物布阵", "第2步"}};
    TDCCTalkingDataGA::onEvent("教程", &parameters);
    // A null map is allowed and reads like an empty one.
    TDCCTalkingDataGA::onEvent("seen", nullptr);

    EXPECT_THAT(
        engine::analyticsCalls(),
        testing::ElementsAre("TDCCAccount::setAccount(77)", "TDCCAccount::setLevel(12)",
                             "TDCCVirtualCurrency::onChargeRequest(123, PAY_4, 1234567, CNY, 60, shop)",
                             "TDCCTalkingDataGA::onEvent(教程, {a: 1, 宠物布阵: 第2步})",
                             "TDCCTalkingDataGA::onEvent(seen, {})"));
}
