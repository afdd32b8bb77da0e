/*
 * Shows a player and his pets as cards in two columns, and below them the buttons that fit how he
 * stands to the own player. refreshViewByData builds the cards; refreshViewWithType hides all
 * buttons and places those of one case. A press becomes an action for TAVActionManager through
 * askFor, which then closes the popup around the panel. The player in question isn't stored here:
 * the world scene's selection is read anew each time an id is needed. Handing over a guild first
 * goes through a confirm dialog.
 */
#include "game/view/world/PanelPlayerInfo.h"

#include <array>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/TAVPlayerInfo.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/tables/CGameData.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/widget/Buttons.h"
#include "game/view/world/PanelPlayerInfoIcon.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/control/ScrollView.h"

namespace {

// The tag of the dialog about the guild's master, by which confrimOkPressed knows what was
// confirmed.
constexpr int kTransferQuestion = 1;

// Looked up anew on each call and may be null, so callers check it before use.
CModel* target() {
    return CWorld::instance()->getModel(PanelPlayerInfo::getTargetID());
}

}  // namespace

const LayoutBindings<PanelPlayerInfo> PanelPlayerInfo::s_bindings = {
    member("scrollView", &PanelPlayerInfo::m_scrollView),
    member("btnAddFriend", &PanelPlayerInfo::m_addFriend),
    member("btnPromote", &PanelPlayerInfo::m_promote),
    member("btnDemote", &PanelPlayerInfo::m_demote),
    member("btnKick", &PanelPlayerInfo::m_kick),
    member("btnPK", &PanelPlayerInfo::m_pk),
    member("btnInvite", &PanelPlayerInfo::m_invite),
    member("btnApplyTeam", &PanelPlayerInfo::m_applyTeam),
    member("btnTransferLeader", &PanelPlayerInfo::m_transferLeader),
    member("btnKickTeam", &PanelPlayerInfo::m_kickTeam),
    member("btnLeaveTeam", &PanelPlayerInfo::m_leaveTeam),
    member("btnDismissTeam", &PanelPlayerInfo::m_dismissTeam),
    member("btnTransferMaster", &PanelPlayerInfo::m_transferMaster),
    handler("onAddFriendPressed", &PanelPlayerInfo::onAddFriendPressed),
    handler("onPKPressed", &PanelPlayerInfo::onPKPressed),
    handler("onInvitePressed", &PanelPlayerInfo::onInvitePressed),
    handler("onApplyTeamPressed", &PanelPlayerInfo::onApplyTeamPressed),
    handler("onTransferLeaderPressed", &PanelPlayerInfo::onTransferLeaderPressed),
    handler("onKickTeamPressed", &PanelPlayerInfo::onKickTeamPressed),
    handler("onLeaveTeamPressed", &PanelPlayerInfo::onLeaveTeamPressed),
    handler("onDismissTeamPressed", &PanelPlayerInfo::onDismissTeamPressed),
    handler("onPromotePressed", &PanelPlayerInfo::onPromotePressed),
    handler("onDemotePressed", &PanelPlayerInfo::onDemotePressed),
    handler("onKickPressed", &PanelPlayerInfo::onKickPressed),
    handler("onTransferMasterPressed", &PanelPlayerInfo::onTransferMasterPressed),
};

void PanelPlayerInfo::onLoadCompleted() {
    Buttons::ignoreHastyPress(m_kick);
}

// ---- The player and his pets

