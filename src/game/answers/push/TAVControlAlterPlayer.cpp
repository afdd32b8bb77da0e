/*
 * Applies attribute changes to the player's data and then sets off what hangs on some of them:
 * missions, tutorial, menu hints, team list and VIP displays. execute() first hands over the whole
 * list, then walks through it once more for these effects. Without player data it does nothing.
 */
#include "game/answers/push/TAVControlAlterPlayer.h"

#include "engine/util/QVDataBlock.h"
#include "game/answers/push/PlayerPanel.h"
#include "game/data/RecordText.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/social/TAVMember.h"
#include "game/view/blessing/TAVBlessingView.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/shop/TAVShopView.h"
#include "game/view/tutorial/TutorialData.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/view/world/WorldMenuOpenMgr.h"
#include "game/world/CWorld.h"
#include "game/world/TeamManager.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

/// Missions that end with an animation of their own.
int animationAfter(int32_t missionID) {
    // 0 stands for no special animation; missionCompleted() tests for it and then leaves the
    // world's animation flag and ID untouched.
    switch (missionID) {
        case 107:
            return 216;
        case 151:
            return 214;
        case 129:
            return 218;
        default:
            return 0;
    }
}

void missionCompleted(int32_t missionID) {
    if (const int animation = animationAfter(missionID)) {
        CWorld::instance()->setIsSpecialMissionlAni(true);
        CWorld::instance()->setSpecialMissionlAniID(animation);
    }
    TutorialMgr::instance()->startOnMap(TutorialData::LearnSkill1);
    log("missionId=%d", missionID);
    WorldMenuOpenMgr::instance()->openMenuWhenCompleteMission(missionID);
}

void showVip(const TAVAlter& alter) {
    const int32_t id = alter.getAttrID();
    // These two refresh the panel and the donation page whatever the op is. The shop further down
    // wants a Set: VipLevel with Set reaches all three views, VipLevel with Add the first two,
    // TotalRecharge with Set just the shop.
    if (id == TAVAttrID::VipLevel || id == TAVAttrID::VipExpireLevel) {
        updatePlayerPanel();
        for (auto* window : openViews<TAVBlessingView>()) window->refreshView(BlessViewType::Donation);
    }
    if (alter.getOp() != TAVAlter::Set) return;
    if (id != TAVAttrID::TotalRecharge && id != TAVAttrID::VipLevel) return;
    for (auto* mall : openViews<TAVShopView>()) mall->updateVIPInfo();
}

}  // namespace

std::string TAVControlAlterPlayer::toString() {
    RecordText text("AlterPlayer " + TAVControl::toString());
    text.add("m_playerID", m_playerID);
    for (const auto& alter : alters) text.add("alter", alter->toString() + "\n");
    return text;
}

void TAVControlAlterPlayer::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_playerID = in->readInt();
    alters = TAVAlter::readList(*in, in->readByte());
}

void TAVControlAlterPlayer::execute() {
    log("TAVControlAlterPlayer::execute");
    TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) {
        log("TAVControlAlterPlayer: Player is NULL");
        return;
    }
    // Comes before the loop, so that the views refreshed there find the new values in the player's
    // data. The ID is compared for this step alone; the loop runs for other IDs, too.
    if (m_playerID == player->m_id) player->handleAlterList(alters);
    for (const auto& alter : alters) {
        if (alter->getOp() == TAVAlter::Set && alter->getAttrID() == TAVAttrID::CompleteMission) {
            missionCompleted(alter->getValue());
        }
        if (alter->getOp() == TAVAlter::Set && alter->getAttrID() == TAVAttrID::Level) {
            WorldMenuTipsMgr::instance()->checkMenuTips(WorldMenuTipsMgr::PlayerSkill);
            // The member is looked up by the ID from the message, not by the own player's, so a
            // new level lands on the right entry of the team.
            TeamManager::instance()->changeMember(m_playerID, [&](TAVMember& member) {
                member.level = static_cast<int16_t>(alter->getValue());
            });
        }
        showVip(*alter);
    }
}
