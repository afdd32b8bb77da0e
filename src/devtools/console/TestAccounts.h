#pragma once

#include <string>

/// The accounts that developers log in with, from the packaged test/accounts.txt. Only developer mode reads
/// them, and a release can leave the file out.
class TestAccounts {
public:
    /// Logs in to the region with the account for this purpose. False when there is no such account.
    static bool logIn(const std::string& purpose);
};
