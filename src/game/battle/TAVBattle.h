#pragma once

#include <array>
#include <cstdint>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "game/battle/CBattleModel.h"
#include "game/battle/TAVBattleData.h"
#include "game/data/battle/CBattlePlan.h"
#include "game/data/battle/TAVModelSkill.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"

class TAVBattlePlanEventHandler;
class TAVPet;
class TAVSkill;

enum class TAVBattleActorType { None = 0, Player = 1, Pet = 2 };  ///< The fighters that the player commands.

/// The current battle: the fighters and their positions, the commands for the next round, and the result. On
/// the main thread only.
///
/// There are 20 positions: 0 to 9 are side 1, on the left, and 10 to 19 are side 2. A fighter who is dead,
/// caught or escaped keeps his position, but is no longer in the battle. A range `from, to` doesn't include
/// `to`.
class TAVBattle {
public:
    static constexpr int POSITIONS = 20;
    static constexpr int POSITIONS_OF_SIDE = 10;

    enum ResultType : int8_t { NoResult = 0, Side1Won = 1, Side2Won = 2, BothLost = 3, TimeOver = 4 };
    /// The result for the own player. NoEnd again when `battleEndLogic` has told the world.
    enum BattleEndState : int8_t { NoEnd = 0, Won = 1, Lost = 2 };
    /// The kinds of commands, as the battle screen numbers them.
    enum BattlePlan { Attack = 1, Skill = 2, Defend = 3, Escape = 4, Item = 5, Catch = 6, SwitchPet = 7 };
    /// What the battle screen is doing.
    enum class BattleState : int8_t { Init, Start, Plan, Wait, Anim, Win, Lose, End = 8 };

    using FighterList = std::vector<CBattleModel*>;
    using SkillList = std::vector<engine::Ref<TAVModelSkill>>;

    static TAVBattle* instance();

    void clear();

    // How it begins and goes on

    void saveBattleData(TAVBattleData* data);  ///< Keeps the data until the battle scene opens.
    void updateBattleData();                   ///< Begins the saved battle.
    void setBattleData(TAVBattleData* data);
    /// The next wave of fighters. It enters when the round has been played.
    void setNextGroup(const TAVBattleData::ModelList& models) { m_nextGroup = models; }
    int handleNextGroup();  ///< Lets the next wave enter. Returns the number of its fighters.

    int32_t getBattleID() const { return m_battleID; }
    void setBattleID(int32_t id) { m_battleID = id; }
    int8_t getRound() const { return m_round; }  ///< The round that is planned or played now.
    void setRound(int8_t round) { m_round = round; }
    bool getIsDungeonBattle() const { return m_isDungeonBattle; }
    void setIsDungeonBattle(bool is) { m_isDungeonBattle = is; }
    bool getIsSkipAnimation() const { return m_isSkipAnimation; }  ///< The rest of this round isn't shown.
    void setIsSkipAnimation(bool is) { m_isSkipAnimation = is; }
    /// Only for replays: the battle screen has its own state.
    BattleState getBattleState() const { return m_battleState; }
    void setBattleState(BattleState state) { m_battleState = state; }

    // These values are only stored: the battle itself doesn't use them
    float getPlanTime() const { return m_planTime; }
    void setPlanTime(float seconds) { m_planTime = seconds; }
    int8_t getCursor() const { return m_cursor; }
    void setCursor(int8_t cursor) { m_cursor = cursor; }
    bool getIsNextGroup() const { return m_isNextGroup; }
    void setIsNextGroup(bool is) { m_isNextGroup = is; }
    int8_t getTS() const { return m_ts; }
    void setTS(int8_t ts) { m_ts = ts; }
    int8_t getBgRes() const { return m_bgRes; }
    void setBgRes(int8_t number) { m_bgRes = number; }

    // How it ends

    bool getIsEnd() const { return m_isEnd; }  ///< The result is known.
    void setIsEnd(bool is) { m_isEnd = is; }
    ResultType getResult() const { return m_result; }
    void setResult(ResultType result) { m_result = result; }
    bool isModelWin(int pos) const;
    bool isModelLose(int pos) const;
    bool isMyselfWin() const { return isModelWin(getMyselfPos()); }
    bool isTimeover() const { return m_isEnd && m_result == TimeOver; }
    BattleEndState getBattleEndState() const { return m_battleEndState; }
    void setBattleEndState(BattleEndState state) { m_battleEndState = state; }
    void battleEndLogic();  ///< Tells the world once how the last battle ended.

