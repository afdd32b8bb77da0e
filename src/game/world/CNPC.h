#pragma once

#include "game/world/CModel.h"
#include "game/world/NameLabel.h"

class QVGameEvent;
class QVJumpMapEvent;
class QVNPCData;

/// An NPC on the map. He walks around near his home. He is hidden when the rules of his map or his missions
/// say so, and for a while after a fight with him.
class CNPC : public CModel {
public:
    enum NPCVisibleStatus { Visible = 0, Asleep = 1, Hidden = 2 };
    enum NPCType { Normal = 1, Dungeon = 2, Transport = 3 };

    CNPC();
    ~CNPC() override;

    // Values from the map's file

    void setModelID(int64_t id) { m_modelID = id; }
    void setNPCID(int32_t id) { m_npcID = id; }
    void setNPCIndex(int16_t index) { m_npcIndex = index; }
    void setSourcePosition(int gx, int gy);  ///< His home.
    void initNPCData();                      ///< Finds his QVNPCData, and makes his sprite.

    // Who he is

    int64_t getModelID() override { return m_modelID; }
    int32_t getNPCID() const { return m_npcID; }
    int16_t getNPCIndex() const { return m_npcIndex; }
    QVNPCData* getNPCData() const { return m_npcData; }
    std::string getName() override;
    std::string getNPCName();  ///< In debug mode with his id.
    int8_t getType() override { return NPC; }
    int getNPCType();  ///< -1 without QVNPCData.
    bool isNormal() { return getNPCType() == Normal; }
    bool isTransport() { return getNPCType() == Transport; }
    bool isShop();
    int32_t getNPCIconID();
    int isSideNPCInGuildBattle();  ///< A CModel::Side.

    // His story, and what it leads to

    QVGameEvent* getRootEvent();
    std::vector<QVJumpMapEvent*> getJumpMapEventList();
    QVJumpMapEvent* getJumpMapEvent(int32_t mapID);  ///< The first event that leads to this map, or null.
    bool hasJumpMapEvent(int32_t mapID) { return getJumpMapEvent(mapID) != nullptr; }
    const std::vector<int32_t>& getMissionIDList() const { return m_missionIDs; }

    // Where he is, and whether he shows

    int32_t get(int32_t attrID) override;
    void set(int32_t attrID, int32_t value) override;
    int getGX() const { return m_gx; }
    int getGY() const { return m_gy; }
    int getSourceX() const { return m_sourceX; }
    int getSourceY() const { return m_sourceY; }
    void setCanMove(bool can);                       ///< Whether he may wander; if not, he stops.
    void setVisibleStatus(NPCVisibleStatus status);  ///< An NPC who is asleep wakes after 40 to 50 seconds.
    NPCVisibleStatus getVisibleStatus() const { return m_visibleStatus; }
    bool isVisible() override { return m_visibleStatus == Visible; }
    bool shouldDraw() override { return isVisible(); }

    void update() override;
    /// The place where he was first drawn. It stays the same when he walks.
    engine::Point getReferencePoint() override;
    std::string toString() override;

protected:
    engine::Node* makeInfoNode() override;

private:
    void updateSleepTime();
    void updateRandomMove();
    void updateVisibility();
    bool updateVisibilityInDungeon();
    bool updateVisibilityInGuildBattle();
    void updateVisibilityByCondition();
    void showUnless(bool isGone, int32_t battleIndex);

    int64_t m_modelID = 0;
    int32_t m_npcID = 0;
    int16_t m_npcIndex = 0;
    engine::Ref<QVNPCData> m_npcData;
    std::vector<int32_t> m_missionIDs;

    int m_gx = 0;
    int m_gy = 0;
    int m_sourceX = 0;
    int m_sourceY = 0;
    bool m_canMove = true;
    float m_timeToFirstMove = 1;
    float m_timeToNextMove = 0;
    bool m_hasReferencePoint = false;

    NPCVisibleStatus m_visibleStatus = Visible;
    float m_sleepTime = 0;
    NameLabel m_nameLabel;
};
