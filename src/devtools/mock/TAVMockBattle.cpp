/*
 * Builds battles from fixed numbers, and the animation plans for their rounds, so that battle
 * scenes have something to show. A fighter starts as a Setting, a short row of numbers that comes
 * from a text, a live model or constants; createBattleModel turns the row into a TAVBattleModel,
 * and begin hands the finished list to the shared TAVBattle. Settings and Names are parallel lists
 * matched by index, so whatever adds to one has to add to the other. Changes to a running battle
 * look up fighters by position and skip the empty ones. Plans also name fighters by position, and
 * are put together from an action plus the effects it has on its targets.
 */
#include "devtools/mock/TAVMockBattle.h"

#include <algorithm>

#include "devtools/mock/TAVMock.h"
#include "engine/util/QVStringUtil.h"
#include "game/battle/CBattleModel.h"
#include "game/battle/QVAnimPlan.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleUtil.h"
#include "game/data/battle/QVPlan.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/tables/CGameData.h"
#include "game/world/CNPC.h"
#include "game/world/CPet.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "game/world/npc/QVNPCIconManager.h"
#include "platform/engine/base/Log.h"

using engine::adopt;
using engine::log;
using engine::Ref;

namespace {

constexpr int kPlayersPlace = 12;
constexpr int32_t kAttackEffect = 1, kBlood = 301;

// The order of the numbers in a Setting. The functions that write rows as plain lists rely on it,
// so a new column belongs at the end, where older and shorter rows simply lack it.
enum Column { Position, Id, Type, Icon, Hp, HpMax, Mp, MpMax };

// Rows may be shorter than the enum. A row {5, 7} has a position and an id, and asking it for Hp
// gives the fallback instead of reading past the end.
int valueOf(const TAVMockBattle::Setting& setting, Column column, int otherwise) {
    return static_cast<size_t>(column) < setting.size() ? setting[column] : otherwise;
}

// Hit points are full at 100 of 100, but magic points start at 50 of 500.
TAVMockBattle::Setting healthy(int pos, int id, int type, int icon) {
    return {pos, id, type, icon, 100, 100, 50, 500};
}

TAVMockBattle::Setting monster(int pos, int id, int icon) {
    return healthy(pos, id, TAVBattleModel::Monster, icon);
}

TAVMockBattle::Setting person(int pos, int id, int icon) {
    return healthy(pos, id, TAVBattleModel::Player, icon);
}

TAVMockBattle::Setting myself(int pos = kPlayersPlace) {
    return TAVMockBattle::getModelSetting(CWorld::instance()->getMyPlayer(), pos);
}

/// The fighters have no names. One of them wears the own player's clothes.
void setup(const TAVMockBattle::Settings& settings, int playerIndex) {
    // One empty name for each fighter. With a shorter list createModelList would call the rest
    // "unknown".
    TAVMockBattle::setupBattleBySettingAndName(settings, TAVMockBattle::Names(settings.size()), playerIndex);
}

// The models are added before the data goes to TAVBattle, so the battle gets a complete list. Id
// and round are both 1.
void begin(const std::vector<Ref<TAVBattleModel>>& models) {
    const Ref<TAVBattleData> data = adopt(new TAVBattleData);
    data->setID(1);
    data->setRound(1);
    for (TAVBattleModel* model : models) data->addModel(model);
    TAVBattle::instance()->setBattleData(data);
}

/// A blow or a spell that changes hit points.
QVAnimAffect affect(int8_t target, int32_t change, int8_t hit, int32_t effect, int32_t collision) {
    QVAnimAffect affect;
    affect.setTarget(target);
    // Hit points are the default here; createAnimAffect sets another attribute afterwards if its
    // text asks for one.
    affect.setAttrID(TAVAttrID::Hp);
    affect.setChangeValue(change);
    affect.setAtkHitType(hit);
    affect.setAtkEffectSpriteID(effect);
    affect.setTargetColSpriteID(collision);
    return affect;
}

// Gives back the plan it was given, so that a factory call can be wrapped in one expression. A
// status of 0 stands for an action that failed.
TAVMockBattle::Plan withStatus(TAVMockBattle::Plan plan, bool succeeds) {
    plan->setStatus(succeeds ? QVAnimPlan::SUCCEEDED : int8_t{0});
    return plan;
}

// Blanks separate the items here, so "target=5 changeValue=-20" is read as
// "target=5,changeValue=-20". A value can't contain a blank: "msg=Well done" is split, and the
// message is only "Well".
TAVMock::Values valuesOfLine(const std::string& line) {
    return TAVMock::getDataHash(QVStringUtil::replaceStr(line, " ", ","));
}

}  // namespace

