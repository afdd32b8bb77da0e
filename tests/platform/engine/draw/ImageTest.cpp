/*
 * Writes small PNG and JPEG files, then decodes their bytes whole, cut short or with a forged
 * header. Each file starts as the same two-coloured sample, is saved to a temporary folder and
 * read back before that folder goes. The tests reuse one Image for several decodes, so they also
 * show what a later call leaves of an earlier picture.
 */
#include "platform/engine/draw/Image.h"

#include <SDL_image.h>
#include <gtest/gtest.h>

#include <algorithm>

#include "platform/engine/base/Ref.h"
#include "tests/support/TemporaryFolder.h"

using namespace engine;

namespace {

using Bytes = std::vector<unsigned char>;

Bytes contentOf(const TemporaryFolder& folder, const std::string& name) {
    const std::string content = folder.read(name);
    return {content.begin(), content.end()};
}

/// Half of it red and clear, half of it blue and solid.
Ref<Image> sample() {
    const Ref<Image> image = adopt(new Image(32, 8));
    for (int i = 0; i < 32 * 8; ++i) {
        uint8_t* pixel = image->pixels() + 4 * i;
        const bool left = i % 32 < 16;
        pixel[left ? 0 : 2] = 200;
        pixel[3] = left ? 60 : 255;
    }
    return image;
}

Bytes png() {
    const TemporaryFolder folder;
    EXPECT_TRUE(sample()->savePng(folder.path("a.png")));
    return contentOf(folder, "a.png");
}

Bytes jpeg() {
    const TemporaryFolder folder;
    const Ref<Image> image = sample();
    // The surface borrows the image's pixels without copying them, so the image has to outlive it,
    // and freeing the surface leaves them alone.
    SDL_Surface* surface =
        SDL_CreateRGBSurfaceWithFormatFrom(image->pixels(), 32, 8, 32, 32 * 4, SDL_PIXELFORMAT_RGBA32);
    EXPECT_EQ(IMG_SaveJPG(surface, folder.path("a.jpg").c_str(), 95), 0);
    SDL_FreeSurface(surface);
    return contentOf(folder, "a.jpg");
}

}  // namespace

TEST(Image, ReadsPngWithItsStraightAlphaAndJpegAsOpaque) {
    const Ref<Image> image = adopt(new Image);
    const Bytes first = png();
    ASSERT_TRUE(image->decode(first.data(), first.size()));
    ASSERT_EQ(image->width(), 32);
    ASSERT_EQ(image->height(), 8);
    EXPECT_EQ(std::vector(image->pixels(), image->pixels() + 4), (std::vector<uint8_t>{200, 0, 0, 60}));

    const Bytes second = jpeg();
    ASSERT_TRUE(image->decode(second.data(), second.size()));
    // JPEG is lossy, so red may be off by a little. It stores no alpha, so the sample's 60 comes
    // back as 255.
    EXPECT_NEAR(image->pixels()[0], 200, 8);
    EXPECT_EQ(image->pixels()[3], 255);
}

TEST(Image, NeverKeepsHalfAPicture) {
    const Ref<Image> image = adopt(new Image);
    for (const Bytes& whole : {png(), jpeg()}) {
        // The step grows with the file, which keeps it to about 50 cuts. Cuts that lose fewer than
        // the last 20 bytes are not tried.
        for (size_t length = 0; length + 20 < whole.size(); length += 1 + whole.size() / 50) {
            // A full decode comes first so that the failing one has a picture to clear; otherwise
            // a width of 0 would prove nothing.
            ASSERT_TRUE(image->decode(whole.data(), whole.size()));
            const Bytes cut(whole.begin(), whole.begin() + static_cast<ptrdiff_t>(length));
            EXPECT_FALSE(image->decode(cut.data(), cut.size())) << length << " of " << whole.size();
            EXPECT_EQ(image->width(), 0);
        }
    }
    const Bytes text(100, 'x');
    EXPECT_FALSE(image->decode(text.data(), text.size()));
    EXPECT_FALSE(image->load("no/such.png"));
    EXPECT_FALSE(image->load(TemporaryFolder().path()));
}

TEST(Image, MakesNoRoomForASizeThatABrokenHeaderClaims) {
    Bytes bytes = jpeg();
    const unsigned char startOfFrame[] = {0xFF, 0xC0};
    const auto frame = std::search(bytes.begin(), bytes.end(), startOfFrame, startOfFrame + 2);
    // Marker (2 bytes), length (2) and precision (1) come before height and width, which therefore
    // sit at offsets 5 to 8. A search without a match returns the end and fails here too.
    ASSERT_LT(frame, bytes.end() - 9);
    for (int i = 5; i < 9; ++i) frame[i] = 0x28;  // height and width: 10280 each, in a few hundred bytes
    const Ref<Image> image = adopt(new Image);
    EXPECT_FALSE(image->decode(bytes.data(), bytes.size()));
}