    // Who stands where

    static bool isBattlePositionValid(int pos) { return pos >= 0 && pos < POSITIONS; }
    static int getSide(int pos) { return pos >= POSITIONS_OF_SIDE ? 2 : 1; }
    static int getOtherSide(int pos) { return getSide(pos) == 1 ? 2 : 1; }
    static bool isSameSide(int pos, int other) { return getSide(pos) == getSide(other); }
    static int getFirstPosOfSide(int side) { return side == 1 ? 0 : POSITIONS_OF_SIDE; }
    CBattleModel* getModel(int pos) const;  ///< Null for a free or an unknown position.
    bool canAct(int pos) const { return isModelInBattle(getModel(pos)); }
    static bool isModelInBattle(const CBattleModel* model) { return model && model->canAct(); }
    FighterList getValidModel(int from, int to) const;  ///< The fighters who are still in the battle.

    /// Puts a fighter on the position that the record names, and lets the stage show it.
    void addBattleModel(TAVBattleModel* record);
    CBattleModel* replaceBattleModel(TAVBattleModel* record);  ///< Null for an unknown position.
    void removeModel(int pos);                                 ///< With its sprites.
    void resetBattleModel();  ///< Forgets all fighters. Their sprites stay until the stage goes.

    // The own player and pet

    int8_t getMySide() const { return m_mySide; }
    void setMySide(int8_t side) { m_mySide = side; }
    int8_t getMyselfPos() const { return m_myself ? m_myself->getPos() : int8_t{0}; }
    int8_t getPetPos() const { return m_myPet ? m_myPet->getPos() : int8_t{-1}; }
    /// The fighter of the own player or of his pet; null when there is none.
    CBattleModel* getModelWithType(TAVBattleActorType type) const;
    CBattleModel* getMyModel(bool isPlayer) const { return isPlayer ? m_myself.get() : m_myPet.get(); }
    bool canActWithType(TAVBattleActorType type) const { return isModelInBattle(getModelWithType(type)); }
    bool hasPlayerPet() const { return m_myPet; }
    void setMyPet(CBattleModel* model) { m_myPet = model; }
    int32_t getMyPetId() const { return m_myPet ? m_myPet->getID() : -1; }
    TAVPet* getMyMainPet() const;               ///< The world's record of the own pet in this battle.
    CBattleModel* getPet(int32_t petId) const;  ///< A pet that may be switched in; null for an unknown id.
    /// Puts another pet on the position now. Steps that still need the old pet must be made before this call.
    void switchBattlePet(int32_t petId, int pos);

    // Whom to aim at. TAVBattleUtil explains the ranges

    /// The position of the first fighter who is still in the battle; 0 when nobody is left.
    int8_t getFirstPos(int from, int to) const;
    int8_t getFirstTeamPos() const;
    int8_t getFirstEnemyPos() const;
    /// The preferred position when somebody can be hit there, or else the best one.
    int8_t getDefaultPos(int8_t actor, int8_t range, bool isTeam, int8_t preferred = -1) const;
    int8_t getDefaultEnemyPos(int8_t actor, int8_t preferred, int8_t range) const;
    int8_t getDefaultTeamPos(int8_t actor, int8_t preferred) const;
    int8_t getMidTarget(int from, int to, int8_t wanted) const;
    int8_t suggestTargetPos(int8_t pos, int8_t range, bool toEnemy) const;
    /// The positions that the actor may choose from: from `first` to before `second`.
    static std::pair<int, int> getStartEndByRange(int8_t actor, int8_t range, bool isTeam);
    FighterList getValidModelByRange(int8_t actor, int8_t range, bool isTeam) const;

    // The commands of this round

    CBattlePlan* getPlan() { return &m_plan; }
    void clearPlan() { m_plan.reset(); }
    void setPlayerPlan(std::unique_ptr<QVPlan> plan);
    void setPetPlan(std::unique_ptr<QVPlan> plan);
    /// Ignores all fighters but the own player and pet.
    void setPlan(const CBattleModel* model, std::unique_ptr<QVPlan> plan);
    bool isPlanReady(TAVBattleActorType type) const;
    bool isPlanReady() const;
    TAVBattleActorType getNextActor() const;  ///< Who still needs a command; None when nobody does.
    bool getEnableSkill() const { return m_enableSkill; }  ///< The automatic mode may use skills.
    void setEnableSkill(bool enable) { m_enableSkill = enable; }
    void setPlanEventHandler(TAVBattlePlanEventHandler* handler);

