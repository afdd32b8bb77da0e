/*
 * Builds game objects for tests from short texts such as "id=3,level=2". getDataHash() splits a
 * text into keys and values; then either Reader picks them out with a default for each field, or
 * the object reads them itself through fromHashData() or setWithMap(). Larger objects are put
 * together from smaller ones, up to setupWorld(), which fills CWorld first and then adds skills
 * and a bag. The setup functions for skills, worlds and bags write to shared instances, so their
 * effect outlasts the call. Looks are drawn with lrand48() and differ from call to call.
 */
#include "devtools/mock/TAVMock.h"

#include <algorithm>
#include <cstdlib>
#include <memory>

#include "BuildSettings.h"
#include "devtools/TestHelper.h"
#include "devtools/mock/TAVSkillMockDataReader.h"
#include "engine/resource/QVDiffInfo.h"
#include "engine/util/QVStringUtil.h"
#include "game/answers/TAVControlDecoder.h"
#include "game/answers/push/TAVControlWorldUpdate.h"
#include "game/answers/response/TAVResponseRegionLogin.h"
#include "game/data/battle/TAVModelSkill.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/data/login/TAVRegion.h"
#include "game/data/login/TAVResInfo.h"
#include "game/data/login/TAVServerInfo.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/QVIcon.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVMountModel.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVDungeon.h"
#include "game/data/world/TAVDungeonLevel.h"
#include "game/data/world/TAVMapPlayer.h"
#include "game/data/world/TAVPlayerMission.h"
#include "game/world/CNPC.h"
#include "game/world/CPet.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/condition/QVConditionGroup.h"
#include "game/world/event/node/QVBattleEvent.h"
#include "game/world/event/node/QVDialogEvent.h"
#include "game/world/event/node/QVJumpMapEvent.h"
#include "game/world/event/node/QVMultiChoiceEvent.h"
#include "game/world/event/node/QVRootEvent.h"
#include "game/world/event/node/QVShopEvent.h"
#include "game/world/event/node/QVSwitchEvent.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionRewardSet.h"
#include "game/world/mission/TAVMissionTarget.h"
#include "game/world/npc/QVNPCData.h"
#include "platform/engine/base/Log.h"

using engine::adopt;
using engine::formatted;
using engine::log;
using engine::Ref;

namespace {

// Parts that are empty after trimming are dropped: "3, ,5" gives "3" and "5". The position of a
// part in the result can therefore differ from its position in the text.
std::vector<std::string> splitAndTrim(const std::string& text, char delimiter) {
    std::vector<std::string> parts;
    for (const std::string& part : QVStringUtil::splitString(text, delimiter)) {
        parts.push_back(QVStringUtil::trim(part));
        if (parts.back().empty()) parts.pop_back();
    }
    return parts;
}

/// Reads the values of a text. An empty value counts as missing.
class Reader {
public:
    explicit Reader(TAVMock::Values values) : m_values(std::move(values)) {}
    // Splits the text at commas, so a value read this way can't contain one.
    explicit Reader(const std::string& text) : Reader(TAVMock::getDataHash(text)) {}

