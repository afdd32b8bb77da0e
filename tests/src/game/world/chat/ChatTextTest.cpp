/*
 * Checks how a raw chat message becomes the markup that is displayed. Most tests fill a message
 * through shown() and compare the result with the expected channel label, sender and text. What a
 * player writes is escaped, what the system writes keeps its markup, and the head of a private
 * message is the one link that may stay in a player's text.
 */
#include "game/world/chat/ChatText.h"

#include <gtest/gtest.h>

#include "engine/util/QVStringUtil.h"
#include "game/data/social/TAVChatMsg.h"

namespace {

constexpr int kPlayer = 10005;
constexpr int kSystem = 10;

struct Line {
    int8_t channel;
    int sender;
    const char* name;
    const char* message;
    int8_t kind = 0;
};

// With withLink the player's name is wrapped in a link that carries his id and name; without it
// the name stands as plain text.
std::string shown(const Line& line, bool withLink = true) {
    TAVChatMsg message;
    message.type = line.channel;
    message.senderID = line.sender;
    message.senderName = line.name;
    message.message = line.message;
    message.chatMsgType = line.kind;
    return ChatText::rawTextToDisplayText(&message, withLink, true);
}

}  // namespace

TEST(ChatText, ShowsWhoSaysWhatAndWhere) {
    EXPECT_EQ(
        shown({1, kPlayer, "Rose", "hi/f7/"}),
        "【区】<a href='m_10005_Rose'>Rose</a> : hi<img src=\"game/gui/panelResources/chat/face_7.png\" />");
    // A face is "/f", a number and "/", so "/smile/" stays text, unlike the "/f7/" above.
    EXPECT_EQ(shown({4, kPlayer, "Rose", "/smile/"}, false), "【队】Rose : /smile/");
    EXPECT_EQ(shown({3, kPlayer, "Rose", "hi", 1}, false), "【喇】Rose : hi");
    EXPECT_EQ(shown({6, kSystem, "", "<font color='#ff0000'>open</font>"}),
              "【系】<font color='#ff0000'>open</font>");
    EXPECT_EQ(shown({3, 200, "GM", "<br/>", 1}), "【喇】GM : <br/>") << "a horn of the system";
    EXPECT_EQ(ChatText::rawTextToDisplayText(nullptr, true, true), "");
}

TEST(ChatText, TakesNoMarkupFromPlayers) {
    // The name is escaped in both places, in the link's target and in its label, since a quote in
    // the target would otherwise end the attribute early.
    EXPECT_EQ(shown({1, kPlayer, "<'R&\">", "1 < 2 & <a href='x'>y</a>"}),
              "【区】<a href='m_10005_&lt;&apos;R&amp;&quot;&gt;'>&lt;&apos;R&amp;&quot;&gt;</a> : "
              "1 &lt; 2 &amp; &lt;a href=&apos;x&apos;&gt;y&lt;/a&gt;");
}

TEST(ChatText, KeepsTheHeadOfAPrivateMessage) {
    // The name holds an ampersand and a face code, so the head must be neither escaped a second
    // time nor searched for faces. Only the text behind it is treated as the player's own, and
    // "a<b" becomes "a&lt;b".
    const std::string link = ChatText::getPlayerNameHtml(kPlayer + 1, "Tom & /f1/");
    const std::string sender = "【私】" + ChatText::getPlayerNameHtml(kPlayer, "Rose");
    EXPECT_EQ(shown({2, kPlayer, "Rose", ("对" + link + "说:a<b").c_str()}),
              sender + "对" + link + "说:a&lt;b");

    // None of these is a proper head: the label differs from the name in the target, the target
    // has no id, the ampersand is not escaped, or something stands before the head. The search
    // starts behind the sender, whose own link is rightly there.
    for (const char* forged : {"对<a href='m_1_GM'>Tom</a>说:", "对<a href='x'>x</a>说:",
                               "对<a href='m_1_&x'>&x</a>说:", "!对<a href='m_1_a'>a</a>说:"}) {
        EXPECT_EQ(shown({2, kPlayer, "Rose", forged}).find("<a", sender.size()), std::string::npos) << forged;
    }
    EXPECT_EQ(shown({1, kPlayer, "Rose", ("对" + link + "说:").c_str()}).find(link), std::string::npos)
        << "only private messages have a head";
}

TEST(ChatText, ReadsMessagesOfAnyLength) {
    constexpr int kCount = 20'000;
    // Six bytes repeated 20,000 times make a name of 120,000 bytes, and the head holds it twice,
    // in the target and in the label.
    const std::string name = QVStringUtil::repeat("a&amp;", kCount);
    const std::string head = "对" + ChatText::makeHtmlText("m_1_" + name, name) + "说:";
    EXPECT_TRUE(shown({2, kPlayer, "Rose", head.c_str()}).ends_with(head));

    std::string faces;
    for (int face = 0; face < kCount; ++face) faces += "/f" + std::to_string(face) + "/";
    // Looking at the last face, /f19999/, is enough to show that the conversion got to the end of
    // the text.
    const std::string last = ChatText::getFaceHtml("/f" + std::to_string(kCount - 1) + "/");
    EXPECT_TRUE(ChatText::convertFace(faces).ends_with(last));
}
