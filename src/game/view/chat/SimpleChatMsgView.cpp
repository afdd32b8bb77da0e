/*
 * Builds a row from two rich text labels, the tag of the channel and the words beside it. ChatText
 * supplies the strings and the color. The constructor takes the row's height from the words, so
 * they must be laid out before the tag is placed. A derived view can pass another text width;
 * create() uses the short one.
 */
#include "game/view/chat/SimpleChatMsgView.h"

#include <cmath>

#include "engine/gui/richtext/QVRichTextLabelTTF.h"
#include "game/data/social/TAVChatMsg.h"
#include "game/world/chat/ChatText.h"
#include "platform/engine/base/Log.h"

namespace {

constexpr float kRowWidth = 480;
constexpr float kTagWidth = 80, kTextX = 60;  // the tag ends with the white half of a bracket
constexpr float kShortTextWidth = 340;
constexpr engine::Color3 kWhite{255, 255, 255};

}  // namespace

SimpleChatMsgView* SimpleChatMsgView::create(TAVChatMsg& message) {
    return engine::autoreleased(new SimpleChatMsgView(message, kShortTextWidth));
}

SimpleChatMsgView::SimpleChatMsgView(TAVChatMsg& message, float textWidth) {
    const auto addText = [this](float x, float width, const std::string& markup,
                                const engine::Color3& color) {
        QVRichTextLabelTTF* label = QVRichTextLabelTTF::create();
        // Only the width is fixed; the height follows from the text.
        label->setDimension({width, 0});
        label->initWithRichText(markup, color);
        label->setX(x);
        addChild(label);
        return label;
    };
    const bool isHorn = message.chatMsgType == TAVChatMsg::Horn;
    const engine::Color3 channelColor = ChatText::getChannelColor(message.type, isHorn);
    auto* tag = addText(0, kTagWidth, ChatText::getChannelDisplayText(message.type, isHorn), channelColor);

    const std::string text = ChatText::rawTextToDisplayText(&message, true, false);
    engine::log("contentText :%s", text.c_str());
    // Horn and system lines have the channel's color throughout. In other lines only the tag has
    // it, and the words start out white.
    const bool isForAll = isHorn || message.type == TAVChatMsg::System;
    m_content = addText(kTextX, textWidth, text, isForAll ? channelColor : kWhite);

    const float height = m_content->contentSize().height;
    setContentSize({kRowWidth, height});
    // y counts from the bottom, so this aligns the tops. With words 60 high and a tag 20 high, the
    // tag gets y 40, beside the first row of the words.
    tag->setY(std::trunc(height) - tag->contentSize().height);
}
