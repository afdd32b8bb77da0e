/*
 * Turns the bytes of a server message into a list of control objects. `decode` and `decodeBattle`
 * both run through `decodeWith`, which cuts the message into sized pieces and hands them to a
 * creating function. The first two bytes of a piece choose its class from `kControls`, and the new
 * object then reads the whole piece itself. A piece that gives no object is logged and skipped,
 * while a size that doesn't fit ends the decoding with what has been read so far.
 */
#include "game/answers/TAVControlDecoder.h"

#include <algorithm>
#include <map>

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVStringUtil.h"
#include "game/answers/push/ControlSetGuild.h"
#include "game/answers/push/TAVControlAlterIcon.h"
#include "game/answers/push/TAVControlAlterPet.h"
#include "game/answers/push/TAVControlAlterPlayer.h"
#include "game/answers/push/TAVControlAlterPlayerItem.h"
#include "game/answers/push/TAVControlBag.h"
#include "game/answers/push/TAVControlBattleAnim.h"
#include "game/answers/push/TAVControlBattleNextGroup.h"
#include "game/answers/push/TAVControlBattlePlanOK.h"
#include "game/answers/push/TAVControlBattleResult.h"
#include "game/answers/push/TAVControlBattleStart.h"
#include "game/answers/push/TAVControlChat.h"
#include "game/answers/push/TAVControlGuildBattle.h"
#include "game/answers/push/TAVControlHelper.h"
#include "game/answers/push/TAVControlItemFormula.h"
#include "game/answers/push/TAVControlItemShop.h"
#include "game/answers/push/TAVControlJump.h"
#include "game/answers/push/TAVControlLevelUpInfo.h"
#include "game/answers/push/TAVControlLoginReward.h"
#include "game/answers/push/TAVControlLogout.h"
#include "game/answers/push/TAVControlMail.h"
#include "game/answers/push/TAVControlMapNPC.h"
#include "game/answers/push/TAVControlMission.h"
#include "game/answers/push/TAVControlMove.h"
#include "game/answers/push/TAVControlNotify.h"
#include "game/answers/push/TAVControlPet.h"
#include "game/answers/push/TAVControlRename.h"
#include "game/answers/push/TAVControlReqData.h"
#include "game/answers/push/TAVControlSetAutoSkill.h"
#include "game/answers/push/TAVControlSkill.h"
#include "game/answers/push/TAVControlSweepDungeon.h"
#include "game/answers/push/TAVControlSystemMsg.h"
#include "game/answers/push/TAVControlTalkingData.h"
#include "game/answers/push/TAVControlTeam.h"
#include "game/answers/push/TAVControlTradeHouse.h"
#include "game/answers/push/TAVControlUpdateEnergy.h"
#include "game/answers/push/TAVControlUpdatePlayerDungeon.h"
#include "game/answers/push/TAVControlVip.h"
#include "game/answers/push/TAVControlWorldBuff.h"
#include "game/answers/push/TAVControlWorldUpdate.h"
#include "game/answers/response/TAVResponseAround.h"
#include "game/answers/response/TAVResponseBag.h"
#include "game/answers/response/TAVResponseBattlePlan.h"
#include "game/answers/response/TAVResponseBattleStart.h"
#include "game/answers/response/TAVResponseBonusReward.h"
#include "game/answers/response/TAVResponseBrowseActivity.h"
#include "game/answers/response/TAVResponseBrowseItemShop.h"
#include "game/answers/response/TAVResponseBrowseNotice.h"
#include "game/answers/response/TAVResponseCheckIn.h"
#include "game/answers/response/TAVResponseCreatePlayer.h"
#include "game/answers/response/TAVResponseDailyTarget.h"
#include "game/answers/response/TAVResponseDeletePlayer.h"
#include "game/answers/response/TAVResponseDonate.h"
#include "game/answers/response/TAVResponseDungeon.h"
#include "game/answers/response/TAVResponseExchangeCode.h"
#include "game/answers/response/TAVResponseFindPath.h"
#include "game/answers/response/TAVResponseGem.h"
#include "game/answers/response/TAVResponseGetOnlineReward.h"
#include "game/answers/response/TAVResponseGetPayInfo.h"
#include "game/answers/response/TAVResponseGetPlayerInfo.h"
#include "game/answers/response/TAVResponseGetRegionInfo.h"
#include "game/answers/response/TAVResponseGuild.h"
#include "game/answers/response/TAVResponseImproveItem.h"
#include "game/answers/response/TAVResponseJump.h"
#include "game/answers/response/TAVResponseLadder.h"
#include "game/answers/response/TAVResponseLoginGame.h"
#include "game/answers/response/TAVResponseLogout.h"
#include "game/answers/response/TAVResponseMail.h"
#include "game/answers/response/TAVResponseMakeItem.h"
#include "game/answers/response/TAVResponseMission.h"
#include "game/answers/response/TAVResponsePK.h"
#include "game/answers/response/TAVResponsePayOrder.h"
#include "game/answers/response/TAVResponsePet.h"
#include "game/answers/response/TAVResponsePrayer.h"
#include "game/answers/response/TAVResponseReborn.h"
#include "game/answers/response/TAVResponseRegionLogin.h"
#include "game/answers/response/TAVResponseRelation.h"
#include "game/answers/response/TAVResponseRename.h"
#include "game/answers/response/TAVResponseReport.h"
#include "game/answers/response/TAVResponseSellItem.h"
#include "game/answers/response/TAVResponseSetAutoSkill.h"
#include "game/answers/response/TAVResponseSkill.h"
#include "game/answers/response/TAVResponseSync.h"
#include "game/answers/response/TAVResponseTeam.h"
#include "game/answers/response/TAVResponseTradeHouse.h"
#include "game/answers/response/TAVResponseVip.h"
#include "game/answers/response/TAVResponseWiki.h"
#include "game/answers/response/TAVResponseWorldBoss.h"
#include "game/answers/response/TAVResponseWorldBuff.h"
#include "platform/engine/base/Log.h"