void PanelPlayerInfo::refreshViewByData(const TAVPlayerInfo* info) {
    constexpr float kRow = 140, kColumns[] = {2, 193};
    if (!info || !m_scrollView) return;
    // One card for the player and one for each pet, two to a row, rounded up. With 2 pets that is
    // (1 + 2 + 1) / 2 = 2 rows and a height of 280.
    const size_t rows = (1 + info->petList.size() + 1) / 2;
    const engine::Size area{contentSize().width, kRow * static_cast<float>(rows)};
    engine::Layer* cards = engine::Layer::create();
    cards->setContentSize(area);

    size_t placed = 0;
    // Cards fill each row from left to right, the first row having the highest y. At a height of
    // 280 the first card is at (2, 140), the second at (193, 140) and the third at (2, 0). The
    // count rises only for a card that was made, so a missing one leaves no gap.
    const auto add = [&](PanelPlayerInfoIcon* card) {
        if (!card) return;
        card->setPosition(kColumns[placed % 2], area.height - kRow * static_cast<float>(placed / 2 + 1));
        cards->addChild(card);
        ++placed;
    };
    if (PanelPlayerInfoIcon* player = PanelPlayerInfoIcon::createView()) {
        player->setPlayerInfoIcon(info->name, info->job, info->sex, info->level, info->hpValue,
                                  info->speedValue, info->attackValue, info->atkType);
        add(player);
    }
    for (const TAVPetInfoData& pet : info->petList) {
        const TAVPetModel* model = CGameData::instance()->getPetModel(pet.petModelId);
        if (model->id == 0) continue;  // the tables don't know it
        PanelPlayerInfoIcon* card = PanelPlayerInfoIcon::createView();
        if (card) card->setPetInfoIcon(model, pet.level);
        add(card);
    }
    // The new layer takes the place of the former cards, so a second call doesn't add to the
    // first.
    m_scrollView->setContainer(cards);
    m_scrollView->setContentSize(area);
    m_scrollView->setContentOffset(m_scrollView->minOffset());
}

// ---- The buttons

void PanelPlayerInfo::refreshViewWithType(int viewType) {
    // All are hidden first, or buttons of the type shown before would stay. A type without a case
    // below thus shows none.
    for (engine::Button* button :
         {m_addFriend.get(), m_promote.get(), m_demote.get(), m_kick.get(), m_pk.get(), m_invite.get(),
          m_applyTeam.get(), m_transferLeader.get(), m_kickTeam.get(), m_leaveTeam.get(), m_dismissTeam.get(),
          m_transferMaster.get()})
        setShown(button, false);

    using Card = PanelPlayerInfo;
    // A lone button goes to the second slot, at (195, 127), instead of the first.
    constexpr size_t kMiddle = 1;
    switch (viewType) {
        case Stranger:
            return placeForStranger();
        case GuildMate:
            return place({&Card::m_addFriend}, kMiddle);
        case MemberForMaster:
            return place({&Card::m_addFriend, &Card::m_promote, &Card::m_kick});
        case DeputyForMaster:
            return place({&Card::m_addFriend, &Card::m_demote, &Card::m_kick, &Card::m_transferMaster});
        case MemberForDeputy:
            return place({&Card::m_addFriend, &Card::m_kick});
        case TeamMate:
            return placeForTeamMate();
        default:
            return;
    }
}

// Shows the buttons in the order given, from the given slot on. The order in the list therefore
// decides the position: the four of DeputyForMaster fill three slots in the upper row, and the
// last goes to (75, 77).
void PanelPlayerInfo::place(std::initializer_list<ButtonField> buttons, size_t slot) {
    constexpr std::array<engine::Point, 4> kSlots{{{75, 127}, {195, 127}, {315, 127}, {75, 77}}};
    for (const ButtonField field : buttons) {
        engine::Button* button = this->*field;
        setShown(button, true);
        // There are four slots, and at() throws beyond them, so a fifth button needs a new slot. A
        // button missing from the layout still uses up its slot.
        if (button) button->setPosition(kSlots.at(slot));
        ++slot;
    }
}

