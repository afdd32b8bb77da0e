#pragma once

#include <string>
#include <vector>

#include "platform/engine/base/Color.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/draw/Image.h"
#include "platform/engine/testing/LogCapture.h"
#include "platform/engine/tree/Window.h"

namespace engine {

class Node;

/// Runs the engine without a display, frame by frame, and plays the user's fingers. It drives the same
/// director, dispatcher and renderer as the host program: game code can't tell the difference.
///
///     TestDriver::start();
///     Director::instance()->runFirstScene(scene);
///     TestDriver::frame();
///     TestDriver::tap(button);
class TestDriver {
public:
    /// A fresh engine without a scene, on the 480 x 800 design stretched over a frame of this many pixels.
    /// Each test calls it first. Without GL every `draw` still runs.
    static void start(int frameWidth = 480, int frameHeight = 800,
                      Window::Kind kind = Window::Kind::OffScreen);

    static void frame(float seconds = 1.f / 60);  ///< Exactly one frame, which takes this time.
    static void frames(int count, float seconds = 1.f / 60);
    static void drainPool();  ///< For code that runs without frames.

    // Fingers and keys, in points. The next frame delivers them, in this order.
    static void touchDown(float x, float y, int finger = 0);
    static void touchMove(float x, float y, int finger = 0);
    static void touchUp(float x, float y, int finger = 0);
    static void touchCancel(int finger = 0);
    static void key(int code);

    // Whole gestures, with the frames that they take: their handlers have run on return.
    /// Touches the node's centre and lifts the finger a frame later. Before that it waits until the window
    /// around the node has finished its opening animation.
    static void tap(Node* node);
    static void tap(float x, float y);
    /// Taps the edit box, types the text at once and presses Enter: begin, changed, end, return.
    static void typeInto(Node* editBox, const std::string& text);

    /// What the last frame shows, in frame pixels; null without GL.
    static Ref<Image> screenshot();
    static bool savePng(const std::string& path);
    static Color4 colorAt(float x, float y);  ///< At this point of the design; clear black without GL.

    /// `const LogCapture log = TestDriver::captureLog();` collects lines until it goes out of scope.
    static LogCapture captureLog() { return {}; }

    // The game's calls to the phone since `start`, oldest first. Nothing sounds or leaves the machine.
    static std::vector<std::string> audioCalls();      ///< "Audio::playMusic(test/music.mp3, true)"
    static std::vector<std::string> analyticsCalls();  ///< "TDCCItem::onUse(item_5, 1)"
    static std::vector<std::string> javaCalls();       ///< "SDKHelper.callExit()"

    static int commandsDrawn();  ///< By the last frame.
    static int liveObjects();    ///< Compare two counts to find a leak.
};

}  // namespace engine
