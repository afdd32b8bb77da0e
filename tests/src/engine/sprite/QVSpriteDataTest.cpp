/*
 * Checks how sprite files turn into frames, animations and bounds, and how long the loaded parts
 * stay in memory. Some tests build bytes by hand and pass them to initWithBytes; the others write
 * files through the fixture and load them by path from the sprite data manager. That manager
 * shares its data by path, while the picture files are counted in a cache of their own, so a clone
 * can change its pictures alone and a sweep can drop one and keep the other.
 */
#include "engine/sprite/QVSpriteData.h"

#include <gtest/gtest.h>

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVLogger.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/testing/LogCapture.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/support/SpriteFiles.h"

using engine::Color4;

namespace {

const Color4 kRed(255, 0, 0);

class QVSpriteDataTest : public testing::Test {
protected:
    QVSpriteDataTest() { engine::TestDriver::start(); }

    // Returns the manager's own object, the same one for a path until it is swept. Whoever needs
    // it beyond releaseUnusedResource must hold a reference or a clone, since data that only the
    // manager holds is freed.
    static QVSpriteData* load(const std::string& path) {
        return QVResourceManager::instance()->getSpriteDataManager()->getSpriteData(path);
    }
    static int fragmentFiles() {
        return QVResourceManager::instance()->getFragmentFileManager()->getIntObjectCount();
    }

    const SpriteFiles files;
};

}  // namespace

TEST_F(QVSpriteDataTest, ReadsFramesAndAnimations) {
    // Coordinates are stored in tenths and scales in hundredths, so -305 becomes -30.5 and -50
    // becomes -0.5. Alpha 51 is 51/255 = 0.2, and a turn of 64 is 64/256 of a circle, read with
    // the opposite sign as -1.5708.
    const WireBytes bytes = WireBytes()
                                .i8(3)
                                .i8(2)  // fragment files
                                .i8(1)
                                .text("10001")
                                .i8(2)
                                .text("5")  // behind the list
                                .i16(1)     // frames
                                .i8(1)      // pictures of it
                                .i8(200)
                                .i8(1)
                                .i16(-305)
                                .i16(20)
                                .i8(51)
                                .i16(-150)
                                .i16(-50)
                                .i8(64)
                                .i8(1)
                                .i16(1)
                                .i16(2)
                                .i16(3)
                                .i16(4)
                                .i8(5)
                                .i8(2)
                                .i8(7)
                                .i16(-9)
                                .i16(8)
                                .i16(0)
                                .i16(0)
                                .i8(0)
                                .i16(10)
                                .i16(-11)
                                .i16(0)
                                .i16(0)
                                .i16(1)  // animations
                                .add(animationOf(250, {0, 3}, 200));
    QVDataBlock in(bytes.data(), bytes.size());
    const auto data = engine::adopt(new QVSpriteData);
    ASSERT_TRUE(data->initWithBytes(in));
    EXPECT_EQ(QVLogger::instance()->getStringList().back(), "readFragmentPart: index out of bound");
    // Slot 0 isn't named in the bytes and stays 0. Slot 2 lies behind the list of two, so its
    // entry is logged and dropped, and asking for it gives -1.
    EXPECT_EQ(data->getFragmentID(0), 0);
    EXPECT_EQ(data->getFragmentID(1), 10001);
    EXPECT_EQ(data->getFragmentID(2), -1);

    ASSERT_EQ(data->getFrameCount(), 1);
    const QVFrame& frame = *data->getFrame(0);
    EXPECT_TRUE(frame.isCheckFrame());
    EXPECT_EQ(frame.getDirectedPosition(0)->y, -11);
    // Positions are found by the number stored with them, not by their order: the second record
    // carries 0 and holds -11, and none carries 1.
    EXPECT_FALSE(frame.getDirectedPosition(1));
    const QVFrameFragment& placed = *frame.getFragment(0);
    EXPECT_EQ(placed.fragmentId, 200);
    EXPECT_EQ(placed.fileSlot, 1);
    EXPECT_FLOAT_EQ(placed.x, -30.5f);
    EXPECT_FLOAT_EQ(placed.y, 2);
    EXPECT_FLOAT_EQ(placed.alpha, 0.2f);
    // The stored -150 comes apart into a mirror flag and a positive 1.5, whereas the vertical
    // scale keeps its sign.
    EXPECT_TRUE(placed.isMirrored);
    EXPECT_FLOAT_EQ(placed.scaleX, 1.5f);
    EXPECT_FLOAT_EQ(placed.scaleY, -0.5f);
    EXPECT_NEAR(placed.rotation, -1.5708, 1e-4);

    const QVAnimation* animation = data->getAnimationByID(250);
    ASSERT_TRUE(animation);
    EXPECT_EQ(animation->getTotalDuration(), 400);
    EXPECT_EQ(animation->getFrameInfo(1)->frameIndex, 3);
    const engine::LogCapture log;
    EXPECT_FALSE(animation->getFrameInfo(2));
    EXPECT_TRUE(log.has("Invalid Index:2"));
    EXPECT_EQ(QVLogger::instance()->getStringList().back(),
              "[Error]QVAnimation::getFrameInfo: Invalid Index:2");
}

