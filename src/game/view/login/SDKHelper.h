#pragma once

#include <atomic>
#include <string>

/// The platform that sells the game. It has a login, payment and age checks, and it knows data about this
/// build. Getters return 0, false or "" when the platform doesn't answer.
///
/// Logins, payments and age checks are only started here. Their results arrive later, on one of the
/// platform's threads. SDKCallbacks.cpp passes them to the functions at the end of this class, most of them
/// on the main thread.
class SDKHelper {
public:
    // Login. The ids of the last one stay until the next one succeeds.
    static std::atomic<bool> SDKLoginOk;
    static std::string strUID;
    static std::string strSID;
    static void doLogin();
    static bool isLocal();  ///< True when the game uses its own accounts, without the platform's login.
    static void showLoginView();
    static void safeLogout();  ///< From the game's server.

    // Payment and player data, as JSON objects of texts
    static void doPay(const std::string& json);
    static void submitExtraData(const std::string& json);

    // Real names and play time. Without the service these do nothing.
    static bool needAntiAddictQuery();  ///< Whether the platform offers it.
    static void doAntiAddictionQuery(const std::string& userId);
    static void doRealNameRegister(const std::string& userId);

    // The build
    static int getChannelID();
    static std::string getCPID();
    static int getClientVersionCode();
    static std::string getClientVersionName();
    static int getResVersionCode();    ///< Of the full resource package in the application; 0 without one.
    static int getServerType();        ///< The server set, 0 to 3.
    static int getResolutionPolicy();  ///< An engine::Window::Policy.

    // The device
    static std::string getHandset();
    static std::string getIMEI();

    // The platform's own windows
    static bool hasSDKExitDialog();
    static void showSDKExitDialog();
    static void setFloatViewVisible(bool visible);
    static bool needShowUserCenter() { return false; }
    static void showUserCenterView() {}

    // What the platform reports. Only for the main thread, except `onPaySuccess`.
    static void onLoginSuccess(const std::string& userId, const std::string& sessionId);
    static void onPaySuccess();
    static void onLogout();
    static void onAntiAddiction(int code);
};
