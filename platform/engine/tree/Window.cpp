#include "platform/engine/tree/Window.h"

#include <SDL.h>
#include <malloc.h>

#include <algorithm>
#include <cstdlib>
#include <cstring>
#include <utility>

#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Renderer.h"
#include "platform/engine/draw/TextureCache.h"

namespace engine {

namespace {

/// A new surface to draw on. The GL context can move from one surface to the next.
SDL_Window* createSdlWindow(Window::Kind kind, int width, int height, const char* title) {
    const Uint32 visibility = kind == Window::Kind::OnScreen ? SDL_WINDOW_RESIZABLE : SDL_WINDOW_HIDDEN;
    return SDL_CreateWindow(title, SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width, height,
                            SDL_WINDOW_OPENGL | SDL_WINDOW_ALLOW_HIGHDPI | visibility);
}

/// GL in software allocates megabytes for each frame and frees them after it. This makes the C library keep
/// the memory. Otherwise it would return it to the kernel, and getting it again takes longer than the
/// drawing.
void keepFreedMemory() {
    constexpr int kMegabyte = 1 << 20;
    mallopt(M_TRIM_THRESHOLD, 512 * kMegabyte);
    mallopt(M_MMAP_THRESHOLD, 32 * kMegabyte);
}

void askForGlEs() {
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 2);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
    for (SDL_GLattr color : {SDL_GL_RED_SIZE, SDL_GL_GREEN_SIZE, SDL_GL_BLUE_SIZE}) {
        SDL_GL_SetAttribute(color, 8);
    }
    SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, 0);
}

bool isVideoReady(Window::Kind kind) {
    // Without a display SDL draws off screen without an error. A caller that asked for a window must know
    // this.
    if (kind == Window::Kind::OnScreen && std::strcmp(SDL_GetCurrentVideoDriver(), "offscreen") == 0) {
        SDL_SetError("there is no display");
        return false;
    }
    return SDL_GL_LoadLibrary(nullptr) == 0;  // without this the last window would unload the driver
}

/// SDL's video stays up between windows: loading the graphics driver takes a second.
bool startVideo(Window::Kind kind) {
    static Window::Kind startedFor = Window::Kind::NoGl;
    if (kind == startedFor) return true;
    if (startedFor != Window::Kind::NoGl) SDL_QuitSubSystem(SDL_INIT_VIDEO);
    startedFor = Window::Kind::NoGl;

    if (kind == Window::Kind::OffScreen) {
        SDL_SetHintWithPriority(SDL_HINT_VIDEODRIVER, "offscreen", SDL_HINT_OVERRIDE);
    } else {
        SDL_ResetHint(SDL_HINT_VIDEODRIVER);
    }
    SDL_SetHint(SDL_HINT_VIDEO_X11_FORCE_EGL, "1");  // only EGL gives GL ES under X
    SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");
    keepFreedMemory();
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) return false;
    askForGlEs();
    if (!isVideoReady(kind)) {
        SDL_QuitSubSystem(SDL_INIT_VIDEO);
        return false;
    }
    startedFor = kind;
    return true;
}

}  // namespace

Window* Window::instance() {
    static Window* const window = new Window;  // never destroyed: static destructors still ask it
    return window;
}

bool Window::open(Kind kind, int frameWidth, int frameHeight, const std::string& title) {
    close();
    m_kind = kind;
    if (kind != Kind::NoGl) {
        const bool started = startVideo(kind);
        m_sdlWindow = started ? createSdlWindow(kind, frameWidth, frameHeight, title.c_str()) : nullptr;
        m_glContext = m_sdlWindow ? SDL_GL_CreateContext(m_sdlWindow) : nullptr;
        if (!m_glContext) {
            log("[Error]Window::open, no GL context: %s", SDL_GetError());
            close();
            return false;
        }
        if (kind == Kind::OnScreen) m_connection = DisplayConnection(m_sdlWindow);
        SDL_GL_SetSwapInterval(kind == Kind::OnScreen ? 1 : 0);
        Renderer::instance()->openGl();
        // The driver must outlive the last texture, whichever way the process ends.
        static const int closesAtExit = std::atexit([] { instance()->close(); });
        static_cast<void>(closesAtExit);
    }
    takeFrameSize(frameWidth, frameHeight);
    return true;
}

