/*
 * Takes one chat message from the block, files it with the chat manager and shows it in the views
 * that are open. Horn messages also go to the speaker manager before that. The message object is
 * shared along the way, so a change to its type must come before it is handed on.
 */
#include "game/answers/push/TAVControlChat.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/view/chat/PanelChat.h"
#include "game/view/chat/PanelChatText.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/scene/TAVBaseScene.h"
#include "game/world/chat/ChatMgr.h"
#include "game/world/chat/SpeakerMgr.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlChat::toString() {
    return RecordText("Chat " + TAVControl::toString())
        .add("m_chatMsg", m_chatMsg ? m_chatMsg->toString() : "null");
}

void TAVControlChat::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_chatMsg = in->readObject<TAVChatMsg>();
}

void TAVControlChat::execute() {
    constexpr int kLine = 58;  // whoever searches the log knows this entry by the number
    log("TAVControlChat::execute");
    const std::string info = "Chat INFO: [" + toString() + "]";
    log("[ZDebug] (%s at line:%d): %s (%s)", __func__, kLine, info.c_str(), __FILE__);
    // The log lines above cope with a null message, since toString writes "null" for it. The code
    // below doesn't.
    if (!m_chatMsg) return;
    if (ChatMgr::instance()->isSystemMsg(m_chatMsg)) m_chatMsg->type = TAVChatMsg::System;
    if (m_chatMsg->chatMsgType == TAVChatMsg::Horn) {
        SpeakerMgr::instance()->addSpeakerContent(m_chatMsg->message);
        // During a transition no scene can show the text. It waits for the next scene.
        if (TAVBaseScene* scene = TAVBaseScene::getCurrentBaseScene()) scene->showSpeakerView();
    }
    ChatMgr::instance()->addChatMsg(m_chatMsg);
    // The loops run after addChatMsg, so views refresh when the manager already has the message.
    for (auto* lines : openViews<PanelChatText>()) lines->refershChatTextView();
    for (auto* chat : openViews<PanelChat>()) chat->addNewMsgToChatView(m_chatMsg);
}
