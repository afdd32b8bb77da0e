/*
 * Holds the typed line and its channel, and sends both. The channel is kept twice: the channel
 * button steps on from m_channel, while sending reads inputChannel and privateTargetId from the
 * ChatMgr. setChatChannel writes both copies, so a change of channel should go through it.
 */
#include "game/view/chat/PanelChatInput.h"

#include "engine/util/QVStringUtil.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/net/requests/ChatRequests.h"
#include "game/view/chat/ChatInputListener.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Toasts.h"
#include "game/world/chat/ChatMgr.h"
#include "game/world/chat/ChatText.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelChatInput> PanelChatInput::s_bindings = {
    member("channelButton", &PanelChatInput::m_channelButton),
    member("emotionButton", &PanelChatInput::m_emotionButton),
    member("channelText", &PanelChatInput::m_channelText),
    member("inputLayer", &PanelChatInput::m_inputLayer),
    handler("onChannelPressed", &PanelChatInput::onChannelPressed),
    handler("onEmotionPressed", &PanelChatInput::onEmotionPressed),
    handler("onSendPressed", &PanelChatInput::onSendPressed),
};

// The edit box is made here because it takes its size from m_inputLayer, which comes from the
// layout. Without that layer there is no box, and the methods that use it return early.
void PanelChatInput::onLoadCompleted() {
    if (m_inputLayer) {
        m_editBox = Texts::createEditBox("", TAVTextSize::Normal, m_inputLayer->contentSize());
        m_editBox->setMaxLength(TAVGameCfg::MAX_CHAT_CHAR_SIZE);
        m_editBox->setAnchor({0, 0});
        m_inputLayer->addChild(m_editBox);
    }
    setChatChannel(TAVChatMsg::World);
}

// Without the label nothing changes, neither here nor in the ChatMgr. A channel outside Area to
// Guild is stored, but its name is shown as empty.
void PanelChatInput::setChatChannel(int channel) {
    if (!m_channelText) return;
    ChatMgr::instance()->inputChannel = channel;
    m_channel = channel;
    const bool canType = channel >= TAVChatMsg::Area && channel <= TAVChatMsg::Guild;
    m_channelText->setString(canType ? ChatText::getChannelText(channel, false) : "");
}

// Counts down from Guild to Area, then starts again at Guild. From Area + 1 it gives Area. A
// channel outside this range leads to World.
int PanelChatInput::getNextInputChannel() const {
    const bool hasOneBefore = m_channel > TAVChatMsg::Area && m_channel <= TAVChatMsg::Guild;
    if (hasOneBefore) return m_channel - 1;
    return m_channel == TAVChatMsg::Area ? TAVChatMsg::Guild : TAVChatMsg::World;
}

void PanelChatInput::appendFaceText(int index) {
    if (!m_editBox) return;
    // Index 0 becomes "/f1/". The text is measured with the face already added, so a face goes in
    // whole or not at all.
    const std::string text = m_editBox->text() + engine::formatted("/f%d/", index + 1);
    if (QVStringUtil::GetUTF8LogicStrLen(text) <= TAVGameCfg::MAX_CHAT_CHAR_SIZE) m_editBox->setText(text);
}

void PanelChatInput::onChannelPressed() {
    setChatChannel(getNextInputChannel());
    if (m_listener) m_listener->onChannelPressed(this, m_channel);
}

void PanelChatInput::onEmotionPressed() {
    if (m_listener) m_listener->onEmotionPressed(this);
}

void PanelChatInput::onSendPressed() {
    if (!m_editBox) return;
    ChatMgr* chat = ChatMgr::instance();
    std::string text = m_editBox->text();
    if (text.empty()) return Toasts::showToastText("不能发空消息！");
    chat->convertSpecialText(text);
    // A target id below 1 means that nobody is chosen. The return comes before the box is emptied,
    // so the player keeps his line and can send it after choosing.
    if (chat->inputChannel == TAVChatMsg::Private && chat->privateTargetId < 1)
        return Toasts::showToastText("请先选择私聊对象！");
    engine::log("sendChannel %d", chat->inputChannel);
    // The head is added after convertSpecialText, so the conversion sees only what the player
    // typed.
    ChatRequests::sendChat(static_cast<int8_t>(chat->inputChannel), chat->privateTargetId,
                           chat->createPrivateMsgHead() + text);
    m_editBox->setText("");
}
