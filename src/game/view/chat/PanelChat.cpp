/*
 * Runs the chat window: it joins the input box, the faces, the tabs and the list of messages, and
 * slides the whole in from above the screen. The parts report presses to this class, which keeps
 * the selected tab and the input channel in step. The list is filtered by the displayChannel in
 * ChatMgr, which also gives the tab to start with. Closing is requested through an action, and the
 * slide out then ends in hiding or in removal.
 */
#include "game/view/chat/PanelChat.h"

#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/view/chat/PanelChatDisplayChannel.h"
#include "game/view/chat/PanelChatEmotion.h"
#include "game/view/chat/PanelChatInput.h"
#include "game/view/chat/PanelChatMsgDisplay.h"
#include "game/view/chat/PanelChatText.h"
#include "game/view/popup/ClosePopMgr.h"
#include "game/view/scene/OpenViews.h"
#include "game/world/chat/ChatMgr.h"
#include "platform/engine/action/Call.h"
#include "platform/engine/action/InstantActions.h"
#include "platform/engine/action/MoveActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/input/KeyListener.h"
#include "platform/engine/input/Touch.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/ColorLayer.h"

using engine::log;

namespace {

// The window rests one screen height above its place, so it slides down to open and up to close.
constexpr engine::Point kInPlace{0, 0}, kAboveTheScreen{0, 800};
constexpr float kSlideSeconds = 0.3f;

/// Creates a view in its place in the window. Null when the view's layout or the place is missing.
template <class View>
View* addTo(engine::Node* place) {
    View* view = place ? View::createView() : nullptr;
    if (view) place->addChild(view);
    return view;
}

}  // namespace

const LayoutBindings<PanelChat> PanelChat::s_bindings = {
    member("channelDisplayLayer", &PanelChat::m_channelDisplayLayer),
    member("channelLayer", &PanelChat::m_channelLayer),
    member("chatMsgDisplayLayer", &PanelChat::m_chatMsgDisplayLayer),
    member("closeButton", &PanelChat::m_closeButton),
    member("emotionLayer", &PanelChat::m_emotionLayer),
    member("inputLayer", &PanelChat::m_inputLayer),
    member("title", &PanelChat::m_title),
    handler("closePressed", &PanelChat::closePressed),
};

PanelChat::PanelChat() {
    setTouchEnabled(true);
}

PanelChat::~PanelChat() = default;

void PanelChat::onLoadCompleted() {
    const int tab = ChatMgr::instance()->displayChannel;
    // Stays hidden and above the screen until doEnterAction brings it in.
    setVisible(false);
    m_input = addTo<PanelChatInput>(m_inputLayer);
    if (m_input) m_input->setListener(this);
    m_faces = addTo<PanelChatEmotion>(m_emotionLayer);
    if (m_faces) m_faces->setListener(this);
    setShown(m_faces, false);
    m_tabs = addTo<PanelChatDisplayChannel>(m_channelDisplayLayer);
    if (m_tabs) m_tabs->setListener(this);
    if (m_tabs) m_tabs->setSelectChannelIndex(tab);
    m_messages = addTo<PanelChatMsgDisplay>(m_chatMsgDisplayLayer);
    if (m_messages) m_messages->initAllChatMsg();
    // A tab without an input channel gives NONE, and the input box then keeps its own channel.
    const int channel = ChatMgr::getInputChannelByChatViewChannelType(tab);
    if (m_input && channel != ChatMgr::NONE) m_input->setChatChannel(channel);
    setPosition(kAboveTheScreen);
    // Runs after the messages have been loaded, to narrow them down to the current tab.
    refershChatMsgDisplay();
}

// ---- Coming and going

void PanelChat::doEnterAction() {
    setKeypadEnabled(true);
    // Cancels a slide out that is still running. Its last step would otherwise hide or remove the
    // window just after it was opened again.
    stopAllActions();
    setVisible(true);
    runAction(engine::MoveTo::create(kSlideSeconds, kInPlace));
}