    int number(const char* key, int otherwise) const { return TAVMock::getHashInt(m_values, key, otherwise); }
    // getHashString() returns an empty value as it is, so "name=" has to be caught here.
    // getHashInt() makes the same check itself.
    std::string text(const char* key, const std::string& otherwise) const {
        const std::string value = TAVMock::getHashString(m_values, key, otherwise);
        return value.empty() ? otherwise : value;
    }

private:
    TAVMock::Values m_values;
};

// The row class does the filling in its static setWithMap(), so what a missing key means is
// decided there and not by a Reader.
template <class Row>
Ref<Row> rowOf(const std::string& text) {
    Ref<Row> row = adopt(new Row);
    TAVMock::Values values = TAVMock::getDataHash(text);
    Row::setWithMap(row, values);
    return row;
}

template <class Event>
Ref<Event> eventWithId(int id, const std::string& title = {}) {
    Ref<Event> event = adopt(new Event);
    event->setID(id);
    event->setTitle(title);
    return event;
}

Ref<QVDialogEvent> dialog(int id, const std::string& message, const std::string& title = {}) {
    Ref<QVDialogEvent> event = eventWithId<QVDialogEvent>(id, title);
    event->setMessage(message);
    return event;
}

// The id is always 1, which is why the dialogs and shops offered by such a choice count from 2.
Ref<QVMultiChoiceEvent> choice(const std::string& prompt, const std::string& noOption) {
    Ref<QVMultiChoiceEvent> event = eventWithId<QVMultiChoiceEvent>(1);
    event->setPrompt(prompt);
    event->setNoOptionText(noOption);
    return event;
}

Ref<QVShopEvent> shop(int id, int type, int shopId, const std::string& title) {
    Ref<QVShopEvent> event = eventWithId<QVShopEvent>(id, title);
    event->setShopType(type);
    event->setShopID(shopId);
    return event;
}

Ref<QVJumpMapEvent> jump(int map, int gx, int gy, const std::string& title) {
    Ref<QVJumpMapEvent> event = eventWithId<QVJumpMapEvent>(0, title);
    event->setMapID(map);
    event->setGX(gx);
    event->setGY(gy);
    return event;
}

Ref<QVBattleEvent> battle(int id, int group, bool keepResult) {
    Ref<QVBattleEvent> event = eventWithId<QVBattleEvent>(id);
    event->setMonsterGroup(group);
    event->setResultKept(keepResult);
    return event;
}

/// A root event with one child. The events in `next` follow the child.
Ref<QVGameEvent> story(QVGameEvent* first, const std::vector<Ref<QVGameEvent>>& next) {
    // `first` is a plain pointer, kept alive during the call by the caller's temporary Ref. Its
    // followers are added in the order of `next`.
    Ref<QVGameEvent> root = eventWithId<QVRootEvent>(0);
    for (const Ref<QVGameEvent>& event : next) first->addEvent(event);
    root->addEvent(first);
    return root;
}

/// Makes a control from a recorded sample. Null without the sample, or when it is another class.
template <class Control>
Ref<Control> controlFromSample(const std::string& file, const std::string& sample) {
    // getSampleData() fills in the length. The bytes belong to this function and are freed when it
    // returns, so they last through the decoding.
    int length = 0;
    const std::unique_ptr<unsigned char[]> bytes(TestHelper::getSampleData(file, sample, length));
    const Ref<TAVControl> control = TAVControlDecoder::createControlWithData(bytes.get(), length);
    return dynamic_cast<Control*>(control.get());
}

// BaseHpMax and HpMax are two attributes. The base is set first, and the current points are then
// copied from the resulting maximum, so the player starts with full health.
void setHitPoints(TAVPlayer& player, int points) {
    player.set(TAVAttrID::BaseHpMax, points);
    player.set(TAVAttrID::Hp, player.get(TAVAttrID::HpMax));
}

// Replaces what the model knew before. Each skill is learned at level 1, through a text such as
// "id=110,level=1".
void teach(TAVModel& model, const std::vector<int>& skills) {
    model.clearSkill();
    for (const int skill : skills)
        model.addSkill(TAVMock::createModelSkill(formatted("id=%d,level=%d", skill, 1)));
}

}  // namespace

// Keys and values

TAVMock::Values TAVMock::getDataHash(const std::vector<std::string>& items) {
    Values values;
    for (const std::string& item : items) {
        const std::vector<std::string> parts = QVStringUtil::splitString(QVStringUtil::trim(item), '=');
        // emplace() keeps the first of equal keys: "id=1,id=2" gives 1. Functions that append keys
        // to a caller's text depend on this. A key without "=" gets an empty value, which the
        // readers of numbers treat as missing.
        if (!parts.empty()) values.emplace(parts[0], parts.size() > 1 ? parts[1] : "");
    }
    return values;
}

TAVMock::Values TAVMock::getDataHash(const std::string& text) {
    return getDataHash(QVStringUtil::splitString(text, ','));
}

std::string TAVMock::getHashString(const Values& values, const std::string& key,
                                   const std::string& otherwise) {
    const auto found = values.find(key);
    // The default is for a missing key only. A key with an empty value returns the empty text.
    return found == values.end() ? otherwise : found->second;
}

int TAVMock::getHashInt(const Values& values, const std::string& key, int otherwise) {
    // Asks with an empty default, so that a missing key and an empty value end in the same check
    // below.
    const std::string value = getHashString(values, key, "");
    return value.empty() ? otherwise : QVStringUtil::intValue(value.c_str());
}

// Like updateHashString(), this only fills a gap: a value that is there already stays.
void TAVMock::updateHashInt(Values& values, const std::string& key, int value) {
    updateHashString(values, key, std::to_string(value));
}

void TAVMock::updateHashString(Values& values, const std::string& key, const std::string& value) {
    // The brackets create the entry if the key is missing, so a new key and an empty value are
    // handled alike. With "id=5" in the map, an update to 7 leaves 5.
    std::string& known = values[key];
    if (known.empty()) known = value;
}

// Rows of the tables

Ref<TAVItem> TAVMock::createItem(const std::string& text) {
    // A text needs to name only what matters to the test: "id=7" gives item 7 with quality 1,
    // level 1 and the name "item".
    const Reader values(text);
    Ref<TAVItem> item = adopt(new TAVItem);
    item->itemID = values.number("id", 1);
    item->name = values.text("name", "item");
    item->info = values.text("info", "");
    // The field has 8 bits, so numbers above 127 don't fit: 300 would become 44. The other casts
    // here narrow to 8 or 16 bits in the same way.
    item->type = static_cast<int8_t>(values.number("type", 0));
    item->bagIcon = static_cast<int16_t>(values.number("bagIcon", 0));
    item->quality = static_cast<int8_t>(values.number("quality", 1));
    item->reqLevel = static_cast<int16_t>(values.number("reqLevel", 1));
    item->bindingType = static_cast<int8_t>(values.number("bindType", 1));
    item->expireMinutes = static_cast<int16_t>(values.number("expireMinutes", 0));
    return item;
}

