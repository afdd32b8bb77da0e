#pragma once

#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

class QVRichTextLabelTTF;
class TAVChatMsg;

/// A line of the chat: the tag of its channel, then the speaker and his words. The view is as high as its
/// text.
class SimpleChatMsgView : public engine::Layer {
public:
    static SimpleChatMsgView* create(TAVChatMsg& message);

protected:
    SimpleChatMsgView(TAVChatMsg& message, float textWidth);

    engine::Weak<QVRichTextLabelTTF> m_content;  ///< Tells its listener which name is pressed.
};