// Fighters

Ref<TAVBattleModel> TAVMockBattle::createBattleModel(const Setting& setting, const std::string& name) {
    constexpr int kUnknownId = 99900, kLastCatchable = 9;
    const int icon = valueOf(setting, Icon, 0);
    Ref<TAVBattleModel> model = adopt(new TAVBattleModel);
    model->pos = static_cast<int8_t>(valueOf(setting, Position, 0));
    model->id = valueOf(setting, Id, kUnknownId);
    model->name = name;
    model->type = static_cast<int8_t>(valueOf(setting, Type, TAVBattleModel::Player));
    model->hp = valueOf(setting, Hp, 1);
    model->hpMax = valueOf(setting, HpMax, 1);
    model->mp = valueOf(setting, Mp, 1);
    model->mpMax = valueOf(setting, MpMax, 1);
    // Only the odd positions 1, 3, 5, 7 and 9 can be caught. The type isn't considered, so a
    // player placed there gets the flag too; setCatchMonster can change it later.
    model->canCatch = model->pos % 2 == 1 && model->pos <= kLastCatchable;
    // The Icon column has two meanings. For a player it is the id of an NPC icon whose look is
    // copied, and for the others it is the sprite itself. When the id has no NPC icon, the model
    // keeps the icon it was created with.
    if (model->type != TAVBattleModel::Player)
        model->spriteID = icon;
    else if (const QVNPCIcon* look = QVNPCIconManager::instance()->getNPCIcon(icon))
        model->icon = *look;
    return model;
}

Ref<CBattleModel> TAVMockBattle::createCBattleModel(const std::string& name, const Setting& setting) {
    Ref<CBattleModel> model = adopt(new CBattleModel(createBattleModel(setting, name)));
    model->setupDisplayValue();
    return model;
}

// Places the fighter at position 1, with a fixed id and look, so only the name and the points
// vary.
Ref<CBattleModel> TAVMockBattle::createCBattleModel(const std::string& name, int hp, int hpMax, int mp,
                                                    int mpMax) {
    constexpr int kId = 1, kIcon = 10001;
    return createCBattleModel(name, {1, kId, TAVBattleModel::Player, kIcon, hp, hpMax, mp, mpMax});
}

Ref<TAVBattleModel> TAVMockBattle::createSampleBattleModel(int id, int pos) {
    // The row ends after HpMax, so the magic points fall back to 1 of 1.
    return createBattleModel({pos, id, TAVBattleModel::Monster, 10001, 100, 100}, "");
}

// Whatever is neither a player nor a pet counts as a monster, including an ordinary NPC. Null
// gives None.
int8_t TAVMockBattle::getModelType(CModel* model) {
    if (!model) return TAVBattleModel::None;
    if (dynamic_cast<CPlayer*>(model)) return TAVBattleModel::Player;
    return dynamic_cast<CPet*>(model) ? TAVBattleModel::Pet : TAVBattleModel::Monster;
}

