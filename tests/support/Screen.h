#pragma once

#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <functional>
#include <string>
#include <vector>

#include "platform/engine/base/Files.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/support/Patience.h"
#include "tests/support/Press.h"
#include "tests/support/ShownTexts.h"

/// The running scene as a player knows it, for tests that walk through views:
///
///     Screen::waitFor("有新内容需要更新");
///     Screen::press("更新");
class Screen {
public:
    /// All texts that show, a line each, those in front last.
    static std::string texts() {
        std::string lines;
        for (const std::string& text : allTexts()) lines += text + "\n";
        return lines;
    }
    static bool shows(const std::string& text) { return std::ranges::count(allTexts(), text) > 0; }
    static bool showsPart(const std::string& part) { return texts().find(part) != std::string::npos; }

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
    static void waitForPart(const std::string& part) {
        waitUntil([&] { return showsPart(part); }, part);
    }
    static void waitUntil(const std::function<bool()>& hasHappened, const std::string& what) {
        const bool comes = comesTrue([&] {
            if (hasHappened()) return true;
            engine::TestDriver::frame();
            return false;
        });
        ASSERT_TRUE(comes) << what << "\ndidn't come. There is:\n" << texts();
    }

    /// A button or a row of a list, see Press.h.
    static void press(const std::string& text) {
        ASSERT_TRUE(pressWhatSays(text)) << "nothing says " << text << " in:\n" << texts();
    }

    /// Keeps what the player sees at this point, for people to look at: bin/pictures/NAME.png.
    static void picture(const std::string& name) {
        engine::TestDriver::frames(30);
        const std::string folder = engine::Files::programFolder() + "pictures/";
        std::filesystem::create_directories(folder);
        engine::TestDriver::savePng(folder + name + ".png");
    }

private:
    static std::vector<std::string> allTexts() {
        const engine::Scene* scene = engine::Director::instance()->runningScene();
        return scene ? shownTexts(scene) : std::vector<std::string>();
    }
};
