/*
 * Stands between the game and the platform's SDK. Most calls go straight on to AndroidSDKHelper,
 * and the two about the device go to QVAndroidUtil. A login takes two halves: doLogin clears
 * SDKLoginOk and starts it, and onLoginSuccess later stores the ids and sets the flag that the
 * title screen looks at.
 */
#include "game/view/login/SDKHelper.h"

#include "engine/phone/QVAndroidUtil.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/phone/AndroidSDKHelper.h"
#include "game/net/requests/LoginRequests.h"
#include "game/view/login/TAVLoginScene.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

std::atomic<bool> SDKHelper::SDKLoginOk{false};
std::string SDKHelper::strUID;
std::string SDKHelper::strSID;

void SDKHelper::doLogin() {
    engine::log("SDKHelper::doLogin");
    // Cleared before the platform is asked, so that a press on the login button meanwhile doesn't
    // send the ids of the previous login.
    SDKLoginOk = false;
    AndroidSDKHelper::doLogin();
}

bool SDKHelper::isLocal() {
    return AndroidSDKHelper::isLocal();
}

// Does nothing when another scene is running.
void SDKHelper::showLoginView() {
    if (auto* scene = runningScene<TAVLoginScene>()) scene->showLoginView();
}

void SDKHelper::safeLogout() {
    LoginRequests::sendLogout();
}

void SDKHelper::doPay(const std::string& json) {
    AndroidSDKHelper::doPay(json);
}

void SDKHelper::submitExtraData(const std::string& json) {
    AndroidSDKHelper::submitExtraData(json);
}

bool SDKHelper::needAntiAddictQuery() {
    return AndroidSDKHelper::needAntiAddictQuery();
}

void SDKHelper::doAntiAddictionQuery(const std::string& userId) {
    // Asked again on every call, so callers needn't check for the service themselves.
    if (needAntiAddictQuery()) AndroidSDKHelper::doAntiAddictionQuery(userId);
}

void SDKHelper::doRealNameRegister(const std::string& userId) {
    if (needAntiAddictQuery()) AndroidSDKHelper::doRealNameRegister(userId);
}

int SDKHelper::getChannelID() {
    return AndroidSDKHelper::getChannelID();
}

std::string SDKHelper::getCPID() {
    return AndroidSDKHelper::getCPID();
}

int SDKHelper::getClientVersionCode() {
    return AndroidSDKHelper::getClientVersionCode();
}

std::string SDKHelper::getClientVersionName() {
    return AndroidSDKHelper::getClientVersionName();
}

int SDKHelper::getResVersionCode() {
    return AndroidSDKHelper::getResVersionCode();
}

int SDKHelper::getServerType() {
    return AndroidSDKHelper::getServerType();
}

int SDKHelper::getResolutionPolicy() {
    return AndroidSDKHelper::getResolutionPolicy();
}

std::string SDKHelper::getHandset() {
    return QVAndroidUtil::getHandset();
}

std::string SDKHelper::getIMEI() {
    return QVAndroidUtil::getIMEI();
}

bool SDKHelper::hasSDKExitDialog() {
    return AndroidSDKHelper::hasSDKExitDialog();
}

void SDKHelper::showSDKExitDialog() {
    AndroidSDKHelper::showSDKExitDialog();
}

void SDKHelper::setFloatViewVisible(bool visible) {
    AndroidSDKHelper::setFloatViewVisible(visible);
}

void SDKHelper::onLoginSuccess(const std::string& userId, const std::string& sessionId) {
    strUID = userId;
    strSID = sessionId;
    // Set last: whoever sees true also finds the new ids in place.
    SDKLoginOk = true;
    // The scene shows the announcement in its next update. In any other scene the notice is
    // dropped, but the login still counts.
    if (auto* scene = runningScene<TAVLoginScene>()) scene->setShowNotice(true);
}

void SDKHelper::onPaySuccess() {
    // Only posts an action, because SDKCallbacks calls this directly on the platform's thread.
    TAVActionManager::instance()->addAction(TAVActionType::PaySucceeded);
}

void SDKHelper::onLogout() {
    // The world is cleaned up before the change to the login scene.
    CWorld::instance()->cleanWorld(false);
    TAVSceneManager::gotoLogin();
}

void SDKHelper::onAntiAddiction(int code) {
    const std::string text = engine::formatted("addiction code : %d", code);
    engine::log("%s", text.c_str());
    Toasts::showToastText(text);
}
