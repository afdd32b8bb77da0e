#pragma once

#include <array>
#include <cstdint>
#include <span>
#include <string>
#include <vector>

#include "game/battle/TAVControlCreator.h"
#include "platform/engine/base/Ref.h"

class CBattleModel;
class CModel;
class QVAnimAffect;
class QVAnimPlan;
class TAVBattle;
class TAVBattleData;
class TAVBattleModel;

/// Makes up battles, and the server's records of their rounds. Positions are those of TAVBattle.
///
/// A fighter is described by up to eight numbers: position, id, type (TAVBattleModel::ModelType), icon, hit
/// points and their maximum, magic points and their maximum.
class TAVMockBattle {
public:
    using Setting = std::vector<int>;
    using Settings = std::vector<Setting>;
    using Names = std::vector<std::string>;
    using Plan = engine::Ref<QVAnimPlan>;

    // Fighters
    static engine::Ref<TAVBattleModel> createBattleModel(const Setting& setting, const std::string& name);
    static engine::Ref<CBattleModel> createCBattleModel(const std::string& name, const Setting& setting);
    static engine::Ref<CBattleModel> createCBattleModel(const std::string& name, int hp, int hpMax, int mp,
                                                        int mpMax);
    static engine::Ref<TAVBattleModel> createSampleBattleModel(int id, int pos);
    static int8_t getModelType(CModel* model);
    static int getModelIcon(CModel* model);

    // Settings of fighters, from texts such as "pos=5,id=2,icon=10002,hpMax=222", or from models on the map
    static Setting getModelSetting(const std::string& text, int defaultPos);
    static std::string getModelName(const std::string& text, const std::string& defaultName);
    static Setting getModelSetting(CModel* model, int pos);
    static void getPlayerTeam(std::vector<engine::Ref<CModel>>& models, int petCount);
    static void addPlayerSetting(const std::vector<engine::Ref<CModel>>& models, int startPos,
                                 Settings& settings, Names& names);  ///< On every other position.
    static void addMonsterSetting(const std::vector<std::string>& texts, int startPos, Settings& settings,
                                  Names& names);
    static void addSampleMonster(Settings& settings, Names& names);
    using SettingRow = std::array<int, 8>;
    /// Copies the first `rows` rows of a table, and the first `columns` numbers of each row.
    static void fillSetting(std::span<const SettingRow> table, size_t rows, size_t columns,
                            Settings& settings);

    // Whole battles. Each replaces the current one
    static std::vector<engine::Ref<TAVBattleModel>> createModelList(const Settings& settings,
                                                                    const Names& names);
    /// The fighter with the index `playerIndex` wears the own player's clothes.
    static void setupBattleBySettingAndName(const Settings& settings, const Names& names, int playerIndex);
    static engine::Ref<TAVBattleData> createSampleBattleData();  ///< Somebody on every position.
    static void createSampleBattle();
    static void create1Player1PetBattle();
    static void createOneVsOneBattle();
    // The own player fights in these battles, so there must be one.
    static void createPVEBattle1();
    static void createDemoBattle1();
    static void createDemoBattle2();
    static void createOneVSAllBattle();
    static void createOneVSTwoBattle();
    static void createByPosition(int pos, const std::vector<int>& monsterPositions);

    static void logBattle();  ///< Logs the current battle.

    // Changes to the running battle
    static void changeModelHP(int pos, int hp);
    static void changeModelMP(int pos, int mp);
    static void changeModelStatus(int pos, int status);  ///< Caught or escaped.
    static void restoreBattleModelHPMP(TAVBattle* battle);
    /// Makes only the first `count` fighters of side 1 catchable. Returns how many it has found.
    static int setCatchMonster(TAVBattle* battle, int count);
    static void setPlayerPetHP(int hp, int baseHpMax);  ///< Changes the own player on the map, not his pet.

    // What happens in a round
    static Plan getAttackPlan(int8_t actor, int8_t target);
    static Plan getDefendPlan(int8_t actor);
    static Plan getEscapePlan(int8_t actor, bool succeeds);
    static Plan getUseItemPlan(int8_t actor, int8_t target, int32_t itemId);
    static Plan createAttackMelee(int8_t actor, int8_t target);
    static Plan createCatchPet(int8_t actor, int8_t target, bool succeeds);
    static Plan createEscape(int8_t actor, bool succeeds) { return getEscapePlan(actor, succeeds); }
    enum Hit { Plain = 0, Missed = 1, Critical = 2 };
    static Plan createSimpleAttack(int8_t actor, int8_t target, int32_t change, Hit hit);
    static Plan createSimpleSkill(int8_t actor, int8_t target, int32_t change, Hit hit, int32_t skillId,
                                  int level);
    /// Everybody strikes a critical blow.
    static TAVControlCreator::AnimList getMockResult(const TAVBattle* battle, int32_t change = -10);
    /// Everybody strikes a plain blow.
    static TAVControlCreator::AnimList createAttackAnim(const TAVBattle* battle);
    static TAVControlCreator::AnimList getSampleAnim(int8_t actor);
    static std::vector<TAVControlCreator::AnimList> getSampleAnimGroup(int8_t actor);

    // The same from texts: "actor=1 target=12", and an effect in each further line
    static QVAnimAffect createAnimAffect(const std::string& text);
    static Plan createAnimPlan(const std::string& text, const std::vector<std::string>& affects = {});
    static Plan createAnimPlan(const std::vector<std::string>& lines);
    /// Several plans; "~" stands between them.
    static void createAnimPlanList(TAVControlCreator::AnimList& out, const std::vector<std::string>& lines);
};
