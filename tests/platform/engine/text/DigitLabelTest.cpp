#include "platform/engine/text/DigitLabel.h"

#include "platform/engine/draw/TextureCache.h"
#include "tests/platform/engine/draw/FrameTest.h"

using namespace engine;

namespace {

class DigitLabelTest : public FrameTest {};

}  // namespace

TEST_F(DigitLabelTest, ShowsTheCellOfEachCharacter) {
    // '0' and '1' above '2' and '3'
    TextureCache::instance()->add(picture({{kRed, kGreen}, {kBlue, kWhite}}), "digits.png");
    DigitLabel* label = DigitLabel::create("-3071", "digits.png", 1, 1, '0');
    ASSERT_TRUE(label);
    EXPECT_EQ(label->contentSize(), Size(3, 1));
    label->setPosition(100, 200);
    label->visit();
    const Color4 expected[] = {kWhite, kRed, kGreen, kBlack};
    for (int i = 0; i < 4; ++i) EXPECT_EQ(at(100.f + static_cast<float>(i), 200), expected[i]) << i;

    label->setString("2");
    EXPECT_EQ(label->contentSize(), Size(1, 1));
    EXPECT_EQ(DigitLabel::create("1", "missing.png", 1, 1, '0'), nullptr);
}
