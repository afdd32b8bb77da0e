/*
 * Lets the label turn markup into nodes and reads them back as strings, colours and sizes. The
 * label's children are its lines, and their children are the pieces: text, links as buttons, and
 * pictures. textOf writes down one piece and linesOf joins them, so that a test can compare whole
 * lines. The fixture's label is 100 wide, which holds five Chinese characters. Taps go through a
 * Scene to a Reader, which clears the label while the press is still being handled.
 */
#include "engine/gui/richtext/QVRichTextLabelTTF.h"

#include <string>
#include <vector>

#include "engine/gui/richtext/QVRichTextFormatHelper.h"
#include "platform/engine/base/Text.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/draw/TextureCache.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/platform/engine/draw/FrameTest.h"

using namespace engine;

namespace {

constexpr Color3 kWhiteText{255, 255, 255};
constexpr Color3 kYellowText{255, 228, 0};
constexpr Color3 kRedText{255, 0, 0};

using Texts = std::vector<std::string>;

// Puts a link's title in square brackets and gives other pieces without text by their size, as in
// (30x1). A link around a picture has no title and shows as [].
std::string textOf(Node* piece) {
    if (auto* label = dynamic_cast<Label*>(piece)) return label->getString();
    if (auto* link = dynamic_cast<Button*>(piece)) return "[" + link->title() + "]";
    const Size size = piece->contentSize();
    return formatted("(%gx%g)", size.width, size.height);
}

// Joins the lines into one list, so that an index counts on across line breaks. The pointers don't
// keep the pieces alive: fetch them again after each change of the text.
std::vector<Node*> piecesOf(const Node* label) {
    std::vector<Node*> pieces;
    for (const Node* line : label->children()) {
        for (Node* piece : line->children()) pieces.push_back(piece);
    }
    return pieces;
}

Texts linesOf(const Node* label) {
    Texts lines;
    for (const Node* line : label->children()) {
        std::string text;
        for (Node* piece : line->children()) text += textOf(piece);
        lines.push_back(text);
    }
    return lines;
}

Color3 colorOf(Node* piece) {
    const auto* link = dynamic_cast<Button*>(piece);
    return link ? link->titleColor() : piece->color();
}

/// The text clears itself when its link is pressed, as a chat does that closes.
class Reader : public Object, public QVRichTextLabelListener {
public:
    explicit Reader(QVRichTextLabelTTF* label) : m_label(label) {}
    void onLinkPressed(const std::string& link) override {
        links.push_back(link);
        m_label->clearText();
    }
    Texts links;

private:
    QVRichTextLabelTTF* m_label;
};

/// All texts are 20 points high, so that a Chinese character is 20 wide and a Latin one 12.
class RichTextTest : public FrameTest {
protected:
    void SetUp() override {
        FrameTest::SetUp();
        m_label = QVRichTextLabelTTF::create();
        m_label->setDefaultFontName(kGameFont);
        m_label->setDefaultFontSize(20);
        m_label->setDimension({100, 80});
        // Lies in the cache under its name, so that the markup finds it without a file.
        TextureCache::instance()->add(picture({{{0, 0, 0}, {0, 0, 0}}}), "two.png");
    }
    void TearDown() override { TextureCache::instance()->clear(); }

    Ref<QVRichTextLabelTTF> m_label;
};

}  // namespace

