/*
 * Keeps the state of a character: reads it from a block of bytes, changes it by attribute id and
 * answers questions about missions, pets, VIP and energy. `set` and `add` look for an id in small
 * tables of member pointers before they turn to cases written out by hand, and `set` passes what
 * is left to TAVBasePlayer. `fromBytes` sends many values through `set`, in the fixed order of the
 * bytes. Whatever concerns the bag goes through `getBag`, which prefers the record's own bag to
 * the shared one. Energy and the VIP level are worked out from stored times whenever they are
 * asked for.
 */
#include "game/data/player/TAVPlayer.h"

#include <algorithm>
#include <bit>

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVTimeUtil.h"
#include "game/data/TAVCommon.h"
#include "game/data/battle/TAVBuffModel.h"
#include "game/data/battle/TAVHelper.h"
#include "game/data/battle/TAVModelSkill.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/item/TAVBag.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVMount.h"
#include "game/data/player/TAVPlayerReward.h"
#include "game/data/player/TAVVip.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVPlayerDungeon.h"
#include "game/data/world/TAVPlayerMission.h"
#include "game/data/world/TAVWorldBuff.h"
#include "platform/engine/base/Log.h"

using engine::log;
using engine::Ref;

namespace {

/// Attributes that are a plain number of the record.
struct NumberField {
    int32_t id;
    // A pointer to a member, so one row serves every player object: `this->*field` picks the
    // number in the player at hand.
    int32_t TAVPlayer::*field;
    int32_t least;  // the lowest value that `set` stores
    // Whether `add` may treat it as a plain sum. Energy says false because `add` has a branch of
    // its own that caps it.
    bool canAdd;
};
// The lower bound for numbers that `set` stores as they come, negative ones included.
constexpr int32_t kAny = TAVCommon::minInt;
// `set` searches this table, then kBytes, then kRewards, and stops at the first match, so an id
// belongs in just one of them. An attribute that needs an upper limit or a side effect, such as Hp
// or BagGridCount, has a case in `set` instead.
constexpr NumberField kNumbers[] = {
    {TAVAttrID::Exp, &TAVPlayer::m_exp, 0, true},
    {TAVAttrID::ExpMax, &TAVPlayer::m_expMax, kAny, false},
    {TAVAttrID::Money1, &TAVPlayer::m_money1, kAny, true},
    {TAVAttrID::Money2, &TAVPlayer::m_money2, kAny, true},
    {TAVAttrID::Money3, &TAVPlayer::m_money3, kAny, true},
    {TAVAttrID::RebornMap, &TAVPlayer::m_rebornMap, kAny, false},
    {TAVAttrID::BaseHpMax, &TAVPlayer::m_baseHpMax, kAny, true},
    {TAVAttrID::BaseSpeed, &TAVPlayer::m_baseSpeed, kAny, true},
    {TAVAttrID::BaseDodge, &TAVPlayer::m_baseDodge, 0, false},
    {TAVAttrID::BaseResilience, &TAVPlayer::m_baseResilience, 0, false},
    {TAVAttrID::BaseAtkMelee, &TAVPlayer::m_baseAtkMelee, kAny, true},
    {TAVAttrID::BaseAtkMagic, &TAVPlayer::m_baseAtkMagic, kAny, true},
    {TAVAttrID::BaseDefMelee, &TAVPlayer::m_baseDefMelee, kAny, true},
    {TAVAttrID::BaseDefMagic, &TAVPlayer::m_baseDefMagic, kAny, true},
    {TAVAttrID::BaseCritical, &TAVPlayer::m_baseCritical, 0, false},
    {TAVAttrID::BaseHitRate, &TAVPlayer::m_baseHitRate, 0, false},
    {TAVAttrID::Fame, &TAVPlayer::m_fame, kAny, true},
    {TAVAttrID::GPoints, &TAVPlayer::m_gPoints, kAny, true},
    {TAVAttrID::Energy, &TAVPlayer::m_energy, kAny, false},
    {TAVAttrID::Devote, &TAVPlayer::m_devote, kAny, true},
    {TAVAttrID::TotalRecharge, &TAVPlayer::m_totalRecharge, 0, false},
    {TAVAttrID::MaxPetCount, &TAVPlayer::m_maxPetCount, kAny, false},
};

// Null isn't an error here; it tells the caller to go on with the next table or case.
const NumberField* findNumberField(int32_t attrID) {
    const auto found = std::ranges::find(kNumbers, attrID, &NumberField::id);
    // The iterator of a plain array is a pointer, and the table lives as long as the program, so
    // the result can be returned as it is.
    return found == std::end(kNumbers) ? nullptr : found;
}

/// Attributes that fit into a byte.
struct ByteField {
    int32_t id;
    // `set` gets an int32_t and passes it through `int2byte` before it stores it here.
    int8_t TAVPlayer::*field;
};
constexpr ByteField kBytes[] = {
    {TAVAttrID::AtkType, &TAVPlayer::m_atkType},
    {TAVAttrID::VipLevel, &TAVPlayer::m_vipLevel},
    {TAVAttrID::VipDayReward, &TAVPlayer::m_vipDayReward},
    {TAVAttrID::PayBonusRewardDay, &TAVPlayer::m_payBonusRewardDay},
    {TAVAttrID::EnableBonusReward, &TAVPlayer::m_enableBonusReward},
    {TAVAttrID::VipExpireLevel, &TAVPlayer::m_vipExpireLevel},
};

const ByteField* findByteField(int32_t attrID) {
    const auto found = std::ranges::find(kBytes, attrID, &ByteField::id);
    return found == std::end(kBytes) ? nullptr : found;
}

/// Attributes that are kept as a value of a TAVPlayerReward.
struct RewardField {
    int32_t id;
    int8_t type;
    int32_t TAVPlayerReward::*value;
};
// Two ids share one reward record: LoginRewardDay is value1 of the Login record and
// GetLoginRewardDay is its value2. The getters near the end of the file name the same pairs, so a
// change here needs the same change there.
constexpr RewardField kRewards[] = {
    {TAVAttrID::WikiCount, TAVPlayerReward::Wiki, &TAVPlayerReward::value1},
    {TAVAttrID::GetRewardWikiCount, TAVPlayerReward::Wiki, &TAVPlayerReward::value2},
    {TAVAttrID::LoginRewardDay, TAVPlayerReward::Login, &TAVPlayerReward::value1},
    {TAVAttrID::GetLoginRewardDay, TAVPlayerReward::Login, &TAVPlayerReward::value2},
    {TAVAttrID::DonateCount, TAVPlayerReward::Donate, &TAVPlayerReward::value1},
    {TAVAttrID::GetRewardDonateCount, TAVPlayerReward::Donate, &TAVPlayerReward::value2},
};

const RewardField* findRewardField(int32_t attrID) {
    const auto found = std::ranges::find(kRewards, attrID, &RewardField::id);
    return found == std::end(kRewards) ? nullptr : found;
}

// Limits a value to the range from 0 to `most`. It takes 64 bits so that callers can add first and
// limit afterwards: 2147483647 + 10 is still correct as an int64_t and then becomes the maximum,
// and 10 - 30 becomes 0.
int32_t notNegative(int64_t value, int64_t most = TAVCommon::maxInt) {
    return static_cast<int32_t>(TAVCommon::valueOfNoOverflow(value, 0, most));
}

/// The record with this key, or null.
template <class K, class T>
T* find(const std::map<K, Ref<T>>& map, K key) {
    // Doesn't insert anything for a missing key, unlike `operator[]`, so it works on a const map
    // and a query leaves no empty entries behind.
    const auto found = map.find(key);
    return found == map.end() ? nullptr : found->second.get();
}

bool canBeComplete(int32_t missionId) {
    // 8000 is the 1000 of MissionBytes times 8 bits. The two must change together, since this
    // check is what keeps the index `missionId / 8` inside the array.
    return missionId >= 0 && missionId < 8000;
}

/// A byte is for eight missions. The first of them has the highest bit.
uint8_t missionBit(int32_t missionId) {
    // `%` binds more tightly than `>>`. Mission 10 gives 10 % 8 = 2 and 0x80 >> 2 = 0x20, in byte
    // 10 / 8 = 1. The id must not be negative.
    return static_cast<uint8_t>(0x80 >> missionId % 8);
}

}  // namespace

