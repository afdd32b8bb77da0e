/*
 * Passes game events on to the analytics SDK. The account that init obtains is kept, and the
 * setters for level, server and gender change it later. Charges, rewards and tutorial steps go to
 * static functions of the SDK and don't look at the account. Tutorial events get readable names
 * from a table of ids.
 */
#include "game/data/phone/TalkingdataMgr.h"

#include <algorithm>

#include "BuildSettings.h"
#include "platform/analytics/TDCCAccount.h"
#include "platform/analytics/TDCCTalkingDataGA.h"
#include "platform/analytics/TDCCVirtualCurrency.h"
#include "platform/engine/base/Log.h"

using engine::formatted;

namespace {

constexpr struct {
    int id;
    const char* name;
} kTutorials[] = {
    {3, "寻路1"},      {4, "寻路2"},        {5, "寻路3"},        {6, "战斗1"},        {7, "战斗2"},
    {8, "宠物布阵"},   {9, "捉宠"},         {10, "宠物进化1"},   {11, "宠物进化2"},   {12, "锻造1"},
    {13, "锻造2"},     {14, "使用宠物蛋1"}, {15, "使用宠物蛋2"}, {16, "使用宠物蛋3"}, {17, "使用宠物蛋4"},
    {18, "学习技能1"}, {19, "学习技能2"},   {20, "使用祷告卷1"}, {21, "使用祷告卷2"},
};

}  // namespace

TalkingdataMgr* TalkingdataMgr::instance() {
    static TalkingdataMgr manager;
    return &manager;
}

void TalkingdataMgr::init(const std::string& accountId, const std::string& gameServer, int accountType) {
    // The setters test this pointer, so it marks whether init has run. Calling init again replaces
    // it with what the SDK returns for the new id.
    m_account = TDCCAccount::setAccount(accountId);
    m_account->setGameServer(gameServer);
    m_account->setAccountType(accountType);
    // The account id serves as the display name too.
    m_account->setAccountName(accountId);
}

void TalkingdataMgr::setLevel(int level) {
    if (m_account) m_account->setLevel(level);
}

void TalkingdataMgr::setGameServer(const std::string& gameServer) {
    if (m_account) m_account->setGameServer(gameServer);
}

void TalkingdataMgr::setGender(int gender) {
    if (m_account) m_account->setGender(gender);
}

void TalkingdataMgr::doChargeRequest(int32_t orderID, int32_t offerID, int price, int diamonds) {
    // The SDK gets both ids as texts: order 1001 for offer 6 is sent as "1001" and "PAY_6". The
    // price counts in CNY.
    TDCCVirtualCurrency::onChargeRequest(std::to_string(orderID), formatted("PAY_%d", offerID), price, "CNY",
                                         diamonds, TAV_PAYMENT_TYPE);
}

void TalkingdataMgr::setGetReward(int diamonds, const std::string& reason) {
    TDCCVirtualCurrency::onReward(diamonds, reason);
}

void TalkingdataMgr::setTutorials(int tutorialID, int step) {
    // The map needs a name of its own because onEvent takes its address.
    const std::map<std::string, std::string> parameters = getTutorialsStep(tutorialID, step);
    for (const auto& [key, value] : parameters) engine::log("%s%s", key.c_str(), value.c_str());
    TDCCTalkingDataGA::onEvent("教程", &parameters);
}

std::map<std::string, std::string> TalkingdataMgr::getTutorialsStep(int tutorialID, int step) const {
    // A listed id gives its name, any other a numbered one: tutorial 5 at step 2 becomes {"寻路3",
    // "第2步"}, and tutorial 2 at step 1 becomes {"教程2", "第1步"}.
    const auto found = std::ranges::find(kTutorials, tutorialID, [](const auto& each) { return each.id; });
    const std::string name = found == std::end(kTutorials) ? formatted("教程%d", tutorialID) : found->name;
    return {{name, formatted("第%d步", step)}};
}