TEST_F(RichTextTest, WrapsAtItsWidth) {
    // Widths decide the breaks: abcd and two characters take 4 * 12 + 2 * 20 = 88, so a third
    // doesn't fit, and four characters with a picture of 30 would take 110. A character 150 wide
    // fits nowhere and still gets a line of its own. A line feed within text starts a line, but
    // one alone between two elements doesn't. Bytes that break off inside a UTF-8 character are
    // kept.
    const struct {
        const char* markup;
        Texts expected;
    } cases[] = {
        {"一二三四五六七", {"一二三四五", "六七"}},
        {"一二三四<a href='x'>五六七</a>八", {"一二三四[五]", "[六七]八"}},
        {"一二三四五六abcde", {"一二三四五", "六abcde"}},
        {"abcd一二三四五六", {"abcd一二", "三四五六"}},
        {"一二三四五<font>六</font>", {"一二三四五", "六"}},
        {"一二三四<img src='two.png' width='30'/>五", {"一二三四", "(30x1)五"}},
        {"一<br/>二\n三四五六七八\n", {"一", "二", "三四五六七", "八", ""}},
        {"一\U0001F600\U0001F601二", {"一\U0001F600\U0001F601二"}},
        {"<font size='150'>一二</font>", {"一", "二"}},
        {"<font/>\xF0\x9F", {"\xF0\x9F"}},
        {"<font>a</font> <a href='x'>b</a>\n<font>  </font>c", {"a [b]  c"}},
        {" ", {" "}},
        {"", {}},
    };
    for (const auto& [markup, expected] : cases) {
        m_label->initWithRichText(markup, kWhiteText);
        EXPECT_EQ(linesOf(m_label), expected) << markup;
    }
}

TEST_F(RichTextTest, StandsLineUnderLineFromItsUpperEdge) {
    m_label->setPosition(50, 300);
    m_label->initWithRichText("一<img src='two.png' width='10' height='50'/><br/>二", kWhiteText);
    const float line = Label::create("一", kGameFont, 20)->contentSize().height;
    EXPECT_EQ(m_label->contentSize(), Size(100, 50 + line));
    const std::vector<Node*> pieces = piecesOf(m_label);
    ASSERT_EQ(pieces.size(), 3u);
    EXPECT_EQ(pieces[0]->toWorldSpace({}), Point(50, 300 + line)) << "texts stand on the line's lower edge";
    EXPECT_EQ(pieces[1]->toWorldSpace({}), Point(70, 300 + line));
    EXPECT_EQ(pieces[2]->toWorldSpace({}), Point(50, 300));
}

TEST_F(RichTextTest, ColoursWhatLiesInLinksAsTheMarkupSays) {
    // A font colour counts only within a link, and only with its leading #. Otherwise a link is
    // yellow and plain text has the colour passed in.
    const struct {
        const char* markup;
        Color3 expected;
    } cases[] = {
        {"text", kWhiteText},
        {"<font color='#FF0000'>text</font>", kWhiteText},
        {"<a href='x'><font color='#FF0000'>text</font></a>", kRedText},
        {"<a href='x'><font color='FF0000'>text</font></a>", kYellowText},
        {"<a href='x'>text</a>", kYellowText},
    };
    for (const auto& [markup, expected] : cases) {
        m_label->initWithRichText(markup, kWhiteText);
        EXPECT_EQ(colorOf(piecesOf(m_label).at(0)), expected) << markup;
    }
    m_label->initWithRichText("a\U0001F600b", kRedText);
    // The emoji is a piece of its own and splits the text around it.
    ASSERT_EQ(piecesOf(m_label).size(), 3u);
    EXPECT_EQ(colorOf(piecesOf(m_label)[1]), kWhiteText) << "emoji aren't tinted";
}

TEST_F(RichTextTest, ShowsPicturesInTheSizeAskedFor) {
    // Zero counts as not given, and a missing height leaves the picture's own 1 instead of
    // following the width.
    const struct {
        const char* attributes;
        Size expected;
    } cases[] = {
        {"", {2, 1}},
        {"width='0' height='0'", {2, 1}},
        {"width='30'", {30, 1}},
        {"width='30' height='40'", {30, 40}},
    };
    for (const auto& [attributes, expected] : cases) {
        m_label->initWithRichText(formatted("<img src='two.png' %s/>", attributes), kWhiteText);
        const auto* sprite = dynamic_cast<Sprite*>(piecesOf(m_label).at(0));
        ASSERT_TRUE(sprite);
        EXPECT_EQ(sprite->contentSize(), expected) << attributes;
        // The picture is 2 x 1, so 30 x 40 needs the scales 15 and 40, while contentSize gives the
        // scaled size itself.
        EXPECT_EQ(Size(2 * sprite->scaleX(), sprite->scaleY()), expected) << attributes;
    }
    m_label->initWithRichText("<img src='missing.png'/>text", kWhiteText);
    EXPECT_EQ(linesOf(m_label), Texts{"text"});
}

