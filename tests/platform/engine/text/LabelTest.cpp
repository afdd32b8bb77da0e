#include "platform/engine/text/Label.h"

#include <algorithm>
#include <string>
#include <vector>

#include "platform/engine/draw/Draw.h"
#include "tests/platform/engine/draw/FrameTest.h"
#include "tests/support/TemporaryFolder.h"

using namespace engine;

namespace {

constexpr const char* kFont = "WenQuanYi Micro Hei Mono";

// The part of the frame that is looked at, with the label in its middle.
constexpr int kWidth = 240;
constexpr int kHeight = 120;

class LabelTest : public FrameTest {
protected:
    /// The pixels around the label, on a background of this colour, row by row.
    static std::vector<Color4> look(Label* label, const Color4& background = kBlack) {
        Renderer::instance()->beginFrame();
        Draw::solidRect({}, {480, 800}, Color4F(background));
        if (label->position() == Point()) label->setPosition(240, 400);
        label->visit();
        const Ref<Image> frame = TestDriver::screenshot();
        std::vector<Color4> pixels(kWidth * kHeight);
        for (int y = 0; y < kHeight; ++y) {
            const int first = (400 - kHeight / 2 + y) * frame->width() + 240 - kWidth / 2;
            std::copy_n(frame->pixels() + first * 4, kWidth * 4, &pixels[static_cast<size_t>(y * kWidth)].r);
        }
        return pixels;
    }

    static long count(const std::vector<Color4>& pixels, const Color4& color) {
        return std::count(pixels.begin(), pixels.end(), color);
    }
};

/// A character that a font lacks is drawn as a box, whose left side is one straight line.
bool startsWithBox(const std::vector<Color4>& pixels) {
    for (int x = 0; x < kWidth; ++x) {
        int first = kHeight, last = 0, inked = 0;
        for (int y = 0; y < kHeight; ++y) {
            if (pixels[static_cast<size_t>(y * kWidth + x)].r < 64) continue;
            first = std::min(first, y);
            last = y;
            ++inked;
        }
        if (inked > 0) return inked > 20 && inked == last - first + 1;
    }
    return false;
}

}  // namespace

TEST_F(LabelTest, IsMeasuredBeforeItIsDrawn) {
    const float line = Label::create("字", kFont, 20)->contentSize().height;
    EXPECT_GT(line, 20);
    EXPECT_LT(line, 30);

    const struct {
        std::string text;
        Size box;
        Size expected;
    } cases[] = {
        {"钻石", {}, {40, line}},
        {"钻 石", {}, {52, line}},
        {"一\n二三\r\n四", {}, {40, 3 * line}},
        {"一二三四五六七八九十", {100, 0}, {100, 2 * line}},
        {"一二三四五六七八九十", {100, 90}, {100, 90}},
        {"一二", {0, 90}, {40, 90}},
        {"", {}, {0, line}},
    };
    for (const auto& [text, box, expected] : cases) {
        const Size size = Label::create(text, kFont, 20, box)->contentSize();
        EXPECT_NEAR(size.width, expected.width, 0.1) << text;
        EXPECT_NEAR(size.height, expected.height, 0.1) << text;
    }
}

TEST_F(LabelTest, LeavesNoCharacterAloneOnTheLastLine) {
    const struct {
        const char* text;
        float width;
        float expected;  // width of the last line
    } cases[] = {
        {"一二三四五六", 100, 40},       {"一二三四五六。", 100, 60}, {"一二三四五六七", 100, 40},
        {"一二三100个", 80, 56},         {"一二三四五", 100, 100},    {"一二三四五六\n七", 100, 20},
        {"一二三四五六\n七八", 100, 40}, {"一二三", 40, 20},
    };
    for (const auto& [text, width, expected] : cases) {
        Label* label = Label::create(text, kFont, 20, {width, 0}, HAlign::Left);
        EXPECT_NEAR(label->cursor().minX(), expected, 0.1) << text;
    }
    Label* label = Label::create("一二三四五六", kFont, 20, {100, 0}, HAlign::Left);
    label->setTyped(true);
    EXPECT_NEAR(label->cursor().minX(), 20, 0.1) << "it jumps to the next line with no other";
}

TEST_F(LabelTest, HasItsNewSizeAfterEverySetter) {
    Label* label = Label::create("钻石", kFont, 20);
    label->setString("钻石钻石");
    EXPECT_NEAR(label->contentSize().width, 80, 0.1);
    label->setFontSize(30);
    EXPECT_NEAR(label->contentSize().width, 120, 0.1);
    label->setBox(60, 0);
    EXPECT_NEAR(label->contentSize().width, 60, 0.1);
    EXPECT_GT(label->contentSize().height, 60);
    label->setBox(0, 0);
    label->setString("iiii");
    label->setFontName("Arial");
    EXPECT_LT(label->contentSize().width, 50);
}

TEST_F(LabelTest, WritesChineseInEveryFont) {
    ASSERT_TRUE(startsWithBox(look(Label::create("\U0010FFFF", kFont, 40))));
    for (const char* font : {kFont, "Arial", "Helvetica", "no such font", "",
                             "game/gui/panelResources/font/WenQuanYi Micro Hei Mono.ttf"}) {
        for (const char* character : {"钻", "石", "A"}) {
            const std::vector<Color4> pixels = look(Label::create(character, font, 40));
            EXPECT_FALSE(startsWithBox(pixels)) << character << " in " << font;
            EXPECT_GT(count(pixels, kWhite), 50) << character << " in " << font;
        }
    }
    // A missing file is replaced by the same face of the machine.
    const std::vector<Color4> named = look(Label::create("Ab", kFont, 40));
    EXPECT_EQ(named, look(Label::create("Ab", "font/WenQuanYi Micro Hei Mono.ttf", 40)));
    EXPECT_NE(named, look(Label::create("Ab", "Arial", 40)));
}

