/*
 * Loads pictures from a temporary package and checks which texture the cache hands out for a name.
 * A name is resolved to a file first, so different spellings share one entry, while names without
 * a file serve for pictures added by hand. Entries live until dropUnused finds no other holder.
 * The sprite classes load by name in the same way and report a missing picture with null.
 */
#include "platform/engine/draw/TextureCache.h"

#include "platform/engine/base/Files.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/draw/Sprite.h"
#include "tests/platform/engine/draw/FrameTest.h"
#include "tests/support/TemporaryFolder.h"

using namespace engine;

namespace {

/// In a package of its own.
class TextureCacheTest : public FrameTest {
protected:
    void SetUp() override {
        FrameTest::SetUp();
        m_packageBefore = Files::packageRoot();
        std::filesystem::create_directories(m_package.path("gui/pictures"));
        Files::setPackageRoot(m_package.path());
        // Lets "pictures/a.png" find the file in gui/pictures.
        Files::addSearchPath("gui/");
    }

    // The root is shared by the whole process; left as it is, later tests would search this test's
    // folder.
    void TearDown() override { Files::setPackageRoot(m_packageBefore); }

    void write(const std::string& name) {
        // A failed assertion leaves only this helper, and the test that called it goes on.
        ASSERT_TRUE(picture({{kRed, kGreen}})->savePng(m_package.path(name)));
    }

    const TemporaryFolder m_package;
    std::string m_packageBefore;
};

}  // namespace

TEST_F(TextureCacheTest, GivesOneTextureHoweverThePictureIsNamed) {
    write("gui/pictures/a.png");
    TextureCache* cache = TextureCache::instance();
    Texture* texture = cache->load("gui/pictures/a.png");
    ASSERT_TRUE(texture);
    EXPECT_EQ(cache->load("pictures/a.png"), texture);
    EXPECT_EQ(cache->load(m_package.path("gui/pictures/a.png")), texture);
    EXPECT_EQ(cache->get("pictures/a.png"), texture);
    // The name is taken, so the blue picture is ignored and the loaded texture returned.
    EXPECT_EQ(cache->add(picture({{kBlue}}), "pictures/a.png"), texture) << "the first one stays";
    EXPECT_EQ(cache->get("fr_1"), nullptr);
    Texture* made = cache->add(picture({{kBlue}}), "fr_1");
    EXPECT_NE(made, nullptr);
    EXPECT_EQ(cache->get("fr_1"), made);
}

TEST_F(TextureCacheTest, FindsAPictureThatHasJustBeenWritten) {
    // This miss must not be remembered, or the file written next would stay unfound.
    EXPECT_EQ(TextureCache::instance()->load("pictures/later.png"), nullptr);
    write("gui/pictures/later.png");
    EXPECT_NE(TextureCache::instance()->load("pictures/later.png"), nullptr);
}

TEST_F(TextureCacheTest, DropsOnlyWhatNobodyElseHolds) {
    TextureCache* cache = TextureCache::instance();
    // The sprite is held past the draining of the pool, and it in turn holds its texture.
    const Ref<Sprite> user = Sprite::create(cache->add(picture({{kRed}}), "used"));
    cache->add(picture({{kRed}}), "unused");
    // References still waiting in the pool would count as holders and keep "unused" alive.
    TestDriver::drainPool();
    cache->dropUnused();
    EXPECT_EQ(cache->get("used"), user->texture());
    EXPECT_EQ(cache->get("unused"), nullptr);
}

TEST_F(TextureCacheTest, MissingPicturesGiveNullAndChangeNothingSilently) {
    write("gui/pictures/a.png");
    const Ref<Sprite> sprite = Sprite::create("pictures/a.png");
    const LogCapture captured = TestDriver::captureLog();
    // Two of these names are folders that do exist, so finding something at the path is not
    // enough.
    for (const char* missing : {"", "no.png", "gui", "gui/pictures/"}) {
        EXPECT_EQ(Sprite::create(missing), nullptr) << missing;
        EXPECT_EQ(Sprite::create(missing, {0, 0, 1, 1}), nullptr) << missing;
        EXPECT_EQ(NineSliceSprite::create(missing), nullptr) << missing;
        Texture* before = sprite->texture();
        sprite->setPicture(missing);
        EXPECT_EQ(sprite->texture(), before) << missing;
    }
    sprite->setTexture(nullptr);
    // Taking the texture away keeps the size of the 2 x 1 picture.
    EXPECT_EQ(sprite->contentSize(), Size(2, 1));
    EXPECT_EQ(captured.texts().size(), 0u);
}
