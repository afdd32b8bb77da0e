#pragma once

#include <cstdint>
#include <map>
#include <string>
#include <vector>

#include "game/data/tables/TableRows.h"
#include "platform/engine/base/Ref.h"

class CNPC;
class CPet;
class CPlayer;
class QVCondition;
class QVConditionGroup;
class QVGameEvent;
class QVIcon;
class TAVMission;
class TAVMissionRewardSet;
class TAVMissionTarget;
class TAVModelSkill;
class TAVPet;
class TAVPlayer;
class TAVPlayerItem;
class TAVPlayerMission;
class TAVRegion;
class TAVServerInfo;
struct QVDiffInfo;
struct TAVResInfo;

/// Makes up the data that normally comes from the servers and the tables: a world with players, pets and a
/// bag, missions, stories, rows of the tables. Test scenes and self-checks use it to work without a server.
///
/// Most things are made from a text of keys and values, such as "id=7,name=Trial". Blanks around an item are
/// ignored. When a key comes twice, the first one counts. A missing or empty value gets a default.
class TAVMock {
public:
    using Values = std::map<std::string, std::string>;

    // Keys and values
    static Values getDataHash(const std::vector<std::string>& items);
    static Values getDataHash(const std::string& text);
    static std::string getHashString(const Values& values, const std::string& key,
                                     const std::string& otherwise);
    static int getHashInt(const Values& values, const std::string& key, int otherwise);
    /// Only sets a missing or empty value.
    static void updateHashInt(Values& values, const std::string& key, int value);
    static void updateHashString(Values& values, const std::string& key, const std::string& value);

    // Rows of the tables
    static engine::Ref<TAVItem> createItem(const std::string& text);
    static engine::Ref<TAVItem> createItem(const std::string& text, int type);
    static engine::Ref<TAVItem> createItem(int id, const std::string& name, int type);
    static int getBagIconByItem(const TAVItem* item);
    static engine::Ref<TAVSkill> createSkill(const std::string& text);
    static engine::Ref<TAVSkill> createSkill(const std::vector<std::string>& items);
    static engine::Ref<TAVPetModel> createPetModel(const std::string& text);  ///< Keys are the columns.
    static engine::Ref<TAVDungeon> createDungeon(const std::string& text);
    static engine::Ref<TAVDungeonLevel> createDungeonLevel(const std::string& text);
    static engine::Ref<TAVMountModel> createMountModel(const std::string& text);
    static TableRows<TAVSkill> getSampleSkillFromLocal();  ///< The skills in the packaged test file.
    static void setupSkillFromLocal();                     ///< From now on, the game only knows these skills.

    // What players have
    static engine::Ref<TAVModelSkill> createModelSkill(const std::string& text);
    static void createSampleSkillList(std::vector<engine::Ref<TAVModelSkill>>& list,
                                      const std::vector<int>& ids);
    static engine::Ref<TAVPlayerItem> createPlayerItem(const std::string& text);
    /// Adds a new item to the tables. The bag doesn't change.
    static void addPlayerItem(const std::string& text, int type, int count);
    static engine::Ref<TAVPet> createTAVPet(const std::string& text);
    static engine::Ref<CPet> createCPet(int id, int ownerId, int sprite, const std::string& extra);

    // People
    static engine::Ref<TAVPlayer> createTAVPlayer(int id, const std::string& text);
    static engine::Ref<CPlayer> createCPlayer(int id, const std::string& text);
    static engine::Ref<CPlayer> createMockPlayer();
    static engine::Ref<CNPC> createCNpc(int unused);
    static void setMockPlayerValue(CPlayer& player, const std::string& key, const std::string& value);
    static void setMockNPCValue(CNPC& npc, const std::string& key, const std::string& value);

    // What people look like. Their clothes are random
    enum Sex : int8_t { Male = 0, Female = 1 };
    enum Headgear : int8_t { NoHeadgear = 0, Helmet = 1, Hat = 2 };
    enum class Clothes { None, All };
    static void fillIconWithWeaponDetail(QVIcon& icon, Sex sex, Headgear headgear, Clothes clothes);
    static void fillIconWithWeapon(QVIcon& icon, Sex sex);
    static void fillNudeIconWithWeapon(QVIcon& icon, Sex sex);
    static void setSampleIcon(QVIcon& icon);
    static int getDefaultHelmetID(Headgear headgear);

    // Missions. Several targets, or sets of conditions, are separated by ";"
    static engine::Ref<TAVMission> createMission(const std::string& text);
    static engine::Ref<TAVMission> createMission(const std::string& mission, const std::string& targets,
                                                 const std::string& reward, const std::string& conditions);
    static engine::Ref<TAVMissionTarget> createMissionTarget(const std::string& text);
    static void setMissionTarget(TAVMissionTarget& target, const std::string& text);
    static void setMissionTargetArray(const std::string& text,
                                      std::vector<engine::Ref<TAVMissionTarget>>& list);
    /// "exp=50,fix=100:2 101:3": up to four items for everybody, and as many under "job".
    static engine::Ref<TAVMissionRewardSet> createMissionRewardSet(const std::string& text);
    static engine::Ref<TAVPlayerMission> createPlayerMission(const std::string& text);
    static engine::Ref<QVCondition> createCondition(const std::string& text);  ///< "1 >= 10"
    static engine::Ref<QVConditionGroup> createConditionGroup(const std::string& text);

    // Stories of NPCs
    static engine::Ref<QVGameEvent> createMockMCEvent();
    static engine::Ref<QVGameEvent> createMockShopEvent();
    static engine::Ref<QVGameEvent> createMockJumpEvent();
    static engine::Ref<QVGameEvent> createMockBattleEvent(bool keepResult);
    static engine::Ref<QVGameEvent> createGameEvent();

    // The way into the game, and updates
    static engine::Ref<TAVServerInfo> createServerInfo(uint8_t id, const std::string& name);
    static engine::Ref<TAVRegion> createRegionInfo(const std::string& code, const std::string& name);
    static void setupServerInfo(std::vector<engine::Ref<TAVServerInfo>>& list);
    static void setupRegionInfo(std::vector<engine::Ref<TAVRegion>>& list);
    static void makeDiffInfo(QVDiffInfo& entry, int op, const std::string& key, const std::string& sourceMD5,
                             const std::string& targetMD5);
    static void makeSampleDiffList(std::vector<QVDiffInfo>& list);
    static void makeSampleResInfo(TAVResInfo& info);
    static void setupLoginContextFromSample();  ///< The same state as after the recorded login.
    /// The same state as when the recorded character has entered the game.
    static void setupWorldFromSample();

    // A whole world
    static void setupWorld();        ///< With other players, pets, skills and a bag.
    static void setupBattleWorld();  ///< With one player, who can fight.
    static void addSamplePets(TAVPlayer& player);
    static void addSampleModelSkill();  ///< For the own player and his main pet.
    static void addSampleBag();         ///< The player puts on everything that he can wear.
};
