/*
 * Lets particle nodes run for a number of frames and looks in a screenshot for lit pixels where
 * particles should and should not be.
 */
#include "platform/engine/particle/ParticleNode.h"

#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/platform/engine/draw/FrameTest.h"

using namespace engine;

namespace {

class ParticleNodeTest : public FrameTest {
protected:
    void SetUp() override {
        FrameTest::SetUp();
        m_scene = Scene::create();
        Director::instance()->runFirstScene(m_scene);
        TestDriver::frame();
    }

    /// Whether anything shows in this part of the frame.
    static bool isLit(const Rect& part) {
        const Ref<Image> shot = TestDriver::screenshot();
        for (int y = static_cast<int>(part.minY()); y < part.maxY(); ++y) {
            for (int x = static_cast<int>(part.minX()); x < part.maxX(); ++x) {
                // Rows are stored from the top, four bytes to a pixel, while y counts from the
                // bottom: y 799 is row 0. Looking at the first byte is enough for white particles.
                if (shot->pixels()[4 * ((799 - y) * 480 + x)] > 0) return true;
            }
        }
        return false;
    }

    Ref<Scene> m_scene;
};

}  // namespace

TEST_F(ParticleNodeTest, SnowSinksFromTheTopAndStopsWithItsRemoval) {
    const Ref<ParticleNode> snow = ParticleNode::createSnow();
    snow->setTexture(plain(kWhite));
    snow->setLife(5, 1);
    snow->setGravity({0, -10});
    snow->setSpeed(130, 30);
    // The total divided by the life of 5 keeps about as many flying as there may be.
    snow->setEmissionRate(static_cast<float>(snow->totalCount()) / 5);
    snow->setPosition(240, 800);
    m_scene->addChild(snow);
    TestDriver::frames(60);
    EXPECT_TRUE(isLit({0, 600, 100, 200}));
    EXPECT_TRUE(isLit({380, 600, 100, 200}));
    EXPECT_FALSE(isLit({0, 0, 480, 500}));
    // A flake of speed 130 falls 130 * 4 + 5 * 16 = 600 in four seconds, from 800 to 200, which is
    // inside the part checked next.
    TestDriver::frames(100, 0.1f);
    EXPECT_TRUE(isLit({0, 150, 480, 100}));
    EXPECT_LE(snow->flyingCount(), snow->totalCount());

    snow->removeFromParent();
    TestDriver::frame();
    EXPECT_FALSE(isLit({0, 0, 480, 800}));
}

TEST_F(ParticleNodeTest, LeavesATrailWhenItMoves) {
    ParticleNode* sparks = ParticleNode::create();
    sparks->setTexture(plain(kWhite));
    // Without speed a particle stays where it was emitted, so the move leaves the old ones behind
    // and the stretch between stays dark.
    sparks->setSpeed(0, 0);
    sparks->setPosition(100, 100);
    m_scene->addChild(sparks);
    TestDriver::frames(10);
    sparks->setPosition(300, 300);
    TestDriver::frames(10);
    EXPECT_TRUE(isLit({95, 95, 10, 10}));
    EXPECT_TRUE(isLit({295, 295, 10, 10}));
    EXPECT_FALSE(isLit({150, 150, 100, 100}));
}
