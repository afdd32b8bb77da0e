#pragma once

#include "game/world/event/QVGameEvent.h"

/// Somebody speaks, or a narrator tells something.
class QVDialogEvent final : public QVGameEvent {
public:
    /// Who speaks, and in which window. Unknown types look like NpcAsks, but have a general reply.
    enum DialogType : int32_t {
        NpcSpeaks = 0,      ///< With the figure of the NPC.
        LeftPortrait = 1,   ///< A speaker with a name and a portrait of his own.
        RightPortrait = 2,  ///< The same on the other side.
        Narration = 4,      ///< No speaker: a text on a dark screen.
        NpcAsks = 6,        ///< In a window, where the name of the event is the player's answer.
    };

    QVDialogEvent() : QVGameEvent(Dialog, "QVDialogEvent") {}
    void readData(QVDataBlock& in) override;

    const std::string& getMessage() const { return m_message; }
    void setMessage(const std::string& message) { m_message = message; }
    const std::string& getIcon() const { return m_icon; }  ///< The number of a portrait.
    void setIcon(const std::string& icon) { m_icon = icon; }
    const std::string& getName() const { return m_name; }
    void setName(const std::string& name) { m_name = name; }
    int32_t getDialogType() const { return m_dialogType; }
    void setDialogType(int32_t type) { m_dialogType = type; }

    bool useNPCName() const;
    bool useNPCIcon() const { return useNPCName(); }
    std::string getSpeakerName() const;  ///< Used when the speaker isn't the NPC.
    std::string getReplyMsg() const;

private:
    std::string m_message;
    std::string m_icon;
    std::string m_name;
    int32_t m_dialogType = NpcSpeaks;
};
