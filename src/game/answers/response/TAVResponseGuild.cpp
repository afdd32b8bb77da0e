/*
 * Handles the replies about guilds; op chooses both the fields to read and the views that react.
 * Parsing fills only the fields of that op and leaves the rest at their defaults. After a success,
 * execute goes through three stages in order: effects that need no guild window, the open guild
 * windows, and the running guild scene. One op can act in several stages: ChangeTitle shows a
 * toast, refreshes the windows and reloads the member list. Some actions also send a follow-up
 * request to fetch the changed data.
 */
#include "game/answers/response/TAVResponseGuild.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/net/msg/TAVMsgGuild.h"
#include "game/net/requests/GuildRequests.h"
#include "game/view/guild/GuildBattleView.h"
#include "game/view/guild/TAVGuildScene.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/widget/Toasts.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

void toast(const char* text) {
    Toasts::showToastText(text);
}

}  // namespace

std::string TAVResponseGuild::toString() {
    return RecordText("Guild " + TAVResponse::toString()).add("op", op);
}

void TAVResponseGuild::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    engine::log("TAVResponseGuild rtCode=%d", rc);
    // After a failure op stays 0 and no payload is read, so execute has to stop at the failure
    // before it looks at op.
    if (hasFailed()) return;
    op = in->readSignedByte();
    switch (op) {
        case TAVMsgGuild::CreateGuild:
        case TAVMsgGuild::GetOtherGuildInfo:
            guild = in->readObject<TAVGuild>();
            break;
        // The player's own guild comes with its buildings, which follow the guild in the block and
        // must be read after it.
        case TAVMsgGuild::GetMyGuildInfo:
            guild = in->readObject<TAVGuild>();
            buildingList = in->readObjectList<TAVGuildBuilding>();
            break;
        case TAVMsgGuild::BrowseGuildList:
            guildInfoList = in->readObjectList<TAVGuildInfo>();
            totalCount = in->readInt();
            break;
        case TAVMsgGuild::BrowseMemberList:
            memberList = in->readObjectList<TAVGuildMember>();
            totalCount = in->readInt();
            break;
        // Applicants have the same record type as members but a list of their own, which execute
        // tests for emptiness.
        case TAVMsgGuild::BrowseApplyList:
            applyList = in->readObjectList<TAVGuildMember>();
            totalCount = in->readInt();
            break;
        case TAVMsgGuild::GetGuildBattleList:
            territoryList = in->readObjectList<TAVTerritory>();
            break;
        default:
            break;
    }
}

void TAVResponseGuild::execute() {
    log("ResponseGuild::execute");
    if (toastFailure()) return;
    log("ResponseGuild OP:%d", op);
    // An empty page with a totalCount of 12 means that the request went past the end, so nothing
    // changes. An empty page with a totalCount of 0 means that nobody has applied, and it goes on
    // to clear the list and the menu tip.
    const bool isBehindTheLastPage =
        op == TAVMsgGuild::BrowseApplyList && applyList.empty() && totalCount > 0;
    if (isBehindTheLastPage) return;  // the window keeps the page that it shows
    executeAnywhere();
    for (auto* window : openViews<TAVGuildView>()) executeInWindow(*window);
    if (auto* scene = runningScene<TAVGuildScene>()) executeInGuildScene(*scene);
}

// These effects run once for a reply, however many guild windows are open, so a toast placed here
// is not repeated for each window.
void TAVResponseGuild::executeAnywhere() {
    switch (op) {
        case TAVMsgGuild::BrowseApplyList:
            // The flag is set before checkMenuTips, which is called to bring the guild menu's tip
            // up to date with it.
            WorldMenuTipsMgr::instance()->hasGuildApply = !applyList.empty();
            WorldMenuTipsMgr::instance()->checkMenuTips(WorldMenuTipsMgr::Guild);
            break;
        case TAVMsgGuild::AcceptApply:
        case TAVMsgGuild::RejectApply:
        case TAVMsgGuild::Kick:
        case TAVMsgGuild::ChangeTitle:
            toast("操作成功");
            break;
        case TAVMsgGuild::GetGuildBattleList:
            for (const auto& territory : territoryList) log("%s", territory->toString().c_str());
            for (auto* war : openViews<GuildBattleView>()) war->refreshGuildBattleListView(territoryList);
            break;
        case TAVMsgGuild::Occupy:
            toast("宣战成功!");
            // The new state of the territories is not in this reply, so the list is requested
            // again and reaches the war views through GetGuildBattleList.
            GuildRequests::sendGetGuildBattleList();
            break;
        default:
            break;
    }
}

// Runs once for each open guild window, so it only refreshes that window and shows no toasts.
void TAVResponseGuild::executeInWindow(TAVGuildView& window) {
    switch (op) {
        case TAVMsgGuild::GetMyGuildInfo:
            window.refreshMyGuildView(guild, buildingList);
            log("size=%zu", buildingList.size());
            break;
        case TAVMsgGuild::BrowseGuildList:
            window.refreshGuildListview(guildInfoList);
            break;
        case TAVMsgGuild::BrowseApplyList:
            window.refreshGuildApplyList(applyList);
            break;
        case TAVMsgGuild::AcceptApply:
        case TAVMsgGuild::RejectApply:
            // An accepted or rejected application changes the list, and the window asks for it
            // again instead of removing the entry itself.
            window.browseGuildApplyList();
            break;
        case TAVMsgGuild::Leave:
        case TAVMsgGuild::ChangeTitle:
            window.refreshMyGuildView();
            break;
        default:
            break;
    }
}

/// Tells the player the result, and asks the server for what has changed.
void TAVResponseGuild::executeInGuildScene(TAVGuildScene& scene) {
    constexpr int kFirstPage = 1;
    switch (op) {
        case TAVMsgGuild::CreateGuild:
            toast("成功创建公会");
            GuildRequests::sendGetMyGuildInfo();
            break;
        case TAVMsgGuild::Donate:
            toast("已成功捐献!");
            GuildRequests::sendGetMyGuildInfo();
            break;
        case TAVMsgGuild::ModifyNotice:
            toast("已成功更新公告内容!");
            GuildRequests::sendGetMyGuildInfo();
            break;
        case TAVMsgGuild::UpgradeBuilding:
            toast("操作成功!");
            GuildRequests::sendGetMyGuildInfo();
            break;
        case TAVMsgGuild::GetOtherGuildInfo:
            scene.refreshCheckGuildInfoView(guild);
            break;
        case TAVMsgGuild::BrowseMemberList:
            if (GuildMemberView* view =
                    scene.getGuildView() ? scene.getGuildView()->getMemberView() : nullptr) {
                // The flag is read and cleared before the refresh, so it counts for one reply
                // only. Without a member view it stays set for a later one.
                const bool reload = scene.getisRefreshMemberList();
                scene.setisRefreshMemberList(false);
                view->refreshGuildListView(memberList, reload);
            }
            break;
        case TAVMsgGuild::ApplyToGuild:
            toast("成功提交申请!");
            break;
        case TAVMsgGuild::Leave:
            toast("已成功退出该公会了哦!");
            break;
        case TAVMsgGuild::Kick:
        case TAVMsgGuild::ChangeTitle:
            // The flag is set before the request, so that the member list that comes back is shown
            // as a reload, starting again at the first page.
            scene.setisRefreshMemberList(true);
            GuildRequests::sendBrowseGuildMemberList(kFirstPage);
            break;
        default:
            break;
    }
}
