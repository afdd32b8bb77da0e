/*
 * Puts the player's model in front of his record, so that callers can ask for missions, pets,
 * skills and items without checking whether a record is there. Nearly all calls go straight to
 * m_player and hold no copy of the answer, so a new record given to setPlayerData takes effect at
 * once. The model itself keeps only what belongs to the map: the target, the rest after a battle
 * and the name label. These survive a change of record.
 */
#pragma once

#include "game/data/player/TAVPlayer.h"
#include "game/world/CModel.h"
#include "game/world/NameLabel.h"
#include "platform/engine/base/Weak.h"

class TAVPlayerItem;

/// The own player on the map. CWorld keeps one from the login to the logout and gives it new records.
class CPlayer : public CModel {
public:
    // A player without a record is a valid state, and setPlayerData can fill it in later.
    CPlayer() = default;
    // Goes through setPlayerData so that m_player and the base class get the same record from the
    // start.
    explicit CPlayer(TAVPlayer* player) { setPlayerData(player); }

    // Null is allowed and takes the record away. The clothes are updated only if a sprite exists
    // at that moment.
    void setPlayerData(TAVPlayer* player);  ///< Also gives the sprite the player's clothes.
    TAVPlayer* getPlayerData() const { return m_player; }

    /// The model that the player has tapped, and walks to. Null when there is none, or when the model has
    /// left the map.
    void setTargetModel(CModel* model);
    void clearTargetModel() { m_target = nullptr; }
    // Ask again each time instead of keeping the pointer, since the target is held weakly and can
    // go at any moment.
    CModel* getTargetModel() const { return m_target; }

    // A second call during the rest sets it back to the full two seconds; the times do not add up.
    void setNoBattleStatus();  ///< After a battle: no new battle begins for two seconds.
    // The rest runs down in update, so this stays true for as long as update is not called.
    bool isNoBattleStatus() const { return m_rest > 0; }

    void update() override;
    // Null can mean that there is no record or that the record names no main pet.
    TAVPet* getMainBattlePet() override { return m_player ? m_player->getMainBattlePet() : nullptr; }
    // Null writes 0 as the pet's ID. The value goes through set and not straight to the record.
    void setMainBattlePet(TAVPet* pet) override;
    // Changes the name alone. After a change of guild, refreshGuildName has to be called as well.
    void updateNameLabel() override { m_nameLabel.setName(getLabelText()); }
    void refreshGuildName() override;
    std::string toString() override { return m_player ? m_player->toString() : "TAVPlayer is NULL"; }

    // Passed on to the record. Without a record nothing happens, and the answer is 0, -1 or null

    void setName(const std::string& name);
    // Without a record the change is lost, not kept for a later one. The list version below also
    // writes a log line then.
    void handleAlter(const TAVAlter* alter);
    void handleAlterList(const std::vector<engine::Ref<TAVAlter>>& alters);

    void addMission(TAVPlayerMission* mission) {
        if (m_player) m_player->addMission(mission);
    }
    void removeMission(int32_t id) {
        if (m_player) m_player->removeMission(id);
    }
    void completeMission(int32_t id) {
        if (m_player) m_player->completeMission(id);
    }
    void resetMission(int32_t id) {
        if (m_player) m_player->resetMission(id);
    }
    void removeAllMission() {
        if (m_player) m_player->removeAllMission();
    }
    void setPlayerMissions(const std::vector<engine::Ref<TAVPlayerMission>>& missions) {
        if (m_player) m_player->setPlayerMissions(missions);
    }
    void setMissionBytes(const uint8_t* bytes, int32_t length) {
        if (m_player) m_player->setMissionBytes(bytes, length);
    }
    void resetMissionBytes() {
        if (m_player) m_player->resetMissionBytes();
    }
    void setMissionComplete(int32_t id, bool isComplete) {
        if (m_player) m_player->setMissionComplete(id, isComplete);
    }
    // False can also mean that there is no record, so it does not prove that the mission is still
    // open.
    bool isMissionComplete(int32_t id) const { return m_player && m_player->isMissionComplete(id); }
    bool isMissionAccept(int32_t id) const { return m_player && m_player->isMissionAccept(id); }
    int32_t getMissionCount() const { return m_player ? m_player->getMissionCount() : 0; }
    // Check for -1 before using the result with getMissionAtIndex.
    int32_t getIndexWithMissionID(int32_t id) const {
        return m_player ? m_player->getIndexWithMissionID(id) : -1;
    }
    // An index belongs to the list as it is now; adding or removing missions may shift it.
    TAVPlayerMission* getMissionAtIndex(int32_t index) const {
        return m_player ? m_player->getMissionAtIndex(index) : nullptr;
    }
    TAVPlayerMission* getMission(int32_t id) const { return m_player ? m_player->getMission(id) : nullptr; }
    // 0 stands for no record here, where the index above uses -1.
    int32_t getNextMission() const { return m_player ? m_player->getNextMission() : 0; }
    void setNextMission(int32_t id) {
        if (m_player) m_player->setNextMission(id);
    }
    void setMissionTarget(int32_t id, int index, int32_t value) {
        if (m_player) m_player->setMissionTarget(id, index, value);
    }
    void addMissionTarget(int32_t id, int index, int32_t value) {
        if (m_player) m_player->addMissionTarget(id, index, value);
    }
    std::string toStringMissionBytes() const {
        return m_player ? m_player->toStringMissionBytes() : std::string();
    }
    std::string toStringPlayerMissions() const {
        return m_player ? m_player->toStringPlayerMissions() : std::string();
    }
    TAVPlayerDungeon* getPlayerDungeon(int32_t id) const {
        return m_player ? m_player->getPlayerDungeon(id) : nullptr;
    }

