#pragma once

#include <string>

#include "platform/engine/base/Color.h"

class TAVChatMsg;

/// Turns chat messages into the markup that the chat views show. Texts and names that players have typed are
/// escaped: they can't contain markup.
class ChatText {
public:
    /// One line: "【世】", the sender as a link, the message with its faces.
    static std::string rawTextToDisplayText(const TAVChatMsg* message, bool withLink, bool withChannel);

    static std::string getHrefText(const std::string& prefix, int id, const std::string& name);
    static std::string makeHtmlText(const std::string& href, const std::string& text);  ///< A link.
    static std::string getPlayerNameHtml(int playerID, const std::string& name);

    static std::string getChannelText(int channel, bool speaker);
    static engine::Color3 getChannelColor(int channel, bool speaker);
    static std::string getChannelDisplayText(int channel, bool speaker = false);

    static std::string convertFace(const std::string& text);  ///< "/f7/" becomes the picture of face 7.
    static std::string getFaceHtml(const std::string& token);
};