void PanelChat::doExitAction() {
    // Hiding keeps the window and its contents, so doEnterAction can show it again.
    slideOut(engine::Hide::create());
}

void PanelChat::doExitActionForGood() {
    // Removes the window from its parent, so it cannot be brought back by doEnterAction unless it
    // is added again.
    slideOut(engine::RemoveSelf::create());
}

void PanelChat::slideOut(engine::IntervalAction* end) {
    stopAllActions();
    // The clean-up comes before the end action because removal may destroy the window, and
    // doExitActionEnd still needs it.
    runAction(engine::Sequence::create({engine::MoveTo::create(kSlideSeconds, kAboveTheScreen),
                                        engine::Call::create(this, [this] { doExitActionEnd(); }), end}));
}

void PanelChat::doExitActionEnd() {
    // A hidden window must not go on answering the back key.
    setKeypadEnabled(false);
    // The chat buttons come back only now, when the window has finished sliding out.
    for (auto* lines : openViews<PanelChatText>()) lines->setChatBtnEnable(true);
}

void PanelChat::closePressed() {
    // Only queues the action; the window does not move until doExitAction or doExitActionForGood
    // is called.
    TAVActionManager::instance()->addAction(TAVActionType::CloseChat);
}

void PanelChat::onKeyReleased(int code) {
    // The key is claimed before it is looked at, so keys other than back are claimed too and then
    // have no effect.
    if (!ClosePopMgr::instance()->takeKey()) return log("Ignore!");
    if (code == engine::kBackKey) closePressed();
}

/// No touch gets through to the scene below.
bool PanelChat::onTouchBegan(engine::Touch* touch) {
    return isWithinReach(touch->location());
}

// ---- The lines

void PanelChat::refershChatMsgDisplay() {
    // Reads the tab from ChatMgr rather than taking it as a parameter, so callers have to settle
    // the tab first.
    if (m_messages) m_messages->refreshViewByChannelType(ChatMgr::instance()->displayChannel);
}

void PanelChat::addNewMsgToChatView(TAVChatMsg* message) {
    if (m_messages) m_messages->addNewChatMsg(message);
}

void PanelChat::refreshChatViewToPrivate() {
    // Tab and input channel are set separately: they use different numbering, which ChatMgr
    // converts elsewhere in this class.
    if (m_tabs) m_tabs->setSelectChannelIndex(ChatMgr::PrivateTab);
    if (m_input) m_input->setChatChannel(TAVChatMsg::Private);
    refershChatMsgDisplay();
}

// ---- What the player presses

void PanelChat::onEmotionPressed(PanelChatInput* /*input*/) {
    if (m_faces) m_faces->setVisible(!m_faces->isVisible());
}

void PanelChat::onFaceIndexPressed(int index) {
    // The picker reports -1 when no face was chosen, so only 0 to COUNT - 1 reach the input box.
    if (m_input && index >= 0 && index < static_cast<int>(PanelChatEmotion::COUNT))
        m_input->appendFaceText(index);
}

void PanelChat::onChannelPressed(PanelChatInput* /*input*/, int channel) {
    const int tab = ChatMgr::getChatViewChannelTypeByInputChannel(channel);
    // With no tab for the channel, the selected tab and the list stay as they were.
    if (tab == ChatMgr::NONE)
        return log("PanelChat ::onChannelPressed displayChannel is error displayChannel = %d", tab);
    if (m_tabs) m_tabs->setSelectChannelIndex(tab);
    refershChatMsgDisplay();
}

void PanelChat::onDisplayChannelPressed(PanelChatDisplayChannel* /*bar*/, int tab) {
    // Changing the tab also closes the faces if they were open.
    setShown(m_faces, false);
    // The reverse of onChannelPressed, with one difference: a tab without an input channel is
    // logged, but the list is still refreshed and the input box keeps its previous channel.
    const int channel = ChatMgr::getInputChannelByChatViewChannelType(tab);
    if (channel == ChatMgr::NONE)
        log("undefine inputChannel !!!!!");
    else if (m_input)
        m_input->setChatChannel(channel);
    refershChatMsgDisplay();
}
