/*
 * Hands out one shared object, made at the first call.
 */
#include "game/chat/SpeakerMgr.h"

SpeakerMgr* SpeakerMgr::instance() {
    static SpeakerMgr manager;
    return &manager;
}

void SpeakerMgr::addSpeakerContent(const std::string& text) {
    contentList.push_back(text);
}
