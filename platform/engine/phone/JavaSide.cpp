#include "platform/engine/phone/JavaSide.h"

#include <SDL.h>

#include "platform/engine/base/Files.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/phone/Jni.h"
#include "platform/engine/phone/VmLoader.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Window.h"

namespace engine {

namespace {

constexpr const char* kPhone = "com/tav/Phone";

// The native methods of com.tav.Phone.

void logText(JNIEnv*, jclass, jstring text) {
    platformLog(LogPriority::Info, "java", "%s", Jni::toText(text).c_str());
}

jobject packageRoot(JNIEnv*, jclass) {
    return Jni::toJava(Files::packageRoot()).giveAway();
}

jobject writableFolder(JNIEnv*, jclass) {
    return Jni::toJava(Files::writableFolder()).giveAway();
}

/// The address comes from a server, and the system would open other things than web pages, too.
bool isWebAddress(const std::string& url) {
    return url.starts_with("http://") || url.starts_with("https://");
}

void showPage(JNIEnv*, jclass, jstring text) {
    const std::string url = Jni::toText(text);
    const bool hasUser = Window::instance()->kind() == Window::Kind::OnScreen;
    if (hasUser && isWebAddress(url) && SDL_OpenURL(url.c_str()) == 0) return;
    platformLog(LogPriority::Info, "java", "A page to look at: %s", url.c_str());
}

void endApplication(JNIEnv*, jclass) {
    Director::instance()->end();
}

template <class Function>
JNINativeMethod native(const char* name, const char* signature, Function* function) {
    return {const_cast<char*>(name), const_cast<char*>(signature), reinterpret_cast<void*>(function)};
}

bool registerNatives() {
    const JNINativeMethod methods[] = {
        native("log", "(Ljava/lang/String;)V", &logText),
        native("packageRoot", "()Ljava/lang/String;", &packageRoot),
        native("writableFolder", "()Ljava/lang/String;", &writableFolder),
        native("showPage", "(Ljava/lang/String;)V", &showPage),
        native("endApplication", "()V", &endApplication),
    };
    JNIEnv* env = Jni::env();
    if (const JavaRef phone(env->FindClass(kPhone)); phone)
        env->RegisterNatives(phone, methods, std::size(methods));
    return !Jni::clearException(kPhone);
}

/// The classes lie beside the program.
bool startJava() {
    return loadJavaVm(Files::programFolder() + "tav.jar") && registerNatives();
}

StaticMethod phoneMethod(const char* name, const char* signature) {
    return Jni::find(kPhone, name, signature);
}

}  // namespace

bool JavaSide::start() {
    static const bool isRunning = startJava();
    return isRunning;
}

bool JavaSide::setGameLibrary(const std::string& path) {
    return Jni::callBool(phoneMethod("setGameLibrary", "(Ljava/lang/String;)Z"), {path});
}

bool JavaSide::setAnswer(const std::string& name, const std::string& value) {
    return Jni::callBool(phoneMethod("setAnswer", "(Ljava/lang/String;Ljava/lang/String;)Z"), {name, value});
}

bool JavaSide::loadAnswers(const std::string& file) {
    return Jni::callBool(phoneMethod("loadAnswers", "(Ljava/lang/String;)Z"), {file});
}

void JavaSide::resetAnswers() {
    Jni::callVoid(phoneMethod("resetAnswers", "()V"));
}

std::vector<std::string> JavaSide::calls() {
    const JavaRef list = Jni::callObject(phoneMethod("calls", "()[Ljava/lang/String;"));
    if (!list) return {};
    JNIEnv* env = Jni::env();
    std::vector<std::string> calls(env->GetArrayLength(list));
    for (size_t i = 0; i < calls.size(); ++i)
        calls[i] = Jni::toText(JavaRef(env->GetObjectArrayElement(list, static_cast<jsize>(i))));
    return calls;
}

void JavaSide::forgetCalls() {
    Jni::callVoid(phoneMethod("forgetCalls", "()V"));
}

void JavaSide::logOut() {
    Jni::callVoid(phoneMethod("logOut", "()V"));
}

}  // namespace engine