TAVPlayer::TAVPlayer() : TAVBasePlayer(OwnPlayer) {}

TAVPlayer::TAVPlayer(QVDataBlock& in) : TAVPlayer() {
    TAVPlayer::fromBytes(in);
}

// Defined here and not in the header, because the unique_ptr can only delete a TAVBag where that
// class is complete.
TAVPlayer::~TAVPlayer() = default;

void TAVPlayer::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    fromBytes(in);
}

void TAVPlayer::fromBytes(QVDataBlock& in) {
    // Must come before any use of `getBag`. Without an own bag, the BagGridCount below would go to
    // the shared bag, which a reading on another thread mustn't touch.
    m_ownBag = std::make_unique<TAVBag>();

    // From here on the order of the reads is the format. A value that nobody needs must still be
    // read, or everything after it shifts.
    m_id = in.readInt();
    m_name = in.readUTF8wL();
    m_extText1 = in.readUTF8wL();
    m_extText2 = in.readUTF8wL();
    m_extText3 = in.readUTF8wL();
    set(TAVAttrID::AtkType, in.readByte());
    set(TAVAttrID::Job, in.readByte());
    set(TAVAttrID::Sex, in.readByte());
    m_mapID = in.readLong();
    set(TAVAttrID::GridX, in.readByte());
    set(TAVAttrID::GridY, in.readByte());
    set(TAVAttrID::RebornMap, in.readInt());
    set(TAVAttrID::Level, in.readShort());
    set(TAVAttrID::Exp, in.readInt());
    set(TAVAttrID::ExpMax, in.readInt());
    set(TAVAttrID::Money1, in.readInt());
    set(TAVAttrID::Money2, in.readInt());
    set(TAVAttrID::Money3, in.readInt());
    m_baseHpMax = in.readInt();
    set(TAVAttrID::BaseSpeed, in.readInt());
    set(TAVAttrID::BaseAtkMelee, in.readInt());
    set(TAVAttrID::BaseAtkMagic, in.readInt());
    set(TAVAttrID::BaseDefMelee, in.readInt());
    set(TAVAttrID::BaseDefMagic, in.readInt());
    set(TAVAttrID::BaseHitRate, in.readInt());
    set(TAVAttrID::BaseDodge, in.readInt());
    set(TAVAttrID::BaseCritical, in.readInt());
    set(TAVAttrID::BaseResilience, in.readInt());
    // Kept aside, because `set` cuts hit points to the current maximum. If that came to 400 at
    // this point, a character with 900 would lose 500 of them, and the later rise of the maximum
    // wouldn't bring them back.
    const int32_t hp = in.readInt();
    set(TAVAttrID::Mode, in.readByte());
    m_teamID = in.readInt();
    m_nextMission = in.readInt();
    m_icon.fromBytesWithLen(in);
    in.readInt();  // the length of the bag's bytes, which the bag doesn't need
    m_ownBag->fromBytes(in);

    m_skillHash.clear();
    for (const Ref<TAVModelSkill>& skill : in.readObjectList<TAVModelSkill>()) {
        m_skillHash.emplace(skill->getKey(), skill);  // if a skill comes twice, the first counts
    }
    // An age, not a date. Turned into a time of the client's clock, it can be compared with
    // `currentTimeMillis` even if the server's clock differs.
    const int64_t sinceEnergy = in.readLong();
    log("fromBytes time= %lld", static_cast<long long>(sinceEnergy));
    m_energyBaseTime = QVTimeUtil::millisAgo(sinceEnergy);
    m_playerMissionList = in.readObjectList<TAVPlayerMission>();
    int32_t missionBytes = 0;
    // A null or empty block is fine: `setMissionBytes` then leaves no mission complete.
    const uint8_t* missions = in.readDataBlock(&missionBytes);
    setMissionBytes(missions, missionBytes);
    m_worldBuffList = in.readObjectList<TAVWorldBuff>();
    m_autoSkillList = in.readIntArray(4);
    m_helperList = in.readObjectList<TAVHelper>();
    // Emptied first, like the other containers that are filled in place, so that nothing of an
    // earlier reading stays if the record is read again.
    m_playerDungeonHash.clear();
    in.readObjectHashMap(m_playerDungeonHash, [](const TAVPlayerDungeon& each) { return each.m_dungeonId; });
    m_playerRewardHash.clear();
    in.readObjectHashMap(m_playerRewardHash, [](const TAVPlayerReward& each) { return each.type; });
    m_sweepDungeonList.clear();
    in.readIntList(m_sweepDungeonList);
    m_petHash.clear();
    in.readObjectHashMap(m_petHash, [](const TAVPet& each) { return each.m_id; });

    set(TAVAttrID::MaxPetCount, in.readInt());
    set(TAVAttrID::BagGridCount, in.readInt());
    m_formulaList.clear();
    in.readIntList(m_formulaList);
    m_energy = in.readInt();
    m_totalRecharge = in.readInt();
    m_ladderRank = in.readShort();
    in.readByte();  // unused, like the next
    in.readLong();
    m_fame = in.readInt();
    m_vipLevel = in.readSignedByte();
    m_vipExpireLevel = in.readSignedByte();
    // Converted like the energy time above, since `getRealVipLevel` compares it with the client's
    // clock.
    m_vipExpireTime = QVTimeUtil::millisAgo(in.readLong());
    m_vipDayReward = in.readSignedByte();
    // One id for each of the BattlePositions, with no count before them. A change of that constant
    // changes how many bytes are read.
    for (int32_t& petId : m_battlePetIDs) petId = in.readInt();
    in.readByte();  // unused, like the next
    int32_t unusedBytes = 0;
    in.readDataBlock(&unusedBytes);
    m_devote = in.readInt();
    m_buyEnergyCount = in.readSignedByte();
    in.readByte();  // unused
    m_payBonusRewardDay = in.readSignedByte();
    m_enableBonusReward = in.readSignedByte();
    m_myGuildData = in.readObject<TAVMyGuildData>();
    m_gPoints = in.readInt();
    m_checkInCount = in.readInt();

    // Comes last, because the maximum of the hit points depends on everything above.
    set(TAVAttrID::Hp, hp);
}

