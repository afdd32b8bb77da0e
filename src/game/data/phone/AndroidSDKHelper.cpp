/*
 * Forwards each call to a static method of one Java class through JNI. The public functions hold
 * only the Java method's name; the helpers above them add the signature that fits the argument or
 * the result, and turn a returned Java string into a std::string. Nothing is cached here, so every
 * getter asks the Java side again.
 */
#include "game/data/phone/AndroidSDKHelper.h"

#include "platform/engine/phone/Jni.h"

using engine::Jni;

namespace {

// The name and the signature together select the Java method, so both have to change along with
// the Java class. JNI writes the class with slashes instead of dots.
engine::StaticMethod sdkMethod(const char* name, const char* signature) {
    return Jni::find("com/tav/SDKHelper", name, signature);
}

void call(const char* name) {
    Jni::callVoid(sdkMethod(name, "()V"));
}

void call(const char* name, const std::string& text) {
    // The signature stands for one String argument and no result; the overload without a text uses
    // "()V".
    Jni::callVoid(sdkMethod(name, "(Ljava/lang/String;)V"), {text});
}

int numberFrom(const char* getter) {
    return Jni::callInt(sdkMethod(getter, "()I"));
}

bool flagFrom(const char* getter) {
    return Jni::callBool(sdkMethod(getter, "()Z"));
}

std::string textFrom(const char* getter) {
    return Jni::toText(Jni::callObject(sdkMethod(getter, "()Ljava/lang/String;")));
}

}  // namespace

void AndroidSDKHelper::doLogin() {
    call("callLogin");
}

void AndroidSDKHelper::doPay(const std::string& json) {
    call("callPay", json);
}

void AndroidSDKHelper::doAntiAddictionQuery(const std::string& userId) {
    call("callAntiAddictionQuery", userId);
}

void AndroidSDKHelper::doRealNameRegister(const std::string& userId) {
    call("callRealNameRegister", userId);
}

void AndroidSDKHelper::showSDKExitDialog() {
    call("callExit");
}

void AndroidSDKHelper::submitExtraData(const std::string& json) {
    // The Java name differs from the C++ one here, as it does for needAntiAddictQuery, so search
    // for the string when looking for the other side.
    call("submitUserInfo", json);
}

void AndroidSDKHelper::setFloatViewVisible(bool visible) {
    // Z is JNI's letter for boolean; this is the one call with such an argument, so it has no
    // helper.
    Jni::callVoid(sdkMethod("setFloatViewVisible", "(Z)V"), {visible});
}

int AndroidSDKHelper::getChannelID() {
    return numberFrom("getChannelID");
}

std::string AndroidSDKHelper::getCPID() {
    return textFrom("getCPID");
}

int AndroidSDKHelper::getClientVersionCode() {
    return numberFrom("getClientVersionCode");
}

std::string AndroidSDKHelper::getClientVersionName() {
    return textFrom("getClientVersionName");
}

int AndroidSDKHelper::getResVersionCode() {
    return numberFrom("getResVersionCode");
}

int AndroidSDKHelper::getServerType() {
    return numberFrom("getServerType");
}

int AndroidSDKHelper::getResolutionPolicy() {
    return numberFrom("getResolutionPolicy");
}

bool AndroidSDKHelper::needAntiAddictQuery() {
    return flagFrom("needAntiAddiction");
}

bool AndroidSDKHelper::hasSDKExitDialog() {
    return flagFrom("hasSDKExitDialog");
}

bool AndroidSDKHelper::isLocal() {
    return flagFrom("isLocal");
}