Ref<TAVItem> TAVMock::createItem(const std::string& text, int type) {
    // The type is appended at the end, and the first of equal keys wins. A type in the text
    // therefore beats the parameter: "id=7,type=3" with 5 gives type 3.
    return createItem(text + ",type=" + std::to_string(type));
}

Ref<TAVItem> TAVMock::createItem(int id, const std::string& name, int type) {
    Ref<TAVItem> item = adopt(new TAVItem);
    item->itemID = id;
    item->name = name;
    item->type = static_cast<int8_t>(type);
    item->info = "Item Info";
    // The icon depends on the item's class, so this waits until id and type are set.
    item->bagIcon = static_cast<int16_t>(getBagIconByItem(item));
    item->quality = 1;
    item->sellMoney2 = 10;
    item->sellMoney3 = 20;
    item->reqLevel = 10;
    item->maleIcon = 1001;
    item->femaleIcon = 1002;
    return item;
}

// Returns 0 without an item, and 34 for classes that have no icon of their own here.
int TAVMock::getBagIconByItem(const TAVItem* item) {
    if (!item) return 0;
    switch (item->getItemClass()) {
        case TAVItemClass::Weapon:
            return 17;
        case TAVItemClass::Armour:
            return 6;
        case TAVItemClass::Gem:
            return 44;
        case TAVItemClass::Consumable:
            return 32;
        default:
            return 34;
    }
}

Ref<TAVSkill> TAVMock::createSkill(const std::string& text) {
    return createSkill(QVStringUtil::splitString(text, ','));
}

// Takes items that are split already, so a value may contain a comma here, unlike in the version
// for a single text.
Ref<TAVSkill> TAVMock::createSkill(const std::vector<std::string>& items) {
    const Reader values(getDataHash(items));
    Ref<TAVSkill> skill = adopt(new TAVSkill);
    skill->id = values.number("id", 0);
    skill->level = static_cast<int8_t>(values.number("level", 0));
    skill->name = values.text("name", "skill");
    skill->type = static_cast<int8_t>(values.number("type", 0));
    skill->atkType = static_cast<int8_t>(values.number("atkType", 0));
    skill->range = static_cast<int8_t>(values.number("range", 0));
    skill->bonus = values.number("bonus", 0);
    skill->reqLevel = static_cast<int16_t>(values.number("reqLevel", 0));
    skill->job = static_cast<int8_t>(values.number("job", 0));
    return skill;
}

Ref<TAVPetModel> TAVMock::createPetModel(const std::string& text) {
    return rowOf<TAVPetModel>(text);
}

Ref<TAVDungeon> TAVMock::createDungeon(const std::string& text) {
    return rowOf<TAVDungeon>(text);
}

Ref<TAVDungeonLevel> TAVMock::createDungeonLevel(const std::string& text) {
    return rowOf<TAVDungeonLevel>(text);
}

Ref<TAVMountModel> TAVMock::createMountModel(const std::string& text) {
    return rowOf<TAVMountModel>(text);
}

// Reads the local data anew on each call.
TableRows<TAVSkill> TAVMock::getSampleSkillFromLocal() {
    TAVSkillMockDataReader reader;
    reader.load();
    return reader.getSkillList();
}

// Hands the skills to the shared CGameData, where they remain after the test.
void TAVMock::setupSkillFromLocal() {
    CGameData::instance()->setSkillHash(getSampleSkillFromLocal());
}

// What players have

Ref<TAVModelSkill> TAVMock::createModelSkill(const std::string& text) {
    Ref<TAVModelSkill> skill = adopt(new TAVModelSkill);
    // Missing keys are left to fromHashData(); no defaults are set here.
    skill->fromHashData(getDataHash(text));
    return skill;
}

// Replaces the list and keeps the order of the ids. The texts hold nothing but the id.
void TAVMock::createSampleSkillList(std::vector<Ref<TAVModelSkill>>& list, const std::vector<int>& ids) {
    list.clear();
    for (const int id : ids) list.push_back(createModelSkill(formatted("id=%d", id)));
}

Ref<TAVPlayerItem> TAVMock::createPlayerItem(const std::string& text) {
    Ref<TAVPlayerItem> item = adopt(new TAVPlayerItem);
    item->fromHashData(getDataHash(text));
    return item;
}

void TAVMock::addPlayerItem(const std::string& text, int type, int /*count*/) {
    // The item becomes known to CGameData. It doesn't enter TAVBag, which addSampleBag() fills.
    CGameData::instance()->addItem(createItem(text, type));
}

Ref<TAVPet> TAVMock::createTAVPet(const std::string& text) {
    Ref<TAVPet> pet = adopt(new TAVPet);
    pet->fromHashData(getDataHash(text));
    // Comes after the values have been read, so the maximum is that of this pet. Health given in
    // the text is overwritten, and the pet starts with full health.
    pet->set(TAVAttrID::Hp, pet->get(TAVAttrID::HpMax));
    return pet;
}