std::string TAVPlayer::toString() {
    return TAVBasePlayer::toString() +
           engine::formatted(" reborn=%d exp=%d expMax=%d\n", m_rebornMap, m_exp, m_expMax) + toStatString() +
           "\n" + toStringMissionBytes() + toStringPlayerMissions() + getBag()->toString();
}

// True means that the id is known, not that the value was stored unchanged: limits may have
// altered it, or it may have been ignored. Only an id that TAVBasePlayer doesn't know either is
// logged and gives false.
bool TAVPlayer::set(int32_t attrID, int32_t value) {
    if (const NumberField* number = findNumberField(attrID)) {
        // A value of -5 becomes 0 for Exp, whose least value is 0, but stays -5 for Money1.
        this->*number->field = std::max(value, number->least);
        return true;
    }
    if (const ByteField* byte = findByteField(attrID)) {
        this->*byte->field = TAVCommon::int2byte(value);
        return true;
    }
    if (const RewardField* part = findRewardField(attrID)) {
        // `reward` makes the record if the player has none of this type, so the other value of a
        // new record starts at 0.
        reward(part->type).*part->value = value;
        return true;
    }
    switch (attrID) {
        case TAVAttrID::Level:
            m_level = TAVCommon::int2short(value);
            return true;
        case TAVAttrID::Hp:
            // 1200 with a maximum of 1000 is stored as 1000. The maximum is worked out at this
            // moment, so whatever raises it has to be set before the hit points.
            m_hp = notNegative(value, get(TAVAttrID::HpMax));
            return true;
        case TAVAttrID::BuyEnergyCount:
            m_buyEnergyCount = static_cast<int8_t>(notNegative(value));
            return true;
        case TAVAttrID::LadderRank:
            m_ladderRank = TAVCommon::int2short(value);
            return true;
        case TAVAttrID::MainBattlePet:
            return true;  // only `setBattlePet` changes it
        case TAVAttrID::CompleteMission:
            // Here the value is the id of a mission, not a flag. An id out of range is logged
            // there and changes nothing, yet the result is still true.
            setMissionComplete(value, true);
            return true;
        case TAVAttrID::BagGridCount:
            m_bagGridCount = TAVCommon::int2short(value);
            // The bag has a count of its own, so both must be told.
            getBag()->setBagCount(value);
            return true;
        default:
            break;
    }
    // Asked last, so an id handled above never reaches the base class.
    if (TAVBasePlayer::set(attrID, value)) return true;
    log("Player.set: unknown attrID=%d", attrID);
    return false;
}

