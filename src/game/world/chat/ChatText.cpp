/*
 * Builds the markup of a chat line from the channel label, the sender's name and the message.
 * rawTextToDisplayText first finds out who is speaking, because that decides both how the name
 * appears and whether the message is escaped. A player's message goes through playersText, which
 * keeps the head of a private message and escapes the rest; then convertFace puts in the pictures.
 * Links are made by getPlayerNameHtml in the one format that headLength accepts.
 */
#include "game/world/chat/ChatText.h"

#include <Poco/RegularExpression.h>

#include "engine/util/QVStringUtil.h"
#include "game/data/social/TAVChatMsg.h"
#include "game/world/chat/ChatMgr.h"
#include "platform/engine/base/Log.h"

namespace {

struct Channel {
    const char* label;
    engine::Color3 color;
};

// The speaker flag matters only for World. An unknown channel gets the label of Area, but in
// white.
Channel channelOf(int channel, bool speaker) {
    switch (channel) {
        case TAVChatMsg::Area:
            return {"区", {191, 255, 38}};
        case TAVChatMsg::Private:
            return {"私", {161, 128, 255}};
        case TAVChatMsg::World:
            return speaker ? Channel{"喇", {68, 255, 165}} : Channel{"世", {84, 255, 249}};
        case TAVChatMsg::Team:
            return {"队", {255, 255, 255}};
        case TAVChatMsg::Guild:
            return {"公", {255, 255, 165}};
        case TAVChatMsg::System:
            return {"系", {255, 139, 139}};
        default:
            return {"区", {255, 255, 255}};
    }
}

/// The length of the head of a private message. The sender's client puts it before the text: "对", a link to
/// the addressee and "说:". It is the only markup that a player's message may contain.
size_t headLength(const TAVChatMsg& message) {
    // The quantifiers are possessive: without that, the matcher recurses for each step that it could take
    // back.
    static const Poco::RegularExpression head(
        "^对<a href='m_\\d++_((?:[^&<>'\"]++|&(?:amp|lt|gt|apos|quot);)++)'>\\1</a>说:");
    // In the pattern, the name in the href and the shown name must be equal, and quotes or angle
    // brackets can occur in it only as entities. A result of 0, for another channel or a differing
    // head, makes playersText escape the whole message.
    if (message.type != TAVChatMsg::Private) return 0;
    Poco::RegularExpression::Match match;
    return head.match(message.message, 0, match) ? match.length : 0;
}

std::string playersText(const TAVChatMsg& message) {
    const size_t head = headLength(message);
    // Escaping comes before the faces: the other way round, the picture tags would be escaped too.
    // The head takes part in neither step, so its link stays intact.
    const std::string typed = QVStringUtil::escapeXml(message.message.substr(head));
    return message.message.substr(0, head) + ChatText::convertFace(typed);
}

}  // namespace

std::string ChatText::rawTextToDisplayText(const TAVChatMsg* message, bool withLink, bool withChannel) {
    if (!message) return "";
    const bool fromSystem = ChatMgr::instance()->isSystemMsg(message);
    const bool fromSystemSpeaker = ChatMgr::instance()->isSystemSpeakerMsg(message);

    std::string text;
    if (withChannel) text += getChannelDisplayText(message->type, message->isSpeakMsg());
    if (fromSystem) {
        // nobody to name
    } else if (fromSystemSpeaker || !withLink) {
        text += QVStringUtil::escapeXml(message->senderName) + " : ";
    } else {
        text += getPlayerNameHtml(message->senderID, message->senderName);
        // A private message brings its own "对 … 说:", which follows the name directly.
        if (message->type != TAVChatMsg::Private) text += " : ";
    }
    const bool fromPlayer = !fromSystem && !fromSystemSpeaker;
    return text + (fromPlayer ? playersText(*message) : convertFace(message->message));
}

std::string ChatText::getHrefText(const std::string& prefix, int id, const std::string& name) {
    // "m", 5 and "Li" give "m_5_Li"; with an empty name the result is "m_5".
    const std::string href = prefix + "_" + std::to_string(id);
    return name.empty() ? href : href + "_" + name;
}

std::string ChatText::makeHtmlText(const std::string& href, const std::string& text) {
    return "<a href='" + href + "'>" + text + "</a>";
}

std::string ChatText::getPlayerNameHtml(int playerID, const std::string& name) {
    // Escaped once and used twice, since headLength only accepts a link whose href and text hold
    // the same name.
    const std::string shownName = QVStringUtil::escapeXml(name);
    return makeHtmlText(getHrefText("m", playerID, shownName), shownName);
}

std::string ChatText::getChannelText(int channel, bool speaker) {
    return channelOf(channel, speaker).label;
}

engine::Color3 ChatText::getChannelColor(int channel, bool speaker) {
    return channelOf(channel, speaker).color;
}

std::string ChatText::getChannelDisplayText(int channel, bool speaker) {
    return "【" + getChannelText(channel, speaker) + "】";
}

std::string ChatText::convertFace(const std::string& text) {
    std::string result;
    size_t rest = 0;
    for (const std::string& token : QVStringUtil::findMatchPatterns(text)) {
        // Searching from rest finds a repeated face at its next place; the tokens must therefore
        // come in the order of the text. In "a/f7/b" the token is at 1, so "a" is copied and rest
        // becomes 5, where "b" begins.
        const size_t place = text.find(token, rest);
        result.append(text, rest, place - rest).append(getFaceHtml(token));
        rest = place + token.size();
    }
    return result.append(text, rest);
}

std::string ChatText::getFaceHtml(const std::string& token) {
    if (token.size() < 2 || token.front() != '/') return "";
    // Tokens without the f, such as "/3/", go back into the text unchanged.
    if (token[1] != 'f') return token;
    const int face = QVStringUtil::intValue(token.c_str() + 2);
    return engine::formatted("<img src=\"game/gui/panelResources/chat/face_%d.png\" />", face);
}
