#pragma once

#include <string>

/// The calls into the Java side of the platform's SDK, one for each of its methods. The platform's calls into
/// the game arrive in SDKHelper.
class AndroidSDKHelper {
public:
    static void doLogin();
    static void doPay(const std::string& json);
    static void doAntiAddictionQuery(const std::string& userId);
    static void doRealNameRegister(const std::string& userId);
    static void showSDKExitDialog();
    static void submitExtraData(const std::string& json);
    static void setFloatViewVisible(bool visible);

    static int getChannelID();
    static std::string getCPID();
    static int getClientVersionCode();
    static std::string getClientVersionName();
    static int getResVersionCode();
    static int getServerType();
    static int getResolutionPolicy();
    static bool needAntiAddictQuery();
    static bool hasSDKExitDialog();
    static bool isLocal();
};