// A negative value takes away. The result is 0 in every case, for an unknown id too, so it says
// nothing about success.
int32_t TAVPlayer::add(int32_t attrID, int32_t value) {
    const NumberField* number = findNumberField(attrID);
    if (number && number->canAdd) {
        // The sum stops at 0 even for numbers that `set` may make negative: Money1 at 10 plus -30
        // gives 0. The addition runs in 64 bits so that it can't overflow before it is limited.
        this->*number->field = notNegative(int64_t{this->*number->field} + value);
    } else if (attrID == TAVAttrID::Level) {
        m_level = static_cast<int16_t>(notNegative(int64_t{m_level} + value, TAVGameCfg::MAX_PLAYER_LEVEL));
    } else if (attrID == TAVAttrID::Hp) {
        m_hp = notNegative(int64_t{m_hp} + value, get(TAVAttrID::HpMax));
    } else if (attrID == TAVAttrID::Energy) {
        // Works on the stored points, without those that `getRealEnergy` counts for the time
        // since. m_energyBaseTime stays as it is.
        m_energy = notNegative(int64_t{m_energy} + value, getMaxEnergy());
    } else {
        log("Player.add: unknown attrID=%d", attrID);
    }
    return 0;
}

// With a bag of its own, a character that a login offers is reckoned with its own equipment and
// not with that in the shared bag.
int32_t TAVPlayer::getEquipPowerValue(int16_t type) const {
    return getBag()->getEquipPowerValue(type);
}

