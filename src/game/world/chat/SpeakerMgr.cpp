/*
 * Appends horn texts at the back, so the front is the next to show.
 */
#include "game/world/chat/SpeakerMgr.h"

#include "game/data/player/OwnCharacter.h"

SpeakerMgr* SpeakerMgr::instance() {
    return OwnCharacter::part<SpeakerMgr>();
}

void SpeakerMgr::addSpeakerContent(const std::string& text) {
    contentList.push_back(text);
}
