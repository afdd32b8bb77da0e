#pragma once

#include <algorithm>

#include "platform/engine/base/Color.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/draw/Image.h"

inline const engine::Color4 kRed(255, 0, 0), kGreen(0, 255, 0), kBlue(0, 0, 255), kWhite(255, 255, 255);

/// A picture of 40 x 40 that shows how it was turned: red and green above, blue and white below.
inline engine::Ref<engine::Image> fourColours() {
    constexpr int kSize = 40;
    const auto image = engine::adopt(new engine::Image(kSize, kSize));
    uint8_t* pixel = image->pixels();
    for (int y = 0; y < kSize; ++y) {
        for (int x = 0; x < kSize; ++x, pixel += 4) {
            const bool isLeft = x < kSize / 2;
            const engine::Color4& color =
                y < kSize / 2 ? (isLeft ? kRed : kGreen) : (isLeft ? kBlue : kWhite);
            std::copy_n(&color.r, 4, pixel);
        }
    }
    return image;
}
