/*
 * Runs the gallery: saves a PNG of each page, or of those whose names contain one of the given
 * words, into a folder. main() opens the packed world once, then savePage() starts the test driver
 * afresh for each page, sets a background, lets the page show itself and waits as long as it asks.
 * The exit code is 0 when the pictures were saved, 1 when one failed and 2 when the folder is
 * missing from the command line.
 */
#include <algorithm>
#include <cmath>
#include <cstdio>
#include <filesystem>
#include <span>

#include "engine/util/QVConfigManager.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/OpenWorld.h"

using engine::TestDriver;

namespace {

bool saveFilm(const GalleryPage& page, const std::filesystem::path& folder, int framesBetween) {
    bool isSaved = true;
    for (int i = 0; i < page.pictures; ++i) {
        // The call stands before the && so that a failed picture does not keep the later ones from
        // being saved.
        isSaved =
            TestDriver::savePng(folder / engine::formatted("%s-%02d.png", page.name.c_str(), i)) && isSaved;
        TestDriver::frames(framesBetween);
    }
    return isSaved;
}

bool savePage(const GalleryPage& page, const std::filesystem::path& folder) {
    constexpr float kFramesPerSecond = 60;

    TestDriver::start();
    engine::Scene* stage = engine::Scene::create();
    engine::Sprite* background = engine::Sprite::create("game/bg/bg_battle1.png");
    background->setPosition(240, 400);
    stage->addChild(background);
    engine::Director::instance()->runFirstScene(stage);
    TestDriver::frame();
    page.show(stage);
    // Rounded and not cut off: 2.1 seconds times 60 comes out just below 126 as a float, and a
    // plain cast would lose a frame.
    const auto frames = static_cast<int>(std::lround(page.seconds * kFramesPerSecond));
    // For a film the seconds are the time between pictures, and the first one is taken without
    // waiting.
    if (page.pictures > 1) return saveFilm(page, folder, frames);
    TestDriver::frames(frames);
    return TestDriver::savePng(folder / (page.name + ".png"));
}

}  // namespace

int main(int argc, char** argv) {
    const std::span<char*> arguments(argv, argc);
    if (arguments.size() < 2) {
        std::puts("gallery FOLDER [NAME...]");
        return 2;
    }
    const std::filesystem::path folder = arguments[1];
    const auto wanted = arguments.subspan(2);
    std::filesystem::create_directories(folder);
    openPackedWorld();
    QVConfigManager::instance()->setInverseContentScale(1);

    bool isSaved = true;
    for (const GalleryPage& page : GalleryPages::all()) {
        // Part of a name is enough: "trade-sell" also picks "trade-sell-sold".
        const auto isIn = [&page](const char* name) { return page.name.find(name) != std::string::npos; };
        if (!wanted.empty() && std::ranges::none_of(wanted, isIn)) continue;
        isSaved = savePage(page, folder) && isSaved;
    }
    return isSaved ? 0 : 1;
}