    // Things to use, and pets to catch with them

    void updateItemCount();  ///< From the bag.
    bool hasBattleItemInBag() const { return !m_battleItems.empty(); }
    bool hasCatchItemInBag() const { return !m_catchItems.empty(); }
    int getBattleUseItemCount(int32_t itemID) const;
    int getAllCatchItemCount() const;
    /// The number of each, by item id.
    const std::map<int32_t, int>& getBattleItems() const { return m_battleItems; }
    const std::map<int32_t, int>& getCatchItems() const { return m_catchItems; }
    void updateCatchList();
    bool hasAnyCatchablePet() const { return !m_catchList.empty(); }
    void showCatchPetSign(bool show) const;

    // Skills

    enum SkillState { Usable = 0, Resting = 1, NoSkill = 3 };

    void updateSkillList();  ///< Reads anew what the player and the pet have learnt.
    const SkillList& getSkillList(bool isPlayer);
    TAVModelSkill* getModelSkill(bool isPlayer, int32_t skillID) const;
    int getModelSkillLevel(bool isPlayer, int32_t skillID) const;  ///< 1 for a skill that isn't learnt.
    SkillState canActorUseSkill(const CBattleModel* model, const TAVSkill* skill) const;
    SkillState canActorUseSkill(const CBattleModel* model, int32_t skillID) const;
    void getUsableSkillList(bool isPlayer, SkillList& usable);  ///< In this round.

    // What is done to one fighter, or to all

    enum ModelAction {
        FindSide = 1,    ///< Finds out whether the fighter is on the own side.
        ShowRecord = 4,  ///< The points on the screen become those of the record.
    };

    void doModelAction(CBattleModel* model, int action) const;
    void doAllModelAction(int action) const;

    // What shows

    void updateAllDisplayValue() const { doAllModelAction(ShowRecord); }
    /// Shows the fighter as its record says, also when the player has skipped the steps.
    void updateModelSpriteAndStatus(CBattleModel* model) const;
    void updateAllModelSpriteAndStatus() const;

    // For the log
    std::string toString() const;       ///< The round, and everybody who can act.
    std::string infoModelList() const;  ///< All fighters, also the dead and the escaped ones.
    std::string infoSkillList() const;  ///< What player and pet have learnt.
    std::string infoItems() const;      ///< How many things there are to use, and to catch pets with.

private:
    friend class OwnCharacter;
    TAVBattle() = default;

    void updatePetHash(const TAVBattleData& data);
    void setupModelToBattle(const TAVBattleData::ModelList& records);
    void findMyPet();
    engine::Ref<CBattleModel> createFighter(TAVBattleModel* record) const;
    void tellPlanHandler();

    engine::Ref<TAVBattleData> m_savedData;
    TAVBattleData::ModelList m_nextGroup;
    int32_t m_battleID = 0;
    int8_t m_round = 0;
    bool m_isDungeonBattle = false;
    bool m_isSkipAnimation = false;
    BattleState m_battleState = BattleState::Init;
    float m_planTime = 0;
    int8_t m_cursor = 0;
    bool m_isNextGroup = false;
    int8_t m_ts = 0;
    int8_t m_bgRes = 1;

    bool m_isEnd = false;
    ResultType m_result = NoResult;
    BattleEndState m_battleEndState = NoEnd;

    std::array<engine::Ref<CBattleModel>, POSITIONS> m_positions;
    int8_t m_mySide = 0;
    engine::Ref<CBattleModel> m_myself;
    engine::Ref<CBattleModel> m_myPet;
    std::map<int32_t, engine::Ref<CBattleModel>> m_petHash;  // by pet id

    CBattlePlan m_plan;
    bool m_enableSkill = true;
    engine::Weak<TAVBattlePlanEventHandler> m_planEventHandler;

    std::map<int32_t, int> m_battleItems;
    std::map<int32_t, int> m_catchItems;
    std::vector<engine::Ref<CBattleModel>> m_catchList;
    SkillList m_playerSkills;
    SkillList m_petSkills;
};
