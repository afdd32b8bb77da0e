#include <jni.h>

#include <functional>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/view/login/SDKHelper.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/phone/Jni.h"

// The native methods of com.tav.SDKHelper. Java calls them on threads of its own; the world, the scenes and
// the views belong to the main thread. So these methods only post actions to the main thread.

namespace {

class PlatformReport : public TAVAction {
public:
    PlatformReport(int type, std::function<void()> report) : TAVAction(type), m_report(std::move(report)) {}
    void execute() override { m_report(); }

private:
    std::function<void()> m_report;
};

void onMainThread(int type, std::function<void()> report) {
    TAVActionManager::instance()->addAction(new PlatformReport(type, std::move(report)));
}

}  // namespace

extern "C" {

JNIEXPORT void JNICALL Java_com_tav_SDKHelper_onLoginSuccess(JNIEnv*, jclass, jstring userId,
                                                             jstring sessionId) {
    const std::string uid = engine::Jni::toText(userId);
    const std::string sid = engine::Jni::toText(sessionId);
    engine::platformLog(engine::LogPriority::Debug, "main", "uid is %s", uid.c_str());
    onMainThread(TAVActionType::PlatformLogin, [=] { SDKHelper::onLoginSuccess(uid, sid); });
}

JNIEXPORT void JNICALL Java_com_tav_SDKHelper_onPaySuccess(JNIEnv*, jclass) {
    SDKHelper::onPaySuccess();
}

JNIEXPORT void JNICALL Java_com_tav_SDKHelper_onLogout(JNIEnv*, jclass) {
    onMainThread(TAVActionType::PlatformLogout, SDKHelper::onLogout);
}

JNIEXPORT void JNICALL Java_com_tav_SDKHelper_onAntiAddiction(JNIEnv*, jclass, jint, jint code) {
    onMainThread(TAVActionType::AntiAddiction, [=] { SDKHelper::onAntiAddiction(code); });
}

}  // extern "C"
