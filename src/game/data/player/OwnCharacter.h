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

/// Whoever plays, and all that the game keeps for him.
///
/// A logout ends him, and the next character begins with nothing: so what a class remembers of one character
/// is a `part` of him, and nobody has to clear it.
class OwnCharacter : public engine::Object {
public:
    /// The one T of this character. It is made when it is first asked for, and lives until the end of the
    /// frame in which he leaves: hold it no longer than a call. Main thread.
    template <class T>
    static T* part();

    static TAVPlayer* record();  ///< As the server has last told it; null while nobody plays.
    static void setRecord(TAVPlayer* record);

    /// Where he is; of guilds and battlefields with whose they are. 0 before the server has told.
    static int64_t mapId() { return playing()->m_mapId; }
    static void setMapId(int64_t id) { playing()->m_mapId = id; }

    static void leave();  ///< Somebody else may play now.

    // What every request carries; from any thread. 0 while nobody plays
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
    std::vector<Part> m_parts;  // each class has a place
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
