#pragma once

#include <vector>

#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Ref.h"

namespace engine {

class Node;
class Scene;
class Window;

/// Runs the frames and decides which scene is on.
///
/// A frame does, in this order: take the time; deliver finished HTTP requests, touches, keys and typed text;
/// step the actions; run updates and timers; carry out a scene change; draw the tree once; drain the release
/// pool; carry out a pending end. A scene change drains the pool, too, between the old scene and the new one.
class Director {
public:
    static Director* instance();

    void setWindow(Window* window);
    void setFrameInterval(double seconds) { m_frameInterval = seconds; }
    double frameInterval() const { return m_frameInterval; }
    void setContentScale(float scale) { m_contentScale = scale; }
    float contentScale() const { return m_contentScale; }
    void setStatisticsVisible(bool visible);  ///< Frame rate, draw calls and nodes, in a corner.

    // Scenes. The director keeps them; the caller drops its own reference right after. Null is ignored.
    void runFirstScene(Scene* scene);
    /// The scene changes after the updates of this frame. Until then the old scene runs on and can be used. A
    /// second call in the same frame drops the scene of the first call, which is never entered.
    void replaceScene(Scene* scene);
    void pushScene(Scene* scene);  ///< The covered scene leaves the stage without cleanup, and returns later.
    void popScene();               ///< Popping the last scene is `end`.
    /// During a transition this is the transition itself. Null before the first scene.
    Scene* runningScene() const { return m_running; }
    /// Whether another scene has been asked for. It comes when the updates of this frame are done.
    bool isChangeAsked() const { return !m_scenes.empty() && m_scenes.back() != m_running; }

    Size windowSize() const;  ///< The visible size in points.

    /// The seconds since the last frame, the same for every caller; 0 in the first frame after `resume`.
    float frameTime() const { return m_frameTime; }

    /// For movements that count ticks instead of seconds: how many ticks this frame has. A tick is one frame
    /// interval, 1/60 second. A frame that takes longer has more ticks, but never more than 4, so that
    /// nothing jumps.
    int ticks() const { return m_ticks; }

    void pause();  ///< Actions, updates and timers stand still; drawing goes on.
    void resume();
    bool isPaused() const { return m_paused; }
    void stopAnimation() { m_animating = false; }  ///< No frames at all.
    void startAnimation();
    bool isAnimating() const { return m_animating; }

    /// Ends the program from inside any handler: at the end of this frame the running scene gets its `onExit`
    /// and goes, then the application is destroyed.
    void end() { m_endRequested = true; }

    // For whoever drives the frames: the host program and the test driver.
    void frame(double seconds);  ///< Exactly one frame, which takes this time.
    bool hasEnded() const { return m_ended; }
    void reset();  ///< Back to the state before the first scene, for the next check of the same process.

private:
    Director() = default;

    void takeTime(double seconds);
    void countTicks();
    void announceChange();
    void dropTopScene();
    void changeScene();
    void finishTransition();
    void enter(Ref<Scene> scene, Ref<Scene> old);
    void discard(Scene* scene);
    void drawScene();
    void closeScenes();

    Window* m_window = nullptr;
    double m_frameInterval = 1.0 / 60;
    float m_contentScale = 1;
    float m_frameTime = 0;
    int m_ticks = 1;
    double m_unticked = 0;  // what rounding has left over, in ticks
    bool m_paused = false;
    bool m_animating = true;
    bool m_skipNextTime = false;
    bool m_endRequested = false;
    bool m_ended = false;

    /// Covered scenes, and on top the scene that should run. It becomes m_running at the next scene change.
    std::vector<Ref<Scene>> m_scenes;
    Scene* m_running = nullptr;
    Ref<Scene> m_outgoing;  ///< Keeps the running scene when it is no longer in m_scenes.

    Ref<Node> m_statistics;  ///< Null while they are hidden.
};

}  // namespace engine
