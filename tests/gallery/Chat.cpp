/*
 * Sets up the gallery's pages for chat: the window on several tabs, single blocks of lines, and
 * the speaker. talk() fills the message list of the shared ChatMgr with lines from different
 * channels, and the views are made after it. The speaker page does without it and hands its text
 * to SpeakerMgr.
 */
#include "game/view/PanelSpeaker.h"
#include "game/view/chat/PanelChat.h"
#include "game/view/chat/PanelChatText.h"
#include "game/view/chat/SimpleChatMsgView.h"
#include "game/world/chat/SpeakerMgr.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/ChatLine.h"
#include "tests/support/Press.h"

namespace {

using Channel = TAVChatMsg;

void talk() {
    // The list belongs to a single manager and would otherwise still hold the lines of the page
    // before.
    ChatMgr::instance()->clearMsgList();
    say({.channel = Channel::System, .sender = 10, .text = "欢迎来到镜湖谷。晚上八点，湖边有集市。"});
    say({.text = "有人去磨坊那边的山洞吗？还差两个人，最好有个会治疗的。/f1//f6/"});
    say({.sender = 10007, .name = "小齿轮", .text = "我来！等我把汤喝完/f23/"});
    say({.channel = Channel::Area, .name = "老渡口", .text = "嘘——鱼要上钩了。"});
    say({.channel = Channel::Guild, .sender = 10008, .name = "南溪", .text = "石头够了，木头还差三十。"});
    say({.channel = Channel::Team, .sender = 10009, .name = "铁山", .text = "先打左边那只。"});
    // The text carries a link around a name, so the pages also show a line with markup inside.
    say({.channel = Channel::Private,
         .sender = 10009,
         .name = "铁山",
         .text = "对<a href='m_10005_栗子'>栗子</a>说:你昨天落在铁匠铺的手套，我给你收着呢。"});
    say({.sender = 11, .name = "镜湖谷", .text = "星灯社守住了北面的哨塔！", .kind = TAVChatMsg::Horn});
    say({.sender = 10007, .name = "小齿轮", .text = "厉害/f8//f8//f8/"});
}

void openChat(engine::Scene* stage, int tab) {
    talk();
    // Chosen before the view is created, so that it is in force from the start.
    ChatMgr::instance()->displayChannel = tab;
    PanelChat* chat = PanelChat::createView();
    stage->addChild(chat);
    chat->doEnterAction();
    // The channel is shared too: left as it was, it would carry over to later pages.
    ChatMgr::instance()->displayChannel = ChatMgr::AllTab;
}

const GalleryPages kPages = {
    {"chat-window", [](engine::Scene* stage) { openChat(stage, ChatMgr::AllTab); }},
    {"chat-window-guild", [](engine::Scene* stage) { openChat(stage, ChatMgr::GuildTab); }},
    {"chat-window-faces",
     [](engine::Scene* stage) {
         openChat(stage, ChatMgr::WorldTab);
         // The tap goes to a fixed point, so the window first gets thirty frames for its enter
         // action.
         engine::TestDriver::frames(30);
         engine::TestDriver::tap(344, 48);
     }},
    {"chat-lines",
     [](engine::Scene* stage) {
         talk();
         PanelChatText* lines = PanelChatText::createView();
         lines->setY(735);
         stage->addChild(lines);
         PanelChatText* line = PanelChatText::createView();
         line->setY(600);
         // This view is handed one message directly, the last in the list.
         line->appendNewChat(*ChatMgr::instance()->msgList.back());
         stage->addChild(line);
         // The same long text under a name of three characters and one of eight, so a difference
         // in the line breaks comes from the name alone.
         for (const char* name : {"老渡口", "名字有八个字的人"})
             say({.name = name, .text = "/f1//f6/有人去磨坊那边的山洞吗？还差两个人，最好有个会治疗的。"});
         // Made after the two long lines have been said, while the view at the top was made before
         // them.
         PanelChatText* longLines = PanelChatText::createView();
         longLines->setY(465);
         stage->addChild(longLines);
     }},
    {"chat-speaker",
     [](engine::Scene* stage) {
         SpeakerMgr::instance()->addSpeakerContent(
             "小齿轮：钟楼又走了！三点十六分！大家快来镜湖镇看呀，我请吃烤苹果。");
         stage->addChild(PanelSpeaker::createView());
     },
     5.5f},
};

}  // namespace
