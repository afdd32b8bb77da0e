/*
 * Keeps a stack of scenes and runs the frame: time, network answers and input, actions and
 * scheduler, scene change, drawing, release pool. Requests for another scene change only m_scenes;
 * m_running follows in changeScene, once the frame's callbacks have returned, so a scene can ask
 * for its own replacement while its code runs. A transition sits on the stack like a scene until
 * it has finished, then its new scene takes its place.
 */
#include "platform/engine/tree/Director.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "platform/engine/action/ActionRunner.h"
#include "platform/engine/base/ReleasePool.h"
#include "platform/engine/draw/Renderer.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/net/HttpClient.h"
#include "platform/engine/tree/Scene.h"
#include "platform/engine/tree/Scheduler.h"
#include "platform/engine/tree/Statistics.h"
#include "platform/engine/tree/Transition.h"
#include "platform/engine/tree/Window.h"

namespace engine {

Director* Director::instance() {
    static Director* director = new Director;  // never destroyed: static destructors may ask for it
    return director;
}

void Director::setWindow(Window* window) {
    m_window = window;
}

void Director::setStatisticsVisible(bool visible) {
    if (!visible) {
        m_statistics = nullptr;
    } else if (!m_statistics) {
        m_statistics = adopt(new Statistics);
    }
}

Size Director::windowSize() const {
    return m_window ? m_window->visibleSize() : Size{480, 800};
}

// ---- Scenes

void Director::runFirstScene(Scene* scene) {
    replaceScene(scene);
}

void Director::replaceScene(Scene* scene) {
    if (!scene) return;
    // Holds the scene while the top is dropped, as it may be that very scene.
    const Ref<Scene> kept = scene;
    announceChange();
    dropTopScene();
    m_scenes.push_back(kept);
}

void Director::pushScene(Scene* scene) {
    if (!scene) return;
    announceChange();
    m_scenes.push_back(scene);
}

void Director::popScene() {
    if (m_scenes.size() > 1) {
        announceChange();
        dropTopScene();
    } else {
        end();
    }
}

void Director::announceChange() {
    if (m_running && !isChangeAsked()) m_running->onChangeAsked();
}

void Director::dropTopScene() {
    if (m_scenes.empty()) return;
    const Ref<Scene> top = m_scenes.back();
    m_scenes.pop_back();
    // The running scene still has to leave the stage, so it is only held until changeScene; one
    // that never got to run is discarded at once.
    if (top == m_running) {
        m_outgoing = top;
    } else {
        discard(top);
    }
}

// ---- Time

void Director::pause() {
    m_paused = true;
}

void Director::resume() {
    if (m_paused) m_skipNextTime = true;
    m_paused = false;
}

void Director::startAnimation() {
    if (!m_animating) m_skipNextTime = true;
    m_animating = true;
}

void Director::takeTime(double seconds) {
    m_frameTime = m_skipNextTime ? 0 : static_cast<float>(std::max(seconds, 0.0));
    m_skipNextTime = false;
    countTicks();
}

// Turns the frame's time into 1 to 4 whole ticks and carries the rounding error over. Frames of
// 1.4 intervals give 1, 2, 1, 2, 1 ticks, 7 for 7 intervals. The carry is at most half a tick
// either way, so after a long stall the surplus is dropped instead of caught up.
void Director::countTicks() {
    constexpr double kMost = 4;
    const double lasted = m_frameTime / m_frameInterval + m_unticked;
    m_ticks = static_cast<int>(std::clamp(std::round(lasted), 1.0, kMost));
    m_unticked = std::clamp(lasted - m_ticks, -0.5, 0.5);
}

// ---- The frame

void Director::frame(double seconds) {
    if (m_ended) return;
    if (m_animating) {
        takeTime(seconds);
        HttpClient::instance()->deliver();
        Dispatcher::instance()->deliver();
        // Network answers and touches are delivered during a pause, too.
        if (!m_paused) {
            ActionRunner::instance().step(m_frameTime);
            Scheduler::instance().step(m_frameTime);
        }
        changeScene();
        drawScene();
        ReleasePool::ofMainThread().drain();
    }
    if (m_endRequested) {
        closeScenes();
        ReleasePool::ofMainThread().drain();
        m_ended = true;
    }
}

void Director::changeScene() {
    if (m_scenes.empty()) return;
    // Comes first because it can put another scene on top of the stack and into m_running, which
    // are compared below.
    finishTransition();
    Ref<Scene> old = m_running;
    m_outgoing = nullptr;
    if (m_scenes.back() == old) return;
    Dispatcher::instance()->cancelAllTouches();
    if (old) old->leaveStage();
    enter(m_scenes.back(), std::move(old));  // read only now: its `onExit` may have asked for another
}

void Director::enter(Ref<Scene> scene, Ref<Scene> old) {
    m_running = scene;
    auto* transition = dynamic_cast<Transition*>(scene.get());
    // When begin returns false, or the scene is no transition, nothing needs the old scene any
    // more.
    if (!transition || !transition->begin(old)) discard(old);
    old = nullptr;
    ReleasePool::ofMainThread().drain();  // no function that needs the old tree is running now
    scene->enterStage();
}

void Director::finishTransition() {
    Ref<Transition> transition = dynamic_cast<Transition*>(m_running);
    // If something else is on top by now, the transition is left to changeScene, which takes it
    // down like any other scene.
    if (!transition || m_scenes.back() != transition) return;
    if (m_paused || !transition->advance(m_frameTime)) return;
    // The new scene takes over the transition's slot before the transition is discarded, because
    // discard goes on to both its scenes and spares those in m_scenes.
    m_scenes.back() = std::move(transition->m_new);
    m_running = m_scenes.back();
    transition->leaveStage();
    discard(transition);
    transition = nullptr;
    ReleasePool::ofMainThread().drain();
    m_running->onTransitionEnd();
}

void Director::discard(Scene* scene) {
    // A scene can be on the stack more than once, or be both there and in a transition; it must
    // not be stopped while it is still to come back.
    const bool returnsLater = std::find(m_scenes.begin(), m_scenes.end(), scene) != m_scenes.end();
    if (!scene || returnsLater) return;
    if (auto* transition = dynamic_cast<Transition*>(scene)) {
        discard(transition->m_old);
        discard(transition->m_new);
    }
    scene->stopForGood();
    scene->keepThisFrame();
}

void Director::drawScene() {
    Renderer* renderer = Renderer::instance();
    renderer->beginFrame();
    if (m_running) m_running->visit();
    if (m_statistics) m_statistics->visit();
    renderer->flush();
    if (m_window) m_window->present();
}

// ---- The end

void Director::closeScenes() {
    const Ref<Scene> last = m_running;
    if (last) last->leaveStage();
    // The stack is emptied first, since discard would spare each scene that it still finds there.
    const std::vector<Ref<Scene>> covered = std::exchange(m_scenes, {});
    for (Scene* scene : covered) discard(scene);
    discard(last);
    m_outgoing = nullptr;
    m_running = nullptr;
}

void Director::reset() {
    closeScenes();
    // The assignment below resets the other members, too, so the window is saved across it.
    Window* window = m_window;
    *this = Director();
    m_window = window;
    ReleasePool::ofMainThread().drain();
}

}  // namespace engine
