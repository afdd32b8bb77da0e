/*
 * Makes the names in a chat line pressable and carries out what the player picks from the menu. A
 * pressed link is parsed into a ChatLinkData, which travels with the menu as its object and comes
 * back in onMenuSelected. Whispering stays on the client, where it sets the target in ChatMgr and
 * switches the open chats, while befriending and reporting send requests.
 */
#include "game/view/chat/ChatMsgView.h"

#include "engine/gui/richtext/QVRichTextLabelTTF.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/net/msg/TAVMsgRelation.h"
#include "game/net/requests/FriendRequests.h"
#include "game/net/requests/PlayerRequests.h"
#include "game/view/chat/ChatLinkData.h"
#include "game/view/chat/PanelChat.h"
#include "game/view/popup/MenuPopupView.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/scene/SceneLayer.h"
#include "game/world/CWorld.h"
#include "game/world/chat/ChatMgr.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Scene.h"

namespace {

constexpr float kTextWidth = 400;
constexpr int kPlayerLink = 0;
// These labels are also the keys: onMenuSelected compares the chosen text with them, so menu and
// comparison must use the same constants.
constexpr const char *kWhisper = "私聊", *kBefriend = "加为好友", *kReport = "举报刷屏";

void whisperTo(const ChatLinkData& player) {
    // The target is stored first, so that it is in place when the open chats switch to their
    // private tab.
    ChatMgr::instance()->privateTargetId = player.playerId;
    ChatMgr::instance()->privateTargetName = player.playerName;
    for (auto* chat : openViews<PanelChat>()) chat->refreshChatViewToPrivate();
}

}  // namespace

ChatMsgView* ChatMsgView::create(TAVChatMsg& message) {
    return engine::autoreleased(new ChatMsgView(message));
}

ChatMsgView::ChatMsgView(TAVChatMsg& message) : SimpleChatMsgView(message, kTextWidth) {
    m_content->setListener(this);
}

void ChatMsgView::onLinkPressed(const std::string& link) {
    engine::log("link = %s", link.c_str());
    const engine::Ref<ChatLinkData> data = getChatLinkData(link);
    // Links that cannot be parsed, and links of another type, are dropped without a message to the
    // player.
    if (data && data->linkType == kPlayerLink) onActionPlayer(*data);
}

engine::Ref<ChatLinkData> ChatMsgView::getChatLinkData(const std::string& link) {
    const std::vector<std::string> parts = QVStringUtil::splitString(link, '_');
    // A link needs at least the type and the id. The name is optional and stays empty without a
    // third part.
    if (parts.size() < 2) return nullptr;
    const auto data = engine::adopt(new ChatLinkData);
    data->linkType = QVStringUtil::intValue(parts[0].c_str());
    data->playerId = QVStringUtil::intValue(parts[1].c_str());
    if (parts.size() > 2) data->playerName = parts[2];
    return data;
}

void ChatMsgView::onActionPlayer(ChatLinkData& data) {
    // Ids below the start of the player range do not belong to players, so no menu opens for them.
    if (data.playerId < TAVGameCfg::PLAYER_ID_START) return;
    // Players cannot whisper to, befriend or report themselves.
    if (data.playerId == CWorld::instance()->getMyModelID()) return;
    data.row = this;
    MenuPopupView* menu = MenuPopupView::create();
    menu->initPopupTitle(data.playerName);
    menu->initContent({kWhisper, kBefriend, kReport});
    menu->setObject(&data);
    menu->listener = this;
    engine::Director::instance()->runningScene()->addChild(menu, SceneLayer::Foreground);
}

void ChatMsgView::onMenuSelected(MenuPopupView* menu, const std::string& text) {
    // Holding the data here also holds this line through its row, so both outlast the removal of
    // the menu at the end. A menu with another kind of object is ignored.
    const engine::Ref<ChatLinkData> player = dynamic_cast<ChatLinkData*>(menu->getObject());
    if (!player) return;
    if (text == kWhisper)
        whisperTo(*player);
    else if (text == kBefriend)
        FriendRequests::sendAddRelation(TAVMsgRelation::Friend, player->playerId);
    else if (text == kReport)
        PlayerRequests::sendReportPlayer(player->playerId);
    else
        return;
    // Reached only after one of the three known choices; an unknown text returns earlier and
    // leaves the menu open.
    menu->removeFromParent();
}
