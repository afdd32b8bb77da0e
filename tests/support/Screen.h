#pragma once

#include <gtest/gtest.h>

#include <filesystem>
#include <functional>
#include <string>
#include <vector>

#include "platform/engine/base/Files.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/support/Patience.h"
#include "tests/support/Shown.h"

/// The running scene as a player knows it, for tests that walk through views:
///
///     Screen::waitFor("有新内容需要更新");
///     Screen::press("更新");
class Screen {
public:
    /// All texts that show, a line each, those in front last.
    static std::string texts() {
        std::string texts;
        for (const engine::Label* label : all<engine::Label>()) texts += label->getString() + "\n";
        return texts;
    }
    static bool shows(const std::string& text) { return texts().find(text) != std::string::npos; }

    /// Everything of this class that shows; what lies in front comes last.
    template <class Kind>
    static std::vector<Kind*> all() {
        const engine::Scene* scene = engine::Director::instance()->runningScene();
        return scene ? shown<Kind>(scene) : std::vector<Kind*>();
    }
    template <class Kind>
    static Kind* foremost() {  ///< Null when there is none.
        const std::vector<Kind*> found = all<Kind>();
        return found.empty() ? nullptr : found.back();
    }

    /// Lets frames go by until a text shows, or something else has happened.
    static void waitFor(const std::string& text) {
        waitUntil([&] { return shows(text); }, text);
    }
    static void waitUntil(const std::function<bool()>& hasHappened, const std::string& what) {
        const bool comes = comesTrue([&] {
            if (hasHappened()) return true;
            engine::TestDriver::frame();
            return false;
        });
        ASSERT_TRUE(comes) << what << "\ndidn't come. There is:\n" << texts();
    }

    /// The front-most button with this title, as soon as it has opened.
    static void press(const std::string& title) {
        constexpr int kFramesOfOpening = 20;
        engine::TestDriver::frames(kFramesOfOpening);
        engine::Button* button = nullptr;
        for (engine::Button* each : all<engine::Button>())
            if (each->title() == title) button = each;
        ASSERT_TRUE(button) << "no button " << title << " in:\n" << texts();
        engine::TestDriver::tap(button);
    }

    /// Keeps what the player sees at this point, for people to look at: bin/pictures/NAME.png.
    static void picture(const std::string& name) {
        engine::TestDriver::frames(30);
        const std::string folder = engine::Files::programFolder() + "pictures/";
        std::filesystem::create_directories(folder);
        engine::TestDriver::savePng(folder + name + ".png");
    }
};