TEST_F(QVSpriteDataTest, EndsWhereADamagedFileEnds) {
    const WireBytes frames = WireBytes().i8(0).i8(0).i16(INT16_MAX).add(frameOf({{}, {}}));
    // Cuts the bytes at every length. 32767 frames are promised but one follows, so reading has to
    // stop where the data ends and still report success.
    for (uint32_t length = 1; length <= frames.size(); ++length) {
        QVDataBlock in(frames.data(), length);
        const auto data = engine::adopt(new QVSpriteData);
        EXPECT_TRUE(data->initWithBytes(in));
        EXPECT_LE(data->getFrameCount(), 1);
        EXPECT_EQ(data->getAnimationCount(), 0);
    }

    struct Case {
        const char* what;
        WireBytes bytes;
        int fragments;
    };
    // With an image length of 0 or -1 there is no image, and the fragment behind it is still read.
    // A length of 1000 with 11 bytes left leaves nothing to read as fragments.
    const Case cases[] = {
        {"no image", WireBytes().i8(0).i32(0).i8(1).i8(1).zeros(9), 1},
        {"reserved bytes, and no picture in the image",
         WireBytes().i8(2).i16(0).i32(3).zeros(3).i8(1).i8(1).zeros(9), 1},
        {"an image larger than the file", WireBytes().i8(0).i32(1000).i8(1).i8(1).zeros(9), 0},
        {"an image of less than nothing", WireBytes().i8(0).i32(-1).i8(1).i8(1).zeros(9), 1},
    };
    for (const Case& each : cases) {
        QVDataBlock in(each.bytes.data(), each.bytes.size());
        const auto file = engine::adopt(new QVFragmentFile(1));
        EXPECT_TRUE(file->initWithBytes(in));
        EXPECT_EQ(file->getFragmentCount(), each.fragments) << each.what;
        EXPECT_FALSE(file->getTexture()) << each.what;
    }
}

TEST_F(QVSpriteDataTest, MeasuresWhatItDraws) {
    files.writeFragmentFile(1, kRed, 20, 10);
    files.writeSprite("npc_1", {1, QVSpriteData::DEFAULT_EMPTY_FR_ID, 2},
                      {frameOf({{.y = -300, .scaleX = -200}, {.slot = 1, .x = 9000}, {.slot = 2, .x = 9000}}),
                       frameOf({{.x = 100, .y = -300, .turn = 64, .scaleY = -100}})},
                      {});
    const QVSpriteData* data = load("ani/npc_1.ani");
    ASSERT_TRUE(data);
    // The 20 by 10 picture, twice as wide, spans -20 to 20 and -35 to -25; the box goes on down to
    // the foot at 0, hence 35 high. Slots 1 and 2 have no picture and add nothing, although they
    // are placed at 900.
    EXPECT_EQ(data->getFrame(0)->getBounds(), engine::Rect(-20, -35, 40, 35));
    const engine::Rect& turned = data->getFrame(1)->getBounds();
    // After a quarter turn the picture is 10 wide and 20 high. Around x = 10 it ends at 15, and
    // the box reaches back to 0.
    EXPECT_NEAR(turned.minX(), 0, 1e-3);
    EXPECT_NEAR(turned.size.width, 15, 1e-3);
    EXPECT_NEAR(turned.size.height, 40, 1e-3);
    EXPECT_FLOAT_EQ(data->getMaxWidth(), 40);
    EXPECT_EQ(data->getIcon(), 20001);
}

TEST_F(QVSpriteDataTest, ACloneIsDressedAlone) {
    files.writeFragmentFile(1, kRed);
    files.writeSprite("man", {1}, {frameOf({{}})}, {animationOf(0, {0})});
    QVSpriteData* shared = load("ani/man.ani");
    EXPECT_EQ(load("ani/man.ani"), shared);
    const engine::Ref<QVSpriteData> clone = shared->clone();
    clone->setFragmentFile(0, 2);
    clone->setFragmentFile(1, 2);
    EXPECT_EQ(QVLogger::instance()->getStringList().back(),
              "[Error]QVSpriteData::setFragmentFile, Invalid Index:1");
    EXPECT_EQ(shared->getFragmentID(0), 1);
    EXPECT_TRUE(shared->getFragmentFile(0));
    EXPECT_FALSE(clone->getFragmentFile(0));
    EXPECT_NE(clone->getFrame(0), shared->getFrame(0));
}

TEST_F(QVSpriteDataTest, ASweepLeavesWhatIsInUse) {
    QVResourceManager* resources = QVResourceManager::instance();
    files.writeFragmentFile(1, kRed);
    files.writeSprite("man", {1, 2}, {frameOf({{}, {.slot = 1}})}, {});
    const engine::Ref<QVSpriteData> worn = load("ani/man.ani")->clone();
    ASSERT_EQ(fragmentFiles(), 1);

    files.writeFragmentFile(2, kRed);
    EXPECT_FALSE(worn->getFragmentFile(1)) << "a missing file isn't looked for in every frame";
    // The sweep also forgets that file 2 was missing, so the next request finds what was written
    // meanwhile. File 1 stays because the clone uses it.
    resources->releaseUnusedResource();
    EXPECT_EQ(resources->getSpriteDataManager()->getObjectCount(), 0);
    EXPECT_EQ(fragmentFiles(), 1);
    EXPECT_TRUE(worn->getFragmentFile(1));
    EXPECT_EQ(fragmentFiles(), 2);

    worn->setFragmentFile(0, QVSpriteData::DEFAULT_EMPTY_FR_ID);
    resources->releaseUnusedResource();
    EXPECT_EQ(fragmentFiles(), 1);
}
