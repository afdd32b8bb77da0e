/*
 * Tries the rich text label with chat lines and with pictures and links put together by hand, and
 * the icon label inside buttons. On the first two pages addVeil makes a backing strip and addText
 * hangs labels on it. A label is filled first and placed afterwards, because y is its lower edge
 * and its height depends on the text. Chat lines form a chain, as addChatLine returns the y from
 * which the next one hangs.
 */
#include "engine/gui/QVIconLabelTTF.h"
#include "engine/gui/richtext/QVRichTextFormatHelper.h"
#include "engine/gui/richtext/QVRichTextLabelTTF.h"
#include "game/data/social/TAVChatMsg.h"
#include "game/data/style/CRes.h"
#include "game/data/style/CStyle.h"
#include "game/world/chat/ChatText.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "tests/gallery/Gallery.h"

using engine::Color3;
using engine::NineSliceSprite;
using engine::Node;
using engine::Size;

namespace {

constexpr Color3 kWhite{255, 255, 255};

Node* addVeil(Node* stage, float y, float height) {
    NineSliceSprite* veil = NineSliceSprite::create("game/gui/panelResources/frame/veil.png");
    // With the anchor in the lower left corner, y is the bottom edge and the strip reaches up from
    // there by its height.
    veil->setAnchor({0, 0});
    veil->setPosition(0, y);
    veil->setContentSize({480, height});
    stage->addChild(veil);
    return veil;
}

QVRichTextLabelTTF* addText(Node* parent, float x, const Size& dimension, const std::string& markup,
                            const Color3& color) {
    QVRichTextLabelTTF* label = QVRichTextLabelTTF::create();
    // The dimension is set before the text so that the text can wrap to it. Only x is set in this
    // function; y is left to the caller, who can measure the height once the label is filled.
    label->setDimension(dimension);
    label->initWithRichText(markup, color);
    label->setX(x);
    parent->addChild(label);
    return label;
}

/// The channel and the message in two columns, as the chat window shows them.
float addChatLine(Node* chat, float top, int8_t channel, const std::string& sender, const std::string& text) {
    TAVChatMsg message;
    message.type = channel;
    // An empty name gets sender 10 and any other name 10005. In showChat only the System line has
    // no name.
    message.senderID = sender.empty() ? 10 : 10005;
    message.senderName = sender;
    message.message = text;
    const Color3 color = ChatText::getChannelColor(channel, false);
    QVRichTextLabelTTF* tag = addText(chat, 10, {80, 80}, ChatText::getChannelDisplayText(channel), color);
    // System messages keep the channel's colour throughout; the others are white beside a coloured
    // tag.
    QVRichTextLabelTTF* line =
        addText(chat, 70, {400, 80}, ChatText::rawTextToDisplayText(&message, true, false),
                channel == TAVChatMsg::System ? color : kWhite);
    // Both labels hang from the same top. With top at 290 and a message 40 high, y becomes 250,
    // and that is returned as the next top. The tag's height is not counted, so the message alone
    // sets the spacing.
    line->setY(top - line->contentSize().height);
    tag->setY(top - tag->contentSize().height);
    return line->y();
}

void showChat(engine::Scene* stage) {
    // The text is a std::string while the sender is a plain pointer, because the last text is
    // joined from pieces at run time.
    const struct {
        int8_t channel;
        const char* sender;
        std::string text;
    } lines[] = {
        {TAVChatMsg::Area, "红莲", "镜湖边的枫叶红了/f1/有人一起去看吗？"},
        {TAVChatMsg::World, "小橘子", "收强化石x20，价格好商量 <1000金以内> 急！/f5//f5/"},
        {TAVChatMsg::Team, "阿木", "ok"},
        {TAVChatMsg::Guild, "听风的少年郎",
         "今晚8:30公会战，大家准时集合，记得带药\U0001F60A\U0001F525别迟到！"},
        {TAVChatMsg::System, "", "恭喜 <a href='m_10006_Rose'>Rose</a> 获得了宠物“晨风狐狸”！"},
        {TAVChatMsg::Private, "Tom",
         "对" + ChatText::getPlayerNameHtml(10006, "Rose") + "说:Do you trade that sword?"},
    };
    Node* chat = addVeil(stage, 260, 310);
    // The strip is 310 high, so the first line starts 20 below its upper edge.
    float top = 290;
    for (const auto& [channel, sender, text] : lines) top = addChatLine(chat, top, channel, sender, text);
}

void showComposedText(engine::Scene* stage) {
    Node* veil = addVeil(stage, 280, 260);
    // The label starts empty; its content is appended piece by piece through its own format
    // helper, in reading order.
    QVRichTextLabelTTF* label = addText(veil, 30, {420, 300}, "", kWhite);
    QVRichTextFormatHelper* text = label->getFormatHelper();
    constexpr const char* kPicture = "game/gui/panelResources/item_icon/item_1.png";
    text->addImage(kPicture);
    // The same picture again at a given size, and then as a link, so the three forms stand next to
    // each other.
    text->addImage(kPicture, 100, 100);
    text->addImageLink(kPicture, "com.imageLink", 100, 100);
    text->addLineBreak();
    text->addText("Hello World ");
    text->addText("你好", "Arial", 40, "#FFCC00");
    text->addLineBreak();
    text->addTextLink("Hello Link ", "com.textLink");
    text->addTextLink("这个链接很长，所以会换到下一行去", "com.textLink", "Arial", 32, "#FF8800");
    // Placed last, because each piece added can change the height. 240 in a strip of 260 leaves 20
    // above the text.
    label->setY(240 - label->contentSize().height);
}

void showIconButtons(engine::Scene* stage) {
    for (int job = 1; job <= 4; ++job) {
        // One size serves both the label and the button, so the icon and the text are laid out
        // over the button's whole face.
        const Size size{300, 80};
        auto title = engine::adopt(new QVIconLabelTTF);
        title->initWithString("选择职业", CStyle::instance()->fontName, 25, engine::HAlign::Left,
                              CRes::getJobTexture(job), CStyle::COLOR_TRANSPARENT, {0.5f, 0.5f}, 50, size);
        auto* button = engine::Button::create(title, NineSliceSprite::create(CStyle::instance()->button1[0]));
        button->setPreferredSize(size);
        // The buttons go downwards: y is 590, 480, 370 and 260 for jobs 1 to 4.
        button->setPosition(240, 700 - 110 * static_cast<float>(job));
        stage->addChild(button);
    }
}

const GalleryPages kPages = {
    {"rich-text-chat", showChat},
    {"rich-text-composed", showComposedText},
    {"icon-label", showIconButtons},
};

}  // namespace
