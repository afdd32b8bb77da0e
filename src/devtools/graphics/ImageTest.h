#pragma once

#include "devtools/navigator/BaseTest.h"

/// The engine's own pictures: scaled, tinted, turned and stretched.
class ImageTest : public BaseTest {
public:
    static const char* getName() { return "Graphics.Image"; }
    static ImageTest* create() { return new ImageTest; }

    ImageTest();

private:
    engine::Sprite* addSprite(const std::string& name, const engine::Point& position);
    void addStretchedSprite();
};
