/*
 * Writes each report about the player to the shared list of recorded calls; the account object
 * itself stores none of the values.
 */
#include "platform/analytics/TDCCAccount.h"

#include "platform/analytics/AnalyticsCalls.h"

using engine::recordAnalyticsCall;

TDCCAccount* TDCCAccount::setAccount(const std::string& accountId) {
    // One object serves all accounts: a second id returns the same pointer, and only the record
    // shows the change.
    static TDCCAccount account;
    recordAnalyticsCall("TDCCAccount::setAccount", accountId);
    return &account;
}

void TDCCAccount::setGameServer(const std::string& server) {
    recordAnalyticsCall("TDCCAccount::setGameServer", server);
}

void TDCCAccount::setAccountType(int type) {
    recordAnalyticsCall("TDCCAccount::setAccountType", type);
}

void TDCCAccount::setAccountName(const std::string& name) {
    recordAnalyticsCall("TDCCAccount::setAccountName", name);
}

void TDCCAccount::setLevel(int level) {
    recordAnalyticsCall("TDCCAccount::setLevel", level);
}

void TDCCAccount::setGender(int gender) {
    recordAnalyticsCall("TDCCAccount::setGender", gender);
}