// The result has to suit the Icon column: a pet gives the sprite of its data, an NPC its icon id.
// Null, a pet without data and other models give 1.
int TAVMockBattle::getModelIcon(CModel* model) {
    if (const auto* pet = dynamic_cast<CPet*>(model))
        return pet->getPetData() ? pet->getPetData()->m_spriteID : 1;
    auto* npc = dynamic_cast<CNPC*>(model);
    return npc ? npc->getNPCIconID() : 1;
}

// Their settings

TAVMockBattle::Setting TAVMockBattle::getModelSetting(const std::string& text, int defaultPos) {
    const auto values = QVStringUtil::stringToMap(text, ',');
    const auto read = [&](const char* key, int otherwise) {
        return QVStringUtil::getHashInt(values, key, otherwise);
    };
    // The position is read first because the default id comes from it: "pos=5" alone gives the id
    // 105.
    const int pos = read("pos", defaultPos);
    // The maxima are read before the current values, which default to them. "hpMax=222" gives 222
    // of 222, while "hp=50" gives 50 of 200.
    const int hpMax = read("hpMax", 200), mpMax = read("mpMax", 200);
    return {pos,
            read("id", pos + 100),
            read("type", TAVBattleModel::Monster),
            read("icon", 10001),
            read("hp", hpMax),
            hpMax,
            read("mp", mpMax),
            mpMax};
}

std::string TAVMockBattle::getModelName(const std::string& text, const std::string& defaultName) {
    return QVStringUtil::getHashString(QVStringUtil::stringToMap(text, ','), "name", defaultName.c_str());
}

TAVMockBattle::Setting TAVMockBattle::getModelSetting(CModel* model, int pos) {
    constexpr int kUnknownMaximum = 567;
    if (!model) {
        log("getModelSetting: model is NULL. pos=%d", pos);
        // An empty row rather than an error, so that callers can add it to their list without a
        // check. Each column then gets its default in createBattleModel.
        return {};
    }
    // A maximum of 0 is taken as not set and replaced by 567. Hit points below 1 are then raised
    // to the maximum, so a model with 0 of 0 enters with 567 of 567, and nobody taken from the
    // world starts a battle defeated.
    const int most = model->get(TAVAttrID::HpMax);
    const int hpMax = most == 0 ? kUnknownMaximum : most;
    const int hp = model->get(TAVAttrID::Hp);
    // Magic points are left out, so such a fighter gets 1 of 1 from createBattleModel, whatever
    // the model has.
    return {pos,
            static_cast<int>(model->getModelID()),
            getModelType(model),
            getModelIcon(model),
            hp < 1 ? hpMax : hp,
            hpMax};
}

// The own player comes first, then up to petCount of his battle pets in the order of their
// positions. The list is emptied at the start, so without a player it stays empty.
void TAVMockBattle::getPlayerTeam(std::vector<Ref<CModel>>& models, int petCount) {
    constexpr int kPositionsOfPets = 5;
    models.clear();
    CPlayer* player = CWorld::instance()->getMyPlayer();
    if (!player) return log("getPlayerTeam: player is not ready!");
    models.emplace_back(player);
    const TAVPlayer* data = player->getPlayerData();
    // The count only goes down when a pet is found. With petCount 1 and pets at positions 2 and 4,
    // the empty positions cost nothing and the pet at 2 is taken.
    for (int position = 0; data && position < kPositionsOfPets; position++)
        if (TAVPet* pet = data->getBattlePetByPos(position); pet && petCount-- > 0)
            models.push_back(adopt(new CPet(pet)));
}

// Leaves a free position between neighbours: starting at 10, a player and his pet stand at 10 and
// 12. The models must not be null, because their names are read here.
void TAVMockBattle::addPlayerSetting(const std::vector<Ref<CModel>>& models, int startPos, Settings& settings,
                                     Names& names) {
    for (const Ref<CModel>& model : models) {
        settings.push_back(getModelSetting(model, startPos));
        names.push_back(model->getName());
        startPos += 2;
    }
}