float TAVPlayer::getHPPercent() const {
    const int32_t most = get(TAVAttrID::HpMax);
    // A maximum of 0 gives 0 instead of a division by zero. 250 of 1000 points give 0.25.
    return most > 0 ? static_cast<float>(get(TAVAttrID::Hp)) / static_cast<float>(most) : 0;
}

float TAVPlayer::getExpPercent() const {
    return m_expMax > 0 ? static_cast<float>(m_exp) / static_cast<float>(m_expMax) : 0;
}

int32_t TAVPlayer::getLP() const {
    return TAVGameCfg::getLp(m_level);
}

// The bag

TAVBag* TAVPlayer::getBag() const {
    return m_ownBag ? m_ownBag.get() : TAVBag::instance();
}

void TAVPlayer::installBag() {
    // A second call, or one for a record that never read a bag, does nothing.
    if (!m_ownBag) return;
    // Has to run before the reset, which destroys the own bag. From then on `getBag` returns the
    // shared one.
    m_ownBag->install();
    m_ownBag.reset();
}

// Missions

void TAVPlayer::setMissionComplete(int32_t missionId, bool isComplete) {
    if (!canBeComplete(missionId)) {
        log("setMissionComplete: invalid missionId, missionId=%d flag=%d", missionId, isComplete);
        return;
    }
    uint8_t& byte = m_missionBytes[missionId / 8];
    const uint8_t bit = missionBit(missionId);
    // Touches only the bit of this mission. With 0x28 in the byte, clearing mission 10, whose bit
    // is 0x20, leaves 0x08. The operators work on int, hence the cast back.
    byte = static_cast<uint8_t>(isComplete ? byte | bit : byte & ~bit);
}

bool TAVPlayer::isMissionComplete(int32_t missionId) const {
    if (!canBeComplete(missionId)) {
        log("isMissionComplete: invalid idx, idx=%d", missionId / 8);
        return true;
    }
    return m_missionBytes[missionId / 8] & missionBit(missionId);
}

void TAVPlayer::setMissionBytes(const uint8_t* bytes, int32_t length) {
    // Clears everything first, so a short block leaves the rest incomplete: 10 bytes cover
    // missions 0 to 79, and from 80 on none is complete. Bytes beyond MissionBytes are dropped.
    resetMissionBytes();
    if (bytes && length > 0) std::copy_n(bytes, std::min(length, MissionBytes), m_missionBytes.begin());
}

TAVPlayerMission* TAVPlayer::getMissionAtIndex(int32_t index) const {
    // The check also serves `getMission`, which passes on the -1 of a mission that isn't accepted
    // and so gets null.
    return index >= 0 && index < getMissionCount() ? m_playerMissionList[index].get() : nullptr;
}

int32_t TAVPlayer::getIndexWithMissionID(int32_t missionId) const {
    const auto found = std::ranges::find(m_playerMissionList, missionId, &TAVPlayerMission::getMissionID);
    return found == m_playerMissionList.end() ? -1
                                              : static_cast<int32_t>(found - m_playerMissionList.begin());
}

TAVPlayerMission* TAVPlayer::getMission(int32_t missionId) const {
    return getMissionAtIndex(getIndexWithMissionID(missionId));
}

void TAVPlayer::addMission(TAVPlayerMission* mission) {
    if (!mission) {
        log("addMission: mission is NULL");
    } else if (!isMissionAccept(mission->getMissionID())) {
        m_playerMissionList.push_back(mission);
    }
}

void TAVPlayer::removeMission(int32_t missionId) {
    const int32_t index = getIndexWithMissionID(missionId);
    if (index >= 0) m_playerMissionList.erase(m_playerMissionList.begin() + index);
}

// The two steps don't depend on each other: a mission that was never accepted is still marked as
// complete, and `removeMission` then finds nothing to erase.
void TAVPlayer::completeMission(int32_t missionId) {
    setMissionComplete(missionId, true);
    removeMission(missionId);
}

void TAVPlayer::resetMission(int32_t missionId) {
    setMissionComplete(missionId, false);
    removeMission(missionId);
}

void TAVPlayer::removeAllMission() {
    m_playerMissionList.clear();
}