Ref<CPet> TAVMock::createCPet(int id, int ownerId, int sprite, const std::string& extra) {
    // `extra` comes last, and the first of equal keys wins. It can add keys, but it can't change
    // the id or the owner.
    return adopt(new CPet(
        createTAVPet(formatted("id=%d,ownerID=%d,spirit=%d,%s", id, ownerId, sprite, extra.c_str()))));
}

// People

Ref<TAVPlayer> TAVMock::createTAVPlayer(int id, const std::string& text) {
    // With an empty text the player is called "name", has level 10 and job 1, and stands on cell
    // (10, 11). Hit points are not set here; setupWorld() does that separately.
    const Reader values(text);
    Ref<TAVPlayer> player = adopt(new TAVPlayer);
    player->m_id = id;
    player->m_name = values.text("name", "name");
    player->set(TAVAttrID::Level, values.number("level", 10));
    player->set(TAVAttrID::Mode, values.number("mode", 0));
    player->set(TAVAttrID::GridX, values.number("gx", 10));
    player->set(TAVAttrID::GridY, values.number("gy", 11));
    player->set(TAVAttrID::Job, values.number("job", 1));
    setSampleIcon(player->m_icon);
    return player;
}

// Unlike createTAVPlayer(), this sets no defaults: only the keys in the text are applied. They go
// in one by one in the order of the text, so here the last of equal keys wins.
Ref<CPlayer> TAVMock::createCPlayer(int id, const std::string& text) {
    const Ref<TAVPlayer> data = adopt(new TAVPlayer);
    data->m_id = id;
    Ref<CPlayer> player = adopt(new CPlayer(data));
    for (const std::string& item : splitAndTrim(text, ',')) {
        const std::vector<std::string> parts = QVStringUtil::splitString(item, '=');
        // A key without "=" counts as 0.
        if (!parts.empty()) setMockPlayerValue(*player, parts[0], parts.size() > 1 ? parts[1] : "0");
    }
    return player;
}

Ref<CPlayer> TAVMock::createMockPlayer() {
    const Ref<TAVPlayer> data = adopt(new TAVPlayer);
    data->m_id = 1234;
    data->set(TAVAttrID::GridX, 10);
    data->set(TAVAttrID::GridY, 10);
    fillIconWithWeapon(data->m_icon, Female);
    Ref<CPlayer> player = adopt(new CPlayer(data));
    // The cell was written straight into the data, so the position in pixels has to be derived
    // from it.
    player->updatePixelPosByGridPos();
    return player;
}

Ref<CNPC> TAVMock::createCNpc(int /*unused*/) {
    return adopt(new CNPC);
}

namespace {

/// The attribute with this name, if both players and NPCs have it; else 0.
int32_t attributeNamed(const std::string& key) {
    // 0 means that nothing was found, so an attribute whose id is 0 couldn't be listed here. The
    // names are in lower case because both callers convert the key first.
    constexpr std::pair<const char*, int32_t> attributes[] = {{"sex", TAVAttrID::Sex},
                                                              {"job", TAVAttrID::Job},
                                                              {"level", TAVAttrID::Level},
                                                              {"gx", TAVAttrID::GridX},
                                                              {"gy", TAVAttrID::GridY}};
    // key is a std::string, so the comparison with the names goes by their text and not by their
    // address.
    const auto* found = std::ranges::find(attributes, key, [](const auto& each) { return each.first; });
    return found == std::end(attributes) ? 0 : found->second;
}

}  // namespace

void TAVMock::setMockPlayerValue(CPlayer& player, const std::string& name, const std::string& value) {
    // Case doesn't matter: "GX" and "gx" set the same attribute. A name that isn't known is passed
    // over without a message.
    const std::string key = QVStringUtil::inLowerCase(name);
    if (key == "name")
        player.setName(value);
    else if (const int32_t attribute = attributeNamed(key))
        player.set(attribute, QVStringUtil::intValue(value.c_str()));
}

void TAVMock::setMockNPCValue(CNPC& npc, const std::string& name, const std::string& value) {
    const std::string key = QVStringUtil::inLowerCase(name);
    // Converted before the key is known, although "name" and "visible" use the text and ignore the
    // number.
    const int number = QVStringUtil::intValue(value.c_str());
    QVNPCData* data = npc.getNPCData();
    if (key == "name") {
        if (data) data->setName(value);
    } else if (key == "npcid") {
        // The data and the NPC each hold this id, so both are set. Without data only the NPC gets
        // it.
        if (data) data->setNpcID(static_cast<int16_t>(number));
        npc.setNPCID(static_cast<int16_t>(number));
    } else if (key == "visible") {
        // Only the exact text "true" shows the NPC. "True" and "1" hide it.
        npc.setVisibleStatus(value == "true" ? CNPC::Visible : CNPC::Hidden);
    } else if (key == "id") {
        npc.setModelID(number);
    } else if (const int32_t attribute = attributeNamed(key)) {
        npc.set(attribute, number);
    }
    // Runs after every key, as gx or gy may have moved the NPC to another cell.
    npc.updatePixelPosByGridPos();
}

