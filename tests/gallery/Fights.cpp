/*
 * Puts fights on gallery pages, as films of single actions and as still views of the battle
 * controls. Fighter records go into a TAVBattleData that is handed to the TAVBattle singleton, and
 * action plans go to TAVAniControlProcessor directly or through the main view. Plans and fighters
 * meet only through position numbers. The singletons outlive a page, so the processor is cleaned
 * up before new battle data is set.
 */
#include "game/battle/QVAnimAffect.h"
#include "game/battle/QVAnimPlan.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleSceneLayer.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/TAVBag.h"
#include "game/data/player/TAVAttrID.h"
#include "game/view/battle/TAVBattleMainView.h"
#include "game/world/CPlayer.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/gallery/Gallery.h"
#include "tests/gallery/SomeTeam.h"
#include "tests/support/EnterMap.h"
#include "tests/support/LearnedSkill.h"
#include "tests/support/PetOfKind.h"
#include "tests/support/Press.h"
#include "tests/support/Shown.h"

// Each action of a fight as a film, a picture for each tenth of a second, and a whole round of them.
namespace {

// A plan names its actor and target by these positions, and fighter() derives the record's id from
// them, so no two fighters of one battle may share one.
constexpr int8_t kArcher = 12, kWizard = 13, kSwordsman = 15, kMushroom = 4, kStone = 5;
constexpr int8_t kStays = 0, kRuns = 1, kFlies = 1;
enum HitType : int8_t { Normal = 0, Missed = 1, Critical = 2 };

// With 80 of 100 points, a change of -80 takes a fighter exactly to zero, and the +15 of the
// healing film ends at 95, still under the maximum.
engine::Ref<TAVBattleModel> fighter(int8_t pos, const char* name) {
    const auto record = engine::adopt(new TAVBattleModel);
    record->pos = pos;
    record->id = 100 + pos;
    record->name = name;
    record->hp = 80;
    record->hpMax = 100;
    return record;
}

// The weapon is set after the default look, so that filling in the defaults can't replace it.
engine::Ref<TAVBattleModel> person(int8_t pos, const char* name, int sex, int32_t weapon) {
    const auto record = fighter(pos, name);
    record->type = TAVBattleModel::Player;
    QVPlayerSprite::setIconToDefault(record->icon, sex);
    record->icon.set(QVIcon::Weapon1, weapon);
    return record;
}

engine::Ref<TAVBattleModel> monster(int8_t pos, const char* name, int32_t spriteID) {
    const auto record = fighter(pos, name);
    record->type = TAVBattleModel::Monster;
    record->spriteID = spriteID;
    return record;
}

// A plan is a handle: the effect is added to the caller's own plan, and the same handle comes back
// so that calls can be nested. The target is read from the plan, so the change falls on whoever
// the action was aimed at. Negative changes are damage, positive ones healing.
QVAnimPlan::Plan with(const QVAnimPlan::Plan& plan, int32_t change, HitType hitType = Normal,
                      int32_t flight = 0, int32_t spark = 0) {
    QVAnimAffect effect;
    effect.setTarget(plan->getTarget());
    effect.setAttrID(TAVAttrID::Hp);
    effect.setChangeValue(change);
    effect.setAtkHitType(hitType);
    effect.setAtkEffectSpriteID(flight);
    effect.setTargetColSpriteID(spark);
    plan->addAnimAffect(effect);
    return plan;
}

QVAnimPlan::Plan saying(const QVAnimPlan::Plan& plan, const std::string& words) {
    plan->setDialog(words);
    return plan;
}

// The plan itself is made with a normal hit. A critical or missed one is told by the effect that
// with() adds.
QVAnimPlan::Plan blow(int8_t actor, int8_t target) {
    return QVAnimPlan::createAnimPlanAttack(actor, target, kRuns, Normal, 0);
}

// The caster is fixed, so a fight that plays this needs somebody at kWizard.
QVAnimPlan::Plan spell(int8_t target, int32_t ready, int8_t delivery) {
    return QVAnimPlan::createAnimPlanUseSkill(kWizard, target, 7, ready, kStays, 5, 0, delivery);
}

void begin(const std::vector<engine::Ref<TAVBattleModel>>& fighters) {
    const auto data = engine::adopt(new TAVBattleData);
    for (const auto& each : fighters) data->addModel(each);
    TAVAniControlProcessor::instance()->cleanup();
    TAVBattle::instance()->setBattleData(data);
}

// The five fighters fill every position that the films below use as actor or target.
void showFight(engine::Scene* scene, const TAVAniControlProcessor::AnimList& actions) {
    auto* stage = TAVBattleSceneLayer::create();
    scene->addChild(stage);
    begin({person(kSwordsman, "小麦", 0, 100001), person(kWizard, "栗子", 1, 180001),
           person(kArcher, "阿枫", 0, 200001), monster(kMushroom, "蘑菇", 10001),
           monster(kStone, "石头人", 10003)});
    // Frames pass between setting the battle data and starting the actions, so the stage can bring
    // the fighters in first.
    engine::TestDriver::frames(30);
    stage->setInfoVisible(true);
    TAVAniControlProcessor::instance()->setAnimation(actions);
}

/// The controls, while the player chooses. One of his skills still rests.
void showPlanning(engine::Scene* scene) {
    constexpr int32_t kFireball = 101, kLight = 103;
    const auto player = engine::adopt(new TAVPlayer);
    // Has to equal the id that fighter() gives the swordsman, 100 + 15 = 115, so that the player
    // and his record in the battle match.
    player->m_id = 100 + kSwordsman;
    for (const int32_t skill : {kFireball, kLight}) player->addSkill(learnedSkill(skill));
    enterVillage(player, {});
    begin({person(kSwordsman, "小麦", 0, 100001), monster(kMushroom, "蘑菇", 10001),
           monster(kStone, "石头人", 10003)});
    TAVBattleMainView* view = TAVBattleMainView::create();
    scene->addChild(view);
    // The record exists only after begin(), and the rest is set before setupForBattle(), so the
    // controls are set up with it in place.
    TAVBattle::instance()->getModel(kSwordsman)->setSkillCD(0, kLight);
    view->setupForBattle();
}

/// The last blow, and the banner that follows it.
void showEnd(engine::Scene* scene) {
    showPlanning(scene);
    // Needs the view that showPlanning() has just added; front() has nothing to return without it.
    TAVBattleMainView* view = shown<TAVBattleMainView>(scene).front();
    engine::TestDriver::frames(240);
    // The end and the winner are set before the blows are played, so the view can already find
    // them when the animation is over.
    TAVBattle::instance()->setIsEnd(true);
    TAVBattle::instance()->setResult(TAVBattle::Side2Won);
    // Both monsters start with 80 points, so each blow takes one of them to zero.
    view->playAnimation(1, {with(blow(kSwordsman, kStone), -80), with(blow(kSwordsman, kMushroom), -80)});
}

/// In a team there is a menu of the pets that could take over. One of them is down.
void showPetMenu(engine::Scene* scene) {
    constexpr int32_t kSheep = 40210001, kRabbit = 10110011, kNet = 50598, kTeam = 1;
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = 1;
    const auto data = engine::adopt(new TAVBattleData);
    for (const int32_t kind : {kSheep, kRabbit}) {
        const engine::Ref<TAVPet> pet = petOfKind(kind, 45);
        player->addPet(pet);
        player->setBattlePet(kind == kSheep ? 0 : 1, pet->m_id);
        const auto record = fighter(-1, pet->m_name.c_str());
        // Reserve pets have no place on the field, so fighter() gets -1 and would give both the id
        // 99. The pet's own id keeps them apart and ties each record to the player's pet.
        record->id = pet->m_id;
        record->type = TAVBattleModel::Pet;
        if (kind == kSheep) record->hp = 0;
        data->addReservePet(record);
    }
    enterVillage(player, {someTeam(kTeam, 2)});
    CWorld::instance()->getMyPlayer()->setTeamID(kTeam);
    TAVBag::instance()->setBagCount(TAVGameCfg::DEFAULT_BAG_GRID_COUNT);
    TAVBag::instance()->addItem(CGameData::instance()->getItem(kNet), 3);
    const auto myself = person(kSwordsman, "小麦", 0, 100001);
    myself->id = player->m_id;
    const auto wildPet = monster(kMushroom, "野生小斑鹿", 10001);
    wildPet->canCatch = true;
    data->addModel(myself);
    data->addModel(wildPet);
    // Does what begin() does, which can't be used here because it makes its own data, without
    // reserve pets.
    TAVAniControlProcessor::instance()->cleanup();
    TAVBattle::instance()->setBattleData(data);
    TAVBattleMainView* view = TAVBattleMainView::create();
    scene->addChild(view);
    view->setupForBattle();
    engine::TestDriver::frames(240);
    pressWhatSays("宠物");
}

/// A net is chosen there.
void showNetInTeam(engine::Scene* scene) {
    showPetMenu(scene);
    pressWhatSays("捕捉");
}

// Takes functions instead of plans because films are registered during static initialization. The
// plans are made when the page is shown, and anew each time.
void addFilm(const std::string& name, const std::vector<std::function<QVAnimPlan::Plan()>>& actions) {
    constexpr int kPicturesOfAction = 20, kMostPictures = 100;
    // Twenty pictures a tenth of a second apart give each action about two seconds. The round of
    // seven actions would need 140 and is cut to 100, so its last picture comes after 9.9 seconds.
    const int pictures = std::min(kMostPictures, kPicturesOfAction * static_cast<int>(actions.size()));
    const auto show = [actions](engine::Scene* scene) {
        TAVAniControlProcessor::AnimList plans;
        for (const auto& action : actions) plans.emplace_back(action());
        showFight(scene, plans);
    };
    GalleryPages::all().push_back({"fight-" + name, show, 0.1f, pictures});
}

// Nothing has to read this table: its constructor appends the pages to GalleryPages::all().
const GalleryPages kPlanning = {{"fight-planning", showPlanning, 5},
                                {"fight-end", showEnd, 0.1f, 60},
                                {"fight-pet-menu", showPetMenu},
                                {"fight-pet-net", showNetInTeam}};

// The value is unused; initializing it runs the lambda, which registers the films after the table
// above.
const bool kAreFilmsAdded = [] {
    constexpr int32_t kArrow = 502, kFire = 503, kFireSpark = 304, kGathering = 202, kLight = 204;
    const auto sword = [] { return with(blow(kSwordsman, kMushroom), -12); };
    const auto beast = [] { return with(blow(kMushroom, kSwordsman), -8); };
    const auto bow = [] {
        return with(QVAnimPlan::createAnimPlanAttack(kArcher, kStone, kStays, Normal, kFlies), -9, Normal,
                    kArrow);
    };
    const auto spellOfFire = [] {
        return with(saying(spell(kStone, kGathering, kFlies), "打个火嗝"), -31, Normal, kFire, kFireSpark);
    };
    const auto heal = [] { return with(spell(kSwordsman, kLight, 0), 15); };
    const auto heavy = [] { return with(blow(kSwordsman, kStone), -35, Critical); };
    const auto miss = [] { return with(blow(kStone, kSwordsman), 0, Missed); };
    const auto death = [] { return with(blow(kSwordsman, kMushroom), -80); };
    addFilm("sword", {sword});
    addFilm("beast", {beast});
    addFilm("bow", {bow});
    addFilm("spell", {spellOfFire});
    addFilm("heal", {heal});
    addFilm("heavy", {heavy});
    addFilm("miss", {miss});
    addFilm("words", {[] { return saying(blow(kSwordsman, kStone), "看我的落叶旋风"); }});
    addFilm("words-left", {[] { return saying(blow(kStone, kSwordsman), "看我的落叶旋风"); }});
    addFilm("catch", {[] { return saying(QVAnimPlan::createAnimPlanCatchPet(kSwordsman, kMushroom), ""); }});
    addFilm("death", {death});
    // The stone figure takes 9, 31 and 35 here, which leaves 5 of its 80 points, so the mushroom
    // is the only one to fall.
    addFilm("round", {sword, bow, spellOfFire, heal, heavy, miss, death});
    return true;
}();

}  // namespace
