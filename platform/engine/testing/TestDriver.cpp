/*
 * Drives the engine's shared objects from a test. `start` clears what the last test left in them
 * and must come first. Touches, keys and text only wait in the Dispatcher's queue until a frame
 * runs, so the whole gestures mix queueing with calls of `frame`. Results are read back as pixels
 * from the Renderer or as the calls that Audio, analytics and JavaSide recorded.
 */
#include "platform/engine/testing/TestDriver.h"

#include <cmath>
#include <cstdlib>

#include "platform/analytics/AnalyticsCalls.h"
#include "platform/engine/audio/Audio.h"
#include "platform/engine/base/Clock.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/base/ReleasePool.h"
#include "platform/engine/draw/Renderer.h"
#include "platform/engine/draw/TextureCache.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/net/HttpClient.h"
#include "platform/engine/phone/JavaSide.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Node.h"

namespace engine {

namespace {

constexpr unsigned kFrame = 0;  // among GL's frame buffers

/// Waits for the opening animation of a window that has just come up.
void letOpen(const Node* node) {
    // In frames: a third of a second at the default step. The limit keeps an action that never
    // ends from hanging the test.
    constexpr int kLongest = 20;
    const auto isMoved = [node] {
        // Starts at the parent, so actions of the node itself don't delay the tap.
        for (const Node* around = node->parent(); around; around = around->parent())
            if (around->runningActions() > 0) return true;
        return false;
    };
    // Checked before each frame, so a window at rest costs none.
    for (int left = kLongest; left > 0 && isMoved(); --left) TestDriver::frame();
}

void openWindow(int frameWidth, int frameHeight, Window::Kind kind) {
    Window* window = Window::instance();
    if (window->kind() == kind) {
        window->resize(frameWidth, frameHeight);  // a new GL context would cost each test its start-up time
    } else if (!window->open(kind, frameWidth, frameHeight)) {
        log("[Error]TestDriver::start, no window of this kind");
    }
    window->setScissorOn(false);
    window->setDesignSize(480, 800, Window::Stretch);
}

}  // namespace

void TestDriver::start(int frameWidth, int frameHeight, Window::Kind kind) {
    Director* director = Director::instance();
    Dispatcher* dispatcher = Dispatcher::instance();
    director->reset();
    dispatcher->deliver();  // input of the last test, which nobody gets
    dispatcher->cancelAllTouches();
    // Before `dropUnused`, since objects that wait in the pool may still hold textures.
    drainPool();
    TextureCache::instance()->dropUnused();

    openWindow(frameWidth, frameHeight, kind);
    director->setWindow(Window::instance());
    Audio::instance()->start(Audio::Output::Off);
    HttpClient::instance()->stop();
    forgetAnalyticsCalls();
    JavaSide::resetAnswers();
    JavaSide::forgetCalls();
    Clock::useSystemTime();
    // The same seed each time, so `lrand48` and `drand48` give every test the same numbers.
    srand48(1);
}

void TestDriver::frame(float seconds) {
    Director::instance()->frame(seconds);
}

void TestDriver::frames(int count, float seconds) {
    for (int i = 0; i < count; ++i) frame(seconds);
}

void TestDriver::drainPool() {
    ReleasePool::ofMainThread().drain();
}

void TestDriver::touchDown(float x, float y, int finger) {
    Dispatcher::instance()->queueTouchBegan(finger, {x, y});
}

void TestDriver::touchMove(float x, float y, int finger) {
    Dispatcher::instance()->queueTouchMoved(finger, {x, y});
}

void TestDriver::touchUp(float x, float y, int finger) {
    Dispatcher::instance()->queueTouchEnded(finger, {x, y});
}

void TestDriver::touchCancel(int finger) {
    Dispatcher::instance()->queueTouchCancelled(finger);
}

void TestDriver::key(int code) {
    Dispatcher::instance()->queueKey(code);
}

void TestDriver::tap(Node* node) {
    if (!node) {
        log("[Error]TestDriver::tap, no node");
        return;
    }
    const Ref<Node> kept(node);  // through these frames
    letOpen(node);
    // Read only now, because the window may have moved in `letOpen`. The box is in the parent's
    // space, so the parent converts its centre; without a parent it is used as it is.
    const Point centre = node->boundingBox().centre();
    const Point at = node->parent() ? node->parent()->toWorldSpace(centre) : centre;
    tap(at.x, at.y);
}

void TestDriver::tap(float x, float y) {
    touchDown(x, y);
    // Down and up get a frame each, so game code sees the finger resting on the screen in between.
    frame();
    touchUp(x, y);
    frame();
}

void TestDriver::typeInto(Node* editBox, const std::string& text) {
    // The tap's two frames are over before the text is queued, so the box has had its touch by
    // then. Text and Enter then get a frame each.
    tap(editBox);
    Dispatcher::instance()->queueText(text);
    frame();
    Dispatcher::instance()->queueEnter();
    frame();
}

Ref<Image> TestDriver::screenshot() {
    const Window* window = Window::instance();
    if (!window->hasGl()) return nullptr;
    const int width = static_cast<int>(window->frameSize().width);
    const int height = static_cast<int>(window->frameSize().height);
    const Ref<Image> image = adopt(new Image(width, height));
    Renderer::instance()->readPixels(kFrame, 0, 0, width, height, image->pixels());
    return image;
}

bool TestDriver::savePng(const std::string& path) {
    const Ref<Image> image = screenshot();
    // False without GL too, as there is no image then.
    return image && image->savePng(path);
}

Color4 TestDriver::colorAt(float x, float y) {
    const Window* window = Window::instance();
    const Point at = window->designToFrame({x, y});
    // `floor` comes before the subtraction so that a fraction can't shift the row: in a frame 800
    // high, 10.7 gives 800 - 1 - 10 = 789, while 799 - 10.7 would be cut to 788.
    const int row = static_cast<int>(window->frameSize().height - 1 - std::floor(at.y));  // GL counts up
    // These zeros are the clear black that is returned when no pixel is read.
    uint8_t pixel[4] = {};
    Renderer::instance()->readPixels(kFrame, static_cast<int>(at.x), row, 1, 1, pixel);
    return {pixel[0], pixel[1], pixel[2], pixel[3]};
}

std::vector<std::string> TestDriver::audioCalls() {
    return Audio::instance()->calls();
}

std::vector<std::string> TestDriver::analyticsCalls() {
    // The `engine::` is needed: without it the name would mean this method, which would call
    // itself forever.
    return engine::analyticsCalls();
}

std::vector<std::string> TestDriver::javaCalls() {
    return JavaSide::calls();
}

int TestDriver::commandsDrawn() {
    return Renderer::instance()->commandsDrawn();
}

int TestDriver::liveObjects() {
    return Object::liveObjects();
}

}  // namespace engine