TEST_F(LabelTest, DrawsOutlinesOfAnyWidthRoundTheSameText) {
    const auto outlined = [](float width) {
        Label* label = Label::create("钻石Ab", kFont, 30);
        const Size size = label->contentSize();
        label->setOutline({255, 0, 0}, width);
        EXPECT_EQ(label->contentSize(), size);
        return look(label);
    };
    const long white = count(outlined(0.5f), kWhite);
    EXPECT_GT(white, 300);
    long red = 0;
    for (float width : {0.75f, 1.f, 1.5f, 2.f}) {
        const std::vector<Color4> pixels = outlined(width);
        const long wider =
            std::count_if(pixels.begin(), pixels.end(), [](const Color4& c) { return c.g < c.r; });
        EXPECT_GT(wider, red) << width;
        EXPECT_EQ(count(pixels, kWhite), white) << width;
        red = wider;
    }
}

TEST_F(LabelTest, ChangesItsColorAndKeepsThatOfTheOutline) {
    for (const Color3& outline : {Color3(0, 0, 0), Color3(0, 0, 255)}) {
        Label* label = Label::create("钻石Ab", kFont, 30);
        label->setOutline(outline, 2);
        look(label, kRed);
        label->setColor({0, 255, 0});
        const std::vector<Color4> pixels = look(label, kRed);
        EXPECT_GT(count(pixels, kGreen), 100);
        EXPECT_GT(count(pixels, Color4(outline)), 100);
        EXPECT_EQ(count(pixels, kWhite), 0);
    }
}

TEST_F(LabelTest, LeavesEmojiTheirColors) {
    Label* label = Label::create("😀", kFont, 40);
    label->setColor({0, 0, 255});
    const std::vector<Color4> pixels = look(label);
    EXPECT_GT(std::count_if(pixels.begin(), pixels.end(),
                            [](const Color4& c) { return c.r > 200 && c.g > 150 && c.b < 100; }),
              200);
}

TEST_F(LabelTest, FadesWithoutDarkening) {
    Label* label = Label::create("钻石Ab", kFont, 30);
    label->setOpacity(128);
    EXPECT_EQ(count(look(label, kWhite), kWhite), kWidth * kHeight);
}

TEST_F(LabelTest, IsAsSharpBetweenPixelsAsOnThem) {
    Label* label = Label::create("钻石Ab", kFont, 18);
    label->setPosition(240, 400);
    const std::vector<Color4> pixels = look(label);
    label->setPosition(240.3f, 399.8f);
    EXPECT_EQ(look(label), pixels);
}

TEST_F(LabelTest, LeavesOutTheLinesBelowItsBox) {
    const auto inked = [](const Size& box) {
        const std::vector<Color4> pixels = look(Label::create("邮件内容邮件内容邮件内容", kFont, 18, box));
        return std::count_if(pixels.begin(), pixels.end(), [](const Color4& c) { return c.r > 128; });
    };
    const long all = inked({80, 0});
    EXPECT_EQ(inked({80, 70}), all);
    EXPECT_EQ(inked({80, 30}) * 3, all);
    EXPECT_EQ(inked({80, 5}) * 3, all) << "the first line always shows";
}

TEST_F(LabelTest, MakesLettersSmallerUntilAllLinesFit) {
    const auto label = [](const std::string& text) {
        Label* label = Label::create("", kFont, 24, {100, 60});
        label->setShrinks(true);
        label->setString(text);
        EXPECT_EQ(label->contentSize(), Size(100, 60));
        EXPECT_EQ(label->fontSize(), 24);
        return label;
    };
    const auto lower = [&](const std::string& text) { return -label(text)->cursor().minY() + 60; };
    EXPECT_EQ(look(label("一二三四五六七八")), look(Label::create("一二三四五六七八", kFont, 24, {100, 60})));
    EXPECT_LE(lower("一二三四五六七八九十一二三四"), 64) << "three lines stand where two did";
    EXPECT_GT(lower(std::string(500, 'W')), 100) << "but they can always be read";
}

TEST_F(LabelTest, StandsInItsBoxAsAligned) {
    const auto inkOf = [](HAlign horizontal, VAlign vertical) {
        const std::vector<Color4> pixels =
            look(Label::create("国", kFont, 20, {200, 100}, horizontal, vertical));
        const auto first =
            std::find_if(pixels.begin(), pixels.end(), [](const Color4& c) { return c.r > 64; });
        const auto index = static_cast<int>(first - pixels.begin());
        return Point{static_cast<float>(index % kWidth), static_cast<float>(index / kWidth)};
    };
    // The box reaches from (20, 10) to (220, 110).
    EXPECT_NEAR((inkOf(HAlign::Left, VAlign::Top) - Point{22, 13}).length(), 0, 3);
    EXPECT_NEAR((inkOf(HAlign::Centre, VAlign::Centre) - Point{112, 51}).length(), 0, 3);
    EXPECT_NEAR((inkOf(HAlign::Right, VAlign::Bottom) - Point{202, 89}).length(), 0, 3);
}

TEST_F(LabelTest, TakesWhateverDataHolds) {
    const TemporaryFolder folder;
    const std::string path = folder.write("broken.ttf", "no font");
    for (const std::string& text : {std::string("a\xff\xc3"), std::string("a\0b", 3), std::string(20, 'W')}) {
        for (float size : {-5.f, 0.f, 18.f, 1e9f}) {
            Label* label = Label::create(text, path, size);
            label->setOutline({}, 1);
            look(label);
            EXPECT_GE(label->contentSize().width, 0);
        }
    }
}
