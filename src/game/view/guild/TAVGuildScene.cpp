/*
 * Connects the guild window with the server. Selecting a member stores his ID and posts an action;
 * when the action comes back to actionDidExecute, the table of requests decides what to send for
 * that ID. Answers go the other way: the scene passes them to the window if there is one, or opens
 * a popup for another guild.
 */
#include "game/view/guild/TAVGuildScene.h"

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/net/msg/TAVMsgRelation.h"
#include "game/net/requests/FriendRequests.h"
#include "game/net/requests/GuildRequests.h"
#include "game/net/requests/PlayerRequests.h"
#include "game/view/guild/TAVCheckGuildInfoPopupView.h"
#include "game/view/popup/Popups.h"
#include "game/view/scene/ActionRequest.h"

namespace {

/// Requests about the selected member.
constexpr ActionRequest kRequests[] = {
    {TAVActionType::AddFriend,
     [](int32_t id) { FriendRequests::sendAddRelation(TAVMsgRelation::Friend, id); }},
    {TAVActionType::ShowGuildMember, PlayerRequests::sendGetPlayerInfo},
    {TAVActionType::PromoteMember,
     [](int32_t id) { GuildRequests::sendChangeGuildTittle(id, TAVGuildMember::Elder); }},
    {TAVActionType::DemoteMember,
     [](int32_t id) { GuildRequests::sendChangeGuildTittle(id, TAVGuildMember::Member); }},
    {TAVActionType::KickGuildMember, GuildRequests::sendKickGuildMember},
    {TAVActionType::TransferGuild,
     [](int32_t id) { GuildRequests::sendChangeGuildTittle(id, TAVGuildMember::Leader); }},
};

}  // namespace

void TAVGuildScene::addCheckAction(int32_t playerID) {
    // Stored before the action is posted, because the action is given only a type and
    // actionDidExecute reads the ID from here.
    m_selected = playerID;
    TAVActionManager::instance()->addAction(TAVActionType::ShowGuildMember);
}

void TAVGuildScene::actionDidExecute(TAVAction* action) {
    // One ID serves all the requests in the table. With 7 selected, PromoteMember asks for the
    // title Elder for player 7.
    sendRequest(kRequests, action->type, m_selected);
}

// Opens a popup of its own, so unlike the methods below it needs no window.
void TAVGuildScene::refreshCheckGuildInfoView(const TAVGuild* guild) {
    auto* card = TAVCheckGuildInfoPopupView::create();
    Popups::open(card);
    card->setGuild(guild);
}

void TAVGuildScene::refreshMyGuildView(const TAVGuild* guild,
                                       const std::vector<engine::Ref<TAVGuildBuilding>>& buildings) {
    if (getView()) getView()->refreshMyGuildView(guild, buildings);
}

// Brings no data: it makes the page of the own guild ask the server, while the overload above
// shows an answer.
void TAVGuildScene::refreshMyGuildView() {
    if (getView()) getView()->refreshMyGuildView();
}

void TAVGuildScene::refreshGuildListview(const std::vector<engine::Ref<TAVGuildInfo>>& page) {
    if (getView()) getView()->refreshGuildListview(page);
}

void TAVGuildScene::refreshGuildApplyListview(const std::vector<engine::Ref<TAVGuildMember>>& page) {
    if (getView()) getView()->refreshGuildApplyList(page);
}
