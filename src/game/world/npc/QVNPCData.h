#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

class QVDataBlock;
class QVGameEvent;

/// The definition of an NPC, for every place where he stands.
class QVNPCData : public engine::Object {
public:
    enum TriggerType : int8_t { WhenTapped = 1 };
    enum ViewType : int8_t { AlwaysHidden = 2, ByMissions = 3 };

    QVNPCData();
    ~QVNPCData() override;
    void fromBytes(QVDataBlock& in);  ///< All but the story, which QVNPCReader reads.
    std::string toString() const;

    int16_t getNpcID() const { return m_npcID; }
    void setNpcID(int16_t id) { m_npcID = id; }
    const std::string& getName() const { return m_name; }
    void setName(const std::string& name) { m_name = name; }
    int8_t getNpcType() const { return m_npcType; }  ///< A CNPC::NPCType.
    /// Up to 10000 the id of a QVNPCIcon; above, the number of a sprite file.
    int16_t getIcon() const { return m_icon; }
    int8_t getRangeX() const { return m_rangeX; }  ///< How many cells he wanders from his place.
    int8_t getRangeY() const { return m_rangeY; }
    const std::string& getWelcomeMessage() const { return m_welcomeMessage; }
    const std::vector<std::string>& getWhisperMessage() const { return m_whisperMessage; }
    int getWhisperMessageCount() const;  ///< Without the empty ones.

    QVGameEvent* getGameEvent() const { return m_gameEvent; }  ///< His story, or null.
    void setGameEvent(QVGameEvent* event);
    /// Any other value: his story begins when the player comes near.
    int8_t getTriggerType() const { return m_triggerType; }

    /// Decides whether he is visible. With ByMissions, this depends on how far the player is with two
    /// missions. Unknown types mean that he is visible.
    int8_t getViewType() const { return m_viewType; }
    int32_t getReqMissionID1() const { return m_reqMissionID1; }
    int8_t getReqMissionCondition1() const { return m_reqMissionCondition1; }
    int32_t getReqMissionID2() const { return m_reqMissionID2; }
    int8_t getReqMissionCondition2() const { return m_reqMissionCondition2; }
    int8_t getStartTime() const { return m_startTime; }  ///< Nothing looks at the times yet.
    int8_t getEndTime() const { return m_endTime; }

private:
    int16_t m_npcID = 0;
    int8_t m_npcType = 0;
    int16_t m_icon = 0;
    int8_t m_rangeX = 0;
    int8_t m_rangeY = 0;
    int8_t m_triggerType = 0;
    int8_t m_viewType = 0;
    std::string m_name;
    std::string m_welcomeMessage;
    std::vector<std::string> m_whisperMessage;
    int8_t m_reqMissionCondition1 = 0;
    int32_t m_reqMissionID1 = 0;
    int8_t m_reqMissionCondition2 = 0;
    int32_t m_reqMissionID2 = 0;
    int8_t m_startTime = 0;
    int8_t m_endTime = 0;
    engine::Ref<QVGameEvent> m_gameEvent;
};
