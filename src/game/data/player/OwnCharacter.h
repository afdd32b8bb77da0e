#pragma once

#include <atomic>
#include <cstddef>
#include <cstdint>
#include <memory>
#include <type_traits>
#include <vector>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

class TAVPlayer;

/// The character who plays, and everything that the game remembers of him.
///
/// A logout deletes all of it, and the next character begins with nothing. So a class keeps what it remembers
/// of a character in a `part`. Then nobody has to clear it.
class OwnCharacter : public engine::Object {
public:
    /// The only T of this character. The first call makes it. It lives until the end of the frame in which
    /// the character leaves, so don't keep the pointer. Main thread.
    template <class T>
    static T* part();

    static TAVPlayer* record();  ///< As the server last sent it; null while nobody plays.
    static void setRecord(TAVPlayer* record);

    /// The map where he is, by the id that TAVMapInfo describes. 0 before the server has sent it.
    static int64_t mapId() { return playing()->m_mapId; }
    static void setMapId(int64_t id) { playing()->m_mapId = id; }

    static void leave();  ///< Deletes all of it. Then another character can play.

    // Every request carries these. From any thread; 0 while nobody plays
    static int32_t id() { return s_id; }
    static int32_t sessionId() { return s_sessionId; }
    static void setSessionId(int32_t id) { s_sessionId = id; }
    static int32_t lastTimeStamp() { return s_lastTimeStamp; }  ///< Of the server's last heartbeat answer.
    static void setLastTimeStamp(int32_t timeStamp) { s_lastTimeStamp = timeStamp; }

private:
    using Part = std::shared_ptr<void>;

    OwnCharacter();
    ~OwnCharacter() override;

    static engine::Ref<OwnCharacter>& playing();
    static size_t nextPlace();

    inline static std::atomic<int32_t> s_id = 0;
    inline static std::atomic<int32_t> s_sessionId = 0;
    inline static std::atomic<int32_t> s_lastTimeStamp = 0;

    engine::Ref<TAVPlayer> m_record;
    int64_t m_mapId = 0;
    std::vector<Part> m_parts;  // by the number that `nextPlace` gave to the class
};

template <class T>
T* OwnCharacter::part() {
    static const size_t place = nextPlace();
    OwnCharacter& character = *playing();
    if (character.m_parts.size() <= place) character.m_parts.resize(place + 1);
    if (!character.m_parts[place]) {
        Part made(new T, [](T* part) {
            if constexpr (std::is_base_of_v<engine::Object, T>)
                part->release();
            else
                delete part;
        });
        character.m_parts[place] = std::move(made);
    }
    return static_cast<T*>(character.m_parts[place].get());
}