TEST_F(RichTextTest, TellsWhichLinkIsPressed) {
    Scene* scene = Scene::create();
    scene->addChild(m_label);
    Director::instance()->runFirstScene(scene);
    Ref<Reader> reader = adopt(new Reader(m_label));
    m_label->setListener(reader);

    constexpr const char* kMarkup =
        "一二三四<a href='m_1'>五六</a><a href='x_2'><img src='two.png' width='30' height='30'/></a>";
    // The first four characters take 80 of the 100 points, so the first link breaks after one
    // character: pieces 1 and 2 both carry m_1, and piece 3 is the picture. A press clears the
    // label, hence the new text in each round.
    for (size_t piece : {1u, 2u, 3u}) {
        m_label->initWithRichText(kMarkup, kWhiteText);
        TestDriver::frame();
        TestDriver::tap(piecesOf(m_label).at(piece));
    }
    EXPECT_EQ(reader->links, (Texts{"m_1", "m_1", "x_2"}));

    // Gives up the reader, which the label must not keep alive: had it still answered the press,
    // clearText would have left no pieces.
    reader = nullptr;
    m_label->initWithRichText(kMarkup, kWhiteText);
    TestDriver::frame();
    TestDriver::tap(piecesOf(m_label).at(1));
    EXPECT_EQ(piecesOf(m_label).size(), 4u) << "nobody listens any more";
}

TEST_F(RichTextTest, GoesOnWhereItEndedAndKeepsAllWhenItsWidthChanges) {
    m_label->appendRichText("一", kWhiteText);
    // The unclosed link voids this whole call, the character before it included.
    m_label->appendRichText("二<a>", kWhiteText);
    m_label->appendRichText("三", kWhiteText);
    EXPECT_EQ(linesOf(m_label), Texts{"一三"}) << "malformed markup adds nothing";

    m_label->visit();
    EXPECT_EQ(colorOf(piecesOf(m_label).at(0)), kWhiteText);

    // The text is laid out anew: a width of 30 holds one character of 20, and the colour is now
    // yellow, not the white passed to appendRichText.
    m_label->setDimension({30, 80});
    m_label->visit();
    EXPECT_EQ(colorOf(piecesOf(m_label).at(0)), kYellowText);
    EXPECT_EQ(linesOf(m_label), (Texts{"一", "三"}));
    EXPECT_EQ(m_label->contentSize().width, 30);

    m_label->clearText();
    m_label->visit();
    EXPECT_EQ(linesOf(m_label), Texts{});
    EXPECT_EQ(m_label->contentSize().height, 0);
}

TEST_F(RichTextTest, IsComposedOfTextsThatHoldAnyCharacter) {
    // Wide enough that only addLineBreak starts a line.
    m_label->setDimension({1000, 80});
    QVRichTextFormatHelper* text = m_label->getFormatHelper();
    text->addText("<a&\"b>");
    // Adds no piece, so that big is piece 1 below.
    text->addText("");
    text->addText("big", "Arial", 40.5, "#FF0000");
    text->addLineBreak();
    text->addTextLink("'c'", "m_1_<&'\">");
    text->addTextLink("d", "x", "Arial", 30, "#FF0000");
    text->addLineBreak();
    text->addImage("two.png");
    text->addImage("two.png", 3, 4);
    text->addImageLink("two.png", "x", 5, 6);
    EXPECT_EQ(linesOf(m_label), (Texts{"<a&\"b>big", "['c'][d]", "(2x1)(3x4)[]"}));

    const std::vector<Node*> pieces = piecesOf(m_label);
    EXPECT_EQ(dynamic_cast<Label*>(pieces.at(1))->fontSize(), 40.5);
    // The address comes back from the button's user object with its special characters unchanged.
    EXPECT_EQ(dynamic_cast<Text*>(pieces.at(2)->userObject())->string(), "m_1_<&'\">");
    EXPECT_EQ(colorOf(pieces.at(3)), kRedText);
    EXPECT_EQ(pieces.at(6)->contentSize(), Size(5, 6));
}