// What people look like

void TAVMock::fillIconWithWeaponDetail(QVIcon& icon, Sex sex, Headgear headgear, Clothes clothes) {
    constexpr int kWomensCut = 5000;
    // Only these slots and the sex are written. Other slots keep what the icon held before, so a
    // caller can set a weapon separately, as CWorldTest does.
    enum Slot { Hair = 1, Face = 3, Head = 4, Coat = 5, Trousers = 6, Boots = 10 };
    // Gives a number from first to first + count - 1.
    const auto any = [](int first, int count) { return first + static_cast<int>(lrand48() % count); };
    // Women's pieces lie 5000 above the men's: hair runs from 10001 to 10010 for men, and from
    // 15001 to 15010 for women.
    const auto cut = [sex](int piece) { return sex == Female ? piece + kWomensCut : piece; };
    const bool isDressed = clothes == Clothes::All;
    const int helmet = getDefaultHelmetID(headgear);
    icon.set(QVIcon::Sex, sex);
    icon.set(Hair, any(cut(10001), 10));
    icon.set(Face, any(cut(30001), 5));
    // Zero has to stay zero, because any(0, 5) could give a number up to 4. A helmet becomes 40001
    // to 40005 and a hat 45000 to 45004, for both sexes.
    icon.set(Head, helmet == 0 ? 0 : any(helmet, 5));
    // Without clothes the coat and the trousers are cleared, so an icon that was dressed before
    // loses them. Hair, face and boots are set in either case.
    icon.set(Coat, isDressed ? any(cut(50001), 10) : 0);
    icon.set(Trousers, isDressed ? any(cut(60001), 10) : 0);
    icon.set(Boots, any(cut(90001), 10));
}

void TAVMock::fillIconWithWeapon(QVIcon& icon, Sex sex) {
    fillIconWithWeaponDetail(icon, sex, Helmet, Clothes::All);
}

void TAVMock::fillNudeIconWithWeapon(QVIcon& icon, Sex sex) {
    fillIconWithWeaponDetail(icon, sex, NoHeadgear, Clothes::None);
}

void TAVMock::setSampleIcon(QVIcon& icon) {
    fillIconWithWeaponDetail(icon, Female, NoHeadgear, Clothes::All);
}

// Returns the first id of the kind, from which the caller picks one of five, or 0 for a bare head.
int TAVMock::getDefaultHelmetID(Headgear headgear) {
    return headgear == Helmet ? 40001 : headgear == Hat ? 45000 : 0;
}

// Missions

Ref<TAVMission> TAVMock::createMission(const std::string& text) {
    const Reader values(text);
    Ref<TAVMission> mission = adopt(new TAVMission);
    mission->setID(values.number("id", 1));
    mission->setMissionType(static_cast<int8_t>(values.number("type", 1)));
    mission->setCompleteType(static_cast<int16_t>(values.number("completeType", 0)));
    mission->setReqLevel(values.number("level", 1));
    mission->setStartNPC(values.number("startNPC", 0));
    mission->setCompleteNPC(values.number("completeNPC", 0));
    mission->setStartMap(static_cast<int16_t>(values.number("startMap", 0)));
    mission->setCompleteMap(static_cast<int16_t>(values.number("completeMap", 0)));
    // The default name is made from the id, which therefore has to be set first: "id=7" alone
    // gives "mission7".
    mission->setName(values.text("name", "mission" + std::to_string(mission->getID())));
    mission->setDesc(values.text("desc", "Description"));
    mission->setMsgNotStart(values.text("mNotStart", "Hey Not ready"));
    // A default may contain a comma, because it doesn't pass through the splitting. A message
    // given in the text can't.
    mission->setMsgStart(values.text("mStart", "Welcome, let start"));
    mission->setMsgNotComplete(values.text("mNotComplete", "Hey not complete"));
    mission->setMsgComplete(values.text("mComplete", "Thanks, this is the reward"));
    mission->setMsgCompleteHint(values.text("mCompleteHint", "You complete at XX"));
    return mission;
}

Ref<TAVMission> TAVMock::createMission(const std::string& text, const std::string& targets,
                                       const std::string& reward, const std::string& conditions) {
    // Each of the four texts has its own form. The mission and the reward use keys with commas
    // between them, the targets add ";" between one target and the next, and the conditions are
    // words, not keys.
    Ref<TAVMission> mission = createMission(text);
    std::vector<Ref<TAVMissionTarget>> list;
    setMissionTargetArray(targets, list);
    mission->setMissionTargets(list);
    mission->setMissionRewardSet(createMissionRewardSet(reward));
    mission->setConditionGroup(createConditionGroup(conditions));
    return mission;
}

Ref<TAVMissionTarget> TAVMock::createMissionTarget(const std::string& text) {
    Ref<TAVMissionTarget> target = adopt(new TAVMissionTarget);
    setMissionTarget(*target, text);
    return target;
}

