/*
 * Builds the game in a fixed order and pauses, resumes and ends it. `setUp` loads the
 * configuration, prepares window, scale and engine, connects the network and the game's layers,
 * reads the profile and then starts a scene. Later steps read what earlier ones set.
 */
#include "game/TAVSetup.h"

#include "engine/graphics/QVCamera.h"
#include "engine/net/QVNetworkManager.h"
#include "engine/util/QVConfigManager.h"
#include "engine/util/VisibleRect.h"
#include "game/answers/Replies.h"
#include "game/data/TAVActionManager.h"
#include "game/data/config/CUserProfile.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/tables/TAVText.h"
#include "game/net/ReConnectAction.h"
#include "game/net/TAVNetwork.h"
#include "game/view/login/SDKHelper.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/story/GameEventHandler.h"
#include "game/view/update/NewResUpdateScene.h"
#include "game/view/update/TAVFullResScene.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/event/TAVGameEventManager.h"
#include "game/world/mission/MacroText.h"
#include "game/world/social/MailMgr.h"
#include "game/world/sound/TAVMusicMgr.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Window.h"

using engine::Director;
using engine::Window;

void TAVSetup::setUp() {
    // Must come first, because `setupTarnel` reads `TAVConfig::isDebug`.
    TAVConfig::setup();
    setupTarnel();
    setupContentScaleFullRes();
    setupEngine();
    setupListeners();
    CUserProfile::instance()->readFromFile();
    setupDefaultScene();
}

void TAVSetup::setupTarnel() {
    Director* director = Director::instance();
    director->setWindow(Window::instance());
    director->setStatisticsVisible(TAVConfig::isDebug);
    director->setFrameInterval(1.0 / 60);
    engine::Files::addSearchPath("game/gui/");
}

void TAVSetup::setupContentScaleFullRes() {
    Director::instance()->setContentScale(1);
    // Must run before `setupEngine`, which asks `VisibleRect` for its size; that class keeps the
    // first answer.
    Window::instance()->setDesignSize(480, 800, SDKHelper::getResolutionPolicy());
}

void TAVSetup::setupEngine() {
    QVConfigManager* config = QVConfigManager::instance();
    // The scale was set to 1 a step earlier, so the inverse is 1 too.
    config->setInverseContentScale(1 / Director::instance()->contentScale());
    const engine::Size frame = Window::instance()->frameSize();
    config->setAspectRatio(frame.width / frame.height);
    QVCamera::instance()->setViewport(0, 0, static_cast<int>(VisibleRect::width()),
                                      static_cast<int>(VisibleRect::height()));
}

void TAVSetup::setupListeners() {
    // Static because the network gets a pointer to it, which has to stay valid after this method
    // returns.
    static Replies replies;
    TAVNetwork::setListener(&replies);
    TAVGameEventManager::setTeller(GameEventHandler::instance());
    MailMgr::setMailView([] {
        // Does nothing while another scene is running.
        if (auto* world = runningScene<TAVWorldScene>()) world->refreshMailView();
    });
    TAVText::setAnalyzer([](const std::string& text) { return MacroText::convert(text); });
    // The callback just queues the action, so reconnecting waits until the queue is worked off.
    QVNetworkManager::instance()->setLostCallback(
        [] { TAVActionManager::instance()->addAction(new ReConnectAction); });
}

void TAVSetup::setupDefaultScene() {
    // A version code above 0 starts with `TAVFullResScene`; 0 or less starts with
    // `NewResUpdateScene`.
    const bool hasFullPackage = SDKHelper::getResVersionCode() > 0;
    engine::Ref<engine::Scene> scene;
    if (hasFullPackage)
        scene = engine::adopt(new TAVFullResScene);
    else
        scene = engine::adopt(new NewResUpdateScene);
    Director::instance()->runFirstScene(scene);
}

// ---- Background

void TAVSetup::becomeBackground() {
    Director* director = Director::instance();
    director->pause();
    director->stopAnimation();
    TAVMusicMgr* music = TAVMusicMgr::instance();
    music->pauseBackgroundMusic();
    music->pauseAllEffect();
}

void TAVSetup::becomeActive() {
    Director* director = Director::instance();
    director->resume();
    director->startAnimation();
    TAVMusicMgr* music = TAVMusicMgr::instance();
    // The volumes are set before the sound resumes, so that it doesn't start with old ones.
    music->initEffectVol();
    music->initMusicVol();
    music->resumeBackgroundMusic();
    music->resumeAllEffect();
}

void TAVSetup::tearDown() {
    TAVMusicMgr::instance()->shutEngine();
}
