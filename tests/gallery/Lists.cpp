/*
 * Fills list panels with sample rows and puts them on a gallery stage. A page in kPages pairs a
 * name with a function; that function calls open, which shows a popup and places a list of the
 * chosen class in its content layer, and then feeds the returned list. The rows come from the
 * small builders bag, player, request and member, whose objects are autoreleased, so callers hold
 * plain pointers and delete nothing. Changes to a row, such as highlighting, come after the update
 * call that hands the rows over.
 */
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/data/player/QVIcon.h"
#include "game/data/social/TAVAroundInfo.h"
#include "game/data/social/TAVMember.h"
#include "game/data/social/TAVReqData.h"
#include "game/data/tables/CGameData.h"
#include "game/view/list/PanelCellItem.h"
#include "game/view/list/PanelCellItemHalf.h"
#include "game/view/list/PanelCellMenu.h"
#include "game/view/list/PanelCellNearbyPlayerList.h"
#include "game/view/list/PanelCellRequestList.h"
#include "game/view/list/PanelCellTeamMember.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "tests/gallery/Gallery.h"

namespace {

using engine::autoreleased;

/// A list in a window of its own.
template <class List, class... Arguments>
List* open(engine::Scene* stage, PopupType size, const char* title, Arguments... arguments) {
    // Tied to the size rather than passed in: of the pages below, list-two-columns is the one that
    // uses FullView and so asks for a money bar.
    const bool hasMoneyBar = size == PopupType::FullView;
    TAVBasePopupView* window = Popups::showPopupView(size, title, Popups::kHasCloseButton, hasMoneyBar);
    stage->addChild(window);
    // Extra arguments go on to addListTo unchanged, which is how the 2 of list-menu-two-columns
    // gets there.
    return addListTo<List>(window->getContentLayer(), nullptr, arguments...);
}

std::vector<TAVPlayerItem*> bag() {
    // Item id, then count. The id is looked up in CGameData, so {50030, 12} becomes a
    // TAVPlayerItem built from the table entry 50030 with a count of 12.
    static constexpr int kItems[][2] = {{100011, 1}, {100052, 1},  {50030, 12},
                                        {4001, 3},   {300005, 99}, {50599, 1}};
    std::vector<TAVPlayerItem*> items;
    for (const auto& [id, count] : kItems) {
        items.push_back(autoreleased(new TAVPlayerItem(CGameData::instance()->getItem(id), count)));
    }
    return items;
}

// The narrow parameter types set the limits: level and rank may go up to 32767, job and status up
// to 127.
TAVAroundInfo* player(const char* name, int16_t level, int8_t job, int16_t rank, int8_t status) {
    auto* player = autoreleased(new TAVAroundInfo);
    player->name = name;
    player->level = level;
    player->job = job;
    player->ladderRank = rank;
    player->status = status;
    return player;
}

TAVReqData* request(const char* name, int8_t type) {
    auto* request = autoreleased(new TAVReqData);
    request->m_actorName = name;
    request->m_type = type;
    // The guild name is filled in whatever the type, so the PK and team requests carry it as well
    // as the Guild one.
    request->m_guildName = "风铃会";
    return request;
}

TAVMember* member(const char* name, bool leads) {
    auto* member = autoreleased(new TAVMember);
    member->name = name;
    member->leader = leads;
    return member;
}

const GalleryPages kPages = {
    {"list-bag-items",
     [](engine::Scene* stage) {
         std::vector<TAVPlayerItem*> items = bag();
         auto* takeOut = autoreleased(new TAVPlayerItem);
         // This row has no table entry behind it; its itemID is the marker TAKE_GEM_OUT instead of
         // the id of an item.
         takeOut->itemID = PanelCellItem::TAKE_GEM_OUT;
         items.insert(items.begin(), takeOut);
         auto* list = open<PanelCellPlayerItemTable>(stage, PopupType::Large, "选择物品");
         list->updatePlayerItemList(items);
         // Row 0 is the marker row inserted at the front, so index 1 is the first item of the bag,
         // 100011.
         list->getDataByIndex(1)->getCellNode()->setHighlighted(true);
     }},
    {"list-menu",
     [](engine::Scene* stage) {
         open<PanelCellMenuTable>(stage, PopupType::Middle, "红莲")
             ->updateMenuList({"查看信息", "私聊", "加为好友", "邀请入队", "切磋", "举报"});
     }},
    {"list-menu-two-columns",
     [](engine::Scene* stage) {
         auto* menu = open<PanelCellMenuTable>(stage, PopupType::Middle, "去哪里", 2);
         menu->updateMenuList({"晨风村", "红叶林", "镜湖镇", "竞技场", "公会"});
         menu->reloadData();
     }},
    {"list-nearby-players",
     [](engine::Scene* stage) {
         // The rows run from level 1 with rank 0 to level 99 with rank 1024, and names from two to
         // seven characters.
         open<PanelCellNearbyPlayerListTable>(stage, PopupType::Middle, "周边玩家")
             ->updateModelList({player("红莲", 12, 1, 3, 1), player("半夜看书的法师", 99, 3, 1024, 0),
                                player("小枫", 1, 4, 0, 0)});
     }},
    {"list-requests",
     [](engine::Scene* stage) {
         open<PanelCellRequestListTable>(stage, PopupType::Middle, "请求")
             ->updateReqList({request("红莲", TAVReqData::PK), request("小枫", TAVReqData::InviteToTeam),
                              request("半夜看书的法师", TAVReqData::JoinTeam),
                              request("半夜看书的法师", TAVReqData::Guild)});
     }},
    {"list-team",
     [](engine::Scene* stage) {
         auto* list = open<PanelCellTeamMemberTable>(stage, PopupType::Middle, "队伍");
         list->updateMemberList(
             {member("红莲", true), member("半夜看书的法师", false), member("小枫", false)});
         // The bound has to match the three members passed above, because a row is fetched by
         // index.
         for (int i = 0; i < 3; ++i) {
             QVIcon look;
             // i % 2 gives 0, 1, 0, so the first and third rows share a default look.
             QVPlayerSprite::setIconToDefault(look, i % 2);
             PanelCellTeamMember* row = list->getDataByIndex(i)->getCellNode();
             row->setIcon(look);
             // Row 0 gets true and false, row 1 false and true, and row 2 false twice.
             row->setFollowInfo(i == 0, i == 1);
         }
     }},
    {"list-two-columns",
     [](engine::Scene* stage) {
         constexpr bool kTips = true;
         open<PanelCellItemHalfTable>(stage, PopupType::FullView, "锻造")
             ->updateCellItemHalfList(bag(), kTips);
     }},
};

}  // namespace