// A "pos" in the text wins over the running position, which still moves on by 2. From 0, the texts
// "pos=7" and "" give the positions 7 and 2.
void TAVMockBattle::addMonsterSetting(const std::vector<std::string>& texts, int startPos, Settings& settings,
                                      Names& names) {
    for (const std::string& text : texts) {
        settings.push_back(getModelSetting(text, startPos));
        names.push_back(getModelName(text, "Monster"));
        startPos += 2;
    }
}

void TAVMockBattle::addSampleMonster(Settings& settings, Names& names) {
    // Both texts name their position, so the start position 0 has no effect.
    addMonsterSetting({"pos=2,id=1,icon=10002", "pos=5,id=2,icon=10002,hpMax=222"}, 0, settings, names);
}

// Copies the upper left part of a table and replaces what settings held. Columns that are cut off
// get the defaults of createBattleModel: with 4 columns, each fighter has 1 of 1 hit points.
void TAVMockBattle::fillSetting(std::span<const SettingRow> table, size_t rows, size_t columns,
                                Settings& settings) {
    settings.clear();
    // Both limits are needed, as a span must not be asked for more elements than it has.
    for (const SettingRow& row : table.first(std::min(rows, table.size()))) {
        const auto numbers = std::span(row).first(std::min(columns, row.size()));
        settings.emplace_back(numbers.begin(), numbers.end());
    }
}

// Whole battles

std::vector<Ref<TAVBattleModel>> TAVMockBattle::createModelList(const Settings& settings,
                                                                const Names& names) {
    std::vector<Ref<TAVBattleModel>> models;
    for (size_t i = 0; i < settings.size(); i++)
        models.push_back(createBattleModel(settings[i], i < names.size() ? names[i] : "unknown"));
    return models;
}

void TAVMockBattle::setupBattleBySettingAndName(const Settings& settings, const Names& names,
                                                int playerIndex) {
    log("setupBattleBySettingAndName");
    const std::vector<Ref<TAVBattleModel>> models = createModelList(settings, names);
    // An index outside the list, such as -1, means that nobody gets the own player's clothes.
    if (playerIndex >= 0 && static_cast<size_t>(playerIndex) < models.size()) {
        log("playerModel will update Icon");
        TAVBag::instance()->updateIcon(models[static_cast<size_t>(playerIndex)]->icon);
    }
    begin(models);
}

// Puts a monster on every position, with the position as its id. The data is only returned;
// createSampleBattle is what makes it the current battle.
Ref<TAVBattleData> TAVMockBattle::createSampleBattleData() {
    constexpr std::pair<int, int> kWounded[] = {{5, 50}, {13, 30}, {17, 0}};
    Ref<TAVBattleData> data = adopt(new TAVBattleData);
    data->setID(1);
    data->setRound(1);
    for (int pos = 0; pos < TAVBattle::POSITIONS; pos++) {
        const Ref<TAVBattleModel> model = createSampleBattleModel(pos, pos);
        QVPlayerSprite::setIconToDefault(model->icon, 0);
        // Three fighters differ from the usual 100 of 100: position 5 has 50 hit points, 13 has 30
        // and 17 has none, which gives scenes a wounded and a defeated fighter to show.
        const auto* wounded = std::ranges::find(kWounded, pos, &std::pair<int, int>::first);
        if (wounded != std::end(kWounded)) model->hp = wounded->second;
        data->addModel(model);
    }
    return data;
}

void TAVMockBattle::createSampleBattle() {
    TAVBattle::instance()->setBattleData(createSampleBattleData());
}

// The player stands at 10 and his first battle pet at 12, against monsters at 2 and 5. Without a
// player the battle still begins, with the monsters alone.
void TAVMockBattle::create1Player1PetBattle() {
    Settings settings;
    Names names;
    addSampleMonster(settings, names);
    std::vector<Ref<CModel>> team;
    getPlayerTeam(team, 1);
    addPlayerSetting(team, 10, settings, names);
    // The team is collected and the old battle cleared before the new data goes in. The other
    // setups here replace the data without clearing.
    TAVBattle::instance()->clear();
    begin(createModelList(settings, names));
}