void TAVPlayer::setPlayerMissions(const std::vector<Ref<TAVPlayerMission>>& missions) {
    std::vector<Ref<TAVPlayerMission>> present;
    // Null entries are left out because the search by id calls `getMissionID` on the entries of
    // the list.
    std::ranges::copy_if(missions, std::back_inserter(present),
                         [](const auto& each) { return each != nullptr; });
    m_playerMissionList = std::move(present);
}

void TAVPlayer::setMissionTarget(int32_t missionId, int index, int32_t value) {
    if (TAVPlayerMission* mission = getMission(missionId)) {
        mission->setTarget(index, value);
    } else {
        log("setMissionTarget: missionID=%d is NULL", missionId);
    }
}

void TAVPlayer::addMissionTarget(int32_t missionId, int index, int32_t value) {
    if (TAVPlayerMission* mission = getMission(missionId)) {
        // Adds to the progress, where `setMissionTarget` replaces it. At 3, a value of 2 gives 5.
        mission->setTarget(index, mission->getTarget(index) + value);
    } else {
        log("addMissionTarget: missionID=%d is NULL", missionId);
    }
}

// Pets

TAVPet* TAVPlayer::getPet(int32_t petId) const {
    return find(m_petHash, petId);
}

TAVPetModel* TAVPlayer::getPetModel(int32_t petId) const {
    const TAVPet* pet = getPet(petId);
    return pet ? pet->getPetModel() : nullptr;
}

void TAVPlayer::getPetList(std::vector<Ref<TAVPet>>& list, int32_t) const {
    // Appends in the order of the ids and doesn't empty the list first, so the size logged below
    // includes what the caller had in it.
    for (const auto& [id, pet] : m_petHash) list.push_back(pet);
    log("getPetList petList size = %zu", list.size());
}

void TAVPlayer::addPet(TAVPet* pet) {
    if (pet) {
        // A pet with the same id is replaced.
        m_petHash[pet->m_id] = pet;
    } else {
        log("addPet: pet is NULL");
    }
}

void TAVPlayer::removePet(int32_t petId) {
    log("removePet petID = %d", petId);
    m_petHash.erase(petId);
}

void TAVPlayer::setPetHash(const std::vector<Ref<TAVPet>>& pets) {
    // Built aside and moved in at the end, so the old pets stay in place until the new map is
    // complete.
    std::map<int32_t, Ref<TAVPet>> present;
    for (const Ref<TAVPet>& pet : pets) {
        if (!pet) continue;
        // `second` is false when the id was there already, and the later pet has then replaced the
        // earlier one. Ids 3, 5, 3 leave two pets, with the last one under 3. For skills,
        // `fromBytes` does the opposite and keeps the first.
        if (!present.insert_or_assign(pet->m_id, pet).second) {
            log("[Error]TAVPlayer::setPetHash, petID already exist:%i", pet->m_id);
        }
    }
    m_petHash = std::move(present);
}

void TAVPlayer::clearPet() {
    m_petHash.clear();
}

// An empty position holds 0, so a search for 0 finds the first empty position and not -1. Pass the
// id of a real pet.
int32_t TAVPlayer::getBattlePetPos(int32_t petId) const {
    const auto found = std::ranges::find(m_battlePetIDs, petId);
    return found == m_battlePetIDs.end() ? -1 : static_cast<int32_t>(found - m_battlePetIDs.begin());
}

int32_t TAVPlayer::getBattlePetIDByPos(int32_t position) const {
    // An invalid position looks like an empty one.
    return position >= 0 && position < BattlePositions ? m_battlePetIDs[position] : 0;
}

TAVPet* TAVPlayer::getBattlePetByPos(int32_t position) const {
    const int32_t petId = getBattlePetIDByPos(position);
    // Also null when the position names a pet that isn't in m_petHash, so callers must check even
    // a position that is filled.
    return petId < 1 ? nullptr : getPet(petId);
}

void TAVPlayer::setBattlePet(int32_t position, int32_t petId) {
    // Stores the id as given, without looking whether the pet is owned or already stands in
    // another position. An invalid position is ignored.
    if (position >= 0 && position < BattlePositions) m_battlePetIDs[position] = petId;
}

bool TAVPlayer::isHasSameGroupBattlePet(int32_t petId) const {
    const TAVPetModel* model = getPetModel(petId);
    // An unknown pet, or one with a group of 0 or less, belongs to no group and so can't clash
    // with a fighter.
    if (!model || model->groupId <= 0) return false;
    for (int position = 0; position < BattlePositions; ++position) {
        const TAVPet* fighter = getBattlePetByPos(position);
        // The fighter itself decides whether the group matches. The pet that was asked about isn't
        // skipped if it fights already.
        if (fighter && fighter->isImproveGroup(model->groupId)) return true;
    }
    return false;
}