// Writes all five fields, so it can't be used to change just one: a key that is missing puts its
// default back.
void TAVMock::setMissionTarget(TAVMissionTarget& target, const std::string& text) {
    const Reader values(text);
    target.setType(values.number("type", 1));
    target.setTargetID(values.number("target", 0));
    target.setTargetCount(values.number("count", 1));
    target.setTargetMap(values.number("map", 0));
    target.setTargetNPC(values.number("npc", 0));
}

void TAVMock::setMissionTargetArray(const std::string& text, std::vector<Ref<TAVMissionTarget>>& list) {
    list.clear();
    // "type=1,target=5;type=2,npc=8" gives two targets. Empty pieces are dropped, so a ";" at the
    // end adds none.
    for (const std::string& target : splitAndTrim(text, ';')) list.push_back(createMissionTarget(target));
}

// Items are pairs of id and count with spaces between them, since commas already part the keys.
// "exp=50,fix=200001:2 200004:1" gives 50 points, two of item 200001 at index 0, and one of item
// 200004 at index 1.
Ref<TAVMissionRewardSet> TAVMock::createMissionRewardSet(const std::string& text) {
    using SetReward = void (TAVMissionRewardSet::*)(int index, int32_t itemID, int32_t count);
    const Reader values(text);
    Ref<TAVMissionRewardSet> reward = adopt(new TAVMissionRewardSet);
    // The setter is a parameter, so both lists are read by the same code. Each list counts its
    // index from 0.
    const auto addItems = [&](const char* key, SetReward set) {
        int index = 0;
        for (const std::string& pair : splitAndTrim(values.text(key, ""), ' ')) {
            const std::vector<std::string> parts = QVStringUtil::splitString(pair, ':');
            // An id without ":" gets the count 0, not 1.
            const int count = parts.size() > 1 ? QVStringUtil::intValue(parts[1].c_str()) : 0;
            (reward->*set)(index++, QVStringUtil::intValue(parts[0].c_str()), count);
        }
    };
    reward->setExp(values.number("exp", 0));
    reward->setMoney2(values.number("money2", 0));
    reward->setMoney3(values.number("money3", 0));
    addItems("fix", &TAVMissionRewardSet::setFixReward);
    addItems("job", &TAVMissionRewardSet::setJobReward);
    return reward;
}

Ref<TAVPlayerMission> TAVMock::createPlayerMission(const std::string& text) {
    const Reader values(text);
    Ref<TAVPlayerMission> mission = adopt(new TAVPlayerMission);
    mission->setMissionID(values.number("id", 0));
    // The keys count from 1 and the targets from 0, so "t1" goes to target 0. Targets that aren't
    // named get 0.
    for (int i = 0; i < TAVPlayerMission::TargetCount; i++)
        mission->setTarget(i, values.number(("t" + std::to_string(i + 1)).c_str(), 0));
    return mission;
}

Ref<QVCondition> TAVMock::createCondition(const std::string& text) {
    std::vector<std::string> words = splitAndTrim(text, ' ');
    // Makes sure that the three places read below exist. A short text is filled up with empty
    // words, and words after the third are dropped.
    words.resize(3);
    return adopt(new QVCondition(QVStringUtil::intValue(words[0].c_str()), QVCondition::stringToOp(words[1]),
                                 QVStringUtil::intValue(words[2].c_str())));
}

// A ";" starts a new set and a "," parts the conditions within one. With letters for conditions,
// "a,b;c" puts a and b under index 0 and c under index 1.
Ref<QVConditionGroup> TAVMock::createConditionGroup(const std::string& text) {
    Ref<QVConditionGroup> group = adopt(new QVConditionGroup);
    int index = 0;
    for (const std::string& set : QVStringUtil::splitString(text, ';')) {
        for (const std::string& condition : splitAndTrim(set, ','))
            group->setCondition(createCondition(condition), index);
        index++;
    }
    return group;
}

// Stories of NPCs

Ref<QVGameEvent> TAVMock::createMockMCEvent() {
    return story(
        choice("Please select one", "Nothing to choose"),
        {dialog(2, "You gain 1000 gold", "Choice 1"), dialog(3, "You lose 999999 gold", "Choice 2")});
}

Ref<QVGameEvent> TAVMock::createMockShopEvent() {
    return story(choice("Please select shop", "No shop to choose"),
                 {shop(2, 1, 100, "Item Shop"), shop(3, 2, 50, "Skill Shop")});
}

Ref<QVGameEvent> TAVMock::createMockJumpEvent() {
    // jump() gives every event the id 0, so these two options differ in their titles and places
    // but not in their ids.
    return story(choice("Where would you like to go?", "Your level is not enough, cannot enter"),
                 {jump(1001, 10, 20, "Kowloon city"), jump(2001, 30, 40, "Frozen city")});
}

Ref<QVGameEvent> TAVMock::createMockBattleEvent(bool keepResult) {
    // The dialogs stand in the order victory, defeat.
    return story(battle(1, 0, keepResult), {dialog(1, "You defeated XXXX"), dialog(2, "Go train more!")});
}