void TAVMockBattle::createOneVsOneBattle() {
    setupBattleBySettingAndName({person(1, 10001, 1), person(12, 10001, 1)}, {"Me", "©«™´ "}, 1);
}

// Without a player this stops before anything is set up, so the current battle stays as it was.
void TAVMockBattle::createPVEBattle1() {
    const CPlayer* player = CWorld::instance()->getMyPlayer();
    if (!player) return log("createPVEBattle1: player is not ready!");
    const std::string name = player->getPlayerData() ? player->getPlayerData()->m_name : "";
    setupBattleBySettingAndName({myself(), monster(6, 10004, 10003)}, {name, " "}, 0);
}

void TAVMockBattle::createDemoBattle1() {
    setup({myself(), monster(1, 10001, 10575), monster(3, 10003, 10576), monster(5, 10005, 10577),
           monster(7, 10007, 10578), monster(9, 10009, 10579), monster(10, 20000, 10557),
           monster(12, 20002, 10558), monster(14, 20004, 10559), monster(16, 20006, 10560),
           monster(18, 20008, 10557), person(15, 20005, 8)},
          0);
}

void TAVMockBattle::createDemoBattle2() {
    // The own player is second in this list, hence the index 1 at the end. Moving him means
    // changing the index too.
    setup({monster(5, 10004, 10506), myself(), person(13, 20003, 7), person(15, 20005, 8),
           person(17, 20007, 9), person(19, 20009, 10)},
          1);
}

// Monsters fill each position of the first side, with icons counting up from 10001. The player is
// added last, so his index equals the number of monsters.
void TAVMockBattle::createOneVSAllBattle() {
    Settings settings;
    for (int pos = 0; pos < TAVBattle::POSITIONS_OF_SIDE; pos++)
        settings.push_back(monster(pos, 10004, 10001 + pos));
    settings.push_back(myself());
    setup(settings, TAVBattle::POSITIONS_OF_SIDE);
}

void TAVMockBattle::createOneVSTwoBattle() {
    setup({monster(1, 10004, 10031), monster(7, 10004, 10032), myself()}, 2);
}

// The icons count up from 10031 in the order of the list. The position 12 with monsters at {1, 7}
// gives the same fighters as createOneVSTwoBattle, with the player at index 2. An empty list
// leaves the player alone at index 0.
void TAVMockBattle::createByPosition(int pos, const std::vector<int>& monsterPositions) {
    Settings settings;
    int icon = 10031;
    for (const int position : monsterPositions) settings.push_back(monster(position, 10004, icon++));
    settings.push_back(myself(pos));
    setup(settings, static_cast<int>(monsterPositions.size()));
}

void TAVMockBattle::logBattle() {
    log("BATTLE INFO:\n%s\n", TAVBattle::instance()->toString().c_str());
}

// Changes to the running battle

void TAVMockBattle::changeModelHP(int pos, int hp) {
    // The value is passed on as it is; no limit is applied here.
    if (CBattleModel* model = TAVBattle::instance()->getModel(pos)) model->setHP(hp);
}

void TAVMockBattle::changeModelMP(int pos, int mp) {
    if (CBattleModel* model = TAVBattle::instance()->getModel(pos)) model->setMP(mp);
}

// Only Caught and Escaped do something. Other values are ignored, so this can't undo either of
// them.
void TAVMockBattle::changeModelStatus(int pos, int status) {
    CBattleModel* model = TAVBattle::instance()->getModel(pos);
    if (!model) return;
    if (status == TAVBattleModel::Caught) model->setCatched();
    if (status == TAVBattleModel::Escaped) model->setEscaped();
}