int32_t TAVPlayer::getUsedLP() const {
    int32_t sum = 0;
    for (int position = 0; position < BattlePositions; ++position) {
        // Empty positions, and ids without an owned pet, add nothing to the sum.
        if (const TAVPet* fighter = getBattlePetByPos(position)) sum += fighter->getRequiredLP();
    }
    return sum;
}

// Dungeons, buffs, skills

TAVPlayerDungeon* TAVPlayer::getPlayerDungeon(int32_t dungeonId) const {
    return find(m_playerDungeonHash, dungeonId);
}

void TAVPlayer::addPlayerDungeon(TAVPlayerDungeon* dungeon) {
    if (dungeon) m_playerDungeonHash[dungeon->m_dungeonId] = dungeon;
}

bool TAVPlayer::isSweepDungeon(int32_t dungeonId) const {
    return std::ranges::find(m_sweepDungeonList, dungeonId) != m_sweepDungeonList.end();
}

void TAVPlayer::addWorldBuff(TAVWorldBuff* buff) {
    for (const auto& [id, pet] : m_petHash) pet->addWorldBuff(buff);
    TAVBasePlayer::addWorldBuff(buff);
}

int32_t TAVPlayer::removeWorldBuff(int32_t buffId) {
    for (const auto& [id, pet] : m_petHash) pet->removeWorldBuff(buffId);
    // Only the result of the player's own list is returned; those of the pets are dropped.
    return TAVBasePlayer::removeWorldBuff(buffId);
}

TAVWorldBuff* TAVPlayer::getWorldBuffByGroupID(int32_t groupId) const {
    for (const Ref<TAVWorldBuff>& buff : m_worldBuffList) {
        if (CGameData::instance()->getBuffModel(buff->m_id)->groupId == groupId) return buff;
    }
    return nullptr;
}

std::vector<Ref<TAVModelSkill>> TAVPlayer::toSkillList() const {
    // A new list, so the caller can sort or shorten it without changing m_skillHash.
    std::vector<Ref<TAVModelSkill>> list;
    for (const auto& [id, skill] : m_skillHash) list.push_back(skill);
    return list;
}

// VIP

int32_t TAVPlayer::getRealVipLevel() const {
    // The temporary level counts only if it is higher and its time hasn't come. With a lasting
    // level of 2 and a temporary 5, the result is 5 until m_vipExpireTime and 2 from that moment
    // on. It is checked at each call, so no timer has to reset anything.
    const bool isTemporary =
        m_vipExpireLevel > m_vipLevel && QVTimeUtil::currentTimeMillis() < m_vipExpireTime;
    return isTemporary ? m_vipExpireLevel : m_vipLevel;
}

TAVVip* TAVPlayer::getVip() const {
    return CGameData::instance()->getVip(getRealVipLevel());
}

// The member pointer selects the column, so the getters below share one check for a level that has
// no row. `withoutRow` is the answer in that case.
int32_t TAVPlayer::vipCount(int32_t TAVVip::*count, int32_t withoutRow) const {
    const TAVVip* vip = getVip();
    return vip ? vip->*count : withoutRow;
}

int32_t TAVPlayer::getVipExpDungeonCount() const {
    return vipCount(&TAVVip::expDungeonCount);
}

int32_t TAVPlayer::getVipMoney3DungeonCount() const {
    return vipCount(&TAVVip::money3DungeonCount);
}

int32_t TAVPlayer::getVipMaterialDungeonCount() const {
    return vipCount(&TAVVip::materialDungeonCount);
}

int32_t TAVPlayer::getVipFormulaDungeonCount() const {
    return vipCount(&TAVVip::formulaDungeonCount);
}

int32_t TAVPlayer::getVipDonateCount() const {
    return vipCount(&TAVVip::donateCount);
}

int32_t TAVPlayer::getDungeonExtChallengeCount(int32_t rewardType) const {
    const TAVVip* vip = getVip();
    return vip ? vip->getDungeonExtChallengeCount(static_cast<int8_t>(rewardType)) : 0;
}

int32_t TAVPlayer::getMaxDonateCount() const {
    return getVipDonateCount() + TAVGameCfg::DEFAULT_DONATE_COUNT;
}

int32_t TAVPlayer::getBuyEnergyMaxCount() const {
    return vipCount(&TAVVip::buyEnergyCount, 1);
}

// Energy

