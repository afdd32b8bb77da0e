/*
 * Passes the events of the phone's life cycle on to `TAVSetup`. `application_init` comes first and
 * hands over the Java VM before it makes the object, so the VM is known when the launch starts the
 * analytics. Going to the background and back pauses and resumes the game, and the destructor
 * shuts down what `tearDown` covers.
 */
#include "game/GameApplication.h"

#include <cstdlib>
#include <ctime>

#include "BuildSettings.h"
#include "engine/util/QVTimeUtil.h"
#include "game/TAVSetup.h"
#include "game/data/config/TAVConfig.h"
#include "platform/analytics/TDCCTalkingDataGA.h"
#include "platform/analytics/TDGAJniHelper.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/phone/Jni.h"

using engine::log;

namespace {

void logStart(const char* line) {
    engine::platformLog(engine::LogPriority::Debug, "main", "%s", line);
}

}  // namespace

/// What the phone calls first, with the handle of the native application. The engine keeps the object.
extern "C" void application_init(void*) {
    logStart("application_init");
    srand48(std::time(nullptr));
    TDGAJniHelper::setJavaVM(engine::Jni::vm());
    logStart("TDGAJniHelper::setJavaVM4 xxxxx");
    new GameApplication;
}

GameApplication::~GameApplication() {
    TAVSetup::tearDown();
}

bool GameApplication::applicationDidFinishLaunching() {
    log("TAV GameApplication::applicationDidFinishLaunching");
    TDCCTalkingDataGA::onStart(TAV_ANALYTICS_APP_ID, "");
    TAVSetup::setUp();
    return true;
}

void GameApplication::applicationDidEnterBackground() {
    log("TAV GameApplication::applicationDidEnterBackground");
    TAVSetup::becomeBackground();
}

void GameApplication::applicationWillEnterForeground() {
    log("TAV GameApplication::applicationWillEnterForeground");
    TAVSetup::becomeActive();
    // Dividing as double keeps the fraction of a second, which `currentTimeSecond` would drop.
    TAVConfig::ENTER_BACKGROUND_TIME = static_cast<double>(QVTimeUtil::currentTimeMillis()) / 1000;
}