void TAVMockBattle::restoreBattleModelHPMP(TAVBattle* battle) {
    // The check for a battle is part of the loop condition, so null simply does nothing.
    for (int pos = 0; battle && pos < TAVBattle::POSITIONS; pos++) {
        CBattleModel* model = battle->getModel(pos);
        if (!model) continue;
        model->setHP(model->getHPMax());
        model->setMP(model->getMPMax());
    }
}

// Makes the first count fighters of the first side catchable and the others there not, whatever
// createBattleModel chose. With fighters at 1, 3 and 5 and a count of 2, those at 1 and 3 can be
// caught and 2 is returned. The result is smaller than count when there are too few fighters. A
// count below 1 returns 0 and leaves the flags alone, so it doesn't clear them.
int TAVMockBattle::setCatchMonster(TAVBattle* battle, int count) {
    if (!battle || count < 1) return 0;
    int marked = 0;
    for (int pos = 0; pos < TAVBattle::POSITIONS_OF_SIDE; pos++) {
        const CBattleModel* model = battle->getModel(pos);
        if (!model || !model->getData()) continue;
        model->getData()->canCatch = marked < count;
        if (marked < count) marked++;
    }
    return marked;
}

// Changes the own player in the world and no pet. Fighters made from a Setting hold copies of the
// numbers, so call this before the battle is set up. Hit points below 1 don't survive that step,
// since getModelSetting turns them into full ones.
void TAVMockBattle::setPlayerPetHP(int hp, int baseHpMax) {
    CPlayer* player = CWorld::instance()->getMyPlayer();
    if (!player || !player->getPlayerData()) return;
    player->getPlayerData()->set(TAVAttrID::BaseHpMax, baseHpMax);
    player->set(TAVAttrID::Hp, hp);
}

// What happens in a round

TAVMockBattle::Plan TAVMockBattle::getAttackPlan(int8_t actor, int8_t target) {
    // The plan has no effects, so it shows an attack that costs the target nothing.
    // createSimpleAttack and createAttackMelee add the loss.
    constexpr int8_t kRuns = 1, kCollision = 9;
    return withStatus(QVAnimPlan::createAnimPlanAttack(actor, target, kRuns, Plain, kCollision), true);
}

TAVMockBattle::Plan TAVMockBattle::getDefendPlan(int8_t actor) {
    return withStatus(QVAnimPlan::createAnimPlanDefend(actor), true);
}

TAVMockBattle::Plan TAVMockBattle::getEscapePlan(int8_t actor, bool succeeds) {
    return withStatus(QVAnimPlan::createAnimPlanEscape(actor), succeeds);
}

// The target gets 100 hit points whatever the item is; the item only supplies the text.
TAVMockBattle::Plan TAVMockBattle::getUseItemPlan(int8_t actor, int8_t target, int32_t itemId) {
    constexpr int32_t kRecovery = 100;
    const TAVItem* item = CGameData::instance()->getItem(itemId);
    Plan plan = withStatus(QVAnimPlan::createAnimPlanUseItem(actor, target), true);
    // The table may return a row that is marked as missing, so a pointer alone doesn't prove that
    // the item exists. In both cases the text is "ITEM".
    plan->setDialog(item && !item->isMissing ? item->name : "ITEM");
    plan->addAnimAffect(affect(target, kRecovery, Plain, 0, 0));
    return plan;
}

TAVMockBattle::Plan TAVMockBattle::createAttackMelee(int8_t actor, int8_t target) {
    constexpr int8_t kRuns = 1, kNoCollision = 0;
    Plan plan = withStatus(QVAnimPlan::createAnimPlanAttack(actor, target, kRuns, Plain, kNoCollision), true);
    // A critical hit that takes a single point, so the animation can be watched many times before
    // the target is defeated.
    plan->addAnimAffect(affect(target, -1, Critical, kAttackEffect, 0));
    return plan;
}

TAVMockBattle::Plan TAVMockBattle::createCatchPet(int8_t actor, int8_t target, bool succeeds) {
    return withStatus(QVAnimPlan::createAnimPlanCatchPet(actor, target), succeeds);
}

