#pragma once

#include <functional>
#include <string>

#include "platform/engine/base/Geometry.h"
#include "platform/engine/tree/DisplayConnection.h"

struct SDL_Window;

namespace engine {

/// The window and its GL context: maps the device's pixels to the points of the design.
class Window {
public:
    /// How a design fits a frame of another shape.
    enum Policy {
        Stretch = 0,     ///< All of the design over all of the frame.
        Borders = 1,     ///< All of the design, as large as it fits, with borders.
        KeepHeight = 2,  ///< The full height; the visible width follows the frame.
    };

    static Window* instance();

    Size frameSize() const { return m_frameSize; }  ///< Device pixels.
    void setDesignSize(float width, float height, int policy);
    /// The part of the design that shows; right as soon as `setDesignSize` returns.
    Point visibleOrigin() const { return m_visible.origin; }
    Size visibleSize() const { return m_visible.size; }
    Point frameToDesign(const Point& pixel) const;  ///< From pixels with y down.
    Point designToFrame(const Point& point) const;  ///< To pixels with y down.
    Point pixelsPerPoint() const;                   ///< Along x and along y: how fine a label must be drawn.

    // Clipping, in points of the design.
    bool isScissorOn() const { return m_scissorOn; }
    void setScissorOn(bool on) { m_scissorOn = on; }
    void setScissor(float x, float y, float width, float height) { m_scissor = {x, y, width, height}; }
    Rect scissor() const { return m_scissor; }

    // For the host program and the test driver.
    enum class Kind {
        OnScreen,
        OffScreen,  ///< A real GL context without a display.
        NoGl,       ///< Sizes only: every `draw` runs, nothing is rendered.
    };
    bool open(Kind kind, int frameWidth, int frameHeight, const std::string& title = {});
    void resize(int frameWidth, int frameHeight);
    void close();  ///< Objects released later don't use GL any more.
    bool hasGl() const { return m_glContext; }
    Kind kind() const { return m_kind; }
    /// Whether the desktop that shows the window is gone. Then nothing can be shown, and no events come.
    bool isLost() const { return m_connection.isBroken(); }
    void present();  ///< Shows what was drawn.
    /// Calls the function once, when the next frame is drawn but not shown yet. Only then can the pixels of a
    /// window on the screen be read.
    void beforeNextPresent(std::function<void()> function) { m_beforePresent = std::move(function); }

private:
    Window() = default;

    void takeFrameSize(int width, int height);
    void updateMapping();

    Size m_frameSize{480, 800};
    Size m_designSize{480, 800};
    int m_policy = Stretch;
    Rect m_visible{0, 0, 480, 800};   // points
    Rect m_viewport{0, 0, 480, 800};  // where m_visible shows: pixels of the frame, y up
    Rect m_scissor;
    bool m_scissorOn = false;
    Kind m_kind = Kind::NoGl;
    std::function<void()> m_beforePresent;
    SDL_Window* m_sdlWindow = nullptr;
    DisplayConnection m_connection;
    void* m_glContext = nullptr;
};

}  // namespace engine
