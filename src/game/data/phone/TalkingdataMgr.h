#pragma once

#include <cstdint>
#include <map>
#include <string>

class TDCCAccount;

/// Tells the analytics SDK who plays, what is paid, and how far players get in the tutorials. On the main
/// thread.
class TalkingdataMgr {
public:
    static TalkingdataMgr* instance();

    /// The next three functions do nothing before this call.
    void init(const std::string& accountId, const std::string& gameServer, int accountType);
    void setLevel(int level);
    void setGameServer(const std::string& gameServer);
    void setGender(int gender);  ///< 1 male, 2 female.

    void doChargeRequest(int32_t orderID, int32_t offerID, int price, int diamonds);
    void setGetReward(int diamonds, const std::string& reason);

    void setTutorials(int tutorialID, int step);
    std::map<std::string, std::string> getTutorialsStep(int tutorialID, int step) const;

private:
    TDCCAccount* m_account = nullptr;  // owned by the SDK
};
