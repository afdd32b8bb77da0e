#pragma once

#include <string>

#include "engine/gui/richtext/QVRichTextLabelListener.h"
#include "game/view/chat/SimpleChatMsgView.h"
#include "game/view/popup/MenuPopupListener.h"
#include "platform/engine/base/Ref.h"

class ChatLinkData;

/// A line of the chat whose names can be pressed: a menu opens, to whisper to the player, to befriend him, or
/// to report him.
class ChatMsgView : public SimpleChatMsgView, public QVRichTextLabelListener, public MenuPopupListener {
public:
    static ChatMsgView* create(TAVChatMsg& message);

    void onLinkPressed(const std::string& link) override;
    /// "m_10005_Rose" is the player Rose, with the id 10005. Null when the link has no second part.
    static engine::Ref<ChatLinkData> getChatLinkData(const std::string& link);
    void onMenuSelected(MenuPopupView* menu, const std::string& text) override;

private:
    explicit ChatMsgView(TAVChatMsg& message);
    void onActionPlayer(ChatLinkData& data);
};