using engine::Ref;

namespace {

// Gives every class a creating function of the same type, so that the table can hold plain
// function pointers. A class in the table needs `TAVControl` as its base and a constructor without
// arguments. A call makes a new object, so controls of the same kind share nothing through the
// table.
template <class Control>
Ref<TAVControl> make() {
    return engine::adopt(new Control);
}

/// The class of each control, by the id that its bytes begin with.
const std::map<int16_t, Ref<TAVControl> (*)()> kControls = {
    {1, make<TAVResponseGetRegionInfo>},
    {2, make<TAVResponseRegionLogin>},
    {3, make<TAVResponseCreatePlayer>},
    {4, make<TAVResponseLoginGame>},
    {5, make<TAVResponseLogout>},
    {6, make<TAVResponseDeletePlayer>},
    {7, make<TAVResponseBag>},
    {8, make<TAVResponseJump>},
    {9, make<TAVResponseGetPlayerInfo>},
    {10, make<TAVResponseBrowseItemShop>},
    {11, make<TAVResponseSkill>},
    {13, make<TAVResponseBattleStart>},
    {14, make<TAVResponseBattlePlan>},
    {17, make<TAVResponseSync>},
    {18, make<TAVResponseBonusReward>},
    {19, make<TAVResponseTeam>},
    {20, make<TAVResponsePK>},
    {21, make<TAVResponseRelation>},
    {22, make<TAVResponseReborn>},
    {23, make<TAVResponseFindPath>},
    {24, make<TAVResponseWorldBuff>},
    {25, make<TAVResponseRename>},
    {27, make<TAVResponseMission>},
    {28, make<TAVResponseSetAutoSkill>},
    {30, make<TAVResponseSellItem>},
    {31, make<TAVResponseBrowseActivity>},
    {32, make<TAVResponseDungeon>},
    {33, make<TAVResponseAround>},
    {34, make<TAVResponseDailyTarget>},
    {35, make<TAVResponseDonate>},
    {36, make<TAVResponsePet>},
    {37, make<TAVResponseImproveItem>},
    {38, make<TAVResponseGem>},
    {39, make<TAVResponseMakeItem>},
    {41, make<TAVResponseMail>},
    {42, make<TAVResponseTradeHouse>},
    {45, make<TAVResponseBrowseNotice>},
    {48, make<TAVResponseGetPayInfo>},
    {49, make<TAVResponsePayOrder>},
    {51, make<TAVResponseExchangeCode>},
    {52, make<TAVResponseCheckIn>},
    {53, make<TAVResponseLadder>},
    {54, make<TAVResponseVip>},
    {55, make<TAVResponseWiki>},
    {56, make<TAVResponseGuild>},
    {57, make<TAVResponsePrayer>},
    {58, make<TAVResponseGetOnlineReward>},
    {59, make<TAVResponseReport>},
    {60, make<TAVResponseWorldBoss>},
    {101, make<TAVControlAlterPlayer>},
    {102, make<TAVControlBag>},
    {103, make<TAVControlAlterIcon>},
    {104, make<TAVControlWorldUpdate>},
    {105, make<TAVControlJump>},
    {106, make<TAVControlMove>},
    {107, make<TAVControlSkill>},
    {108, make<TAVControlBattleStart>},
    {109, make<TAVControlBattleAnim>},
    {110, make<TAVControlBattleResult>},
    {111, make<TAVControlChat>},
    {112, make<TAVControlTeam>},
    {113, make<TAVControlReqData>},
    {114, make<TAVControlWorldBuff>},
    {115, make<TAVControlBattlePlanOK>},
    {116, make<TAVControlMission>},
    {117, make<TAVControlBattleNextGroup>},
    {118, make<TAVControlHelper>},
    {119, make<TAVControlLogout>},
    {121, make<TAVControlUpdatePlayerDungeon>},
    {122, make<TAVControlRename>},
    {123, make<TAVControlPet>},
    {124, make<TAVControlAlterPet>},
    {125, make<TAVControlAlterPlayerItem>},
    {126, make<TAVControlItemFormula>},
    {127, make<TAVControlMail>},
    {129, make<TAVControlSweepDungeon>},
    {130, make<TAVControlLevelUpInfo>},
    {131, make<TAVControlTradeHouse>},
    {132, make<TAVControlSystemMsg>},
    {133, make<TAVControlUpdateEnergy>},
    {134, make<TAVControlMapNPC>},
    {135, make<TAVControlSetAutoSkill>},
    {137, make<TAVControlNotify>},
    {139, make<TAVControlVip>},
    {140, make<TAVControlItemShop>},
    {141, make<ControlSetGuild>},
    {144, make<TAVControlLoginReward>},
    {145, make<TAVControlTalkingData>},
    {146, make<TAVControlGuildBattle>},
};

constexpr int16_t kSync = 17;  // comes every second
// Two bytes hold the id, so a control has at least one byte behind it. Checking against this
// length also guarantees that `idOf` has its two bytes.
constexpr int32_t kShortest = 3;

// The high byte comes first: 0x00 and 0x6C give 108. A first byte of 0x80 or more makes the id
// negative, and no such id is in the table. Callers must check the length before.
int16_t idOf(const uint8_t* control) {
    return static_cast<int16_t>(control[0] << 8 | control[1]);
}

/// A control that belongs to a battle: start, round, result, accepted plan or next wave. Null for any other.
Ref<TAVControl> createBattleControl(const uint8_t* bytes, int32_t length) {
    // These ids must also be in `kControls`. One that is listed only here would pass the test
    // below and still give null.
    constexpr int16_t kOfBattles[] = {108, 109, 110, 115, 117};
    // The length test stands first, so `idOf` isn't called for a piece that is too short.
    const bool isKnown = length >= kShortest && std::ranges::count(kOfBattles, idOf(bytes)) > 0;
    // For `decodeWith`, null means skip: a chat control (111) in battle data is logged as unknown,
    // and the controls behind it are still read.
    return isKnown ? TAVControlDecoder::createControlWithData(bytes, length) : nullptr;
}

// Reads a short with the number of controls, then for each one an int with its size and that many
// bytes. `create` gets the bytes and the size, and returns the finished control or null. For a
// count of 2 with sizes 5 and 3 it is called twice, once with 5 bytes and once with 3.
template <class Create>
void decodeWith(Create create, const uint8_t* bytes, int32_t length,
                TAVControlDecoder::ControlList& controls) {
    // A list that the caller uses again keeps nothing from the message before.
    controls.clear();
    QVDataBlock in(bytes, static_cast<uint32_t>(length));
    // Stops at whichever comes first, the promised number or the end of the data. A count of 0 or
    // less gives an empty list.
    for (int left = in.readShort(); left > 0 && in.canReadNext(); --left) {
        const int32_t size = in.readInt();
        // Must come before the bytes are touched, since `create` trusts the size it is given.
        // Behind a wrong size the start of the next control can't be found, so the rest is given
        // up. The controls already in the list stay there.
        if (size < 0 || size > in.available()) {
            engine::log("TAVControlDecoder::decode, %d bytes are claimed, %d are left", size, in.available());
            return;
        }
        // Points into the message itself and not to a copy, so the message has to last until
        // `create` returns.
        const uint8_t* control = in.cursor();
        // Null comes from an id that isn't in the table, from a piece that is too short, or, for
        // battles, from an id outside the list.
        if (Ref<TAVControl> known = create(control, size)) {
            controls.push_back(std::move(known));
        } else {
            engine::log("unknown control: data=%s", QVStringUtil::byteToHex(control, size).c_str());
        }
        // Moves on by the stated size, however many bytes the control used and whether or not it
        // was known. That keeps the next size in step even if a control leaves some of its bytes
        // unread.
        in.shiftData(size);
    }
}

}  // namespace