// A negative change hurts and a positive one heals. The hit type goes into the effect only; the
// plan itself is always created as Plain.
TAVMockBattle::Plan TAVMockBattle::createSimpleAttack(int8_t actor, int8_t target, int32_t change, Hit hit) {
    constexpr int8_t kRuns = 1, kNoCollision = 0;
    Plan plan = withStatus(QVAnimPlan::createAnimPlanAttack(actor, target, kRuns, Plain, kNoCollision), true);
    plan->addAnimAffect(affect(target, change, static_cast<int8_t>(hit), 0, kBlood));
    return plan;
}

TAVMockBattle::Plan TAVMockBattle::createSimpleSkill(int8_t actor, int8_t target, int32_t change, Hit hit,
                                                     int32_t skillId, int level) {
    constexpr int32_t kCost = -100;
    // The id 0 asks for no skill at all. It and an unknown skill both lead to the blank skill
    // below, so a plan comes out in each case.
    const TAVSkill* known = skillId == 0 ? nullptr : CGameData::instance()->getSkill(skillId, level);
    log("createSimpleSkill [%s]", known ? known->TableRow<TAVSkill>::toString().c_str() : "noSkill");
    // Kept in a Ref of its own until the end, because the reference skill may point to it. Its
    // range is set to one target so that posToTarget has a valid one to work with.
    const Ref<TAVSkill> none = adopt(new TAVSkill);
    none->range = TAVBattleUtil::kOneTarget;
    const TAVSkill& skill = known ? *known : *none;
    Plan plan = withStatus(QVAnimPlan::createAnimPlanUseSkill(
                               actor, target, skill.actorReadyAniID, skill.actorSkillReadySprID,
                               skill.actorMoveType, skill.actorAttackAniID, 0, skill.actorAtkColType),
                           true);
    // The actor's cost comes before the effects on the targets. It is a fixed 100, not taken from
    // the skill, and applies to the attribute that a new QVAnimAffect starts with.
    QVAnimAffect cost;
    cost.setTarget(actor);
    cost.setChangeValue(kCost);
    plan->addAnimAffect(cost);
    // Each position in range gets the full change; it isn't divided. With three positions and a
    // change of -30 the plan holds three effects of -30 besides the cost.
    for (const int8_t position : TAVBattleUtil::posToTarget(actor, target, skill.range))
        plan->addAnimAffect(
            affect(position, change, static_cast<int8_t>(hit), skill.atkEffSprID, skill.targetColSprID));
    return plan;
}

namespace {

// One attack for each occupied position, in the order of positions, on the enemy that the battle
// picks by default. Hit points aren't checked here, and the battle isn't altered. Null gives an
// empty list.
TAVControlCreator::AnimList everybodyStrikes(const TAVBattle* battle, int32_t change,
                                             TAVMockBattle::Hit hit) {
    constexpr int8_t kAnybody = -1;
    TAVControlCreator::AnimList anims;
    for (int8_t pos = 0; battle && pos < TAVBattle::POSITIONS; pos++)
        if (battle->getModel(pos))
            anims.emplace_back(TAVMockBattle::createSimpleAttack(
                pos, battle->getDefaultEnemyPos(pos, kAnybody, TAVBattleUtil::kOneEnemy), change, hit));
    return anims;
}

}  // namespace

TAVControlCreator::AnimList TAVMockBattle::getMockResult(const TAVBattle* battle, int32_t change) {
    return everybodyStrikes(battle, change, Critical);
}

TAVControlCreator::AnimList TAVMockBattle::createAttackAnim(const TAVBattle* battle) {
    constexpr int32_t kDamage = -10;
    return everybodyStrikes(battle, kDamage, Plain);
}

TAVControlCreator::AnimList TAVMockBattle::getSampleAnim(int8_t actor) {
    // The target is fixed, so the current battle needs a fighter at position 5 for the attack to
    // have somebody to hit.
    constexpr int8_t kTarget = 5;
    return {getAttackPlan(actor, kTarget)};
}