void PanelPlayerInfo::placeForStranger() {
    using Card = PanelPlayerInfo;
    CPlayer* player = CWorld::instance()->getMyPlayer();
    CModel* other = target();
    // Inviting comes first: if neither is in a team, the player can invite but not apply. Applying
    // is offered only when the other has a team and the player has none. If both have one, or
    // either model is missing, two buttons remain.
    if (player && other && !other->isInTeam())
        place({&Card::m_addFriend, &Card::m_pk, &Card::m_invite});
    else if (player && other && !player->isInTeam())
        place({&Card::m_addFriend, &Card::m_pk, &Card::m_applyTeam});
    else
        place({&Card::m_addFriend, &Card::m_pk});
}

void PanelPlayerInfo::placeForTeamMate() {
    using Card = PanelPlayerInfo;
    CPlayer* player = CWorld::instance()->getMyPlayer();
    // Without a team no button is placed, and all stay hidden as refreshViewWithType left them.
    if (!player || !player->hasTeam()) return;
    if (player->isTeamLeader())
        place({&Card::m_dismissTeam, &Card::m_transferLeader, &Card::m_kickTeam});
    else
        place({&Card::m_leaveTeam});
}

// Gives -1 when the running scene isn't the world scene.
int32_t PanelPlayerInfo::getTargetID() {
    constexpr int32_t kNobody = -1;
    auto* world = runningScene<TAVWorldScene>();
    return world ? world->getSelectPlayerID() : kNobody;
}

// The own player's team, not that of the player shown; -1 while there is no own player.
int32_t PanelPlayerInfo::getTeamID() {
    constexpr int32_t kNone = -1;
    CPlayer* player = CWorld::instance()->getMyPlayer();
    return player ? player->getTeamID() : kNone;
}

// Handlers call this as their last step, so they use nothing of the panel after the popup closes.
// Ids are read by the caller before that.
void PanelPlayerInfo::askFor(int action, int32_t id) {
    TAVActionManager::instance()->addAction(new TAVAction(action, id));
    close();
}

void PanelPlayerInfo::close() {
    TAVBasePopupView::closeAround(this);
}

void PanelPlayerInfo::onAddFriendPressed() {
    askFor(TAVActionType::AddFriend);
}

void PanelPlayerInfo::onPKPressed() {
    askFor(TAVActionType::RequestPk);
}

// Teams

void PanelPlayerInfo::onInvitePressed() {
    askFor(TAVActionType::InvitePlayer);
}

void PanelPlayerInfo::onApplyTeamPressed() {
    // The id sent is that of the other's team. If his model is no longer found, nothing is sent
    // and the panel stays open.
    if (CModel* other = target()) askFor(TAVActionType::JoinTeam, other->getTeamID());
}

void PanelPlayerInfo::onTransferLeaderPressed() {
    askFor(TAVActionType::AppointLeader, getTargetID());
}

void PanelPlayerInfo::onKickTeamPressed() {
    askFor(TAVActionType::KickMember, getTargetID());
}

void PanelPlayerInfo::onLeaveTeamPressed() {
    // Leaving and dismissing concern the own team, so the selected player doesn't matter here.
    askFor(TAVActionType::LeaveTeam, getTeamID());
}

void PanelPlayerInfo::onDismissTeamPressed() {
    askFor(TAVActionType::DissolveTeam, getTeamID());
}

// Guilds

void PanelPlayerInfo::onPromotePressed() {
    askFor(TAVActionType::PromoteMember);
}

void PanelPlayerInfo::onDemotePressed() {
    askFor(TAVActionType::DemoteMember);
}

void PanelPlayerInfo::onKickPressed() {
    askFor(TAVActionType::KickGuildMember);
}

void PanelPlayerInfo::onTransferMasterPressed() {
    // Nothing is sent yet, and the panel stays open, as it is the listener that gets the answer.
    Popups::showConfirm(kTransferQuestion, "是否转让会长?", this);
}

void PanelPlayerInfo::confrimOkPressed(PanelConfirm* dialog) {
    // The selected player isn't kept with the question. A dialog with another tag has no effect
    // here.
    if (dialog->tag() == kTransferQuestion) askFor(TAVActionType::TransferGuild);
}