// Built by hand, because story() gives the root only one child. Here the root 1 has two branches:
// dialog 2 leads to battle 3, and dialog 4 leads to switch 5, which has the dialogs 6 and 7.
Ref<QVGameEvent> TAVMock::createGameEvent() {
    const Ref<QVGameEvent> fight = dialog(2, "Test Battle");
    fight->addEvent(battle(3, 1, false));
    const Ref<QVGameEvent> either = eventWithId<QVSwitchEvent>(5);
    either->addEvent(dialog(6, "Switch Condition1 (LV > 5)"));
    either->addEvent(dialog(7, "Switch Condition2 (LV <= 5)"));
    const Ref<QVGameEvent> test = dialog(4, "Test Switch");
    test->addEvent(either);
    Ref<QVGameEvent> root = eventWithId<QVRootEvent>(1);
    root->addEvent(fight);
    root->addEvent(test);
    return root;
}

// The way into the game, and updates

Ref<TAVServerInfo> TAVMock::createServerInfo(uint8_t id, const std::string& name) {
    return adopt(new TAVServerInfo(id, name));
}

Ref<TAVRegion> TAVMock::createRegionInfo(const std::string& code, const std::string& name) {
    return TAVRegion::create(code, name, "", "", "", TAVRegion::Open);
}

// Replaces the list with five servers, "Server 1" to "Server 5", whose ids match their names.
void TAVMock::setupServerInfo(std::vector<Ref<TAVServerInfo>>& list) {
    list.clear();
    for (uint8_t id = 1; id <= 5; id++) list.push_back(createServerInfo(id, formatted("Server %d", id)));
}

// Replaces the list with four regions, with codes from "reg-1" to "reg-4".
void TAVMock::setupRegionInfo(std::vector<Ref<TAVRegion>>& list) {
    list.clear();
    for (int i = 1; i <= 4; i++)
        list.push_back(createRegionInfo(formatted("reg-%d", i), formatted("Region %d", i)));
}

void TAVMock::makeDiffInfo(QVDiffInfo& entry, int op, const std::string& key, const std::string& sourceMD5,
                           const std::string& targetMD5) {
    entry.op = op;
    entry.key = key;
    entry.sourceMD5 = sourceMD5;
    entry.targetMD5 = targetMD5;
}

// Gives one entry for each kind of change, and the file name tells which: "add.png", "update.png"
// and "delete.png".
void TAVMock::makeSampleDiffList(std::vector<QVDiffInfo>& list) {
    constexpr std::pair<int, const char*> kChanges[] = {
        {QVDiffInfo::Add, "add"}, {QVDiffInfo::Update, "update"}, {QVDiffInfo::Delete, "delete"}};
    list.clear();
    // emplace_back() returns the new entry, which is then filled in place.
    for (const auto& [op, name] : kChanges)
        makeDiffInfo(list.emplace_back(), op, name + std::string(".png"), "", "");
}

void TAVMock::makeSampleResInfo(TAVResInfo& info) {
    // Resets the whole record first, so nothing from an earlier use remains in fields that aren't
    // set below.
    info = {};
    info.rtCode = 1;
    info.rtText = "ok";
    // The patches below lead step by step from 354 to 357, so the last one has to end at this
    // version.
    info.resVersion = 357;
    // The parts are joined by the compiler, so TAV_DEVELOPMENT_SERVER has to be a string literal.
    info.downloadURL1 = "http://" TAV_DEVELOPMENT_SERVER ":9100/patch";
    info.fileList = {"res_c_patch_354_355.zip", "res_c_patch_355_356.zip", "res_c_patch_356_357.zip"};
}

// Runs a recorded answer through its own execute(). If the sample is missing or is another class,
// there is a line in the log and nothing is executed.
void TAVMock::setupLoginContextFromSample() {
    if (const auto login =
            controlFromSample<TAVResponseRegionLogin>("test/data/loginRegionData.txt", "success"))
        login->execute();
    else
        log("setupLoginContextFromSample: loginGame is NULL");
}

// Works like setupLoginContextFromSample(), but with a recorded update of the world.
void TAVMock::setupWorldFromSample() {
    if (const auto update =
            controlFromSample<TAVControlWorldUpdate>("test/data/loginGameData.txt", "WorldUpdate"))
        update->execute();
    else
        log("setupWorldFromSample: TAVControlWorldUpdate is NULL");
}

// A whole world

