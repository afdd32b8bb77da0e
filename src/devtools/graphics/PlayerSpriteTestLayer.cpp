/*
 * Fills a stage with ten sprites and steps through four tests. The test buttons go through
 * enterTest(), which clears the stage and builds it anew; the animation buttons change all the
 * sprites at once through SpriteStage. Both ways end in showAnimationIndex(), so the label fits
 * what is playing.
 */
#include "devtools/graphics/PlayerSpriteTestLayer.h"

#include "devtools/mock/TAVMock.h"
#include "devtools/navigator/BaseTest.h"
#include "engine/util/VisibleRect.h"
#include "game/data/player/QVIcon.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/text/Label.h"

namespace {

constexpr int kTests = 4;

std::vector<QVIcon> createSampleIcons(TAVMock::Sex sex) {
    constexpr int kIcons = 10;
    std::vector<QVIcon> icons(kIcons);
    for (QVIcon& icon : icons) TAVMock::fillIconWithWeapon(icon, sex);
    engine::log("iconList size = %lu", icons.size());
    return icons;
}

/// Rows of five, from below.
engine::Point placeOf(int index) {
    constexpr int kColumns = 5;
    // Index 7 is column 2 in row 1, at 40 + 180 = 220 and 80 + 110 = 190.
    return {40.F + 90 * static_cast<float>(index % kColumns),
            80.F + 110 * static_cast<float>(index / kColumns)};
}

}  // namespace

PlayerSpriteTestLayer* PlayerSpriteTestLayer::create() {
    return engine::createWithInit<PlayerSpriteTestLayer>();
}

PlayerSpriteTestLayer::PlayerSpriteTestLayer() {
    const float left = VisibleRect::center().x - 100, right = VisibleRect::center().x + 100;
    addControl("<-Ani", {left, 200}, [this] {
        showPreviousAnimation();
        showAnimationIndex();
    });
    addControl("Ani->", {right, 200}, [this] {
        showNextAnimation();
        showAnimationIndex();
    });
    // Adding kTests keeps the remainder from going negative: from test 0 it is (0 + 3) % 4 = 3.
    addControl("<-Test", {left, 250}, [this] { enterTest((m_test + kTests - 1) % kTests); });
    addControl("Test->", {right, 250}, [this] { enterTest((m_test + 1) % kTests); });
    m_animationLabel = BaseTest::createMenuLabel("");
    m_animationLabel->setPosition(right, 50);
    addChild(m_animationLabel);
    // Last, since it writes to the label.
    enterTest(0);
}

void PlayerSpriteTestLayer::enterTest(int test) {
    m_test = test;
    // Otherwise the new sprites would stand on top of the old ones, as the places are the same.
    removeSprites();
    const TAVMock::Sex sex = test % 2 == 0 ? TAVMock::Male : TAVMock::Female;
    // Only the number of icons is used, so the loop makes ten sprites in each test.
    const int count = static_cast<int>(createSampleIcons(sex).size());
    for (int i = 0; i < count; i++) {  // all look the same, whatever the icons say
        auto* sprite = engine::autoreleased(new QVPlayerSprite("ani/mount_3_man.ani"));
        sprite->setCurrentAnimationIndex(0);
        sprite->setState(QVSprite::State::Playing);
        addSprite(sprite, placeOf(i));
    }
    showAnimationIndex();
}

void PlayerSpriteTestLayer::showAnimationIndex() {
    if (m_animationLabel) m_animationLabel->setString(engine::formatted("Ani Index:%i", animationIndex()));
}