    int32_t getPetCount() const { return m_player ? m_player->getPetCount() : 0; }
    TAVPet* getPet(int32_t id) const { return m_player ? m_player->getPet(id) : nullptr; }
    TAVPetModel* getPetModel(int32_t id) const { return m_player ? m_player->getPetModel(id) : nullptr; }
    void addPet(TAVPet* pet) {
        if (m_player) m_player->addPet(pet);
    }
    void removePet(int32_t id) {
        if (m_player) m_player->removePet(id);
    }
    void setPetHash(const std::vector<engine::Ref<TAVPet>>& pets) {
        if (m_player) m_player->setPetHash(pets);
    }
    // `list` is filled by the record. Without one it is left as it came, so old entries in it
    // stay.
    void getPetList(std::vector<engine::Ref<TAVPet>>& list) const {
        if (m_player) m_player->getPetList(list);
    }
    int32_t getLP() const { return m_player ? m_player->getLP() : 0; }
    int32_t getUsedLP() const { return m_player ? m_player->getUsedLP() : 0; }
    bool isBattlePet(int32_t id) const { return m_player && m_player->isBattlePet(id); }
    bool isMainBattlePet(int32_t id) const { return m_player && m_player->isMainBattlePet(id); }
    bool isHasSameGroupBattlePet(int32_t id) const {
        return m_player && m_player->isHasSameGroupBattlePet(id);
    }
    // Without a record the position is -1, while the ID for a position is 0. The two answers must
    // not be tested the same way.
    int32_t getBattlePetPos(int32_t id) const { return m_player ? m_player->getBattlePetPos(id) : -1; }
    int32_t getBattlePetIDByPos(int32_t position) const {
        return m_player ? m_player->getBattlePetIDByPos(position) : 0;
    }
    TAVPet* getBattlePetByPos(int32_t position) const {
        return m_player ? m_player->getBattlePetByPos(position) : nullptr;
    }
    // Reads the ID from the record and does not need the pet itself, unlike getMainBattlePet.
    int32_t getMainBattlePetID() const { return m_player ? m_player->getMainBattlePetID() : 0; }
    void setBattlePet(int32_t position, int32_t id) {
        if (m_player) m_player->setBattlePet(position, id);
    }
    void unsetBattlePet(int32_t position) {
        if (m_player) m_player->unsetBattlePet(position);
    }
    std::string toStringBattlePet() const { return m_player ? m_player->toStringBattlePet() : std::string(); }
    std::string toStringPetList() const { return m_player ? m_player->toStringPetList() : std::string(); }

    void addSkill(TAVModelSkill* skill) {
        if (m_player) m_player->addSkill(skill);
    }
    void removeSkill(int32_t id) {
        if (m_player) m_player->removeSkill(id);
    }
    // The vector is the caller's own and holds counted references, so the skills in it outlive
    // their removal from the record.
    std::vector<engine::Ref<TAVModelSkill>> getPlayerSkillList() const;
    // Test for -1 before calculating with the level.
    int32_t getSkillLevelByID(int32_t id) const;
    TAVSkill* getSkillByID(int32_t id) const { return m_player ? m_player->getSkill(id) : nullptr; }

    // The item methods below all reach the record through here, so one null check on the bag
    // covers a missing record too.
    TAVBag* getBag() const { return m_player ? m_player->getBag() : nullptr; }
    // Null stands for an empty slot as well as for a missing bag.
    TAVPlayerItem* getPlayerItemBySlot(int16_t slot) const;
    TAVPlayerItem* getEquippedItemByType(int8_t type) const;
    /// The items in the slots `from` to `to`, both included. Empty slots are left out.
    std::vector<TAVPlayerItem*> getBagPlayerItemList(int16_t from, int16_t to) const;
    // The lists hold plain pointers and do not keep the items alive. Use them at once, and fetch
    // them again after the bag has changed.
    std::vector<TAVPlayerItem*> getBagEquipItemList() const;
    std::vector<TAVPlayerItem*> getBagItemList() const;
    std::vector<TAVPlayerItem*> getBagAndEquipItemList() const;

protected:
    // Builds the label with its name and then adds the guild, so a new node is complete without a
    // further call.
    engine::Node* makeInfoNode() override;

private:
    // Used for a new label and for a changed name, so that both show the same text.
    std::string getLabelText() const;

    // Set in setPlayerData and nowhere else, which keeps it equal to m_data as far as this class
    // goes.
    engine::Ref<TAVPlayer> m_player;  // the same object as m_data, with its own type
    // Weak, so that aiming at a model does not keep it alive after it has left the map.
    engine::Weak<CModel> m_target;
    // The seconds left of the rest after a battle; 0 or less means that it is over.
    float m_rest = 0;
    NameLabel m_nameLabel;
};
