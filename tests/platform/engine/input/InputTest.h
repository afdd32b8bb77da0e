/*
 * Starts the engine with a view of 480 by 800 and gives tests a running scene, with helpers that
 * hang listeners and controls on its nodes. What these hear goes as words into one string, in the
 * order of the calls, and reading it starts a new one. The callbacks hold the fixture's address,
 * so they must not run after it is gone.
 */
#pragma once

#include <gtest/gtest.h>

#include <string>

#include "platform/engine/control/Control.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/KeyListener.h"
#include "platform/engine/input/Touch.h"
#include "platform/engine/input/TouchListener.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Layer.h"
#include "platform/engine/tree/Scene.h"

namespace engine {

/// A running scene whose nodes write down the touches and keys that they get: "front front:moved back".
class InputTest : public testing::Test {
protected:
    InputTest() {
        TestDriver::start(480, 800, Window::Kind::NoGl);
        m_scene = Scene::create();
        Director::instance()->runFirstScene(m_scene);
        TestDriver::frame();
    }

    /// What was heard since the last call.
    std::string heard() { return std::exchange(m_heard, {}); }
    void hear(const std::string& what) { m_heard += m_heard.empty() ? what : " " + what; }

    enum Answer { Ignores, Claims, Swallows };
    // Ignores answers false; Claims and Swallows both answer true and differ in how the listener
    // is created. The name is copied into the callbacks. The listener is returned so that a test
    // can replace one callback and keep the rest.
    TouchListener* listen(Node* node, const std::string& name, Answer answer) {
        TouchListener* listener = TouchListener::create(answer == Swallows);
        listener->onBegan = [=, this](Touch*) {
            hear(name);
            return answer != Ignores;
        };
        listener->onMoved = [=, this](Touch*) { hear(name + ":moved"); };
        listener->onEnded = [=, this](Touch*) { hear(name + ":ended"); };
        listener->onCancelled = [=, this](Touch*) { hear(name + ":cancelled"); };
        Dispatcher::instance()->add(listener, node);
        return listener;
    }

    KeyListener* listenForKeys(Node* node, const std::string& name) {
        KeyListener* listener = KeyListener::create();
        // Writes at the release of a key, with its code, as in upper:8.
        listener->onReleased = [=, this](int code) { hear(name + ":" + std::to_string(code)); };
        Dispatcher::instance()->add(listener, node);
        return listener;
    }

    Node* place(Node* node, Node* parent, float x, float y, float width, float height) {
        node->setPosition(x, y);
        node->setContentSize({width, height});
        parent->addChild(node);
        return node;
    }

    /// A control of 100 x 50 around this place. It writes down its name when it is pressed.
    Control* control(Node* parent, const std::string& name, float x = 240, float y = 400) {
        // The new control starts with one reference, which adopt takes over; the parent holds it
        // once this Ref is gone.
        const Ref<Control> control = adopt(new Control);
        control->addHandler(
            m_scene, [=, this](Object*, ControlEvent) { hear(name); }, ControlEvent::TouchUpInside);
        place(control, parent, x, y, 100, 50);
        return control;
    }

    Node* node(Node* parent, int z = 0) {
        Node* node = Node::create();
        parent->addChild(node, z);
        return node;
    }

    // Keeps the first scene alive even after the director has gone on to another.
    Ref<Scene> m_scene;

private:
    std::string m_heard;
};

}  // namespace engine
