#pragma once

#include <gtest/gtest.h>

#include <initializer_list>

#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/Renderer.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Node.h"

namespace engine {

inline void PrintTo(const Color4& c, std::ostream* out) {
    *out << "(" << +c.r << ", " << +c.g << ", " << +c.b << ", " << +c.a << ")";
}

/// Draws by hand into a real frame of 480 x 800 pixels, one pixel a point, and reads colours back.
class FrameTest : public testing::Test {
protected:
    static inline const Color4 kBlack{0, 0, 0};
    static inline const Color4 kWhite{255, 255, 255};
    static inline const Color4 kRed{255, 0, 0};
    static inline const Color4 kGreen{0, 255, 0};
    static inline const Color4 kBlue{0, 0, 255};

    void SetUp() override {
        TestDriver::start();
        Renderer::instance()->beginFrame();
    }

    /// The colour of the pixel whose lower left corner is this point.
    static Color4 at(float x, float y) { return TestDriver::colorAt(x + 0.5f, y + 0.5f); }

    /// A picture from its rows, top row first.
    static Ref<Image> picture(std::initializer_list<std::initializer_list<Color4>> rows) {
        const Ref<Image> image =
            adopt(new Image(static_cast<int>(rows.begin()->size()), static_cast<int>(rows.size())));
        uint8_t* to = image->pixels();
        for (const auto& row : rows) {
            for (const Color4& color : row) {
                for (uint8_t component : {color.r, color.g, color.b, color.a}) *to++ = component;
            }
        }
        return image;
    }

    /// A texture of one colour.
    static Ref<Texture> plain(const Color4& color, int width = 10, int height = 10) {
        const Ref<Image> image = adopt(new Image(width, height));
        for (int i = 0; i < width * height; ++i) std::copy_n(&color.r, 4, image->pixels() + 4 * i);
        return Texture::create(image);
    }
};

}  // namespace engine