// Accepts every id in `kControls`. `controls` is replaced, not added to.
void TAVControlDecoder::decode(const uint8_t* bytes, int32_t length, ControlList& controls) {
    decodeWith(createControlWithData, bytes, length, controls);
}

// Reads the same layout as `decode`, but lets only the five kinds for battles into the list.
void TAVControlDecoder::decodeBattle(const uint8_t* bytes, int32_t length, ControlList& controls) {
    decodeWith(createBattleControl, bytes, length, controls);
}

Ref<TAVControl> TAVControlDecoder::createControlWithData(const uint8_t* bytes, int32_t length) {
    // Has to come before `idOf`, which reads two bytes without a check of its own.
    if (!bytes || length < kShortest) return nullptr;
    Ref<TAVControl> control = createControl(idOf(bytes));
    // The control gets the whole piece with the id still in front, so its own reading has to begin
    // with those two bytes. An unknown id leaves `control` null and is passed on as null.
    if (control) control->fromBytes(bytes, static_cast<uint32_t>(length));
    return control;
}

Ref<TAVControl> TAVControlDecoder::createControl(int16_t id) {
    // Writes a line for unknown ids too, as it comes before the lookup. The sync control is left
    // out because it would fill the log.
    if (id != kSync) engine::log("ctype = %d", id);
    // The ids have gaps, such as 12 and 15, so a lookup can fail even between known ones. The
    // object returned here is still empty; `createControlWithData` fills it from the bytes.
    const auto found = kControls.find(id);
    return found == kControls.end() ? nullptr : found->second();
}