std::vector<TAVControlCreator::AnimList> TAVMockBattle::getSampleAnimGroup(int8_t actor) {
    return {getSampleAnim(actor)};
}

// The same from texts

QVAnimAffect TAVMockBattle::createAnimAffect(const std::string& text) {
    const TAVMock::Values values = valuesOfLine(text);
    const auto read = [&](const char* key, int otherwise) {
        return TAVMock::getHashInt(values, key, otherwise);
    };
    // Missing keys have defaults, so an empty text means that position 10 loses 50 hit points.
    QVAnimAffect result =
        affect(static_cast<int8_t>(read("target", 10)), read("changeValue", -50),
               static_cast<int8_t>(read("atkHitType", 0)), read("atkEffSprID", 0), read("targetColSprID", 0));
    // Comes after affect, which has already set hit points, so that "attrID" in the text wins.
    result.setAttrID(static_cast<int16_t>(read("attrID", TAVAttrID::Hp)));
    result.setMsg(TAVMock::getHashString(values, "msg", ""));
    return result;
}

TAVMockBattle::Plan TAVMockBattle::createAnimPlan(const std::string& text,
                                                  const std::vector<std::string>& affects) {
    const TAVMock::Values values = valuesOfLine(text);
    const auto read = [&](const char* key, int otherwise) {
        return TAVMock::getHashInt(values, key, otherwise);
    };
    // Values for these fields must fit into 8 bits, from -128 to 127.
    const auto readByte = [&](const char* key, int otherwise) {
        return static_cast<int8_t>(read(key, otherwise));
    };
    // Built by hand instead of with the factories, so that a text can set each field freely. An
    // empty text gives the fighter at 10 using a skill on himself, without any effects.
    Plan plan = adopt(new QVAnimPlan);
    plan->setActor(readByte("actor", 10));
    plan->setTarget(readByte("target", 10));
    plan->setPlanType(readByte("planType", QVPlan::UseSkill));
    plan->setStatus(readByte("status", 1));
    plan->setMsg(TAVMock::getHashString(values, "msg", ""));
    plan->setDialog(TAVMock::getHashString(values, "dialog", ""));
    plan->setActorReadyAniID(read("actorReadyAniID", 0));
    plan->setActorSkillReadySpriteID(read("actorSkillReadySprID", 0));
    plan->setActorMoveType(readByte("actorMoveType", 1));
    plan->setActorAttackAniID(read("actorAttackAniID", 0));
    plan->setActorAttackColType(readByte("actorAtkColType", 0));
    for (const std::string& line : affects) plan->addAnimAffect(createAnimAffect(line));
    return plan;
}

// The first line describes the plan and each further one an effect, kept in that order. No lines
// at all give the default plan.
TAVMockBattle::Plan TAVMockBattle::createAnimPlan(const std::vector<std::string>& lines) {
    if (lines.empty()) return createAnimPlan("");
    return createAnimPlan(lines.front(), {lines.begin() + 1, lines.end()});
}

// Adds to out without emptying it. A line that is exactly "~" ends a plan: "actor=1 target=5",
// "target=5 changeValue=-20", "~", "actor=5 target=1" gives two plans, the first with one effect.
void TAVMockBattle::createAnimPlanList(TAVControlCreator::AnimList& out,
                                       const std::vector<std::string>& lines) {
    std::vector<std::string> group;
    for (const std::string& line : lines) {
        if (line != "~") {
            group.push_back(line);
            continue;
        }
        // Runs even for an empty group, so a "~" at the start or two in a row add a default plan.
        out.emplace_back(createAnimPlan(group));
        group.clear();
    }
    // The last plan needs no "~" after it. If there is one, the group is empty here and nothing
    // more is added.
    if (!group.empty()) out.emplace_back(createAnimPlan(group));
}
