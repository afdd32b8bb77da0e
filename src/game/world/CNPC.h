#pragma once

#include "game/world/CModel.h"
#include "game/world/NameLabel.h"

class QVGameEvent;
class QVJumpMapEvent;
class QVNPCData;

/// Somebody who lives on the map. Wanders around home, and hides when the rules of his map, his missions or a
/// fight with him say so.
class CNPC : public CModel {
public:
    enum NPCVisibleStatus { Visible = 0, Asleep = 1, Hidden = 2 };
    enum NPCType { Normal = 1, Dungeon = 2, Transport = 3 };

    CNPC();
    ~CNPC() override;

    // What the map's file gives him

    void setModelID(int64_t id) { m_modelID = id; }
    void setNPCID(int32_t id) { m_npcID = id; }
    void setNPCIndex(int16_t index) { m_npcIndex = index; }
    void setSourcePosition(int gx, int gy);  ///< His home.
    void initNPCData();                      ///< Looks up who he is, and dresses him.

    // Who he is

    int64_t getModelID() override { return m_modelID; }
    int32_t getNPCID() const { return m_npcID; }
    int16_t getNPCIndex() const { return m_npcIndex; }
    QVNPCData* getNPCData() const { return m_npcData; }
    std::string getName() override;
    std::string getNPCName();  ///< With his id, for developers.
    int8_t getType() override { return NPC; }
    int getNPCType();  ///< -1 when nobody knows him.
    bool isNormal() { return getNPCType() == Normal; }
    bool isTransport() { return getNPCType() == Transport; }
    bool isShop();
    int32_t getNPCIconID();
    int isSideNPCInGuildBattle();  ///< A Side.

    // His story, and what it leads to

    QVGameEvent* getRootEvent();
    std::vector<QVJumpMapEvent*> getJumpMapEventList();
    QVJumpMapEvent* getJumpMapEvent(int32_t mapID);  ///< The first that leads there, or null.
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
    void setVisibleStatus(NPCVisibleStatus status);  ///< Who sleeps wakes after 40 to 50 seconds.
    NPCVisibleStatus getVisibleStatus() const { return m_visibleStatus; }
    bool isVisible() override { return m_visibleStatus == Visible; }
    bool shouldDraw() override { return isVisible(); }

    void update() override;
    engine::Point getReferencePoint() override;  ///< Where he was first drawn, wherever he goes.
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
