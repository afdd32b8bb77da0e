#pragma once

#include <string>

/// The player whom all later reports are about.
class TDCCAccount {
public:
    /// The SDK owns it; valid until the program ends.
    static TDCCAccount* setAccount(const std::string& accountId);

    void setGameServer(const std::string& server);
    void setAccountType(int type);
    void setAccountName(const std::string& name);
    void setLevel(int level);
    void setGender(int gender);

private:
    TDCCAccount() = default;
};
