#include "game/chat/SpeakerMgr.h"

#include "engine/util/NotBuilt.h"

SpeakerMgr* SpeakerMgr::instance() {
    static SpeakerMgr manager;
    return &manager;
}

void SpeakerMgr::addSpeakerContent(const std::string& /*text*/) {
    notBuilt("SpeakerMgr::addSpeakerContent");
}
