#include "game/data/player/OwnCharacter.h"

#include "game/data/player/TAVPlayer.h"

OwnCharacter::OwnCharacter() = default;

OwnCharacter::~OwnCharacter() = default;

engine::Ref<OwnCharacter>& OwnCharacter::playing() {
    // Never destroyed: other objects may need it until the process ends
    static auto* playing = new engine::Ref<OwnCharacter>(engine::adopt(new OwnCharacter));
    return *playing;
}

size_t OwnCharacter::nextPlace() {
    static size_t places = 0;
    return places++;
}

TAVPlayer* OwnCharacter::record() {
    return playing()->m_record;
}

void OwnCharacter::setRecord(TAVPlayer* record) {
    playing()->m_record = record;
    s_id = record ? record->m_id : 0;
}

void OwnCharacter::leave() {
    playing()->keepThisFrame();  // the caller may be one of his parts
    playing() = engine::adopt(new OwnCharacter);
    s_id = 0;
    s_sessionId = 0;
    s_lastTimeStamp = 0;
}
