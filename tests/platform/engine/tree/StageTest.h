#pragma once

#include <gmock/gmock.h>

#include <functional>
#include <string>
#include <vector>

#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

namespace engine {

/// Runs real frames without pictures, and writes down what happens to the actors in them.
class StageTest : public testing::Test {
protected:
    using Events = std::vector<std::string>;
    static inline Events events;

    /// A node or scene that reports what happens to it, and then does what the test wants.
    template <class Base>
    class Reporting : public Base {
    public:
        explicit Reporting(std::string name) : name(std::move(name)) {}
        ~Reporting() override { events.push_back(name + " gone"); }

        void onEnter() override {
            Base::onEnter();
            events.push_back(name + " enters");
            if (entering) entering();
        }
        void onExit() override {
            events.push_back(name + " exits");
            Base::onExit();
        }
        void update(float seconds) override {
            events.push_back(name + " updates");
            if (updating) updating(seconds);
        }
        void draw() override {
            if (reportsDrawing) events.push_back(name + " drawn");
        }

        std::string name;
        std::function<void()> entering;
        std::function<void(float)> updating;
        bool reportsDrawing = false;
    };
    using Actor = Reporting<Node>;
    using Stage = Reporting<Scene>;

    void SetUp() override {
        TestDriver::start(480, 800, Window::Kind::NoGl);
        events.clear();
    }

    static Actor* actor(const std::string& name, Node* parent) {
        Actor* actor = autoreleased(new Actor(name));
        if (parent) parent->addChild(actor);
        return actor;
    }
    static Stage* stage(const std::string& name) { return autoreleased(new Stage(name)); }
    /// A scene that already runs.
    static Stage* runningStage(const std::string& name = "stage") {
        Stage* scene = stage(name);
        director->runFirstScene(scene);
        TestDriver::frame();
        events.clear();
        return scene;
    }
    /// What has happened since the last call.
    static Events taken() { return std::exchange(events, {}); }

    static inline Director* const director = Director::instance();
};

}  // namespace engine
