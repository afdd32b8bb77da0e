/*
 * Checks which picture CRes picks for an id and what it falls back to when the picture is absent.
 * The texture tests put one-pixel PNG files into a temporary package and load them through
 * TextureCache; the answers of CRes are then compared with those textures by pointer, so both must
 * come from the same cache. The last test compares file paths instead of textures.
 */
#include "game/data/style/CRes.h"

#include <gtest/gtest.h>

#include <filesystem>

#include "game/data/style/CStyle.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/TextureCache.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/support/TemporaryFolder.h"

using engine::Texture;

namespace {

/// A package with a few pictures.
class CResTest : public testing::Test {
protected:
    void SetUp() override {
        engine::TestDriver::start(480, 800, engine::Window::Kind::NoGl);
        // The root has to be set before CRes looks for anything, as it would otherwise search
        // outside the temporary folder.
        engine::Files::setPackageRoot(m_package.path());
        m_default = add("misc/default_icon.png");
    }

    Texture* add(const std::string& name) {
        const std::string path = m_package.path("game/gui/panelResources/" + name);
        std::filesystem::create_directories(std::filesystem::path(path).parent_path());
        EXPECT_TRUE(engine::Image(1, 1).savePng(path));
        return engine::TextureCache::instance()->load(path);
    }

    const TemporaryFolder m_package;
    Texture* m_default = nullptr;
};

}  // namespace

TEST_F(CResTest, TheDefaultIconStandsInForWhatIsMissing) {
    Texture* item = add("item_icon/item_7.png");
    Texture* flee = add("battle/icon_flee1.png");
    ASSERT_TRUE(item && flee && m_default);
    EXPECT_EQ(CRes::getBagIconTexture(7), item);
    EXPECT_EQ(CRes::getIconTexture(0, 7), item);
    EXPECT_EQ(CRes::getBagIconTexture(8), m_default);
    EXPECT_EQ(CRes::getBagIconTexture(8, false), nullptr);
    EXPECT_EQ(CRes::getSkillIconTexture(7, false), nullptr);
    EXPECT_EQ(CRes::getBattleTypeTexture(7), flee);
    for (int kind : {0, 1, 8}) EXPECT_EQ(CRes::getBattleTypeTexture(kind), m_default) << kind;
    EXPECT_EQ(CRes::getAttackTypeTexture(0), m_default);
    EXPECT_EQ(CRes::getUseCodeTexture(1), m_default);
    EXPECT_EQ(CRes::getIconTexture(4, 7), nullptr);
}

TEST_F(CResTest, ShowsAnUnknownFaceBeforeTheOwnPlayerIsThere) {
    Texture* unknown = add("mugshot/head_0.png");
    add("mugshot/head_1.png");
    Texture* second = add("mugshot/head_2.png");
    // Picture head_1 exists, yet face 1 gives head_0 while there is no own player; face 2 is not
    // affected.
    EXPECT_EQ(CRes::getMugshotTexture(1), unknown);
    EXPECT_EQ(CRes::getMugshotTexture(2), second);
    EXPECT_EQ(CRes::getMugshotTextureWithJobSex(1, 0), second);
}

TEST_F(CResTest, ConversationsThatAreNothingElseAreChat) {
    const std::string chat = CStyle::instance()->chatIcon;
    EXPECT_EQ(chat, "game/gui/panelResources/icon/icon_chat.png");
    for (int kind : {0, 7}) EXPECT_EQ(CRes::getDialogIconFile(kind), chat) << kind;
    EXPECT_EQ(CRes::getDialogIconFile(1), CStyle::instance()->shopIcon);
}
