/*
 * Feeds SDL events through WindowEvents and records what reaches the engine's listeners. The
 * fixture is itself the text input: it notes touches, released keys and typed text in one list, so
 * their order can be compared. Its helpers mouse and press build events, and happen puts them in
 * SDL's queue, delivers them and runs a frame.
 */
#include "platform/host/WindowEvents.h"

#include <SDL.h>
#include <gmock/gmock.h>

#include "platform/engine/base/Log.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/KeyListener.h"
#include "platform/engine/input/TextInput.h"
#include "platform/engine/input/Touch.h"
#include "platform/engine/input/TouchListener.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using namespace engine;
using testing::ElementsAre;

namespace {

/// A scene that writes down what reaches it, and can be typed into.
class WindowEventsTest : public testing::Test, public Object, public TextInput {
protected:
    void SetUp() override {
        // The window is twice the design in both directions, so mouse positions are halved, and y
        // is turned to count upwards.
        TestDriver::start(960, 1600);
        Scene* scene = Scene::create();
        auto* touches = TouchListener::create(false);
        // The comma operator records the touch and then returns true, which accepts it; moves and
        // the end are expected to follow.
        touches->onBegan = [this](Touch* touch) { return note("began", touch), true; };
        touches->onMoved = [this](Touch* touch) { note("moved", touch); };
        touches->onEnded = [this](Touch* touch) { note("ended", touch); };
        Dispatcher::instance()->add(touches, scene);
        auto* keys = KeyListener::create();
        keys->onReleased = [this](int code) { m_heard.push_back(formatted("key %d", code)); };
        Dispatcher::instance()->add(keys, scene);
        Director::instance()->runFirstScene(scene);
        TestDriver::frame();
    }
    // The Dispatcher outlives the fixture, so it must not keep the fixture as its focus.
    void TearDown() override { Dispatcher::instance()->focus(nullptr); }

    void note(const char* what, Touch* touch) {
        m_heard.push_back(formatted("%s %g %g", what, touch->location().x, touch->location().y));
    }
    void typed(const std::string& text) override { m_heard.push_back(text); }
    void erased() override { m_heard.push_back("erased"); }
    bool isWithin(const Point&) const override { return true; }
    void inputEnded() override { m_heard.push_back("done"); }

    void mouse(Uint32 type, int x, int y, Uint8 button = SDL_BUTTON_LEFT) {
        SDL_Event event = {};
        event.type = type;
        if (type == SDL_MOUSEMOTION) {
            event.motion.x = x;
            event.motion.y = y;
        } else {
            event.button.button = button;
            event.button.x = x;
            event.button.y = y;
        }
        happen(event);
    }
    // Imitates SDL's order for a key: down, then the text it produces if there is any, then up. A
    // frame runs after each event, so the release is handled apart from the press.
    void press(SDL_Keycode key, const char* text = "") {
        SDL_Event event = {};
        event.type = SDL_KEYDOWN;
        event.key.keysym.sym = key;
        happen(event);
        if (*text) {
            SDL_Event input = {};
            input.type = SDL_TEXTINPUT;
            // Copies at most the size of SDL's fixed array and terminates the text.
            SDL_strlcpy(input.text.text, text, sizeof(input.text.text));
            happen(input);
        }
        // The event is used again with a new type; the key code set above stays in it.
        event.type = SDL_KEYUP;
        happen(event);
    }
    void happen(SDL_Event& event) {
        SDL_PushEvent(&event);
        m_events.deliver();
        TestDriver::frame();
    }

    WindowEvents m_events;
    std::vector<std::string> m_heard;
};

}  // namespace

TEST_F(WindowEventsTest, TheMouseIsAFinger) {
    // Neither the right button nor a move without a pressed button makes a touch. The left press
    // at (200, 1200) becomes (200 / 2, (1600 - 1200) / 2) = (100, 200).
    mouse(SDL_MOUSEBUTTONDOWN, 200, 1200, SDL_BUTTON_RIGHT);
    mouse(SDL_MOUSEMOTION, 200, 1200);
    mouse(SDL_MOUSEBUTTONDOWN, 200, 1200);
    mouse(SDL_MOUSEMOTION, 240, 1000);
    mouse(SDL_MOUSEBUTTONUP, 240, 1000);
    EXPECT_THAT(m_heard, ElementsAre("began 100 200", "moved 120 300", "ended 120 300"));
}

TEST_F(WindowEventsTest, OnlyEscapeIsTheBackKey) {
    press(SDLK_ESCAPE);
    // Backspace leaves no event, so it cannot be mistaken for the back key, code 8, which Escape
    // sends. Other keys keep their SDL code, as 97 for a.
    press(SDLK_BACKSPACE);
    press(SDLK_a);
    EXPECT_THAT(m_heard, ElementsAre("key 8", "key 97"));
}

TEST_F(WindowEventsTest, WhatIsTypedIsNoKeyOfTheGame) {
    Dispatcher::instance()->focus(this);
    // While the input has the focus, the text arrives but the key does not.
    press(SDLK_a, "啊");
    press(SDLK_BACKSPACE);
    // The first Return ends the input, and its release is swallowed too, although the input is
    // over by then. The second finds no input and arrives as key 13. Escape behaves alike below,
    // after the focus has been set again.
    press(SDLK_RETURN);
    press(SDLK_RETURN);
    Dispatcher::instance()->focus(this);
    press(SDLK_ESCAPE);
    press(SDLK_ESCAPE);
    EXPECT_THAT(m_heard, ElementsAre("啊", "erased", "done", "key 13", "done", "key 8"));
}