void TAVMock::setupWorld() {
    constexpr int kMap = 1009, kGx = 30, kGy = 30, kHitPoints = 400;
    const Ref<TAVPlayer> player = createTAVPlayer(100100, "");
    // Replaces the look from createTAVPlayer(), which has no headgear, with one that has a helmet.
    fillIconWithWeapon(player->m_icon, Female);
    player->m_name = "Player";
    const std::pair<int32_t, int32_t> attributes[] = {
        {TAVAttrID::GridX, kGx},  {TAVAttrID::GridY, kGy},  {TAVAttrID::Sex, 0},      {TAVAttrID::Job, 4},
        {TAVAttrID::Money1, 123}, {TAVAttrID::Money2, 456}, {TAVAttrID::Money3, 789}, {TAVAttrID::Level, 40}};
    for (const auto& [attribute, value] : attributes) player->set(attribute, value);
    // The current points are copied from HpMax at this moment, so attributes that count towards
    // the maximum have to be set before.
    setHitPoints(*player, kHitPoints);
    addSamplePets(*player);

    std::vector<Ref<TAVMapPlayer>> others;
    // The others stand on (30, 30), (31, 31) and (32, 32), so the first shares the cell of the own
    // player. The second is the only man.
    for (int i = 0; i < 3; i++) {
        const Ref<TAVMapPlayer> other = adopt(new TAVMapPlayer);
        fillIconWithWeapon(other->m_icon, i == 1 ? Male : Female);
        other->set(TAVAttrID::GridX, kGx + i);
        other->set(TAVAttrID::GridY, kGy + i);
        other->m_id = i;
        other->m_name = formatted("MapPlayer %i", i);
        others.push_back(other);
    }
    CWorld::instance()->refreshWorld(kMap, player, {kGx, kGy}, nullptr, others, {});
    // Finds the player through CWorld, so it has to follow refreshWorld().
    addSampleModelSkill();
    addSampleBag();
}

// A smaller world than that of setupWorld(): the own player alone, without other players, pets,
// sample skills or a bag.
void TAVMock::setupBattleWorld() {
    constexpr int kMap = 1006, kGx = 19, kGy = 19, kHitPoints = 400;
    const Ref<TAVPlayer> player = adopt(new TAVPlayer);
    fillIconWithWeapon(player->m_icon, Female);
    player->m_name = "Player";
    player->m_id = 123456789;
    player->set(TAVAttrID::GridX, kGx);
    player->set(TAVAttrID::GridY, kGy);
    player->set(TAVAttrID::Level, 10);
    setHitPoints(*player, kHitPoints);
    CWorld::instance()->refreshWorld(kMap, player, {kGx, kGy}, nullptr, {}, {});
}

void TAVMock::addSamplePets(TAVPlayer& player) {
    constexpr int kSprites[] = {10025, 10026, 10027, 10028, 10029, 10028, 10029};
    constexpr int kFirst = 1234, kFighting = 3;
    std::vector<Ref<TAVPet>> pets;
    for (const int sprite : kSprites) {
        // Counts from 1, as the pet isn't in the list yet. The first is "Pet1" with id 1234, and
        // the seventh is "Pet7" with id 1240.
        const int number = static_cast<int>(pets.size()) + 1;
        pets.push_back(
            createTAVPet(formatted("id=%d,name=Pet%d,sprite=%d", kFirst + number - 1, number, sprite)));
    }
    // The battle positions hold ids, while the pets themselves are handed over by setPetHash()
    // below. kFighting must not be larger than the number of sprites, or the index would run past
    // the list.
    for (int position = 0; position < kFighting; position++)
        player.setBattlePet(position, pets[static_cast<size_t>(position)]->m_id);
    player.setPetHash(pets);
    // Leaves room for two more than the seven pets made here.
    player.set(TAVAttrID::MaxPetCount, 9);
}

// Needs a world with a player, and stops with a line in the log at the first link that is missing.
// The player is taught before the pet is looked up, so he has his skills even if no pet is found.
void TAVMock::addSampleModelSkill() {
    const CPlayer* player = CWorld::instance()->getMyPlayer();
    if (!player) return log("ERROR: setupSampleModelSkill. player is NULL");
    TAVPlayer* data = player->getPlayerData();
    if (!data) return log("ERROR: setupSampleModelSkill. playerData is NULL");
    teach(*data, {110, 16, 112, 1213});
    TAVPet* pet = data->getMainBattlePet();
    if (!pet) return log("ERROR: setupSampleModelSkill. petData is NULL");
    teach(*pet, {1604, 1603});
}

void TAVMock::addSampleBag() {
    constexpr std::pair<int, int> kItems[] = {{200001, 1}, {200004, 1}, {100013, 1}, {100010, 1},
                                              {100003, 1}, {100007, 1}, {50030, 33}, {50031, 44},
                                              {50598, 55}, {50599, 66}};
    constexpr int kGrids = 5;
    TAVBag* bag = TAVBag::instance();
    // Empties the shared bag, so that a second call doesn't add the same items again.
    bag->resetStorage();
    for (const auto& [id, count] : kItems) {
        const Ref<TAVPlayerItem> item = createPlayerItem(formatted("id=%d,count=%d", id, count));
        log("DEBUG: %s", item->toString().c_str());
        bag->addPlayerItem(item);
    }
    bag->setBagCount(kGrids);
    // Goes by slot number and asks for the end in each round, because equip() works on the same
    // bag during the loop. Empty slots and items that can't be worn are passed over.
    for (int16_t slot = TAVBag::FIRST_BAG_SLOT; slot <= bag->getBagEnd(); slot++)
        if (const TAVItem* item = bag->getItem(slot); item && item->enableEquip()) bag->equip(slot);
}