void Window::resize(int frameWidth, int frameHeight) {
    const Size size{static_cast<float>(frameWidth), static_cast<float>(frameHeight)};
    // A surface off screen never changes its size: the context moves to a new one.
    if (m_kind == Kind::OffScreen && m_glContext && size != m_frameSize) {
        SDL_Window* next = createSdlWindow(m_kind, frameWidth, frameHeight, "");
        if (!next || SDL_GL_MakeCurrent(next, m_glContext) != 0) {
            log("[Error]Window::resize, %s", SDL_GetError());
            if (next) SDL_DestroyWindow(next);
            return;
        }
        SDL_DestroyWindow(m_sdlWindow);
        m_sdlWindow = next;
    }
    takeFrameSize(frameWidth, frameHeight);
}

void Window::close() {
    TextureCache::instance()->clear();
    if (m_glContext) Renderer::instance()->closeGl();
    if (!isLost()) {  // a lost window is gone already
        if (m_glContext) SDL_GL_DeleteContext(m_glContext);
        if (m_sdlWindow) SDL_DestroyWindow(m_sdlWindow);
    }
    m_glContext = nullptr;
    m_sdlWindow = nullptr;
    m_connection = {};
    m_kind = Kind::NoGl;
}

void Window::present() {
    if (const auto function = std::exchange(m_beforePresent, nullptr)) function();
    if (m_glContext && !isLost()) SDL_GL_SwapWindow(m_sdlWindow);
}

// ---- Points and pixels

void Window::takeFrameSize(int width, int height) {
    if (m_kind == Kind::OnScreen) SDL_GL_GetDrawableSize(m_sdlWindow, &width, &height);
    m_frameSize = {static_cast<float>(std::max(width, 1)), static_cast<float>(std::max(height, 1))};
    updateMapping();
}

void Window::setDesignSize(float width, float height, int policy) {
    m_designSize = {width, height};
    m_policy = policy;
    updateMapping();
}

void Window::updateMapping() {
    m_visible = {{}, m_designSize};
    m_viewport = {{}, m_frameSize};
    const Size scale{m_frameSize.width / m_designSize.width, m_frameSize.height / m_designSize.height};
    if (m_policy == KeepHeight) {
        m_visible.size.width = m_frameSize.width / scale.height;
    } else if (m_policy == Borders) {
        m_viewport.size = m_designSize * std::min(scale.width, scale.height);
        m_viewport.origin = {(m_frameSize.width - m_viewport.size.width) / 2,
                             (m_frameSize.height - m_viewport.size.height) / 2};
    }
    Renderer::instance()->setFrame(m_viewport, m_visible);
}

Point Window::frameToDesign(const Point& pixel) const {
    const float up = m_frameSize.height - pixel.y;
    return {m_visible.minX() + (pixel.x - m_viewport.minX()) * m_visible.size.width / m_viewport.size.width,
            m_visible.minY() + (up - m_viewport.minY()) * m_visible.size.height / m_viewport.size.height};
}

Point Window::designToFrame(const Point& point) const {
    const float up =
        m_viewport.minY() + (point.y - m_visible.minY()) * m_viewport.size.height / m_visible.size.height;
    return {m_viewport.minX() + (point.x - m_visible.minX()) * m_viewport.size.width / m_visible.size.width,
            m_frameSize.height - up};
}

Point Window::pixelsPerPoint() const {
    return {m_viewport.size.width / m_visible.size.width, m_viewport.size.height / m_visible.size.height};
}

}  // namespace engine
