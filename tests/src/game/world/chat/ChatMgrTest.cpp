/*
 * Checks how the chat manager limits its list of lines, sorts lines into tabs, swaps special texts
 * for placeholders and tells the horns of players from those of the system. The tests share the
 * one instance of the manager, so what a test leaves in it would reach the next.
 */
#include "game/world/chat/ChatMgr.h"

#include <gtest/gtest.h>

#include "tests/support/ChatLine.h"

namespace {

class Chat : public testing::Test {
protected:
    // The manager outlives the fixture, so the lines have to be cleared here for the next test to
    // count from an empty list.
    ~Chat() override { chat.clearMsgList(); }

    ChatMgr& chat = *ChatMgr::instance();
};

}  // namespace

TEST_F(Chat, KeepsTheLatestLines) {
    // Of 101 lines the two oldest fall out, which leaves 3 to 101, that is 99. The null added
    // afterwards takes no place.
    for (int i = 1; i <= 101; ++i) say({.text = std::to_string(i)});
    chat.addChatMsg(nullptr);
    ASSERT_EQ(chat.msgList.size(), 99);
    EXPECT_EQ(chat.msgList.front()->message, "3");
    EXPECT_EQ(chat.msgList.back()->message, "101");

    // This reference keeps the line alive while the list it came from is replaced. The new list
    // keeps the given order and drops the null, so "101" comes first.
    const engine::Ref<TAVChatMsg> kept = chat.msgList.front();
    chat.setAllChatList({chat.msgList.back(), nullptr, kept});
    ASSERT_EQ(chat.msgList.size(), 2);
    EXPECT_EQ(chat.msgList.front()->message, "101");
}

TEST_F(Chat, SortsLinesIntoTabs) {
    struct {
        int channel;
        int32_t sender;
        // The numbers of the tabs that show the line, in rising order: "0456" stands for tabs 0,
        // 4, 5 and 6.
        const char* tabs;
    } const kCases[] = {
        {TAVChatMsg::Area, 10005, "03"}, {TAVChatMsg::Private, 10005, "02"}, {TAVChatMsg::World, 10005, "01"},
        {TAVChatMsg::World, 12, "0"},    {TAVChatMsg::World, 13, "0"},       {TAVChatMsg::World, 14, "01"},
        {TAVChatMsg::Team, 10005, "06"}, {TAVChatMsg::Guild, 10005, "05"},   {TAVChatMsg::System, 10, "0456"},
    };
    for (const auto& [channel, sender, expected] : kCases) {
        std::string tabs;
        // Begins at -1 on purpose: if that were displayed, "-1" would get into the string and no
        // case would match.
        for (int tab = -1; tab <= ChatMgr::TabCount; ++tab)
            if (ChatMgr::isDisplayMsg(tab, channel, sender)) tabs += std::to_string(tab);
        EXPECT_EQ(tabs, expected) << "channel " << channel << " from " << sender;
    }
    for (const int channel : {1, 2, 3, 4, 5})
        EXPECT_EQ(ChatMgr::getInputChannelByChatViewChannelType(
                      ChatMgr::getChatViewChannelTypeByInputChannel(channel)),
                  channel);
    EXPECT_EQ(ChatMgr::getChatViewChannelTypeByInputChannel(TAVChatMsg::System), ChatMgr::NONE);
    EXPECT_EQ(ChatMgr::getInputChannelByChatViewChannelType(ChatMgr::AllTab), ChatMgr::NONE);
    EXPECT_EQ(ChatMgr::getInputChannelByChatViewChannelType(ChatMgr::SystemTab), ChatMgr::NONE);
}

TEST_F(Chat, PutsSpecialTextsInTheirPlacesOnce) {
    std::string text = "看 ";
    // Placeholders are numbered from 0 in the order of the calls. On converting, /0/ becomes
    // "[剑/1/]", and the /1/ inside it is then replaced too. The conversion uses the texts up, so
    // the same /0/ in a later line stays as it is.
    chat.appendSpecialText(text, "[剑/1/]");
    chat.appendSpecialText(text, "[盾]");
    EXPECT_EQ(text, "看 /0//1/");
    chat.convertSpecialText(text);
    EXPECT_EQ(text, "看 [剑[盾]][盾]") << "a special text may hold a later one";
    std::string next = "/0/";
    chat.convertSpecialText(next);
    EXPECT_EQ(next, "/0/");
}

TEST_F(Chat, KnowsWhoBlowsAHorn) {
    // The border lies between 9999 and 10000: the ids below it, even -1, count as the system. A
    // line that is no horn belongs to neither side, whoever sends it.
    for (const int32_t sender : {-1, 10, 9999, 10000}) {
        const auto horn = ChatLine{.sender = sender, .kind = TAVChatMsg::Horn}.message();
        const auto line = ChatLine{.sender = sender}.message();
        const bool isPlayer = sender == 10000;
        EXPECT_EQ(chat.isPlayerSpeakerMsg(horn), isPlayer) << sender;
        EXPECT_EQ(chat.isSystemSpeakerMsg(horn), !isPlayer) << sender;
        EXPECT_FALSE(chat.isPlayerSpeakerMsg(line) || chat.isSystemSpeakerMsg(line)) << sender;
    }
}
