/*
 * Empties SDL's event queue and passes the input on to the Dispatcher, with all positions
 * converted to the game's design coordinates. Mouse and fingers share one kind of touch, told
 * apart by number. Closing the window and losing the focus only set flags, which the caller reads
 * after deliver(). Keys take one of two ways, depending on whether a text field has the focus when
 * they are pressed: as typing, or as a key reported on release.
 */
#include "platform/host/WindowEvents.h"

#include <SDL.h>

#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/KeyListener.h"
#include "platform/engine/tree/Window.h"

using engine::Dispatcher;
using engine::Point;
using engine::Window;

namespace {

constexpr int kMouse = 0;
// Fingers are counted from 1, so that a finger whose SDL id is 0 isn't mixed up with the mouse.
constexpr int kFirstFinger = 1;

/// Takes fractions of the window's size, with the origin at its top left.
Point designPoint(float x, float y) {
    // In a frame of 960 x 1600, the fractions 0.5 and 0.25 give the point (480, 400), which is
    // then converted to design coordinates.
    const engine::Size frame = Window::instance()->frameSize();
    return Window::instance()->frameToDesign({x * frame.width, y * frame.height});
}

/// The mouse moves in units of the desktop, which may be larger than pixels.
Point mousePoint(int x, int y) {
    // Starting at 1 keeps the divisions below defined when SDL has no size to give.
    int width = 1;
    int height = 1;
    SDL_GetWindowSize(SDL_GL_GetCurrentWindow(), &width, &height);
    return designPoint(static_cast<float>(x) / width, static_cast<float>(y) / height);
}

int fingerNumber(const SDL_TouchFingerEvent& finger) {
    return kFirstFinger + static_cast<int>(finger.fingerId);
}

}  // namespace

WindowEvents::WindowEvents() {
    SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");  // a real finger must not also count as a mouse
}

// A lost window counts as a request to close, and the waiting events are left alone. Otherwise the
// queue is emptied first, and text input then follows the focus; SDL is called only when the two
// disagree.
void WindowEvents::deliver() {
    if (Window::instance()->isLost()) {
        m_closeRequested = true;
        return;
    }
    for (SDL_Event event; SDL_PollEvent(&event);) handle(event);

    // Otherwise the input method would keep keys for itself that the game waits for.
    const bool isTyping = Dispatcher::instance()->focused();
    if (isTyping && !SDL_IsTextInputActive()) SDL_StartTextInput();
    if (!isTyping && SDL_IsTextInputActive()) SDL_StopTextInput();
}

void WindowEvents::handle(const SDL_Event& event) {
    Dispatcher* game = Dispatcher::instance();
    // The event is a union: only the member that fits event.type may be read. Binding the
    // references reads nothing yet.
    const SDL_MouseButtonEvent& button = event.button;
    const SDL_MouseMotionEvent& motion = event.motion;
    const SDL_TouchFingerEvent& finger = event.tfinger;
    switch (event.type) {
        case SDL_QUIT:
            m_closeRequested = true;
            break;
        case SDL_WINDOWEVENT:
            handleWindow(event.window);
            break;

        case SDL_MOUSEBUTTONDOWN:
            if (button.button == SDL_BUTTON_LEFT)
                game->queueTouchBegan(kMouse, mousePoint(button.x, button.y));
            break;
        case SDL_MOUSEMOTION:
            // Moves are passed on whether or not a button is held.
            game->queueTouchMoved(kMouse, mousePoint(motion.x, motion.y));
            break;
        case SDL_MOUSEBUTTONUP:
            if (button.button == SDL_BUTTON_LEFT)
                game->queueTouchEnded(kMouse, mousePoint(button.x, button.y));
            break;

        case SDL_FINGERDOWN:
            game->queueTouchBegan(fingerNumber(finger), designPoint(finger.x, finger.y));
            break;
        case SDL_FINGERMOTION:
            game->queueTouchMoved(fingerNumber(finger), designPoint(finger.x, finger.y));
            break;
        case SDL_FINGERUP:
            game->queueTouchEnded(fingerNumber(finger), designPoint(finger.x, finger.y));
            break;

        case SDL_KEYDOWN:
            pressKey(event.key.keysym.sym);
            break;
        case SDL_KEYUP:
            releaseKey(event.key.keysym.sym);
            break;
        case SDL_TEXTINPUT:
            game->queueText(event.text.text);
            break;
    }
}

void WindowEvents::handleWindow(const SDL_WindowEvent& event) {
    switch (event.event) {
        // SDL sends this for every change of size, whether it comes from the user or from the
        // program.
        case SDL_WINDOWEVENT_SIZE_CHANGED:
            Window::instance()->resize(event.data1, event.data2);
            break;
        // Only the last state counts: when focus is lost and regained within one deliver(), the
        // caller sees no change.
        case SDL_WINDOWEVENT_FOCUS_LOST:
            m_inBackground = true;
            break;
        case SDL_WINDOWEVENT_FOCUS_GAINED:
            m_inBackground = false;
            break;
    }
}

// Without a focused field, nothing happens until the key is released. Escape is left out of
// m_typedKeys, so that it works as the back key even while somebody types. A held backspace
// deletes again with each repeated event.
void WindowEvents::pressKey(SDL_Keycode key) {
    Dispatcher* game = Dispatcher::instance();
    if (!game->focused() || key == SDLK_ESCAPE) return;
    m_typedKeys.insert(key);
    if (key == SDLK_BACKSPACE) game->queueBackspace();
    if (key == SDLK_RETURN || key == SDLK_KP_ENTER) game->queueEnter();
}

void WindowEvents::releaseKey(SDL_Keycode key) {
    // Decided by the press, not by the present focus: if the field loses the focus while a key is
    // down, its release is still held back. Erasing the key lets its next press count afresh.
    if (m_typedKeys.erase(key) || key == SDLK_BACKSPACE) return;  // the latter has the back key's number
    Dispatcher::instance()->queueKey(key == SDLK_ESCAPE ? engine::kBackKey : key);
}