int32_t TAVPlayer::getMaxEnergy() const {
    return TAVGameCfg::MAX_ENERGY;
}

// Worked out at each call and not stored: m_energy and m_energyBaseTime stay as the server's data
// set them. With an interval of 300000 ms, 10 stored points and 700000 ms gone, 700000 / 300000 =
// 2 whole intervals make 12.
int32_t TAVPlayer::getRealEnergy() const {
    const int64_t interval = TAVGameCfg::ENERGY_UPDATE_INTERVAL;
    // Never below 0, so a client clock that was set back takes no points away.
    const int64_t elapsed = std::max<int64_t>(QVTimeUtil::currentTimeMillis() - m_energyBaseTime, 0);
    const int64_t regained = interval > 0 ? elapsed / interval : 0;
    // The smaller value is chosen in 64 bits, so even a very long absence fits into the int32_t
    // afterwards.
    return static_cast<int32_t>(std::min<int64_t>(m_energy + regained, getMaxEnergy()));
}

int64_t TAVPlayer::getEnergyUpdateRemainTime() const {
    const int64_t interval = TAVGameCfg::ENERGY_UPDATE_INTERVAL;
    if (interval <= 0 || getRealEnergy() >= getMaxEnergy()) return 0;
    // Goes on with the example at `getRealEnergy`: 700000 % 300000 = 100000 ms of the current
    // interval are over and 200000 remain. Exactly at the end of an interval the result is a whole
    // new interval, not 0, because 0 means that the energy is full.
    return interval - std::max<int64_t>(QVTimeUtil::currentTimeMillis() - m_energyBaseTime, 0) % interval;
}

// Rewards

TAVPlayerReward& TAVPlayer::reward(int8_t type) {
    // `operator[]` puts an empty Ref into the map for a new type, and the next line fills it at
    // once. Use this only for writing; `rewardValue` reads without making a record.
    Ref<TAVPlayerReward>& reward = m_playerRewardHash[type];
    if (!reward) reward = engine::adopt(new TAVPlayerReward(type, 0, 0));
    return *reward;
}

int32_t TAVPlayer::rewardValue(int8_t type, int32_t TAVPlayerReward::*value) const {
    // A type without a record counts as 0, the same as a record that was just made.
    const TAVPlayerReward* reward = find(m_playerRewardHash, type);
    return reward ? reward->*value : 0;
}

int32_t TAVPlayer::getLoginRewardDay() const {
    return rewardValue(TAVPlayerReward::Login, &TAVPlayerReward::value1);
}

int32_t TAVPlayer::getGetLoginRewardDay() const {
    return rewardValue(TAVPlayerReward::Login, &TAVPlayerReward::value2);
}

int32_t TAVPlayer::getWikiCount() const {
    return rewardValue(TAVPlayerReward::Wiki, &TAVPlayerReward::value1);
}

int32_t TAVPlayer::getGetRewardWikiCount() const {
    return rewardValue(TAVPlayerReward::Wiki, &TAVPlayerReward::value2);
}

int32_t TAVPlayer::getDonateCount() const {
    return rewardValue(TAVPlayerReward::Donate, &TAVPlayerReward::value1);
}

int32_t TAVPlayer::getGetRewardDonateCount() const {
    return rewardValue(TAVPlayerReward::Donate, &TAVPlayerReward::value2);
}

// Texts for the log

std::string TAVPlayer::toStatString() const {
    return engine::formatted(" hp=%d hpMax=%d", get(TAVAttrID::Hp), get(TAVAttrID::HpMax));
}

std::string TAVPlayer::toStringMissionBytes() const {
    int complete = 0;
    // Each set bit is one complete mission: the bytes 0xC0 and 0x01 count as 3.
    for (const uint8_t byte : m_missionBytes) complete += std::popcount(byte);
    return engine::formatted(" completedMission=%d", complete);
}

std::string TAVPlayer::toStringPlayerMissions() const {
    std::string text = "\nPlayerMissions:\n";
    for (const Ref<TAVPlayerMission>& mission : m_playerMissionList) text += mission->toString() + "\n";
    return text;
}

std::string TAVPlayer::toStringBattlePet() const {
    std::string text = "BattlePet:";
    for (int position = 0; position < 5; ++position) text += " " + std::to_string(m_battlePetIDs[position]);
    return text;
}

std::string TAVPlayer::toStringPetList() const {
    std::string text = engine::formatted("PetList:Number of Pet:%d\n", getPetCount());
    for (const auto& [id, pet] : m_petHash) text += pet->toString() + "\n";
    return text;
}
